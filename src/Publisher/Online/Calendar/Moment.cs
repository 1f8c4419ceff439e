using System.Globalization;
using System.Text.RegularExpressions;

namespace Publisher;

/// <summary>
/// A moment that comes every month or every year: "12-10" is a date, "day3" and "fri1" (the first Friday) are days of each month, and "cny",
/// "easter", "moon" and others are feasts. Days and an hour can be added: "fri1+2 18".
/// </summary>
public sealed partial record Moment(string Name, int Days, int? Hour)
{
    static readonly string[] weekdays = ["sun", "mon", "tue", "wed", "thu", "fri", "sat"];

    [GeneratedRegex(@"^(\d\d-\d\d|day\d\d?|(?:sun|mon|tue|wed|thu|fri|sat)[1-5]|cny|easter|moon|tombs|boats)([+-]\d+)?(?: (\d\d?))?$")]
    private static partial Regex Grammar { get; }

    public bool IsMonthly => IsWeekday || Name.StartsWith("day", StringComparison.Ordinal);

    bool IsWeekday => weekdays.Contains(Name[..3]);

    public static Moment Parse(string text)
    {
        if (Grammar.Match(text) is not { Success: true } parts)
            throw new FormatException(
                $"\"{text}\" is no moment of the calendar; write one like \"12-10\", \"day3\", \"fri1+2 18\", \"cny-7\", \"easter\" or \"moon\"");
        var moment = new Moment(parts.Groups[1].Value, Number(parts.Groups[2]) ?? 0, Number(parts.Groups[3]));
        if (moment.Hour > 23) throw new FormatException($"\"{text}\": a day has the hours 0 to 23");
        // The check uses January 2028: a leap year has every possible date, and January every day of a month. Weekdays need no check, as a
        // fifth Friday comes sooner or later.
        if (!moment.IsWeekday && moment.DayIn(2028, 1) is null) throw new FormatException($"\"{text}\": there is no such day");
        return moment;
    }

    static int? Number(Group digits) => digits.Success ? int.Parse(digits.Value, CultureInfo.InvariantCulture) : null;

    /// <summary>The day in this year or, for a monthly moment, in this month. Null if there is none.</summary>
    public DateTime? DayIn(int year, int month)
    {
        DateTime? day = Name switch
        {
            "cny" => Feasts.LunarNewYear(year),
            "easter" => Feasts.Easter(year),
            "moon" => Feasts.MidAutumn(year),
            "tombs" => Feasts.Tombs(year),
            "boats" => Feasts.DragonBoats(year),
            ['d', 'a', 'y', .. var number] => In(year, month, int.Parse(number, CultureInfo.InvariantCulture)),
            [var m1, var m2, '-', .. var number] => In(year, (m1 - '0') * 10 + m2 - '0', int.Parse(number, CultureInfo.InvariantCulture)),
            _ => Weekday(year, month),
        };
        return day?.AddDays(Days);
    }

    DateTime? Weekday(int year, int month)
    {
        int first = (int)new DateTime(year, month, 1).DayOfWeek, wanted = Array.IndexOf(weekdays, Name[..3]);
        return In(year, month, 1 + (wanted - first + 7) % 7 + 7 * (Name[3] - '1'));
    }

    static DateTime? In(int year, int month, int day) =>
        month is >= 1 and <= 12 && day >= 1 && day <= DateTime.DaysInMonth(year, month) ? new DateTime(year, month, day) : null;
}
