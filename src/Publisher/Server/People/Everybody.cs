namespace Publisher;

/// <summary>Finds people by their ids, whether they are players or invented.</summary>
sealed class Everybody(GameServer server)
{
    readonly PlayerBook players = new(server);

    /// <summary>The player who sent the request. Null if he has not logged in.</summary>
    public PlayerCard? Asking(ServerRequest request) => players.Known(request);

    /// <summary>The id of the player who sent the request. Refuses the request if he has not logged in.</summary>
    public string Me(ServerRequest request) => players.Of(request).GameUserId;
    public void See(ServerRequest request) => players.See(request);

    public Rider? Find(string id) =>
        players.Find(id) is { } card ? new(card.GameUserId, card.Name, card.Avatar, card.Language, card.LastSeen)
        : server.Neighbours.Find(id) is var (home, person) ? new(id, server.Neighbours.NameOf(person, home.Language),
            Neighbours.FaceOf(person), home.Language, default, person)
        : null;

    public string NameOf(string id) => Find(id)?.Name ?? "";
    public string FaceOf(string id) => Find(id)?.Avatar ?? "";

    /// <summary>How many seconds ago somebody was last online. A time in the future was stored while the clock was wrong, and counts as now.</summary>
    public static double SecondsAway(Rider rider, DateTime now) =>
        Math.Max(0, (rider.Invented is { } person ? person.Away(now) : now - rider.LastSeen).TotalSeconds);

    /// <summary>Somebody's points in the races of this month.</summary>
    public int PointsOf(Rider rider, DateTime now) => rider.Invented?.RacePoints(now) ?? players.Find(rider.Id)?.PointsIn(now) ?? 0;
}
