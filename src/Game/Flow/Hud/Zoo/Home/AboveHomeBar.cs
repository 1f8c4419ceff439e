namespace Trovano;

/// <summary>Keeps a part at the side of the window above the lower bar, if the bar reaches that far.</summary>
sealed class AboveHomeBar : Component
{
    public float Gap;

    public override void OnEnable() => OnUpdate();

    public override void OnUpdate()
    {
        var at = Object.Rect.AnchoredPosition;
        Object.Rect.AnchoredPosition = at with { Y = HomeBar.IsDock(Object) ? Gap : HomeBoard.BarHeight + Gap };
    }
}

static class HomeBars
{
    public static GameObject AboveTheBar(this GameObject part, float gap) => part.Outermost().And<AboveHomeBar>(a => a.Gap = gap);
}
