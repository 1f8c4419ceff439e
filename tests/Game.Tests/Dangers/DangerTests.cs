/*
 * Exercises what can slow, burn or throw a rider: crashes, fire, water, ice, webs and hazards from
 * the sky. Most tests call Stop, then hand the frozen steed one effect or copy a hazard into the
 * scene, let time pass and read the state of Rider and Steed. Where the steed's own update matters
 * after Stop, as with ice and webs, the test enables it again once the effect has been handed
 * over. The tests on wading and on the young camel start with BeginRun instead, because there the
 * steed has to keep running.
 */
using Game.Tests.Run;
using static Trovano.EffectObstacleBase;

namespace Game.Tests.Dangers;

public class DangerTests : RunGame
{
    /// <summary>
    /// Looked up at each use, so after Mount it gives the new animal. It needs a rider in the
    /// saddle.
    /// </summary>
    static Animal Steed => Rider.steed!;

    /// <summary>Puts the rider onto an animal that stands still, so that nothing else can happen to him.</summary>
    static void Stop()
    {
        BeginRun();
        SendHerdAway();
        // 60 lies well beyond the first 25, where a crash is ignored, so later crashes in these
        // tests count.
        Steed.Position = new(0, 0, 60);
        // A disabled steed no longer moves by itself. Tests that need its update must switch it on
        // again.
        Steed.Enabled = false;
        Frames(2);
    }

    /// <summary>
    /// The limit itself is still protected: at 25 the crash is ignored, at 25.01 it counts.
    /// </summary>
    [Theory, InlineData(25, false), InlineData(25.01f, true)]
    public void Nobody_crashes_on_the_first_metres(float z, bool crashes)
    {
        Stop();
        Steed.Position = Steed.Position with { Z = z };
        Rider.MountedCrash(false, "HIT_ANIMAL", false);
        Assert.Equal(crashes, Rider.state == PlayerState.crashed);
    }

    [Fact]
    public void A_burning_rider_is_lost_after_ten_seconds()
    {
        Stop();
        Rider.StartFire();
        // 9.9 and then 0.3 seconds enclose the limit: still riding at 9.9, lost by 10.2.
        Play(9.9f);
        Assert.Equal(PlayerState.riding, Rider.state);
        Play(0.3f);
        Assert.Equal(PlayerState.crashed, Rider.state);
        Assert.False(Rider.onFire);
    }

    [Fact]
    public void Who_is_just_landing_when_his_time_is_up_gets_away_with_it()
    {
        Stop();
        Rider.StartFire();
        Play(9.9f);
        // The ten seconds run out while he is landing. Back in the riding state, two more seconds
        // bring no crash although he still burns, so the missed loss is not made up for later.
        Rider.state = PlayerState.landing;
        Play(0.3f);
        Rider.state = PlayerState.riding;
        Play(2);
        Assert.Equal((PlayerState.riding, true), (Rider.state, Rider.onFire));
    }

    [Fact]
    public void Water_puts_a_fire_out_at_once()
    {
        Stop();
        Rider.StartFire();
        Play(5);
        Steed.HandleEffectObstacle(Make<Water>(), EVENT_TYPE.ENTER, true);
        Assert.False(Rider.onFire);
        // 5 and 6 seconds make 11, so a countdown that had survived the water would have ended the
        // ride by now.
        Play(6);
        Assert.Equal(PlayerState.riding, Rider.state);
    }

    [Fact]
    public void Who_wades_splashes_once_and_goes_on_sinking()
    {
        BeginRun();
        SendHerdAway();
        var lake = Make<Water>();
        lake.Object.Layer = Layers.Water;
        lake.enterEffectPrefab = EffectTemplates.Of("WaterEnter");
        // The trigger reaches from the ground to a height of 1 and is long enough for the steed to
        // stay in it throughout.
        lake.Object.Add<Collider>(static c => (c.Centre, c.Size, c.IsTrigger) = (new(0, 0.5f, 0), new(400, 1, 2000), true));
        Play(0.9f);
        Assert.InRange(Steed.wetness, 0.8f, 1);
        var splashes = new List<GameObject>();
        // One splash in use after 0.9 seconds shows that entering makes it, not each frame in the
        // water.
        Pools.InUse(lake.enterEffectPrefab.Object, splashes);
        Assert.Single(splashes);
    }

    /// <summary>It helps those whom water slows. Those that water makes faster gain a little less from it.</summary>
    [Theory, InlineData("buffalo0", 1), InlineData("polarbear0", -1)]
    public void With_a_young_camel_along_water_changes_speed_less(string steed, int gain)
    {
        BeginRun();
        SendHerdAway();
        Mount(steed);
        // Measured before the young camel is there, so that the same steed is compared with
        // itself.
        float alone = ShareInWater();
        Rider.babyAnimal = AnimalSpawner.Instance.InstantiateBabyAnimal(AnimalManager.Instance.GetAnimalVariant("camel0")!);
        Rider.InitCompanionAnimal();
        // A new steed gets a little faster from frame to frame, which does not count.
        Assert.Equal(gain, MathF.Sign(MathF.Round(ShareInWater() - alone, 1)));

        // Gives the wet speed as a share of the dry one, so a result below 1 means that water
        // slows the steed. Wetness is set by hand, and a frame after each change lets the speed
        // follow.
        static float ShareInWater()
        {
            Steed.wetness = 0;
            Loop.Frame();
            float dry = Steed.speed;
            Steed.wetness = 1;
            Loop.Frame();
            return Steed.speed / dry;
        }
    }

