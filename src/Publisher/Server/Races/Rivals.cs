using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>A rival in a race: his lane, who he is, and the address of his recorded ride.</summary>
sealed record Rival(int Track, string GameUserId, string ClanName, string ClanAvatar, string Url);

/// <summary>
/// Finds rivals for a player. A rival is a recorded ride together with an invented person. The same ride is used for different people, but only
/// for those who usually get about that far.
/// </summary>
sealed class Rivals(GameServer server)
{
    const int Most = 3, Looks = 64, RememberedRivals = 30, OwnEvery = 4;
    const double Shortest = 150, Longest = 3000, UsualWithin = 0.25, Boring = 0.4;

    const int LookIs = 42, Chosen = 43;

    /// <summary>The rivals' distances in a player's very first race, in metres. Anybody can beat these.</summary>
    static readonly int[] first = [120, 200, 300];

    /// <summary>
    /// The rivals' distances, as parts of the player's usual one. They are far apart, because his own distance varies much: so he gets every
    /// place now and then.
    /// </summary>
    static readonly double[] usual = [0.35, 0.9, 2];

    readonly RideShelf shelf = new(server.Rides);
    readonly Kept<FriendBook> friends = server.Keep<FriendBook>("friends");
    readonly Town town = new(server);

    public static double UsualMetres(Person person) => Shortest * Math.Pow(Longest / Shortest, person.Skill);

    static string LookOf(Person person)
    {
        int Part(int what, int most) => (int)(most * Fate.Of(person.Number, what, LookIs));
        string head = Neighbours.HeadOf(person) is { Length: > 0 } seen ? seen : $"{(Part(0, 2) == 0 ? 'F' : 'M')}_{Part(1, 6)}";
        return $"{head}_{Part(2, 6)}_{2 + Part(3, Looks)}";
    }

    public bool HasTrack(string sceneName) => shelf.On(sceneName).Count > 0;

    /// <summary>
    /// Chooses a rival for each of the other lanes. In every fourth race one of them is the player's own best ride. It has no id, so that he
    /// cannot become his own friend.
    /// </summary>
    /// <returns>The rivals, and the distance that each of them reaches.</returns>
    public (List<Rival> Rivals, List<int> Metres) For(string racerId, Racer racer, string sceneName, int lane, string language)
    {
        var wanted = racer.Races == 0 ? first.Select(static metres => (double)metres).ToArray() : [.. usual.Select(part => part * racer.Usual)];
        var found = Choose([.. shelf.On(sceneName).Where(ride => ride.Lane != lane)], wanted, racer.LastRides);
        racer.LastRides = [.. found.Select(static ride => ride.Key)];
        var metres = new List<int>();
        bool meetsHimself = racer.Races % OwnEvery == OwnEvery - 1 && racer.Own.ContainsKey(sceneName);
        var rivals = new List<Rival>();
        foreach (var ride in found)
        {
            string file = RivalFile(racerId, rivals.Count);
            if (meetsHimself && OwnRide(racerId, sceneName) is { } own && (int?)own["rti"] == ride.Lane)
            {
                Keep(file, own);
                rivals.Add(new(ride.Lane, "", "", "", server.Files.AddressOf(file)));
                metres.Add(racer.Own[sceneName]);
                continue;
            }
            var (person, home) = RiderFor(racerId, racer, ride.Metres, language);
            if (Unpack(ride.File) is not { } race) continue;
            var clan = town.ClanOf(Neighbours.IdOf(person));
            (race["rpn"], race["ra"], race["rsi"]) = (server.Neighbours.NameOf(person, home.Language), Neighbours.FaceOf(person), LookOf(person));
            Keep(file, race);
            racer.LastRivals.Insert(0, person.Number);
            rivals.Add(new(ride.Lane, Neighbours.IdOf(person), clan?.Name ?? "", clan?.Avatar ?? "", server.Files.AddressOf(file)));
            metres.Add(ride.Metres);
        }
        if (racer.LastRivals.Count > RememberedRivals) racer.LastRivals.RemoveRange(RememberedRivals, racer.LastRivals.Count - RememberedRivals);
        return (rivals, metres);
    }

    /// <summary>Chooses a ride for each lane, so that together they match the wanted distances best.</summary>
    static List<Ride> Choose(Ride[] rides, double[] wanted, List<string> last)
    {
        var lanes = rides.GroupBy(static ride => ride.Lane).Select(static lane => lane.ToArray()).Take(Most).ToArray();
        List<Ride> best = [];
        double least = double.MaxValue;
        foreach (int[] order in Orders(lanes.Length))
        {
            var chosen = lanes.Select((lane, i) => lane.MinBy(ride => Miss(ride, wanted[order[i]], last))!).ToList();
            double miss = chosen.Select((ride, i) => Miss(ride, wanted[order[i]], last)).Sum();
            if (miss < least) (best, least) = (chosen, miss);
        }
        return best;
    }

