/*
 * Checks animals that wait above the ground until a rider comes: how high they leap, where they
 * come down and whether he can dodge them. OneThatWaits builds the scene with a single waiting
 * animal 88 ahead, and RideOn then carries the rider towards it frame by frame. IsMet plays this
 * through for one speed and one moment of turning aside, and judges a hit by distance.
 */
namespace Game.Tests.Rides;

public class WaitingRides : Run.RunGame
{
    /// <summary>These animals cannot leap from the ground: a bear sits in the fork of its tree, and a walrus lies on its block of ice.</summary>
    [Theory]
    [InlineData(Area.outback, "dropbear", 4.4f, 7)]
    [InlineData(Area.arctic, "walrus", 1, 5)]
    public void Some_wait_above_the_ground_and_leap_at_whoever_comes(Area area, string species, float height, float leap)
    {
        var waits = OneThatWaits(area, species);
        Assert.InRange(waits.Position.Y, height - 0.01f, leap);
        var (highest, comesDownAt) = (0f, float.MaxValue);
        for (int frame = 0; frame < 400 && comesDownAt == float.MaxValue; frame++)
        {
            RideOn();
            KeepToTheMiddle(Rider.steed!);
            // Heights count from just above its seat, so an animal that does not leap leaves
            // highest at 0 and fails.
            if (waits.Position.Y > height + 0.01f) highest = MathF.Max(highest, waits.Position.Y);
            if (waits.Position.Y == 0) comesDownAt = waits.Position.Z - Rider.Position.Z;
        }
        Assert.InRange(highest, leap, 2 * leap);
        // Near enough to hit the rider, and far enough to be dodged.
        Assert.InRange(comesDownAt, -8, 40);
        NothingWentWrong();
    }

    /// <summary>The rider turns aside half a second after the leap. Then it must never hit him, while it hits some who ride straight on.</summary>
    [Theory]
    [InlineData(Area.outback, "dropbear")]
    [InlineData(Area.arctic, "walrus")]
    public void Who_is_leapt_at_has_the_time_to_step_aside(Area area, string species)
    {
        var met = new List<string>();
        bool isDangerous = false;
        foreach (float haste in (float[])[1, 1.2f, 1.4f, 1.6f, 1.8f, 2.3f])
        {
            // Turning aside after 99 seconds means riding straight on, since a ride lasts at most
            // 600 frames, or ten seconds. One hit at any speed is enough here, while one hit after
            // stepping aside is too many.
            isDangerous |= IsMet(area, species, haste, stepsAsideAfter: 99);
            if (IsMet(area, species, haste, stepsAsideAfter: 0.5f)) met.Add($"at {haste} times the speed");
        }
        Assert.True(isDangerous, "It never gets anybody.");
        Assert.Empty(met);
    }

    static bool IsMet(Area area, string species, float haste, float stepsAsideAfter)
    {
        const float bodies = 2.4f, farEnough = 5;
        // Starts afresh, because this runs twice for each speed within one test.
        Loop.Reset(FirstDay);
        var waits = OneThatWaits(area, species);
        var steed = Rider.steed!;
        Rider._speedScale = haste;
        float since = 0;
        for (int frame = 0; frame < 600 && waits.Position.Z > steed.Position.Z - farEnough; frame++)
        {
            RideOn();
            var way = waits.Position - steed.Position;
            // The clock starts when the animal first moves. Until then the steed is kept in line
            // with it, and after the delay it turns until 5 lies between them sideways.
            if (waits.speed > 0) since += Time.Step;
            if (since == 0) steed.Position = steed.Position with { X = waits.Position.X };
            else if (since > stepsAsideAfter && MathF.Abs(way.X) < farEnough) steed.Turn(8);
            if (MathF.Abs(way.X) < bodies && MathF.Abs(way.Z) < bodies && waits.Position.Y < bodies && since > 0) return true;
        }
        return false;
    }

    static Animal OneThatWaits(Area area, string species)
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(airshipLevel: 20);
        SetOut(area);
        Play(1.2f);
        SendHerdAway();
        var rider = Rider.steed!;
        rider.frontCollider!.Enabled = false;
        // Takes one of the world's own spawning places, hidden ones included. First throws if the
        // active zones have none for this species.
        var drawn = Track.currentWorld!.activeZones.SelectMany(static zone => zone.levelChunks)
            .SelectMany(static piece => piece.Object.All<LevelPrefabSpawner>(hidden: true))
            .First(place => place.spawnAnimal && place.genusName.Name == species);
        var place = drawn.Object.Copy(rider.Position + new Vector3(0, 0, 88)).Get<LevelPrefabSpawner>()!;
        place.spawnChancePercentage = 100;
        place.SpawnRealPrefab(spawnFromPool: true);
        // Runs for two frames to bring the animal in and is then switched off, so that no others
        // join it. Single below would throw at a second idle one.
        AnimalSpawner.Instance.Enabled = true;
        Frames(2);
        AnimalSpawner.Instance.Enabled = false;
        return Herd().Single(static animal => animal.state == AnimalState.idle);
    }

    static void RideOn()
    {
        // Renewed before each frame, so that the steed's own anger does not end the ride.
        Rider.steed!.angerTimer = 100;
        Hold();
        Loop.Frame();
    }
}
