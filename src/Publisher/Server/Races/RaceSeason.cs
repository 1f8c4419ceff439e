namespace Publisher;

/// <summary>A season of races. It is a calendar month in universal time, and its number is that month, such as 202701.</summary>
readonly record struct RaceSeason(int Id)
{
    public static RaceSeason At(DateTime now) => new(now.Year * 100 + now.Month);

    public DateTime Start => new(Id / 100, Id % 100, 1, 0, 0, 0, DateTimeKind.Utc);
    public DateTime End => Start.AddMonths(1);
}
