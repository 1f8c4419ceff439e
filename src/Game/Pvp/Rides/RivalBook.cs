using System.Globalization;

namespace Trovano;

/// <summary>
/// The rides that rivals are made of, in one file for each track: content/Races/Rides/jungle1.txt. The first line is the track's print.
/// Each other line is a ride: its lane, its metres, and the race itself.
/// </summary>
static class RivalBook
{
    const string Folder = "Races/Rides/";

    /// <summary>
    /// The distances in metres that the rides of a track should have, as far as such rides can be had. Most people fall soon, so most rides
    /// are short. Each of the four lanes takes every fourth distance, so that it has short and long ones.
    /// </summary>
    public static readonly int[] Wanted = [110, 125, 145, 165, 190, 220, 255, 300, 350, 410, 490, 590, 710, 850, 1000, 1200, 1450, 1750, 2100, 2500];

    public const int Lanes = 4;

    /// <summary>With a single ride on a lane, everybody would meet the same rival in race after race.</summary>
    public const int FewestInALane = 3;

    public static int LaneOf(int place) => place % Lanes;

    public static IEnumerable<(int Lane, int Metres, string File)> Read(string scene) =>
        (Content.Text($"{Folder}{scene}.txt") ?? "").Split('\n', StringSplitOptions.RemoveEmptyEntries).Skip(1).Select(static line => line.Split(' '))
            .Select(static row => (int.Parse(row[0], CultureInfo.InvariantCulture), int.Parse(row[1], CultureInfo.InvariantCulture), row[2]));

    public static void Write(string scene, string print, IEnumerable<PVPRecordData> rides)
    {
        string file = Path.Combine(Content.Folder, Folder + scene + ".txt");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllText(file, print + "\n" + string.Concat(rides.Select(static ride => $"{ride.trackIndex} {ride.distance} {PVPRecordUtils.Write(ride)}\n")));
    }

    /// <summary>The command that rides the tracks of this world anew.</summary>
    public static string Command(PVPSceneData scene) => $"./play --races {scene.TargetArea}";

    [ContentCheck(Folder + "*.txt")]
    static void Check(string path)
    {
        string name = Path.GetFileNameWithoutExtension(path);
        string[] lines = Content.Text(path)!.TrimEnd('\n').Split('\n');
        if (PVPSceneData.ReadAll().Find(scene => scene.Name == name) is not { } scene)
            throw new ContentError("content/" + path, 1, $"there is no track \"{name}\" in content/{PVPSceneData.File}.json");
        if (lines[0] != scene.Print) throw Wrong(0, $"these rides belong to another track than {scene.name}");
        for (int i = 1; i < lines.Length; i++)
            if (lines[i].Split(' ') is not [_, _, var file] || PVPRecordUtils.Read(file) is not { } ride) throw Wrong(i, "no race can be read here");
            else if (ride.sceneName != scene.name) throw Wrong(i, $"it was ridden on {ride.sceneName}, but the track is {scene.name}");

        ContentError Wrong(int line, string what) => new("content/" + path, line + 1, $"{what}; {Command(scene)} rides it anew");
    }
}
