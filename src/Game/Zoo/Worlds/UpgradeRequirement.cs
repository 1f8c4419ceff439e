namespace Trovano;

/// <summary>Something that the player must have done before an airship can grow.</summary>
public sealed partial class UpgradeRequirement(UpgradeRequirementType type, float availableFloat, string animalVariantId, Area zone)
{
    public readonly UpgradeRequirementType type = type;
    public float availableFloat = availableFloat;

    /// <summary>The animal whose pen counts, or which the text names.</summary>
    public readonly string animalVariantId = animalVariantId;

    /// <summary>The world whose pens count; <see cref="Area.Tutorial"/> stands for all worlds. For <see cref="Area.None"/> the text says "the zoo".</summary>
    public Area zone = zone;

    /// <summary>
    /// Reads a requirement as the content files write it: "TotalUpgradeCount 5 Savannah", "AnimalHabitatLevel 2
    /// buffalo0", "TotalAnimalCount 12".
    /// </summary>
    [Example("TotalAnimalCount 4")]
    public static UpgradeRequirement Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is < 2 or > 3) throw new FormatException($"\"{text}\" is no requirement; write one like \"TotalAnimalCount 4\"");
        var type = Written.Choice<UpgradeRequirementType>("requirement", words[0]);
        float amount = Written.Number(words[1], "the amount", 0, Written.Largest);
        string about = words.ElementAtOrDefault(2) ?? "";
        return type == UpgradeRequirementType.TotalUpgradeCount
            ? new(type, amount, "", Written.Choice<Area>("world", about)) : new(type, amount, about, Area.None);
    }
}
