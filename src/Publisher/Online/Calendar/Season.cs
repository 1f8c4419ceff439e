namespace Publisher;

/// <summary>A period that comes every month or every year. If the last moment has no hour, that whole day belongs to it.</summary>
public sealed record Season(Moment First, Moment Last)
{
    /// <summary>Reads a period that is written as ["fri1 18", "fri1+2"].</summary>
    public static Season Parse(IReadOnlyList<string> moments)
    {
        if (moments.Count != 2) throw new FormatException("a time has a first and a last moment, like [\"fri1 18\", \"fri1+2\"]");
        var season = new Season(Moment.Parse(moments[0]), Moment.Parse(moments[1]));
        return season.First.IsMonthly == season.Last.IsMonthly ? season
            : throw new FormatException($"\"{moments[0]}\" and \"{moments[1]}\": one comes each month, the other each year");
    }

    /// <summary>The period that is on at this moment, or else the next one.</summary>
    public Times At(DateTime now)
    {
        // The search begins one step earlier, because the period may have begun last year. It may take several steps, because not every month
        // has a fifth Friday.
        for (var month = MonthOf(now).AddMonths(-Step); ; month = month.AddMonths(Step))
            if (Beginning(month) is { } times && times.To > now) return times;
    }

    /// <summary>The last period that has begun before this moment.</summary>
    public Times Before(DateTime moment)
    {
        for (var month = MonthOf(moment); ; month = month.AddMonths(-Step))
            if (Beginning(month) is { } times && times.From < moment) return times;
    }

    /// <summary>How many months lie between two of these periods, if none is left out.</summary>
    int Step => First.IsMonthly ? 1 : 12;

    DateTime MonthOf(DateTime moment) => new(moment.Year, First.IsMonthly ? moment.Month : 1, 1);

    Times? Beginning(DateTime month)
    {
        if (First.DayIn(month.Year, month.Month) is not { } first) return null;
        var last = Last.DayIn(month.Year, month.Month);
        if (last < first) last = month.AddMonths(Step) is var next ? Last.DayIn(next.Year, next.Month) : null;
        if (last is null) return null;
        return new(first.AddHours(First.Hour ?? 0), Last.Hour is { } hour ? last.Value.AddHours(hour) : last.Value.AddDays(1));
    }
}

/// <summary>A period from one time to another. The end itself no longer belongs to it.</summary>
public readonly record struct Times(DateTime From, DateTime To)
{
    public bool Contains(DateTime moment) => From <= moment && moment < To;
}
