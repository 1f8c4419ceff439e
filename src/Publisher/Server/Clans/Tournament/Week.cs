namespace Publisher;

/// <summary>The weeks and rounds of the tournament. The times match those at which the game counts rides for a clan.</summary>
static class Week
{
    public const int Rounds = 4;

    static readonly DateTime first = new(2025, 1, 6, 13, 0, 0, DateTimeKind.Utc);
    static readonly TimeSpan roundLasts = TimeSpan.FromHours(11);

    /// <summary>The number of the week. It changes on Mondays at 13:00, when the game reminds clans that have not entered yet.</summary>
    public static int At(DateTime now) => (int)Math.Floor((now - first).TotalDays / 7);

    /// <summary>When a round begins. Round 1 is on Thursday, round 4 on Sunday.</summary>
    public static DateTime Begin(int week, int round) => first.AddDays(7 * week + 2 + round).AddMinutes(30);
    public static DateTime End(int week, int round) => Begin(week, round) + roundLasts;

    /// <summary>The last round that has begun, or 0 if none has.</summary>
    public static int RoundAt(DateTime now) => Math.Clamp((int)Math.Floor((now - Begin(At(now), 1)).TotalDays) + 1, 0, Rounds);

    /// <summary>How much of a round is over, from 0 to 1.</summary>
    public static double PartOf(int week, int round, DateTime now) => Math.Clamp((now - Begin(week, round)) / roundLasts, 0, 1);
}
