namespace Trovano;

/// <summary>Where a festival's tokens come from. The play report tells it, so that the theme and the missions can be balanced.</summary>
static class TokenBook
{
    static readonly PerGame<Dictionary<Area, int>> found = new(static () => []);
    static readonly PerGame<int> atHome = new(static () => 0), bestRide = new(static () => 0), rides = new(static () => 0), emptyRides = new(static () => 0);

    [Reported] static int TokensOfBestRide => bestRide.Value;
    [Reported] static int FestivalRides => rides.Value;
    [Reported] static int FestivalRidesWithoutAFind => emptyRides.Value;

    [Reported]
    static Tally TokensFrom
    {
        get
        {
            var told = new Tally { ["missions and gifts"] = atHome.Value };
            foreach (var (land, tokens) in found.Value) told.Add(land.ToString(), tokens);
            return told;
        }
    }

    /// <param name="ofThisRide">All tokens that the present ride has brought so far.</param>
    public static void Found(int tokens, int ofThisRide)
    {
        var land = LevelSpawner.Existing?.LoadedArea ?? Area.None;
        found.Value[land] = found.Value.GetValueOrDefault(land) + tokens;
        bestRide.Value = Math.Max(bestRide.Value, ofThisRide);
    }

    /// <summary>Called at the end of each ride in which the festival had something to find.</summary>
    public static void Rode(int tokens)
    {
        rides.Value++;
        if (tokens == 0) emptyRides.Value++;
    }

    public static void Given(int tokens) => atHome.Value += tokens;
}
