namespace Trovano;

/// <summary>Tells the rider to touch the screen while an animal is within reach of his lasso.</summary>
public sealed class SoftTutorialController : Component
{
    /// <summary>The hint is shown only for the first jumps of a run, and no more after this many landings in all runs.</summary>
    const int JumpsThatNeedIt = 2, LandingsThatNeedIt = 9;

    public Image? image;
    public Text? text;
    public float flashT, flashScale = 1.4f;
    public Curve scaleCurve = new((0, 1), (0.5f, 1.25f), (1, 1));
    public Colour colorPulse = Colour.Hex("ffe066");

    [Template("HUD/LandingHint")]
    static GameObject Build()
    {
        var hand = Kit.Icon("Hand", "hand", 130).At(Anchor.Bottom, 0, 210).And<KeyWords>();
        var words = Kit.Text("Text", "", Theme.Big.At(46)).BestFit().Term("lessonTouch").And<KeyWords>().At(Anchor.Bottom, 0, 140, 640, 60);
        return Kit.Box("LandingHint").Fill().ShownIn(HudStates.GameStart).With(hand, words)
            .And<SoftTutorialController>(h =>
            {
                (h.image, h.text) = (hand.Get<Image>(), words.Get<Text>());
                // Otherwise they would flash up in the first frame of every run.
                h.image!.Enabled = h.text!.Enabled = false;
            });
    }

    public override void OnUpdate()
    {
        if (!image.Alive || !text.Alive) return;
        bool wanted = IsWanted();
        if (image.Enabled != wanted) image.Enabled = text.Enabled = wanted;
        if (!wanted) return;
        flashT = UIController.Instance.MissionsShowing() ? 0 : flashT + Time.RealStep * flashScale;
        if (flashT > 1) flashT = 0;
        image.Colour = Colour.Lerp(Colour.White, colorPulse, 1 - MathF.Abs(2 * flashT - 1));
        image.Object.LocalScale = new(scaleCurve.At(flashT));
    }

    static bool IsWanted()
    {
        var rider = Player.Instance;
        return GM.Instance.gameState == GameState.Game && !PVPManager.IsRacing
            && TutorialController.Instance.activeState != eTutorialState.Active
            && rider.state == PlayerState.flying && rider.jumpCount <= JumpsThatNeedIt
            && StatsManager.Instance.jumpsLanded.Value < LandingsThatNeedIt
            && rider.landingRange is { Object.Shown: true } range && range.GetLandingCount() > 0;
    }
}
