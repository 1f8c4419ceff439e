/*
 * Opens the gift page in prepared states and languages. Every scene goes through Page, which
 * begins the week, then adds the films, then shows the page.
 */
namespace Trovano;

/// <summary>The page after nine films, and after all of them.</summary>
sealed class DailyGiftScenes : OfferScenes
{
    /// <summary>
    /// With leaveDays at 0 the week may begin on any day. Three films today leave none, so the
    /// countdown replaces the button.
    /// </summary>
    void Page(string language, int films = 9, int today = 1) => AtHome(() =>
    {
        DailyGiftManager.Instance.UpdateDailyGiftData();
        DailyGiftManager.Instance.DebugAddVideoCount(films, today);
        DailyGiftManager.Instance.ShowPage();
    }, language, records: (OnlineParameConstants.Daily_GIFT, """{ "open": "on", "leaveDays": 0 }""", static () => DailyGiftManager.Instance));

    [Scene] void AfterNineFilms() => Page("en");
    [Scene] void AfterNineFilmsGerman() => Page("de");
    [Scene] void AfterNineFilmsArabic() => Page("ar");
    [Scene] void AfterTodaysLast() => Page("en", films: 12, today: 3);
    [Scene] void AfterAllFilms() => Page("en", films: 21, today: 3);
}
