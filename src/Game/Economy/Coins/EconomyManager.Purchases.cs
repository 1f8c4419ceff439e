namespace Trovano;

// Animals from the shop with a lasting effect. They are given before they are shown. If a purchase was saved without its animal, the next start adds it.
public sealed partial class EconomyManager
{
    const int CashCowMultiplier = 2;

    /// <summary>All that visitors pay is multiplied by this: 2 once the player has the cash cow.</summary>
    public readonly CloudInt cashCowPurchasedMultiplier = new("cashCowPurchasedMultiplier", 1, PersistenceType.Highest);

    public readonly CloudBool missionMulePurchased = new("missionMulePurchased", false, PersistenceType.Highest);
    public readonly CloudBool reviveBirdPurchased = new("reviveBirdPurchased", false, PersistenceType.Highest);
    public readonly CloudBool luckyLambPurchased = new("luckyLambPurchased", false, PersistenceType.Highest);
    public readonly CloudBool goldfishPurchased = new("goldfishPurchased", false, PersistenceType.Highest);
    public readonly CloudBool noAdCatPurchased = new("noAdCatPurchased", false, PersistenceType.Highest);
    public readonly CloudBool noAdDogPurchased = new("noAdDogPurchased", false, PersistenceType.Highest);
    public readonly CloudBool noAdCatAndDogPurchased = new("noAdCatAndDogPurchased", false, PersistenceType.Highest);

    public void PurchaseMissionMule(bool selectAnimal) => Purchase(missionMulePurchased, MissionMule, selectAnimal);
    public void PurchaseReviveBird(bool selectAnimal) => Purchase(reviveBirdPurchased, ReviveBird, selectAnimal);
    public void PurchaseLuckyLamb(bool selectAnimal) => Purchase(luckyLambPurchased, LuckyLamb, selectAnimal);
    public void PurchaseGoldfish(bool selectAnimal) => Purchase(goldfishPurchased, Goldfish, selectAnimal);

    public void PurchaseNoAdCat(bool selectAnimal) => Purchase(noAdCatPurchased, Cat, selectAnimal);
    public void PurchaseRemoveAdDog(bool selectAnimal) => Purchase(noAdDogPurchased, Dog, selectAnimal);

    /// <summary>Does nothing for any other animal.</summary>
    public void PurchaseRemoveAdAnimal(string animalId)
    {
        if (animalId == Dog) PurchaseRemoveAdDog(true);
        else if (animalId == Cat) PurchaseNoAdCat(true);
    }

    /// <summary>A player who has one of them only gets the other.</summary>
    public void PurchaseRemoveAdCatAndDog(bool selectAnimal)
    {
        if (noAdCatAndDogPurchased.Value) return;
        if (!IsPurchasedRemoveAdDog()) PurchaseRemoveAdDog(selectAnimal);
        if (!IsPurchasedRemoveAdCat()) PurchaseNoAdCat(selectAnimal);
        noAdCatAndDogPurchased.Value = IsPurchasedRemoveAdCatAndDog();
    }

    public void PurchaseCashCow(bool selectAnimal)
    {
        if (cashCowPurchasedMultiplier.Value >= CashCowMultiplier || AnimalManager.Instance.GetAnimalVariant(CashCow) is null) return;
        cashCowPurchasedMultiplier.Value = CashCowMultiplier;
        Bring(CashCow, selectAnimal);
    }

    void Purchase(CloudBool flag, string animal, bool selectAnimal)
    {
        if (flag.Value || AnimalManager.Instance.GetAnimalVariant(animal) is null) return;
        flag.Value = true;
        Bring(animal, selectAnimal);
    }

    /// <summary>False if there is no such animal, or if the player has it.</summary>
    public bool PurchaseAnimal(string animalId, bool selectAnimal)
    {
        if (animalId == "" || AnimalManager.Instance.GetAnimalVariant(animalId) is null || ZooManager.Instance.HasAnimalById(animalId)) return false;
        Bring(animalId, selectAnimal);
        return true;
    }

    void Bring(string animal, bool selectAnimal)
    {
        ZooManager.Instance.AddAnimalByAnimalId(animal);
        EnsurePurchaseAbilityUnlockConsistency();
        Cloud.Provider.Storage.Save();
        if (selectAnimal) Run(ZooAirshipManager.Instance.ShowAnimal(animal, hideUI: true));
    }

    /// <summary>Coins, and those of the three animals that the player lacks.</summary>
    public List<RewardInfo> EpicBundle =>
    [
        .. RewardManager.Instance.GetRewards([$"coinx{GetLargeSpecialTourValue()}",
            .. ((string[])[CashCow, MissionMule, ReviveBird]).Where(helper => !IsUnlockEpicAnimalById(helper))]),
    ];

    public void PurchaseEpicBundle(string sourceType, string purchaseId)
    {
        if (IsPurchasedEpicBundle) return;
        var goods = EpicBundle;
        int coins = goods[0].RewardCount;
        EarnMoney(coins, sourceType, purchaseId);
        Report.Basic(ThinkingDataBaseEventsConstants.PK_BUY_COIN, coins.ToString());
        if (!IsPurchasedCashCow()) PurchaseCashCow(false);
        if (!OwnsMissionMule) PurchaseMissionMule(false);
        if (!IsPurchasedReviveBird()) PurchaseReviveBird(false);
        UIController.Instance.HideShop(UIController.eShopClosedReason.PURCHASE_ZOO_ANIMAL);
        RewardManager.Instance.ShowGiven(goods);
    }

    /// <summary>However the cow came into the zoo, her effect counts.</summary>
    public void EnsurePurchaseAbilityUnlockConsistency()
    {
        if (IsPurchasedCashCow() && cashCowPurchasedMultiplier.Value < CashCowMultiplier) cashCowPurchasedMultiplier.Value = CashCowMultiplier;
        // The price of tickets is shown before the first cruise, so it must be up to date.
        ZooManager.Instance.UpdateTicketRadio();
    }
}
