namespace Engine;

/// <summary>Goes through what is shown on a canvas in drawing order: parents before children, older before younger.</summary>
abstract class CanvasWalk
{
    readonly record struct Later(Canvas Canvas, Matrix3x2 Place, Vector2 Parent, float Alpha);

    readonly List<Later> later = [];

    /// <summary>The opacity that the groups further up give to the current object.</summary>
    protected float Alpha { get; private set; }

    /// <summary>Visits everything on the canvas. "place" leads from canvas units to pixels.</summary>
    public void Go(Canvas canvas, in Matrix3x2 place)
    {
        Alpha = 1;
        Visit(canvas.Object, place, Vector2.Zero);
        while (later.Count > 0)
        {
            int next = 0;
            for (int i = 1; i < later.Count; i++)
                if (later[i].Canvas.SortingOrder < later[next].Canvas.SortingOrder) next = i;
            var nested = later[next];
            later.RemoveAt(next);
            Alpha = nested.Alpha;
            Visit(nested.Canvas.Object, nested.Place, nested.Parent);
        }
    }

    /// <summary>Called for each object before its children. False leaves the object's children out.</summary>
    protected abstract bool Enter(GameObject o, Rectangle box, in Matrix3x2 place);

    /// <summary>Called for each object after its children.</summary>
    protected virtual void Leave(GameObject o) { }

    void Children(GameObject o, in Matrix3x2 place, Vector2 size)
    {
        foreach (var child in o.Children)
        {
            if (!child.Shown) continue;
            var own = Of(child) * place;
            if (child.Get<Canvas>() is { SortingOrder: not 0 } nested) later.Add(new(nested, own, size, Alpha));
            else Visit(child, own, size);
        }
    }

    void Visit(GameObject o, in Matrix3x2 place, Vector2 parentSize)
    {
        var rect = o.Get<UIRect>();
        var size = rect?.SizeIn(parentSize) ?? Vector2.Zero;
        var group = o.Get<CanvasGroup>();
        float before = Alpha;
        if (group is { Enabled: true }) Alpha *= group.Alpha;
        if (Alpha > 0.001f && Enter(o, rect is null ? default : new(-rect.Pivot * size, size), place))
        {
            Children(o, place, size);
            Leave(o);
        }
        Alpha = before;
    }

    /// <summary>An object's placement seen flat from the front: turned about x or y, it only becomes narrower.</summary>
    static Matrix3x2 Of(GameObject o)
    {
        var (at, size, turn) = (o.LocalPosition, o.LocalScale, o.LocalRotation);
        if (turn.IsIdentity) return new(size.X, 0, 0, size.Y, at.X, at.Y);
        var x = Vector3.Transform(Vector3.UnitX, turn) * size.X;
        var y = Vector3.Transform(Vector3.UnitY, turn) * size.Y;
        return new(x.X, x.Y, y.X, y.Y, at.X, at.Y);
    }
}
