/*
 * Supplies property names and common property values for analytics events of several features,
 * among them purchases, areas, coins, adverts and subscriptions. SwrvePreloadKey holds the names,
 * together with some action words such as Enter and Show, and SwrvePreloadValue holds general
 * outcomes such as click or success. Both are plain constants without state, so nothing here
 * checks that a key is paired with a fitting value.
 */
namespace Trovano;

public static class SwrvePreloadKey
{
    public const string PURCHASE_ID = "PurchaseId";
    public const string ANIMAL_ID = "Animal_Id";
    public const string ANIMAL_TYPE = "Animal_Type";
    public const string AREA_TYPE = "Area_Type";
    /// <summary>
    /// Ends in "ID" where ANIMAL_ID and MISSION_ID end in "Id"; an exact comparison tells the two
    /// spellings apart, so use the constant and do not type the key by hand.
    /// </summary>
    public const string AREA_ID = "Area_ID";
    public const string SWITCH_SPACE = "Switch_Space";
    public const string SPECIAL_EVENT_ENTER = "Enter";
    public const string SPECIAL_EVENT_BUY = "Purchase";
    public const string SPECIAL_EVENT_COLLECT = "Collect";
    public const string SPECIAL_EVENT_TYPE = "Event_Type";
    /// <summary>
    /// HomeAnalyticConstants.SWRVE_EVENT_LEVEL has the same text, "Level". The constants are
    /// independent, so changing one leaves the other as it was.
    /// </summary>
    public const string PURCHASE_PROGRESS_BUY_LEVEL = "Level";
    public const string PURCHASE_PROGRESS_IAP_NAME = "Iap_Name";
    public const string VIRTUAL_CURRENCY_GET_SOURCE = "Coin_Get_Source";
    public const string VIRTUAL_CURRENCY_GET_COUNT = "Coin_Get_Count";
    public const string VIRTUAL_CURRENCY_COST_COUNT = "Coin_Cost_Count";
    public const string VIRTUAL_CURRENCY_COST_SOURCE = "Coin_Cost_Source";
    public const string VIRTUAL_CURRENCY_BUY_ENERGY_NAME = "Coin_Buy_Energy_Name";
    public const string USER_PROPERTY_UNLOCK_AREA_LEVEL = "User_Level";
    public const string USER_PROPERTY_UNLOCK_AREA_NUM = "User_UnlockAreaNum";
    public const string LACK_OF_CURRENCY_NAME = "Label_Name";
    public const string LACK_OF_CURRENCY_RESUILT = "Event_Result";
    public const string IAP_TRADER_SECOND_EVENTS = "Trader_Second_Events";
    public const string IAP_BUY_SECOND_EVENTS = "Buy_Second_Events";
    public const string IAP_BUY_TO_SHOP_ENTRANCE = "To_Shop_Entrance";
    public const string ADVERT_VISIT_DOUBLE_SECOND_EVENTS = "Visit_Double_Second_Events";
    public const string REFRESH_MISSION_SECOND_EVENTS = "Refresh_Mission_Second_Events";
    public const string GENERATE_DOUBLE_COIN_SECOND_EVENTS = "Generate_Double_Coin_Second_Events";
    public const string CHANGED_MISSION_SECOND_EVENTS = "Changed_Mission_Second_Events";
    public const string RELIVE_SECOND_EVENTS = "Relive_Second_Events";
    public const string LUCKY_DRAW_GET_BUFF = "Lucky_Draw_Get_Buff";
    public const string ALL_AD = "all_ad";
    public const string SHOP_TAB_UI_SECOND_EVENTS = "Shop_Tab_Ui_Second_Events";
    public const string MISSION_ID = "Mission_Id";
    public const string LIVEOPS_REQUEST = "Request_Event";
    public const string SUBSCRIBE_KEY = "Subscribed_Num";
    public const string SUBSCRIBE_DISPLAY = "Subscribe_Display";
    public const string SUBSCRIBE_CLICK = "Subscribe_Click";
    public const string SECOND_EVENTS = "Second_Events";
    public const string OPEN_DEEPLINK = "Open_Deeplink";
    /// <summary>
    /// One letter apart from UNLOCK_AREA_PLAYED below, but the texts are unrelated: "PlayAreaVideo"
    /// here and "area" there.
    /// </summary>
    public const string UNLOCK_AREA_PLAY = "PlayAreaVideo";
    public const string FREE_COIN_SHOW = "Show";
    public const string FREE_COIN_OPEN = "Open";
    public const string FREE_COIN_REWARD = "Reward";
    public const string UNLOCK_AREA_PLAYED = "area";
}

public static class SwrvePreloadValue
{
    public const string DISPLAY = "display";
    public const string CLICK = "click";
    public const string SUCCESS = "success";
    /// <summary>
    /// A string and not a number, so it fits where the other values of this class are accepted.
    /// </summary>
    public const string DEFAULT_VALUE = "1";
    public const string DEFAULT_LABEL = "default";
    public const string FAILED = "failed";
}
