using System.Text.Json.Serialization;
using static Trovano.SecondsIn;

namespace Trovano;

/// <summary>A feature that is on from one time to another.</summary>
public class OnlineTimeDataBase : OnlineDataBase
{
    [JsonPropertyName("start_time"), JsonConverter(typeof(PlainTextJsonConverter))]
    public string startTimeStr = "";

    [JsonPropertyName("end_time"), JsonConverter(typeof(PlainTextJsonConverter))]
    public string endTimeStr = "";

    /// <summary>If true, it begins and ends by the player's own clock, and not at the same moment all over the world.</summary>
    protected bool useLocalTime;

    long startTimeSeconds, endTimeSeconds, localStartTimeSeconds, localEndTimeSeconds;
    bool timeInited;

    public long StartTimeSeconds { get { InitTime(); return startTimeSeconds; } }
    public long EndTimeSeconds { get { InitTime(); return endTimeSeconds; } }
    public long LocalStartTimeSeconds { get { InitTime(); return localStartTimeSeconds; } }
    public long LocalEndTimeSeconds { get { InitTime(); return localEndTimeSeconds; } }

    long Start => useLocalTime ? LocalStartTimeSeconds : StartTimeSeconds;
    long End => useLocalTime ? LocalEndTimeSeconds : EndTimeSeconds;
    long Now => useLocalTime ? EventTimer.Instance.GetCurrTimeLocal() : EventTimer.Instance.GetCurrTime();

    public override bool IsEnable() => base.IsEnable() && Start <= Now && Now <= End;

    /// <summary>Seconds until the end; below 0 after it.</summary>
    public virtual int GetRemindSeconds() => EventTimer.Whole(End - Now);

    /// <summary>Seconds until the beginning, or until the reminders about 3 and 10 days later.</summary>
    public virtual int GetSecondsToSpecialDateSeconds(int daysAfter) => daysAfter switch
    {
        0 => EventTimer.Whole(Start - Now),
        3 => EventTimer.Whole(Start - Now + 52 * Hour),
        10 => EventTimer.Whole(Start - Now + (useLocalTime ? 10 * Day : 173 * Hour + Hour / 3)),
        _ => 0,
    };

    /// <summary>Reads the times when they are first needed, because there is no clock yet when the record is read.</summary>
    protected virtual void InitTime()
    {
        if (timeInited) return;
        timeInited = true;
        (startTimeSeconds, localStartTimeSeconds) = Read(startTimeStr);
        (endTimeSeconds, localEndTimeSeconds) = Read(endTimeStr);
    }

    static (long Seconds, long Local) Read(string text)
    {
        string format = text.Length switch { 10 => "yyyyMMddHH", 12 => "yyyyMMddHHmm", _ => "yyyyMMdd" };
        return (EventTimer.Instance.GetSeconds(text, format), EventTimer.Instance.GetSecondsLocal(text, format));
    }
}
