using Names = Trovano.ThinkingDataAccumulateeConstants;

namespace Trovano;

/// <summary>Now and then there are a few goals for three days, which count what the player does anyway.</summary>
public sealed class MediumEventsManager : Singleton<MediumEventsManager>, ITraveller
{
    const string Source = "MediumEvents";

    readonly GameWindow mainUI = new("MediumEvents/MediumEventsMainUI");
    readonly GameWindow partnerCode = new("MediumEvents/PimboRewardPanel");
    MediumEventsData[] goals = [];

    /// <summary>Since the game was started.</summary>
    int paid;

    internal OnlineMediumEventsData onlineData { get; private set; } = new();

    /// <summary>Those that the player can still reach, or has reached.</summary>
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

    /// <summary>Which goals can be reached only the zoo knows, and it is there by now.</summary>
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

    /// <summary>What is still to do comes first, the nearest goal before the others.</summary>
    void SortEvents() =>
        Events = [.. goals.Where(static goal => goal.IsComplete || goal.CanBeReached).OrderBy(static goal => goal.HasRewarded).ThenBy(static goal => goal.FinalProgress)];

    /// <summary>He may have brought home the last animal that there was.</summary>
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

    internal MediumEventsSkin? GetSkinData(MediumEventsType type) => ConfigTable.Rows<MediumEventsSkin>(MediumEventsSkin.Table).FirstOrDefault(skin => skin.Type == type);

    /// <summary>What was done before the beginning or after the end doesn't count.</summary>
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
        // A word is of use only to who can read it.
        if (goal.HasPartnerCode) mainUI.Screen?.Get<MediumEventsMainUI>()?.Fill();
        else mainUI.Close();
        HomeButtons.Refresh();
        Report.Event(Names.EVENT_ACCUMULATE, (Names.PK_ACCUMULATE_GET_BUTTON, goal.StatisticsId));
    }

    /// <summary>A partner's present is a word, which can be looked up again.</summary>
    internal void ShowPartnerCode() => partnerCode.Open();

    /// <summary>To where it is done.</summary>
    internal void Go(MediumEventsType type)
    {
        mainUI.Close();
        if (type == MediumEventsType.Video) LuckyDrawManager.Instance.OpenLuckyDraw();
        else if (type is MediumEventsType.Ride or MediumEventsType.Run or MediumEventsType.Tame or MediumEventsType.Breed) GM.Instance.RideHere();
        Report.Event(Names.EVENT_ACCUMULATE, (Names.PK_ACCUMULATE_GO_BUTTON, 1));
    }
}
