namespace Trovano;

public static class SwrvePreloadKey
{
    public const string ANIMAL_ID = "Animal_Id";
    public const string AREA_TYPE = "Area_Type";
    public const string AREA_ID = "Area_ID";
    public const string VIRTUAL_CURRENCY_GET_SOURCE = "Coin_Get_Source";
    public const string VIRTUAL_CURRENCY_GET_COUNT = "Coin_Get_Count";
    public const string VIRTUAL_CURRENCY_COST_COUNT = "Coin_Cost_Count";
    public const string VIRTUAL_CURRENCY_COST_SOURCE = "Coin_Cost_Source";
    public const string VIRTUAL_CURRENCY_BUY_ENERGY_NAME = "Coin_Buy_Energy_Name";
    public const string USER_PROPERTY_UNLOCK_AREA_LEVEL = "User_Level";
    public const string LACK_OF_CURRENCY_NAME = "Label_Name";
    public const string LACK_OF_CURRENCY_RESUILT = "Event_Result";
    public const string IAP_BUY_TO_SHOP_ENTRANCE = "To_Shop_Entrance";
    public const string RELIVE_SECOND_EVENTS = "Relive_Second_Events";
    public const string SHOP_TAB_UI_SECOND_EVENTS = "Shop_Tab_Ui_Second_Events";
    public const string MISSION_ID = "Mission_Id";
    public const string SUBSCRIBE_KEY = "Subscribed_Num";
    public const string SUBSCRIBE_DISPLAY = "Subscribe_Display";
    public const string SUBSCRIBE_CLICK = "Subscribe_Click";
    public const string SECOND_EVENTS = "Second_Events";
    public const string OPEN_DEEPLINK = "Open_Deeplink";
    public const string UNLOCK_AREA_PLAY = "PlayAreaVideo";
    public const string UNLOCK_AREA_PLAYED = "area";
}

public static class SwrvePreloadValue
{
    public const string DISPLAY = "display";
    public const string CLICK = "click";
    public const string SUCCESS = "success";
    public const string DEFAULT_VALUE = "1";
    public const string DEFAULT_LABEL = "default";
}
