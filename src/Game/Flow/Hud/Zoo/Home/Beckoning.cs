namespace Trovano;

/// <summary>Lets the picture of a button get brighter and larger again and again. It must not allocate memory, because it may run all day.</summary>
sealed class Beckoning : Component
{
    const float Swell = 0.1f;

    public Func<bool> IsCalling = static () => false;

    public override void OnUpdate()
    {
        var look = UIController.Instance.buttonFlash;
        double since = Time.Real % (look.pulseDuration + look.flashDelay);
        float light = since < look.pulseDuration && IsCalling() ? MathF.Sin((float)since / look.pulseDuration * MathF.PI) : 0,
            bright = 1 + light * look.pulseAmount;
        Get<Image>()!.Colour = new(bright, bright, bright);
        Object.LocalScale = new(1 + light * Swell);
    }
}
