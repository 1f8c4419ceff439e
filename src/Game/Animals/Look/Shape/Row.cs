using System.Globalization;

namespace Trovano;

/// <summary>Takes apart the short texts of a shape's file: numbers first, then words.</summary>
ref struct Row(string text, string example)
{
    readonly string[] parts = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
    int at;

    public bool HasNumber => at < parts.Length && float.TryParse(parts[at], NumberStyles.Float, CultureInfo.InvariantCulture, out _);

    public float Number() =>
        HasNumber ? float.Parse(parts[at++], CultureInfo.InvariantCulture)
        : throw new FormatException($"\"{text}\" lacks a number; write it like \"{example}\"");

    public float Number(float otherwise) => HasNumber ? Number() : otherwise;

    public Vector3 Point() => new(Number(), Number(), Number());

    public bool HasWord => at < parts.Length;

    public string Word() => HasWord ? parts[at++] : throw new FormatException($"\"{text}\" lacks a word; write it like \"{example}\"");

    public Pigment Pigment()
    {
        if (!HasWord) throw new FormatException($"\"{text}\" lacks a colour; write it like \"{example}\"");
        string word = parts[at++];
        return Enum.TryParse<Pigment>(word, true, out var found) && !char.IsDigit(word[0])
            ? found
            : throw new FormatException($"no colour \"{word}\"; there are {string.Join(", ", Enum.GetNames<Pigment>()).ToLowerInvariant()}");
    }

    public void End()
    {
        if (at < parts.Length) throw new FormatException($"\"{parts[at]}\" is too much in \"{text}\"; write it like \"{example}\"");
    }
}
