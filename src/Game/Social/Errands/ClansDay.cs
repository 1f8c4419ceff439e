namespace Trovano;

/// <summary>What a clan still hopes for from the bot today, as a player reads it from bars and clocks.</summary>
static class ClansDay
{
    /// <summary>Nobody wants to ride for a whole week on Sunday evening.</summary>
    const float DaysToFill = 5;

    static PVPManager Pvp => PVPManager.Instance;

    /// <summary>Missions that are behind their day.</summary>
    public static IEnumerable<ClanMissionItemData> Missions => Pvp.clanMissionController is var week && week.IsMissionRunning()
        ? week.missions.Where(mission => mission.progress < mission.goal * PartUntil(week.missionData!)) : [];

    static float PartUntil(ClanMissionData week) => Math.Min(1, (1 + (EventTimer.Instance.GetCurrTime() - week.startTimestamp) / SecondsIn.Day) / DaysToFill);

    /// <summary>The round of the tournament that runs, while the clan is in it.</summary>
    public static TournamentInfoData? Round =>
        ClanTournamentController.IsTimeCanUpdateProgress() && Pvp.tournamentMainData is { enrollInStatus: 1, leaderboardInfo.selfRank: >= 0 } info ? info : null;

    public static bool AsksForRaces => Round is { modeEnmu: ActiveWorldState.PVP } || Missions.Any(static mission => mission.mode == ActiveWorldState.PVP);

    /// <summary>Where the ship lies anyhow nobody needs to be led, what counts in every land gets full by itself, and a closed land is for the others.</summary>
    public static bool LeadsElsewhere(ActiveWorldState mode, Area land) => mode == ActiveWorldState.Normal
        && land is not (Area.None or Area.Tutorial) && land != OnTheMap.Chosen && OnTheMap.IsOpen(land);
}
