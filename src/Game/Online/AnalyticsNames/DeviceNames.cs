/*
 * Names the reports on notifications, resource loading, cloud saves and the back action. Most are
 * complete texts, but the two MAP constants are format strings that need a value before use. The
 * cloud group keeps its event names and the KEY_ names of their details in one class.
 */
namespace Trovano;

public static class EventPN
{
    public const string EVENT_ID = "pn";
    public const string Event_KEY_Send = "send";
    public const string Event_KEY_Click = "click";
}

public static class ResourceLoadingAnalyticConstants
{
    public const string WINTER_FESTIVAL = "Resourceloading_WinterFestival";
    public const string WINTER_FESTIVAL_FAILED = "Resourceloading_WinterFestival_Failed";
    /// <summary>
    /// Fill {0} with string.Format: a map named Desert gives Resourceloading_Desert, and MAP_FAILED
    /// gives Resourceloading_Desert_Failed. The value WinterFestival would give exactly the two
    /// texts above, and the reports would merge.
    /// </summary>
    public const string MAP = "Resourceloading_{0}";
    public const string MAP_FAILED = "Resourceloading_{0}_Failed";
}

public static class ThinkingDataCloudConstants
{
    public const string CLOUD_DATA_CORRUPTED = "cloud_data_corrupted";
    public const string CLOUD_DATA_SELF_HEAL = "cloud_data_self_heal";
    /// <summary>
    /// Rescued and confirmed are separate outcomes for empty cloud data, so keep both to tell them
    /// apart.
    /// </summary>
    public const string CLOUD_EMPTY_RESCUED = "cloud_empty_rescued";
    public const string CLOUD_EMPTY_CONFIRMED = "cloud_empty_confirmed";
    public const string CLOUD_SAVE_FAILED = "cloud_save_failed";
    public const string CLOUD_LOAD_FAILED = "cloud_load_failed";
    public const string KEY_REASON = "reason";
    public const string KEY_DATA_LEN = "data_len";
    public const string KEY_STRIKES = "strikes";
    public const string KEY_EMPTY_COUNT = "empty_count";
    public const string KEY_ERROR_CODE = "error_code";
    public const string KEY_ERROR_MSG = "error_msg";
    /// <summary>
    /// An event name among the keys; the KEY_ prefix, not the position, tells the two kinds apart.
    /// </summary>
    public const string CLOUD_MERGE_AFTER_START = "cloud_merge_after_start";
    public const string KEY_CHANGED_KEYS = "changed_keys";
    public const string KEY_KEYS_SAMPLE = "keys_sample";
    public const string KEY_PLATFORM = "platform";
    public const string KEY_ELAPSED = "elapsed";
}

public static class ThinkingDataBackConstants
{
    public const string EVENT_BACK = "back";
    public const string PK_GO_BACK = "go_back";
}
