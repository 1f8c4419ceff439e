/*
 * Names the steps by which a new player's progress is measured. ThinkingDataTutorialConstants and
 * ThinkingDataTutorialNewConstants describe two versions of the tutorial with largely the same
 * identifiers but different texts, and GuideAnalyticConstants is a further, independent list. In
 * the first two, TUTORIAL_COMPLETION and STEP are the general names and the rest are the
 * individual steps. The order of steps exists just as numbers inside the texts, so nothing here
 * enforces it. Choose one class for a whole playthrough, because mixing them would scatter its
 * steps over two numberings.
 */
namespace Trovano;

public static class ThinkingDataTutorialConstants
{
    public const string TUTORIAL_COMPLETION = "tutorial_completion";
    /// <summary>
    /// The new tutorial uses "new_step" here, so its steps stay separate by this text as well as by
    /// their own.
    /// </summary>
    public const string STEP = "step";
    /// <summary>
    /// The screens before character selection carry no number; counting starts at 1 with
    /// STEP_SHOW_SELECTION_UI.
    /// </summary>
    public const string STEP_SPLASH_SCREEN = "splash_screen";
    public const string STEP_DEV_LOGOS = "dev_logos";
    public const string STEP_AGE_POP_UP = "age_pop_up";
    public const string STEP_LOADING_SCREEN_1 = "loading_screen_1";
    public const string STEP_PRIVACY_POLICY_GREEMEN = "privacy_policy_pgreemen";
    public const string STEP_LOADING_SCREEN_2 = "loading_screen_2";
    public const string STEP_BLANK_SCREEN = "blank_screen";
    public const string STEP_STSRT_SCREEN_WITH_FARM = "start_screen_with_farm";
    /// <summary>
    /// Numbers are not padded with zeros, so sorting by text does not give the order of play:
    /// step_10 comes before step_2. Sort by the parsed number instead.
    /// </summary>
    public const string STEP_SHOW_SELECTION_UI = "step_1_show_character_selection_UI";
    /// <summary>
    /// The ending "_opt" marks a step outside the numbering. Numbers run on from 1 to 2 around it,
    /// so a player without this step has no gap in the count.
    /// </summary>
    public const string STEP_CLICK_TO_CHARACTER_OPT = "click_to_switch_character_opt";
    public const string STEP_SHOW_START_RUNING_UI = "step_2_show_start_running_ui";
    public const string STEP_CLICK_TO_START_RUNING = "step_3_click_to_start_running";
    public const string STEP_RELEASE_TO_JUMP = "step_4_release_to_jump";
    public const string STEP_CLICK_TO_CAPTURE_HORSE = "step_5_click_to_capture_horse";
    public const string STEP_FAILED_TO_CAPTURE_HORSE_OPT = "failed_to_capture_horse_opt";
    public const string STEP_HORSE_RELEASE_TO_JUMP = "step_6_horse_release_to_jump";
    public const string STEP_CLICK_TO_CAPTURE_BUFFALO = "step_7_click_to_capture_buffalo";
    public const string STEP_FAILED_TO_CAPTURE_BUFFALO = "failed_to_capture_buffalo_opt";
    public const string STEP_TAMED_BUFFALO = "step_8_tamed_buffalo";
    public const string STEP_FAILED_TO_TAMED_BUFFALO = "failed_to_tame_buffalo_opt";
    public const string STEP_DISPLAY_SCREENSHOT_UI = "step_9_display_screenshot_ui";
    public const string STEP_CLICK_TO_TAKE_SCREENSHOT = "step_10_click_to_take_screenshot";
    public const string STEP_CAPTURE_ZEBRA = "step_11_capture_zebra";
    /// <summary>
    /// Starts with "fail_" where the horse and buffalo failures start with "failed_". A filter on
    /// "failed_" finds those but misses this one.
    /// </summary>
    public const string STEP_FAILED_CAPTURE_ZEBRA = "fail_capture_zebra_opt";
    public const string STEP_GO_TO_ZOO = "step_12_go_to_zoo";
    public const string STEP_BUILD_HABITAT = "step_13_build_habitat";
    /// <summary>
    /// The sub-number 13_2 places a second habitat after step 13 while opening the gates stays step
    /// 14. Code that reads the number from the text has to expect this extra part.
    /// </summary>
    public const string STEP_BUILD_HABITAT_2 = "step_13_2_build_zebra_habitat";
    public const string STEP_OPEN_ZOO_GATES = "step_14_open_zoo_gates";
    public const string STEP_WATCH_AD_DOUBLE_COINS = "watch_ad_double_coins_opt";
    public const string STEP_UPGRADE_SHIP_LEVEL_2 = "step_15_upgrade_ship_level_2";
    /// <summary>
    /// The PVP, BADGE and FTUE texts from here on have no step number, so their sequence cannot be
    /// read from the data.
    /// </summary>
    public const string PVP_CLICK = "pvp_click";
    public const string PVP_ENTER_NAME = "pvp_enter_name";
    public const string PVP_PERSONALIZE = "pvp_personalize";
    public const string PVP_ANIMAL_SHOP = "pvp_animal_shop";
    public const string PVP_CHOOSE_ANIMAL = "pvp_choose_animal";
    public const string PVP_HAT_SHOP = "pvp_hat_shop";
    public const string PVP_CHOOSE_HAT = "pvp_choose_hat";
    public const string PVP_PERSONALIZE_CONFIRM = "pvp_personalize_confirm";
    public const string PVP_1ST_PLAY = "pvp_1st_play";
    public const string PVP_BACK_TO_ROOM = "pvp_back_to_room";
    public const string PVP_ACCOUNT_CLICK = "pvp_account_click";
    public const string PVP_CHOOSE_AVATAR = "pvp_choose_avatar";
    public const string PVP_FIRST_EXIT = "pvp_first_exit";
    public const string BADGE_CLICK = "badge_click";
    public const string BADGE_CHOOSE_DECORATION = "badge_choose_decoration";
    public const string BADGE_CONFIRM_DECORATION = "badge_confirm_decoration";
    public const string BADGE_OPEN_MAP = "badge_open_map";
    public const string FTUE_CAPTURE_ELEPHANT = "ftue_capture_elephant";
    public const string FTUE_TAME_ELEPHANT = "ftue_tame_elephant";
    public const string FTUE_SCREENSHOT_ELEPHANT = "ftue_screenshot_elephant";
    public const string FTUE_UPGRADE_BUFFALO_ENCLOSURE_1 = "ftue_upgrade_buffalo_enclosure_1";
    public const string FTUE_UPGRADE_BUFFALO_ENCLOSURE_2 = "ftue_upgrade_buffalo_enclosure_2";
    /// <summary>
    /// This text and the two after it are prefixes to be completed: with 3 appended, this one gives
    /// ftue_rv_3. Sent unchanged, it would not tell one occurrence from another.
    /// </summary>
    public const string STEP_FTUE_RV_ = "ftue_rv_";
    public const string STEP_FTUE_IV_ = "ftue_iv_";
    public const string STEP_OPEN_ZOO_ = "ftue_open_zoo_";
}

