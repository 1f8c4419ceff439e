namespace Engine.Sound;

/// <summary>Mixes the layers of a take. It becomes longer as they need it.</summary>
sealed class Tape(bool stereo)
{
    float[] left = new float[Signal.Rate / 4], right = stereo ? new float[Signal.Rate / 4] : [];

    public bool Stereo => stereo;
    public int Length { get; private set; }
    public Span<float> Left => left.AsSpan(0, Length);
    public Span<float> Right => stereo ? right.AsSpan(0, Length) : default;

    public void Reach(int length)
    {
        if (length > left.Length)
        {
            int room = Math.Max(length, left.Length * 2);
            Array.Resize(ref left, room);
            if (stereo) Array.Resize(ref right, room);
        }
        Length = Math.Max(Length, length);
    }

    public void Cut(int length) => Length = Math.Min(Length, length);

    /// <param name="pan">From -1, left, to 1, right.</param>
    public void Lay(ReadOnlySpan<float> toLeft, ReadOnlySpan<float> toRight, float atSeconds, float gain, float pan)
    {
        int at = Math.Max(0, (int)(atSeconds * Signal.Rate));
        Reach(at + toLeft.Length);
        if (toRight.IsEmpty) toRight = toLeft;
        if (!stereo)
        {
            for (int i = 0; i < toLeft.Length; i++) left[at + i] += gain * .5f * (toLeft[i] + toRight[i]);
            return;
        }
        var (gainLeft, gainRight) = Pan(pan);
        for (int i = 0; i < toLeft.Length; i++)
        {
            left[at + i] += gain * gainLeft * toLeft[i];
            right[at + i] += gain * gainRight * toRight[i];
        }
    }

    /// <summary>The volume of both ears for a place between them. The sound is equally loud everywhere, and in the middle both are 1.</summary>
    public static (float Left, float Right) Pan(float pan)
    {
        var (sine, cosine) = MathF.SinCos((Math.Clamp(pan, -1, 1) + 1) * MathF.PI / 4);
        return (cosine * MathF.Sqrt(2), sine * MathF.Sqrt(2));
    }
}
