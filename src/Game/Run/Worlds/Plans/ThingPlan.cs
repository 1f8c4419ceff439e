namespace Trovano;

/// <summary>
/// What a letter of a drawn piece stands for: a thing, `"o boulder"`; one of several by chance, `"T tallRock | termiteHill"`; an animal
/// that waits by a thing, `"? ostrich 60% by shrub"`, or on top of one, `"D dropbear 80% on forkedGum"`.
/// </summary>
sealed record ThingPlan(char Letter, string[] Props, GenusName? Animal = null, float Chance = 100)
{
    /// <summary>Whether the animal is the boss of its mission.</summary>
    public bool IsBoss { get; init; }

    /// <summary>The animal sits on top of its prop, and faces the rider.</summary>
    public bool IsOnTop { get; init; }

    [Example("o boulder")]
    public static ThingPlan Parse(string text)
    {
        if (text.Length < 3 || text[1] != ' ' || text[0] is '#' or '=' or '.' or ' ')
            throw new FormatException("a thing is told by its letter, like \"o boulder\"");
        char letter = text[0];
        text = text[2..];
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length < 2 || !words[1].EndsWith('%')) return new(letter, [.. text.Split('|', StringSplitOptions.TrimEntries)]);
        var genus = GenusName.Parse(words[0]);
        float chance = Written.Number(words[1].TrimEnd('%'), "the chance", 0, 100);
        if (words.Length < 4 || words[2] is not ("by" or "on"))
            throw new FormatException("an animal waits by something or on it, like \"ostrich 60% by shrub\"");
        return new(letter, [.. string.Join(' ', words[3..]).Split('|', StringSplitOptions.TrimEntries)], genus, chance) { IsOnTop = words[2] == "on" };
    }
}
