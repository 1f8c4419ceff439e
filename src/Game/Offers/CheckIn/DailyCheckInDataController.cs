using static Trovano.SecondsIn;

namespace Trovano;

/// <summary>The calendar as the player sees it: its days, on how many of them he has come, and what he can take for them.</summary>
public sealed partial class DailyCheckInDataController
{
    public static readonly string DAILY_CHECK_IN_DAILY_REWARD_CHANGE = "DailyCheckInDataController_DAILY_CHECK_IN_DAILY_REWARD_CHANGE";
    public static readonly string DAILY_CHECK_IN_TOTAL_REWARD_CHANGE = "DailyCheckInDataController_DAILY_CHECK_IN_TOTAL_REWARD_CHANGE";

    readonly CheckInPlan plan = Content.Read<CheckInPlan>(CheckInPlan.File);
    readonly DailyCheckInOnlineData onlineData = OnlineParameter.Record<DailyCheckInOnlineData>(OnlineParameConstants.DAILY_CHECK_IN_DATA);
    readonly Dictionary<int, CloudBool> totalRewardClaimedData = [];

    /// <summary>
    /// Gifts that the player owned already when their day came, as "a,b,". He got something else for them,
    /// which the calendar goes on showing.
    /// </summary>
    readonly CloudString ownedRewardData = new("DailyCheckInDataController_ownedRewardData", PersistenceType.Latest);

    /// <summary>Null until the server has answered.</summary>
    public DailyCheckInServerConfig? config { get; private set; }

    public bool debugServer => onlineData.debugServer;
    public DailyCheckInTotalRewardData[] totalRewardConfigs => plan.TotalRewardConfigs;

    /// <summary>On how many days the player has come, and on how many of them without a gap.</summary>
    public int CumulativeDays { get; private set; }
    public int ConsecutiveDays { get; private set; }

    static long Now => EventTimer.Instance.GetCurrTime();

    int readOn;

    /// <summary>Also right when the player stays in his zoo past midnight, although the server was asked on the day before.</summary>
    public int Today => config!.curDay + Math.Max(0, EventTimer.Instance.GetCurrentLocalDays() - readOn);

    /// <summary>
    /// The number of this calendar: the day on which it ends, in the player's local time. The exact second changes
    /// with summer time and on journeys.
    /// </summary>
    internal int Cycle => (int)((config!.endTimestamp + EventTimer.TimeZoneOffset) / Day);

    /// <summary>Whether the publisher has opened the calendar for this player.</summary>
    public bool IsOpen => onlineData.IsEnable() || DebugMode;

    public bool IsEnable() =>
        onlineData.IsEnable() && config is { checkinList.Count: > 0 } calendar && (DebugMode || calendar.startTimestamp < Now && Now < calendar.endTimestamp);

    public int GetRemindSeconds() => IsEnable() ? EventTimer.SecondsUntil(config!.endTimestamp) : 0;

    /// <param name="day">-1 means today.</param>
    public DailyCheckInRewardItem? GetDay(int day)
    {
        if (!IsEnable()) return null;
        int wanted = day == -1 ? Today : day;
        // The zoo's button asks for this all the time, so it must not allocate memory.
        foreach (var entry in config!.checkinList)
            if (entry.day == wanted) return entry;
        return null;
    }

    public void Init(DailyCheckInServerConfig calendar)
    {
        (config, readOn) = (calendar, EventTimer.Instance.GetCurrentLocalDays());
        if (DebugMode) calendar.curDay = DebugDays;
        UpdateDays();
        foreach (var milestone in plan.TotalRewardConfigs)
            totalRewardClaimedData[milestone.Days] =
                new($"DailyCheckInDataController_totalRewardClaimedData_{Cycle}_{milestone.Days}", false, PersistenceType.Highest);
        UpdateOwnedRewardData();
    }

    void UpdateDays()
    {
        if (!IsEnable()) return;
        (CumulativeDays, ConsecutiveDays) = (0, 0);
        int run = 0;
        foreach (var day in config!.checkinList)
        {
            if (day.day > Today) day.isClaimed = false;
            else if (!day.isClaimed) run = 0;
            else (CumulativeDays, ConsecutiveDays) = (CumulativeDays + 1, Math.Max(ConsecutiveDays, ++run));
        }
    }

