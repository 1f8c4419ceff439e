namespace Trovano;

/// <summary>Measures what the machine bears: when frames keep coming late, everything is drawn a little simpler.</summary>
public sealed class FrameWatch : Component
{
    /// <summary>Late frames are no fault of the picture while things are loaded.</summary>
    const float QuietSeconds = 2, WatchSeconds = 3, SlowestFrame = 1 / 27f, Stall = 0.5f;

    float watched;
    int frames;

    public override void OnUpdate()
    {
        bool calm = !SettingsManager.Instance.battery && GM.Instance.gameState is GameState.Zoo or GameState.Game
            && StartScreenManager.Instance.status == StartStatus.COMPLETE && Time.RealStep < Stall;
        if (!calm)
        {
            (watched, frames) = (-QuietSeconds, 0);
            return;
        }
        watched += Time.RealStep;
        if (watched > 0) frames++;
        if (watched < WatchSeconds) return;
        if (watched / frames > SlowestFrame) TextureQualityManager.Instance.LowerMeasured();
        (watched, frames) = (-QuietSeconds, 0);
    }
}
