/*
 * Names the reports on the shop, subscriptions, map sales and purchases by player level.
 * ThinkingDataIapConstants mixes event names, keys, entrances and button names, and some of its
 * texts occur twice under different constants. UserBuyLevelIAPConstants has two events, the Level_
 * names for what was bought, and three names with the AF_ prefix. Many texts differ by only an
 * underscore or a word, so copy the constant and never retype its text.
 */
namespace Trovano;

public static class ThinkingDataIapConstants
{
    public const string IAP_SHOP = "iap_shop";
    public const string IAP_TABS = "iap_tabs";
    public const string IAP_PURCHASE = "iap_purchase";
    public const string IAP_TRADER = "iap_trader";
    public const string EVENT_IAP_SUBSCRIPTION = "iap_subscription";
    public const string EVENT_IAP_MAP_SALE = "iap_mapsale";
    public const string ENTRANCE = "entrance";
    /// <summary>
    /// Same text as DISPLAY further down, just as PURCHASE_CLICK equals CLICK. The event sent with
    /// it tells a tab from a purchase.
    /// </summary>
    public const string TAB_DISPLAY = "display";
    public const string PURCHASE_CLICK = "click";
    public const string PURCHASE_SUCCESS = "success";
    public const string PURCHASE_CURRENCY = "currency";
    public const string PURCHASE_REVENUE = "revenue";
    public const string PRRCHASE_ERROR = "purchase_error";
    public const string TRADER_ENTER = "enter";
    public const string CAPTURE_ENDANGERED_ANIMAL = "capture_endangered_animal";
    /// <summary>
    /// The text is only animal, while the event above carries the full capture_endangered_animal.
    /// </summary>
    public const string ENDANGERED_ANIMAL = "animal";
    public const string LION = "lion";
    public const string LAMB = "lamb";
    /// <summary>
    /// Written as one word here, but as lucky_lamb in the names for details and video, so one
    /// search doesn't find them all.
    /// </summary>
    public const string LUCKY_LAMB = "luckylamb";
    public const string MAP_PUSH = "map_push";
    public const string MAP_SHOW = "map_show";
    public const string MAP_BUY = "map_buy";
    public const string SUBSCRIBE_HOME_BTN_CLICK = "subscription_button";
    /// <summary>
    /// Differs from SUBSCRIPTIOM_LUCKY_LAMB by one underscore: subscription_luckylamb here,
    /// subscription_lucky_lamb there. They are two names, and swapping them moves the counts.
    /// </summary>
    public const string SUBSCRIBE_LUCKULAMB_DISPLAY = "subscription_luckylamb";
    public const string SUBSCRIBE_LION_DISPLAY = "subscription_legendarylion";
    public const string LUCKULAMB_DETAIL_BTN_CLICK = "lucky_lamb_details";
    public const string LION_DETAIL_BTN_CLICK = "legendary_lion_details";
    /// <summary>
    /// The text ends in dpush, not push, so search for it exactly.
    /// </summary>
    public const string LION_PUSH = "legendary_lion_dpush";
    public const string LION_VIDEO_BTN_CLICK = "legendary_lion_video";
    public const string LUCKULAMB_VIDEO_BTN_CLICK = "lucky_lamb_video";
    /// <summary>
    /// The four BUY_SUCCESS names record whether the purchase came from the video or the details,
    /// and whether it was the 3times kind.
    /// </summary>
    public const string VIDEO_BUY_SUCCESS = "video_buy_success";
    public const string VIDEO_3TIMES_BUY_SUCCESS = "video_3times_buy_success";
    public const string DETAILS_BUY_SUCCESS = "details_buy_success";
    public const string DETAILS_3TIMES_BUY_SUCCESS = "details_3times_buy_success";
    public const string MAIN_ADD_COIN = "add_coins";
    public const string MAIN_ADD_ENERGY = "add_energy";
    public const string LACK_COINS_NOTIFICATION = "lack_coins_notification";
    public const string LACK_ENERGY_NOTIFICATION = "lack_energy_notification";
    public const string SETTINGS_MENU = "settings_menu";
    public const string SHOP_MODEL_REGULAR_SHIP = "shop_model_regular_ship";
    public const string SHOP_MODEL_SPACE_SHIP = "shop_model_space_ship";
    public const string SALES_BUTTON = "sales_button";
    public const string ROCKET_BUTTOM = "rocket_button";
    public const string MAINSHOPBUTTON = "shop_button";
    public const string SUBSCRIPTIOM_LUCKY_LAMB = "subscription_lucky_lamb";
    public const string SUBSCRIPTIOM_LEGENDARY_LION = "subscription_legendary_lion";
    public const string SALE_PUSH = "sale_push";
    public const string CLICK = "click";
    public const string DISPLAY = "display";
    /// <summary>
    /// Ends in an underscore and, like VIDEO_CLICK, needs a name after it: lion would give
    /// desc_lion. Neither text contains the word click.
    /// </summary>
    public const string DESC_CLICK = "desc_";
    public const string VIDEO_CLICK = "video_";
    public const string IAP_PREVIEW = "iap_preview";
    public const string PREVIEW_IAP_NAME = "iap_name";
}

public static class UserBuyLevelIAPConstants
{
    /// <summary>
    /// The two events separate purchases of items from purchases of animals; the Level_ names below
    /// are the keys.
    /// </summary>
    public const string SWRVE_EVENT_PURCHASE_PROGRESS_LEVEL_IAP = "PurchaseProgressLevel_IAP";
    public const string SWRVE_EVENT_PURCHASE_PROGRESS_LEVEL_ANIMAL = "PurchaseProgressLevel_Animal";
    public const string CASH_COW = "Level_Cash_Cow";
    public const string MISSION_MULE = "Level_Mission_Mule";
    public const string REVIVE_BIRD = "Level_Revive_Bird";
    public const string ANIMAL = "Level_Animal";
    /// <summary>
    /// The coin amount follows Coin with no underscore, as in Level_Coin1000, although the
    /// constant's name has one.
    /// </summary>
    public const string COIN_1000 = "Level_Coin1000";
    public const string COIN_6000 = "Level_Coin6000";
    public const string COIN_15000 = "Level_Coin15000";
    public const string BUNDLE_SPECIAL_ANIMAL = "Level_Bundle_Special_Animal";
    public const string BUNDLE_NEW_USER = "Level_Bundle_New_User";
    public const string LUCKY_LAMB = "Level_Lucky_Lamb";
    public const string GOLD_FISH = "Level_Gold_Fish";
    public const string REMOVE_ALL_ADS = "Level_Remove_All_Ads";
    /// <summary>
    /// The AF_ names don't carry the Level_ prefix, so a filter on Level_ leaves them out.
    /// </summary>
    public const string APPFLYER_BUY_NEWER_BOUNDLE = "AF_Buy_Newer_Bundle";
    public const string APPFLYER_BUY_ANY_ANIMAL = "AF_Buy_Any_Animal";
    /// <summary>
    /// The text has an underscore between In and 48Hour that the constant's name lacks.
    /// </summary>
    public const string APPFLYER_FIRST_BUY_IAP_IN48HOUR = "AF_First_Buy_Iap_In_48Hour";
}
