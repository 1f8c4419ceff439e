/*
 * Walks the canvases that have a place in the window with one shared walker, whose point and
 * target list each search sets anew.
 */
namespace Engine;

/// <summary>Finds what takes touches under a point of the window, the topmost first.</summary>
sealed class HitTest : CanvasWalk
{
    static readonly HitTest test = new();

    Vector2 point;
    List<GameObject> found = [];

    public static void All(Vector2 position, List<GameObject> into)
    {
        (test.point, test.found) = (position, into);
        int before = into.Count;
        foreach (var canvas in Canvases.InOrder())
            if (canvas.PlaceInWindow is { } place) test.Go(canvas, place);
        // Turns round only what this call added: with 2 entries before and 3 found, Reverse(2, 3)
        // leaves the first 2 alone.
        into.Reverse(before, into.Count - before);
    }

    protected override bool Enter(GameObject o, Rectangle box, in Matrix3x2 place)
    {
        bool inside = Matrix3x2.Invert(place, out var toObject) && box.Contains(Vector2.Transform(point, toObject) * PressedSmaller.ScaleOf(o));
        if (inside && o.Get<Graphic>() is { Enabled: true, TakesTouches: true } && CanvasGroups.BlocksTouches(o)) found.Add(o);
        // A miss gives false only at an enabled ClipBox; elsewhere children may reach beyond the
        // box.
        return inside || o.Get<ClipBox>() is not { Enabled: true };
    }
}
