using Names = Trovano.ThinkingDataLuckyDrawConstants;

namespace Trovano;

// When the player leaves the wheel for the first time it flies to its button, so that he finds it again.
sealed partial class LuckyDrawMainUI
{
    const float HideWithAniTime = 0.5f;

    public override void Close()
    {
        if (IsClosing) return;
        TutorialTextBox.Hide(TutorialTextBox.TutorialKeys.RouletteTicketSpin);
        // Pays the prize even if the player leaves before the wheel rests.
        Luck.SaveBuffData();
        if (Luck.GameData.IsHideWithAni && UIController.Instance.zoo?.Object.Find("RightPanel/Wheel") is { Shown: true } button) FlyTo(button);
        base.Close();
        Report.Event(Names.BUFF, (Names.CLOSE, Names.RETURN));
    }

    void FlyTo(GameObject button)
    {
        Luck.GameData.IsHideWithAni = false;
        var flying = wheel.Object;
        flying.SetParent(Object.Parent, keepWorld: true);
        flying.Add<WheelFlight>(f => (f.To, f.Lasts) = (button, HideWithAniTime));
    }

    sealed class WheelFlight : Component
    {
        public GameObject To = null!;
        public float Lasts;
        float gone;

        public override void OnUpdate()
        {
            float left = Lasts - gone, step = MathF.Min(1, Time.RealStep / MathF.Max(left, Time.RealStep));
            gone += Time.RealStep;
            Object.Position = Vector3.Lerp(Object.Position, To.Position, step);
            Object.LocalScale = Vector3.Lerp(Object.LocalScale, Vector3.Zero, step);
            if (gone >= Lasts) Object.Destroy();
        }
    }
}
