namespace Publisher;

/// <summary>
/// Somebody who is invented: a fellow of a clan, a rival, a friend. Nobody keeps him or moves him on. What he has done between
/// two moments follows from his number and the date.
/// </summary>
/// <param name="Hours">How far the clocks of his country are ahead of the server's.</param>
/// <param name="Leads">A clan whose leader stays away would seem dead.</param>
readonly record struct Person(int Number, int Hours, bool Leads = false)
{
    const int VisitsADay = 2, LongestAway = 14;

    /// <summary>The rest of a visit he spends in his zoo.</summary>
    const double PartInTheSaddle = 0.3;

    const int HowKeen = 1, HowLong = 10, WhenHeComes = 20, WhetherHeComes = 30;

    /// <summary>To how many of his possible visits he comes: few people are keen.</summary>
    double Keenness => Leads ? 0.7 : 0.1 + 0.55 * Math.Pow(Fate.Of(Number, 0, HowKeen), 2);

    /// <summary>Minutes in the saddle. Two spans that meet add up to the whole.</summary>
    public double Rode(DateTime from, DateTime to)
    {
        double minutes = 0;
        for (var day = from.Date.AddDays(-1); day <= to.Date.AddDays(1); day = day.AddDays(1))
            for (int i = 0; i < VisitsADay; i++)
                if (Visit(day, i) is var (came, went) && went > from && came < to)
                    minutes += ((went < to ? went : to) - (came > from ? came : from)).TotalMinutes;
        return minutes * PartInTheSaddle;
    }

    /// <summary>As a racer, from 0 to 1.</summary>
    public double Skill => Fate.Of(Number, 0, 5);

    /// <summary>Points of races in this month.</summary>
    public int RacePoints(DateTime now) => RacePoints(new(now.Year, now.Month, 1, 0, 0, 0, DateTimeKind.Utc), now);

    /// <summary>Few race much.</summary>
    public int RacePoints(DateTime from, DateTime to)
    {
        const int mostKeen = 14;
        return (int)(Rode(from, to) * (1 + mostKeen * Math.Pow(Skill, 3)));
    }

    /// <summary>Since he was last here; nothing while he is.</summary>
    public TimeSpan Away(DateTime now)
    {
        for (int days = -1; days < LongestAway; days++)
            for (int i = VisitsADay - 1; i >= 0; i--)
                if (Visit(now.Date.AddDays(-days), i) is var (came, went) && came <= now) return went < now ? now - went : TimeSpan.Zero;
        return TimeSpan.FromDays(LongestAway);
    }

    /// <summary>After school or in the evening, by the clocks of his country; at weekends at any hour of the day.</summary>
    (DateTime Came, DateTime Went)? Visit(DateTime day, int which)
    {
        long date = day.Ticks / TimeSpan.TicksPerDay;
        bool free = day.DayOfWeek is DayOfWeek.Saturday or DayOfWeek.Sunday;
        if (Fate.Of(Number, date, WhetherHeComes + which) >= Keenness * (free ? 1.4 : 0.85)) return null;
        var came = day.AddHours((free ? 10 : 15) + (free ? 6 : 4) * (which + Fate.Of(Number, date, WhenHeComes + which)) - Hours);
        return (came, came.AddMinutes(4 + 10 * Fate.Of(Number, date, HowLong + which)));
    }
}
