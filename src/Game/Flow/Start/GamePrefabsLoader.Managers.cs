using static Engine.Waits;

namespace Trovano;

/// <summary>
/// The managers in the order in which they are made. Each may use those before it as soon as it is created. A new one is
/// a line here; without a template of its own it is an object that carries the class of its name.
/// </summary>
public static partial class GamePrefabsLoader
{
    static readonly string[] sdkManagers = ["GameAgeGateManager", "FirebaseSDKManager"];

    static readonly string[] baseManagers =
    [
        "FeatureDifferencesManager", "RewardManager", "OstrixDataManager", "AnalyticManager", "LoginManager",
        "UnlockAreaManager", "AchievementManager", "LeaderboardManager", "DecorationManager", "TryManager", "BadgeManager",
        "VipManager", "Payment/PaymentManager", "Payment/SubscribeManager", "PromotionIAPManager", "EpicAnimalManager",
        "ShopManager", "ABTestManager", "GameNotificationManager",
    ];

    static readonly string[] firstFeatures =
    [
        "UIControllerManager", "GamePauseManager", "RateManager", "RecordVideoManager", "PushMessage", "DialogManager",
        "UpdateNoticeManager", "ShipUpgradeTermReplaceManager", "LiveOpsManager",
    ];

    static readonly string[] features =
    [
        "ThemeManager", "EvolutionManager", "MapDiscountManager", "LuckyDrawManager", "NewUserDailyOfferManager",
        "SpecialBossManager", "EventEnds", "SpecialEventManager", "RechargeGiftManager", "CustomPackageManager", "MediumEventsManager",
        "DailyCheckInManager", "DailyGiftManager", "GrowthFundManager", "SpecialSaleController", "ActivityCollectionManager",
        "PVP/PVPManager", "EventMissionManager",
        "ChessboardManager", "BoostEventManager", "DailyMissionManager",
    ];

    static readonly string[] lastFeatures =
    [
        "PushManager", "ArcadeManager", "TabooManager", "China/PaymentManagerChina", "China/AdToIAPManager", "China/GiftManager", "China/UnlockMapManager", "China/ChinaUIManager",
        "China/ChannelLoginManager", "LassoManager", "SocialMediaManager",
    ];

    /// <summary>Those that speak to the publisher. They outlive the splash.</summary>
    public static void LoadNativeSDKManagerPrefabs()
    {
        // Before anything else: the first frames already save, and then everybody would count as an old player.
        OstrixGameUtils.InitUserStatus();
        if (OstrixLocalization.IsChinaChannel()) LoginManager.Recall();
        Load(sdkManagers, null);
        _ = OstrixSDKManager.Instance;
        _ = AntiAddictionManager.Instance;
    }

    public static void LoadBaseManagerPrefabs(GameObject? parent)
    {
        // The scene of the game can be opened without the splash.
        if (SceneSearch.First<OstrixSDKManager>() is null) LoadNativeSDKManagerPrefabs();
        Load(baseManagers, GetPrefabParent(parent));
    }

    public static Steps LoadAllManagerPrefabs(GameObject? parent)
    {
        parent = GetPrefabParent(parent);
        yield return FrameEnd;
        Load(firstFeatures, parent);
        yield return FrameEnd;
        Load(features, parent);
        yield return NextFrame;
        Load(lastFeatures, parent);
    }

    static void Load(string[] names, GameObject? parent)
    {
        foreach (string name in names) LoadManagerPrefabs(name, parent);
    }
}
