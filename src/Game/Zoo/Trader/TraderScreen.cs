namespace Trovano;

static class TraderScreen
{
    /// <summary>The root stays on, so that the trader is found; what is seen hangs on "activeRoot".</summary>
    [Template("HUD/TraderScreen")]
    static GameObject Build() => Kit.Box("TraderScreen").Fill().And<TraderManagerUI>().And<AOTDManagerUI>().With(
        Kit.Box("activeRoot").Fill().And<HudScreen>(static s => s.ShownIn = ["UI_trader"]));
}
