namespace Engine;

/// <summary>Lays out all canvases before they are drawn, but only when something has changed.</summary>
static class CanvasLayout
{
    static int seen = -1;
    static Vector2 seenWindow;

    /// <summary>Grows with every change that may move a box. Then everything is laid out again.</summary>
    public static int Changes;

    public static Vector2 Window => new(Screen.Width, Screen.Height);

    /// <summary>How many pixels the device covers at the upper and at the lower edge, for instance with a camera.</summary>
    public static float SafeTop, SafeBottom;

    public static void Run()
    {
        foreach (var component in Scene.Running<Canvas>()) (component as Canvas)?.Fit();
        if (seen == Changes && seenWindow == Window) return;
        foreach (var component in Scene.Running<Canvas>())
            if (component is Canvas { IsNested: false }) LayOut(component.Object);
        (seen, seenWindow) = (Changes, Window);
    }

    /// <summary>Lays out an object and all below it. Sizes that depend on the children are worked out before these are placed.</summary>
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
            // A row, column or grid that is switched off leaves its children where they are.
            if (group is null) child.Get<UIRect>()?.Give(child.Get<WidePlace>()?.Take());
            LayOut(child);
        }
    }
}
