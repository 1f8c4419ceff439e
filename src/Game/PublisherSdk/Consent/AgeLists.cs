namespace Trovano;

/// <summary>A list of ages beside a list of years of birth. A choice in one of them also scrolls the other.</summary>
sealed class AgeLists : Component
{
    /// <summary>How fast the lists scroll, in canvas units per second.</summary>
    const float Speed = 1000;

    /// <summary>The age that is in the middle before the player has chosen.</summary>
    const int FirstSeen = 30;

    int shown;
    internal OstrixPrivacyPolicy popUp = null!;
    internal ListView ages = null!, years = null!;

    public override void OnStart()
    {
        Fill(ages, new InitAgeScroll(popUp));
        Fill(years, new InitYearScroll(popUp));
    }

    static void Fill(ListView list, AgeScroll source)
    {
        list.SetDataSource(source);
        list.ReloadData(resetPosition: true);
        list._scrollRect.ShowFrom(source.Above(FirstSeen));
    }

    public override void OnUpdate()
    {
        if (popUp.AgeValue == shown) return;
        shown = popUp.AgeValue;
        StopRoutines();
        foreach (var list in (ListView[])[ages, years]) Run(ToTheMiddle(list._scrollRect, ((AgeScroll)list.GetDataSource()!).Above(shown)));
    }

    static Steps ToTheMiddle(ScrollView view, float above)
    {
        float range = view.Range.Y, margin = (view.Viewport.Height - AgeScroll.CellHeight) / 2;
        float target = 1 - Math.Clamp((above - margin) / range, 0, 1);
        return Auto.MoveTo(view, target, MathF.Abs(target - view.VerticalPosition) * range / Speed, EaseType.CubeInOut, unscaled: true);
    }
}
