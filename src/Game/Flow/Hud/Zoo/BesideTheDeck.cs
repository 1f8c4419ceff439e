namespace Trovano;

/// <summary>
/// A panel about something on the deck. In a tall window it stands below that, at the middle of the lower edge; the wider the window, the farther it
/// moves to the right, and leaves the rest of the picture to the deck and to the arrows that lead on there.
/// </summary>
sealed class BesideTheDeck : Component
{
    const float Margin = 20;

    public GameObject[] Panels = [];
    public GameObject Arrows = null!;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        float side = ZooView.Side;
        foreach (var panel in Panels)
        {
            var rect = panel.Rect;
            rect.AnchorMin = rect.AnchorMax = rect.Pivot = new((1 + side) / 2, 0);
            rect.AnchoredPosition = rect.AnchoredPosition with { X = -side * (Margin + (Panels[0].Rect.Width - rect.Width) / 2) };
        }
        Arrows.Rect.AnchoredPosition = Arrows.Rect.AnchoredPosition with { X = -side * (Margin + Panels[0].Rect.Width / 2) };
    }

    /// <param name="panels">The widest one first.</param>
    public static GameObject Put(GameObject screen, GameObject arrows, params GameObject[] panels)
    {
        foreach (var panel in panels) panel.Outermost();
        return screen.And<BesideTheDeck>(b => (b.Panels, b.Arrows) = (panels, arrows));
    }
}
