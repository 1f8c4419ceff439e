namespace Engine;

/// <summary>Finds the button with the white rim that the Enter key means: the one on top, if nothing lies over it.</summary>
sealed class MainButton : CanvasWalk
{
    static readonly MainButton search = new();

    readonly List<GameObject> above = [];
    (GameObject Button, Vector2 At)? found;

    /// <summary>A place where a finger would press it.</summary>
    public static Vector2? Find()
    {
        search.found = null;
        foreach (var canvas in Canvases.InOrder())
            if (canvas.PlaceInWindow is { } place) search.Go(canvas, place);
        if (search.found is not var (button, at)) return null;
        search.above.Clear();
        HitTest.All(at, search.above);
        return search.above.FirstOrDefault()?.GetInParents<Button>()?.Object == button ? at : null;
    }

    protected override bool Enter(GameObject o, Rectangle box, in Matrix3x2 place)
    {
        if (o.Get<Panel>() is { Enabled: true, Look: Look.MainButtonBody } && o.Get<Button>() is { Enabled: true, Usable: true })
            found = (o, Vector2.Transform(box.Centre, place));
        return true;
    }
}
