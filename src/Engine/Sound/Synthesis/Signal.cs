using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>What all sound is counted in.</summary>
static class Signal
{
    public const int Rate = 48000;

    /// <summary>Keys of the piano, counted so that 69 is the A of 440 Hz.</summary>
    public const int ConcertA = 69;

    /// <summary>What dies away by e to the power of this has fallen by 60 dB: nobody hears it any more.</summary>
    public const float SixtyDecibels = 6.9f;

    static readonly string keys = "C D EF G A B";

    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);
    public static float Decibels(float gain) => 20 * MathF.Log10(gain + 1e-9f);
    public static float Ratio(float halfSteps) => MathF.Pow(2, halfSteps / 12);
    public static float Hertz(float key) => 440 * Ratio(key - ConcertA);

    /// <summary>What is right for its word is told by <see cref="Values"/>.</summary>
    public static float Number(string text) => Written.Number(text, "this", -Written.Largest, Written.Largest);

    /// <summary>A pitch in hertz, or as a note: "D5", "F#4", "Bb3".</summary>
    public static float Pitch(string text) =>
        text.Length > 1 && text[0] is >= 'A' and <= 'G' ? Hertz(Key(text)) : Number(text);

    public static int Key(string note)
    {
        int key = keys.IndexOf(note[0]), digits = 1;
        if (key < 0) throw new FormatException($"\"{note}\" is no note; write one like \"F#4\"");
        if (note[1] is '#' or 'b') key += note[digits++] == '#' ? 1 : -1;
        return key + 12 * ((int)Number(note[digits..]) + 1);
    }

    /// <summary>Bends loud samples towards 1 and leaves quiet ones as they are.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Bend(float x)
    {
        x = Math.Clamp(x, -3f, 3f);
        return x * (27 + x * x) / (27 + 9 * x * x);
    }

    /// <summary>Eases from 0 to 1: straight lines between points sound like a machine.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Ease(float x) => x * x * (3 - 2 * x);
}
