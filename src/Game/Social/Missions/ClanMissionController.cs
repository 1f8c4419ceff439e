namespace Trovano;

/// <summary>
/// Counts what the player does for his clan's missions, and sends it to the server after each ride. What could not be sent is kept until after the
/// next ride.
/// </summary>
public sealed class ClanMissionController : Component
{
    const float Fresh = 60;

    readonly Dictionary<int, int> missionCache = [];

    /// <summary>
    /// Progress that was not sent successfully. It is kept apart from the current ride's, because in some missions only the best ride counts and not
    /// their sum.
    /// </summary>
    readonly Dictionary<int, int> unsent = [];

    double lastTimer = double.MinValue;

    /// <summary>The id of the clan to which these missions belong.</summary>
    int clan;

    public ClanMissionData? missionData { get; private set; }
    public RewardInfo? reward { get; private set; }

    /// <summary>The missions that this version of the game can count.</summary>
    public readonly List<ClanMissionItemData> missions = [];

    static PVPManager Pvp => PVPManager.Instance;
    static long Now => EventTimer.Instance.GetCurrTime();

    public static bool IsMissionAvailbale() => CheatOptions.Current.NoClanLimit || Pvp.IsEnable() && Pvp.userData.ClanMemberNum > 1;

    public bool IsMissionRunning() => missions.Count > 0 && IsMissionAvailbale() && missionData is { startTimestamp: > 0 } set && reward is not null
        && Now is var now && now >= set.startTimestamp && now <= set.endTimestamp;

    /// <summary>1 if the reward of completed missions can be taken, else 0.</summary>
    public int ToClaim => missionData is { IsDone: true, isClaimedRewards: false } && IsMissionRunning() ? 1 : 0;

    public override void OnStart() => Run(BeginWithTheLogin());

    Steps BeginWithTheLogin()
    {
        while (!Pvp.IsEnable()) yield return Seconds(1);
        ServerClaims.FinishAll();
        Pvp.clanNetController.GetPlayerClanInfoList(_ => GetMissionData(null, force: true));
        // Asked again after the login, because the server needs to know the player's clan.
        Pvp.RequrestTourNamentData();
        // Also during rides: whoever does not go home while a new week begins rides for its missions.
        while (true)
        {
            yield return RealSeconds(Fresh);
            KeepUp();
        }
    }

    /// <summary>Asks for the missions if they are out of date: when the player has joined another clan, or a new week has begun.</summary>
    public void KeepUp()
    {
        if (missionData is null || missions.Count == 0 || clan != Pvp.userData.ClanId || Now > missionData.endTimestamp) GetMissionData(null, force: false);
    }

    /// <param name="callback">Called with whether there are missions, but not at all if the known ones are less than a minute old.</param>
    public void GetMissionData(Action<bool>? callback, bool force)
    {
        if (!IsMissionAvailbale() || !force && missionData is not null && clan == Pvp.userData.ClanId && Time.Real - lastTimer <= Fresh) return;
        (lastTimer, clan) = (Time.Real, Pvp.userData.ClanId);
        Pvp.clanNetController.GetClanMissionList(data => InitMission(data, callback));
    }

    internal void InitMission(ClanMissionData? data, Action<bool>? callback)
    {
        if (data is not null)
        {
            if (data is { startTimestamp: > 0, endTimestamp: > 0 }) (data.startTimestamp, data.endTimestamp) = (Now + data.timeToStart, Now + data.timeToEnd);
            missionData = data;
            reward = RewardManager.Instance.GetRewards(data.rewards.Split(',')).FirstOrDefault();
            missions.Clear();
            missions.AddRange(data.list.Concat(data.next).Where(static mission => mission.Understand()));
        }
        callback?.Invoke(data is not null);
    }

    /// <summary>Counts something that the player did for all missions that it fits.</summary>
    public void UpdateMissionData(EventMissionType type, string target, int value, bool save)
    {
        if (type is not (EventMissionType.RunDistance or EventMissionType.Transfer or EventMissionType.PVPScore) || !IsMissionRunning()) return;
        bool counts = false;
        foreach (var mission in missions)
        {
            if (mission.type != type || mission.IsFinished() || mission.mode != GM.Instance.activeWorldState || !ClanAims.IsIn(mission.scene, target)) continue;
            missionCache[mission.missionId] = missionCache.GetValueOrDefault(mission.missionId) + value;
            counts = true;
        }
        if (save && counts) ClearMissionCache();
    }

    public void ClearMissionCache()
    {
        if (missionCache.Count + unsent.Count == 0 || !IsMissionRunning()) return;
        foreach (var mission in missions)
        {
            int value = Together(mission, missionCache.GetValueOrDefault(mission.missionId), unsent.GetValueOrDefault(mission.missionId));
            if (value > 0) Pvp.clanNetController.UpdateClanMissionProgress(mission.missionId, value, accepted => Answered(mission, value, accepted));
        }
        // After the end of the week its progress no longer counts.
        missionCache.Clear();
        unsent.Clear();
    }

    void Answered(ClanMissionItemData mission, int value, bool accepted)
    {
        if (accepted) mission.progress = Together(mission, mission.progress, value);
        else unsent[mission.missionId] = Together(mission, unsent.GetValueOrDefault(mission.missionId), value);
    }

    /// <summary>The missions with the progress since the last ride.</summary>
    internal IEnumerable<(int Mission, int Value)> Waiting => missionCache.Select(static entry => (entry.Key, entry.Value));

    static int Together(ClanMissionItemData mission, int one, int other) => mission.topScore ? Math.Max(one, other) : one + other;
}
