namespace Trovano;

/// <summary>A run as the player sees it, without the screens around it.</summary>
sealed class RunScenes : Scenes
{
    [Scene] void Savannah() => Ride(Area.Savannah, seconds: 9);

    void Ride(Area area, float seconds)
    {
        Camera.Object.On = false;
        Preferences.SetInt("PrivacyPopUpShown", 1);
        Show(Resources.Build("Scenes/GameScene")!);
        Show(new GameObject("run").And<QuickRun>(run => run.area = area));
        Show(new GameObject("hand").And<HeldFinger>());
        Scene.First<UIController>(hidden: true)!.Object.On = false;
        Seconds = seconds;
    }

    /// <summary>Rides on: a finger that stays down and swings a little.</summary>
    sealed class HeldFinger : Component
    {
        public override void OnUpdate() =>
            Input.Feed(0, new(Screen.Width * (0.5f + 0.08f * MathF.Sin((float)Time.Real)), Screen.Height * 0.3f), down: true);
    }
}
