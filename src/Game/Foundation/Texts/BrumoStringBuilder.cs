using System.Text;

namespace Trovano;

/// <summary>One buffer for the texts that are made anew every frame, such as counters and countdowns.</summary>
public static class BrumoStringBuilder
{
    const int MostCharacters = 2048, Remembered = 16;

    static readonly PerGame<StringBuilder> sb = new(static () => new(0, MostCharacters));
    static readonly PerGame<string[]> recent = new(static () => new string[Remembered]);
    static readonly PerGame<int> next = new(static () => 0);

    /// <summary>The shared buffer. Clear it, append, and take <see cref="Text"/>; don't keep it any longer.</summary>
    public static StringBuilder stringBuilder => sb.Value;

    public static StringBuilder Clear() => sb.Value.Clear();

    /// <summary>The buffer as a string. A countdown is read every frame but changes once a second, so a string made shortly before is used again.</summary>
    public static string Text()
    {
        var texts = recent.Value;
        foreach (string? text in texts)
            if (text is not null && sb.Value.Equals(text)) return text;
        next.Value = (next.Value + 1) % Remembered;
        return texts[next.Value] = sb.Value.ToString();
    }
}
