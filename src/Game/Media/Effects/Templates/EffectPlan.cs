namespace Trovano;

/// <summary>An effect as it is written in content/Effects: what flies, what sounds, and what happens to camera and time.</summary>
public sealed record EffectPlan
{
    /// <summary>Styles of content/Particles. The first one says how long the effect lasts.</summary>
    public string[] Particles { get; init; } = [];

    /// <summary>Keys of the zone's colours for these particles, in the same order.</summary>
    public string[] Tints { get; init; } = [];

    public string Sound { get; init; } = "";

    /// <summary>At its place; otherwise everywhere alike.</summary>
    public bool Positional { get; init; } = true;

    /// <summary>Only the animal under the rider is heard and felt.</summary>
    public bool OnlyWhenRidden { get; init; }

    /// <summary>Happens so often that it borrows the particles that all share.</summary>
    public bool Shared { get; init; }

    public bool OnlyOnGround { get; init; }
    public Tremor? Shake { get; init; }
    public SlowMotion? Slow { get; init; }
    public Lightning? Flash { get; init; }

    /// <param name="Amplitude">To the side and up, in metres.</param>
    /// <param name="Reach">Metres from the rider at which it is no longer felt; 0 is felt everywhere.</param>
    public sealed record Tremor(Vector2 Amplitude, float Seconds, float Frequency = 14, float Delay = 0, float Reach = 0);

    public sealed record SlowMotion(float Rate, float Seconds);

    public sealed record Lightning(Colour Colour, float Seconds);
}
