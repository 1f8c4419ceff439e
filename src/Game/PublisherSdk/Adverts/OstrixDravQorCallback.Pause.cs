namespace Trovano;

// Pauses the game during adverts. The game does that itself and keeps this off; it is there for screens that do not.
public sealed partial class OstrixDravQorCallback
{
    const float FadeSeconds = 0.2f;

    static readonly PerGame<float?> scaleBefore = new(static () => null);

    public static void SetAutoPauseGame(bool enabled)
    {
        state.Value.AutoPauseGame = enabled;
        OstrixDravQor.Say($"Auto pause is {(enabled ? "on" : "off")}", Log.Info);
    }

    internal static void AutoPause(OstrixDravAdEvent what)
    {
        if (!AutoPauseGame || !Instance.Alive) return;
        if (what is OstrixDravAdEvent.AdOpened or OstrixDravAdEvent.AdOpening && scaleBefore.Value is null)
        {
            scaleBefore.Value = Time.Scale;
            Time.Scale = 0;
            Sounds.Snapshot("advert", FadeSeconds);
        }
        else if (what is OstrixDravAdEvent.AdClosed or OstrixDravAdEvent.AdOpenFail && scaleBefore.Value is { } scale)
        {
            (Time.Scale, scaleBefore.Value) = (scale, null);
            Sounds.Snapshot("unpaused", FadeSeconds);
        }
    }
}
