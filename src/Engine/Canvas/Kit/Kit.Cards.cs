namespace Engine;

public static partial class Kit
{
    /// <summary>An icon on dotted ground.</summary>
    public static GameObject Picture(string name, string icon, float iconSize, Hue? hue = null) =>
        Panel(name, Look.Picture, hue).With(Icon("Icon", icon, iconSize).At(Anchor.Centre));

    /// <summary>A lit plate below the title of a dialog, with a picture of what it is about.</summary>
    public static GameObject Showcase(Hue hue, float height, params ReadOnlySpan<GameObject?> picture) =>
        Panel("Picture", Look.Showcase, hue).Wide(Anchor.Top, -70, height, 34, 34).With(picture);

    /// <summary>
    /// A row of a list with "Picture" and "Title"; the screen adds what stands on the right. Gold means ready, grey means done.
    /// </summary>
    public static GameObject ListRow(string name, string icon, string title, Hue? hue = null, float height = 136)
    {
        float side = height - 38;
        var picture = Picture("Picture", icon, side * 0.92f, hue == Hue.Gold ? hue : null).At(Anchor.Left, 16, 0, side, side);
        if (hue == Hue.Grey) picture.Find("Icon")!.Get<Image>()!.Greyed = 0.6f;
        return Panel(name, Look.Card, hue).AsRow(height).With(
            picture,
            Text("Title", title, Theme.Head.At(26).In(hue == Hue.Grey ? Theme.QuietInk : Theme.Ink) with { Leading = 1.05f }, Anchor.Left, wraps: true)
                .At(Anchor.Left, side + 32, 0, 262, height - 40));
    }

    /// <summary>A card for something to buy or to be given, with "Picture", "Title" and "Amount". The screen adds the button.</summary>
    public static GameObject Goods(string name, string icon, string title, string amount, bool locked = false)
    {
        var picture = Picture("Picture", icon, 142, locked ? Hue.Grey : null).Wide(Anchor.Top, -8, 178, 8, 8);
        if (locked) picture.With(Icon("Lock", "lock", 80).At(Anchor.Centre, 0, -8)).Find("Icon")!.Get<Image>()!.Greyed = 0.85f;
        return Panel(name, Look.Card).With(
            picture,
            Text("Title", title, Theme.Head.At(25)).Wide(Anchor.Top, -192, 34, 8, 8),
            Text("Amount", amount, Theme.Small).Wide(Anchor.Top, -224, 28, 8, 8));
    }

    /// <summary>A small label that hangs over the edge of a card.</summary>
    public static GameObject Flag(string text, Hue? hue = null, string name = "Flag") =>
        Badge(text, name).Sized(36, 30).Set<Panel>(p => (p.Look, p.Hue) = (Look.Flag, hue));

    /// <summary>A day of a reward calendar: gold is today, grey with a tick is a day whose reward was taken.</summary>
    public static GameObject Day(string name, string title, string icon, string amount, Hue? hue = null)
    {
        bool taken = hue == Hue.Grey;
        var day = Panel(name, Look.Card, hue, 22).Sized(130, 148).With(
            Text("Title", title, Theme.Head.At(20).In(hue == Hue.Gold ? Hue.Gold.Ink : Theme.QuietInk)).Wide(Anchor.Top, -8, 26, 6, 6),
            Icon("Icon", icon, 78).At(Anchor.Centre, 0, 2),
            Text("Amount", amount, Theme.Head.At(24).In(taken ? Theme.QuietInk : Theme.Ink)).Wide(Anchor.Bottom, 8, 30, 6, 6));
        if (taken) day.With(Tick("Taken", 50).At(Anchor.Centre, 0, 2)).Find("Icon")!.Get<Image>()!.Greyed = 0.7f;
        return day;
    }

    /// <summary>A green tick for what is done.</summary>
    public static GameObject Tick(string name = "Done", float size = 74) =>
        Panel(name, Look.Chosen, Hue.Green, size).Sized(size, size).With(Icon("Sign", "check", size * 0.76f).At(Anchor.Centre, 0, 1));

    /// <summary>A line of a ranking. The player's own line is blue.</summary>
    public static GameObject Rank(string name, int place, string icon, string who, string score, bool own = false)
    {
        var medal = place switch { 1 => Hue.Gold, 2 => Hue.Grey, 3 => Hue.Orange, _ => Hue.Violet };
        return Panel(name, Look.Card, own ? Hue.Blue : null, 22).AsRow(80).With(
            Panel("Place", Look.Disc, medal).At(Anchor.Left, 14, 0, 48, 48).With(Text("Text", place.ToString(), Theme.Number.At(27).On(medal)).Fill()),
            Icon("Icon", icon, 64).At(Anchor.Left, 68),
            Text("Name", who, Theme.Head.At(25), Anchor.Left).Fill(142, 0, 150, 0),
            Text("Score", score, Theme.Head.At(26), Anchor.Right).At(Anchor.Right, -20, 0, 126, 60));
    }
}