    /// <summary>
    /// How badly a ride matches the wanted distance. A ride of the last race counts as worse, so that it is repeated only if all others are
    /// much too long or too short.
    /// </summary>
    static double Miss(Ride ride, double wanted, List<string> last) => Math.Abs(Math.Log(ride.Metres / wanted)) + (last.Contains(ride.Key) ? Boring : 0);

    static IEnumerable<int[]> Orders(int count) => count switch
    {
        <= 1 => [[0]],
        2 => [[0, 2], [2, 0]],
        _ => [[0, 1, 2], [0, 2, 1], [1, 0, 2], [1, 2, 0], [2, 0, 1], [2, 1, 0]],
    };

    /// <summary>
    /// An invented person who usually gets about this far. Friends of the player come first, then members of his clan, then people who speak
    /// his language.
    /// </summary>
    (Person, OldClan) RiderFor(string racerId, Racer racer, int metres, string language)
    {
        var known = friends.Value.Friends.GetValueOrDefault(racerId) ?? [];
        HashSet<Person> fellows = town.ClanOf(racerId) is { } own ? [.. town.FellowsIn(own)] : [];
        return server.Neighbours.Clans.SelectMany(static clan => clan.Members.Select(person => (person, clan)))
            .Where(one => !racer.LastRivals.Contains(one.person.Number))
            .OrderByDescending(one => Math.Abs(UsualMetres(one.person) / metres - 1) <= UsualWithin)
            .ThenByDescending(one => known.Contains(Neighbours.IdOf(one.person)))
            .ThenByDescending(one => fellows.Contains(one.person)).ThenByDescending(one => one.clan.Language == language)
            .ThenBy(one => Fate.Of(one.person.Number, racer.Races, Chosen)).First();
    }

    void Keep(string file, JsonObject race) => server.Files.Keep(file, Encoding.UTF8.GetBytes(Pack(race)));

    static string RivalFile(string racerId, int place) => $"rival-{racerId}-{place}.dat";
    public static string UploadOf(string racerId) => $"race-{racerId}.dat";

    /// <summary>Deletes all files with the player's rides.</summary>
    public void Forget(string racerId, Racer racer)
    {
        server.Files.Delete(UploadOf(racerId));
        for (int place = 0; place < Most; place++) server.Files.Delete(RivalFile(racerId, place));
        foreach (string scene in racer.Own.Keys) server.Files.Delete(OwnFile(racerId, scene));
    }

    static string OwnFile(string racerId, string sceneName) => $"own-{racerId}-{sceneName}.dat";

    JsonObject? OwnRide(string racerId, string sceneName) =>
        server.Files.Find(OwnFile(racerId, sceneName)) is { } bytes ? Unpack(Encoding.UTF8.GetString(bytes)) : null;

    /// <summary>Keeps the player's ride if it is his best on this track, so that he can race against himself.</summary>
    public void Remember(string racerId, Racer racer, string sceneName, int metres, string uploaded)
    {
        if (metres <= racer.Own.GetValueOrDefault(sceneName) || server.Files.Find(uploaded) is not { } bytes) return;
        if (Unpack(Encoding.UTF8.GetString(bytes)) is not { } race || (string?)race["rsn"] != sceneName) return;
        if (server.Files.Keep(OwnFile(racerId, sceneName), bytes)) racer.Own[sceneName] = metres;
    }

    static string Pack(JsonObject race)
    {
        using var packed = new MemoryStream();
        using (var gzip = new GZipStream(packed, CompressionLevel.Fastest)) gzip.Write(Encoding.UTF8.GetBytes(Json.Write(race)));
        return Convert.ToBase64String(packed.ToArray());
    }

    /// <summary>Unpacks a recorded race. Null if it is no race, or if it is larger than any race can be.</summary>
    static JsonObject? Unpack(string file)
    {
        const int longestFile = 512 << 10, longestText = 8 << 20;
        if (file.Length > longestFile) return null;
        try
        {
            using var gzip = new GZipStream(new MemoryStream(Convert.FromBase64String(file)), CompressionMode.Decompress);
            using var text = new MemoryStream();
            byte[] part = new byte[1 << 16];
            for (int read; (read = gzip.Read(part)) > 0; text.Write(part, 0, read))
                if (text.Length > longestText) return null;
            return Json.Object(Encoding.UTF8.GetString(text.ToArray()));
        }
        catch (Exception error) when (error is FormatException or InvalidDataException) { return null; }
    }
}
