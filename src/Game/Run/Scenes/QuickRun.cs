namespace Trovano;

/// <summary>Begins a ride as soon as the game is up, without airship and cannon. Scenes and tests use it to get onto the track quickly.</summary>
public sealed class QuickRun : Component
{
    public Area area = Area.Savannah;

    /// <summary>Metres by which the ride begins ahead of the start, as with powder in the cannon.</summary>
    public float headStart;

    /// <summary>The animal to set out on, as if it had been caught and chosen in the zoo.</summary>
    public string? steedId;

    /// <summary>When set, only this drawn piece is laid after the first one.</summary>
    public string? onlyPiece;

    /// <summary>The festival theme to decorate the track with.</summary>
    public string? theme;

    /// <summary>The number of the boss mission to ride, or -1 for an ordinary ride.</summary>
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
        yield return All(LevelSpawner.Instance.LoadWorld(ZooAirshipType.REGULAR,
            boss >= 0 ? ActiveWorldState.Special_Boss : ActiveWorldState.Normal, retry: false));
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

    /// <summary>Opens every animal and every piece of track of a world, whatever the level of the airship.</summary>
    internal static void OpenAll(Area area)
    {
        var worlds = WorldManager.Instance;
        worlds.GetWorldMetaByArea(area)!.shipLevelUpgrades =
            [new() { includedLevelChunksPerZone = [99, 99, 99, 99], includedAnimals = GenusName.All }];
        // The first airship can then fly to this world.
        var order = ZooAirshipUpgradeManager.Instance.upgradeControllers[0].areaUnlockOrder;
        if (!order.Contains(area)) order.Add(area);
        worlds.SetSelectedWorld(ZooAirshipType.REGULAR, worlds.GetWorldMetaByArea(area));
    }
}
