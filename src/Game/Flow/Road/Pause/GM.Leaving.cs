namespace Trovano;

/// <summary>Leaving a ride before its end: what it has earned stays the player's, and he is told before it costs him anything.</summary>
public sealed partial class GM
{
    /// <summary>Null if nothing is lost.</summary>
    static string? WarningBeforeLeaving =>
        PVPManager.IsRacing && !PVPManager.Instance.IsAlone ? Texts.Get("leaveRace")
        : SpecialBossManager.Instance.bossMissionActivated ? Texts.Get("leaveHunt") : null;

    /// <summary>For the button that leads home from the pause. It says what it does, so the player is only asked if he would lose something.</summary>
    public void GoHomeFromThePause() => LeaveOnceAnswered(WarningBeforeLeaving, "pauseZoo", TransitionGameToZoo);

    /// <summary>For buttons that begin something else. During a pause one does not see at once that they end the ride.</summary>
    public void LeaveFor(string buttonTerm, Action next)
    {
        bool isUnderWay = gameState == GameState.Paused && !Ride.IsOver;
        LeaveOnceAnswered(isUnderWay ? WarningBeforeLeaving ?? Texts.Format("leaveRide", $"{RunMetres:n0}") : null, buttonTerm, next);
    }

    static void LeaveOnceAnswered(string? question, string buttonTerm, Action leave)
    {
        if (question is null) leave();
        else OstrixDialogUI.ShowDialog("", question, answer => { if (answer == 0) leave(); }, Texts.Get(buttonTerm), Texts.Get("pauseResume"));
    }

    /// <summary>When the game is closed or started anew in the middle of a ride, the player cannot be asked or shown anything any more.</summary>
    public void KeepWhatTheRideHasEarned()
    {
        EndRun();
        Try(static () => BreedingManager.Instance.TakeInTheMatch());
    }
}
