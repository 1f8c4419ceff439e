/*
 * Names the analytics events of the zoo and its screens: the home screen, habitats, the animal
 * trader, hats, opening for business, decorations and petting. The older-style classes are flat
 * lists of complete event names, while those starting with ThinkingData set one event and list the
 * PK keys and PV values that refine it. Nothing is computed here; a few texts are fragments that
 * the caller has to complete. Letter case varies between the texts, so compare and filter with the
 * constants themselves.
 */
namespace Trovano;

public static class HomeAnalyticConstants
{
    public const string OPEN_BUSINESS_CLICK = "Home_Open_Business_Click";
    public const string LEVEL_ICON_CLICK = "Home_Level_Icon_Click";
    public const string MISSION_BUTTON_CLICK = "Home_Mission_Btn_Click";
    public const string USE_BIG_GUN_CLICK = "Home_Use_Big_Gun_Click";
    public const string SHOP_BUY_CASHCOW = "Shop_Buy_CashCow";
    /// <summary>
    /// This and the next text lack the "Home_" of the entries above, so a filter on that prefix
    /// does not cover the whole class.
    /// </summary>
    public const string JURASSIC_BUTTON_ENTER_CLICK = "Jurassic_Button_Enter_Click";
    public const string JURASSIC_BUTTON_BACK_CLICK = "Jurassic_Button_Back_Click";
    public const string ENERGY_SHOP_BUTTON_CLICK = "Enery_Shop_Button_Click";
    /// <summary>
    /// A prefix and not a finished name: with 2 appended it gives Energy_Package_2.
    /// </summary>
    public const string ENERGY_PACKAGE_CLICK = "Energy_Package_";
    public const string LACK_ENERGY_BUTTON_SHOW = "Lack_Energy_Button_Show";
    public const string LACK_ENERGY_BUTTON_CLICK = "Lack_Energy_Button_Click";
    /// <summary>
    /// Shares its text with ShopEventConstants.LABEL_CLICK_LACK_ENERGY, so a search for
    /// "Lack_Energy_Play" finds both uses.
    /// </summary>
    public const string LACK_NOENERGY_PLAY_CLICK = "Lack_Energy_Play";
    public const string SWRVE_EVENT_GAMECOUNT = "GameCount";
    public const string SWRVE_EVENT_SPACESHIP = "SpaceShip";
    public const string SWRVE_EVENT_LEVEL = "Level";
}

public static class UserHabitsAnalyticConstants
{
    public const string CHANGE_TO_RELEASE = "UserHabits_Change_To_Release";
    public const string CHANGE_TO_FLINCK = "UserHabits_Change_To_Flinck";
    public const string USUR_UPDATE_TIME = "Habit_Upgrade_Time";
    public const string ZOO_TRASFER_IDANIMAL = "zoo_trasfer_IDanimal";
    /// <summary>
    /// The three schedule texts begin with "Social_", as texts in SocialAnalyticConstants do, and
    /// are therefore grouped with those when data is sorted by prefix.
    /// </summary>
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
    public const string EVENT_TRADER_CLICK = "zoo_trasfer_click";
    /// <summary>
    /// Begins with "trasfer_" and not with "zoo_trasfer_" like the two above, so a prefix filter
    /// for those does not find it.
    /// </summary>
    public const string EVENT_TRADER_GOGET_CLICK = "trasfer_goget_click";
    /// <summary>
    /// Request and success are separate events, as with Shop_Buy_Request and Shop_Buy_Success in
    /// the shop. Comparing their counts shows how many requests did not lead to a reported success.
    /// </summary>
    public const string EVENT_TRADER_BUY_IAP_REQUEST = "Trader_Buy_Request";
    public const string EVENT_TRADER_BUY_IAP_SUCCESS = "Trader_Buy_Success";
    public const string APPFLYER_UNLOCK_TRADER = "AF_Unlock_Trader";
    public const string PK_ANIMAL = "animal";
}

public static class HatAnalyticConstants
{
    public const string HAT_MAIN_IN = "Hat_main_in";
    public const string HAT_MAIN_SELECT = "Hat_main_select";
    public const string HAT_ZOO_CHECK = "Hat_zoo_check";
    public const string HAT_UNLOCK_SHOW = "Hat_unlock_show";
    public const string HAT_UNLOCK_EQUIP = "Hat_unlock_equip";
    public const string HAT_UNLOCK_SHATE_BTN = "Hat_unlock_shareBtn";
    public const string HAT_UNLOCK_SHATE_CUCCESS = "Hat_unlock_share_success";
    public const string HAT_PUSH_FERROWICK_DOG = "push_ferrowick_dog";
    public const string HAT_PUSH_GORSEL_KNIGHT = "push_gorsel_knight";
    public const string HAT_PUSH_FERROWICK_BEAR = "push_ferrowick_bear";
    public const string HAT_CHILDRENDAY_IN = "Hat_ChildrenDay_In";
    /// <summary>
    /// From here to Hat_CHILDRENDAY_EXIT the identifiers start with Hat_ and not HAT_. The
    /// difference matters to the compiler, while the texts keep one form.
    /// </summary>
    public const string Hat_CHILDRENDAY_GET = "Hat_ChildrenDay_Get";
    public const string Hat_CHILDRENDAY_BACK = "Hat_ChildrenDay_Back";
    public const string Hat_CHILDRENDAY_EXIT = "Hat_ChildrenDay_Exit";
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
    /// <summary>
    /// The event's own name already ends in "count"; this is the separate key for the total, next
    /// to the one for videos.
    /// </summary>
    public const string PK_TOTAL_COUNT = "count";
    public const string PK_VIDEO_COUNT = "video_count";
}

public static class ThinkingDataDecorationConstants
{
    public const string EVENT_ORNAMENT = "ornament";
    public const string PK_GATE = "gate";
    public const string PK_STERN_CENTER = "stern_center";
    public const string PK_BOW = "bow";
    public const string PK_STERN_1 = "stern_1";
    public const string PK_STERN_2 = "stern_2";
    public const string PK_HABITAT = "habitat";
    /// <summary>
    /// Replacing and exchanging are two keys with their own texts, so neither includes the other's
    /// reports.
    /// </summary>
    public const string PK_TO_REPLACE = "to_replace";
    public const string PK_TO_EXCHANGE = "to_exchange";
}

public static class ThinkingDataEvolutionConstants
{
    public const string EVENT_PETTING = "petting";
    public const string PK_FIRST_OPEN = "first_open";
    public const string PK_ADD_CAP = "add_cap";
    /// <summary>
    /// Written with a capital F, while ThinkingDataDiamondConstants.PV_FEEDING is "feeding". An
    /// exact comparison treats them as different, so do not use one for the other.
    /// </summary>
    public const string PK_FEEDING = "Feeding";
    public const string PK_EVOLUTION = "evolution";
    public const string PV_OPEN = "open";
    public const string PV_CLICK = "click";
    public const string PV_BUY = "buy";
    public const string PV_SHOVEL = "shovel";
    public const string PV_WATER = "water";
    public const string PV_FOOD = "food";
    /// <summary>
    /// The leading underscore makes this an ending to put after another text: horse becomes
    /// horse_egg.
    /// </summary>
    public const string PV_EGG = "_egg";
}
