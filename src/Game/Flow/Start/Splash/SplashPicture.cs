namespace Trovano;

/// <summary>
/// A savannah in the evening, drawn with a few plain shapes: the first picture is there before any animal or icon is made.
/// </summary>
public sealed class SplashPicture : Graphic
{
    static readonly Colour skyTop = Colour.Hex("4b3a8c"), skyBottom = Colour.Hex("ffb27a"), sun = Colour.Hex("fff0b8"),
        far = Colour.Hex("e8785f"), middle = Colour.Hex("a9485f"), near = Colour.Hex("5b2a55"), ink = Colour.Hex("3b1d40");

    static readonly (float X, float Y, float Size)[] clouds = [(-0.34f, 0.30f, 1.1f), (0.30f, 0.37f, 0.8f), (0.12f, 0.22f, 0.6f)];
    static readonly (float X, float Height)[] acacias = [(-0.36f, 190), (0.33f, 240)];

    public SplashPicture() => TakesTouches = false;

    protected override void Draw(Pen pen)
    {
        var (window, box) = (pen.Window, pen.Box);
        float width = MathF.Max(box.Width, window.Width), horizon = box.Min.Y + box.Height * 0.3f;
        float drift = (float)(Time.Real % 600);

        pen.Plain(window, skyTop, skyBottom);
        var light = new Vector2(box.Centre.X, horizon + 120);
        pen.Rays(light, box.Height * 0.62f, 14, drift * 0.03f, sun with { A = 0.2f }, sun with { A = 0 });
        Disc(pen, light, 150, sun, Colour.Hex("ffd27a"));
        foreach (var (x, y, size) in clouds) Cloud(pen, new(box.Centre.X + x * width + drift * 3 * size % 40, box.Centre.Y + y * box.Height), size);

        Hill(pen, new(box.Centre.X - width * 0.4f, horizon), width * 0.62f, far);
        Hill(pen, new(box.Centre.X + width * 0.42f, horizon - 10), width * 0.55f, far);
        Hill(pen, new(box.Centre.X + width * 0.1f, horizon - 90), width * 0.95f, middle);
        foreach (var (x, height) in acacias) Acacia(pen, new(box.Centre.X + x * box.Width, horizon - 60 - MathF.Abs(x) * 110), height);
        Giraffe(pen, new(box.Centre.X - box.Width * 0.12f, horizon - 108), 210);
        Giraffe(pen, new(box.Centre.X + box.Width * 0.04f, horizon - 100), 120);
        Hill(pen, new(box.Centre.X - width * 0.2f, horizon - 250), width * 1.2f, near);
    }

    static void Disc(Pen pen, Vector2 at, float radius, Colour top, Colour? bottom = null) =>
        pen.Fill(new(at - new Vector2(radius), new(radius * 2)), radius, top, bottom);

    /// <summary>Its top lies at the point; it is much wider than high.</summary>
    static void Hill(Pen pen, Vector2 top, float halfWidth, Colour colour)
    {
        float radius = halfWidth * 1.6f;
        Disc(pen, new(top.X, top.Y - radius), radius, colour, colour);
    }

    static void Cloud(Pen pen, Vector2 at, float size)
    {
        var colour = Colour.White with { A = 0.28f };
        pen.Fill(new(at - new Vector2(110, 22) * size, new Vector2(220, 44) * size), 22 * size, colour);
        Disc(pen, at + new Vector2(-30, 22) * size, 44 * size, colour);
        Disc(pen, at + new Vector2(34, 14) * size, 34 * size, colour);
    }

    /// <summary>Looks to the right, over the savannah.</summary>
    static void Giraffe(Pen pen, Vector2 foot, float height)
    {
        Bone(0.02f, 0.24f, 0.055f, 0.5f, 0.03f);
        Bone(0.1f, 0.24f, 0.05f, 0.5f, -0.05f);
        Bone(0.3f, 0.25f, 0.05f, 0.52f, 0.06f);
        Bone(0.36f, 0.25f, 0.055f, 0.52f, -0.03f);
        Bone(0.19f, 0.53f, 0.46f, 0.2f, 0.16f);
        Bone(0.46f, 0.76f, 0.095f, 0.5f, -0.32f);
        Bone(0.58f, 0.97f, 0.17f, 0.07f, -0.3f);
        Bone(0.52f, 1.03f, 0.02f, 0.08f, 0);
        Bone(-0.05f, 0.44f, 0.02f, 0.24f, -0.2f);

        void Bone(float x, float y, float wide, float high, float turned) =>
            pen.Turned(foot + new Vector2(x, y) * height, new Vector2(wide, high) * height, MathF.Min(wide, high) * height / 2, turned, ink);
    }

    /// <summary>A slanted trunk below two flat crowns.</summary>
    static void Acacia(Pen pen, Vector2 foot, float height)
    {
        pen.Turned(foot + new Vector2(height * 0.05f, height * 0.45f), new(height * 0.07f, height), height * 0.03f, -0.12f, ink);
        pen.Turned(foot + new Vector2(-height * 0.1f, height * 0.66f), new(height * 0.05f, height * 0.5f), height * 0.02f, 0.5f, ink);
        Crown(pen, foot + new Vector2(height * 0.12f, height), height * 1.1f);
        Crown(pen, foot + new Vector2(-height * 0.26f, height * 0.88f), height * 0.7f);
    }

    static void Crown(Pen pen, Vector2 at, float width) =>
        pen.Fill(new(at - new Vector2(width / 2, width * 0.1f), new(width, width * 0.24f)), width * 0.12f, ink);
}
