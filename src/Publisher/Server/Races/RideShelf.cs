using System.Globalization;

namespace Publisher;

/// <summary>A recorded ride for rivals: its lane, its distance in metres, and the packed recording.</summary>
sealed record Ride(string Key, int Lane, int Metres, string File);

/// <summary>All recorded rides that ship with the game. Each track has a file, such as content/Races/Rides/jungle1.txt.</summary>
sealed class RideShelf(string folder)
{
    readonly Dictionary<string, Ride[]> known = [];

    /// <summary>The rides on a track. Its name has a hash of the track behind it, as in "jungle1-7f3ac1d2". Empty if there are no rides for it.</summary>
    public IReadOnlyList<Ride> On(string sceneName)
    {
        int end = sceneName.LastIndexOf('-');
        if (end <= 0 || !sceneName.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '-')) return [];
        if (!known.TryGetValue(sceneName, out var rides)) known[sceneName] = rides = Read(sceneName[..end], sceneName[(end + 1)..]);
        return rides;
    }

    /// <summary>
    /// Reads the rides of a track. The first line of the file is the hash of the track on which they were recorded. If the track has changed
    /// since, they are useless.
    /// </summary>
    Ride[] Read(string track, string print)
    {
        string file = Path.Combine(folder, track + ".txt");
        if (!File.Exists(file)) return [];
        string[] lines = File.ReadAllLines(file);
        return lines.Length == 0 || lines[0] != print ? [] :
            [.. lines.Skip(1).Select(static line => line.Split(' '))
                .Select((row, i) => new Ride($"{track}/{i}", int.Parse(row[0], CultureInfo.InvariantCulture),
                    int.Parse(row[1], CultureInfo.InvariantCulture), row[2]))];
    }
}
