namespace Trovano;

/// <summary>An event that will be over one day, as <see cref="EventEnds"/> knows it.</summary>
/// <param name="id">Another one each year.</param>
public sealed class EndingEvent(string id)
{
    public string Id => id;

    /// <summary>The name of the text that names it.</summary>
    public required string Title { get; init; }

    /// <summary>By the player's own clock.</summary>
    public required Func<long> EndsAt { get; init; }

    /// <summary>Rewards by their ids: all that he has earned and not fetched.</summary>
    public required Func<IEnumerable<string>> Unfetched { get; init; }

    /// <summary>It was over and runs again, because the clock was turned back. What was paid then counts as taken.</summary>
    public required Action CountAsPaid { get; init; }
}
