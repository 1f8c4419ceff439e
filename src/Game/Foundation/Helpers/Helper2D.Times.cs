using static Trovano.SecondsIn;

namespace Trovano;

// Durations in the player's language, such as "1h 30m ". Negative ones count as 0.
public static partial class Helper2D
{
    /// <summary>Days if there are any, hours, and minutes rounded up.</summary>
    public static string GetDHM(int totalSeconds)
    {
        int total = Math.Max(totalSeconds, 0), today = total % Day;
        BrumoStringBuilder.Clear();
        if (total >= Day) Append(total / Day, "TimeDay");
        Append(today / Hour, "TimeHour");
        Append((today % Hour + Minute - 1) / Minute, "TimeMinute");
        return BrumoStringBuilder.Text();
    }

    public static string GetHMS(int totalSeconds)
    {
        int total = Math.Max(totalSeconds, 0);
        BrumoStringBuilder.Clear();
        Append(total / Hour, "TimeHour");
        Append(total % Hour / Minute, "TimeMinute");
        Append(total % Minute, "TimeSecond");
        return BrumoStringBuilder.Text();
    }

    /// <summary>Hours and minutes. During the last minute this stays at 1 minute.</summary>
    public static string GetHM(int totalSeconds)
    {
        int total = Math.Max(totalSeconds, 0);
        BrumoStringBuilder.Clear();
        Append(total / Hour, "TimeHour");
        Append(total < Minute ? 1 : total % Hour / Minute, "TimeMinute");
        return BrumoStringBuilder.Text();
    }

    /// <summary>As short as possible: "1h5s".</summary>
    public static string GetHMSTruncated(int seconds)
    {
        int total = Math.Max(seconds, 0), minutes = total % Hour / Minute;
        var text = BrumoStringBuilder.Clear();
        if (total >= Hour) text.Append(total / Hour).Append(Texts.Get("TimeHour"));
        if (minutes >= 1) text.Append(minutes).Append(Texts.Get("TimeMinute"));
        text.Append(total % Minute).Append(Texts.Get("TimeSecond"));
        return BrumoStringBuilder.Text();
    }

    /// <summary>Minutes, seconds and hundredths: "01:15:50".</summary>
    public static string GetStopwatchFormat(float totalSeconds)
    {
        int hundredths = (int)(MathF.Max(totalSeconds, 0) * 100);
        BrumoStringBuilder.Clear().Append($"{hundredths / 6_000:00}:{hundredths / 100 % 60:00}:{hundredths % 100:00}");
        return BrumoStringBuilder.Text();
    }

    // The number always comes before its unit. In languages that are written from right to left the unit then stands to its left.
    static void Append(int number, string term) => BrumoStringBuilder.stringBuilder.Append(number).Append(Texts.Get(term)).Append(' ');
}
