using System.Globalization;

namespace Trovano;

/// <summary>What the player must have done before an airship may grow.</summary>
public sealed partial class UpgradeRequirement(UpgradeRequirementType type, float availableFloat, string animalVariantId, Area zone)
{
    public readonly UpgradeRequirementType type = type;
    public float availableFloat = availableFloat;

    /// <summary>Whose pen counts, or who is named in the text.</summary>
    public readonly string animalVariantId = animalVariantId;

    /// <summary>Whose pens count: <see cref="Area.Tutorial"/> stands for all, and <see cref="Area.None"/> is told as the zoo.</summary>
    public Area zone = zone;

    /// <summary>"TotalUpgradeCount 5 Savannah", "AnimalHabitatLevel 2 buffalo0", "TotalAnimalCount 12"</summary>
    public static UpgradeRequirement Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words.Length is < 2 or > 3 || !Enum.TryParse(words[0], out UpgradeRequirementType type))
            throw new FormatException($"no requirement \"{text}\"{Nearest.Question(words.FirstOrDefault(""), Enum.GetNames<UpgradeRequirementType>())}");
        if (!float.TryParse(words[1], CultureInfo.InvariantCulture, out float amount)) throw new FormatException($"\"{words[1]}\" is no number");
        string about = words.ElementAtOrDefault(2) ?? "";
        if (type != UpgradeRequirementType.TotalUpgradeCount) return new(type, amount, about, Area.None);
        return Enum.TryParse(about, out Area zone) ? new(type, amount, "", zone)
            : throw new FormatException($"no world \"{about}\"{Nearest.Question(about, Enum.GetNames<Area>())}");
    }
}
