namespace Trovano;

// How an animal becomes the player's.
public sealed partial class ZooManager
{
    /// <summary>
    /// Adds an animal that was caught or given, and returns it as it stands in its pen. Returns null if the player had it already, or while
    /// its species has no place on the airship: then it moves in when its world opens.
    /// </summary>
    public ZooAnimal? AddIndividualAnimal(AnimalVariantMetaBase? variant, string animalName, bool constructEnclosure)
    {
        if (variant is null)
        {
            Log.Error("Animal Variant Doesn't exist");
            return null;
        }
        if (!animalDatabase.TryGetValue(variant.id, out var counter))
        {
            Log.Error("Animal not in database");
            return null;
        }
        if (counter.Value >= 1) return null;
        counter.Value = 1;
        if (animalName != "") AddNameToDatabase(variant.id, animalName);
        Deeds.GotANewAnimal();
        Cloud.Provider.Storage.Save();
        PraiseCatch(variant);
        return AnimalManager.Instance.IsAnimalLocked(variant.id, true) ? null : MoveIn(variant, constructEnclosure);
    }

    void PraiseCatch(AnimalVariantMetaBase variant)
    {
        var achievements = AchievementManager.Instance;
        achievements.CheckAchievement(AchievementType.AnimalCatch,
            AchievementCheckModel.Create(variant.genusName, Tamed(variant.genusName), (float)variant.area));
        achievements.CheckAchievement(AchievementType.SingleMapCatch, AchievementCheckModel.Create(variant.area));
        achievements.CheckAchievement(AchievementType.EndangeredAnimalCatch);
    }

    static ZooAnimal? MoveIn(AnimalVariantMetaBase variant, bool constructEnclosure)
    {
        if (IsStillAnEgg(variant.id) || ZooAirshipManager.Instance.GetAirship() is not { } airship || variant.baseAnimalMeta is not { } species) return null;
        var pen = airship.GetEnclosureForAnimalMeta(species);
        if (pen is null && constructEnclosure) pen = airship.ConstructEnclosure(species);
        if (pen is null) return null;
        pen.Object.On = true;
        if (pen.HasAnimal(variant.id)) return pen.GetAnimalFromList(variant.id);
        pen.SpawnAnimalImmediate(out var animal, out _, variant, -1, true);
        pen.AnimalAdded();
        return animal;
    }

    /// <summary>Gives an animal that was won or bought, and draws a name for it.</summary>
    public ZooAnimal? AddAnimalByAnimalId(string animalId)
    {
        if (!RewardManager.Instance.IsCanUnlockAnimal(animalId)) return null;
        if (AnimalManager.Instance.GetAnimalVariant(animalId) is not { } variant || HasAnimalById(animalId)) return null;
        string name = NewNameKey(World.Dice.Chance(0.5f) ? "m" : "f");
        bool onThisAirship = AnimalManager.Instance.GetAnimalAirshipType(variant) == ZooAirshipManager.Instance.lastAirshipLoaded;
        var animal = AddIndividualAnimal(variant, name, onThisAirship);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.ZOO_ENCLOSURE_BOUNDS_CHANGE);
        if (variant.onlySpawnsIfPurchased)
            SpecialEventManager.Instance.persistentContent?.UnlockReward("SpecialEventExchangeData_" + variant.id, isNowSave: true);
        return animal;
    }

    /// <summary>Adds the animals that purchases in earlier versions should have brought.</summary>
    public void InitialiseBackwardsCompatibility()
    {
        var economy = EconomyManager.Instance;
        if (new CloudBool("CNY_RECORDECNY_Gift_12", false, PersistenceType.Highest).Value) Owe("emu8");
        if (economy.cashCowPurchasedMultiplier.Value > 1) Owe("buffalo6");
        if (economy.missionMulePurchased.Value) Owe("zebra6");
        if (economy.reviveBirdPurchased.Value) Owe("reviveBird");
        if (economy.luckyLambPurchased.Value) Owe("luckyLamb");
        if (economy.goldfishPurchased.Value) Owe("goldfish");
        if (economy.noAdCatPurchased.Value) Owe("cat");
        if (economy.noAdDogPurchased.Value) Owe("dog");
    }

    void Owe(string id)
    {
        if (animalDatabase.ContainsKey(id) && AnimalManager.Instance.GetAnimalVariant(id) is { } variant) AddMissingAnimal(variant);
    }
}
