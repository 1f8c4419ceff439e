using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>
/// Random numbers for noise and for the differences between takes. The same seed makes the same sound. The game's own dice are not used,
/// because a ride would take another course with the sound switched off.
/// </summary>
sealed class Chance
{
    uint state;

    public Chance(uint seed)
    {
        seed ^= seed >> 16;
        seed *= 0x7feb352d;
        seed ^= seed >> 15;
        seed *= 0x846ca68b;
        state = (seed ^ (seed >> 16)) | 1;
    }

    public Chance(string name, int take) : this(Hash(name) + (uint)take * 7919) { }

    /// <summary>A random number from 0 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Next()
    {
        state ^= state << 13;
        state ^= state >> 17;
        state ^= state << 5;
        return (state >> 8) * (1f / (1 << 24));
    }

    /// <summary>A random number from -1 to 1.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public float Around() => Next() * 2 - 1;

    public Chance Child() => new((uint)(Next() * 1e9f));

    // string.GetHashCode gives other numbers each time the program starts.
    static uint Hash(string text)
    {
        uint hash = 2166136261;
        foreach (char letter in text) hash = (hash ^ letter) * 16777619;
        return hash;
    }
}