    [Fact]
    public void An_animal_slides_until_a_moment_after_the_ice()
    {
        Stop();
        // The ice is entered once and never left, so the slide has to run out by itself: still on
        // after 0.18 seconds, over after 0.22.
        Steed.HandleEffectObstacle(Make<Ice>(), EVENT_TYPE.ENTER, true);
        Steed.Enabled = true;
        Play(0.18f);
        Assert.True(Steed.isInIce);
        Play(0.04f);
        Assert.False(Steed.isInIce);
    }

    [Fact]
    public void Webs_slow_down_and_call_the_spider()
    {
        Stop();
        var web = Make<SpiderWeb>();
        for (int i = 0; i < 3; i++) Steed.HandleEffectObstacle(web, EVENT_TYPE.ENTER, true);
        Steed.Enabled = true;
        Frames(1);
        Assert.InRange(Steed.webSlowdownMultiplier, 0.2f, 0.21f);
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        // The ride goes towards greater Z, so a positive difference puts the spider 25 to 50
        // behind the rider.
        Assert.Contains(herd, a => a.animalVariantMeta!.genusName == GenusName.spider && Rider.Position.Z - a.Position.Z is > 25 and < 50);
    }

    [Fact]
    public void A_meteor_breaks_the_rocks_around_it_and_leaves_the_walls()
    {
        Stop();
        var at = Rider.Position with { Y = 0 } + new Vector3(0, 0, 24);
        var rock = Resources.Template("Worlds/Savannah/Obstacles/termiteHill")!.Copy(at + new Vector3(3, 0, 0)).Get<Obstacle>()!;
        // The wall stands 2 from the impact and the rock 3, so it is not distance that spares the
        // wall.
        var wall = Resources.Template("Worlds/Savannah/Walls/Straight0")!.Copy(at + new Vector3(-2, 0, 0)).Get<Obstacle>()!;
        // With the rock's effect the wall has all that the rock has for breaking, so a missing
        // effect cannot be what keeps it whole.
        wall.destructionEffectsPrefab = rock.destructionEffectsPrefab;
        Resources.Template("Worlds/Savannah/Hazards/meteor")!.Copy(at);
        Play(3);
        Assert.Equal((true, false), (rock.smashed, wall.smashed));
    }

    /// <summary>A rider inside of the ring is struck. Beside a lightning's ring he can still catch fire.</summary>
    [Theory]
    [InlineData("meteor", 3, true, false), InlineData("meteor", 8, false, false), InlineData("stoneFall", 3, true, false)]
    [InlineData("lightning", 3, true, false), InlineData("lightning", 7, false, true), InlineData("lightning", 11, false, false)]
    public void What_comes_from_the_sky_strikes_the_rider_too(string hazard, float aside, bool isStruck, bool burns)
    {
        Stop();
        // Ends the immunity of the start, which could otherwise keep the blow from him.
        Rider.startImmunityTimer = -1;
        var blow = Resources.Template($"Worlds/Savannah/Hazards/{hazard}")!.Copy(Steed.Position + new Vector3(aside, 0, 0)).Get<SkyHazard>()!;
        // The crater appearing marks the moment of impact. A crater that is still null does not
        // match the pattern, so the wait goes on.
        PlayUntil(() => blow.crater is { On: true }, atMost: 4);
        Assert.Equal((isStruck, burns), (Rider.state == PlayerState.crashed, Rider.onFire));
        if (isStruck) Assert.Equal(FallCause.Struck, GM.Instance.Ride.Fall!.Cause);
    }

    /// <summary>At the lowest and the highest speed of a run.</summary>
    [Theory]
    [InlineData("greatwall", "stoneFall", 1), InlineData("insect", "drop", 1), InlineData("greatwall", "arrows", 1), InlineData("olympus", "lightning", 1)]
    [InlineData("jurassic", "meteor", 2.3f), InlineData("insect", "drop", 2.3f),
        InlineData("greatwall", "arrows", 2.3f), InlineData("olympus", "lightning", 2.3f)]
    public void What_comes_from_the_sky_is_announced_for_two_seconds(string land, string hazard, float speedScale)
    {
        Stop();
        Rider._speedScale = speedScale;
        // Nothing else on the way may hit the steed.
        Steed.frontCollider!.Object.On = false;
        var blow = Resources.Template($"Worlds/{land}/Hazards/{hazard}")!.Copy(Rider.Position with { Y = 0 } + new Vector3(0, 0, 160)).Get<SkyHazard>()!;
        double? announced = null;
        while (blow.crater is not { On: true })
        {
            // Stop has disabled the steed, so the test moves it by hand, by the way it would cover
            // in a sixtieth of a second at this speed.
            Steed.Position += new Vector3(0, 0, Rider.maxSpeed * speedScale / 60);
            Loop.Frame();
            // Only the first sight of the warning is kept; later frames leave the time as it is.
            if (blow.warningParticle is { Object.On: true }) announced ??= Time.Now;
            // Ends the loop with a failure once the steed is 40 past a hazard that has not struck.
            Assert.True(Steed.Position.Z < blow.Position.Z + 40, "It never strikes");
        }
        // Without any warning the difference is null, and comparing null with 2 gives false, so
        // that fails too.
        Assert.True(Time.Now - announced >= 2);
    }

    /// <summary>
    /// Creates a bare component on an object named after its type. Whatever else a test needs, such
    /// as a layer or an effect, it has to set itself.
    /// </summary>
    static T Make<T>() where T : Component, new() => Scene.Add<T>(typeof(T).Name);
}
