using System.Globalization;

namespace Publisher;

/// <summary>A ride that rivals are made of: its lane, its metres, and the race itself as it travels.</summary>
sealed record Ride(string Key, int Lane, int Metres, string File);

/// <summary>All rides that ship with the game, a file a track: content/Races/Rides/jungle1.txt.</summary>
sealed class RideShelf(string folder)
{
    readonly Dictionary<string, Ride[]> known = [];

    /// <summary>A track is called by its name and its print, as "jungle1-7f3ac1d2". None for one that nobody has ridden.</summary>
    public IReadOnlyList<Ride> On(string sceneName)
    {
        int end = sceneName.LastIndexOf('-');
        if (end <= 0 || !sceneName.All(static letter => char.IsAsciiLetterOrDigit(letter) || letter == '-')) return [];
        if (!known.TryGetValue(sceneName, out var rides)) known[sceneName] = rides = Read(sceneName[..end], sceneName[(end + 1)..]);
        return rides;
    }

    /// <summary>The first line names the print of the track on which all were ridden.</summary>
    Ride[] Read(string track, string print)
    {
        string file = Path.Combine(folder, track + ".txt");
        if (!File.Exists(file)) return [];
        string[] lines = File.ReadAllLines(file);
        return lines.Length == 0 || lines[0] != print ? [] :
            [.. lines.Skip(1).Select(static line => line.Split(' '))
                .Select((row, i) => new Ride($"{track}/{i}", int.Parse(row[0], CultureInfo.InvariantCulture), int.Parse(row[1], CultureInfo.InvariantCulture), row[2]))];
    }
}
