namespace Trovano;

public sealed partial class PVPManager
{
    public Steps TutorialPopupQueue() { yield break; }

    public void StartPlayback(bool waitForLanding)
    {
        if (playback is { playerCtrls.Count: > 0 } ghosts) ghosts.Run(AfterTheDrop(ghosts));
    }

    static Steps AfterTheDrop(PVPPlaybackController ghosts)
    {
        yield return Waits.Seconds(0.38f);
        ghosts.Begin();
    }

    public void WaitForResult() { }
    public void OnGameTransition() { }

    public void OnZooTransition()
    {
        CatchUpWithTheServer();
        playback?.ClearPlayback();
    }

    public void OnGamePaused() { }
    public void OnGameResumed() { }
    public void OnGameRetry() { }
    public void OnGameEnd() { }
}
