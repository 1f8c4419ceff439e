namespace Trovano;

public static class HomeAnalyticConstants
{
    public const string OPEN_BUSINESS_CLICK = "Home_Open_Business_Click";
    public const string LACK_ENERGY_BUTTON_SHOW = "Lack_Energy_Button_Show";
    public const string SWRVE_EVENT_GAMECOUNT = "GameCount";
    public const string SWRVE_EVENT_LEVEL = "Level";
}

public static class UserHabitsAnalyticConstants
{
    public const string CHANGE_TO_RELEASE = "UserHabits_Change_To_Release";
    public const string CHANGE_TO_FLINCK = "UserHabits_Change_To_Flinck";
    public const string USUR_UPDATE_TIME = "Habit_Upgrade_Time";
    public const string SCHEDULE_UI = "Social_Schedule_Ui";
    public const string SCHEDULE_SHAREBTN = "Social_Schedule_ShareBtn";
    public const string SCHEDULE_SUCCESS = "Social_Schedule_Success";
}

public static class FavourAnalyticConstants
{
    public const string HABIT_DONT_UPGRADE = "Habit_dont_Upgrade";
}

public static class TraderEventConstants
{
    public const string EVENT_ANIMAL_VERIANT_META = "zoo_trasfer_in";
    public const string PK_ANIMAL = "animal";
    public const string EVENT_TRADER_CLICK = "zoo_trasfer_click";
    public const string EVENT_TRADER_BUY_IAP_REQUEST = "Trader_Buy_Request";
    public const string EVENT_TRADER_BUY_IAP_SUCCESS = "Trader_Buy_Success";
    public const string APPFLYER_UNLOCK_TRADER = "AF_Unlock_Trader";
}

public static class HatAnalyticConstants
{
    public const string HAT_MAIN_IN = "Hat_main_in";
    public const string HAT_MAIN_SELECT = "Hat_main_select";
    public const string HAT_ZOO_CHECK = "Hat_zoo_check";
    public const string HAT_UNLOCK_SHOW = "Hat_unlock_show";
    public const string HAT_UNLOCK_EQUIP = "Hat_unlock_equip";
    public const string APPFLYER_OPEN_HAT_UI = "AF_Open_Hat_Ui";
}

public static class ReceiveAnimalConstants
{
    public const string EVENT_RECEIVE_ANIMALS = "receive_animals";
    public const string RECEIVE_ANIMALS_GET = "get_animals";
}

public static class ThinkingDataOpenBusinessConstants
{
    public const string EVENT_OPEN_BUSINESS = "Zoo_tour_count";
    public const string PK_TOTAL_COUNT = "count";
}

public static class ThinkingDataDecorationConstants
{
    public const string EVENT_ORNAMENT = "ornament";
    public const string PK_TO_REPLACE = "to_replace";
    public const string PK_TO_EXCHANGE = "to_exchange";
}

public static class ThinkingDataEvolutionConstants
{
    public const string EVENT_PETTING = "petting";
    public const string PK_FIRST_OPEN = "first_open";
    public const string PK_ADD_CAP = "add_cap";
    public const string PK_FEEDING = "Feeding";
    public const string PK_EVOLUTION = "evolution";
    public const string PV_OPEN = "open";
    public const string PV_CLICK = "click";
    public const string PV_BUY = "buy";
    public const string PV_SHOVEL = "shovel";
    public const string PV_WATER = "water";
    public const string PV_FOOD = "food";
    public const string PV_EGG = "_egg";
}
