/*
 * A transition or a retry empties the counters and starts the clock. Crates and seconds then add
 * up in memory, and OnGameEnd hands the totals to ReachInOneRide and AddProgress. Until then
 * ProgressSoFar adds the live counts to the progress already booked. OnGameEnd has to zero them
 * after booking, or the same ride would be added twice.
 */
namespace Trovano;

// Crates and minutes are counted here, because they only count at the end of a ride.
public sealed partial class DailyMissionManager
{
    readonly List<DailyMissionData> activeSmashBoxDailyMissions = [];
    int smashBoxCount, runTime;
    bool gamePaus;
    Routine? counter;

    public void OnGameTransition() => CountAnew();
    public void OnGameRetry() => CountAnew();

    void CountAnew()
    {
        activeSmashBoxDailyMissions.Clear();
        activeSmashBoxDailyMissions.AddRange(dataController.GetUnselectedMissions()
            .Where(static c => c is { missionType: DailyMissionType.SmashBoxObstacle, IsFinish: false }));
        (smashBoxCount, runTime, gamePaus) = (0, 0, false);
        // The old clock has to stop first, or two would run and each second would count twice.
        StopAccumulativeTime();
        counter = Run(CountSeconds());
    }

    Steps CountSeconds()
    {
        for (; ; )
        {
            // A second counts only if the game is not paused at the moment it ends.
            yield return Seconds(1);
            if (!gamePaus) runTime++;
        }
    }

    public void OnGamePaused() => gamePaus = true;
    public void OnGameResumed() => gamePaus = false;

    public void OnPickupCollected(Pickup pickup)
    {
        smashBoxCount++;
        // With a target of 20, crate 20 is still announced and crate 21 is not.
        foreach (var challenge in activeSmashBoxDailyMissions)
            if (smashBoxCount <= challenge.missionTarget) DailyMissionDataController.Announce(challenge, smashBoxCount);
    }

    public void OnGameEnd()
    {
        ReachInOneRide(DailyMissionType.SmashBoxObstacle, smashBoxCount, suppressNotification: true);
        // The cast keeps parts of a minute: 90 seconds add 1.5.
        AddProgress(DailyMissionType.RunTotalTime, (float)runTime / SecondsIn.Minute, suppressNotification: false);
        StopAccumulativeTime();
        (smashBoxCount, runTime) = (0, 0);
    }

    /// <summary>The progress including the present ride, although that only counts at its end.</summary>
    public float ProgressSoFar(DailyMissionData challenge) => challenge.IsFinish ? challenge.Progress : challenge.Progress + challenge.missionType switch
    {
        DailyMissionType.RunDistance => GM.Instance.RunMetres,
        DailyMissionType.Transfer => Player.Instance.jumpCount,
        DailyMissionType.SmashBoxObstacle => smashBoxCount,
        DailyMissionType.RunTotalTime => (float)runTime / SecondsIn.Minute,
        _ => 0,
    };

    public void StopAccumulativeTime()
    {
        counter?.Stop();
        counter = null;
    }
}
