using System.Text.Json;

namespace Engine;

/// <summary>For long texts. Written in one piece, a text would take six times its length in memory, in case every letter has to be escaped.</summary>
public static class LongTexts
{
    const int Piece = 4096;

    public static void WriteLong(this Utf8JsonWriter json, ReadOnlySpan<char> text)
    {
        for (; text.Length > Piece; text = text[Piece..]) json.WriteStringValueSegment(text[..Piece], isFinalSegment: false);
        json.WriteStringValueSegment(text, isFinalSegment: true);
    }
}