/// <summary>
/// All texts here begin with "new_", which keeps them apart from those of
/// ThinkingDataTutorialConstants even where the identifiers are equal. Up to step 10 a text is the
/// older one with that prefix, but from step 11 the numbers shift, so do not build these texts by
/// adding the prefix.
/// </summary>
public static class ThinkingDataTutorialNewConstants
{
    public const string TUTORIAL_COMPLETION = "new_tutorial_completion";
    public const string STEP = "new_step";
    public const string STEP_SHOW_SELECTION_UI = "new_step_1_show_character_selection_UI";
    public const string STEP_CLICK_TO_CHARACTER_OPT = "new_click_to_switch_character_opt";
    public const string STEP_SHOW_START_RUNING_UI = "new_step_2_show_start_running_ui";
    public const string STEP_CLICK_TO_START_RUNING = "new_step_3_click_to_start_running";
    public const string STEP_RELEASE_TO_JUMP = "new_step_4_release_to_jump";
    public const string STEP_CLICK_TO_CAPTURE_HORSE = "new_step_5_click_to_capture_horse";
    public const string STEP_FAILED_TO_CAPTURE_HORSE_OPT = "new_failed_to_capture_horse_opt";
    public const string STEP_HORSE_RELEASE_TO_JUMP = "new_step_6_horse_release_to_jump";
    public const string STEP_CLICK_TO_CAPTURE_BUFFALO = "new_step_7_click_to_capture_buffalo";
    public const string STEP_FAILED_TO_CAPTURE_BUFFALO = "new_failed_to_capture_buffalo_opt";
    public const string STEP_TAMED_BUFFALO = "new_step_8_tamed_buffalo";
    public const string STEP_FAILED_TO_TAMED_BUFFALO = "new_failed_to_tame_buffalo_opt";
    public const string STEP_DISPLAY_SCREENSHOT_UI = "new_step_9_display_screenshot_ui";
    public const string STEP_CLICK_TO_TAKE_SCREENSHOT = "new_step_10_click_to_take_screenshot";
    /// <summary>
    /// Has no counterpart in the older list and moves what follows up by one: capturing the zebra
    /// is step 11 there and step 12 here, going to the zoo 12 there and 13 here.
    /// </summary>
    public const string STEP_CONTINUE_GAME = "new_step_11_click_continue_game";
    public const string STEP_CAPTURE_ZEBRA = "new_step_12_capture_zebra";
    public const string STEP_FAILED_CAPTURE_ZEBRA = "new_fail_capture_zebra_opt";
    public const string STEP_GO_TO_ZOO = "new_step_13_go_to_zoo";
    public const string STEP_BUILD_HABITAT = "new_step_14_build_habitat";
    /// <summary>
    /// A second added step, which widens the shift to two: opening the gates is 14 in the older
    /// list and 16 here, and ship level 2 is 15 there and 17 here.
    /// </summary>
    public const string STEP_OPEN_ZOO_CLICK = "new_step_15_click_open";
    public const string STEP_OPEN_ZOO_GATES = "new_step_16_open_zoo_gates";
    public const string STEP_WATCH_AD_DOUBLE_COINS = "new_watch_ad_double_coins_opt";
    public const string STEP_UPGRADE_SHIP_LEVEL_2 = "new_step_17_upgrade_ship_level_2";
    /// <summary>
    /// The last numbered step; the older list ends its numbering at ship level 2.
    /// </summary>
    public const string STEP_UPGRADE_SHIP_LEVEL_3 = "new_step_18_upgrade_ship_level_3";
}

