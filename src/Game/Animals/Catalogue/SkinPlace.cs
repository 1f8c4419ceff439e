using System.Globalization;

namespace Trovano;

/// <summary>
/// How rare the first, the second, the third skin of a species is: "RARE 0.08 600 1" comes 8 times for 100 natural ones, from
/// 600 metres on, once the species has learned to show one rare skin.
/// </summary>
sealed record SkinPlace(AnimalVariantRarity Rarity, float Chance, float From, int Learned)
{
    public static SkinPlace Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        var numbers = words.Skip(1).Select(w => float.TryParse(w, CultureInfo.InvariantCulture, out float n) ? n : throw new FormatException($"\"{w}\" is no number")).ToArray();
        if (numbers.Length != 3) throw new FormatException($"\"{text}\" is no rarity; write one like \"RARE 0.08 600 1\"");
        return Enum.TryParse(words[0], out AnimalVariantRarity rarity)
            ? new(rarity, numbers[0], numbers[1], (int)numbers[2])
            : throw new FormatException($"no rarity \"{words[0]}\"{Nearest.Question(words[0], Enum.GetNames<AnimalVariantRarity>())}");
    }

    public void Give(AnimalVariantMeta skin) =>
        (skin.animalVariantRarity, skin.spawnChance, skin.minDistToSpawn, skin.upgradeLevelRequired) = (Rarity, Chance, From, Learned);
}
