namespace Trovano;

/// <summary>A level for the pen of one species.</summary>
public sealed class ZooAirshipSpaceUI_UpgradeBarEnclosures : ZooAirshipSpaceUI_UpgradeBarBase
{
    /// <summary>Which level it would reach.</summary>
    public Text levelButtonDesc = null!;

    public AnimalMeta? AnimalToUpgrade { get; private set; }

    public void SetupUpgrades(ZooAirshipSpaceUI_UpgradePanel panel, AnimalMeta species)
    {
        SetupUpgrades(panel);
        AnimalToUpgrade = species;
        int level = ZooManager.Instance.GetGenusUpgradeLevel(species.genusName);
        barTitle.Value = Texts.Get(species.LocalizationTermName);
        upgradeDesc.Value = species.GetLocalisedUpgradeString(level);
        levelButtonDesc.Value = $"{level + 1}";
        AnimalFace.Show(picture, species.animalVariantsMeta[0]);
    }
}
