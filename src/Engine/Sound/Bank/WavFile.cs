/*
 * Writes samples as an uncompressed 16-bit WAV file, with one channel if right is empty and two
 * otherwise.
 */
using System.Text;

namespace Engine.Sound;

static class WavFile
{
    public static void Write(string path, ReadOnlySpan<float> left, ReadOnlySpan<float> right)
    {
        int channels = right.IsEmpty ? 1 : 2, bytes = left.Length * channels * 2;
        using var file = new BinaryWriter(File.Create(path), Encoding.ASCII);
        file.Write("RIFF"u8);
        // The bytes after this field: 4 for "WAVE", 24 for the format, 8 for the head of the data,
        // then the samples.
        file.Write(36 + bytes);
        file.Write("WAVEfmt "u8);
        file.Write(16);
        file.Write((short)1);
        file.Write((short)channels);
        file.Write(Signal.Rate);
        file.Write(Signal.Rate * channels * 2);
        file.Write((short)(channels * 2));
        file.Write((short)16);
        file.Write("data"u8);
        file.Write(bytes);
        for (int i = 0; i < left.Length; i++)
        {
            file.Write(Whole(left[i]));
            if (channels == 2) file.Write(Whole(right[i]));
        }
    }

    /// <summary>
    /// Clamped before the cast, so that 1.5 becomes 32767.
    /// </summary>
    static short Whole(float sample) => (short)Math.Clamp(MathF.Round(sample * short.MaxValue), short.MinValue, short.MaxValue);
}
