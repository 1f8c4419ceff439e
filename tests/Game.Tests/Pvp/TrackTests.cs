/*
 * Checks that a track is laid the same way for whoever rides it, since recorded rivals ride on it
 * too. Lay enters the zoo, seeds the dice, makes an optional change, then starts a RaceDrill and
 * gives the print of its track, by which two tracks are compared. The change has to be made before
 * the race starts, or it would come too late for the track. Other tests use a running race to try
 * gates and shields.
 */
namespace Game.Tests.Pvp;

public class TrackTests : FreshGame
{
    public static readonly TheoryData<string> Tracks = [.. PVPSceneData.ReadAll().Select(static scene => scene.Name)];

    static PVPSceneData Find(string name) => PVPSceneData.ReadAll().Single(scene => scene.Name == name);

    [Theory, MemberData(nameof(Tracks))]
    public void Rivals_ride_on_the_track_that_lies_there_today(string name)
    {
        var scene = Find(name);
        string file = Content.Text(PVPSceneData.File + ".json")!;
        // The line of the track in its JSON file, counted as the line breaks before its name plus
        // one, so that the message leads straight there.
        int line = file.AsSpan(0, file.IndexOf($"\"{name}\"", StringComparison.Ordinal)).Count('\n') + 1;
        var things = new List<string>();
        string print = RivalRides.PrintOf(RivalRides.Enter(scene), things.Add);
        // Looks for gates and shields by name as well, since matching prints would not tell that
        // they are missing on both sides.
        Assert.All((string[])[RaceThings.Gate, RaceThings.Shield], prop => Assert.Contains(things, thing => thing.StartsWith(prop, StringComparison.Ordinal)));
        Assert.True(print == scene.Print,
            $"content/{PVPSceneData.File}.json:{line}: the track of {name} has changed; {RivalBook.Command(scene)} rides it anew");
    }

    [Fact]
    public void A_festival_a_boost_another_ship_and_other_dice_move_no_stone()
    {
        var scene = Find("savannah1");
        // This print is the measure. The calls that must match it have other dice and, after the
        // first of them, one more change.
        string usual = Lay(scene, dice: 1);
        Assert.Equal(usual, Lay(scene, dice: 2));
        foreach (string dress in (string[])["Snow", "Halloween"])
            Assert.Equal(usual, Lay(scene, dice: 3,
                () => ThemeManager.Instance.RegistTheme(Resources.Load<WorldThemeConfig>($"Ostrix/Prefabs/Theme/{dress}WorldThemeConfig"), -1)));
        Assert.Equal(usual, Lay(scene, dice: 4, static () => (Player.Instance.cannonDist, Player.Instance.powderAdded) = (1500, true)));
        Assert.Equal(usual, Lay(scene, dice: 6, static () => ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN));
        Assert.Equal(usual, Lay(scene, dice: 5, static () => ThemeManager.Instance.ZoneConfig =
            Resources.Load<StandaloneZoneConfig>("Ostrix/Prefabs/Theme/" + Content.Names("Zoo/Maps")[0] + "StandaloneZoneConfig")));
        // Another track must give another print, or the equal ones above would prove nothing.
        Assert.NotEqual(usual, Lay(Find("savannah2"), dice: 1));
    }

    [Fact]
    public void Gates_and_bubbles_stand_on_the_track()
    {
        var things = new List<string>();
        Lay(Find("savannah1"), dice: 1, told: things.Add);
        Assert.All((string[])[RaceThings.Gate, RaceThings.Shield], prop => Assert.Contains(things, thing => thing.StartsWith(prop, StringComparison.Ordinal)));
    }

    /// <summary>On these tracks a wall stands so close that a tiny difference once moved a stone, and with it everything after it.</summary>
    [Theory, InlineData("savannah1"), InlineData("jungle1"), InlineData("greatwall1")]
    public void Whatever_one_rides_and_wherever_the_track_is_the_same(string name)
    {
        var things = new List<string>();
        string usual = Lay(Find(name), dice: 1, steed: "buffalo0", told: things.Add);
        foreach (var (steed, aside) in ((string, float)[])[("alligator0", 0), ("ostrich0", 2.71f), ("elephant0", -3.33f)])
        {
            var others = new List<string>();
            string print = Lay(Find(name), dice: 1, steed: steed, told: others.Add, aside: aside);
            // If the prints differ, the message names the first thing that is on one track but not
            // on the other.
            Assert.True(print == usual, $"{steed}: {others.Except(things).FirstOrDefault()} in place of {things.Except(others).FirstOrDefault()}");
        }
    }

    static string Lay(PVPSceneData scene, ulong dice, Action? before = null, string? steed = null, Action<string>? told = null, float aside = 0)
    {
        EnterTheZoo();
        World.Seed(dice);
        before?.Invoke();
        return RivalRides.PrintOf(Race(scene, steed), told, aside);
    }

    static RaceDrill Race(PVPSceneData scene, string? steed)
    {
        // The drill gets its track and steed before it is put into the scene, and is handed out
        // only when it runs.
        var drill = new GameObject("race").Add<RaceDrill>(drill => (drill.Scene, drill.Steed) = (scene, steed));
        Scene.Add(drill.Object);
        PlayUntil(() => drill.IsRunning, atMost: 20);
        return drill;
    }

