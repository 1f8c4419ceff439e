namespace Trovano;

/// <summary>A list of ages, and beside each the year of birth. Whoever chooses in one of them finds himself in the other as well.</summary>
sealed class AgeLists : Component
{
    /// <summary>Canvas units a second.</summary>
    const float Speed = 1000;

    /// <summary>Where the lists stand before anybody has chosen.</summary>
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
