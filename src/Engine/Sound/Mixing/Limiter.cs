namespace Engine.Sound;

/// <summary>Keeps loud moments below a limit. It looks two milliseconds ahead, so that the volume falls before the peak comes.</summary>
sealed class Limiter
{
    const int Ahead = 96;
    const float Fall = .05f, Rise = .00015f;

    readonly float ceiling = Signal.Gain(-1.2f);
    readonly float[] left = new float[Ahead], right = new float[Ahead];
    int at, held;
    float gain = 1, wanted = 1;

    /// <summary>The lowest volume factor that it ever had to use.</summary>
    public float Lowest { get; private set; } = 1;

    public void Run(ref float l, ref float r)
    {
        float peak = MathF.Max(MathF.Abs(l), MathF.Abs(r)), needed = peak > ceiling ? ceiling / peak : 1;
        if (needed <= wanted) (wanted, held) = (needed, Ahead);
        else if (held > 0) held--;
        else wanted = needed;
        gain += (wanted - gain) * (wanted < gain ? Fall : Rise);
        if (gain < Lowest) Lowest = gain;
        (float soonLeft, float soonRight) = (left[at], right[at]);
        (left[at], right[at]) = (l, r);
        if (++at >= Ahead) at = 0;
        l = Math.Clamp(soonLeft * gain, -ceiling, ceiling);
        r = Math.Clamp(soonRight * gain, -ceiling, ceiling);
    }
}
