namespace Trovano;

/// <summary>
/// Tells all features with missions what the player does, in a fixed order. It saves nothing and pays nothing: each feature does so itself.
/// Called at every smashed obstacle, so it must not allocate memory.
/// </summary>
public sealed partial class EventMissionManager : Singleton<EventMissionManager>
{
    const string TIME_EVENT_KEY = "EventMission";
    const int NEXT_DAY_OFFSET_HOURS = 0;

    static readonly Func<string, string> inSmallLetters = Memo.Of(static (string text) => text.ToLowerInvariant());

    static PVPManager Pvp => PVPManager.Instance;

    List<EventMissionTypeData>? typeDatas;

    /// <summary>Read when it is first needed, because managers that are made earlier ask for it before this one starts.</summary>
    List<EventMissionTypeData> Kinds => typeDatas ??= [.. ConfigTable.Rows<EventMissionTypeData>(EventMissionTypeData.Table)];

    public override void OnStart() => Run(CheckDay());

    public EventMissionTypeData? GetMissionTypeData(EventMissionType type, EventMissionCalculationType calculationType) =>
        Kinds.Find(kind => kind.missionType == type && kind.calculationType == calculationType);

    public EventMissionTypeData? GetMissionTypeData(string missionTypeID) => Kinds.Find(kind => kind.missionTypeID == missionTypeID);

    public void UpdateMissionData(EventMissionType type, bool save) => HandOn(type, "", 1, save);

    public void UpdateMissionData(EventMissionType type, string target, float value, bool save) => HandOn(type, target, (int)value, save);

    static void HandOn(EventMissionType type, string target, int count, bool save)
    {
        target = inSmallLetters(target);
        SpecialEventManager.Instance.UpdateMissionData(count, save, target, type);
        Pvp.clanMissionController.UpdateMissionData(type, target, count, save);
        Pvp.clanTournamentController.UpdateCacheData(type, target, count, save);
        EvolutionManager.Existing?.UpdateMissionData(type, count);
        ChessboardManager.Instance.UpdateMissionData(count, save, target, type);
        if (save) Cloud.Provider.Storage.Save();
    }

    public void ClearMissionCache() => Pvp.clanMissionController.ClearMissionCache();
    public void UpdateTournamentProgress() => Pvp.clanTournamentController.UpdateTournamentProgress();

    public int GetSecondsTillNextDay() => EventTimer.Instance.GetSecondsTillNextDay(TIME_EVENT_KEY, NEXT_DAY_OFFSET_HOURS);

    /// <summary>A new day is noticed in the zoo only: it must not take a mission away in the middle of a ride.</summary>
    Steps CheckDay()
    {
        yield return Until(static () => StartScreenManager.Existing is { status: StartStatus.COMPLETE });
        int left = GetSecondsTillNextDay();
        float period = OstrixPackageImplement.IsDebugDevice() ? 1 : left <= SecondsIn.Minute ? left : left <= SecondsIn.Hour ? 1 : SecondsIn.Minute;
        while (true)
        {
            if (GM.Instance.gameState == GameState.Zoo && EventTimer.Instance.DailyCheck(TIME_EVENT_KEY, NEXT_DAY_OFFSET_HOURS))
                SpecialEventManager.Instance.SetNewDay();
            yield return RealSeconds(period);
        }
    }
}
