/*
 * Fixes the texts under which runs, revives, animal captures and missions are reported to
 * analytics. There is no logic and no state: callers pick a constant, and some classes split their
 * texts into an event name, property keys and property values that belong together. Being const, a
 * text is compiled into the code that uses it, so another assembly picks up a changed value when
 * it is rebuilt. Data already reported under an old text does not follow a change.
 */
namespace Trovano;

public static class RunAnalyticConstants
{
    public const string START_RUN = "START_RUN";
    public const string START_WINTER_FESTIVAL = "WinterFestival";
}

public static class RunConstants
{
    public const string EVENT_RUN = "run";
    public const string PK_RUN_MAP = "run_map";
    public const string PK_ONE_TIME = "one_time";
    public const string PK_TOTAL_GAME_COUNT = "cumulative_run";
}

public static class ResultAnalyticConstants
{
    public const string USE_GOID_RELIVE = "Result_Use_Gold_Relive";
    public const string RELIVE_CANCEL = "Result_Relive_Cancel";
    public const string RELIVE_SHOW_UI = "Result_Relive_show";
    public const string USE_ROOSTER_RELIVE = "Result_Use_Rooster_Relive";
}

public static class CaptureAnimalConstants
{
    public const string EVENT_CAPTURE_ANIMAL = "Capture_Animal";
    public const string FIRST_BREEDING = "First_Breeding";
}

public static class MissionAnalyticConstants
{
    public const string COMPLETE_MISSION = "COMPLETE_MISSION";
    public const string MISSION_BOSS = "MISSION_BOSS";
    /// <summary>
    /// The trailing underscore leaves the name open for a suffix: with 3 appended it reads
    /// MISSION_DIFFICULTY_3.
    /// </summary>
    public const string MISSION_DIFFICULTY = "MISSION_DIFFICULTY_";
    public const string SWRVE_MISSION_REFRESH = "Mission_Refresh";
    public const string SWRVE_MISSION_COMPLETE = "Mission_Complete";
    public const string SWRVE_MISSION_REPLACE = "Mission_Replace";
}

public static class ThinkingDataMissionDailyMissionConstants
{
    public const string EVENTID = "mission_challenge";
    public const string EVENTKEY_ENTER = "mission_enter";
    public const string EVENTKEY_DAILY_VIEW = "mission_daily_view";
    public const string EVENTKEY_MISSION_START = "mission_start";
    public const string EVENTKEY_MISSION_REWARD_CLAIM = "mission_reward_claim";
    public const string EVENTKEY_REFRESH = "mission_refresh";
    public const string EVENTKEY_CHALLENGE_START = "challenge_start";
    public const string EVENTKEY_CHALLENGE_REWARD_CLAIM = "challenge_reward_claim";
    public const string EVENTKEY_CHALLENGE_EXTRA_REWARD = "challenge_extra_reward";
    public const string EVENTKEY_CHALLENGE_VIEW = "challenge_daily_view";
    public const string EVENTVALUE_ENTER = "enter";
    public const string EVENTVALUE_VIEW = "view";
    public const string EVENTVALUE_START = "start";
    public const string EVENTVALUE_CLAIM = "claim";
    public const string EVENTVALUE_REFRESH = "refresh";
    /// <summary>
    /// Differs from the plain "claim" of EVENTVALUE_CLAIM, so the two kinds of claim can be told
    /// apart by value as well as by key.
    /// </summary>
    public const string EVENTVALUE_CHALLENGE_REWARD_CLAIM = "claim_all";
}
