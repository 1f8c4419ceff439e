namespace Trovano;

/// <summary>
/// A panel about something in the picture: a pen, or an island of the map. In a tall window it stands below that, at the middle of the lower edge; the
/// wider the window, the farther it moves to the right, and what belongs to the picture moves to the middle of what is left.
/// </summary>
sealed class BesideThePicture : Component
{
    const float Margin = 20;

    public GameObject[] Panels = [], Picture = [];

    /// <summary>By so much the panels are larger beside the picture than below it.</summary>
    public float Larger;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        float side = ZooView.Side, size = 1 + Larger * side;
        foreach (var panel in Panels)
        {
            var rect = panel.Rect;
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = new((1 + side) / 2, 0);
            rect.AnchoredPosition = rect.AnchoredPosition with { X = -side * (Margin + (Panels[0].Rect.Width - rect.Width) / 2) };
            if (Larger > 0) panel.LocalScale = new(size);
        }
        foreach (var part in Picture) part.Rect.AnchoredPosition = part.Rect.AnchoredPosition with { X = -side * (Margin + Panels[0].Rect.Width * size / 2) };
    }

    /// <param name="panels">The widest one first.</param>
    public static GameObject Put(GameObject screen, GameObject[] picture, params GameObject[] panels)
    {
        foreach (var panel in panels) panel.Outermost();
        return screen.And<BesideThePicture>(b => (b.Panels, b.Picture) = (panels, picture));
    }
}
