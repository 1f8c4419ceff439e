using static Trovano.SecondsIn;

namespace Trovano;

// Durations for the countdowns of offers and events. Negative ones count as 0.
public static partial class OstrixGameUtils
{
    /// <summary>The largest units that are not zero, and at most <c>unit</c> of them: "2d 5h". 0 seconds give an empty text.</summary>
    public static string GetDHM(int totalSeconds, int unit)
    {
        int total = Math.Max(totalSeconds, 0);
        ReadOnlySpan<(int Number, string Term)> parts =
        [
            (total / Day, "TimeDay"), (total % Day / Hour, "TimeHour"),
            (total % Hour / Minute, "TimeMinute"), (total % Minute, "TimeSecond"),
        ];
        while (parts.Length > 0 && parts[0].Number == 0) parts = parts[1..];

        var text = BrumoStringBuilder.Clear();
        foreach (var (number, term) in parts[..Math.Min(unit, parts.Length)])
        {
            if (text.Length > 0) text.Append(' ');
            text.Append(number).Append(Texts.Get(term));
        }
        return BrumoStringBuilder.Text();
    }

    /// <summary>Hours, minutes and seconds: "26:05:09".</summary>
    public static string GetHMS(int totalSeconds)
    {
        int total = Math.Max(totalSeconds, 0);
        BrumoStringBuilder.Clear().Append($"{total / Hour:00}:{total % Hour / Minute:00}:{total % Minute:00}");
        return BrumoStringBuilder.Text();
    }

    /// <summary>Minutes and seconds: "61:40".</summary>
    public static string GetMS(int totalSeconds)
    {
        int total = Math.Max(totalSeconds, 0);
        BrumoStringBuilder.Clear().Append($"{total / Minute:00}:{total % Minute:00}");
        return BrumoStringBuilder.Text();
    }

    public static string SecondToNomalTime(int seconds) => GetHMS(seconds);
    public static string SecondToMinutesAndSeconds(int seconds) => GetMS(seconds);

    /// <summary>Whole days; in the last day hours, minutes and seconds.</summary>
    public static string GetLeftTimeStr(int timeLeftSeconds)
    {
        int left = Math.Max(timeLeftSeconds, 0);
        return left >= Day
            ? Texts.Format("specialEventCountdownDays", left / Day)
            : Texts.Format("specialEventCountdownHoursMinutesSeconds",
                $"{left / Hour:00}", $"{left % Hour / Minute:00}", $"{left % Minute:00}");
    }

    /// <summary>Hours with at most two decimals, cut and not rounded: "1.5".</summary>
    public static string ConvertSecondsToHourStr(int totalSeconds)
    {
        const int hundredthOfHour = Hour / 100;
        int hundredths = totalSeconds / hundredthOfHour;
        return (hundredths / 100m).ToString("0.##");
    }
}
