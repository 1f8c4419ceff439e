using System.Runtime.Intrinsics;

namespace Engine;

/// <summary>
/// Packs one plane of the picture, its brightness or one of its colours. Each block of 8 x 8 values is split into waves, rounded and written as
/// codes.
/// </summary>
sealed class JpegPlane(byte[] steps, JpegCodes levels, JpegCodes waves)
{
    /// <summary>How much each of eight places adds to each of eight waves.</summary>
    static readonly Vector256<float>[] cosines = [.. Enumerable.Range(0, 8).Select(static at => Vector256.Create(
        [.. Enumerable.Range(0, 8).Select(wave => MathF.Cos((2 * at + 1) * wave * MathF.PI / 16) * (wave == 0 ? MathF.Sqrt(0.125f) : 0.5f))]))];

    readonly float[] strengths = new float[64];
    readonly int[] rounded = new int[64];
    int lastLevel;

    public float[] Block { get; } = new float[64];

    public void Write(JpegBits bits)
    {
        ToWaves();
        int level = rounded[0];
        WriteNumber(bits, levels, 0, level - lastLevel);
        lastLevel = level;

        int zeros = 0;
        for (int i = 1; i < 64; i++)
        {
            if (rounded[i] == 0)
            {
                zeros++;
                continue;
            }
            for (; zeros > 15; zeros -= 16) bits.Write(waves, 0xF0);
            WriteNumber(bits, waves, zeros, rounded[i]);
            zeros = 0;
        }
        if (zeros > 0) bits.Write(waves, 0);
    }

    // The code says how many zeros came before this number and how many bits it has. Then the bits follow.
    static void WriteNumber(JpegBits bits, JpegCodes codes, int zeros, int number)
    {
        int length = 32 - int.LeadingZeroCount(Math.Abs(number));
        bits.Write(codes, zeros << 4 | length);
        bits.Write(number < 0 ? number + (1 << length) - 1 : number, length);
    }

    // Works on eight values at a time: first it finds the waves along each row, then those down the columns.
    void ToWaves()
    {
        Span<Vector256<float>> across = stackalloc Vector256<float>[8];
        for (int row = 0; row < 8; row++)
        {
            var sum = Vector256<float>.Zero;
            for (int i = 0; i < 8; i++) sum += cosines[i] * Block[row * 8 + i];
            across[row] = sum;
        }
        for (int wave = 0; wave < 8; wave++)
        {
            var sum = Vector256<float>.Zero;
            for (int row = 0; row < 8; row++) sum += across[row] * cosines[row][wave];
            sum.CopyTo(strengths, wave * 8);
        }
        for (int i = 0; i < 64; i++) rounded[i] = (int)MathF.Round(strengths[JpegTables.ZigZag[i]] / steps[i]);
    }
}
