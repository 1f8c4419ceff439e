namespace Trovano;

/// <summary>An event that will be over one day, as <see cref="EventEnds"/> knows it.</summary>
/// <param name="id">The event's id, a new one each year.</param>
public sealed class EndingEvent(string id)
{
    public string Id => id;

    /// <summary>The key of the text with the event's name.</summary>
    public required string Title { get; init; }

    /// <summary>The end in seconds, by the player's own clock.</summary>
    public required Func<long> EndsAt { get; init; }

    /// <summary>The ids of all rewards that the player has earned and not taken.</summary>
    public required Func<IEnumerable<string>> Unfetched { get; init; }

    /// <summary>
    /// Called when the event was over and runs again, because the clock was turned back. What was paid at its
    /// end then has to count as taken.
    /// </summary>
    public required Action CountAsPaid { get; init; }
}
