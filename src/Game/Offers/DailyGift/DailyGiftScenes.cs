namespace Trovano;

/// <summary>The page of films after nine of them.</summary>
sealed class DailyGiftScenes : OfferScenes
{
    void Page(string language, (int, int)? size = null) => AtHome(static () =>
    {
        DailyGiftManager.Instance.UpdateDailyGiftData();
        DailyGiftManager.Instance.DebugAddVideoCount(9, today: 1);
        DailyGiftManager.Instance.ShowPage();
    }, language, size: size, records: (OnlineParameConstants.Daily_GIFT, """{ "open": "on", "leaveDays": 0 }""", static () => DailyGiftManager.Instance));

    [Scene] void AfterNineFilms() => Page("en");
    [Scene] void AfterNineFilmsGerman() => Page("de");
    [Scene] void AfterNineFilmsArabic() => Page("ar");
}
