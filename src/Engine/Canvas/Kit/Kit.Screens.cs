namespace Engine;

public static partial class Kit
{
    /// <summary>The root of a screen. It fills the canvas, and a veil darkens the game behind it unless "veil" is false.</summary>
    public static GameObject Screen(string name, bool veil = true) =>
        Box(name).Fill().With(veil ? Panel("Veil", Look.Veil).Everywhere().And<Entrance>(e => e.FadesOnly = true) : null);

    /// <summary>The title on a ribbon over the top edge of a panel.</summary>
    public static GameObject Ribbon(string title, Hue hue, float width = 400) =>
        Panel("Title", Look.Ribbon, hue).At(Anchor.Top, 0, 40, width, 88).With(Text("Text", title, Theme.Title.On(hue)).Fill(26, 0, 26, 6));

    /// <summary>
    /// A panel with a ribbon, in the middle of a veiled screen. The parts are put into "Panel". A <see cref="CloseButton"/> has to be among
    /// them if the player may close it.
    /// </summary>
    public static GameObject Dialog(string name, string title, Hue hue, float width, float height, params ReadOnlySpan<GameObject?> parts) =>
        Screen(name).With(Panel("Panel").At(Anchor.Centre, 0, 0, width, height).And<Entrance>(static e => e.TakesRoom = true)
            .With(Ribbon(title, hue, MathF.Min(width - 200, 440))).With(parts));

    /// <summary>Lets coins fly from one part of the screen into the icon of a counter.</summary>
    public static FlyingCoins FlyCoins(GameObject screen, UIRect source, UIRect goal, int count = 12)
    {
        var flight = Box("Flight").Fill();
        var coins = flight.Add<FlyingCoins>(c => (c.Source, c.Goal, c.Count) = (source, goal, count));
        screen.Add(flight);
        return coins;
    }

    /// <summary>A picture with its name below, for the sides of the zoo and other open views. It has a "Timer" if something runs out.</summary>
    public static GameObject SideButton(string name, string icon, string label, string? timer = null) =>
        TouchArea(name).Sized(104, 112).And<PressedSmaller>().And<Button>().With(
            Icon("Icon", icon, 92).At(Anchor.Top, 0, 2),
            Text("Label", label, Theme.Number.At(24)).At(Anchor.Bottom, 0, 2, 120, 28),
            timer is null ? null
                : Panel("Timer", Look.Glass).At(Anchor.Bottom, 0, -24, 92, 26).With(Text("Text", timer, Theme.Tiny.In(Colour.Hex("ffe58a"))).Fill(6, 0, 6, 0)));

    /// <summary>One of the places in the bar along the lower edge. The chosen one stands out in gold.</summary>
    public static GameObject PlaceButton(string name, string icon, string label, bool chosen = false)
    {
        var button = TouchArea(name).And<PressedSmaller>().And<Button>();
        return chosen
            ? button.With(
                Panel("Chosen", Look.Chosen, Hue.Gold).Fill(4, -22, 4, 6),
                Icon("Icon", icon, 104).At(Anchor.Top, 0, 24), Text("Label", label, Theme.Number.At(27).On(Hue.Gold)).Wide(Anchor.Bottom, 10, 30, 4, 4))
            : button.With(Icon("Icon", icon, 76).At(Anchor.Top, 0, -2), Text("Label", label, Theme.Head.At(22)).Wide(Anchor.Bottom, 10, 28, 4, 4));
    }

    /// <summary>A bubble that points down at something.</summary>
    public static GameObject Tip(string text, float width) =>
        Panel("Tip", Look.Bubble).Sized(width, 64).With(Text("Text", text, Theme.Body.At(22), wraps: true).Fill(14, 0, 14, 0));

    /// <summary>A short message over the game.</summary>
    public static GameObject Toast(string icon, string text, float width = 360, string name = "Toast") =>
        Panel(name, Look.Glass).Sized(width, 66).With(
            Icon("Icon", icon, 56).At(Anchor.Left, 10), Text("Text", text, Theme.Body.At(23).In(Colour.White), Anchor.Left).Fill(76, 0, 20, 0));
}
