using static Engine.Waits;

namespace Trovano;

/// <summary>
/// The managers in the order in which they are made. Each may use those before it as soon as it is created. To add a manager, add its name
/// here; without a template of its own it becomes an object with the component of that name.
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
        "PushManager", "ArcadeManager", "TabooManager", "China/PaymentManagerChina",
        "China/AdToIAPManager", "China/GiftManager", "China/UnlockMapManager", "China/ChinaUIManager",
        "China/ChannelLoginManager", "LassoManager", "SocialMediaManager",
    ];

    /// <summary>The managers that talk to the publisher. They are made with the splash screen and stay when the game's scene opens.</summary>
    public static void LoadNativeSDKManagerPrefabs()
    {
        // Must come first: the first frames already save something, and after that every player would count as an old one.
        OstrixGameUtils.InitUserStatus();
        if (OstrixLocalization.IsChinaChannel()) LoginManager.Recall();
        Load(sdkManagers, null);
        _ = OstrixSDKManager.Instance;
        _ = AntiAddictionManager.Instance;
    }

    public static void LoadBaseManagerPrefabs(GameObject? parent)
    {
        // In tests the game's scene is opened without the splash screen.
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
