namespace Trovano;

/// <summary>How all buttons flash. Times are in seconds.</summary>
public sealed class ButtonFlashLook
{
    /// <summary>Where the light is in each frame, from one edge of the button (0) to the other (1).</summary>
    public float[] flashFrames = [.. Enumerable.Range(0, 31).Select(static frame => frame / 30f)];
    public float frameDelay = 0.016f, flashDelay = 1.2f;

    /// <summary>Added to red, green and blue.</summary>
    public float pulseAmount = 0.3f;
    public float pulseDuration = 0.45f, pulseDelay = 0.1f;
    public EaseType pulseEasing = EaseType.SineInOut;
}
