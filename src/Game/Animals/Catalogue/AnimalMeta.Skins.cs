namespace Trovano;

public sealed partial class AnimalMeta
{
    /// <summary>The id of a buffalo that appears only in the first lesson.</summary>
    const string LessonSkin = "buffaloTutorial";

    public AnimalVariantMeta? GetVariant(string variantId)
    {
        foreach (var variant in animalVariantsMeta)
            if (variant.id == variantId) return variant;
        return null;
    }

    public bool ContainsVariant(string variantId) => GetVariant(variantId) is not null;
    public AnimalVariantMeta[] GetVariants() => [.. animalVariantsMeta];

    /// <summary>Whether the variant counts in the player's collection. Bosses and other special ones count only once they are caught.</summary>
    public bool IsToCollect(AnimalVariantMeta variant) =>
        variant.id != LessonSkin && (!variant.doNotCountUnlessCaptured || ZooManager.Instance.IsAnimalTamed(variant));

    /// <summary>How many variants there are to collect.</summary>
    public int GetVariantCount() => animalVariantsMeta.Count - (ContainsVariant(LessonSkin) ? 1 : 0) - BoughtByCard();

    public int GetVariantCountWithoutDoNotCountUnlessCapturedAnimal(bool ignoreIapAnimal)
    {
        int count = animalVariantsMeta.Count;
        foreach (var variant in animalVariantsMeta)
        {
            if (variant.id == LessonSkin) count--;
            if (!variant.doNotCountUnlessCaptured) continue;
            bool tamed = ZooManager.Instance.IsAnimalTamed(variant);
            if (!tamed || !ignoreIapAnimal && variant.onlySpawnsIfIAPPurchased) count--;
        }
        return count - BoughtByCard();
    }

    int BoughtByCard() => genusName == GenusName.epic ? SubscribeManager.Instance.upgrageEpicCount : 0;

    public bool IsBossAnimal(AnimalVariantMetaBase variant) =>
        bossVariantMeta.Exists(b => b.id == variant.id || b.captureReplacementId == variant.id);

    /// <summary>The boss of the active boss mission.</summary>
    public BossAnimalVariantMeta? GetBossAnimalVariant(int specificSkin = 0)
    {
        var visitor = SpecialBossManager.Instance;
        return visitor.bossMissionActivated
            ? bossVariantMeta.Find(b => b.specialBoss && b.captureReplacementId == visitor.GetActiveAnimalId())
            : bossVariantMeta.Find(b => !b.specialBoss);
    }
}
