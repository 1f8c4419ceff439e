namespace Engine;

/// <summary>A control that could be pressed now: its box and the point to press, both in pixels of the window.</summary>
readonly record struct Pressable(Selectable Control, Rectangle Box, Vector2 At)
{
    /// <summary>Whether it covers most of the window, as "touch anywhere" does. No frame would fit round it.</summary>
    public bool FillsTheWindow => Box.Width * Box.Height > 0.45f * Screen.Width * Screen.Height;
}

/// <summary>Finds all controls that could be pressed now. Covered ones, switched off ones and those scrolled out of their list are left out.</summary>
sealed class Pressables : CanvasWalk
{
    static readonly Pressables walk = new();

    /// <summary>Points to try, in parts of the control's box. The middle may be covered: a row that is a button can have another button there.</summary>
    static readonly Vector2[] places = [new(0.5f, 0.5f), new(0.2f, 0.5f), new(0.8f, 0.5f), new(0.5f, 0.2f), new(0.5f, 0.8f)];

    readonly List<(Selectable Control, Rectangle Box)> seen = [];
    readonly List<Pressable> found = [];
    readonly List<GameObject> above = [];

    /// <summary>The next call fills the same list anew.</summary>
    public static List<Pressable> Find()
    {
        walk.seen.Clear();
        walk.found.Clear();
        foreach (var canvas in Canvases.InOrder())
            if (canvas.PlaceInWindow is { } place) walk.Go(canvas, place);
        foreach (var (control, box) in walk.seen)
            if (walk.WhereReached(control, box) is { } at) walk.found.Add(new(control, box, at));
        return walk.found;
    }

    Vector2? WhereReached(Selectable control, Rectangle box)
    {
        foreach (var place in places)
        {
            var at = new Vector2(box.X, box.Y) + place * box.Size;
            if (at.X < 0 || at.Y < 0 || at.X > Screen.Width || at.Y > Screen.Height) continue;
            above.Clear();
            HitTest.All(at, above);
            if (above.Count > 0 && (control is WorldButton ? above[0] == control.Object.Parent : above[0].GetInParents<Selectable>() == control)) return at;
        }
        return null;
    }

    protected override bool Enter(GameObject o, Rectangle box, in Matrix3x2 place)
    {
        if (o.Get<Selectable>() is not { Enabled: true, Usable: true } control) return true;
        Vector2 one = Vector2.Transform(box.Min, place), other = Vector2.Transform(box.Min + box.Size, place);
        seen.Add((control, new(Vector2.Min(one, other), Vector2.Abs(other - one))));
        return true;
    }
}
