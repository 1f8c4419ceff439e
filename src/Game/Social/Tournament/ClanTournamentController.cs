namespace Trovano;

/// <summary>
/// Counts what the player does for his clan's tournament, from Thursday to Sunday. If the server can't be reached, a ride is kept with its own
/// numbers and sent after the next one.
/// </summary>
public sealed class ClanTournamentController : Component
{
    const int OfAnotherWeek = 9998, TooMuch = 9997;

    /// <summary>The hours of play, on a clock that is one hour behind UTC.</summary>
    static readonly TimeSpan opens = new(12, 30, 0), closes = new(23, 30, 0);

    sealed record Ride(int TournamentId, int Progress, int Seconds, int Began, int Ended);

    readonly Dictionary<EventMissionType, int> cacheDic = [];
    readonly List<Ride> unsent = [];
    EventMissionType missionType;
    double askedAt;

    static PVPManager Pvp => PVPManager.Instance;

    public static bool IsClanTournamentAvailbale() => Pvp.IsEnable() && (Pvp.userData.ClanMemberNum >= 2 || Pvp.tournamentMainData?.enrollInStatus == 1);

    public static bool IsTimeCanUpdateProgress()
    {
        var now = DateTime.UnixEpoch.AddSeconds(EventTimer.Instance.GetCurrTime()).AddHours(-1);
        return now.DayOfWeek is DayOfWeek.Thursday or DayOfWeek.Friday or DayOfWeek.Saturday or DayOfWeek.Sunday
            && now.TimeOfDay >= opens && now.TimeOfDay <= closes;
    }

    /// <summary>Called with the server's first answer about the tournament.</summary>
    public static void InitData(TournamentInfoData infoData)
    {
        if (infoData is { isOn: not 0, enrollInStatus: 0 }) PushMessageManager.Instance.RemindOfTheTournament();
        else PushMessageManager.Instance.RemoveClanTournamentNotification();
        if (infoData.isOn == 0) return;
        infoData.Understand();
        Pvp.tournamentMainData = infoData;
    }

    /// <summary>Asks for the tournament once an hour, so that a player who never closes the game is told about the next one.</summary>
    public void KeepUp()
    {
        if (Time.Real - askedAt < SecondsIn.Hour) return;
        askedAt = Time.Real;
        Pvp.RequrestTourNamentData();
    }

    public void UpdateCacheData(EventMissionType type, string target, int progress, bool save)
    {
        if (type is not (EventMissionType.Transfer or EventMissionType.RunDistance or EventMissionType.PVPScore)
            || Pvp.tournamentMainData is not { isOn: not 0 } info) return;
        if (!PVPManager.DebugServer && !IsTimeCanUpdateProgress()) return;
        missionType = PVPManager.GetTourNamentType(info.scene, info.type);
        if (type != missionType || info.modeEnmu != GM.Instance.activeWorldState || !ClanAims.IsIn(info.scene, target)) return;
        cacheDic[type] = cacheDic.GetValueOrDefault(type) + progress;
    }

    /// <summary>Rides that were not sent successfully, with their progress and duration.</summary>
    internal IEnumerable<(int Progress, int Seconds)> Unsent => unsent.Select(static ride => (ride.Progress, ride.Seconds));

    public void ClearCache() => cacheDic.Clear();

    public void UpdateTournamentProgress()
    {
        Ride[] rides = [.. unsent];
        unsent.Clear();
        if (Pvp.tournamentMainData is { } info && cacheDic.TryGetValue(missionType, out int progress))
        {
            var game = GM.Instance;
            rides = [.. rides, new(info.tournamentId, progress, game.GameRealRunContinueTime, game.GameBeginRunTimeStamp, game.GameEndRunTimeStamp)];
        }
        ClearCache();
        foreach (var ride in rides) Send(ride);
    }

    void Send(Ride ride) =>
        Pvp.clanNetController.UpdateTourNamentProgress(ride.TournamentId, ride.Progress, ride.Seconds, ride.Began, ride.Ended, reply =>
        {
            string trouble = reply.code switch
            {
                OfAnotherWeek => "clan_tournament_update_progress_error",
                TooMuch => "clan_tournament_update_progress_cheat",
                _ => ""
            };
            if (trouble != "") UIToast.ShowToastClear(Texts.Get(trouble), 1.5f);
            else if (!reply.IsSuccess) unsent.Add(ride);
            // The answer may come during the next ride, which has its own clock.
            if (GM.Existing is { } game && game.GameBeginRunTimeStamp == ride.Began) game.StopBeginTimer();
        });
}
