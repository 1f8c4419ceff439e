/*
 * Tests a hint against the player's progress, animals and purchases. A limit of -1, Area.None or
 * an empty animal id lets the hint pass, so a hint is held back only by what it states.
 */
namespace Trovano;

// Each answers whether the hint may be shown.
public sealed partial class HintManager
{
    public bool HintCondition_IsPreviousHint(Hint hint) => hint != previousHint;

    public bool HintCondition_ShipLevel(Hint hint, int shipLevel) => IsBetween(shipLevel, hint.minShipLevel, hint.maxShipLevel);
    public bool HintCondition_NPSNodeLevel(Hint hint, int npsUnlockLevel) => IsBetween(npsUnlockLevel, hint.npsNodeMin, hint.npsNodeMax);

    /// <summary>
    /// Both ends are included and a negative limit is open: 3 and -1 accept level 3 and everything
    /// above.
    /// </summary>
    static bool IsBetween(int level, int least, int most) => (least < 0 || level >= least) && (most < 0 || level <= most);

    public bool HintCondition_NPSActiveArea(Hint hint) => hint.npsArea == Area.None || npsManager.Instance.IsAreaUnlocked(hint.npsArea);
    public bool HintCondition_NPSNodeCountAfterGenusUnlock(Hint hint) => true;

    public bool HintCondition_AnimalSpecific(Hint hint)
    {
        if (hint.animalVariantId == "") return true;
        if (AnimalManager.Instance.GetAnimalVariant(hint.animalVariantId) is not { } animal)
        {
            Log.Error($"Animal variant {hint.animalVariantId} missing");
            return true;
        }
        // Equality means the wrong state: a tamed animal with the flag set, or an untamed one
        // without it.
        if (ZooManager.Instance.IsAnimalTamed(animal) == hint.mustNotHaveAnimalTamed) return false;
        if (!hint.mustHaveBaseAnimalTamed) return true;
        // An unknown base animal rejects the hint, whereas an unknown main animal is logged and
        // lets it pass.
        if (hint.baseAnimalVariantId != "") return AnimalManager.Instance.GetAnimalVariant(hint.baseAnimalVariantId) is { } model && ZooManager.Instance.IsAnimalTamed(model);
        Log.Error("missing base animal variant ID");
        return true;
    }

    public bool HintCondition_NonPayingPlayer(Hint hint) => !hint.mustNotHaveMadePurchase || !HasPaid() && !OstrixLocalization.IsChinaChannel();

    static bool HasPaid()
    {
        var shop = EconomyManager.Instance;
        return shop.cashCowPurchasedMultiplier.Value > 1 || shop.missionMulePurchased.Value || shop.reviveBirdPurchased.Value || shop.luckyLambPurchased.Value;
    }
}
