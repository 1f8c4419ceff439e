namespace Trovano;

/// <summary>
/// What a species and its natural skin are called in one language, and its texts about upgrades. Species inherit the texts about upgrades
/// from the one they are modelled on, but never its names.
/// </summary>
public sealed record SpeciesTexts
{
    [Own, Filled] public required string Name;

    /// <summary>If these are missing they are made from the name.</summary>
    [Own, Filled] public string? Singular, Plural, Skin;
    [Own, Filled] public string? Flavour;

    /// <summary>Texts about upgrades by their keys, such as "special".</summary>
    public Dictionary<string, string> Upgrades = [];

    /// <summary>For a species whose file has no name in it.</summary>
    public static SpeciesTexts CalledAs(GenusName genus) => new() { Name = char.ToUpperInvariant(genus.Name[0]) + genus.Name[1..] };

    internal void Check(string language)
    {
        foreach (var (field, text) in ((string, string?)[])[("singular", Singular), ("plural", Plural), ("name", Name), ("skin", Skin), ("flavour", Flavour)])
            LetterChecks.Check(this, field, text ?? "", language);
        foreach (var (key, text) in Upgrades)
        {
            if (!Enum.GetNames<UpgradeKeys>().Contains(key)) throw Content.Unknown("upgrade", key, Enum.GetNames<UpgradeKeys>(), Upgrades);
            LetterChecks.Check(Upgrades, key, text, language);
        }
    }

    public void AddNames(string language, GenusName genus)
    {
        bool english = language == Languages.First;
        string singular = Singular ?? (english ? Name.ToLowerInvariant() : Name);
        Texts.Add(language, $"Animal/{genus}Singular", singular);
        Texts.Add(language, $"Animal/{genus}Plural", Plural ?? (english ? singular + "s" : singular));
        Texts.Add(language, $"Animal/{genus}Name", Name);
        Texts.Add(language, $"{genus}Singular", singular);
        new SkinTexts(Skin ?? Name, Flavour).Add(language, genus + "0");
    }

    public void AddUpgrades(string language, GenusName genus)
    {
        foreach (var (key, text) in Upgrades) Texts.Add(language, $"upgrade{key}{genus}", text);
    }
}
