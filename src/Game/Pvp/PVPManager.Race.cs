namespace Trovano;

// The race itself, its result, and the way home.
public sealed partial class PVPManager
{
    public static bool IsRacing => GM.Existing?.activeWorldState == ActiveWorldState.PVP;

    /// <summary>Figures of the play report.</summary>
    [Reported] static int RacesRidden => Existing?.PlayCount() ?? 0;
    [Reported] static int RacesWon => Existing?.data.Victories ?? 0;

    /// <summary>Whether the server has taken the last result.</summary>
    public bool HasSentResult { get; private set; }

    /// <summary>Of the last race; 0 unless its result arrived.</summary>
    public int PointsWon => HasSentResult ? userData.currentScore - userData.lastScore : 0;

    /// <summary>From now on the next run is a race.</summary>
    internal void DressTheTrack()
    {
        GM.Instance.activeWorldState = ActiveWorldState.PVP;
        ThemeManager.Instance.RegistTheme(pvpTheme, -1);
    }

    void UndressTheTrack()
    {
        GM.Instance.activeWorldState = ActiveWorldState.Normal;
        TakeOffTheRace();
    }

    void TakeOffTheRace()
    {
        playback?.ClearPlayback();
        ThemeManager.Instance.UnRegistTheme(pvpTheme);
        // What he wears at home was never taken off for good.
        PlayerCustomizer.Instance.UpdateModel();
    }

    /// <summary>Where a race waits that developers race against, in place of one from the server.</summary>
    internal static string LocalRace(string scene, int track) => $"pvp_{scene}_{track}.json";

    public void StartPlayback(bool waitForLanding)
    {
        if (!IsRacing || playback is not { } ghosts) return;
        ghosts.StartPlayback(waitForLanding);
        ui.ShowGameUI();
    }

    public void WaitForResult()
    {
        if (!IsRacing) return;
        ui.HideGameUI();
        var result = ui.ShowResultUI();
        buff.ClearBuff();
        (HasSentResult, userData.lastScore) = (false, userData.currentScore);
        data.PlayCount++;
        if (record?.StopRecord() is not { } ride)
        {
            result?.ShowResult();
            return;
        }
        bool isVictory = !IsAlone && ride.rank == 1;
        if (isVictory) data.Victories++;
        net.GetRaceResult(seasonData.id, ride, done =>
        {
            // After a season's last second nothing is sent.
            HasSentResult = done && IsSeasonRunning();
            // Who has gone on without it would see it come back.
            if (result is { Alive: true, IsClosing: false }) result.ShowResult();
            if (PointsWon > 0) Deeds.WonPointsInARace(data.StartingArea, PointsWon);
        });
    }

    public void OnGameTransition() { }
    public void OnGamePaused() => ui.HideGameUI();
    public void OnGameEnd() => ui.HideGameUI();

    public void OnGameResumed()
    {
        if (IsRacing) ui.ShowGameUI();
    }

    public void OnGameRetry()
    {
        if (IsRacing) ui.ShowGameUI();
    }

    public void OnZooTransition()
    {
        TakeOffTheRace();
        ui.HideGameUI();
        CatchUpWithTheServer();
        if (!ui.StartGuide()) ui.CountSteeds();
    }

    public Steps TutorialPopupQueue()
    {
        if (ui.StartGuide()) UIPopupManager.Instance.StopPopup();
        else if (data.AutoInGame)
        {
            data.AutoInGame = false;
            ui.ShowMainUI();
            UIPopupManager.Instance.StopPopup();
        }
        yield break;
    }
}
