using static Trovano.SecondsIn;
using Names = Trovano.DailyGiftConstants;

namespace Trovano;

/// <summary>For a week, three films a day bring a gift. A player who has watched many of them also gets a magician's hat.</summary>
public sealed partial class DailyGiftManager : Singleton<DailyGiftManager>
{
    public const int giftVideosCount = 3, MostVideos = 21;
    const int sevenDays = 7 * Day, oneDay = Day, LongestCooldown = 60 * Minute;
    const string Source = "DailyGift";
    internal const string Film = "DailyGiftVideo";

    readonly OwnTime week = new("DailyGiftStartTime", "DailyGiftLength");
    readonly Deadline dayWindow = new("DailyGiftOneDayCooldownTime", oneDay), cooldown = new("DailyGiftCooldown", LongestCooldown);
    readonly CloudInt videoCount = new("DailyGiftVideoCount", 0, PersistenceType.Latest),
        todayVideoCount = new("DailyGiftTodayVideoCount", 0, PersistenceType.Latest);
    readonly CloudInt shown = new("DailyGiftManager_pushCount", 0, PersistenceType.HighestAndLatest);
    readonly GameWindow window = new("DailyGift/DailyGift");

    DailyGiftOnlineData record = new();
    List<DailyGiftRewardData> listRewardData = [];
    bool isActiveActivity;

    public int VideoCount => videoCount.Value;
    public int VideosLeftToday => Math.Max(0, giftVideosCount - todayVideoCount.Value);

    /// <summary>Seconds until the player can watch the next film.</summary>
    public int SecondsToWait => VideosLeftToday > 0 ? cooldown.SecondsLeft : dayWindow.SecondsLeft;

    public override void OnCreate()
    {
        record = OnlineParameter.Record<DailyGiftOnlineData>(OnlineParameConstants.Daily_GIFT);
        listRewardData = DailyGiftRewardData.LoadConfig();
        isActiveActivity = (record.IsEnable() || GetSurplusTime() > 0) && AdManager.HasFilms;
        HomeButtons.Add(new("DailyGift", HomePlace.HubDay, 2, "gift")
        {
            Activity = ActivityType.DailyGift, Shown = IsOnShow, SecondsLeft = GetSurplusTime,
            Click = OnButtonClick, ToTake = () => CanWatch || HasMilestone ? 1 : 0,
        });
    }

    void ResetDailyGift()
    {
        videoCount.Value = todayVideoCount.Value = 0;
        dayWindow.Clear();
        cooldown.Clear();
        week.Clear();
        foreach (var milestone in Milestones) milestone.IsTaken = false;
        Cloud.Provider.Storage.Save();
    }

    public int GetSurplusTime() => week.SecondsLeft;
    public bool IsActive() => isActiveActivity && GetSurplusTime() > 0;

    bool IsOnShow()
    {
        if (isActiveActivity) UpdateDailyGiftData();
        return IsActive() && !isGotAllRewards();
    }

    bool IsItsTime =>
        EventTimer.Instance.cloudAppStartDate <= 0 || EventTimer.Instance.GetDaysSinceFirstAppStart() is var days && (days == 0 || days >= record.leaveDays);

    /// <summary>Begins the week and each of its days. Called before anything is shown, so that no button promises a film that would be refused.</summary>
    public void UpdateDailyGiftData()
    {
        if (GetSurplusTime() <= 0 && !IsItsTime) return;
        if (!week.HasBegun && record.IsEnable())
        {
            week.Begin(sevenDays);
            dayWindow.Set(oneDay);
        }
        if (!dayWindow.IsSet || dayWindow.SecondsLeft > 0 || isGotAllRewards()) return;
        todayVideoCount.Value = 0;
        dayWindow.Set(oneDay);
    }

    public bool CanWatch => IsActive() && VideoCount < MostVideos && VideosLeftToday > 0 && cooldown.SecondsLeft < 1 && AdManager.Instance.IsVideoAdReady();

    /// <summary>What the next film brings. After the last film of a day, this is the first gift of the next day.</summary>
    public RewardInfo Next => listRewardData[VideosLeftToday > 0 ? Math.Min(todayVideoCount.Value, listRewardData.Count - 1) : 0].Reward;

    public void WatchVideoToCoin()
    {
        if (VideoCount >= MostVideos || VideosLeftToday < 1 || cooldown.SecondsLeft > 0) return;
        AdManager.Instance.GiveForVideo(Film, GiveForVideo);
        CustomEvent("video_reward", "click");
    }

    void GiveForVideo()
    {
        var reward = Next;
        videoCount.Value++;
        todayVideoCount.Value++;
        cooldown.Set(Minute * record.cooldownVideos[Math.Min(todayVideoCount.Value - 1, 1)]);
        RewardManager.Instance.HandleRewards(Film, [reward], useRewardUI: true, showAni: false, null);
        CustomEvent("video_reward", "success");
        CustomEvent(Names.DAILY_GIFT_CUMULATIVE, todayVideoCount.Value);
        CustomEvent(Names.DAILY_GIFT_REWARD_PROGRESS, VideoCount);
    }

    void OnButtonClick()
    {
        CustomEvent(Names.DAILY_GIFT_BUTTON, 1);
        ShowPage();
    }

    public void ShowPage()
    {
        UpdateDailyGiftData();
        window.Open();
        CustomEvent("benefits_display", 1);
    }

    public void HideInterstitial() => window.Close();

    /// <summary>The page opens by itself if the player has ridden enough today and a film is ready. The publisher says how often.</summary>
    public bool IsCanPush() => IsOnShow() && GM.Instance.PerDayGameCount >= record.gameCount && shown.Value < record.pushCount && CanWatch;

    public Steps StartGameNotification()
    {
        shown.Value++;
        ShowPage();
        while (window.IsOpen) yield return NextFrame;
    }

    public void ResetPushCount() => shown.Value = 0;

    /// <param name="today">How many of them count for today; all of them if left out.</param>
    public void DebugAddVideoCount(int value, int? today = null)
    {
        videoCount.Value += value;
        todayVideoCount.Value += today ?? value;
        Cloud.Provider.Storage.Save();
    }

    static void CustomEvent(string label, object value) => Report.Event(Names.DAILY_GIFT, (label, value));
}
