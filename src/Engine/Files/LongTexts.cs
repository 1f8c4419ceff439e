using System.Text.Json;

namespace Engine;

/// <summary>For texts that may be long. Written at once, one would take six times its own length in memory, in case each letter has to be escaped.</summary>
public static class LongTexts
{
    const int Piece = 4096;

    public static void WriteLong(this Utf8JsonWriter json, ReadOnlySpan<char> text)
    {
        for (; text.Length > Piece; text = text[Piece..]) json.WriteStringValueSegment(text[..Piece], isFinalSegment: false);
        json.WriteStringValueSegment(text, isFinalSegment: true);
    }
}
