using Names = Trovano.DailyCheckInConstants;

namespace Trovano;

/// <summary>A calendar with a gift for each day. The server knows which days were stamped. Opening the calendar takes today's gift.</summary>
public sealed partial class DailyCheckInManager : Singleton<DailyCheckInManager>
{
    const string Source = "DailyCheckIn";

    readonly GameWindow window = new("DailyCheckIn/DailyCheckInMainUI");

    public DailyCheckInNetController net { get; } = new();
    public DailyCheckInDataController data { get; private set; } = null!;

    public override void OnCreate()
    {
        data = new();
        net.debugServer = data.debugServer;
        HomeButtons.Add(new("CheckIn", HomePlace.HubDay, 1, "calendar")
        {
            Activity = ActivityType.DailyCheckIn, Shown = IsEnable, ToTake = () => ToTake, SecondsLeft = GetRemindSeconds, Click = ShowMainUI,
        });
        // A calendar begins on the day on which the game first asks for it. Asked too early, it would show a newcomer days that he could not take.
        if (data.IsOpen) net.GetConfig(Take, data.DebugMode ? data.DebugYearMonth : "");
        else ServerClaims.FinishAll();
    }

    void Take(DailyCheckInServerConfig calendar)
    {
        if (!this.Alive || calendar.checkinList.Count == 0) return;
        data.Init(calendar);
        if (IsEnable()) EventEnds.Instance.Watch(data.AtItsEnd());
        ServerClaims.FinishAll();
        HomeButtons.Refresh();
        // The server may answer when the player is in his zoo already.
        if (ZooAirshipManager.Instance.IsAtRest) UIPopupManager.Instance.CheckPushUI();
    }

    public bool IsEnable() => data.IsEnable();

    /// <summary>Whether today's gift can still be taken.</summary>
    public bool IsCanPush() => data.GetDay(-1) is { isClaimed: false };

    public int GetRemindSeconds() => data.GetRemindSeconds();

    int ToTake
    {
        get
        {
            int waiting = IsCanPush() ? 1 : 0;
            foreach (var milestone in data.totalRewardConfigs)
                if (data.IsReady(milestone)) waiting++;
            return waiting;
        }
    }

    public void ShowMainUI()
    {
        if (IsEnable()) window.Open();
    }

    public void HideMainUI() => window.Close();

    public Steps PopupQueue()
    {
        if (!IsCanPush()) yield break;
        ShowMainUI();
        while (window.IsOpen || isGiving) yield return NextFrame;
    }

    /// <summary>False if the player has not come on enough days yet.</summary>
    public bool TakeMilestone(DailyCheckInTotalRewardData milestone)
    {
        var reward = data.RewardOf(milestone);
        if (!data.ClaimedTotalItem(milestone.Days)) return false;
        if (reward is not null) Run(CloseAfter(RewardManager.Instance.ProcessHandleRewards(Source, [reward], useRewardUI: true, showAni: true, null)));
        Report.Event(Names.EVENT_ID, (Names.PK_CHECK, "day" + milestone.Days));
        return true;
    }
}