public static class GuideAnalyticConstants
{
    public const string GAME_GUIDE = "Guide";
    public const string RANDOMIZE_BUTTON_SHOW = "Guide_Randomize_Button_Show";
    public const string RANDOMIZE_BUTTON_CLICK = "Guide_Randomize_Button_Click";
    public const string DONE_BUTTON_CLICK = "Guide_Done_Button_Click";
    public const string TOUCH_RUN = "Guide_Touch_Run";
    public const string TOUCH_RELEASE = "Guide_Touch_Release";
    public const string FRIST_JUMP = "Guide_Frist_Jump";
    public const string FRIST_JUMP_FAILED = "Guide_Frist_Jump_Failed";
    public const string RIDE_HORSE_JUMP = "Guide_Ride_Horse_Jump";
    public const string SECONDS_JUMP_CATCH_CATTLE = "Guide_Seconds_Jump_Catch_Cattle";
    /// <summary>
    /// Replaces "Cattle" with "Failed", whereas TAME_CATTLE_FAILED appends "_Failed" to its success
    /// text. A failure text therefore cannot be derived from the success text by one rule.
    /// </summary>
    public const string SECONDS_JUMP_CATCH_FAILED = "Guide_Seconds_Jump_Catch_Failed";
    public const string TAME_CATTLE = "Guide_Tame_Cattle";
    public const string TAME_CATTLE_FAILED = "Guide_Tame_Cattle_Failed";
    public const string CATCH_OTHER_ANIMAL = "Guide_Catch_Other_Animal";
    /// <summary>
    /// Leaves out "Animal", so this too is not the success text with "_Failed" added.
    /// </summary>
    public const string CATCH_OTHER_ANIMAL_FAILED = "Guide_Catch_Other_Failed";
    public const string FINISH_TAME_MISSION = "Guide_Finish_Tame_Mission";
    public const string BUILD_HABITAT = "Guide_Build_Habitat";
    public const string OPEN_BUSINESS_CLICK = "Guide_Open_Business_Click";
    public const string ZOO_UPDATE = "Guide_Zoo_Update";
    public const string ACCEPT_OPEN_TIPS_PUSH = "Guide_Accept_Open_Tips_Push";
    public const string UNACCEPT_OPEN_TIPS_PUSH = "Guide_Unaccept_Open_Tips_Push";
    public const string LOGIN_CONFIRM = "Guide_Login_Confirm";
    public const string LOGIN_CANCEL = "Guide_Login_Cancel";
    /// <summary>
    /// The one text in this class that does not begin with "Guide"; a filter on that word misses
    /// it. It also differs from both TUTORIAL_COMPLETION texts, so completion goes by three names
    /// in all.
    /// </summary>
    public const string APPFLYER_TUTORIAL_COMPLETION = "AF_Tutorial_Completion";
}
