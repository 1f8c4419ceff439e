namespace Trovano;

/// <summary>The way to the other players' own pages, where an edition has them.</summary>
static class FanbookHomeUI
{
    public static void AddButton() => HomeButtons.Add(new("Fanbook", HomePlace.Menu, 4, "people") { Shown = OnlineParameter.GetFanbookActive, Click = FanBookClick });

    static void FanBookClick()
    {
        OstrixDravUtils.openWebPage(OnlineParameter.GetFanbookLink());
        Report.Event(ThinkingDataSocialMediaConstants.EVENTID, (ThinkingDataSocialMediaConstants.EVENTKEY_CLICK, ThinkingDataSocialMediaConstants.EVENTVALUE_FANBOOK));
    }
}
