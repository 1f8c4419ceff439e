namespace Trovano;

/// <summary>Knows the worlds, and which of them the player has chosen for the rides from each airship.</summary>
public sealed partial class WorldManager : Singleton<WorldManager>
{
    readonly List<WorldMeta> worldList = [], npsWorldList = [];

    // Each holds the number of a world, which is also its place in the list.
    readonly CloudInt selectedWorldRegular = new("selectedWorld", 0, PersistenceType.Latest);
    readonly CloudInt selectedWorldSpace = new("selectedWorldSpace", (int)Area.jurassic, PersistenceType.Latest);
    readonly CloudInt selectedWorldOcean = new("selectedWorldOcean", (int)Area.ocean, PersistenceType.Latest);

    /// <summary>Worlds are lent only on the star ship.</summary>
    readonly OwnBefore ownWorldSpace = new("selectedWorldSpace");

    public List<WorldMeta> WorldList => npsManager.Existing?.IsActive == true ? npsWorldList : worldList;
    public int WorldCount => WorldList.Count;

    public override void OnCreate()
    {
        worldList.AddRange(WorldBook.Read());
        npsWorldList.AddRange(worldList);
    }

    public WorldMeta? GetWorldMetaByIdx(int idx)
    {
        if (idx >= 0 && idx < WorldCount) return WorldList[idx];
        Log.Error("Index out of range");
        return null;
    }

    public WorldMeta? GetWorldMetaByArea(Area area)
    {
        var world = Find(area);
        if (world is null) Log.Error($"Cannot find world for {area}");
        return world;
    }

    WorldMeta? Find(Area area)
    {
        foreach (var world in WorldList)
            if (world.area == area) return world;
        return null;
    }

    public bool IsOcean => (ThemeManager.Instance.ZoneConfig is { } festival ? festival.targetWorld : GetSelectedWorld())?.area == Area.ocean;

    public WorldMeta? GetSelectedWorld() => GetSelectedWorld(ZooAirshipManager.Instance.lastAirshipLoaded);
    /// <summary>A race has a world of its own, which does not change the player's choice for all other rides.</summary>
    public WorldMeta? GetSelectedWorld(ZooAirshipType airshipType) => PVPManager.IsRacing && PVPManager.Instance.activeSceneData is { } race
        ? GetWorldMetaByArea(race.TargetArea) : Choice(airshipType) is { } choice ? GetWorldMetaByIdx(choice.Value) : null;

    CloudInt? Choice(ZooAirshipType airshipType) => airshipType switch
    {
        ZooAirshipType.REGULAR => SelectedWorldRegular,
        ZooAirshipType.SPACE => OfItsShip(selectedWorldSpace, airshipType, Area.jurassic),
        ZooAirshipType.OCEAN => OfItsShip(selectedWorldOcean, airshipType, Area.ocean),
        _ => null,
    };

    /// <summary>Earlier versions could save a world that belongs to another ship. Such a choice is put right here.</summary>
    static CloudInt OfItsShip(CloudInt choice, ZooAirshipType ship, Area first)
    {
        if (!FliesTo(ship, (Area)choice.Value)) choice.Value = (int)first;
        return choice;
    }

    static bool FliesTo(ZooAirshipType ship, Area area) => ZooAirshipUpgradeManager.Existing?.GetZooAirshipTypeByArea(area) is not { } owner || owner == ship;

    /// <summary>Once the player has left the meadow of the first lesson, he is never sent back there.</summary>
    CloudInt SelectedWorldRegular
    {
        get
        {
            if ((selectedWorldRegular.Value < (int)Area.Savannah || !FliesTo(ZooAirshipType.REGULAR, (Area)selectedWorldRegular.Value))
                && ZooAirshipUpgradeManager.Existing?.GetUpgradeController(ZooAirshipType.REGULAR) is { LastUnlockedAreaIdx: > 0 and var last })
                selectedWorldRegular.Value = last;
            return selectedWorldRegular;
        }
    }

    public void SetSelectedWorld(ZooAirshipType airshipType, WorldMeta? world)
    {
        if (world is null || !FliesTo(airshipType, world.area) || Choice(airshipType) is not { } choice || choice.Value == (int)world.area) return;
        if (airshipType == ZooAirshipType.SPACE) ownWorldSpace.Keep($"{(Area)choice.Value}", isHis: IsOwned((Area)choice.Value));
        choice.Value = (int)world.area;
        MissionManager.Instance.GetMissionController(airshipType)?.OnAreaChanged();
        Cloud.Provider.Storage.Save();
    }

    /// <summary>If the chosen world was only lent, the rides from the star ship lead to the one before again.</summary>
    public void LeaveTheClosedWorld()
    {
        if (ZooAirshipUpgradeManager.Instance.IsAreaUnlocked((Area)selectedWorldSpace.Value)) return;
        var open = WorldList.FindAll(static world => FliesTo(ZooAirshipType.SPACE, world.area) && ZooAirshipUpgradeManager.Instance.IsAreaUnlocked(world.area));
        SetSelectedWorld(ZooAirshipType.SPACE, open.Find(world => $"{world.area}" == ownWorldSpace.Value) ?? open.FirstOrDefault());
    }

    /// <summary>The world of the next ride. A fight with a boss and a festival's own map have their own.</summary>
    public WorldMeta? GetWorldToLoad(ZooAirshipType airshipType, ActiveWorldState state)
    {
        if (state == ActiveWorldState.Special_Boss)
            return GetWorldMetaByArea(SpecialBossManager.Instance is { bossMissionActivated: true } visitor ? visitor.bossMissionWorld
                : BossMissionManager.Instance.bossMissionWorld);
        return ThemeManager.Instance.ZoneConfig is { } festival ? festival.targetWorld : GetSelectedWorld(airshipType);
    }

    public bool IsFullyUpgraded(Area area) =>
        GetWorldMetaByArea(area)?.worldAnimalMeta is { } animals && Array.TrueForAll(animals.animalsMeta, ZooManager.Instance.IsGenusMaxLevel);
}
