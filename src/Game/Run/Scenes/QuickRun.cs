namespace Trovano;

/// <summary>
/// Begins a run the short way, without airship and cannon, as soon as the game is up: for those who want to look at the
/// track or to test it.
/// </summary>
public sealed class QuickRun : Component
{
    public Area area = Area.Savannah;

    /// <summary>Metres ahead of the start, as the cannon's powder gives them.</summary>
    public float headStart;

    /// <summary>The animal to set out on, as if it had been caught and chosen in the zoo.</summary>
    public string? steedId;

    /// <summary>Lays no other drawn piece than this one after the first.</summary>
    public string? onlyPiece;

    /// <summary>The theme of a festival to be worn.</summary>
    public string? theme;

    /// <summary>The number of a boss to hunt.</summary>
    public int boss = -1;

    public bool IsRunning { get; private set; }

    public override void OnStart() => Run(Begin());

    Steps Begin()
    {
        yield return Until(static () => StartScreenManager.Instance.status == StartStatus.COMPLETE);
        ZooAirshipManager.Instance.UnloadAirship();
        OpenAll(area);
        if (theme is not null) ThemeManager.Instance.RegistTheme(Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{theme}WorldThemeConfig"), -1);
        if (steedId is not null) Choose(AnimalManager.Instance.GetAnimalVariant(steedId));
        if (boss >= 0) Hunt(boss);
        var rider = Player.Instance;
        (rider.cannonDist, rider.powderAdded) = (headStart, headStart > 0);
        yield return All(LevelSpawner.Instance.LoadWorld(ZooAirshipType.REGULAR, boss >= 0 ? ActiveWorldState.Special_Boss : ActiveWorldState.Normal, retry: false));
        if (onlyPiece is not null)
            foreach (var zone in LevelSpawner.Instance.currentWorld!.activeZones)
                if (zone.levelChunks.FirstOrDefault(chunk => chunk.Object.Name == onlyPiece) is { } chosen) zone.levelChunks = [chosen];
        GM.Instance.SetGameState(GameState.Game);
        rider.RestartPlayer(waitToStart: true);
        CameraTarget.Instance.SnapToState(CameraTargetState.leadPlayer);
        CameraController.Instance.anim?.SetTrigger("transitionToGame");
        CameraController.Instance.SetupLights(true);
        AnimalSpawner.Instance.InitialSpawnWave();
        yield return All(rider.StartRunLanding());
        IsRunning = true;
    }

    internal static void Choose(AnimalVariantMeta? steed)
    {
        ZooManager.Instance.AddIndividualAnimal(steed, animalName: "", constructEnclosure: false);
        ZooManager.Instance.SetStartingAnimal(steed, isRandom: false);
    }

    static void Hunt(int boss)
    {
        MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR)!.TrackMission(BossMissionManager.FirstId + boss, verifyMission: false);
        BossMissionManager.Instance.ActivateBossMission();
    }

    /// <summary>Every animal and every piece of track, however small the airship is.</summary>
    internal static void OpenAll(Area area)
    {
        var worlds = WorldManager.Instance;
        worlds.GetWorldMetaByArea(area)!.shipLevelUpgrades =
            [new() { includedLevelChunksPerZone = [99, 99, 99, 99], includedAnimals = GenusName.All }];
        // The first ship flies everywhere then.
        var order = ZooAirshipUpgradeManager.Instance.upgradeControllers[0].areaUnlockOrder;
        if (!order.Contains(area)) order.Add(area);
        worlds.SetSelectedWorld(ZooAirshipType.REGULAR, worlds.GetWorldMetaByArea(area));
    }
}
