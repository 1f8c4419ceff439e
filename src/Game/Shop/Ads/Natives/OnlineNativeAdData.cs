/*
 * Reads the publisher's record for native adverts once, in Create, and then answers two separate
 * questions: whether a place may hold an advert, and whether enough seconds have passed since
 * StartkNativeAdIntervalTime was last called. Neither answer looks at the other or at enable, so a
 * caller who needs all three has to combine them.
 */
namespace Trovano;

/// <summary>In which of the game's own lists there may be adverts, and how often. This edition names no list, so there are none.</summary>
public sealed class OnlineNativeAdData
{
    const string LastAsked = "native_ad_interval_time", Interval = "time_interval";

    readonly HashSet<NativeAdTrigger> places = [];
    int secondsTimeInterval;

    public bool enable { get; private set; }

    public static OnlineNativeAdData Create()
    {
        var record = Json.Object(OnlineParameter.GetNativeAdData()) ?? [];
        // The 120 seconds apply only if the key is missing; a pause that the record does name
        // replaces them, even a shorter one.
        var data = new OnlineNativeAdData { enable = record.IsOn("enable"), secondsTimeInterval = record.ContainsKey(Interval) ? record.Whole(Interval) : 120 };
        foreach (var (key, place) in ((string, NativeAdTrigger)[])
                 [
                     ("zoo_to_mission_ui_enable", NativeAdTrigger.MissionUI), ("game_pause_enable", NativeAdTrigger.GamePause),
                     ("game_retry_enable", NativeAdTrigger.GameRetry), ("game_end_enable", NativeAdTrigger.GameEnd),
                 ])
            if (record.IsOn(key)) data.places.Add(place);
        return data;
    }

    public bool IsTriggerNativeAd(NativeAdTrigger trigger) => places.Contains(trigger);
    public bool NativeAdIsAvailable() => EventTimer.Instance.TimeSinceEvent(LastAsked) >= secondsTimeInterval;
    public void StartkNativeAdIntervalTime() => EventTimer.Instance.StartEventTimer(LastAsked);
}
