namespace Trovano;

/// <summary>A world as the zoo sees it: its species, and the levels that it adds to its airship.</summary>
public sealed class WorldMeta
{
    public Area area = Area.None;
    public float progressCostMultiplier = 1;
    public int costRoundingValue = 1;
    public string worldColorString = "";
    public AssetBundleMeta? assetBundleMeta;
    public ShipLevelUpgrade[] shipLevelUpgrades = [];

    public WorldAnimalMeta? worldAnimalMeta => AnimalManager.Instance.GetWorldAnimalMeta(area);
    public bool isUsingAssetBundle => assetBundleMeta is not null;
}
