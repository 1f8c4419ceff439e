namespace Trovano;

/// <summary>The menu's button for a web page with fan art. Only some editions have it.</summary>
static class FanbookHomeUI
{
    public static void AddButton() =>
        HomeButtons.Add(new("Fanbook", HomePlace.Menu, 4, "people") { Shown = OnlineParameter.GetFanbookActive, Click = FanBookClick });

    static void FanBookClick()
    {
        OstrixDravUtils.openWebPage(OnlineParameter.GetFanbookLink());
        Report.Event(ThinkingDataSocialMediaConstants.EVENTID,
            (ThinkingDataSocialMediaConstants.EVENTKEY_CLICK, ThinkingDataSocialMediaConstants.EVENTVALUE_FANBOOK));
    }
}
