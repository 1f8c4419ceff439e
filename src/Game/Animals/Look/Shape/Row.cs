namespace Trovano;

/// <summary>Reads the short texts in an animal's file part by part: numbers first, then words.</summary>
ref struct Row(string text, string example)
{
    readonly string[] parts = text.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries);
    int at;

    public bool HasNumber => at < parts.Length && Written.IsNumber(parts[at], out _);

    public float Number() =>
        HasNumber ? Written.Number(parts[at++])
        : throw new FormatException($"\"{text}\" lacks a number; write it like \"{example}\"");

    /// <summary>Reads a width or a height. It cannot be below 0, because the shape would be inside out.</summary>
    public float Size() => HasNumber ? Written.Number(parts[at++], "a size", 0) : Number();

    public float Size(float otherwise) => HasNumber ? Size() : otherwise;

    public Vector3 Point() => new(Number(), Number(), Number());

    public bool HasWord => at < parts.Length;

    public Pigment Pigment()
    {
        if (!HasWord) throw new FormatException($"\"{text}\" lacks a colour; write it like \"{example}\"");
        string word = parts[at++];
        return Enum.TryParse<Pigment>(word, true, out var found) && char.IsLetter(word[0])
            ? found
            : throw new FormatException(
                $"no colour \"{word}\"{Nearest.Question(word, Enum.GetNames<Pigment>().Select(static name => name.ToLowerInvariant()))}");
    }

    public void End()
    {
        if (at < parts.Length) throw new FormatException($"\"{parts[at]}\" is too much in \"{text}\"; write it like \"{example}\"");
    }
}
