/*
 * Stages the calendar window with made-up server data, in several languages, sizes and month
 * lengths. Init has to come before ShowMainUI, which opens nothing while the controller has no
 * calendar.
 */
namespace Trovano;

/// <summary>The calendar on its twelfth day. One day was missed.</summary>
sealed class CheckInScenes : OfferScenes
{
    const int Today = 12, Missed = 9;

    void Calendar(string language, (int, int)? size = null, int days = 28) => AtHome(() =>
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.IS_VIDEO_ENABLED, "true");
        // Repeats every seven days: the missed day 9 has index (9 - 1) % 7 = 1, so badgex2.
        string[] week = ["rewardcoinx2", "badgex2", "buff_lassorange", "diamondx8", "buff_zooopencdx3", "badgex3", "rewardcoinx5"];
        long now = EventTimer.Instance.GetCurrTime();
        // Now must lie between start and end, so days has to exceed Today. Day 12 counts as
        // claimed, so that opening the window doesn't stamp it.
        DailyCheckInManager.Instance.data.Init(new()
        {
            startTimestamp = now - Today * SecondsIn.Day, endTimestamp = now + (days - Today) * SecondsIn.Day, curDay = Today,
            checkinList = [.. Enumerable.Range(1, days)
                .Select(day => new DailyCheckInRewardItem { id = day, day = day, isClaimed = day <= Today && day != Missed, reward = week[(day - 1) % 7] })],
        });
        DailyCheckInManager.Instance.ShowMainUI();
    }, language, size: size, records: (OnlineParameConstants.DAILY_CHECK_IN_DATA, """{ "open": "on" }""", static () => DailyCheckInManager.Instance));

    [Scene] void Calendar() => Calendar("en");
    [Scene] void CalendarGerman() => Calendar("de", days: 30);
    [Scene] void CalendarArabic() => Calendar("ar");
    [Scene] void CalendarWide() => Calendar("en", (1600, 900));
}
