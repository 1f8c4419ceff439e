namespace Trovano;

/// <summary>A world as the zoo sees it: its species, and the levels that it adds to its airship.</summary>
public sealed class WorldMeta : IShared
{
    string path = "", prefabPath = "";

    public Area area = Area.None;
    public float progressCostMultiplier = 1;
    public int costRoundingValue = 1;

    /// <summary>In coins: what a crate holds while this is the newest world, and what the player gets when he opens it.</summary>
    public int crateValue, openingGift;

    /// <summary>A colour in the palette. The palette also has it with "Dark" and with "Ground" behind its name.</summary>
    public string worldColorString = "";

    public AssetBundleMeta? assetBundleMeta;
    public ShipLevelUpgrade[] shipLevelUpgrades = [];

    /// <summary>A world of another ship stays closed until the first ship has reached this stop.</summary>
    public ShipStop? opensAfter;

    /// <summary>What missions of each difficulty pay, in coins. A large zoo pays more.</summary>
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

    /// <summary>The level that the player has reached in this world; null if no ship flies there.</summary>
    public ShipLevelUpgrade? ReachedLevel
    {
        get
        {
            foreach (var ship in ZooAirshipUpgradeManager.Instance.UpgradeControllers)
                if (ship.IsUnlockableArea(area)) return shipLevelUpgrades.ElementAtOrDefault(ship.GetAreaUpgradeLevel(area));
            return null;
        }
    }

    /// <summary>Whether the species can be met there by now.</summary>
    public bool HasOpened(GenusName genus) =>
        npsManager.Instance.IsActive ? npsManager.Instance.IsAnimalUnlocked(genus) : ReachedLevel?.IsAnimalIncluded(genus) == true;

    /// <summary>The first level that brings the species; -1 when none does.</summary>
    public int GetAnimalMinLevel(GenusName genus) => Array.FindIndex(shipLevelUpgrades, l => l.IsAnimalIncluded(genus));
}
