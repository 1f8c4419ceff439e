using Names = Trovano.ThinkingDataAccumulateeConstants;

namespace Trovano;

/// <summary>Now and then there is a challenge: a few goals for three days, which count what the player does anyway.</summary>
public sealed class MediumEventsManager : Singleton<MediumEventsManager>, ITraveller
{
    const string Source = "MediumEvents";

    readonly GameWindow mainUI = new("MediumEvents/MediumEventsMainUI");
    readonly GameWindow partnerCode = new("MediumEvents/PimboRewardPanel");
    MediumEventsData[] goals = [];

    /// <summary>How many goals were paid since the game was started.</summary>
    int paid;

    internal OnlineMediumEventsData onlineData { get; private set; } = new();

    /// <summary>The goals that the player has reached or can still reach.</summary>
    internal MediumEventsData[] Events { get; private set; } = [];

    [Reported] static int ChallengesPaid => Existing?.paid ?? 0;

    public override void OnCreate() => HomeButtons.Add(new("Challenge", HomePlace.HubWhile, 2, "flag")
    {
        Activity = ActivityType.MediumEvents, Shown = IsEnable, ToTake = CountToTake, SecondsLeft = GetRemindSeconds, Version = () => onlineData.endTimeStr,
        Click = () =>
        {
            Show();
            Report.Event(Names.EVENT_ACCUMULATE, (Names.PK_ACCUMULATE_HOME_BUTTON, 1));
        },
    });

    /// <summary>Loaded here and not in OnCreate, because only the zoo knows which goals can still be reached.</summary>
    public override void OnStart() => Load(OnlineParameter.Record<OnlineMediumEventsData>(OnlineParameConstants.MEDIUM_EVENTS_DATA));

    internal void Load(OnlineMediumEventsData record)
    {
        onlineData = record;
        var rows = ConfigTable.Rows<MediumEventsRow>(MediumEventsRow.Table).ToList();
        string window = $"{record.startTimeStr}_{record.endTimeStr}";
        goals =
        [
            .. from goal in record.events.Index().DistinctBy(static goal => goal.Item.Id)
               let row = rows.Find(row => row.EventId == goal.Item.Row)
               where row is not null && goal.Item.Target > 0
               select new MediumEventsData(goal.Item, row, window, goal.Index + 1),
        ];
        SortEvents();
        if (goals.Length > 0) EventEnds.Instance.Watch(AtItsEnd(Source + window));
    }

    EndingEvent AtItsEnd(string id) => new(id)
    {
        Title = "challengeName", EndsAt = () => onlineData.LocalEndTimeSeconds,
        Unfetched = () => goals.Where(static goal => goal.CanBeTaken).SelectMany(static goal => goal.Rewards).Select(static reward => reward.RewardId),
        CountAsPaid = () =>
        {
            foreach (var goal in goals)
                if (goal.CanBeTaken) goal.Take();
        },
    };

    /// <summary>Puts goals whose reward was not taken first, and among those the smallest numbers.</summary>
    void SortEvents() =>
        Events = [.. goals.Where(static goal => goal.IsComplete || goal.CanBeReached)
            .OrderBy(static goal => goal.HasRewarded).ThenBy(static goal => goal.FinalProgress)];

    /// <summary>The player may have caught the last animal that he lacked, so that a goal can't be reached any more.</summary>
    void ITraveller.OnZooTransition() => SortEvents();

    bool IsRunning => onlineData.IsEnable() && !npsManager.Instance.IsActive;

    public bool IsEnable() => Events.Length > 0 && IsRunning;
    public int GetRemindSeconds() => IsEnable() ? onlineData.GetRemindSeconds() : -1;
    public bool IsCanReward() => CountToTake() > 0;

    int CountToTake()
    {
        int count = 0;
        foreach (var goal in Events)
            if (goal.CanBeTaken) count++;
        return count;
    }

    internal MediumEventsSkin? GetSkinData(MediumEventsType type) =>
        ConfigTable.Rows<MediumEventsSkin>(MediumEventsSkin.Table).FirstOrDefault(skin => skin.Type == type);

    /// <summary>Counts something for all goals of this kind, but only while the challenge is running.</summary>
    public void UpdateEventProgress(MediumEventsType eventType, int value, bool needSave)
    {
        if (goals.Length == 0 || !IsRunning) return;
        bool hasChanged = false;
        foreach (var goal in goals)
            if (goal.EventsType == eventType) hasChanged |= goal.UpdateEventProgress(value);
        if (!hasChanged) return;
        if (needSave) Cloud.Provider.Storage.Save();
        HomeButtons.Refresh();
    }

    public void Show()
    {
        if (!IsEnable()) return;
        SortEvents();
        mainUI.Open();
        Report.Event(Names.EVENT_ACCUMULATE, (Names.PK_ACCUMULATE_MAIN_DISPLAY, 1));
    }

    internal void DoReward(MediumEventsData goal)
    {
        if (!IsEnable() || !goal.CanBeTaken) return;
        if (goal.Rewards.FirstOrDefault(static reward => reward.Type == RewardType.Animal && reward.IsLocked()) is { } locked)
        {
            UIToast.ShowToast(locked.GetLockedDesc());
            return;
        }
        paid++;
        RewardManager.Instance.HandleRewards(Source, goal.Take(), null);
        Cloud.Provider.Storage.Save();
        SortEvents();
        // After a partner's code the page stays open, because it has the button that shows the code again.
        if (goal.HasPartnerCode) mainUI.Screen?.Get<MediumEventsMainUI>()?.Fill();
        else mainUI.Close();
        HomeButtons.Refresh();
        Report.Event(Names.EVENT_ACCUMULATE, (Names.PK_ACCUMULATE_GET_BUTTON, goal.StatisticsId));
    }

    /// <summary>Shows the code of a partner's reward again.</summary>
    internal void ShowPartnerCode() => partnerCode.Open();

    /// <summary>Leads the player to the place where this goal can be reached.</summary>
    internal void Go(MediumEventsType type)
    {
        mainUI.Close();
        if (type == MediumEventsType.Video) LuckyDrawManager.Instance.OpenLuckyDraw();
        else if (type is MediumEventsType.Ride or MediumEventsType.Run or MediumEventsType.Tame or MediumEventsType.Breed) GM.Instance.RideHere();
        Report.Event(Names.EVENT_ACCUMULATE, (Names.PK_ACCUMULATE_GO_BUTTON, 1));
    }
}
