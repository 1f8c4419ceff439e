using System.Diagnostics;
using System.Text.RegularExpressions;

namespace Trovano;

/// <summary>
/// Makes the rides for the rivals of all races, and records what lies on each track. Needed after every change of a world, of how an animal
/// runs, or of the rider. The bot rides them, and overlooks more things the sooner it is to fall.
/// </summary>
public static class RivalRides
{
    /// <summary>How many rides are tried on a track, how many more each time that a lane has too few, and when to give up.</summary>
    const int MostTries = 70, MoreTries = 20, EndlessTries = 250;

    const float NearEnough = 0.18f, LongestSeconds = 400, Corrects = 1.25f, Leeway = 0.5f;

    /// <summary>Rides in all worlds, or in those that are named. Each world has a process of its own.</summary>
    public static int Ride(string[] lands)
    {
        var all = PVPSceneData.ReadAll();
        var areas = all.Select(static scene => scene.TargetArea).Distinct()
            .Where(area => lands.Length == 0 || lands.Contains(area.ToString(), StringComparer.OrdinalIgnoreCase)).ToArray();
        if (areas.Length < Math.Max(1, lands.Length))
        {
            Console.Error.WriteLine($"There are no races in {string.Join(", ", lands)}; there are some in {string.Join(", ", all.Select(static scene => scene.TargetArea).Distinct())}");
            return 2;
        }
        bool done = areas.Length > 1 ? InProcesses(areas) : all.Where(scene => scene.TargetArea == areas[0]).All(Ride);
        if (areas.Length > 1) Console.WriteLine(done ? "All rivals have ridden" : "Some lands have too few rides: see above");
        return done ? 0 : 1;
    }

    static bool InProcesses(Area[] areas)
    {
        bool done = true;
        Parallel.ForEach(areas, new ParallelOptions { MaxDegreeOfParallelism = System.Environment.ProcessorCount }, area =>
        {
            using var process = Process.Start(System.Environment.ProcessPath!, ["--races", area.ToString()]);
            process.WaitForExit();
            if (process.ExitCode != 0) done = false;
        });
        return done;
    }

    static bool Ride(PVPSceneData scene)
    {
        var drill = Enter(scene);
        string print = PrintOf(drill);
        WritePrint(scene, print);
        var kept = new PVPRecordData?[RivalBook.Wanted.Length];
        float[] overlooks = [.. RivalBook.Wanted.Select(Overlooks)];
        int tries = 0, most = MostTries;
        do
        {
            for (; tries < most && Worst(kept) is { Miss: > NearEnough } worst; tries++) Try(worst.Place);
            LeaveOutStrays(kept);
            most = tries + MoreTries;
        }
        while (!HasEnough(kept) && tries < EndlessTries);
        PVPRecordData[] rides = [.. kept.OfType<PVPRecordData>().OrderBy(static ride => ride.distance)];
        RivalBook.Write(scene.Name, print, rides);
        Console.WriteLine(
            $"{scene.Name}-{print}: {rides.Length} rides from {rides.FirstOrDefault()?.distance} to {rides.LastOrDefault()?.distance} metres, of {tries}");
        return HasEnough(kept);

        void Try(int wanted)
        {
            drill.Scene = scene with { Print = print };
            (drill.Lane, drill.Steed) = (RivalBook.LaneOf(wanted), SteedFor(scene, tries));
            var ridden = RideOnce(drill, overlooks[wanted], (ulong)(tries + 1));
            // Worlds are not equally hard. If the ride got too far, the bot overlooks more the next time.
            overlooks[wanted] *= ridden is null || ridden.distance > RivalBook.Wanted[wanted] ? Corrects : 1 / Corrects;
            if (ridden is not { } ride) return;
            int place = Enumerable.Range(0, kept.Length)
                .Where(i => RivalBook.LaneOf(i) == ride.trackIndex).MinBy(i => Miss(ride, i) - (kept[i] is null ? 1 : 0));
            if (Miss(ride, place) < Miss(kept[place], place)) kept[place] = ride;
        }
    }

    static bool HasEnough(PVPRecordData?[] kept) =>
        Enumerable.Range(0, RivalBook.Lanes).All(lane => kept.Count(ride => ride?.trackIndex == lane) >= RivalBook.FewestInALane);

