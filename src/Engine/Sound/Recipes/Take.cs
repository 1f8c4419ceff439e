namespace Engine.Sound;

/// <summary>
/// One rendered sound, for both ears or the same for both. Kept as whole numbers against its own peak: half the memory,
/// and quiet sounds lose nothing.
/// </summary>
sealed class Take
{
    /// <summary>Samples that are read beyond the place that is heard, for the curve between them. Loops repeat their start there.</summary>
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
