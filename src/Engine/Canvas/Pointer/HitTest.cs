namespace Engine;

/// <summary>Finds what lies under a point of the window.</summary>
static class HitTest
{
    static readonly List<Canvas> canvases = [];

    public static void All(Vector2 position, List<GameObject> into)
    {
        canvases.Clear();
        Scene.GetAll(canvases);
        canvases.Sort(static (a, b) => a.SortingOrder.CompareTo(b.SortingOrder));
        int from = into.Count;
        foreach (var canvas in canvases)
            if (canvas.ToPlane(position) is { } point) Visit(canvas.Object, point, into);
        into.Reverse(from, into.Count - from);
    }

    // In drawing order; whoever asks wants it the other way round.
    static void Visit(GameObject o, Vector3 point, List<GameObject> into)
    {
        if (o.Get<UIRect>() is { } rect)
        {
            var at = o.ToLocal(point);
            bool inside = rect.Rect.Contains(new(at.X, at.Y));
            if (!inside && o.Get<ClipBox>() is { Enabled: true }) return;
            if (inside && o.Get<Graphic>() is { Enabled: true, TakesTouches: true } && CanvasGroups.BlocksTouches(o)) into.Add(o);
        }
        foreach (var child in o.Children)
            if (child.Shown && child.Get<Canvas>() is null) Visit(child, point, into);
    }
}
