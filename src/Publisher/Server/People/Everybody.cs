namespace Publisher;

/// <summary>Finds whoever has an id, whether he plays or is invented.</summary>
sealed class Everybody(GameServer server)
{
    readonly PlayerBook players = new(server);

    /// <summary>Whoever asks, or none who has not logged in.</summary>
    public PlayerCard? Asking(ServerRequest request) => players.Known(request);

    /// <summary>Refuses whoever has not logged in.</summary>
    public string Me(ServerRequest request) => players.Of(request).GameUserId;
    public void See(ServerRequest request) => players.See(request);

    public Rider? Find(string id) =>
        players.Find(id) is { } card ? new(card.GameUserId, card.Name, card.Avatar, card.Language, card.LastSeen)
        : server.Neighbours.Find(id) is var (home, person) ? new(id, server.Neighbours.NameOf(person, home.Language), Neighbours.FaceOf(person), home.Language, default, person)
        : null;

    public string NameOf(string id) => Find(id)?.Name ?? "";
    public string FaceOf(string id) => Find(id)?.Avatar ?? "";

    /// <summary>A visit that lies ahead comes from a clock that was set back since.</summary>
    public static double SecondsAway(Rider rider, DateTime now) => Math.Max(0, (rider.Invented is { } person ? person.Away(now) : now - rider.LastSeen).TotalSeconds);

    /// <summary>In this month's races.</summary>
    public int PointsOf(Rider rider, DateTime now) => rider.Invented?.RacePoints(now) ?? players.Find(rider.Id)?.PointsIn(now) ?? 0;
}
