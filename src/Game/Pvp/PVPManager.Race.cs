namespace Trovano;

// The race itself, its result, and the way home.
public sealed partial class PVPManager
{
    public static bool IsRacing => GM.Existing?.activeWorldState == ActiveWorldState.PVP;

    /// <summary>These two are numbers for the play report.</summary>
    [Reported] static int RacesRidden => Existing?.PlayCount() ?? 0;
    [Reported] static int RacesWon => Existing?.data.Victories ?? 0;

    /// <summary>Whether the server has received the last result.</summary>
    public bool HasSentResult { get; private set; }

    /// <summary>Points of the last race; 0 if its result has not reached the server.</summary>
    public int PointsWon => HasSentResult ? userData.currentScore - userData.lastScore : 0;

    /// <summary>Makes the next ride a race.</summary>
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
        // The hat for races comes off, and the usual one is back.
        PlayerCustomizer.Instance.UpdateModel();
    }

    /// <summary>The file with a race that developers ride against instead of one from the server.</summary>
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
        Run(Send(ride, result));
    }

    /// <summary>The last race, if its result has not reached the server yet.</summary>
    PVPRecordData? unsent;

    Steps Send(PVPRecordData ride, PVPResultUI? result)
    {
        // The month has ended during the race, which counts in the new one.
        if (!IsSeasonRunning()) yield return All(EnterTheNewSeason());
        net.GetRaceResult(seasonData.id, ride, done =>
        {
            // When the season is over, nothing is sent.
            HasSentResult = done && IsSeasonRunning();
            unsent = HasSentResult ? null : ride;
            // If the player has gone on meanwhile, the window must not come back.
            if (result is { Alive: true, IsClosing: false }) result.ShowResult();
            if (PointsWon > 0) Deeds.WonPointsInARace(data.StartingArea, PointsWon);
        });
    }

    void SendAgain()
    {
        if (unsent is not { } ride || !IsSeasonRunning()) return;
        unsent = null;
        net.UploadRaceResult(seasonData.id, ride, "", done =>
        {
            if (!done) unsent = ride;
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
