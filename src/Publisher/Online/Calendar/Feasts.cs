using System.Globalization;

namespace Publisher;

/// <summary>Feasts that fall on another day each year.</summary>
static class Feasts
{
    static readonly ChineseLunisolarCalendar moon = new();

    public static DateTime LunarNewYear(int year) => moon.ToDateTime(year, 1, 1, 0, 0, 0, 0);

    /// <summary>The full moon of the eighth month. A leap month before it pushes it one place on.</summary>
    public static DateTime MidAutumn(int year)
    {
        const int eighth = 8, fullMoon = 15;
        int leap = moon.GetLeapMonth(year);
        return moon.ToDateTime(year, leap is > 0 and <= eighth ? eighth + 1 : eighth, fullMoon, 0, 0, 0, 0);
    }

    /// <summary>The Sunday after the first full moon of spring, by the old rule of the church.</summary>
    public static DateTime Easter(int year)
    {
        int golden = year % 19, century = year / 100, rest = year % 100;
        int moonAge = (19 * golden + century - century / 4 - (century - (century + 8) / 25 + 1) / 3 + 15) % 30;
        int toSunday = (32 + 2 * (century % 4) + 2 * (rest / 4) - moonAge - rest % 4) % 7;
        int late = (golden + 11 * moonAge + 22 * toSunday) / 451;
        int day = moonAge + toSunday - 7 * late + 114;
        return new(year, day / 31, day % 31 + 1);
    }
}
