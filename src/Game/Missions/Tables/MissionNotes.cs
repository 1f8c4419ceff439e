namespace Trovano;

/// <summary>What a condition in a pattern refers to.</summary>
enum MissionFact
{
    /// <summary>The last columns of the table's row.</summary>
    first, second, third,

    /// <summary>The animal that the mission is about.</summary>
    same,

    target, targetLessOne,

    /// <summary>Nearly as far out as the mission's animal lives.</summary>
    nearItsHome,
}

/// <summary>A condition for what the mission counts, written like "onAnimalType first".</summary>
sealed record MissionModifierNote(MissionModifierType Type, MissionFact[] Facts)
{
    [Example("onAnimalType first")]
    public static MissionModifierNote Parse(string text)
    {
        string[] words = text.Split(' ');
        return new(Written.Choice<MissionModifierType>("condition", words[0]), MissionFacts.After(words));
    }
}

/// <summary>
/// A condition for offering the mission: "animalTamedCountGreaterThan same second", or "genusUpgradeGreaterThan same 2"
/// if the amount is the same in all rows.
/// </summary>
sealed record MissionAvailabilityNote(MissionAvailabilityType Type, MissionFact[] Facts, float Amount)
{
    [Example("genusUpgradeGreaterThan same 2")]
    public static MissionAvailabilityNote Parse(string text)
    {
        string[] words = text.Split(' ');
        float amount = 0;
        if (words.Length > 1 && Written.IsNumber(words[^1], out amount)) words = words[..^1];
        return new(Written.Choice<MissionAvailabilityType>("condition", words[0]), MissionFacts.After(words), amount);
    }
}

file static class MissionFacts
{
    /// <summary>The words after the name of the condition.</summary>
    public static MissionFact[] After(string[] words) => [.. words.Skip(1).Select(static word => Written.Choice<MissionFact>("column or fact", word))];
}
