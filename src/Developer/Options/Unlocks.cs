namespace Trovano;

[Option("Unlocks")]
static class Unlocks
{
    /// <summary>Builds all pens on this ship and upgrades them fully.</summary>
    public static void UnlockAllEnclosureUpgrades()
    {
        foreach (var species in AnimalManager.Instance.WorldAnimalsMetas.SelectMany(static world => world.animalsMeta))
        {
            if (ZooManager.Instance.GetEnclosureOfGenus(species.genusName) is null) continue;
            species.enclosureBuilt.Value = true;
            ZooManager.Instance.SetGenusUpgradeLevel(species.genusName, species.upgradeModifiers.Count);
        }
        SaveAndBeginAnew();
    }

    /// <summary>Upgrades the first ship and the space ship fully. The whale is not included, because it gets its levels by missions.</summary>
    public static void UnlockShipToMaxLevel()
    {
        foreach (var type in (ZooAirshipType[])[ZooAirshipType.REGULAR, ZooAirshipType.SPACE])
        {
            if (ZooAirshipUpgradeManager.Instance.GetUpgradeController(type) is not { } ship) return;
            ship.UnlockedAreaIdx.Value = ship.AreaCount - 1;
            for (int i = 0; i < ship.AreaCount; i++) ship.UpdateAreaLevel(i, ship.GetAreaMaxUpgradeLevel(ship.ConvertIndexToArea(i)));
        }
        SaveAndBeginAnew();
    }

    internal static void SaveAndBeginAnew()
    {
        Cloud.Provider.Storage.Save();
        if (!CheatOptions.Current.DontReloadAfterUnlocks) Scene.Load("GameScene");
    }
}

[Option("UnlockAnimal")]
static class AnimalsToUnlock
{
    static CheatOptions Cheats => CheatOptions.Current;
    static EconomyManager Economy => EconomyManager.Instance;

    /// <summary>Adds the chosen animals of every open world to the zoo.</summary>
    public static void UnlockAnimals()
    {
        foreach (var variant in Chosen(static id => id != "buffaloTutorial" && !AnimalManager.Instance.IsAnimalLocked(id, false), naturalOnesByKindToo: true))
        {
            ZooManager.Instance.Debug_AddIndividualAnimal(variant);
            if (variant.cantBeBreed || !Cheats.BabyAnimal) continue;
            variant.hasBeenBred.Value = true;
            variant.ApplyPassiveBabyUpgrades();
        }
        Economy.EnsurePurchaseAbilityUnlockConsistency();
        Unlocks.SaveAndBeginAnew();
    }

    public static void UnlockVipAnimals() => UnlockOnly(GenusName.vip);

    public static void UnlockEpicAnimals()
    {
        UnlockOnly(GenusName.epic);
        Economy.cashCowPurchasedMultiplier.Value = 2;
        foreach (var gift in (CloudBool[])[Economy.missionMulePurchased, Economy.reviveBirdPurchased, Economy.luckyLambPurchased, Economy.goldfishPurchased])
            gift.Value = true;
    }

    static void UnlockOnly(GenusName group)
    {
        Cheats.SelectUnlockAnimal = group.Name;
        UnlockAnimals();
        Cheats.SelectUnlockAnimal = "";
    }

    /// <summary>Resets what visitors pay to the usual price. The saved value keeps the highest number, so it has to be deleted.</summary>
    public static void ResetCashCowMultiplier()
    {
        Economy.cashCowPurchasedMultiplier.Reset();
        ZooManager.Instance.UpdateTicketRadio();
    }

    /// <summary>Removes the chosen animals, except those that everybody has at the beginning.</summary>
    public static void RemoveAnimals()
    {
        foreach (var variant in Chosen(static id => id is not ("buffaloTutorial" or "buffalo0" or "zebra0"), naturalOnesByKindToo: false))
        {
            Log.Info("Debug Tool: RemoveAnimals - Removing animal " + variant.id);
            ZooManager.Instance.RemoveAnimalDatabase(variant.id);
        }
        Economy.EnsurePurchaseAbilityUnlockConsistency();
        Cloud.Provider.Storage.Save();
        Scene.Load("GameScene");
    }

    /// <summary>The skins that the switches above select. The first one of a species that counts is its natural skin.</summary>
    static List<AnimalVariantMeta> Chosen(Predicate<string> counts, bool naturalOnesByKindToo)
    {
        var animals = AnimalManager.Instance;
        var wanted = GenusName.Find(Cheats.SelectUnlockAnimal.ToLowerInvariant());
        var chosen = new List<AnimalVariantMeta>();
        foreach (var species in animals.WorldAnimalsMetas.SelectMany(static world => world.animalsMeta).Concat(animals.standaloneAnimalsMeta))
        {
            if (species.area == Area.Tutorial || wanted is not null && species.genusName != wanted) continue;
            bool isFirst = true;
            foreach (var variant in species.animalVariantsMeta.Where(variant => counts(variant.id)))
            {
                bool ofKind = variant.cantBeBreed ? Cheats.EventAnimal : Cheats.StandardAnimal;
                if (isFirst ? Cheats.BaseAnimal || naturalOnesByKindToo && ofKind : ofKind) chosen.Add(variant);
                isFirst = false;
            }
        }
        return chosen;
    }
}
