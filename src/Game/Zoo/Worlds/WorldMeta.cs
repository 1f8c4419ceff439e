namespace Trovano;

/// <summary>A world as the zoo sees it: its species, and the levels that it adds to its airship.</summary>
public sealed class WorldMeta : IShared
{
    string path = "", prefabPath = "";

    public Area area = Area.None;
    public float progressCostMultiplier = 1;
    public int costRoundingValue = 1;

    /// <summary>Coins: in a crate while this is the newest world, and for the player who opens it.</summary>
    public int crateValue, openingGift;

    /// <summary>A colour of the palette, which also knows it with "Dark" and "Ground" behind.</summary>
    public string worldColorString = "";

    public AssetBundleMeta? assetBundleMeta;
    public ShipLevelUpgrade[] shipLevelUpgrades = [];

    /// <summary>A world of another ship waits until the first one has reached that stop.</summary>
    public ShipStop? opensAfter;

    /// <summary>By the difficulty of a mission.</summary>
    public int[] missionValue = [];
    public Sprite? worldIconSprite;

    /// <summary>The world's park on the deck of the first ship.</summary>
    public GameObject? enclosurePrefab => Resources.Template("ZooAirship/Parks/" + area);

    public int worldIdx => (int)area;
    public bool isUsingAssetBundle => assetBundleMeta is not null;
    public string areaNameLocalized => ZooAirshipUpgradeManager.Instance.GetAreaDesc(area);
    public string bundlePath => path != "" ? path : path = "worlds/" + area.ToString().ToLowerInvariant();
    public string bundlePrefabPath => prefabPath != "" ? prefabPath : prefabPath = $"Worlds/{area}/{area}World";

    public AnimalMeta[] Species => worldAnimalMeta?.animalsMeta ?? [];

    public WorldAnimalMeta? worldAnimalMeta
    {
        get
        {
            if (AnimalManager.Instance.GetWorldAnimalMeta(area) is { } animals) return animals;
            Log.Error("Object is missing world animal meta component");
            return null;
        }
    }

    /// <summary>The level that the player has reached there; none for a world of no ship.</summary>
    public ShipLevelUpgrade? ReachedLevel
    {
        get
        {
            foreach (var ship in ZooAirshipUpgradeManager.Instance.UpgradeControllers)
                if (ship.IsUnlockableArea(area)) return shipLevelUpgrades.ElementAtOrDefault(ship.GetAreaUpgradeLevel(area));
            return null;
        }
    }

    /// <summary>Whether a species runs there by now.</summary>
    public bool HasOpened(GenusName genus) =>
        npsManager.Instance.IsActive ? npsManager.Instance.IsAnimalUnlocked(genus) : ReachedLevel?.IsAnimalIncluded(genus) == true;

    /// <summary>The first level that brings the species; -1 when none does.</summary>
    public int GetAnimalMinLevel(GenusName genus) => Array.FindIndex(shipLevelUpgrades, l => l.IsAnimalIncluded(genus));
}
