namespace Engine;

/// <summary>Random numbers. All chance in the game comes from dice like these, so that the same seed plays the same game.</summary>
public sealed class Dice(ulong seed)
{
    ulong state = First(seed);

    /// <summary>Starts again as new dice with this seed.</summary>
    public void Seed(ulong anew) => state = First(anew);

    static ulong First(ulong seed) => seed * 6364136223846793005 + 1442695040888963407;

    /// <summary>A random number from 0 up to 1, but never 1 itself.</summary>
    public float Value => (Next() >> 40) * (1f / (1 << 24));

    /// <summary>A random whole number from min up to, but not including, maxOutside.</summary>
    public int Range(int min, int maxOutside) =>
        maxOutside <= min ? min : min + (int)((Next() >> 32) * (ulong)(maxOutside - min) >> 32);

    public float Range(float min, float max) => min + (max - min) * Value;
    public bool Chance(float probability) => Value < probability;
    public T Pick<T>(IReadOnlyList<T> from) => from[Range(0, from.Count)];

    public Vector2 InsideCircle
    {
        get
        {
            var (sine, cosine) = MathF.SinCos(Value * MathF.Tau);
            return new Vector2(cosine, sine) * MathF.Sqrt(Value);
        }
    }

    public Vector3 InsideSphere
    {
        get
        {
            float height = Range(-1f, 1f), wide = MathF.Sqrt(1 - height * height);
            var (sine, cosine) = MathF.SinCos(Value * MathF.Tau);
            return new Vector3(cosine * wide, height, sine * wide) * MathF.Cbrt(Value);
        }
    }

    public void Shuffle<T>(IList<T> list)
    {
        for (int i = list.Count - 1; i > 0; i--)
        {
            int j = Range(0, i + 1);
            (list[i], list[j]) = (list[j], list[i]);
        }
    }

    // A generator that needs only a few operations and no memory. All bits of its numbers are equally random.
    ulong Next()
    {
        state = state * 6364136223846793005 + 1442695040888963407;
        ulong x = state;
        x = (x ^ (x >> 32)) * 0xd6e8feb86659fd93;
        x = (x ^ (x >> 32)) * 0xd6e8feb86659fd93;
        return x ^ (x >> 32);
    }
}
