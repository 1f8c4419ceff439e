namespace Engine;

public static partial class Kit
{
    /// <summary>
    /// A counter for what the player owns: "Icon" at the left end of a dark pill, "Text" with the amount, and, if asked for, a "Plus" that
    /// leads to more.
    /// </summary>
    public static GameObject Counter(string name, string icon, long value = 0, bool plus = false)
    {
        var text = Text("Text", "", Theme.Number.At(28) with { LineWidth = 0, Drop = 2.5f }).Fill(46, 0, plus ? 46 : 18, 0);
        var counter = Panel(name, Look.Glass).Sized(plus ? 196 : 134, 50).With(
            text,
            Icon("Icon", icon, 66).At(Anchor.Left, -13, 0),
            plus ? PlusSign() : null);
        counter.Add<RollingNumber>(n => n.Text = text.Get<Text>()!).Set(value);
        return counter;
    }

    /// <summary>The green plus at the right end of a counter.</summary>
    public static GameObject PlusSign() =>
        Panel("Plus", Look.Disc, Hue.Green).At(Anchor.Right, -5, 0, 40, 40).With(Icon("Sign", "plus", 32).At(Anchor.Centre, 0, 1));

    /// <summary>A progress bar with "Fill" and "Text". If "running" is set, stripes move along it.</summary>
    public static GameObject Bar(string name, float part, Hue hue, string text = "", bool running = false)
    {
        var fill = Panel("Fill", running ? Look.RunningFilling : Look.Filling, hue).Fill();
        var bar = Panel(name, Look.Track).Sized(250, 32).With(
            Box("Way").Fill(3, 3, 3, 3).With(fill), Text("Text", text, Theme.Number.At(22)).Fill(10, 0, 10, 0));
        bar.Add<Bar>(b => b.Fill = fill.Rect).Part = part;
        return bar;
    }

    /// <summary>A small red mark that is as wide as its text. Place it by its middle.</summary>
    public static GameObject Badge(string text, string name = "Badge")
    {
        var label = Text("Text", text, new(Lettering.Heading, 23, Colour.White)).And<FitSize>(f => (f.Width, f.Height) = (true, false));
        return Panel(name, Look.Badge).Sized(36, 36).And<Row>(r => (r.Align, r.Margin) = (Anchor.Centre, new(10, 0, 10, 0)))
            .And<FitSize>(f => (f.Width, f.Height) = (true, false)).With(label);
    }

    public static GameObject Stars(string name, int won)
    {
        const int of = 3;
        var stars = Row(name, 0, Anchor.Centre).Sized(of * 62, 70);
        for (int i = 0; i < of; i++) stars.Add(Icon("Star" + i, "star", i == of / 2 ? 70 : 60));
        stars.Add<Stars>().Won = won;
        return stars;
    }

    /// <summary>
    /// A ring that shows time running out, with the seconds in "Disc/Number". A large one has room for a picture in its middle; a small one
    /// shows the number there.
    /// </summary>
    public static GameObject Countdown(string name, float size = 330)
    {
        const float roomForPicture = 180;
        bool small = size < roomForPicture;
        var ring = Box("Ring").Fill().And<RingBar>(r => r.Width = size * (small ? 0.19f : 0.14f));
        var number = Text("Number", "", small ? Theme.Big.At(size * 0.4f) : Theme.Big.At(size * 0.16f).On(Hue.Red)).Fill();
        var disc = small ? Box("Disc").Fill() : Panel("Disc", Look.Badge, Hue.Red).At(Anchor.Bottom, 0, -size * 0.1f, size * 0.25f, size * 0.25f);
        return Box(name).Sized(size, size).With(ring, disc.With(number));
    }
}
