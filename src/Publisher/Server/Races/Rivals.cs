using System.IO.Compression;
using System.Text;
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>A rival: on which lane he rides, who he is, and where his ride can be fetched.</summary>
sealed record Rival(int Track, string GameUserId, string ClanName, string ClanAvatar, string Url);

/// <summary>
/// Finds rivals for a racer. A ride is how somebody once rode; a rider is who he is. The same ride is handed out in many clothes, to riders
/// to whom its length is usual.
/// </summary>
sealed class Rivals(GameServer server)
{
    const int Most = 3, Looks = 64, RememberedRivals = 30, OwnEvery = 4;
    const double Shortest = 150, Longest = 3000, UsualWithin = 0.25, Boring = 0.4;

    const int LookIs = 42, Chosen = 43;

    /// <summary>For the very first race: metres that anybody can beat.</summary>
    static readonly int[] first = [120, 200, 300];

    /// <summary>Shares of the racer's usual metres. Most of his rides end far from them, so his rivals stand far apart: each place is his sometimes.</summary>
    static readonly double[] usual = [0.35, 0.9, 2];

    readonly RideShelf shelf = new(server.Rides);
    readonly Kept<FriendBook> friends = server.Keep<FriendBook>("friends");
    readonly Town town = new(server);

    public static double UsualMetres(Person person) => Shortest * Math.Pow(Longest / Shortest, person.Skill);

    static string LookOf(Person person)
    {
        int Part(int what, int most) => (int)(most * Fate.Of(person.Number, what, LookIs));
        return $"{(Part(0, 2) == 0 ? 'F' : 'M')}_{Part(1, 6)}_{Part(2, 6)}_{2 + Part(3, Looks)}";
    }

    public bool HasTrack(string sceneName) => shelf.On(sceneName).Count > 0;

    /// <summary>One on each other lane. His own best ride comes back in every fourth race, without an id: nobody befriends himself.</summary>
    /// <returns>Who rides, and how far each of them gets.</returns>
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

    /// <summary>Of all ways to give each wanted length to a lane the one that fits best.</summary>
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

    /// <summary>A ride of his last race comes again only if every other would be far too good or too bad.</summary>
    static double Miss(Ride ride, double wanted, List<string> last) => Math.Abs(Math.Log(ride.Metres / wanted)) + (last.Contains(ride.Key) ? Boring : 0);

    static IEnumerable<int[]> Orders(int count) => count switch
    {
        <= 1 => [[0]],
        2 => [[0, 2], [2, 0]],
        _ => [[0, 1, 2], [0, 2, 1], [1, 0, 2], [1, 2, 0], [2, 0, 1], [2, 1, 0]],
    };

    /// <summary>Somebody to whom this length is usual: rather a friend, then a fellow of the racer's clan, then one who speaks his language.</summary>
    (Person, OldClan) RiderFor(string racerId, Racer racer, int metres, string language)
    {
        var known = friends.Value.Friends.GetValueOrDefault(racerId) ?? [];
        HashSet<Person> fellows = town.ClanOf(racerId) is { } own ? [.. town.FellowsIn(own)] : [];
        return server.Neighbours.Clans.SelectMany(static clan => clan.Members.Select(person => (person, clan)))
            .Where(one => !racer.LastRivals.Contains(one.person.Number))
            .OrderByDescending(one => Math.Abs(UsualMetres(one.person) / metres - 1) <= UsualWithin)
            .ThenByDescending(one => known.Contains(Neighbours.IdOf(one.person))).ThenByDescending(one => fellows.Contains(one.person)).ThenByDescending(one => one.clan.Language == language)
            .ThenBy(one => Fate.Of(one.person.Number, racer.Races, Chosen)).First();
    }

    void Keep(string file, JsonObject race) => server.Files.Keep(file, Encoding.UTF8.GetBytes(Pack(race)));

    static string RivalFile(string racerId, int place) => $"rival-{racerId}-{place}.dat";
    public static string UploadOf(string racerId) => $"race-{racerId}.dat";

    /// <summary>Nothing that he rode stays behind.</summary>
    public void Forget(string racerId, Racer racer)
    {
        server.Files.Delete(UploadOf(racerId));
        for (int place = 0; place < Most; place++) server.Files.Delete(RivalFile(racerId, place));
        foreach (string scene in racer.Own.Keys) server.Files.Delete(OwnFile(racerId, scene));
    }

    static string OwnFile(string racerId, string sceneName) => $"own-{racerId}-{sceneName}.dat";

    JsonObject? OwnRide(string racerId, string sceneName) =>
        server.Files.Find(OwnFile(racerId, sceneName)) is { } bytes ? Unpack(Encoding.UTF8.GetString(bytes)) : null;

    /// <summary>A racer's ride came with his result. The best one on each track is kept, to race against himself.</summary>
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

    /// <summary>None for what is no race, or is larger than any.</summary>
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
