/*
 * Swaps catalogue entries: a single skin within its species' list, or a whole species in each
 * collection that holds it.
 */
namespace Trovano;

// Replaces skins and species by those of a festival.
public sealed partial class AnimalManager
{
    public void ApplyOverride(List<AnimalVariantMeta>? overrideAnimals)
    {
        foreach (var skin in overrideAnimals ?? [])
        {
            if (!animalsMeta.TryGetValue(skin.genusOverride, out var species)) continue;
            // The new skin keeps the old one's index, because IsAnimalLocked takes index 0 for the
            // natural skin.
            int place = species.animalVariantsMeta.FindLastIndex(v => v.id == skin.id);
            if (place < 0) continue;
            skin.Initialise(species);
            species.animalVariantsMeta[place] = skin;
        }
    }

    public void UpdateAnimalMetaInfo(AnimalMeta meta)
    {
        // Drops the old object first, or standalone would hold both; the new one goes to its end.
        if (animalsMeta.Remove(meta.genusName, out var old))
        {
            inOrder.Remove(old);
            standalone.Remove(old);
        }
        int place = Array.FindIndex(standaloneAnimalsMeta, m => m.genusName == meta.genusName);
        if (place >= 0) standaloneAnimalsMeta[place] = meta;
        Register(meta, null);
        standalone.Add(meta);
    }
}
