/*
 * Gathers the analytics texts for spending and earning: shop visits and purchases, coin gains and
 * costs, dialogs about missing coins, epic animals and diamonds. The classes hold constants and do
 * not refer to each other. In several of them the prefix tells the role of a text: EVENT for the
 * event, PK for a property's key, PV for its value and LABEL for a label. Some texts occur in more
 * than one class or under two names, so a text alone does not identify the constant it came from.
 */
namespace Trovano;

public static class ShopEventConstants
{
    public const string SWRVE_EVENT_IAP_BUY = "IAP_Buy";
    public const string SWRVE_EVENT_IAP_REWARD = "IAP_Reward";
    public const string EVENT_SHOP_CLICK = "Shop_Click";
    public const string LABEL_CLICK_MAIN = "Main";
    public const string LABEL_CLICK_MENU = "Menu";
    public const string LABEL_CLICK_LACK_COIN = "Lackcoin";
    public const string LABEL_CLICK_KT_DEEPLINK = "KT";
    public const string LABEL_CLICK_BUILDING = "Building";
    /// <summary>
    /// Same text as HomeAnalyticConstants.LACK_NOENERGY_PLAY_CLICK, here as the label of a shop
    /// click; a change to one does not reach the other.
    /// </summary>
    public const string LABEL_CLICK_LACK_ENERGY = "Lack_Energy_Play";
    public const string LABEL_CLICK_OTHER_SALE = "SaleButton";
    public const string EVENT_SHOP_BUY_IAP_REQUEST = "Shop_Buy_Request";
    public const string EVENT_SHOP_BUY_IAP_SUCCESS = "Shop_Buy_Success";
    public const string EVENT_SHOP_BUY_ALL_EVENTS = "Shop_Buy_All_Events";
    public const string EVENT_SHOP_TAB_SHOW = "Shop_Tab_Show";
    public const string EVENT_SHOP_OFFER_PACKS_SHOW = "Shop_Offer_Packs_Show";
    public const string SWRVE_EVENT_SHOP_TAB_UI_DISPLAY = "Shop_UiTabDisplay";
    public const string APPFLYER_PUSH_ENTER_SHOP = "AF_Ktplay_Push_Enter_Shop";
    public const string APPFLYER_CLICK_ENTER_SHOP = "AF_Click_Enter_Shop";
    /// <summary>
    /// Separate from EVENT_IAP_SUBSCRIBE, which has the same text without "AF_". The prefix keeps
    /// the two names distinct.
    /// </summary>
    public const string APPFLYER_IAP_SUBSCRIBE = "AF_IAP_Subscribe";
    public const string EVENT_IAP_SUBSCRIBE = "IAP_Subscribe";
    public const string EVENT_FREE_REWARD_GOODS = "Free_Reward_Goods";
}

public static class WillToPayEventConstants
{
    public const string SWRVE_EVENT_LACK_OF_CURRENCY = "WillToPay_Lack_Of_Currency";
    public const string LABEL_LACK_OF_COIN = "Lack_Of_Coin";
    public const string LABEL_LACK_OF_ENERGY = "Lack_Of_Energy";
    public const string CLICK_TO_SHOP = "Click_To_Shop";
    public const string CLICK_CANCEL = "Click_Cancel";
}

public static class VirtualCurrencyEventConstants
{
    public const string SWRVE_EVENT_VIRTUAL_CURRENCY_GET = "VirtualCurrency_Get";
    public const string SWRVE_EVENT_VIRTUAL_CURRENCY_COST = "VirtualCurrency_Cost";
    public const string SWRVE_EVENT_VIRTUAL_CURRENCY_BUY_ENERGY = "VirtualCurrency_Buy_Energy";
    public const string LABEL_COIN_BREEDING_COST = "Coin_Breeding_Cost";
    /// <summary>
    /// An open prefix, unlike the complete label above it: appending 5 gives Coin_Buy_Energy_5.
    /// Avoid the suffix "Name", since that would produce
    /// SwrvePreloadKey.VIRTUAL_CURRENCY_BUY_ENERGY_NAME.
    /// </summary>
    public const string LABEL_COIN_BUY_ENERGY = "Coin_Buy_Energy_";
}

