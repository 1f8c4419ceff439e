/*
 * Collects the pieces of an interpolated string in a buffer of 1024 characters that belongs to the
 * thread. A new writer fills it from the start again, so Written has to be used before the same
 * thread makes another writer.
 */
using System.Runtime.CompilerServices;

namespace Engine;

/// <summary>Puts numbers and words together without making a string. Thousands are separated as the player's language does it.</summary>
[InterpolatedStringHandler]
public ref struct TextWriter
{
    [ThreadStatic] static char[]? room;

    int length;

    public TextWriter(int literalLength, int formattedCount) => room ??= new char[1024];

    internal readonly ReadOnlySpan<char> Written => room.AsSpan(0, length);

    public void AppendLiteral(string text) => AppendFormatted(text);

    public void AppendFormatted(ReadOnlySpan<char> text)
    {
        // A piece that does not fit is left out whole and the length stays, so a shorter one may
        // still follow.
        if (text.TryCopyTo(room.AsSpan(length))) length += text.Length;
    }

    public void AppendFormatted(string? text) => AppendFormatted(text.AsSpan());

    public void AppendFormatted<T>(T number, ReadOnlySpan<char> format = default) where T : ISpanFormattable
    {
        // Without a format, int and long would get no separators.
        if (format.IsEmpty && (typeof(T) == typeof(int) || typeof(T) == typeof(long))) format = "N0";
        if (number.TryFormat(room.AsSpan(length), out int written, format, Texts.Numbers)) length += written;
    }

    public void AppendFormatted<T>(T number, string? format) where T : ISpanFormattable => AppendFormatted(number, format.AsSpan());
}
