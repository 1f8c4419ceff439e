namespace Engine;

/// <summary>Pieces of paper that rain down over something won.</summary>
public sealed class Confetti : Graphic
{
    static readonly Colour[] colours = [Hue.Gold.Bottom, Hue.Red.Top, Hue.Blue.Top, Hue.Green.Top, Hue.Violet.Top, Colour.White];

    /// <summary>Parts of the window's height, from the top: where a piece is gone, and over which distance it shrinks before.</summary>
    const float GoneAt = 0.7f, Dwindles = 0.2f;

    float seconds;

    public int Pieces = 60;

    /// <summary>How fast the paper falls, in canvas units a second.</summary>
    public float Speed = 190;

    public Confetti() => TakesTouches = false;

    public override void OnEnable()
    {
        base.OnEnable();
        seconds = 0;
    }

    public override void OnUpdate() => seconds += Time.RealStep;

    protected internal override void Draw(Pen pen)
    {
        var sky = pen.Window;
        float way = sky.Height + 60;
        for (int i = 0; i < Pieces; i++)
        {
            // The pieces differ in place, size and speed, but are the same each time.
            float side = Part(i, 1), speed = Speed * (0.6f + Part(i, 2)), size = 9 + 11 * Part(i, 3), turn = Part(i, 4) * MathF.Tau;
            float fallen = (Part(i, 5) * way + seconds * speed) % way;
            float swing = MathF.Sin(seconds * 2 + turn) * 24, tilt = MathF.Abs(MathF.Cos(seconds * 4 + turn));
            // The pieces shrink to nothing before they reach the buttons below.
            size *= Math.Clamp((GoneAt - fallen / way) / Dwindles, 0, 1);
            if (size == 0) continue;
            var at = new Vector2(sky.X + side * sky.Width + swing, sky.Y + sky.Height + 30 - fallen);
            pen.Turned(at, new(size, size * (0.25f + 0.7f * tilt)), 2.5f, turn + seconds * (speed / Speed), colours[i % colours.Length]);
        }
    }

    static float Part(int piece, int what)
    {
        float part = MathF.Sin(piece * 12.9898f + what * 78.233f) * 43758.547f;
        return part - MathF.Floor(part);
    }
}
