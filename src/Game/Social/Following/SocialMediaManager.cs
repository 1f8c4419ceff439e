using Names = Trovano.ThinkingDataSocialMediaConstants;

namespace Trovano;

/// <summary>The publisher's channels for players of the edition for China. Each brings a small present once a month.</summary>
public sealed class SocialMediaManager : Singleton<SocialMediaManager>
{
    public const int NotVisited = 0, Visited = 1, Rewarded = 2;

    /// <summary>The channels in the order of the page.</summary>
    internal static readonly string[] channels =
        [Names.EVENTVALUE_WEIBO, Names.EVENTVALUE_DOUYIN, Names.EVENTVALUE_FANBOOK, Names.EVENTVALUE_WECHAT, Names.EVENTVALUE_UNICOM];

    readonly GameWindow page = new("SocialMedia/SocialMainPage");

    readonly CloudInt[] recivedRewardDic =
    [
        .. new[] { "WeiBo", "DouYin", "Fanbook", "WeChat", "Unicom" }.Select(
            static channel => new CloudInt("socialMedia" + channel, 0, PersistenceType.Latest)),
    ];

    readonly CloudInt currentMonth = new("SocialMediaMonthRefresh", 0, PersistenceType.Latest);
    readonly CloudInt authReuset = new("SocialMediaWeiBoAuth", -1, PersistenceType.Latest);

    public override void OnStart()
    {
        if (AddHomeButton()) OstrixPackage.SetAuthorizeCallBack(AuthorizeCallback);
    }

    internal static string LinkOf(int index) => OstrixPackage.GetChannelLink(channels[index]);

    /// <summary>Adds the button to the zoo's screen. Returns false if the publisher has no channel at all.</summary>
    public bool AddHomeButton()
    {
        if (!OnlineParameter.GetSocialMediaButtonActive() || !Enumerable.Range(0, channels.Length).Any(static index => LinkOf(index) != "")) return false;
        HomeButtons.Add(new("Follow", HomePlace.HubYou, 8, "megaphone")
        {
            Click = ShowUI,
            // With a new month the visits of the last one no longer bring anything.
            ToTake = () => IsSameMonth ? recivedRewardDic.Count(static state => state.Value == Visited) : 0,
        });
        return true;
    }

    /// <summary>The monthly present, which is the same for every channel.</summary>
    public static List<RewardInfo> GetItemRewards() => RewardManager.Instance.GetRewards(["coinx1000", "badgex25"]);

    public void ShowUI()
    {
        if (IsNewMonth()) ResetChannelRewardState();
        page.Open<SocialMediaUI>()?.RefreshChannelState();
    }

    bool IsSameMonth => currentMonth.Value == EventTimer.Instance.GetCurrentMonth();

    public bool IsNewMonth()
    {
        if (IsSameMonth) return false;
        currentMonth.Value = EventTimer.Instance.GetCurrentMonth();
        Cloud.Provider.Storage.Save();
        return true;
    }

    public void ResetChannelRewardState()
    {
        foreach (var state in recivedRewardDic) state.Value = NotVisited;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>The state of a channel's present; -1 if there is no such channel.</summary>
    public int GetRewardState(int key) => key >= 0 && key < recivedRewardDic.Length ? recivedRewardDic[key].Value : -1;

    public void SetRewardState(int key, int value)
    {
        recivedRewardDic[key].Value = value;
        Cloud.Provider.Storage.Save();
    }

    /// <summary>Seconds until the next month begins.</summary>
    public static int GetReminTime()
    {
        var now = DateTime.UnixEpoch.AddSeconds(EventTimer.Instance.GetCurrTime());
        return (int)(new DateTime(now.Year, now.Month, 1).AddMonths(1) - now).TotalSeconds;
    }

    public int GetAuthAndFollowResult() => authReuset.Value;
    public void AuthorizeCallback(int result) => authReuset.Value = result;
}
