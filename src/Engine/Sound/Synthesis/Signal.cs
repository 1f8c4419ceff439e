using System.Runtime.CompilerServices;

namespace Engine.Sound;

/// <summary>The units in which sound is calculated.</summary>
static class Signal
{
    public const int Rate = 48000;

    /// <summary>The number of the A with 440 Hz, when the keys of a piano are counted.</summary>
    public const int ConcertA = 69;

    /// <summary>When something has faded by e to the power of this, it has fallen by 60 dB and cannot be heard any more.</summary>
    public const float SixtyDecibels = 6.9f;

    static readonly string keys = "C D EF G A B";

    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);
    public static float Decibels(float gain) => 20 * MathF.Log10(gain + 1e-9f);
    public static float Ratio(float halfSteps) => MathF.Pow(2, halfSteps / 12);
    public static float Hertz(float key) => 440 * Ratio(key - ConcertA);

    /// <summary>Reads any number. <see cref="Values"/> checks whether it is allowed for its word.</summary>
    public static float Number(string text) => Written.Number(text, "this", -Written.Largest, Written.Largest);

    /// <summary>Reads a pitch, in hertz or as a note such as "D5", "F#4" or "Bb3".</summary>
    public static float Pitch(string text) =>
        text.Length > 1 && text[0] is >= 'A' and <= 'G' ? Hertz(Key(text)) : Number(text);

    public static int Key(string note)
    {
        int key = keys.IndexOf(note[0]), digits = 1;
        if (key < 0) throw new FormatException($"\"{note}\" is no note; write one like \"F#4\"");
        if (note[1] is '#' or 'b') key += note[digits++] == '#' ? 1 : -1;
        return key + 12 * ((int)Number(note[digits..]) + 1);
    }

    /// <summary>Rounds loud samples off towards 1 and hardly changes quiet ones.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Bend(float x)
    {
        x = Math.Clamp(x, -3f, 3f);
        return x * (27 + x * x) / (27 + 9 * x * x);
    }

    /// <summary>Changes smoothly from 0 to 1. Straight lines would sound like a machine.</summary>
    [MethodImpl(MethodImplOptions.AggressiveInlining)]
    public static float Ease(float x) => x * x * (3 - 2 * x);
}
