namespace Engine.Sound;

/// <summary>
/// One finished sound, in stereo or the same for both ears. The samples are 16-bit numbers, scaled by the sound's own peak: that halves the
/// memory, and quiet sounds lose no quality.
/// </summary>
sealed class Take
{
    /// <summary>How many samples are read beyond the current place, for the curve between samples. Loops repeat their beginning there.</summary>
    public const int Overlap = 3;

    const float Full = short.MaxValue;

    public short[] Left { get; }
    public short[] Right { get; }
    public float Scale { get; }
    public bool Stereo => !ReferenceEquals(Left, Right);
    public int Frames => Left.Length;
    public float Seconds => Frames / (float)Signal.Rate;

    public Take(ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        float peak = Loudness.Peak(left, right);
        Scale = MathF.Max(peak, 1e-6f) / Full;
        Left = Whole(left);
        Right = right.IsEmpty ? Left : Whole(right);
    }

    public float[] Samples(bool right = false)
    {
        var samples = new float[Frames];
        short[] from = right ? Right : Left;
        for (int i = 0; i < samples.Length; i++) samples[i] = from[i] * Scale;
        return samples;
    }

    short[] Whole(ReadOnlySpan<float> samples)
    {
        var whole = new short[samples.Length];
        for (int i = 0; i < whole.Length; i++) whole[i] = (short)MathF.Round(samples[i] / Scale);
        return whole;
    }
}
