/*
 * Fills the choice that raises the world's level; once it is selected, the controller reads
 * AreaToUpgrade to know which area to raise.
 */
namespace Trovano;

/// <summary>An upgrade of the world itself: the ship grows, and a new species gets a pen.</summary>
public sealed class ZooAirshipSpaceUI_UpgradeBarShip : ZooAirshipSpaceUI_UpgradeBarBase
{
    public Area AreaToUpgrade { get; private set; } = Area.None;

    public void SetupUpgrades(ZooAirshipSpaceUI_UpgradePanel panel, Area area)
    {
        SetupUpgrades(panel);
        // Set before the early returns, so the choice still works when texts or picture can't be
        // filled in.
        AreaToUpgrade = area;
        if (WorldManager.Instance.GetWorldMetaByArea(area) is not { } world) return;
        barTitle.Value = world.areaNameLocalized;
        var levels = ZooAirshipUpgradeManager.Instance.GetUpgradeControllerForWorld(world);
        // At area level 2 this reads level 3, whose last animal counts as the new one.
        if (levels?.GetUpgradeAtAreaLevel(area, levels.GetAreaUpgradeLevel(area) + 1)?.includedAnimals is not [.., var newest]
            || AnimalManager.Instance.GetAnimalMeta(newest) is not { } species) return;
        upgradeDesc.Value = Texts.Format("mapNewAnimals", Texts.Get(species.LocalizationTermName));
        AnimalFace.Show(picture, species.animalVariantsMeta[0]);
    }
}
