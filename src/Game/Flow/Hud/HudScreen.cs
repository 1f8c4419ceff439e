namespace Trovano;

/// <summary>Sits on the root of a screen. The HUD shows the screen in these states and hides it in all others.</summary>
public sealed class HudScreen : Component
{
    public string[] ShownIn = [];
}

static class HudScreens
{
    public static GameObject ShownIn(this GameObject screen, params string[] states) => screen.And<HudScreen>(s => s.ShownIn = states);
}
