namespace Trovano;

// Animals with a lasting gift, and what else was bought for good. An animal can be owned and yet not be available, while it is away
// from the zoo: checkAvailable asks for that.
public sealed partial class EconomyManager
{
    internal const string CashCow = "buffalo6", MissionMule = "zebra6", ReviveBird = "reviveBird", LuckyLamb = "luckyLamb", Goldfish = "goldfish";

    readonly Dictionary<EconomyProductId, IEconomyProduct> economyProducts = new() { [EconomyProductId.RemoveAllAds] = new EconomyProductRemoveAllAds() };

    /// <summary>The revives of the running run.</summary>
    public EconomyData economyData => field ??= new();

    /// <summary>Visitors pay twice.</summary>
    public bool IsPurchasedCashCow(bool checkAvailable) => HasAnimal(CashCow, checkAvailable) || cashCowPurchasedMultiplier.Value > 1;

    /// <summary>Brings missions without waiting. A gift can lend it.</summary>
    public bool IsPurchasedMissionMule(bool checkAvailable) =>
        HasAnimal(MissionMule, checkAvailable) || missionMulePurchased.Value || BuffManager.Existing?.GetBuffData(BuffType.MissionMule) is not null;

    /// <summary>Missions come at once: the mule brings them, or a card does its work.</summary>
    public bool WaitsForNoMission => IsPurchasedMissionMule(false) || SubscribeManager.Instance.IsSupportAddValueByType(SubscribePlusType.NoWaitRefreshMission);

    /// <summary>A lent one can still be bought.</summary>
    bool OwnsMissionMule => HasAnimal(MissionMule, false) || missionMulePurchased.Value;

    /// <summary>Brings luck with rare animals.</summary>
    public bool IsPurchasedLuckyLamb(bool checkAvailable) => HasAnimal(LuckyLamb, checkAvailable) || luckyLambPurchased.Value;

    /// <summary>Carries the rider back into the saddle once a run.</summary>
    public bool IsPurchasedReviveBird(bool checkAvailable) => HasAnimal(ReviveBird, checkAvailable) || reviveBirdPurchased.Value;

    /// <summary>Knows more ways under the sea.</summary>
    public bool IsPurchasedGoldfish(bool checkAvailable) => HasAnimal(Goldfish, checkAvailable) || goldfishPurchased.Value;

    /// <summary>However the three came into the zoo.</summary>
    public bool IsPurchasedEpicBundle => IsPurchasedCashCow(false) && OwnsMissionMule && IsPurchasedReviveBird(false);

    /// <param name="todayCount">Missions that were paid twice today.</param>
    public bool IsMissionMuleDoubleCounter(int todayCount) =>
        IsPurchasedMissionMule(false) && ShopManager.Instance.missionMuleExtra is { IsOpen: true } extra && todayCount < extra.Max && World.Dice.Range(0, 100) < extra.Ratio;

    public bool HasAnimal(string animalId, bool checkAvailable) =>
        checkAvailable ? ZooManager.Instance.IsAniamlAvailable(animalId) : ZooManager.Instance.HasAnimalById(animalId);

    /// <summary>Epic animals that the shop sells one by one.</summary>
    public bool IsUnlockEpicAnimalById(string animalId) => animalId switch
    {
        CashCow => IsPurchasedCashCow(false),
        MissionMule => OwnsMissionMule,
        ReviveBird => IsPurchasedReviveBird(false),
        LuckyLamb => IsPurchasedLuckyLamb(false),
        Goldfish => IsPurchasedGoldfish(false),
        _ => false,
    };

    public bool IsUnlockEpicAnimal(string? purchaseId) =>
        PaymentUtils.IsCashCow(purchaseId) ? IsPurchasedCashCow(false)
        : PaymentUtils.IsLuckyLamb(purchaseId) ? IsPurchasedLuckyLamb(false)
        : PaymentUtils.IsReviveBird(purchaseId) ? IsPurchasedReviveBird(false)
        : PaymentUtils.IsGoldFish(purchaseId) ? IsPurchasedGoldfish(false)
        : PaymentUtils.IsMissionMule(purchaseId) && OwnsMissionMule;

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
