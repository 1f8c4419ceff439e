namespace Publisher;

/// <summary>What minors may do in the edition for China. It is the editable file PlayLimits.json, and all its times are those of Beijing.</summary>
public sealed class MinorRules
{
    public int Adult = 18;
    public int[] Hours = [20, 21];
    public DayOfWeek[] Weekdays = [DayOfWeek.Friday, DayOfWeek.Saturday, DayOfWeek.Sunday];
    public string[][] Holidays = [];
    public PaymentRule[] Payments = [default];

    Season[]? holidays;
    readonly Dictionary<DateTime, bool> days = [];

    /// <summary>The hours in which minors may play now or, if they may not, the next such hours.</summary>
    public Times HourAt(DateTime now)
    {
        for (var day = now.Date; ; day = day.AddDays(1))
            if (IsOpen(day) && day.AddHours(Hours[1]) > now) return new(day.AddHours(Hours[0]), day.AddHours(Hours[1]));
    }

    /// <summary>How much of the time between two moments minors might have played. In days, each day with such hours counts as a whole one.</summary>
    public TimeSpan TimeBetween(DateTime from, DateTime to, bool inDays)
    {
        var sum = TimeSpan.Zero;
        for (var day = from.Date; day < to; day = day.AddDays(1))
        {
            if (!IsOpen(day)) continue;
            DateTime begins = inDays ? day : day.AddHours(Hours[0]), ends = inDays ? day.AddDays(1) : day.AddHours(Hours[1]);
            if (begins < from) begins = from;
            if (ends > to) ends = to;
            if (ends > begins) sum += ends - begins;
        }
        return sum;
    }

    bool IsOpen(DateTime day)
    {
        if (!days.TryGetValue(day, out bool isOpen)) days[day] = isOpen = Weekdays.Contains(day.DayOfWeek) || IsHoliday(day);
        return isOpen;
    }

    bool IsHoliday(DateTime day) => (holidays ??= [.. Holidays.Select(Season.Parse)]).Any(holiday => holiday.At(day).Contains(day));

    public PaymentRule PaymentAt(int age) => Payments.Last(rule => rule.Age <= age);
}

/// <summary>The most that a minor of at least this age may pay at once and in a calendar month.</summary>
public readonly record struct PaymentRule(int Age, int Once, int Month);
