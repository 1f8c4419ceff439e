/*
 * Rides on the maps that a festival brings with it, and checks how a steed with a lantern or a
 * sleigh earns tokens. RideOnTheMapOf prepares the festival and its zone, sets out and sends the
 * herd away; after that a test mounts the animal it needs, readies it with Steady and lets time
 * pass with Stay. Other tests stay in the zoo and look at what the map switches on or leaves
 * alone.
 */
namespace Game.Tests.Events;

/// <summary>The two maps that exist only during a festival.</summary>
public class MapTests : FestivalGame
{
    static void RideOnTheMapOf(EventType type, string map)
    {
        EnterTheZoo();
        Load(Record($"{type}2026", type, $""" "StandaloneZoneConfig": "{map}StandaloneZoneConfig" """));
        Festival.SetupTheme();
        Festival.IsRunning = true;
        SetOut(headStart: 100, state: ActiveWorldState.Special_Event);
        SendHerdAway();
    }

    static Animal Steady(Animal steed)
    {
        // Reset comes after the new length, so that the steed starts over with it and lasts
        // through the waiting.
        steed.runLength = 1000;
        steed.Reset();
        return steed;
    }

    static void Stay(float seconds)
    {
        // Runs until the first frame at or after the end and may overshoot by a frame, so the
        // lantern's test keeps a tenth of a second away from the bound of five.
        for (double end = Time.Now + seconds; Time.Now < end; Loop.Frame()) KeepToTheMiddle(Rider.steed!);
    }

    [Fact]
    public void Five_seconds_behind_a_lantern_bring_one_and_a_little_less_brings_none()
    {
        RideOnTheMapOf(EventType.CNY, "CNY/NewYear");
        Steady(Mount("nian0"));
        Stay(4.9f);
        Assert.True(UIController.Instance.showCaptureRing);
        // The time does not pass on to another steed: 4.9 and 1 would be more than five, yet no
        // token comes and the ring goes out. The panda has no lantern, so its 5.1 seconds below
        // earn nothing either.
        Steady(Mount("panda0"));
        Stay(1);
        Assert.Equal((0, false), (Festival.tokensCollected.Value, UIController.Instance.showCaptureRing));

        Steady(Mount("dragon0"));
        Stay(5.1f);
        Assert.Equal((1, false), (Festival.tokensCollected.Value, UIController.Instance.showCaptureRing));
        Steady(Mount("panda0"));
        Stay(5.1f);
        Assert.Equal(1, Festival.tokensCollected.Value);
    }

    /// <summary>With a mouse one has to let go of the steed to press the pause button.</summary>
    [Fact]
    public void Whoever_lets_go_behind_a_lantern_only_to_pause_can_still_get_it()
    {
        RideOnTheMapOf(EventType.CNY, "CNY/NewYear");
        Steady(Mount("nian0"));
        Stay(2);
        Release();
        Frames(20);
        // The jump that follows from letting go is taken back, and the ring must still be there
        // after another second.
        Rider.TakeBackTheJump();
        Hold();
        Stay(1);
        Assert.True(UIController.Instance.showCaptureRing);
    }

    /// <summary>When the space ship had no energy left, the results used to have no button for another ride.</summary>
    [Fact]
    public void A_festivals_map_asks_for_no_energy()
    {
        RideOnTheMapOf(EventType.Christmas, "Christmas/Winter");
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.SPACE;
        EnergyManager.Instance.Energy = 0;
        Assert.False(UIController.IsOutOfPlays);
        // Without the festival's zone the same empty ship counts again, which shows that the zone
        // alone had lifted the limit.
        ThemeManager.Instance.ZoneConfig = null;
        Assert.True(UIController.IsOutOfPlays);
    }

