/*
 * Filters the loaded hints through IsFor, picks one of those left at random and returns its text.
 * While npsManager is active, node level and area decide; otherwise the level of the regular
 * airship does. The animal and purchase conditions apply in both cases. previousHint carries the
 * last choice from one call to the next.
 */
namespace Trovano;

/// <summary>Chooses a hint for the loading screen, never the same one twice in a row.</summary>
public sealed class HintManager : Singleton<HintManager>
{
    public Hint[]? hintArray;
    Hint? previousHint;
    /// <summary>
    /// Kept between calls to reuse its memory, so GetHint has to clear it before filling it.
    /// </summary>
    readonly List<Hint> _pool = [];

    [Template("Scene/HintManager")]
    static GameObject Build() => new GameObject("HintManager").And<HintManager>(static h => h.hintArray = Content.Read<Hint[]>("Run/hints"));

    public string GetHint()
    {
        if (hintArray is null) return "";
        bool chain = npsManager.Instance.IsActive;
        // The level that doesn't belong to the current mode is 0 and is not read by IsFor.
        int unlockLevel = chain ? npsManager.Instance.UnlockLevel : 0;
        int shipLevel = chain ? 0 : ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel();
        _pool.Clear();
        foreach (var hint in hintArray)
            if (IsFor(hint, chain, shipLevel, unlockLevel)) _pool.Add(hint);
        // With an empty pool the last choice is kept and the text is empty. If just one hint fits,
        // it is shown once, and further calls return "" until another one fits.
        previousHint = _pool.Count > 0 ? World.Dice.Pick(_pool) : previousHint;
        return _pool.Count > 0 ? KeyWords.Find("hint" + previousHint!.localisationKey) : "";
    }

    /// <summary>
    /// Evaluation stops at the first failure, so a missing animal is logged only for hints that
    /// passed the conditions before it.
    /// </summary>
    bool IsFor(Hint hint, bool chain, int shipLevel, int unlockLevel) =>
        !FeatureDifferencesManager.Instance.IsIgnoreHint(hint)
        && HintCondition_IsPreviousHint(hint)
        && (chain
            ? !hint.npsDeactivated && HintCondition_NPSNodeLevel(hint, unlockLevel)
                && HintCondition_NPSActiveArea(hint) && HintCondition_NPSNodeCountAfterGenusUnlock(hint)
            : HintCondition_ShipLevel(hint, shipLevel))
        && HintCondition_AnimalSpecific(hint) && HintCondition_NonPayingPlayer(hint);

    /// <summary>
    /// Hint is a record, so this compares contents: two entries with equal fields count as the same
    /// hint.
    /// </summary>
    public bool HintCondition_IsPreviousHint(Hint hint) => hint != previousHint;

    public bool HintCondition_ShipLevel(Hint hint, int shipLevel) => IsBetween(shipLevel, hint.minShipLevel, hint.maxShipLevel);
    public bool HintCondition_NPSNodeLevel(Hint hint, int npsUnlockLevel) => IsBetween(npsUnlockLevel, hint.npsNodeMin, hint.npsNodeMax);

    static bool IsBetween(int level, int least, int most) => (least < 0 || level >= least) && (most < 0 || level <= most);

    /// <summary>
    /// Without an active node the area is null, which equals no area, so a hint bound to one is
    /// rejected.
    /// </summary>
    public bool HintCondition_NPSActiveArea(Hint hint) => hint.npsArea == Area.None || npsManager.Instance.activeNode?.area == hint.npsArea;
    public bool HintCondition_NPSNodeCountAfterGenusUnlock(Hint hint) => true;

    public bool HintCondition_AnimalSpecific(Hint hint)
    {
        if (hint.animalVariantId == "") return true;
        if (AnimalManager.Instance.GetAnimalVariant(hint.animalVariantId) is not { } animal)
        {
            Log.Error($"Animal variant {hint.animalVariantId} missing");
            return true;
        }
        // A hint for an untamed animal is dropped once it is tamed, and one without the flag waits
        // until it is.
        if (ZooManager.Instance.IsAnimalTamed(animal) == hint.mustNotHaveAnimalTamed) return false;
        if (!hint.mustHaveBaseAnimalTamed) return true;
        if (hint.baseAnimalVariantId != "")
            return AnimalManager.Instance.GetAnimalVariant(hint.baseAnimalVariantId) is { } model && ZooManager.Instance.IsAnimalTamed(model);
        Log.Error("missing base animal variant ID");
        return true;
    }

    public bool HintCondition_NonPayingPlayer(Hint hint) => !hint.mustNotHaveMadePurchase || !HasPaid() && !OstrixLocalization.IsChinaChannel();

    static bool HasPaid()
    {
        var shop = EconomyManager.Instance;
        // Any single purchase counts. The multiplier has to be above 1, while the payment value
        // must be exactly 1.
        return AdManager.Instance.interstitialData.intersisitalPayment.Value == 1
            || shop.cashCowPurchasedMultiplier.Value > 1 || shop.missionMulePurchased.Value || shop.reviveBirdPurchased.Value || shop.luckyLambPurchased.Value;
    }
}
