namespace Trovano;

/// <summary>
/// Everything that is in the game's scene from the start: the world, the HUD, and the managers that belong to them. Each object is made by
/// the template "Scene/..." of its name, or else gets the component of that name.
/// </summary>
static class GameScene
{
    static readonly string[] objects =
    [
        // Time, money and settings come first, because nearly all others need them.
        "EventTimer", "TimeManager", "SettingsManager", "ColorPalette", "EconomyManager", "EnergyManager", "StatsManager",
        "AutoTuneManager", "TextureQualityManager", "AssetBundleManager", "AudioGlobal", "HintManager",

        "GM", "UI", "TutorialController", "CutsceneManager",

        "WorldManager", "AnimalManager", "WorldLightController", "CameraController", "CameraTarget", "CameraTargetZoo",
        "GlobalParticleSystem", "CoinEffectsManager", "ChunkMeshCombiner", "LevelSpawner", "AnimalSpawner", "AnimalCaptureController", "OxygenManager",
        "UpgradeManager", "Player", "PlayerCustomizer", "PlayerProximity", "HopManager",

        "ZooManager", "ZooAirshipUpgradeManager", "ZooAirshipManager", "VisitorPathManager", "AirshipCoinSpawner",
        "TraderManager", "TraderManagerChina", "AOTDManager",
        "BreedingManager", "BreedingManagerUI", "ParkManager", "HatManager", "BuffManager", "BoostedRunManager", "DailyEventManager",

        "npsManager", "MissionBuilder", "MissionManager", "MissionOfferBars", "SecretAnimalMissions", "BossMissionManager", "WeeklyEventManager",
        "AdManager", "ShareManager", "ChinaShareUIManager", "SpecialOfferManager", "CascadingOfferManager", "NewUserManager", "NewUserGiftManager",
        "NewUserZooExpansionGiftManager", "BoostSmallExpansionGiftManager", "BoostMediumGiftManager", "NewUserZooExpansionGiftPanelUI_2",

        // Starts all the rest, so it must be the last.
        "StartScreenManager",
    ];

    [Template("Scenes/GameScene")]
    static GameObject Build() => new GameObject("GameScene").With([.. Parts().OfType<GameObject>()]);

    /// <summary>All objects of the scene, made one by one. Null stands for a step that only prepares something for the next object.</summary>
    public static IEnumerable<GameObject?> Parts()
    {
        foreach (string name in objects)
        {
            if (name == "UI")
                foreach (string _ in Hud.MakeScreens()) yield return null;
            if (Resources.Build("Scene/" + name) is { } o) yield return o;
            else Log.Error($"Nothing is known about \"{name}\" of the scene");
        }
    }
}
