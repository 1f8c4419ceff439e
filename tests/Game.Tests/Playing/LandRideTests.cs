/*
 * Lets the bot ride 600 metres through a land and checks that a mission gets done, that nothing
 * goes wrong, and that gaps in the track are marked. For each seed the test enters the zoo, sets
 * out, plants the mission and calls Ride, which moves the finger before each frame, looks around
 * now and then, and revives the rider after a crash. The tallies are fields of the test object,
 * which xUnit makes anew for each land, so they add up over the seeds of one land only.
 */
using Game.Tests.Run;

namespace Game.Tests.Playing;

/// <summary>
/// The bot rides through every land and goes on after each fall. To tune a land, let it ride 5,000 metres with ten seeds and read the output: it
/// lists everything that the bot has met, and which piece of track ended the most rides.
/// </summary>
public class LandRideTests : RunGame
{
    const int Metres = 600, Dice = 1, FramesBetweenLooks = 10;

    public static readonly TheoryData<Area> Lands = [.. Enum.GetValues<Area>().Where(static area => area is not (Area.None or Area.Tutorial))];

    readonly HashSet<string> met = [];
    /// <summary>
    /// The keys of passed are pieces of track, those of ended a piece, a space and what ended the
    /// ride there.
    /// </summary>
    readonly SortedDictionary<string, int> passed = [], ended = [];
    readonly List<EffectObstacleBase> grounds = [];
    readonly List<SkyHazard> skies = [];
    readonly List<Pickup> finds = [];
    readonly List<Collider> bodies = [];

    [Theory, MemberData(nameof(Lands))]
    public void The_bot_rides_on_and_on(Area land)
    {
        for (ulong dice = 1; dice <= Dice; dice++)
        {
            EnterTheZoo();
            World.Seed(dice * 977);
            SetOut(land);
            var mission = Errand(land);
            Ride();
            Assert.Equal(1, mission.Share);
            NothingWentWrong();
        }
        Assert.NotEmpty(met);
        var output = TestContext.Current.TestOutputHelper;
        output?.WriteLine($"{land}: {string.Join(", ", met.Order())}");
        // The space after the piece keeps a name from also matching longer names that begin with
        // it.
        foreach (var (piece, times) in passed) output?.WriteLine($"{piece} {times}: {string.Join(", ", ended.Where(end => end.Key.StartsWith(piece + ' ')))}");
    }

    /// <summary>A mission that makes the bot ride past everything in the land.</summary>
    static Mission Errand(Area land)
    {
        var tracker = MissionManager.Instance.GetActiveMissionController()!;
        var slot = new MissionProgress(tracker);
        // The mission is built from a made-up table row, and its task, area and target are
        // overwritten below. The target of Metres - 100 = 500 is reached before the ride stops at
        // 600, so the share must be 1 by then.
        slot.Initialise(0, MissionBuilder.Instance.BuildMissionPool("header\n7,33,5,0,1")!.All[0]);
        tracker.trackedMissions.Clear();
        tracker.trackedMissions.Add(slot);
        var mission = slot.missionInstance!;
        (mission.task, mission.modifiers, mission.areaReq, mission.taskTarget) = (MissionTask.distanceTravelled, [], land, Metres - 100);
        return mission;
    }

    void Ride()
    {
        var finger = new RidingFinger();
        var before = Ends();
        string last = "";
        for (int frame = 0; Rider.Position.Z < Metres; frame++)
        {
            // A catch would stop time.
            if (AnimalCaptureController.Instance.currentState != CaptureState.none) AnimalCaptureController.Instance.CancelCapturing();
            finger.Move();
            Loop.Frame();
            string piece = PieceAt(Rider.Position.Z);
            // Counts a piece when the rider comes onto it, not once for every frame spent there.
            if (piece != last) Count(passed, last = piece);
            if (frame % FramesBetweenLooks == 0) LookAround();
            if (Rider.state != PlayerState.crashed) continue;
            var after = Ends();
            // The cause of this fall is the first one whose count differs from that before the
            // fall. First throws if no count has changed.
            Count(ended, $"{piece} {after.First(end => before.GetValueOrDefault(end.Key) != end.Value).Key}");
            before = after;
            GoOn();
        }
    }

    /// <summary>
    /// Copies the counts, as the game goes on changing its own. Without a copy, before and after
    /// would be equal at each fall.
    /// </summary>
    static Dictionary<string, long> Ends() => new((IEnumerable<KeyValuePair<string, long>>)ByName.Read(GM.Instance, "endedBy")!);

    static void Count(SortedDictionary<string, int> tally, string what) => tally[what] = tally.GetValueOrDefault(what) + 1;

    /// <summary>Revives the rider at once, as after a film.</summary>
    static void GoOn()
    {
        UIController.Instance.StopRoutines();
        Rider.safeRevivePoint = Rider.FindSafeSpawnPlace(0);
        // If no safe place was found, tries the middle of the path every 2 metres from the rider
        // onwards, until there is ground.
        for (float z = Rider.Position.Z; Rider.safeRevivePoint == Vector3.Zero; z += 2)
            if (new Vector3(Track.GetPathStateAt(z).pathMiddle, 0, z) is var place && Rider.IsGroundAtLocation(place)) Rider.safeRevivePoint = place;
        Rider.SetupRevivePoint();
        Rider.RevivePlayer();
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
    }

    /// <summary>
    /// Takes the first block that ends beyond z, which is the right one as long as the list runs
    /// from near to far.
    /// </summary>
    static string PieceAt(float z) => Track.currentBlocks.Find(block => block.finalZPositon > z).combinedInstance?.Name ?? "?";

    void LookAround()
    {
        const float near = 12, ahead = 60;
        Scene.GetAll(grounds);
        Scene.GetAll(skies);
        Scene.GetAll(finds);
        foreach (Component thing in grounds.Concat<Component>(skies).Concat(finds))
            if (MathF.Abs(thing.Position.Z - Rider.Position.Z) < near) met.Add(thing is Pickup ? thing.Object.Name : thing.GetType().Name);

        var path = Track.GetPathStateAt(Rider.Position.Z + ahead);
        Assert.True(path.isValid);
        // Tries places 2 metres apart across the path: between walls at -6 and 6 these are -5, -3
        // and so on up to 5.
        for (float x = path.leftWallX + 1; x < path.rightWallX; x += 2)
        {
            var place = new Vector3(x, 0, Rider.Position.Z + ahead);
            if (Rider.IsGroundAtLocation(place)) continue;
            Physics.OverlapBall(place, 1, bodies, Layers.Obstacle);
            // Where ground is missing, an obstacle marked as a fall edge must lie within 1 metre.
            // Otherwise the rider could fall where nothing shows it.
            Assert.True(bodies.Exists(static body => body.Get<Obstacle>() is { isFallEdge: true }),
                $"There is a gap at {place} in {PieceAt(place.Z)} that nobody drew");
            met.Add("Drop");
        }
    }
}
