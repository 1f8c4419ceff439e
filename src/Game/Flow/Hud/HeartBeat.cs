namespace Trovano;

/// <summary>The heart in the middle of the capture ring. It grows and beats faster as the ring fills.</summary>
public sealed class HeartBeat : Component
{
    const float FirstBeatsPerSecond = 1.2f, LastBeatsPerSecond = 4, FirstSize = 0.7f, Swell = 0.22f;

    /// <summary>How much of the current beat has passed, from 0 to 1.</summary>
    float beat;

    public RingFill Ring = null!;

    public override void OnUpdate()
    {
        float filled = Math.Clamp(Ring.Part, 0, 1);
        beat = (beat + float.Lerp(FirstBeatsPerSecond, LastBeatsPerSecond, filled) * Time.Step) % 1;
        float thump = (1 - beat) * (1 - beat);
        Object.LocalScale = new(float.Lerp(FirstSize, 1, filled) + Swell * thump);
    }
}
