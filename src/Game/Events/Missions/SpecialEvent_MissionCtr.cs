namespace Trovano;

/// <summary>
/// The missions of a festival. Progress is counted in memory, and only written as text when the game is saved,
/// because smashing a rock must not allocate.
/// </summary>
public sealed partial class SpecialEvent_MissionCtr : Component
{
    const string Table = "Ostrix/Config/SpecialEventMission", Source = "event_mission";

    SpecialEventBase specialEvent = null!;
    CloudString record = null!;
    ShownGifts gifts = null!;
    string written = "";
    List<EventMissionStatusData> missions = [];

    /// <summary>The missions by what they count. Most of what a player does concerns none of them.</summary>
    readonly EventMissionStatusData[][] counting = new EventMissionStatusData[Enum.GetValues<EventMissionType>().Length][];

    public IReadOnlyList<EventMissionStatusData> Missions
    {
        get
        {
            ReadAgain();
            return missions;
        }
    }

    public int ThingsToTake
    {
        get
        {
            int things = 0;
            foreach (var mission in missions)
                if (mission.CanBeTaken) things++;
            return things;
        }
    }

    public void Init(SpecialEventBase owner)
    {
        specialEvent = owner;
        record = new("SpecialEvent_MissionCtr_" + owner.eventId, PersistenceType.Latest);
        gifts = new($"SpecialEvent_MissionCtr_{owner.eventId}_gifts");
        films = new($"SpecialEvent_MissionCtr_{owner.eventId}_films", [0]);
        written = "unread";
        ReadAgain();
        Cloud.Provider.Storage.Saving += Write;
    }

    public override void OnDestroy() => Cloud.Provider.Storage.Saving -= Write;

    /// <summary>Reads the missions again if another device has gone further.</summary>
    void ReadAgain()
    {
        if (record.Value == written) return;
        written = record.Value;
        var told = EventMissionStatusData.Read(written).ToDictionary(static status => status.id);
        string word = FestivalWord.Of(specialEvent.eventId);
        missions =
        [..
            from about in ConfigTable.Rows(Table).Select(EventMissionData.Create).OfType<EventMissionData>()
            let status = told.GetValueOrDefault(about.id)
            where (about.eventName == "" || about.eventName == word) && (status?.count > 0 || CanBeDone(about.type))
            select new EventMissionStatusData(about.id, status?.count ?? 0, status?.rewarded == true) { missionData = about, gifts = gifts },
        ];
        foreach (var type in Enum.GetValues<EventMissionType>()) counting[(int)type] = [.. missions.Where(mission => mission.missionData!.type == type)];
    }

    static bool CanBeDone(EventMissionType type) => type switch
    {
        EventMissionType.WatchAD => AdManager.HasFilms,
        // Whoever has raised them all could never finish the day's missions.
        EventMissionType.EnclosureUpgrade => ChallengeRules.PenLevelsToBuy > 0,
        _ => true,
    };

    void Write()
    {
        ReadAgain();
        record.Value = written = EventMissionStatusData.Write(missions);
    }

    public void UpdateMissionData(int value, bool save, string target, EventMissionType type)
    {
        if (target.Contains("chessboard_", StringComparison.Ordinal)) return;
        foreach (var mission in counting[(int)type])
            if (!mission.IsDone && (mission.missionData!.target == "" || target.Contains(mission.missionData.target, StringComparison.Ordinal)))
                mission.Add(value);
    }

    public void BeginRun()
    {
        foreach (var mission in missions) mission.BeginRun();
    }

    public void SetNewDay()
    {
        PayUnfetched();
        BeginAnew();
    }

    /// <summary>Begins the missions of the day anew.</summary>
    void BeginAnew()
    {
        foreach (var mission in Daily) (mission.count, mission.rewarded) = (0, false);
        // At the midnight that ends the festival the player may still be in his zoo.
        if (specialEvent.IsEventUnlocked()) UpdateMissionData(1, false, "", EventMissionType.Login);
    }

    public bool HasMissionCanGet() => ThingsToTake > 0;

    public bool ContainReward(string rewardId) =>
        missions.Exists(mission => mission.missionData!.rewards.Exists(reward => reward.RewardId.Contains(rewardId, StringComparison.Ordinal)));
}
