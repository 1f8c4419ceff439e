namespace Trovano;

/// <summary>An effect as described in content/Effects: its particles, its sound, and what it does to the camera and to time.</summary>
public sealed record EffectPlan
{
    /// <summary>Styles from content/Particles. The first one decides how long the effect lasts.</summary>
    public string[] Particles { get; init; } = [];

    /// <summary>The keys of the zone's colours for these particles, in the same order.</summary>
    public string[] Tints { get; init; } = [];

    public string Sound { get; init; } = "";

    /// <summary>If false, the sound is equally loud everywhere.</summary>
    public bool Positional { get; init; } = true;

    /// <summary>If true, the effect is heard and felt only for the animal that the player rides.</summary>
    public bool OnlyWhenRidden { get; init; }

    /// <summary>True for a frequent effect that uses the shared particles.</summary>
    public bool Shared { get; init; }

    public bool OnlyOnGround { get; init; }
    public Tremor? Shake { get; init; }
    public SlowMotion? Slow { get; init; }
    public Lightning? Flash { get; init; }

    /// <param name="Amplitude">How far the camera moves to the side and up, in metres.</param>
    /// <param name="Reach">How far from the rider it can be felt, in metres; 0 for everywhere.</param>
    public sealed record Tremor(Vector2 Amplitude, float Seconds, float Frequency = 14, float Delay = 0, float Reach = 0);

    public sealed record SlowMotion(float Rate, float Seconds);

    public sealed record Lightning(Colour Colour, float Seconds);
}
