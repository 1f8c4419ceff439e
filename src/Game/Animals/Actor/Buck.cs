namespace Trovano;

/// <summary>One leap of a bucking animal: the most seconds it lasts, and how many metres it rises for each of them.</summary>
public readonly record struct Buck(float maxBuckLength, float heightModifier)
{
    /// <summary>Reads the two numbers from a text like "0.9 2.2".</summary>
    [Example("0.9 2.2")]
    public static Buck Parse(string text) =>
        text.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var length, var height]
            && Written.IsNumber(length, out float seconds) && Written.IsNumber(height, out float metres) && seconds >= 0 && metres >= 0
            ? new(seconds, metres)
            : throw new FormatException($"\"{text}\" is no buck; write its seconds and its height like \"0.9 2.2\"");
}
