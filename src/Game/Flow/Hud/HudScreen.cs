namespace Trovano;

/// <summary>Put on the root of a screen: the HUD shows it while it is in one of these states, and hides it in all others.</summary>
public sealed class HudScreen : Component
{
    public string[] ShownIn = [];
}

static class HudScreens
{
    public static GameObject ShownIn(this GameObject screen, params string[] states) => screen.And<HudScreen>(s => s.ShownIn = states);
}
