namespace Trovano;

/// <summary>The missions lie below the menu of a ride that stands still. A wide window has room for them beside it, and for both to be larger.</summary>
sealed class MissionsBeside : Component
{
    const float Aside = 466, Larger = 1.35f, Above = 530, Room = 1850;

    UIRect? menu;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        if (UIController.Instance.missionGame.Live?.gameView is not { } missions || Canvas.Of(Object) is not { } canvas) return;
        bool isBeside = missions.On && canvas.Object.Rect.Width + 2 * canvas.Beside > Room;
        menu ??= Object.Find("Panel")!.Rect;
        menu.AnchoredPosition = isBeside ? new(-Aside, 0) : new(0, PauseScreen.AboveTheMissions);
        missions.Rect.AnchoredPosition = isBeside ? new(Aside, Above) : Vector2.Zero;
        missions.LocalScale = new(isBeside ? Larger : 1);
    }
}
