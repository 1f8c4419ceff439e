namespace Trovano;

/// <summary>Statistics of rides, which show whether their difficulty and income are right.</summary>
static class RideBook
{
    /// <summary>Rides are grouped by their length: each belongs to the first of these numbers of metres that it does not exceed.</summary>
    static readonly int[] lengths = [50, 200, 500, 1000, int.MaxValue];

    static readonly PerGame<List<(int Metres, int Coins)>> rides = new(static () => []);
    static readonly PerGame<Tally> steeds = new(static () => []);

    public static void Add(int metres, int coins)
    {
        rides.Value.Add((metres, coins));
        steeds.Value.Add(ZooManager.Instance.StartingID.Value);
    }

    /// <summary>The animals on which the rides began.</summary>
    [Reported] static Tally Steeds => steeds.Value;

    [Reported] static int MedianRideMetres => Median(rides.Value.Select(static ride => ride.Metres));
    [Reported] static int MedianRideCoins => Median(rides.Value.Select(static ride => ride.Coins));

    /// <summary>The median coins of a ride, by the ride's length.</summary>
    [Reported] static Tally CoinsOfRides => Among(static coins => Median(coins));

    /// <summary>How many rides brought no coins at all, by the ride's length.</summary>
    [Reported] static Tally RidesWithoutCoins => Among(static coins => coins.Count(static c => c == 0));

    static Tally Among(Func<IEnumerable<int>, int> figure)
    {
        var told = new Tally();
        foreach (var some in rides.Value.GroupBy(static ride => lengths.First(length => ride.Metres <= length)))
            told.Add(some.Key == int.MaxValue ? "farther" : $"to {some.Key,4} m", figure(some.Select(static ride => ride.Coins)));
        return told;
    }

    static int Median(IEnumerable<int> values) => values.Order().ToArray() is { Length: > 0 } all ? all[all.Length / 2] : 0;
}
