namespace Engine;

/// <summary>Lets everything on a canvas draw itself.</summary>
sealed class CanvasRecorder : CanvasWalk
{
    /// <summary>Outlines and shadows may reach this many pixels beyond an object's box.</summary>
    const float Overhang = 60;

    readonly Stack<(Vector4 Clip, float Radius)> outside = new();
    Vector2 window;
    int letters;

    public Pen Pen { get; } = new();

    /// <summary>Called before the canvases of a picture are recorded.</summary>
    public void Begin()
    {
        Pen.List.Clear();
        letters = LetterAtlas.Version;
    }

    /// <summary>The atlas ran full meanwhile and began anew, without the first letters of this picture. Recorded again, it gets them all.</summary>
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

    // What is out of sight is not drawn: in a long list that is most rows.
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
