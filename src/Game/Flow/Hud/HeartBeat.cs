namespace Trovano;

/// <summary>The heart in the capture ring grows and beats ever faster as the ring closes.</summary>
public sealed class HeartBeat : Component
{
    const float FirstBeatsPerSecond = 1.2f, LastBeatsPerSecond = 4, FirstSize = 0.7f, Swell = 0.22f;

    /// <summary>How much of the current beat is over.</summary>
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