public static class GameCoinRewardAnalyticConstants
{
    /// <summary>
    /// The reward sources from here to ENDRUNAD_DOUBLECOIN are written with spaces, while the
    /// INCOME texts use underscores. A rule that turns one form into the other would produce names
    /// that match none of the constants.
    /// </summary>
    public const string KTPLAY_REWARD = "KTPlay Reward";
    public const string MAP_PICK = "Map Pick";
    public const string ANIMAL_SPAWN = "Animal Spawn";
    public const string MISSION_REWARD = "Mission Reward";
    public const string OPEN_BUSINESS = "Open Business";
    public const string ENDRUNAD_DOUBLECOIN = "EndRun AD DoubleCoin";
    public const string INCOME_OPEN_BUSINESS = "Income_Openbusiness";
    public const string INCOME_RUN = "Income_Run";
    public const string INCOME_MISSION = "Income_Mission";
    public const string INCOME_PICK = "Income_Pick";
    /// <summary>
    /// Ends in an underscore, so a suffix completes it; the other INCOME texts are complete as they
    /// stand.
    /// </summary>
    public const string INCOME_ALL = "Income_All_";
    public const string INCOME_DOUBLE_COIN = "Income_DoubleCoin";
}

public static class GameDialogAnalyticConstants
{
    public const string LACK_GAMECOINS_GAMEDIALOG_SHOW = "LACK_GAMECOINS_GAMEDIALOG_SHOW";
    public const string LACK_GAMECOINS_GAMEDIALOG_CONFIRM = "LACK_GAMECOINS_GAMEDIALOG_CONFIRM";
    public const string LACK_GAMECOINS_GAMEDIALOG_CANCEL = "LACK_GAMECOINS_GAMEDIALOG_CANCEL";
}

public static class EventEpicAnimal
{
    public const string EVENT_ID = "epic_animal";
    /// <summary>
    /// ClanAnalyConstants has a constant of the same name with the text "guild". Keep the class
    /// name in front when using either, since a static import of both classes would make the bare
    /// name ambiguous.
    /// </summary>
    public const string Event_KEY_GUILD = "get_epic_animal";
    public const string Event_CASH_COW = "cash_cow";
    public const string Event_MISSION_MULE = "mission_mule";
    public const string Event_REVIVE_RAVEN = "revive_raven";
    public const string Event_LUCKY_LAMB = "lucky_lamb";
    public const string Event_GOLDFISH = "goldfish";
}

public static class ThinkingDataEpicCatDogConstants
{
    public const string EVENT_CATDOG = "catdog";
    public const string PK_CAT_DOG_CLICK = "catdog_button";
    public const string PK_SHOP_GO_CLICK = "shop_go";
    /// <summary>
    /// Covers the pair, whereas PK_CAT_BUY_CLICK and PK_DOG_BUY_CLICK below have a key for each
    /// animal. The three texts are distinct, so a total has to add them up.
    /// </summary>
    public const string PK_CAT_DOG_BUY_CLICK = "catdog_buy";
    public const string PK_CAT_BUY_CLICK = "cat_buy";
    public const string PK_DOG_BUY_CLICK = "dog_buy";
    public const string PV_DISPLAY = "display";
    public const string PV_CLICK = "click";
    public const string PV_SUCCESS = "success";
}

public static class ThinkingDataDiamondConstants
{
    public const string EVENT_DIAMOND = "diamond";
    public const string PK_BUY_PAGE = "buy_page";
    public const string PK_OBTAIN = "obtain";
    public const string PK_SPEND = "spend";
    public const string PK_SPEND_LOCATION = "spend_location";
    public const string PV_FEEDING = "feeding";
    public const string PV_ADD_CAP = "add_cap";
    /// <summary>
    /// The amounts are text because they serve as property values; parse them before calculating or
    /// sorting by size.
    /// </summary>
    public const string PV_150 = "150";
    public const string PV_300 = "300";
    public const string PV_700 = "700";
    /// <summary>
    /// Equal to PV_ADD_CAP above, so the two cannot both be case labels of one switch, and as keys
    /// of one dictionary they would collide. The key sent along has to tell which of them was
    /// meant.
    /// </summary>
    public const string PV_SL_ADD_CAP = "add_cap";
    public const string PV_SHOVEL = "shovel";
    public const string PV_WATER = "water";
    public const string PV_FOOD = "food";
}
