namespace Trovano;

// Animals with a lasting gift, and what else was bought for good. An animal can be owned and yet not be available, while it is away
// from the zoo: checkAvailable asks for that.
public sealed partial class EconomyManager
{
    internal const string CashCow = "buffalo6", MissionMule = "zebra6", ReviveBird = "reviveBird", LuckyLamb = "luckyLamb", Goldfish = "goldfish", Cat = "cat", Dog = "dog";

    readonly Dictionary<EconomyProductId, IEconomyProduct> economyProducts = new() { [EconomyProductId.RemoveAllAds] = new EconomyProductRemoveAllAds() };

    /// <summary>The revives of the running run.</summary>
    public EconomyData economyData => field ??= new();

    /// <summary>Visitors pay twice.</summary>
    public bool IsPurchasedCashCow(bool checkAvailable = false) => HasAnimal(CashCow, checkAvailable) || cashCowPurchasedMultiplier.Value > 1;

    /// <summary>Brings missions without waiting. A gift can lend it.</summary>
    public bool IsPurchasedMissionMule(bool checkAvailable = false) =>
        HasAnimal(MissionMule, checkAvailable) || missionMulePurchased.Value || BuffManager.Existing?.GetBuffData(BuffType.MissionMule) is not null;

    /// <summary>Missions come at once: the mule brings them, or a card does its work.</summary>
    public bool WaitsForNoMission => IsPurchasedMissionMule() || SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.NoWaitRefreshMission);

    /// <summary>A lent one can still be bought.</summary>
    bool OwnsMissionMule => HasAnimal(MissionMule, false) || missionMulePurchased.Value;

    /// <summary>Brings luck with rare animals.</summary>
    public bool IsPurchasedLuckyLamb(bool checkAvailable = false) => HasAnimal(LuckyLamb, checkAvailable) || luckyLambPurchased.Value;

    /// <summary>Carries the rider back into the saddle once a run.</summary>
    public bool IsPurchasedReviveBird(bool checkAvailable = false) => HasAnimal(ReviveBird, checkAvailable) || reviveBirdPurchased.Value;

    /// <summary>Knows more ways under the sea.</summary>
    public bool IsPurchasedGoldfish(bool checkAvailable = false) => HasAnimal(Goldfish, checkAvailable) || goldfishPurchased.Value;

    /// <summary>Where films run between rides it keeps them away, and so does the dog.</summary>
    public bool IsPurchasedRemoveAdCat(bool checkAvailable = false) => HasAnimal(Cat, checkAvailable) || noAdCatPurchased.Value;
    public bool IsPurchasedRemoveAdDog(bool checkAvailable = false) => HasAnimal(Dog, checkAvailable) || noAdDogPurchased.Value;
    public bool IsPurchasedRemoveAdCatAndDog() => IsPurchasedRemoveAdCat() && IsPurchasedRemoveAdDog();

    /// <summary>However the three came into the zoo.</summary>
    public bool IsPurchasedEpicBundle => IsPurchasedCashCow() && OwnsMissionMule && IsPurchasedReviveBird();

    /// <param name="todayCount">Missions that were paid twice today.</param>
    public bool IsMissionMuleDoubleCounter(int todayCount) =>
        IsPurchasedMissionMule() && ShopManager.Instance.missionMuleExtra is { IsOpen: true } extra && todayCount < extra.Max && World.Dice.Range(0, 100) < extra.Ratio;

    public bool HasAnimal(string animalId, bool checkAvailable) =>
        checkAvailable ? ZooManager.Instance.IsAniamlAvailable(animalId) : ZooManager.Instance.HasAnimalById(animalId);

    /// <summary>Epic animals that the shop sells one by one.</summary>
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

    /// <summary>The goldfish is at home in the sea, and whoever has all others on board need not have it.</summary>
    /// <param name="ignoreRemoveAdIap">The cat and the dog are not always for sale.</param>
    public bool IsUnlockAllEpicAnimal(bool ignoreRemoveAdIap) =>
        IsPurchasedCashCow() && IsPurchasedLuckyLamb() && IsPurchasedReviveBird() && OwnsMissionMule && (ignoreRemoveAdIap || IsPurchasedRemoveAdCatAndDog());

    public bool IsUnlockEpicAnimal(string? purchaseId) =>
        PaymentUtils.IsCashCow(purchaseId) ? IsPurchasedCashCow()
        : PaymentUtils.IsLuckyLamb(purchaseId) ? IsPurchasedLuckyLamb()
        : PaymentUtils.IsReviveBird(purchaseId) ? IsPurchasedReviveBird()
        : PaymentUtils.IsGoldFish(purchaseId) ? IsPurchasedGoldfish()
        : PaymentUtils.IsMissionMule(purchaseId) && OwnsMissionMule;

    /// <summary>The same for the cat, the dog and the pair.</summary>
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
