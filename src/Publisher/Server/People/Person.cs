namespace Publisher;

/// <summary>
/// An invented person: a member of a clan, a rival or a friend. Nothing about him is stored. What he has done in a period is computed from his
/// number and the date.
/// </summary>
/// <param name="Hours">How many hours the clocks of his country are ahead of universal time.</param>
/// <param name="Leads">Whether he leads a clan. Leaders come more often, because a clan without its leader would seem abandoned.</param>
readonly record struct Person(int Number, int Hours, bool Leads = false)
{
    const int VisitsADay = 2, LongestAway = 14;

    /// <summary>The part of a visit in which he rides. For the rest he is in his zoo.</summary>
    const double PartInTheSaddle = 0.3;

    const int HowKeen = 1, HowLong = 10, WhenHeComes = 20, WhetherHeComes = 30;

    /// <summary>How likely he is to come, from 0 to 1. Only few people are keen players.</summary>
    double Keenness => Leads ? 0.7 : 0.1 + 0.55 * Math.Pow(Fate.Of(Number, 0, HowKeen), 2);

    /// <summary>How many minutes he has ridden in a period. Two periods that follow each other add up to the whole.</summary>
    public double Rode(DateTime from, DateTime to)
    {
        double minutes = 0;
        for (var day = from.Date.AddDays(-1); day <= to.Date.AddDays(1); day = day.AddDays(1))
            for (int i = 0; i < VisitsADay; i++)
                if (Visit(day, i) is var (came, went) && went > from && came < to)
                    minutes += ((went < to ? went : to) - (came > from ? came : from)).TotalMinutes;
        return minutes * PartInTheSaddle;
    }

    /// <summary>How good he is in races, from 0 to 1.</summary>
    public double Skill => Fate.Of(Number, 0, 5);

    /// <summary>His race points in this month.</summary>
    public int RacePoints(DateTime now) => RacePoints(new(now.Year, now.Month, 1, 0, 0, 0, DateTimeKind.Utc), now);

    /// <summary>His race points in a period. Only few people have many.</summary>
    public int RacePoints(DateTime from, DateTime to)
    {
        const int mostKeen = 14;
        return (int)(Rode(from, to) * (1 + mostKeen * Math.Pow(Skill, 3)));
    }

    /// <summary>How long ago he was last online. Zero while he is.</summary>
    public TimeSpan Away(DateTime now)
    {
        for (int days = -1; days < LongestAway; days++)
            for (int i = VisitsADay - 1; i >= 0; i--)
                if (Visit(now.Date.AddDays(-days), i) is var (came, went) && came <= now) return went < now ? now - went : TimeSpan.Zero;
        return TimeSpan.FromDays(LongestAway);
    }

    /// <summary>A visit on this day: in the afternoon or evening by the clocks of his country, and at weekends all day. Null if he does not come.</summary>
    (DateTime Came, DateTime Went)? Visit(DateTime day, int which)
    {
        long date = day.Ticks / TimeSpan.TicksPerDay;
        bool free = day.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
        if (Fate.Of(Number, date, WhetherHeComes + which) >= Keenness * (free ? 1.4 : 0.85)) return null;
        var came = day.AddHours((free ? 10 : 15) + (free ? 6 : 4) * (which + Fate.Of(Number, date, WhenHeComes + which)) - Hours);
        return (came, came.AddMinutes(4 + 10 * Fate.Of(Number, date, HowLong + which)));
    }
}
