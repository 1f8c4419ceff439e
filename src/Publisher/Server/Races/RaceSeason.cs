namespace Publisher;

/// <summary>A season is a month of universal time, and its number is that month: 202701. One follows the other without a gap.</summary>
readonly record struct RaceSeason(int Id)
{
    public static RaceSeason At(DateTime now) => new(now.Year * 100 + now.Month);

    public DateTime Start => new(Id / 100, Id % 100, 1, 0, 0, 0, DateTimeKind.Utc);
    public DateTime End => Start.AddMonths(1);
}
