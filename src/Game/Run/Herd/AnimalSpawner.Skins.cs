namespace Trovano;

public sealed partial class AnimalSpawner
{
    bool spawnedViaLuckyLamb;

    public AnimalVariantMetaBase? PickVariantFromAnimalMeta(GenusName genusName, int skinIndex)
    {
        if (AnimalManager.Instance.GetAnimalMeta(genusName) is { } meta) return PickVariantFromAnimalMeta(meta, skinIndex, false);
        Log.Error("Animal Meta is null");
        return null;
    }

    public AnimalVariantMetaBase? PickVariantFromAnimalMeta(AnimalMeta meta, int specificSkin, bool isBoss)
    {
        if (!isBoss && !AnimalManager.Instance.IsStandaloneAnimal(meta) && IsPlain()) specificSkin = 0;
        if (isBoss) return meta.GetBossAnimalVariant(specificSkin);
        var variants = meta.animalVariantsMeta;
        if (specificSkin >= 0 && specificSkin < variants.Count) return variants[specificSkin];
        if (variants.Count == 0) return null;

        float boosted = BoostedRunManager.Instance.RareAnimalSpawnChanceBoostedScale;
        int luck = Luck(), chosen = Draw(variants, RareFactor(meta) * (boosted + luck - 1));
        if (variants[chosen].id == "alligator5" && !IsEarlyMorning()) return variants[0];
        if (chosen > 0 && luck >= 2) spawnedViaLuckyLamb = World.Dice.Chance((luck - 1) / (boosted + luck - 1));
        if (GM.Instance.activeWorldState == ActiveWorldState.Special_Event) spawnedViaLuckyLamb = false;
        return variants[chosen];
    }

    /// <summary>Only the plain skin of each species appears during boss missions, and while a saved rider waits to ride on.</summary>
    static bool IsPlain() => BossMissionManager.IsBossAbout
        || UIController.Instance.reviveOfferBarRestartObject is { Shown: true };

    /// <summary>One of the alligators only comes out of the water early in the morning, by the player's own clock.</summary>
    static bool IsEarlyMorning() => (Time.Calendar + Time.LocalOffset).Hour is >= 3 and < 10;

    static float RareFactor(AnimalMeta meta) =>
        BoostedRunManager.Instance.GlobalRareAnimalSpawnChanceScale
        * MathF.Max(meta.animalUpgrades.GetUpgrade(UpgradeKeys.rareSkinChance)?.Value ?? 1, 1)
        * UpgradeManager.Companion(UpgradeKeys.babyRareSkinChanceMultiplier)
        * UpgradeManager.Global(UpgradeKeys.babyGlobalRareSkinChanceMultiplier);

    /// <summary>Draws one of the skins. All after the first are rare, and some of them only come far out.</summary>
    static int Draw(IReadOnlyList<AnimalVariantMeta> variants, float rareFactor)
    {
        float distance = Player.Instance.Position.Z + Player.Instance.cannonDist, total = 0;
        for (int i = 0; i < variants.Count; i++) total += Weight(i);
        float dice = World.Dice.Range(0, total);
        for (int i = 0; i < variants.Count && dice > 0; i++)
        {
            float weight = Weight(i);
            if (weight > 0 && dice < weight) return i;
            dice -= weight;
        }
        return 0;

        float Weight(int i) => variants[i] is var variant && variant.ShouldBeCounted() && variant.minDistToSpawn < distance
            ? variant.modifiedSpawnChance * (i == 0 ? 1 : rareFactor)
            : 0;
    }

    /// <summary>
    /// By how much rare animals are more frequent: 1 without any bonus. Most bonuses are given in percent, and only whole hundreds count.
    /// </summary>
    internal static int Luck()
    {
        int luck = EconomyManager.Instance.IsPurchasedLuckyLamb(checkAvailable: true) ? 2 : 1;
        var card = SubscribeManager.Instance;
        int bonus = card.GetSubscribeAddValueByType(SubscribePlusType.RareAnimalRadio) / 100;
        if (card.IsSubscribeAddType(SubscribePlusType.RareAnimalRadio, SubscribeAddType.Replace)) luck = bonus + 1;
        else if (card.IsSubscribeAddType(SubscribePlusType.RareAnimalRadio, SubscribeAddType.Combine)) luck += bonus;

        if (LuckyDrawManager.Instance.IsSetBuffValue(LuckyDrawBuffType.RareAnimalProbability))
            luck += LuckyDrawManager.Instance.GetLuckydrawBuffValue() / 100;
        else if (GM.Instance.Ride.isReviveAdMoreEffect) luck += 2;
        if (WeeklyEventManager.Instance.GetEffectBuffType() == WeeklyBuffEffectType.RareAnimalProbabilityMultiplier)
            luck += (int)(WeeklyEventManager.Instance.GetEffectBuffMultiplier() / 100f * luck);
        if (BoostEventManager.Instance.GetCurrentSelectBuffType() == LuckyDrawBuffType.RareAnimalProbability)
            luck += BoostEventManager.Instance.GetCurrentSelectBuffValue() / 100;
        return luck;
    }
}
