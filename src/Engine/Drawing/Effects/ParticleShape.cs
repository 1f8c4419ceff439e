namespace Engine;

public enum ParticleShape
{
    /// <summary>A soft ball.</summary>
    Puff,

    /// <summary>A flat round spot.</summary>
    Disc,

    /// <summary>A thin streak along its direction of flight.</summary>
    Streak,

    /// <summary>A broken piece of wood or stone.</summary>
    Shard,

    Drop,
    Star,
    Heart,
    Coin,
    Leaf,
    Feather,
    Flake,
    Confetti,
    Ring,
    Note,
}
