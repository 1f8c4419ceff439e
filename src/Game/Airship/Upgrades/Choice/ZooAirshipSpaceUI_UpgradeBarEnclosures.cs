/*
 * Fills one choice for a pen; the panel calls SetupUpgrades right after copying the template, and
 * AnimalToUpgrade later tells the controller which pen to raise.
 */
namespace Trovano;

/// <summary>The upgrade of one species' pen.</summary>
public sealed class ZooAirshipSpaceUI_UpgradeBarEnclosures : ZooAirshipSpaceUI_UpgradeBarBase
{
    /// <summary>The level that the pen will have.</summary>
    public Text levelButtonDesc = null!;

    public AnimalMeta? AnimalToUpgrade { get; private set; }

    public void SetupUpgrades(ZooAirshipSpaceUI_UpgradePanel panel, AnimalMeta species)
    {
        SetupUpgrades(panel);
        AnimalToUpgrade = species;
        int level = ZooManager.Instance.GetGenusUpgradeLevel(species.genusName);
        barTitle.Value = Texts.Get(species.LocalizationTermName);
        upgradeDesc.Value = species.GetLocalisedUpgradeString(level);
        // A pen at level 2 shows "3", while the description is requested with 2.
        levelButtonDesc.Value = $"{level + 1}";
        AnimalFace.Show(picture, species.animalVariantsMeta[0]);
    }
}
