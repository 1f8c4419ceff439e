namespace Engine;

/// <summary>Lays all canvases out before they are drawn, and only when something has changed.</summary>
static class CanvasLayout
{
    static int seen = -1;
    static Vector2 seenWindow;

    /// <summary>Rises with every change that may move a box.</summary>
    public static int Changes;

    public static Vector2 Window => new(Screen.Width, Screen.Height);

    /// <summary>Pixels at the upper and lower edge that the device covers.</summary>
    public static float SafeTop, SafeBottom;

    public static void Run()
    {
        foreach (var component in Scene.Running<Canvas>()) (component as Canvas)?.Fit();
        if (seen == Changes && seenWindow == Window) return;
        foreach (var component in Scene.Running<Canvas>())
            if (component is Canvas { IsNested: false }) LayOut(component.Object);
        (seen, seenWindow) = (Changes, Window);
    }

    /// <summary>From the top down: what a box needs for its children is asked before they are placed.</summary>
    public static void LayOut(GameObject o)
    {
        if (o.Get<UIRect>() is { } rect)
        {
            o.Get<Magnified>()?.Fit();
            if (!rect.IsGiven) o.Get<FitSize>()?.Fit();
            rect.Place();
        }
        var group = o.Get<LayoutGroup>();
        if (group is { Enabled: true }) group.Arrange(o.Rect.Size);
        foreach (var child in o.Children)
        {
            if (!child.On) continue;
            // A row that is switched off leaves its children where they stand.
            if (group is null) child.Get<UIRect>()?.Give(child.Get<WidePlace>()?.Take());
            LayOut(child);
        }
    }
}
