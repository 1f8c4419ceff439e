/*
 * Checks how the herd around the rider is filled up and thinned out: how many animals are near,
 * where and how often new ones come, and when they leave. Most tests send the herd away first;
 * those that want newcomers then switch the spawner on themselves or call it directly. After
 * playing on, they look through Herd() and judge the animals mainly by their distance from the
 * rider along Z.
 */
namespace Game.Tests.Run;

public class HerdTests : RunGame
{
    [Fact]
    public void There_is_a_herd_in_sight_from_the_first_stride_on()
    {
        BeginRun();
        // One steed has to last for all 40 seconds, so its anger is put off and its front collider
        // can hit nothing.
        var steed = Rider.steed!;
        (steed.angerTimer, steed.frontCollider!.Enabled) = (1000, false);
        // The lane before him, 4 wide and 40 long, has to be free at the start.
        Assert.DoesNotContain(Herd(), static animal => MathF.Abs(animal.Position.X) < 2 && animal.Position.Z is > 0 and < 40);
        var inSight = new List<int>();
        for (int second = 0; second < 40; second++)
        {
            inSight.Add(Herd().Count(static animal => animal.Position.Z - Rider.Position.Z is > 0 and < 50));
            KeepToTheMiddle(steed);
            // Animals that lie in wait would end the ride.
            foreach (var waiting in Herd().Where(static animal => animal.state == AnimalState.idle)) Pools.Return(waiting.Object);
            Play(1);
        }
        // Two demands: none of the 40 samples may be below 3, and the first 12 seconds must
        // average at least 8. The message lists all samples.
        Assert.True(inSight.Min() >= 3 && inSight.Take(12).Average() >= 8, string.Join(' ', inSight));
    }

    [Fact]
    public void A_rider_who_stands_gets_company_from_behind()
    {
        BeginRun();
        SendHerdAway();
        // With the steed switched off he stays where he is, so newcomers can be timed without his
        // own speed playing a part.
        Rider.steed!.Enabled = false;
        Play(2.5f);
        AnimalSpawner.Instance.Enabled = true;
        var seen = new HashSet<Animal>();
        var came = new List<double>();
        double until = Time.Now + 9;
        while (Time.Now < until)
        {
            Loop.Frame();
            // Add is true only at the first sight of an animal, so each is timed and located in
            // the frame in which it appears.
            foreach (var animal in Herd())
                if (seen.Add(animal))
                {
                    came.Add(Time.Now);
                    Assert.InRange(animal.Position.Z - Rider.Position.Z, -51, -45);
                }
        }
        // With 1.39 to 1.46 seconds between arrivals, nine seconds hold six or seven of them,
        // depending on when the first comes.
        Assert.InRange(came.Count, 6, 7);
        for (int i = 1; i < came.Count; i++) Assert.InRange(came[i] - came[i - 1], 1.39, 1.46);
    }

    /// <summary>Crabs stay where they come. Whoever left his results open for an hour found a game that hardly moved any more.</summary>
    [Fact]
    public void No_crabs_pile_up_behind_a_rider_who_has_fallen()
    {
        BeginRun(Area.ocean);
        Rider.MountedCrash(hitHighObstacle: true, "test", withoutCrashAnim: false);
        const float tenMinutes = 600;
        // The longest step keeps the number of frames for ten minutes low.
        for (double end = Time.Now + tenMinutes; Time.Now < end;) Loop.Frame(Time.LongestStep);
        // The run must still be open, or the count below would say nothing about a player who
        // leaves his results alone. The lower bound of 1 shows that the herd was not simply
        // removed.
        Assert.Equal(GameState.Game, GM.Instance.gameState);
        Assert.InRange(Herd().Count, 1, 25);
    }

    [Theory]
    [InlineData(-69, true)]
    [InlineData(-71, false)]
    [InlineData(109, true)]
    [InlineData(111, false)]
    public void Animals_leave_70_behind_and_110_ahead(float from, bool stays)
    {
        BeginRun();
        SendHerdAway();
        Rider.steed!.Enabled = false;
        var zebra = Place("zebra0", from);
        Frames(1);
        Assert.Equal(stays, zebra.state != AnimalState.waitingForRecycle);
        int before = AnimalSpawner.Instance.currentHurlstormSize;
        // An animal that has left is already waiting to be recycled. For one that stayed,
        // recycling must take exactly one off the spawner's count.
        if (!stays) return;
        zebra.RecycleAnimal();
        Assert.Equal(before - 1, AnimalSpawner.Instance.currentHurlstormSize);
    }

    [Fact]
    public void Who_has_no_elephant_meets_one_after_40_metres()
    {
        BeginRun();
        SendHerdAway();
        PlayUntil(static () => Rider.Position.Z > 40, atMost: 5);
        AnimalSpawner.Instance.Enabled = true;
        AnimalSpawner.Instance.distSinceLastSpawn = 0;
        Animal? first = null;
        // Animals that come from behind or lie in wait are left out: only a running one more than
        // 60 ahead counts, and the first such must be the elephant.
        PlayUntil(() => (first = Herd().Find(a => a.state == AnimalState.running && a.Position.Z > Rider.Position.Z + 60)) is not null, atMost: 4);
        Assert.Equal(GenusName.elephant, first!.animalVariantMeta!.genusName);
    }

    [Fact]
    public void An_animal_that_waits_at_its_place_comes_once()
    {
        BeginRun();
        SendHerdAway();
        var species = AnimalManager.Instance.GetAnimalMeta(GenusName.ostrich)!;
        // The track may have ostriches of its own.
        var at = new Vector3(0, 0, Rider.Position.Z + 120);
        var place = new PositionalSpawnData(species, at, 90, 0, false, true);
        // The same place is handed over twice, and the update below gives the spawner a further
        // chance without playing a frame. Assert.Single then fails if more than one animal stands
        // there.
        AnimalSpawner.Instance.SpawnPositionalAnimal(place);
        AnimalSpawner.Instance.SpawnPositionalAnimal(place);
        AnimalSpawner.Instance.animalSpawnPosition = 130;
        AnimalSpawner.Instance.OnUpdate();
        var waiting = Assert.Single(Herd(), animal => Vector3.Distance(animal.Position, at) < 1);
        Assert.Equal(AnimalState.idle, waiting.state);
    }

    /// <summary>The player is still reaching for his mouse.</summary>
    [Fact]
    public void Who_runs_before_the_rider_at_the_start_steps_aside()
    {
        BeginRun();
        SendHerdAway();
        Rider.StartRunSetup();
        Place("zebra0", ahead: 15);
        Play(2.5f);
        // He does not steer in these 2.5 seconds, so a zebra that stayed in his lane would have
        // ended his ride.
        Assert.Equal(PlayerState.riding, Rider.state);
    }
}
