namespace Trovano;

/// <summary>What a species and its natural skin are called in one language, and how it tells of what it learns.</summary>
public sealed record SpeciesTexts(string Singular, string Plural, string Name, string Skin, string Flavour)
{
    /// <summary>By what is learned, such as "special".</summary>
    public Dictionary<string, string> Upgrades = [];

    internal void Check(string language)
    {
        foreach (var (field, text) in ((string, string)[])[("singular", Singular), ("plural", Plural), ("name", Name), ("skin", Skin), ("flavour", Flavour), .. Upgrades.Select(u => (u.Key, u.Value))])
            LetterChecks.Check(this, field, text, language);
    }

    public void Add(string language, string species)
    {
        Engine.Texts.Add(language, $"Animal/{species}Singular", Singular);
        Engine.Texts.Add(language, $"Animal/{species}Plural", Plural);
        Engine.Texts.Add(language, $"Animal/{species}Name", Name);
        Engine.Texts.Add(language, $"{species}Singular", Singular);
        foreach (var (key, text) in Upgrades) Engine.Texts.Add(language, $"upgrade{key}{species}", text);
        new SkinTexts(Skin, Flavour).Add(language, species + "0");
    }
}
