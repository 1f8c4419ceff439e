namespace Trovano;

/// <summary>Draws the wheel: a golden rim with thirty lamps, and fields of any width. When one has won, the others become pale.</summary>
sealed class WheelFace : Graphic
{
    internal const int Pins = 30;
    const int Slices = 180;
    const float Blink = 0.5f;

    static readonly Colour[] colours =
        [Colour.Hex("fff6e0"), Colour.Hex("b48cff"), Colour.Hex("ffd7ea"), Colour.Hex("8fdcf5"),
            Colour.Hex("ffe08a"), Colour.Hex("ff8f7c"), Colour.Hex("b4ee8a"), Colour.Hex("e8b0ff")];
    static readonly Colour pale = Colour.Hex("efe6f6"), lamp = Colour.Hex("fffbe0"), dark = Colour.Hex("e08a1c");

    /// <summary>The width of each field as a part of the whole circle, clockwise from the top.</summary>
    public float[] Shares = [];

    /// <summary>The index of the winning field, or -1.</summary>
    public int Won = -1;

    /// <summary>How blurred the lamps are, from 0 to 1. At high speed single lamps would seem to run backwards.</summary>
    public float Blur;

    protected override void Draw(Pen pen)
    {
        var (centre, radius) = (pen.Box.Centre, pen.Box.Width / 2);
        pen.Fill(pen.Box.Shrunk(-4), radius + 4, Theme.Ink);
        pen.Fill(pen.Box, radius, Hue.Gold.Top, Hue.Gold.Bottom, shine: new(6, 0.8f, 2));
        float inner = radius - 34;
        pen.Fill(pen.Box.Shrunk(29), radius, Hue.Gold.Ink);
        float end = 0;
        for (int field = 0, slice = 0; field < Shares.Length; field++)
            for (end += Shares[field]; slice < Slices && (slice + 0.5f) / Slices < end; slice++)
                Ray(pen, centre, inner, (slice + 0.5f) / Slices, inner * MathF.Tau / Slices + 1.5f, ColourOf(field));
        float border = 0;
        foreach (float share in Shares) Ray(pen, centre, inner, border += share, 7, Hue.Gold.Ink);
        Lamps(pen, centre, radius - 16);
    }

    Colour ColourOf(int field) => Won < 0 || Won == field ? colours[field % colours.Length] : Colour.Lerp(colours[field % colours.Length], pale, 0.75f);

    void Lamps(Pen pen, Vector2 centre, float radius)
    {
        if (Blur > 0) pen.Arc(centre, radius + 7, 14, 0, 1, lamp.WithAlpha(Blur * 0.7f));
        if (Blur >= 1) return;
        int lit = (int)(Time.Real / Blink) % 2;
        for (int i = 0; i < Pins; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.Tau / Pins);
            pen.Fill(new(centre + new Vector2(sine, cosine) * radius - new Vector2(8), new(16)), 8,
                (i % 2 == lit ? lamp : dark).WithAlpha(1 - Blur), edge: Hue.Gold.Ink.WithAlpha(1 - Blur), edgeWidth: 2);
        }
    }

    static void Ray(Pen pen, Vector2 centre, float length, float at, float width, Colour colour)
    {
        var (sine, cosine) = MathF.SinCos(at * MathF.Tau);
        pen.Turned(centre + new Vector2(sine, cosine) * length / 2, new(width, length), 0, -at * MathF.Tau, colour);
    }
}
