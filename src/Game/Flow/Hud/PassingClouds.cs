namespace Trovano;

/// <summary>Clouds that fly towards the player and past him while the game changes places. They appear and disappear with the wipe.</summary>
public sealed class PassingClouds : Graphic
{
    const int Count = 9;
    const float SecondsToPass = 1.9f, Widest = 330, Turn = 2.4f;

    static readonly Colour shade = Colour.Hex("c3e6fb"), light = Colour.Hex("ffffff");

    /// <summary>The circles that make a cloud. Places and radii are given for a cloud of size 1.</summary>
    static readonly (float X, float Y, float Radius)[] puffs = [(-0.95f, -0.08f, 0.42f), (-0.35f, 0.2f, 0.62f), (0.4f, 0.1f, 0.52f), (0.98f, -0.12f, 0.36f)];

    /// <summary>How many clouds have passed so far.</summary>
    float passed;

    public PassingClouds() => TakesTouches = false;

    /// <summary>Long frames while the game loads must not make the clouds jump.</summary>
    public override void OnUpdate() => passed += MathF.Min(Time.RealStep, Time.LongestStep) * Count / SecondsToPass;

    protected override void Draw(Pen pen)
    {
        if (Object.Parent?.Get<Graphic>() is not { Colour.A: > 0 and var opacity }) return;
        int latest = (int)passed;
        float way = pen.Window.Size.Length() * 0.62f;
        for (int i = 0; i < Count; i++)
        {
            float near = (i + passed - latest) / Count;
            var (sine, cosine) = MathF.SinCos((latest - i) * Turn);
            Draw(pen, pen.Box.Centre + new Vector2(cosine, sine) * way * MathF.Pow(near, 1.7f), Widest * near * near * opacity);
        }
    }

    static void Draw(Pen pen, Vector2 middle, float size)
    {
        foreach (var (drop, colour) in (ReadOnlySpan<(float, Colour)>)[(0.1f, shade), (0, light)])
        {
            var at = middle - new Vector2(0, drop * size);
            pen.Fill(new(at - new Vector2(1.32f, 0.5f) * size, new Vector2(2.6f, 0.52f) * size), size, colour);
            foreach (var (x, y, radius) in puffs)
                pen.Fill(new(at + new Vector2(x - radius, y - radius) * size, new Vector2(2 * radius) * size), size, colour);
        }
    }
}
