using System.Globalization;

namespace Publisher;

/// <summary>Festivals that are on a different date each year.</summary>
static class Feasts
{
    static readonly ChineseLunisolarCalendar moon = new();

    public static DateTime LunarNewYear(int year) => moon.ToDateTime(year, 1, 1, 0, 0, 0, 0);

    /// <summary>The full moon of the eighth lunar month.</summary>
    public static DateTime MidAutumn(int year) => Lunar(year, 8, 15);

    /// <summary>The fifth day of the fifth lunar month, the day of the dragon boat races.</summary>
    public static DateTime DragonBoats(int year) => Lunar(year, 5, 5);

    /// <summary>The date of a day in the lunar calendar. After a leap month all months count one more.</summary>
    static DateTime Lunar(int year, int month, int day) =>
        moon.ToDateTime(year, moon.GetLeapMonth(year) is var leap and > 0 && leap <= month ? month + 1 : month, day, 0, 0, 0, 0);

    /// <summary>The day on which tombs are swept, about two weeks after the beginning of spring. The formula is right from 2000 to 2099.</summary>
    public static DateTime Tombs(int year) => new(year, 4, (int)(year % 100 * 0.2422 + 4.81) - year % 100 / 4);

    /// <summary>Easter: the Sunday after the first full moon of spring.</summary>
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
