namespace Trovano;

/// <summary>The mission panel of a run.</summary>
public sealed class UIMissionGame : Component
{
    public bool isShown => false;

    public void Show(bool isPaused) { }
    public void Hide() { }
    /// <summary>Something that a mission counts has just happened.</summary>
    public void FlashMissionProgress(Mission mission)
    {
        SceneSearch.First<NotificationBar>()?.AddNotification(mission.localizedDesc, (int)mission.progress, (int)mission.taskTarget, false);
        AudioGlobal.FXMissionProgress((int)mission.progress - 1);
    }

    public void HideNowTryTo() { }
    public void ShowNowTryTo() { }
    public void OnZooTransition() { }
    public void OnGameTransition() { }
}
