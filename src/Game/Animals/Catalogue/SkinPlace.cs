namespace Trovano;

/// <summary>
/// How rare the first, second or third skin of a species is. "RARE 0.08 600 1" appears 8 times for 100 natural ones, from 600 metres on,
/// once the species has learned to show one rare skin.
/// </summary>
sealed record SkinPlace(AnimalVariantRarity Rarity, float Chance, float From, int Learned)
{
    [Example("RARE 0.08 600 1")]
    public static SkinPlace Parse(string text)
    {
        string[] words = text.Split(' ', StringSplitOptions.RemoveEmptyEntries);
        if (words is not [var rarity, var chance, var from, var learned])
            throw new FormatException($"\"{text}\" is no rarity; write one like \"RARE 0.08 600 1\"");
        return new(Written.Choice<AnimalVariantRarity>("rarity", rarity),
            Written.Number(chance, "the chance", 0), Written.Number(from, "the distance", 0, Written.Largest),
            (int)Written.Number(learned, "what is learned", 0));
    }

    public void Give(AnimalVariantMeta skin) =>
        (skin.animalVariantRarity, skin.spawnChance, skin.minDistToSpawn, skin.upgradeLevelRequired) = (Rarity, Chance, From, Learned);
}
