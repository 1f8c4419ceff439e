/*
 * Overwrites amounts in the loaded world data once at the start, so that later checks of the
 * requirements read the new ones. It changes nothing in the China channel or while the active
 * airship isn't the regular one.
 */
namespace Trovano;

/// <summary>Outside of China some levels of the airship require other amounts.</summary>
public sealed class ShipUpgradeTermReplace : Component
{
    public List<ShipUpgradeTermReplaceModel> shipUpgradeTermReplaceList = [];

    [Template("Ostrix/Prefabs/Manager/ShipUpgradeTermReplaceManager")]
    static GameObject Build() => new GameObject("ShipUpgradeTermReplaceManager").And<ShipUpgradeTermReplace>(
        static r => r.shipUpgradeTermReplaceList = [.. WorldBook.GlobalAmounts()]);

    public override void OnStart()
    {
        if (OstrixLocalization.IsChinaChannel() || ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is not ZooAirshipUpgradeControllerRegular)
            return;
        foreach (var (area, level, wanted) in shipUpgradeTermReplaceList)
        {
            // Entries without a matching world, level or requirement type are skipped; of several
            // requirements of one type only the first changes.
            var needs = WorldManager.Instance.GetWorldMetaByArea(area)?.shipLevelUpgrades.ElementAtOrDefault(level)?.requirements;
            if (needs?.FirstOrDefault(r => r.type == wanted.type) is { } same) same.availableFloat = wanted.availableFloat;
        }
    }
}
