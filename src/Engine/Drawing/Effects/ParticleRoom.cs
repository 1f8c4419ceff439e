using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>
/// Room for particles, for as long as some fly. Every animal of a land trails dust and prints, but most rest in their pools, and room
/// for all of them would fill six megabytes.
/// </summary>
static class ParticleRoom
{
    /// <summary>Of each length so much is made before anybody needs it, so that a ride costs no memory.</summary>
    const int BytesAtHand = 1 << 18;

    /// <summary>By their length, which is a power of two.</summary>
    static readonly Stack<Particle[]>[] free = [.. Enumerable.Range(0, 31).Select(static _ => new Stack<Particle[]>(16))];
    static readonly int[] made = new int[free.Length];

    /// <summary>Makes room ahead for an effect of so many particles, so that its first use need not.</summary>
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
