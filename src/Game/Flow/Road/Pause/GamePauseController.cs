/*
 * Stops time and switches the sound to paused when it is created, and undoes both in OnDestroy,
 * where it also posts GAME_RESUME, so the button only has to destroy the object.
 */
namespace Trovano;

/// <summary>Pauses the game for as long as its object exists.</summary>
public sealed class GamePauseController : Component
{
    public override void OnCreate()
    {
        AudioGlobal.SwitchToPaused(0.01f);
        TimeManager.Instance.Pause();
        UIEvents.Ask(this, waits: true);
    }

    public void OnResumePressed() => Object.Destroy();

    public override void OnDestroy()
    {
        if (TimeManager.Existing is { } time) time.Resume();
        AudioGlobal.SwitchToUnpaused(0.01f);
        UIEvents.Ask(this, waits: false);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.GAME_RESUME);
    }
}
