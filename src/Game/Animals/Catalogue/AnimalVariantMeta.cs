namespace Trovano;

/// <summary>A skin that is met in runs, or bought.</summary>
public sealed class AnimalVariantMeta : AnimalVariantMetaBase
{
    /// <summary>How often the herd shows it, compared with the other skins of its species.</summary>
    public float spawnChance = 1;

    /// <summary>In metres of the run.</summary>
    public float minDistToSpawn;

    /// <summary>How many rare skins the species has to have learned to show.</summary>
    public int upgradeLevelRequired, npsUpgradeLevelRequired;

    public bool onlySpawnsIfCaptured, onlySpawnsIfPurchased, onlySpawnsIfIAPPurchased, doNotCountUnlessCaptured;
    public int objectPoolSize = 2;
    public float breedingTime = 0.5f;
    public bool cantBeBreed;

    /// <summary>What a bred baby of this skin does for the whole game, once.</summary>
    public UpgradeValueModifier[] babyPassiveUpgradeModifiers = [];

    float chance;
    bool applied;

    public float modifiedMinDistToSpawn => minDistToSpawn;

    /// <summary>Changed by others while the game runs. What was read can be written back: the factor is not part of what is kept.</summary>
    public float modifiedSpawnChance
    {
        get => chance * SpawnFactor;
        set => chance = value / SpawnFactor;
    }

    /// <summary>An animal of the day that was bred is rarer, one that a mission asks for comes more often.</summary>
    float SpawnFactor => (usedInAOTD && hasBeenBred.Value ? 0.1f : 1) * (MissionManager.Existing?.SpawnBoost(this) ?? 1);

    public override void Initialise(AnimalMeta species)
    {
        base.Initialise(species);
        if (BreedingManager.InstanceExists() && breedingTime > BreedingManager.Instance.breedingMaxTime)
            Log.Warning($"{id}'s breeding time exceeds the max breeding time of {BreedingManager.Instance.breedingMaxTime}. This will be truncated");
        applied = false;
        chance = spawnChance;
    }

    public override bool IsCantBeBreed() => cantBeBreed;

    public void ApplyPassiveBabyUpgrades()
    {
        if (applied || cantBeBreed || !hasBeenBred.Value) return;
        foreach (var modifier in babyPassiveUpgradeModifiers) UpgradeManager.Instance.globalUpgrades.ApplyModifier(modifier);
        applied = true;
    }

    /// <summary>Whether the herd and the trader may offer it now.</summary>
    public bool ShouldBeCounted()
    {
        if (usedInAOTD) return AOTDManager.Instance.IsAvailableForCapture(this);
        if (GM.Instance.activeWorldState is ActiveWorldState.Special_Boss or ActiveWorldState.PVP && SpecialEventManager.Instance.IsAnimalSpecial(this)) return false;
        if (baseAnimalMeta is not { } species) return false;
        var zoo = ZooManager.Instance;
        if (species.animalVariantsMeta[0] == this && zoo.Tamed(species.genusName) <= 0) return true;
        bool owned = zoo.HasAnimal(this);
        if (onlySpawnsIfPurchased) return WasExchanged(owned);
        if (onlySpawnsIfIAPPurchased) return owned;
        if (onlySpawnsIfCaptured && !owned) return false;
        if (npsManager.Instance.IsActive) return !species.IsBossAnimal(this) && npsManager.Instance.IsAnimalVariantUnlocked(this);
        return species.animalUpgrades.GetUpgrade(UpgradeKeys.additionalRareSkins)?.Value >= upgradeLevelRequired;
    }

    /// <summary>Asked for each animal of the herd, so written once.</summary>
    string ExchangeMark => field ??= "SpecialEventExchangeData_" + id;

    /// <summary>Who owns it from before the rewards were kept gets the reward's mark now.</summary>
    bool WasExchanged(bool owned)
    {
        if (SpecialEventManager.Instance.persistentContent is not { } kept) return false;
        if (kept.IsRewardUnlocked(ExchangeMark)) return true;
        if (owned) kept.UnlockReward(ExchangeMark, isNowSave: false);
        return owned;
    }
}
