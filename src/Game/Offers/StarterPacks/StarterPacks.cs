/*
 * Supplies the fixed values of each starter pack as a plan, while the generic base class does the
 * offering, timing and giving. The saved names in a plan must stay as they are, or a buyer's
 * purchase would no longer be found.
 */
namespace Trovano;

// The four starter packs. Each has a class of its own, because the publisher opens each of them separately.

public sealed class NewUserZooExpansionGiftManager()
    : StarterPack<NewUserZooExpansionGiftManager>(new("ZooPack", "iap_expansion_pack1", OnlineParameConstants.NEW_USER_EXPANSION_GIFT,
        "hammer", "NewUserGiftExpansionManager", ("NewUserTimeStart_Expansion", "NewUserTimeToShow_Expansion")));

/// <summary>
/// Shares its key with the first pack, so only the suffix keeps their purchases apart: this one is
/// saved under "NewUserGiftExpansionManager_isPurchased_2".
/// </summary>
public sealed class NewUserZooExpansionGiftPanelUI_2()
    : StarterPack<NewUserZooExpansionGiftPanelUI_2>(new("DinoPack", "iap_expansion_pack2", OnlineParameConstants.NEW_USER_EXPANSION_GIFT,
        "crown", "NewUserGiftExpansionManager", ("NewUserTimeToStart_key", "NewUserTimeToShow_Expansion"), "_2"));

public sealed class BoostSmallExpansionGiftManager()
    : StarterPack<BoostSmallExpansionGiftManager>(new("BoostPack", "iap_boost_smallpack", OnlineParameConstants.BOOST_SMALL_EXPANSION_GIFT,
        "stopwatch", "BoostSmallGiftExpansionManager", ("NewUserTimeStart_Boost", "NewUserTimeToShow_Boost")));

/// <summary>
/// Needs no suffix, because its key and both time names differ from those of the small pack.
/// </summary>
public sealed class BoostMediumGiftManager()
    : StarterPack<BoostMediumGiftManager>(new("BigBoostPack", "iap_boost_mediumpack", OnlineParameConstants.BOOST_MEDIUM_EXPANSION_GIFT,
        "shield", "BoostMediumGiftExpansionManager", ("NewUserTimeStart_Boost_Medium", "NewUserTimeToShow_Boost_Medium")));
