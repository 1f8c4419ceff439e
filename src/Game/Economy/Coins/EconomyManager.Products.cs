namespace Trovano;

// Animals with a lasting gift, and what else was bought for good.
public sealed partial class EconomyManager
{
    /// <summary>The revives of the running run.</summary>
    public EconomyData economyData => field ??= new();

    /// <summary>Brings luck with rare animals.</summary>
    public bool IsPurchasedLuckyLamb(bool checkAvailable) => HasAnimal("luckyLamb", checkAvailable);

    /// <summary>Carries the rider back into the saddle once a run.</summary>
    public bool IsPurchasedReviveBird(bool checkAvailable) => HasAnimal("reviveBird", checkAvailable);

    /// <summary>Knows more ways under the sea.</summary>
    public bool IsPurchasedGoldfish(bool checkAvailable) => HasAnimal("goldfish", checkAvailable);

    /// <summary>Waits for no mission, and at times pays one twice.</summary>
    public bool IsPurchasedMissionMule(bool checkAvailable) =>
        missionMulePurchased.Value || HasAnimal("zebra6", checkAvailable) || BuffManager.Instance.GetBuffData(BuffType.MissionMule) is not null;

    /// <param name="todayCount">Missions that were paid twice today.</param>
    public bool IsMissionMuleDoubleCounter(int todayCount) =>
        IsPurchasedMissionMule(false) && ShopManager.Instance.missionMuleExtra is { IsOpen: true } extra && todayCount < extra.Max && World.Dice.Range(0, 100) < extra.Ratio;

    /// <summary>An animal can be owned and yet not be available, while it is away from the zoo.</summary>
    public bool HasAnimal(string animalId, bool checkAvailable) =>
        checkAvailable ? ZooManager.Instance.IsAniamlAvailable(animalId) : ZooManager.Instance.HasAnimalById(animalId);

    public bool GetProductPurchased(EconomyProductId productId) => false;
}
