/*
 * Measures the time since the stored first start and reports each milestone reached. ReportReturn
 * runs when the singleton is created, and the shared record of sent events keeps a milestone from
 * going out twice.
 */
namespace Trovano;

// Tells advertisers once each when a player comes back after a day, three days, a week and a month.
public sealed partial class CustomAnalyticUtils
{
    static readonly (int Days, string Name)[] returns =
    [
        (2, AfAnalyticConstants.DAY_REMAIN_NEXT),
        (3, AfAnalyticConstants.DAY_REMAIN_3),
        (7, AfAnalyticConstants.DAY_REMAIN_7),
        (30, AfAnalyticConstants.DAY_REMAIN_30),
    ];

    readonly CloudLong firstGameStart = new("af_game_start_count", 0, PersistenceType.Latest);

    void ReportReturn()
    {
        long now = EventTimer.Instance.GetCurrTime();
        if (firstGameStart.Value < 1)
        {
            firstGameStart.Value = now;
            Cloud.Provider.Storage.SaveToDisk();
        }
        // Rounds up, so day 2 begins just after 24 full hours, and the first start itself counts
        // as 0.
        int days = (int)((now - firstGameStart.Value + HOUR_X_24 - 1) / HOUR_X_24);
        foreach (var (after, name) in returns)
        {
            // Milestones that were missed are made up for: a first return on day 8 reports 2, 3
            // and 7 together.
            if (days < after || IsRecordAnalytic(name)) continue;
            RecordAnalytic(name);
            Report.Advertisers(name);
        }
    }
}
