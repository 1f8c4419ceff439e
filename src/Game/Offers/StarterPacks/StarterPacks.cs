namespace Trovano;

// The four packs. Each has its class, because the publisher opens and pushes it by itself.

public sealed class NewUserZooExpansionGiftManager() : StarterPack<NewUserZooExpansionGiftManager>(new(
    "ZooPack", "iap_expansion_pack1", OnlineParameConstants.NEW_USER_EXPANSION_GIFT, ("NewUserGiftExpansionManager", "Expansion"), "hammer", ["iap_pile_coins", "badgex200", "diamondx150"]));

public sealed class NewUserZooExpansionGiftPanelUI_2() : StarterPack<NewUserZooExpansionGiftPanelUI_2>(new(
    "DinoPack", "iap_expansion_pack2", OnlineParameConstants.NEW_USER_EXPANSION_GIFT, ("NewUserGiftExpansionManager_2", "Expansion_2"), "crown", ["badgex330", "diamondx300", "zebra5"]));

public sealed class BoostSmallExpansionGiftManager() : StarterPack<BoostSmallExpansionGiftManager>(new(
    "BoostPack", "iap_boost_smallpack", OnlineParameConstants.BOOST_SMALL_EXPANSION_GIFT, ("BoostSmallGiftExpansionManager", "Boost"), "stopwatch", ["iap_few_coins"], Boosts: 5));

public sealed class BoostMediumGiftManager() : StarterPack<BoostMediumGiftManager>(new(
    "BigBoostPack", "iap_boost_mediumpack", OnlineParameConstants.BOOST_MEDIUM_EXPANSION_GIFT, ("BoostMediumGiftExpansionManager", "Boost_Medium"), "shield", ["iap_pile_coins"], Boosts: 10));
