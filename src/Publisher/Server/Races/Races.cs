namespace Publisher;

/// <summary>Races against recorded rides: seasons, rivals, results and prizes.</summary>
sealed class Races(GameServer server) : ServerFeature
{
    readonly RacesFile file = server.Read<RacesFile>("Races");

    [Action("getSeasonConfig")]
    object Running(ServerRequest request)
    {
        var season = RaceSeason.At(request.Now);
        return new
        {
            season.Id, StartTimestamp = Seconds(DateTime.UnixEpoch, season.Start), EndTimestamp = Seconds(DateTime.UnixEpoch, season.End),
            TimeToStart = Seconds(request.Now, season.Start), TimeToEnd = Seconds(request.Now, season.End), ScoreRewards = file.Ranks, FinalRewards = file.Places,
        };
    }

    static int Seconds(DateTime from, DateTime to) => (int)Math.Ceiling((to - from).TotalSeconds);
}
