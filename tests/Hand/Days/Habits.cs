namespace RandomHand;

/// <summary>How often and how long somebody plays, and from when on.</summary>
sealed record Habits
{
    public required DateTime FirstDay { get; init; }

    /// <summary>How many days the diary covers.</summary>
    public required int Days { get; init; }

    /// <summary>1 for every day, 2 for every second one.</summary>
    public int Every { get; init; } = 2;
    public double Minutes { get; init; } = 12;
    public ulong Seed { get; init; } = 1;

    /// <summary>The name of a prepared save; null for somebody who has never played.</summary>
    public string? Start { get; init; }

    /// <summary>The store from which his copy came. Any other than the usual one gives the edition for China.</summary>
    public string Channel { get; init; } = Beginning.Worldwide;
}
