namespace Trovano;

/// <summary>Stands at a side of the window, above the bar as long as that reaches so far.</summary>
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
