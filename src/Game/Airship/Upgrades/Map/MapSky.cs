/*
 * Paints a full-window gradient, then clouds over it, anew at each draw. Scroll position picks the
 * colours and shifts the clouds, while real time moves them sideways. Nothing is stored between
 * draws: each cloud's place follows from its index alone.
 */
namespace Trovano;

/// <summary>The sky behind the islands. Each world has its own colours, and clouds drift by, the near ones faster.</summary>
public sealed class MapSky : Graphic
{
    const int Clouds = 14;
    const float Room = 400;

    static readonly (Colour Top, Colour Bottom)[] air =
    [
        (Colour.Hex("3f9fe8"), Colour.Hex("ffdf9e")),
        (Colour.Hex("2f9c9e"), Colour.Hex("c9f0a8")),
        (Colour.Hex("4a7fe0"), Colour.Hex("d8efff")),
        (Colour.Hex("d2617a"), Colour.Hex("ffcf82")),
        (Colour.Hex("4b55b8"), Colour.Hex("f3c4e0")),
    ];

    public ScrollView scroll = null!;

    protected override void Draw(Pen pen)
    {
        float at = Math.Clamp(scroll.VerticalPosition, 0, 1) * (air.Length - 1);
        // With five skies, position 0.5 gives 2, exactly the third. At position 1 the cap keeps
        // from at 3, so from + 1 stays in the array and the blend reaches the last sky.
        int from = Math.Min((int)at, air.Length - 2);
        var window = pen.Window;
        Colour top = Colour.Lerp(air[from].Top, air[from + 1].Top, at - from), bottom = Colour.Lerp(air[from].Bottom, air[from + 1].Bottom, at - from);
        pen.Plain(window, top, bottom);
        for (int i = 0; i < Clouds; i++) Cloud(pen, i, at, Colour.Lerp(top, bottom, 0.5f));
    }

    // The first half of the clouds is far away, the other half near.
    void Cloud(Pen pen, int i, float at, Colour air)
    {
        var window = pen.Window;
        float near = i < Clouds / 2 ? 0.45f : 0.8f, size = 150 + i * 53 % 120, width = size * near, height = window.Height + Room;
        float drift = (float)(Time.Real * 7 * near) + i * 331, fall = i * 0.618f % 1 * height - at * 420 * near;
        // Both axes wrap out of sight: x starts one width before the window, y half of Room
        // outside it. Scrolling can make fall negative, and % keeps the sign, hence the second
        // modulo.
        float x = window.X - width + drift % (window.Width + 2 * width), y = window.Y - Room / 2 + (fall % height + height) % height;
        Colour light = Colour.Lerp(air, Colour.White, near), shade = Colour.Lerp(air, Colour.White, near * 0.7f);
        Puff(pen, x + width * 0.16f, y + width * 0.1f, width * 0.4f, 0.9f, light, shade);
        Puff(pen, x + width * 0.46f, y + width * 0.1f, width * 0.32f, 0.8f, light, shade);
        Puff(pen, x, y, width, 0.26f, shade, shade);
    }

    static void Puff(Pen pen, float x, float y, float width, float flat, Colour top, Colour bottom) =>
        pen.Fill(new(x, y, width, width * flat), width, top, bottom);
}
