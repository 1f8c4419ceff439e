namespace Engine;

/// <summary>Lets everything on a canvas draw itself.</summary>
sealed class CanvasRecorder : CanvasWalk
{
    /// <summary>Outlines and shadows reach over an object's box by this many pixels.</summary>
    const float Overhang = 60;

    readonly Stack<(Vector4 Clip, float Radius)> outside = new();
    Vector2 window;
    int letters;

    public Pen Pen { get; } = new();

    /// <summary>Before the canvases of a picture.</summary>
    public void Begin()
    {
        Pen.List.Clear();
        letters = LetterAtlas.Version;
    }

    /// <summary>The atlas was full and began anew, without the picture's first letters. Recorded once more, they are all in it.</summary>
    public bool LacksLetters => letters != LetterAtlas.Version;

    public void Record(Canvas canvas, in Matrix3x2 place, float depth, Vector2 windowSize)
    {
        (window, Pen.Depth) = (windowSize, depth);
        (Pen.Clip, Pen.ClipRadius) = (new(-1e5f, -1e5f, 1e5f, 1e5f), 0);
        Go(canvas, place);
    }

    protected override bool Enter(GameObject o, Rectangle box, in Matrix3x2 place)
    {
        Pen.Begin(place, box, window);
        if (IsOutside(box, place)) return false;
        Pen.Alpha = Alpha;
        if (o.Get<Graphic>() is { Enabled: true } graphic) graphic.Draw(Pen);

        if (o.Get<ClipBox>() is not { Enabled: true } clip) return true;
        outside.Push((Pen.Clip, Pen.ClipRadius));
        var (min, max) = Reach(box, place);
        Pen.Narrow(min, max, clip.Radius * Pen.Scale);
        return true;
    }

    protected override void Leave(GameObject o)
    {
        if (o.Get<ClipBox>() is { Enabled: true }) (Pen.Clip, Pen.ClipRadius) = outside.Pop();
    }

    // In a list most rows are out of sight.
    bool IsOutside(Rectangle box, in Matrix3x2 place)
    {
        if (Pen.Clip.Z > 9e4f || box.Width <= 0 || box.Height <= 0) return false;
        var (min, max) = Reach(box, place);
        return max.X < Pen.Clip.X - Overhang || max.Y < Pen.Clip.Y - Overhang || min.X > Pen.Clip.Z + Overhang || min.Y > Pen.Clip.W + Overhang;
    }

    static (Vector2 Min, Vector2 Max) Reach(Rectangle box, in Matrix3x2 place)
    {
        Vector2 a = Vector2.Transform(box.Min, place), b = Vector2.Transform(box.Max, place);
        return (Vector2.Min(a, b), Vector2.Max(a, b));
    }
}
