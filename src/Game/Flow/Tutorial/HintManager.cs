namespace Trovano;

/// <summary>Something worth knowing while the player waits, never the same twice in a row.</summary>
public sealed partial class HintManager : Singleton<HintManager>
{
    public Hint[]? hintArray;
    Hint? previousHint;
    readonly List<Hint> _pool = [];

    [Template("Scene/HintManager")]
    static GameObject Build() => new GameObject("HintManager").And<HintManager>(static h => h.hintArray = Content.Read<Hint[]>("Run/hints"));

    public string GetHint(string text)
    {
        if (hintArray is null) return "";
        bool chain = npsManager.Instance.IsActive;
        int unlockLevel = chain ? npsManager.Instance.UnlockLevel : 0;
        int shipLevel = chain ? 0 : ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)?.GetAirshipUpgradeLevel() ?? 0;
        _pool.Clear();
        foreach (var hint in hintArray)
            if (IsFor(hint, chain, shipLevel, unlockLevel)) _pool.Add(hint);
        previousHint = _pool.Count > 0 ? World.Dice.Pick(_pool) : previousHint;
        return _pool.Count > 0 ? Texts.Get("hint" + previousHint!.localisationKey) : "";
    }

    bool IsFor(Hint hint, bool chain, int shipLevel, int unlockLevel) =>
        !FeatureDifferencesManager.Instance.IsIgnoreHint(hint.localisationKey)
        && HintCondition_IsPreviousHint(hint)
        && (chain
            ? !hint.npsDeactivated && HintCondition_NPSNodeLevel(hint, unlockLevel) && HintCondition_NPSActiveArea(hint) && HintCondition_NPSNodeCountAfterGenusUnlock(hint)
            : HintCondition_ShipLevel(hint, shipLevel))
        && HintCondition_AnimalSpecific(hint) && HintCondition_NonPayingPlayer(hint);
}
