namespace Trovano;

/// <summary>Counts how long a run really lasted, for the tournaments of the clans.</summary>
public sealed partial class GM
{
    float lastDistance;
    Repeating? runTimer;

    /// <summary>Seconds of this run in which the rider moved forward.</summary>
    public int GameRealRunContinueTime { get; private set; }

    /// <summary>
    /// When the run began and ended, in seconds on the player's clock. Only the lowest 32 bits, which is enough to get the time between
    /// them.
    /// </summary>
    public int GameBeginRunTimeStamp { get; private set; }
    public int GameEndRunTimeStamp { get; private set; }

    public void BeginTimer()
    {
        lastDistance = GameRealRunContinueTime = 0;
        GameBeginRunTimeStamp = (int)EventTimer.Instance.GetCurrTimeLocal();
        if (!ClanTournamentController.IsTimeCanUpdateProgress() && !PVPManager.DebugServer) return;
        runTimer?.Cancel();
        runTimer = Repeat(RunTimerDuration, 0, 1);
    }

    public void RunTimerDuration()
    {
        if (finalRunDist - lastDistance <= 1) return;
        lastDistance = finalRunDist;
        GameRealRunContinueTime++;
    }

    public void StopBeginTimer()
    {
        lastDistance = GameRealRunContinueTime = 0;
        runTimer?.Cancel();
    }
}
