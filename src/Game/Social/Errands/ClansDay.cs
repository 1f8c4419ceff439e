namespace Trovano;

/// <summary>What the clan still needs from the bot today, as far as a player could read it from the clan's pages.</summary>
static class ClansDay
{
    /// <summary>The bot tries to finish the week's missions within this many days, and not only at the last moment.</summary>
    const float DaysToFill = 5;

    /// <summary>The clan chooses the land of so many rides, and not of the next as many. It kept the bot from the other ships for hours.</summary>
    const int RidesOfATurn = 8;

    static PVPManager Pvp => PVPManager.Instance;
    static bool HasItsTurn => GM.Instance.TotalGameCount / RidesOfATurn % 2 == 0;

    /// <summary>The missions that are behind their schedule.</summary>
    public static IEnumerable<ClanMissionItemData> Missions => Pvp.clanMissionController is var week && week.IsMissionRunning()
        ? week.missions.Where(mission => mission.progress < mission.goal * PartUntil(week.missionData!)) : [];

    static float PartUntil(ClanMissionData week) => Math.Min(1, (1 + (EventTimer.Instance.GetCurrTime() - week.startTimestamp) / SecondsIn.Day) / DaysToFill);

    /// <summary>The current round of the tournament, if the clan takes part; else null.</summary>
    public static TournamentInfoData? Round =>
        ClanTournamentController.IsTimeCanUpdateProgress() && Pvp.tournamentMainData is { enrollInStatus: 1, leaderboardInfo.selfRank: >= 0 } info
            ? info : null;

    public static bool AsksForRaces => Round is { modeEnmu: ActiveWorldState.PVP } || Missions.Any(static mission => mission.mode == ActiveWorldState.PVP);

    /// <summary>
    /// True if a mission needs a ride to this land and the bot has to choose it on the map. Missions that count in every land, or where the bot rides
    /// anyway, need no help, and a locked land is left to other members.
    /// </summary>
    public static bool LeadsElsewhere(ActiveWorldState mode, Area land) => HasItsTurn && mode == ActiveWorldState.Normal
        && land is not (Area.None or Area.Tutorial) && land != OnTheMap.Chosen && OnTheMap.IsOpen(land);
}
