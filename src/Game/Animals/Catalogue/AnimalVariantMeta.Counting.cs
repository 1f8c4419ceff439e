/*
 * Decides whether a skin is on offer now through a chain of early returns in which the first rule
 * that fits wins, so their order matters; the rule for exchanged skins can also write a reward
 * mark.
 */
namespace Trovano;

public sealed partial class AnimalVariantMeta
{
    /// <summary>Whether the herd and the trader may offer it now.</summary>
    public bool ShouldBeCounted()
    {
        if (usedInAOTD) return AOTDManager.Instance.IsAvailableForCapture(this);
        // The pattern covers both states, so in either one only special animals are refused.
        if (GM.Instance.activeWorldState is ActiveWorldState.Special_Boss or ActiveWorldState.PVP && SpecialEventManager.Instance.IsAnimalSpecial(this)) return false;
        if (baseAnimalMeta is not { } species) return false;
        var zoo = ZooManager.Instance;
        // The first skin passes while none of its species is tamed, whatever the flags below say.
        if (species.animalVariantsMeta[0] == this && zoo.Tamed(species.genusName) <= 0) return true;
        bool owned = zoo.HasAnimal(this);
        if (onlySpawnsIfPurchased) return WasExchanged(owned);
        if (onlySpawnsIfIAPPurchased) return owned;
        if (onlySpawnsIfCaptured && !owned) return false;
        if (npsManager.Instance.IsActive) return !species.IsBossAnimal(this) && npsManager.Instance.IsAnimalVariantUnlocked(this);
        // Without that upgrade the left side is null and the comparison false, even if
        // upgradeLevelRequired is 0.
        return species.animalUpgrades.GetUpgrade(UpgradeKeys.additionalRareSkins)?.Value >= upgradeLevelRequired;
    }

    /// <summary>Who owns it from before the rewards were kept gets the reward's mark now.</summary>
    bool WasExchanged(bool owned)
    {
        string reward = "SpecialEventExchangeData_" + id;
        if (SpecialEventManager.Instance.persistentContent is not { } kept) return false;
        if (kept.IsRewardUnlocked(reward)) return true;
        if (owned) kept.UnlockReward(reward, isNowSave: false);
        return owned;
    }
}
