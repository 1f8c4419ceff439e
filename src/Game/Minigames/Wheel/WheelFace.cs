/*
 * Paints the wheel from back to front: rim, coloured slices, borders, then pins. Draw adds up
 * Shares as it goes and hands Ray each angle as a fraction of the turn. WheelTurn sums the same
 * Shares to find where to stop.
 */
namespace Trovano;

/// <summary>A golden rim with thirty pins, and fields of any width.</summary>
sealed class WheelFace : Graphic
{
    /// <summary>
    /// WheelTurn swings the pointer by a pin count of its own, so the two must stay equal.
    /// </summary>
    const int Pins = 30, Slices = 180;

    static readonly Colour[] colours = [Colour.Hex("fff6e0"), Colour.Hex("b48cff"), Colour.Hex("ffd7ea"), Colour.Hex("8fdcf5"), Colour.Hex("ffe08a"), Colour.Hex("ff8f7c"), Colour.Hex("b4ee8a"), Colour.Hex("e8b0ff")];

    /// <summary>Of the whole turn, clockwise from the top.</summary>
    public float[] Shares = [];

    protected override void Draw(Pen pen)
    {
        var (centre, radius) = (pen.Box.Centre, pen.Box.Width / 2);
        pen.Fill(pen.Box.Shrunk(-4), radius + 4, Theme.Ink);
        pen.Fill(pen.Box, radius, Hue.Gold.Top, Hue.Gold.Bottom, shine: new(6, 0.8f, 2));
        float inner = radius - 34;
        pen.Fill(pen.Box.Shrunk(29), radius, Hue.Gold.Ink);
        float end = 0;
        // The slice number runs on across fields: with shares of 1/8, the first field gets slices
        // 0 to 21, the second 22 to 44.
        for (int field = 0, slice = 0; field < Shares.Length; field++)
            for (end += Shares[field]; slice < Slices && (slice + 0.5f) / Slices < end; slice++)
                Ray(pen, centre, inner, (slice + 0.5f) / Slices, inner * MathF.Tau / Slices + 1.5f, colours[field % colours.Length]);
        float border = 0;
        foreach (float share in Shares) Ray(pen, centre, inner, border += share, 7, Hue.Gold.Ink);
        for (int i = 0; i < Pins; i++)
        {
            var (sine, cosine) = MathF.SinCos((i + 0.5f) * MathF.Tau / Pins);
            pen.Fill(new(centre + new Vector2(sine, cosine) * (radius - 16) - new Vector2(8), new(16)), 8, Colour.White, Colour.Hex("fff0a0"), Hue.Gold.Ink, 2);
        }
    }

    static void Ray(Pen pen, Vector2 centre, float length, float at, float width, Colour colour)
    {
        // Sine is x and cosine is y, so 0 points up; half the length puts the bar's inner end at
        // the centre.
        var (sine, cosine) = MathF.SinCos(at * MathF.Tau);
        pen.Turned(centre + new Vector2(sine, cosine) * length / 2, new(width, length), 0, -at * MathF.Tau, colour);
    }
}
