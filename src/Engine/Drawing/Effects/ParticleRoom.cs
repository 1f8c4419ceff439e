using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Arrays for particles, lent to an effect while its particles fly. Every animal trails dust and prints, but most animals wait in their pools,
/// and arrays for all of them would take six megabytes.
/// </summary>
static class ParticleRoom
{
    /// <summary>For each length, arrays of up to this many bytes in all are made ahead, so that a ride allocates nothing.</summary>
    const int BytesAtHand = 1 << 18;

    /// <summary>Free arrays by their length: the index is its power of two.</summary>
    static readonly Stack<Particle[]>[] free = [.. Enumerable.Range(0, 31).Select(static _ => new Stack<Particle[]>(16))];
    static readonly int[] made = new int[free.Length];

    /// <summary>Makes an array ahead for an effect with this many particles, so that none has to be made when it first plays.</summary>
    public static void Expect(int particles)
    {
        int power = PowerOf(particles);
        if ((made[power] + 1) * Unsafe.SizeOf<Particle>() << power <= BytesAtHand) free[power].Push(Make(power));
    }

    public static Particle[] Take(int particles) => free[PowerOf(particles)].TryPop(out var room) ? room : Make(PowerOf(particles));

    public static void Give(Particle[] room)
    {
        if (room.Length > 0) free[PowerOf(room.Length)].Push(room);
    }

    static Particle[] Make(int power)
    {
        made[power]++;
        return new Particle[1 << power];
    }

    static int PowerOf(int particles) => BitOperations.Log2((uint)particles * 2 - 1);
}