    void UpdateOwnedRewardData()
    {
        if (!IsEnable()) return;
        if (Today <= 1) ownedRewardData.Value = "";
        var open = config!.checkinList.Where(static day => !day.isClaimed).Select(static day => day.reward)
            .Concat(plan.TotalRewardConfigs.Where(milestone => !IsTotalRewardClaimed(milestone.Days)).Select(static milestone => milestone.RewardItem));
        foreach (string id in open.Distinct())
            if (RewardManager.Instance.GetReward(id) is { } reward && reward.IsOwn() && !IsOwnedReward(id))
                ownedRewardData.Value += id + ",";
    }

    public bool IsOwnedReward(string id) => ownedRewardData.Value.Contains(id, StringComparison.Ordinal);
    public bool IsTotalRewardClaimed(int days) => totalRewardClaimedData.GetValueOrDefault(days)?.Value == true;

    /// <summary>The gift that this player gets for a day.</summary>
    public RewardInfo? RewardOf(DailyCheckInRewardItem day) => Find(day.reward, plan.DailyReplaceReward, day.isClaimed);
    public RewardInfo? RewardOf(DailyCheckInTotalRewardData milestone) =>
        Find(milestone.RewardItem, milestone.ReplaceRewardItem, IsTotalRewardClaimed(milestone.Days));

    RewardInfo? Find(string id, string otherwise, bool isClaimed) => RewardManager.Instance.GetReward(Choose(id, otherwise, isClaimed));

    string Choose(string id, string otherwise, bool isClaimed) =>
        RewardManager.Instance.GetReward(id) is { } reward && !IsOwnedReward(id) && (isClaimed || !reward.IsOwn()) ? id : otherwise;

    /// <summary>The last of these gifts is earned on the calendar's last day, and not everybody takes it before midnight.</summary>
    public EndingEvent AtItsEnd() => new($"CheckIn{Cycle}")
    {
        Title = "homeCheckIn", EndsAt = () => config!.endTimestamp + EventTimer.TimeZoneOffset,
        Unfetched = () => plan.TotalRewardConfigs.Where(IsReady)
            .Select(milestone => Choose(milestone.RewardItem, milestone.ReplaceRewardItem, isClaimed: false)),
        CountAsPaid = () =>
        {
            foreach (var milestone in plan.TotalRewardConfigs.Where(IsReady)) totalRewardClaimedData[milestone.Days].Value = true;
        },
    };

    public int Progress(DailyCheckInTotalRewardData milestone) => milestone.Consecutive ? ConsecutiveDays : CumulativeDays;
    public bool IsReady(DailyCheckInTotalRewardData milestone) => Progress(milestone) >= milestone.Days && !IsTotalRewardClaimed(milestone.Days);

    public bool IsMissed(DailyCheckInRewardItem day) => day.day < Today && !day.isClaimed;

    /// <summary>Whether the player can take something else today.</summary>
    public bool HasMore => IsEnable() && (Array.Exists(plan.TotalRewardConfigs, IsReady) || config!.checkinList.Exists(IsMissed));

    /// <summary>Marks a day as taken. Only called after the server has agreed.</summary>
    public bool ClaimedItem(DailyCheckInRewardItem? day)
    {
        if (day is not { isClaimed: false }) return false;
        UpdateOwnedRewardData();
        day.isClaimed = true;
        UpdateDays();
        OstrixEventManager.Instance.PostNotify(DAILY_CHECK_IN_DAILY_REWARD_CHANGE, new OstrixAny<DailyCheckInRewardItem>(day));
        return true;
    }

    public bool ClaimedTotalItem(int days)
    {
        if (Array.Find(plan.TotalRewardConfigs, milestone => milestone.Days == days) is not { } wanted || !IsReady(wanted)) return false;
        UpdateOwnedRewardData();
        totalRewardClaimedData[days].Value = true;
        OstrixEventManager.Instance.PostNotify(DAILY_CHECK_IN_TOTAL_REWARD_CHANGE, new OstrixAny<int>(days));
        return true;
    }
}
