namespace Trovano;

/// <summary>The picture of a button lights up and swells a little, as all buttons flash. Seen all day long, so it takes no memory.</summary>
sealed class Beckoning : Component
{
    const float Swell = 0.1f;

    public Func<bool> IsCalling = static () => false;

    public override void OnUpdate()
    {
        var look = UIController.Instance.buttonFlash;
        double since = Time.Real % (look.pulseDuration + look.flashDelay);
        float light = since < look.pulseDuration && IsCalling() ? MathF.Sin((float)since / look.pulseDuration * MathF.PI) : 0, bright = 1 + light * look.pulseAmount;
        Get<Image>()!.Colour = new(bright, bright, bright);
        Object.LocalScale = new(1 + light * Swell);
    }
}
