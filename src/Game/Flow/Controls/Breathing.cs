namespace Trovano;

/// <summary>Swells and shrinks softly, to show that it waits for a touch.</summary>
public sealed class Breathing : AutoMover
{
    public Breathing() => (moveType, duration, unscaled, Swell) = (MoveType.Wave, 1.6f, true, 0.05f);

    public float Swell { set => (fromScale, toScale) = (new(1 - value), new(1 + value)); }
}