    /// <summary>Leaves out the rides whose ghosts fall elsewhere than their riders did.</summary>
    static void LeaveOutStrays(PVPRecordData?[] kept)
    {
        int[] places = [.. Enumerable.Range(0, kept.Length).Where(i => kept[i] is not null)];
        float[] misses = GhostTrial.Misses(Array.ConvertAll(places, i => kept[i]!));
        for (int i = 0; i < places.Length; i++)
            if (!(MathF.Abs(misses[i]) < GhostTrial.Near - Leeway)) kept[places[i]] = null;
    }

    static (int Place, float Miss) Worst(PVPRecordData?[] kept) =>
        Enumerable.Range(0, kept.Length).Select(i => (i, Miss(kept[i], i))).MaxBy(static one => one.Item2);

    /// <summary>How far the ride is from the wanted distance, as the logarithm of the factor between them.</summary>
    static float Miss(PVPRecordData? ride, int place) => ride is null ? 9 : MathF.Abs(MathF.Log(ride.distance / (float)RivalBook.Wanted[place]));

    /// <summary>Measured: a rider who overlooks 5 percent of all things gets 700 metres far, with 10 percent it is 230, with 20 percent a hundred.</summary>
    static float Overlooks(int metres) => Math.Clamp(8 * MathF.Pow(metres, -0.78f), 0.015f, 0.2f);

    /// <summary>An animal of the world in which the track lies.</summary>
    static string? SteedFor(PVPSceneData scene, int number) =>
        AnimalManager.Instance.SpeciesOf(scene.TargetArea) is { Length: > 0 } species ? species[number % species.Length].animalVariantsMeta[0].id : null;

    internal static RaceDrill Enter(PVPSceneData scene)
    {
        Game.Start(new() { Scene = "GameScene", Seed = 1, Start = "late" });
        PublisherLink.Publisher.Rules.Videos = false;
        var drill = new GameObject("race").Add<RaceDrill>(drill => drill.Scene = scene);
        Scene.Add(drill.Object);
        WaitFor(() => drill.IsRunning);
        return drill;
    }

    internal static string PrintOf(RaceDrill drill, Action<string>? told = null, float aside = 0)
    {
        AnimalSpawner.Instance.Enabled = false;
        var print = Scene.Add(new GameObject("print")).Add<TrackPrint>(print => (print.Told, print.Aside) = (told, aside));
        WaitFor(() => print.IsWhole);
        print.Object.Destroy();
        AnimalSpawner.Instance.Enabled = true;
        return print.Text;
    }

    /// <summary>Null if the rider did not fall before the end of the track's print.</summary>
    static PVPRecordData? RideOnce(RaceDrill drill, float overlooks, ulong dice)
    {
        World.Seed(dice);
        drill.Again();
        WaitFor(() => drill.IsRunning);
        var finger = drill.Object.Add<RivalsFinger>(f => f.Finger = new(new(overlooks, new(dice))));
        for (double end = Time.Now + LongestSeconds;
            Time.Now < end && Player.Instance.state != PlayerState.crashed && GM.Instance.RunMetres < TrackPrint.Metres;) Loop.Frame();
        bool fell = Player.Instance.state == PlayerState.crashed;
        finger.DestroyNow();
        // The fall itself belongs to the ride.
        for (int frame = 0; frame < 30; frame++) Loop.Frame();
        return fell ? PVPManager.Instance.record!.StopRecord() : null;
    }

    static void WaitFor(Func<bool> done)
    {
        for (int frame = 0; !done(); frame++)
        {
            if (frame > 60 * 120) throw new TimeoutException("The race does not begin: " + string.Join('\n', Log.FirstErrors));
            Loop.Frame();
        }
    }

    /// <summary>The worlds are ridden at the same time, but the tracks of all of them stand in one file.</summary>
    static void WritePrint(PVPSceneData scene, string print)
    {
        string file = Path.Combine(Content.Folder, PVPSceneData.File + ".json");
        using var mutex = new Mutex(initiallyOwned: false, "trovano-races");
        mutex.WaitOne();
        try { File.WriteAllText(file, Regex.Replace(File.ReadAllText(file), $$"""("name": "{{scene.Name}}"[^}]*?)(, "print": "[^"]*")? }""", $$"""$1, "print": "{{print}}" }""")); }
        finally { mutex.ReleaseMutex(); }
    }

    /// <summary>The order makes it touch as early in the frame as a real finger.</summary>
    [Order(-1000)]
    sealed class RivalsFinger : Component
    {
        public RidingFinger Finger = null!;
        public override void OnUpdate() => Finger.Move();
    }
}
