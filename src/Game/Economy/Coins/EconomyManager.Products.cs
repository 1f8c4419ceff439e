namespace Trovano;

// Animals with a lasting effect, and what else the player has bought for good. An owned animal may not be available while it is away from
// the zoo; checkAvailable asks for that as well.
public sealed partial class EconomyManager
{
    internal const string CashCow = "buffalo6", MissionMule = "zebra6", ReviveBird = "reviveBird",
        LuckyLamb = "luckyLamb", Goldfish = "goldfish", Cat = "cat", Dog = "dog";

    readonly Dictionary<EconomyProductId, IEconomyProduct> economyProducts = new() { [EconomyProductId.RemoveAllAds] = new EconomyProductRemoveAllAds() };

    /// <summary>What this ride has used of its revives.</summary>
    public EconomyData economyData => field ??= new();

    /// <summary>With the cash cow visitors pay twice as much.</summary>
    public bool IsPurchasedCashCow(bool checkAvailable = false) => HasAnimal(CashCow, checkAvailable) || cashCowPurchasedMultiplier.Value > 1;

    /// <summary>The mule brings new missions without waiting. A gift can lend her.</summary>
    public bool IsPurchasedMissionMule(bool checkAvailable = false) =>
        HasAnimal(MissionMule, checkAvailable) || missionMulePurchased.Value || BuffManager.Existing?.GetBuffData(BuffType.MissionMule) is not null;

    /// <summary>Whether new missions come at once, by the mule or by a subscription that does her work.</summary>
    public bool WaitsForNoMission => IsPurchasedMissionMule() || SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.NoWaitRefreshMission);

    /// <summary>Does not count a mule that is only lent, because the player can still buy her.</summary>
    bool OwnsMissionMule => HasAnimal(MissionMule, false) || missionMulePurchased.Value;

    /// <summary>The lamb brings more rare animals.</summary>
    public bool IsPurchasedLuckyLamb(bool checkAvailable = false) => HasAnimal(LuckyLamb, checkAvailable) || luckyLambPurchased.Value;

    /// <summary>The bird carries the rider back into the saddle once in each ride.</summary>
    public bool IsPurchasedReviveBird(bool checkAvailable = false) => HasAnimal(ReviveBird, checkAvailable) || reviveBirdPurchased.Value;

    /// <summary>The goldfish gives extra rides in the ocean.</summary>
    public bool IsPurchasedGoldfish(bool checkAvailable = false) => HasAnimal(Goldfish, checkAvailable) || goldfishPurchased.Value;

    /// <summary>The cat keeps away the adverts between rides, and so does the dog.</summary>
    public bool IsPurchasedRemoveAdCat(bool checkAvailable = false) => HasAnimal(Cat, checkAvailable) || noAdCatPurchased.Value;
    public bool IsPurchasedRemoveAdDog(bool checkAvailable = false) => HasAnimal(Dog, checkAvailable) || noAdDogPurchased.Value;
    public bool IsPurchasedRemoveAdCatAndDog() => IsPurchasedRemoveAdCat() && IsPurchasedRemoveAdDog();

    /// <summary>True however the player got the three animals.</summary>
    public bool IsPurchasedEpicBundle => IsPurchasedCashCow() && OwnsMissionMule && IsPurchasedReviveBird();

    /// <param name="todayCount">How many missions were paid twice today already.</param>
    public bool IsMissionMuleDoubleCounter(int todayCount) =>
        IsPurchasedMissionMule() && ShopManager.Instance.missionMuleExtra is { IsOpen: true } extra
        && todayCount < extra.Max && World.Dice.Range(0, 100) < extra.Ratio;

    public bool HasAnimal(string animalId, bool checkAvailable) =>
        checkAvailable ? ZooManager.Instance.IsAniamlAvailable(animalId) : ZooManager.Instance.HasAnimalById(animalId);

    /// <summary>Whether the player owns this animal, one of those that the shop sells singly.</summary>
    public bool IsUnlockEpicAnimalById(string animalId) => animalId switch
    {
        CashCow => IsPurchasedCashCow(),
        MissionMule => OwnsMissionMule,
        ReviveBird => IsPurchasedReviveBird(),
        LuckyLamb => IsPurchasedLuckyLamb(),
        Goldfish => IsPurchasedGoldfish(),
        Cat => IsPurchasedRemoveAdCat(),
        Dog => IsPurchasedRemoveAdDog(),
        _ => false,
    };

    /// <summary>Does not ask for the goldfish, which lives on the ocean's ship.</summary>
    /// <param name="ignoreRemoveAdIap">Leaves out the cat and the dog, which are not always for sale.</param>
    public bool IsUnlockAllEpicAnimal(bool ignoreRemoveAdIap) =>
        IsPurchasedCashCow() && IsPurchasedLuckyLamb() && IsPurchasedReviveBird() && OwnsMissionMule && (ignoreRemoveAdIap || IsPurchasedRemoveAdCatAndDog());

    public bool IsUnlockEpicAnimal(string? purchaseId) =>
        PaymentUtils.IsCashCow(purchaseId) ? IsPurchasedCashCow()
        : PaymentUtils.IsLuckyLamb(purchaseId) ? IsPurchasedLuckyLamb()
        : PaymentUtils.IsReviveBird(purchaseId) ? IsPurchasedReviveBird()
        : PaymentUtils.IsGoldFish(purchaseId) ? IsPurchasedGoldfish()
        : PaymentUtils.IsMissionMule(purchaseId) && OwnsMissionMule;

    /// <summary>Whether the player has bought the cat, the dog or the pair of them.</summary>
    public bool IsPurchasedRemoveAd(string purchaseId) =>
        PaymentUtils.IsRemoveAdCat(purchaseId) ? IsPurchasedRemoveAdCat()
        : PaymentUtils.IsRemoveAdDog(purchaseId) ? IsPurchasedRemoveAdDog()
        : PaymentUtils.IsRemoveAdCatAndDog(purchaseId) && IsPurchasedRemoveAdCatAndDog();

    public bool GetProductPurchased(EconomyProductId productId) => GetEconomyProduct(productId)?.IsPurchased == true;
    public IEconomyProduct? GetEconomyProduct(EconomyProductId productId) => economyProducts.GetValueOrDefault(productId);
    public IReadOnlyCollection<IEconomyProduct> GetAllEconomyProducts() => economyProducts.Values;

    public bool TryPurchaseProduct(EconomyProductId economyProductId)
    {
        if (GetEconomyProduct(economyProductId) is not { } product)
        {
            Log.Error($"{nameof(EconomyManager)} Economy product with ID {economyProductId.Id} not found.");
            return false;
        }
        PurchaseProduct(product);
        return true;
    }

    public void PurchaseProduct(IEconomyProduct product)
    {
        if (product.IsPurchased) return;
        product.Purchase();
        Cloud.Provider.Storage.Save();
    }
}