    /// <summary>After a fall the first sleigh is there again, because its presents were not taken, and the second one is empty.</summary>
    [Fact]
    public void Whoever_falls_finds_the_sleigh_again_unless_its_presents_are_his()
    {
        RideOnTheMapOf(EventType.Christmas, "Christmas/Winter");
        LeadAlong(60);
        var steed = Steady(Mount("reindeer0"));
        Stay(2);
        Assert.False(ZooManager.Instance.CanCaptureAnimal(steed));
        // forceEnabled leaves nothing to chance, and type 2 is the sleigh whose presents are worth
        // 3 tokens below.
        var sleigh = ChanceToEnable.HangOn(steed);
        (sleigh.forceEnabled, sleigh.sleighType) = (true, 2);
        sleigh.Trigger();
        Assert.True(sleigh.wasEnabled);
        ComeBackAfterAFall();
        sleigh = Rider.steed!.Object.GetInChildren<ChanceToEnable>()!;
        Assert.Equal((true, false, 2), (sleigh.wasEnabled, sleigh.captured, sleigh.sleighType));

        // Without its front collider the steed does not run into anything during the 5.2 seconds
        // that the presents take.
        Steady(Rider.steed!).frontCollider!.Object.On = false;
        Stay(5.2f);
        Assert.Equal(3, Festival.tokensCollected.Value);
        // The chance of another sleigh is 0 from here on, because the new steed could pull one.
        ((SpecialEvent_Christmas2)Festival).maximumSleighDistance = float.PositiveInfinity;
        ComeBackAfterAFall();
        Assert.False(Rider.steed!.Object.GetInChildren<ChanceToEnable>(hidden: true) is { wasEnabled: true });
        NothingWentWrong();
    }

    static void ComeBackAfterAFall()
    {
        Rider.MountedCrash(false, "HIT_ANIMAL", false);
        Rider.safeRevivePoint = Rider.FindSafeSpawnPlace(0);
        Assert.True(Rider.safeRevivePoint.Z > 50);
        Rider.SetupRevivePoint();
        Rider.RevivePlayer();
        PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 3);
    }

    [Fact]
    public void About_every_sixth_animal_pulls_a_sleigh()
    {
        RideOnTheMapOf(EventType.Christmas, "Christmas/Winter");
        AnimalSpawner.Instance.Enabled = true;
        Steady(Rider.steed!).frontCollider!.Object.On = false;
        var seen = new Dictionary<Animal, float>();
        int animals = 0, sleighs = 0;
        for (int i = 0; i < 7200; i++)
        {
            KeepToTheMiddle(Rider.steed!);
            Loop.Frame();
            foreach (var animal in Herd())
            {
                // An animal object can be used again for a new animal. A leap of 30 or more along
                // the track since it was last seen therefore counts as a new one: from 100 to
                // 100.5 is the same animal, from 100 to 180 is not.
                bool known = seen.TryGetValue(animal, out float last) && MathF.Abs(animal.Position.Z - last) < 30;
                seen[animal] = animal.Position.Z;
                if (known) continue;
                animals++;
                if (animal.Object.GetInChildren<ChanceToEnable>(hidden: true) is { wasEnabled: true }) sleighs++;
            }
        }
        // The bounds leave room for chance around six. With no sleigh at all the division gives
        // infinity, and the test fails.
        Assert.True(animals / (float)sleighs is > 4 and < 9, $"{sleighs} of {animals}");
    }

    [Fact]
    public void A_ship_that_is_busy_lets_nobody_go_and_keeps_nothing_of_the_map()
    {
        EnterTheZoo();
        foreach (string animal in (string[])["buffalo0", "zebra0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
        Load(Record("Christmas2026", EventType.Christmas, """ "StandaloneZoneConfig": "Christmas/WinterStandaloneZoneConfig" """));
        // The state is set by hand to a ship that is still arriving. ActivateMap then has to leave
        // the festival, the zone and the world state as they were.
        ZooAirshipManager.Instance.GetAirship()!.currentState = ZooAirshipState.TRANSITION_IN;
        Festival.ActivateMap();
        Assert.Equal((false, null, ActiveWorldState.Normal), (Festival.IsRunning, ThemeManager.Instance.ZoneConfig, GM.Instance.activeWorldState));
    }

    /// <summary>These animals also live in the world all year, and a player who lacks one has to be able to find it.</summary>
    [Fact]
    public void Animals_of_the_map_are_special_only_there()
    {
        EnterTheZoo();
        Load(Record("Christmas2026", EventType.Christmas, """ "StandaloneZoneConfig": "Christmas/WinterStandaloneZoneConfig" """));
        var seal = AnimalManager.Instance.GetAnimalVariant("seal0")!;
        Assert.False(Events.IsAnimalSpecial(seal));
        // Loading the festival is not enough to make the seal special; setting up its theme does
        // it.
        Festival.SetupTheme();
        Assert.True(Events.IsAnimalSpecial(seal));
    }
}
