namespace Publisher;

/// <summary>The weeks of the clans' tournament. The hours are those between which the game counts what is ridden for a clan.</summary>
static class Week
{
    public const int Rounds = 4;

    static readonly DateTime first = new(2025, 1, 6, 13, 0, 0, DateTimeKind.Utc);
    static readonly TimeSpan roundLasts = TimeSpan.FromHours(11);

    /// <summary>Changes on Mondays at 13:00, when the game reminds those who have not entered yet.</summary>
    public static int At(DateTime now) => (int)Math.Floor((now - first).TotalDays / 7);

    /// <summary>Thursday is 1, Sunday 4.</summary>
    public static DateTime Begin(int week, int round) => first.AddDays(7 * week + 2 + round).AddMinutes(30);
    public static DateTime End(int week, int round) => Begin(week, round) + roundLasts;

    /// <summary>The last one that has begun, or 0.</summary>
    public static int RoundAt(DateTime now) => Math.Clamp((int)Math.Floor((now - Begin(At(now), 1)).TotalDays) + 1, 0, Rounds);

    /// <summary>From 0 to 1.</summary>
    public static double PartOf(int week, int round, DateTime now) => Math.Clamp((now - Begin(week, round)) / roundLasts, 0, 1);
}
