namespace Trovano;

/// <summary>A skin that the player can meet in runs or buy.</summary>
public sealed class AnimalVariantMeta : AnimalVariantMetaBase
{
    /// <summary>How often this skin is drawn for the herd, compared with the other skins of its species.</summary>
    public float spawnChance = 1;

    /// <summary>How many metres from the start it appears.</summary>
    public float minDistToSpawn;

    /// <summary>How many upgrades for rare skins the species needs before this one appears; the second number is for guided progress.</summary>
    public int upgradeLevelRequired, npsUpgradeLevelRequired;

    public bool onlySpawnsIfCaptured, onlySpawnsIfPurchased, onlySpawnsIfIAPPurchased, doNotCountUnlessCaptured;
    public int objectPoolSize = 2;
    public float breedingTime = 0.5f;
    public bool cantBeBreed;

    /// <summary>What the first bred baby of this skin improves in the whole game.</summary>
    public UpgradeValueModifier[] babyPassiveUpgradeModifiers = [];

    float chance;
    bool applied;

    public float modifiedMinDistToSpawn => minDistToSpawn;

    /// <summary>The chance that counts now. Other features read and set it, so the factor is taken out again when it is set.</summary>
    public float modifiedSpawnChance
    {
        get => chance * SpawnFactor;
        set => chance = value / SpawnFactor;
    }

    /// <summary>An animal of the day that was already bred comes less often, and one that a mission asks for more often.</summary>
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

    /// <summary>Whether this skin can appear in the herd or be offered by the trader now.</summary>
    public bool ShouldBeCounted()
    {
        if (usedInAOTD) return AOTDManager.Instance.IsAvailableForCapture(this);
        if (GM.Instance.activeWorldState is ActiveWorldState.Special_Boss or ActiveWorldState.PVP && SpecialEventManager.Instance.IsAnimalSpecial(this))
            return false;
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

    /// <summary>The key of the reward. It is kept, because this is asked for each animal of the herd.</summary>
    string ExchangeMark => field ??= "SpecialEventExchangeData_" + id;

    /// <summary>If the player has owned the animal since before such rewards were saved, the reward is marked now.</summary>
    bool WasExchanged(bool owned)
    {
        if (SpecialEventManager.Instance.persistentContent is not { } kept) return false;
        if (kept.IsRewardUnlocked(ExchangeMark)) return true;
        if (owned) kept.UnlockReward(ExchangeMark, isNowSave: false);
        return owned;
    }
}
