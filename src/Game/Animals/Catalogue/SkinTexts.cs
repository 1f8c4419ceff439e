namespace Trovano;

/// <summary>What a skin is called in one language, and the line on its card.</summary>
public sealed record SkinTexts([Filled] string Name, [Filled] string? Flavour = null)
{
    internal void Check(string language)
    {
        LetterChecks.Check(this, "name", Name, language);
        LetterChecks.Check(this, "flavour", Flavour ?? "", language);
    }

    public void Add(string language, string skin)
    {
        Engine.Texts.Add(language, $"Animal/{skin}Name", Name);
        if (Flavour is not null) Engine.Texts.Add(language, $"Animal/{skin}FlavourText", Flavour);
    }
}