    /// <summary>
    /// One offset and place stand for one part of the range. The first four answers fit a part of
    /// about 0.86, rounded down: 8 of 10, 3 of 4, 2 + 4 of 5, 2 + 6 of 7. A place below zero has to
    /// give a number inside the range too.
    /// </summary>
    [Theory]
    [InlineData(0.37f, 125, 0, 10, 8)]
    [InlineData(0.37f, 125, 0, 4, 3)]
    [InlineData(0.37f, 125, 2, 7, 6)]
    [InlineData(0.37f, 125, 2, 9, 8)]
    [InlineData(0.37f, -8, 0, 10, 5)]
    public void Chance_follows_from_the_place(float offset, float place, int min, int max, int drawn) =>
        Assert.Equal(drawn, PVPRandom.At(offset, place, min, max));

    [Fact]
    public void A_gate_carries_the_rider_on_and_protects_him_and_a_second_one_does_nothing()
    {
        var drill = RivalRides.Enter(Find("savannah1"));
        // No animals are spawned, so that they cannot get in the way of the steed.
        AnimalSpawner.Instance.Enabled = false;
        var rider = Player.Instance;
        var steed = rider.steed!;
        var (first, second) = (Gate(steed, 8), Gate(steed, 9));
        float before = steed.Position.Z;
        // An obstacle that is destroyed by lightning does not count as smashed by the rider.
        first.DestroyObstacle();
        Assert.False(first.smashed);
        steed.SmashObstacle(first);
        steed.SmashObstacle(second);
        double began = Time.Real;
        // The steed shrinks to nothing, stays so for a while, grows again and is then enabled; the
        // three waits bound these steps one by one, and the check after them their sum.
        PlayUntil(() => steed.Object.LocalScale.X < 0.01f, atMost: 0.6f);
        PlayUntil(() => steed.Object.LocalScale.X > 0.01f, atMost: 1.7f);
        PlayUntil(() => steed.Enabled, atMost: 0.7f);
        Assert.InRange(Time.Real - began, 2.4, 2.8);
        // The steed is still inside of the gate from which it came.
        steed.SmashObstacle(first);
        Assert.True(steed.Enabled);
        // The gates stood 8 and 9 metres ahead; the steed comes out well beyond them.
        Assert.InRange(steed.Position.Z - before, 14, 90);
        Assert.Equal(Vector3.One, steed.Object.LocalScale);
        Assert.True(PVPManager.HasRaceBuff(PVPBuff.TransferGate));
        double ends = Time.Now + 1.1;
        while (Time.Now < ends) Loop.Frame();
        Assert.False(PVPManager.HasRaceBuff(PVPBuff.TransferGate));
        NothingWentWrong();
    }

    /// <summary>It would smash whoever stands where the gate lets it out.</summary>
    [Fact]
    public void A_steed_inside_of_a_gate_touches_nobody()
    {
        EnterTheZoo();
        Race(Find("savannah1"), "triceratops0");
        AnimalSpawner.Instance.Enabled = false;
        var steed = Player.Instance.steed!;
        PVPManager.Instance.buff.AddBuff(PVPBuff.Invincible, 5);
        steed.SmashObstacle(Gate(steed, 8));
        // The zebra stands two metres ahead, and the collision is called by hand, so the check
        // does not hang on how the two move.
        var zebra = AnimalSpawner.Instance.SpawnAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0")!, steed.Position + new Vector3(0, 0, 2), 0, false)!;
        steed.RidingCollision(zebra.boxCollider!);
        Assert.NotEqual(AnimalState.crashed, zebra.state);
        NothingWentWrong();
    }

    [Theory, InlineData(PVPBuff.Invincible), InlineData(PVPBuff.TransferGate)]
    public void Neither_bites_nor_blows_reach_who_is_shielded(PVPBuff shield)
    {
        RivalRides.Enter(Find("savannah1"));
        var rider = Player.Instance;
        // Ends the immunity of the start; with it the first check would pass without a shield and
        // the last one would fail.
        rider.startImmunityTimer = -1;
        PVPManager.Instance.buff.AddBuff(shield, 5);
        Assert.False(rider.IsStoppedBy(rider.steed!.Object, rider.EatenCrash));
        PVPManager.Instance.buff.RemoveBuff(shield);
        Assert.True(rider.IsStoppedBy(rider.steed.Object, rider.EatenCrash));
    }

    static TransferGate Gate(Animal steed, float ahead)
    {
        var gate = RaceThings.BuildGate();
        gate.Position = steed.Position + new Vector3(0, 0, ahead);
        return Scene.Add(gate).Get<TransferGate>()!;
    }

    [Fact]
    public void A_second_shield_lengthens_the_first()
    {
        EnterTheZoo();
        var buffs = PVPManager.Instance.buff;
        buffs.AddBuff(PVPBuff.Invincible, 2);
        buffs.AddBuff(PVPBuff.Invincible, 5);
        // 2 + 5 seconds; no frame has passed, so nothing has run off yet.
        Assert.Equal(7, buffs.GetBuffTimeLeft(PVPBuff.Invincible));
    }
}
