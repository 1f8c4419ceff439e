namespace Engine;

public static partial class Kit
{
    /// <summary>The root of a screen: fills the canvas, and covers the game with a veil unless told otherwise.</summary>
    public static GameObject Screen(string name, bool veil = true) =>
        Box(name).Fill().With(veil ? Panel("Veil", Look.Veil).Fill() : null);

    /// <summary>The title over the top edge of a panel.</summary>
    public static GameObject Ribbon(string title, Hue hue, float width = 400) =>
        Panel("Title", Look.Ribbon, hue).At(Anchor.Top, 0, 40, width, 88).With(Text("Text", title, Theme.Title.On(hue)).Fill(26, 0, 26, 6));

    /// <summary>
    /// A panel with a ribbon in the middle of a veiled screen. Its parts go into "Panel"; a close button is at hand as
    /// <see cref="CloseButton"/>.
    /// </summary>
    public static GameObject Dialog(string name, string title, Hue hue, float width, float height, params ReadOnlySpan<GameObject?> parts) =>
        Screen(name).With(Panel("Panel").At(Anchor.Centre, 0, 0, width, height).With(Ribbon(title, hue, width - 160)).With(parts));
}
