namespace Trovano;

/// <summary>
/// All that stands in the game from the beginning: the world, the HUD, and the managers that are part of them. An object
/// gets its content from a template "Scene/..." of its own name, or is found by its class.
/// </summary>
static class GameScene
{
    static readonly string[] objects =
    [
        // Time, money and settings come first, because nearly everyone asks for them.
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

        // Brings all the rest up, so everything above has to be there.
        "StartScreenManager",
    ];

    [Template("Scenes/GameScene")]
    static GameObject Build() => new GameObject("GameScene").With([.. Parts().OfType<GameObject>()]);

    /// <summary>None for a step that only makes something ready for the next part.</summary>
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
