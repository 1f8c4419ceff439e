namespace Trovano;

// Animals from the shop that help for ever.
public sealed partial class EconomyManager
{
    /// <summary>What visitors pay is multiplied by it: 2 once the cash cow grazes in the zoo.</summary>
    public readonly CloudInt cashCowPurchasedMultiplier = new("cashCowPurchasedMultiplier", 1, PersistenceType.Highest);

    public readonly CloudBool missionMulePurchased = new("missionMulePurchased", false, PersistenceType.Highest);
    public readonly CloudBool reviveBirdPurchased = new("reviveBirdPurchased", false, PersistenceType.Highest);
    public readonly CloudBool luckyLambPurchased = new("luckyLambPurchased", false, PersistenceType.Highest);

    /// <summary>Epic animals that the shop sold one by one.</summary>
    public bool IsUnlockEpicAnimalById(string animalId) => false;
}
