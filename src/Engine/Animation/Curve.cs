namespace Engine;

/// <summary>
/// A value that changes smoothly with time: a cubic spline through keyframes, which it never overshoots. Before the first key it has
/// the first value, after the last key the last one.
/// </summary>
public sealed class Curve : IShared
{
    readonly (float Time, float Value)[] keys;
    readonly float[] slopes;

    public Curve(params ReadOnlySpan<(float Time, float Value)> keys)
    {
        this.keys = keys.ToArray();
        Array.Sort(this.keys, static (a, b) => a.Time.CompareTo(b.Time));
        if (keys.Length == 0) throw new FormatException("a curve needs at least one key");
        slopes = new float[keys.Length];
        if (keys.Length == 2) slopes[0] = slopes[1] = Rise(0);
        if (keys.Length < 3) return;
        for (int i = 1; i < keys.Length - 1; i++) slopes[i] = SlopeAt(i);
        slopes[0] = (3 * Rise(0) - slopes[1]) / 2;
        slopes[^1] = (3 * Rise(keys.Length - 2) - slopes[^2]) / 2;
    }

    /// <summary>Reads a curve from pairs of time and value: "0 0, 0.2 1, 1 0".</summary>
    [Example("0 0, 0.2 1, 1 0")]
    public static Curve Parse(string text)
    {
        var keys = text.Split(',').Select(static pair =>
            pair.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var time, var value]
                && Written.IsNumber(time, out float t) && Written.IsNumber(value, out float v)
                ? (t, v)
                : throw new FormatException($"\"{pair.Trim()}\" is no time with its value; write a curve like \"0 0, 0.2 1, 1 0\""));
        return new([.. keys]);
    }

    /// <summary>The time of the last key.</summary>
    public float End => keys[^1].Time;

    public float At(float time)
    {
        if (time <= keys[0].Time) return keys[0].Value;
        if (time >= End) return keys[^1].Value;
        int i = 0;
        while (keys[i + 1].Time <= time) i++;
        float length = keys[i + 1].Time - keys[i].Time, t = (time - keys[i].Time) / length, s = 1 - t;
        return s * s * (1 + 2 * t) * keys[i].Value + t * t * (1 + 2 * s) * keys[i + 1].Value
            + s * t * length * (s * slopes[i] - t * slopes[i + 1]);
    }

    float Rise(int i) => (keys[i + 1].Value - keys[i].Value) / MathF.Max(keys[i + 1].Time - keys[i].Time, 1e-6f);

    // Level at tops and bottoms; elsewhere the harmonic mean of both slopes, which keeps the curve from overshooting its keys.
    float SlopeAt(int i)
    {
        float before = Rise(i - 1), after = Rise(i);
        return before * after <= 0 ? 0 : 2 * before * after / (before + after);
    }
}
