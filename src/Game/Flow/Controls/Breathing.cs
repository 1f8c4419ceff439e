namespace Trovano;

/// <summary>Swells and shrinks softly, to say that it waits for a touch.</summary>
public sealed class Breathing : Component
{
    public float BreathSeconds = 1.6f, Swell = 0.05f;

    public override void OnUpdate() => Object.LocalScale = new(1 + Swell * (float)Math.Sin(Time.Real * Math.Tau / BreathSeconds));
}
