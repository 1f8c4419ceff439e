namespace Trovano;

// Upgraded numbers are asked for at each use: a baby that joins, or a VIP level, changes them at once.
public sealed partial class Player
{
    float OfSteed(UpgradeKeys key, float usual) => steed.Live?.animalUpgrades?.GetUpgrade(key)?.Value ?? usual;

    /// <summary>The VIP level has the last word about some of them.</summary>
    float OfSteedWithVip(UpgradeKeys key, float usual)
    {
        if (steed.Live?.animalUpgrades?.GetUpgrade(key) is not { } value) return usual;
        VipManager.Instance.animalPropertyController.SetPropertyValue(steed!.animalVariantMeta?.id ?? "", key, value);
        return value.Value;
    }
}
