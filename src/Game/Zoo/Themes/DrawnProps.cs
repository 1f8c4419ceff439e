namespace Trovano;

/// <summary>Props of which one may replace something. "25% pumpkins | cauldron" means: in 25 percent of all cases, it is one of these two.</summary>
sealed record DrawnProps(float Chance, string[] Props)
{
    [Example("25% pumpkins")]
    public static DrawnProps Parse(string text)
    {
        int space = text.IndexOf(' ');
        if (space < 0 || text[space - 1] != '%') throw new FormatException("a chance and props belong here, like \"25% pumpkins | cauldron\"");
        return new(Written.Number(text[..(space - 1)], "the chance", 0, 100), [.. text[space..].Split('|', StringSplitOptions.TrimEntries)]);
    }

    /// <summary>Fills a set of replacements with these props, each made by its own template.</summary>
    public void Fill<T>(ObjectReplacement<T> set, string kind, Func<GameObject, T?> part)
    {
        set.replacementPercentage = Chance;
        foreach (string prop in Props)
            if (Resources.Template($"Festivals/{kind}/{prop}") is { } template && part(template) is { } made) set.objects.Add(made);
    }
}
