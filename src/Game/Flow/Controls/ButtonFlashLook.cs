namespace Trovano;

/// <summary>How all buttons flash. Times are in seconds.</summary>
public sealed class ButtonFlashLook
{
    public Sprite[] flashFrames = [];
    public float frameDelay = 0.04f, flashDelay = 1.2f;

    /// <summary>Added to red, green and blue.</summary>
    public float pulseAmount = 0.3f;
    public float pulseDuration = 0.45f, pulseDelay = 0.1f;
    public EaseType pulseEasing = EaseType.SineInOut;
}
