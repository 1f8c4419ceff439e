/*
 * Checks what the lands hold, first on their plans and then on rides. A WorldPlan names the zones
 * of a land, and a ZonePlan has the pieces, whose rows are made of letters that stand for surfaces
 * or things. The first two tests only read these plans, while the later ones start a run and look
 * at what is laid on the track or done to the steed.
 */
namespace Game.Tests.Run;

/// <summary>What the ten lands have to offer together.</summary>
public class LandTests : RunGame
{
    /// <summary>
    /// Comes from the enum, so a land that is added to Area is tested as well.
    /// </summary>
    static readonly string[] lands = [.. Enum.GetNames<Area>().Except([nameof(Area.None), nameof(Area.Tutorial)])];

    /// <summary>Missions ask for all of these.</summary>
    [Fact]
    public void Every_danger_and_every_find_lies_in_some_land()
    {
        var found = new HashSet<string>();
        foreach (string land in lands)
        {
            var world = WorldPlan.Of(land);
            foreach (string name in world.Zones)
            {
                var zone = ZonePlan.Of(land, name);
                var surfaces = WorldBuilder.SurfacesOf(world, zone);
                // The order matters, because the last match wins: a letter of the zone goes before
                // the same letter of the world, and that before the lender's. Surfaces are asked
                // before any of them.
                ThingPlan[] letters = [.. world.Lender.Things, .. world.Things, .. zone.Things];
                foreach (char letter in zone.Pieces.Values.SelectMany(static piece => piece.Plan).SelectMany(static row => row).Distinct())
                    if (surfaces.TryGetValue(letter, out var surface)) found.Add(surface.Does.ToString());
                    else if (Array.FindLast(letters, thing => thing.Letter == letter) is { } thing) found.UnionWith(thing.Props);
            }
        }
        string[] promised =
            [.. Enum.GetNames<SurfaceEffect>(), "fire", "web", "meteor", "lightning", "arrows", "stoneFall", "drop", "eggNest", "coinCrate", "bubble"];
        // Only what is promised and missing fails the test, and the message names it. Other props
        // do no harm.
        Assert.Empty(promised.Except(found));
    }

    [Fact]
    public void Every_zone_has_ten_pieces_that_no_other_zone_has()
    {
        var drawn = from land in lands from zone in WorldPlan.Of(land).Zones let pieces = ZonePlan.Of(land, zone).Pieces select (land, zone, pieces);
        Assert.All(drawn, static zone => Assert.True(zone.pieces.Count >= 10, $"{zone.land} {zone.zone} has {zone.pieces.Count}"));
        // Joining the rows compares pieces by what is drawn, whatever they are called. A copy
        // within one zone fails too.
        var plans = drawn.SelectMany(static zone => zone.pieces.Values).Select(static piece => string.Join('\n', piece.Plan)).ToArray();
        Assert.Equal(plans.Length, plans.Distinct().Count());
    }

    [Fact]
    public void Who_flies_over_something_that_stands_there_has_jumped_it()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        // At 31 metres a second and 10 upwards against a gravity of 18, the jump is highest after
        // 0.56 seconds, about 17 metres on. The boulder lies right below that.
        Resources.Template("Worlds/Savannah/Obstacles/boulder")!.Copy(Rider.Position with { Y = 0 } + new Vector3(0, 0, 17));
        Release();
        PlayUntil(static () => StatsManager.Instance.obstaclesJumped.Value > 0, atMost: 2);
        Assert.Equal(PlayerState.flying, Rider.state);
    }

    /// <summary>Chance differs between two racers, and with it the animals that wait beside things. The things have to be the same.</summary>
    [Fact]
    public void Two_racers_meet_the_same_things()
    {
        string[] first = Laid(dice: 1), second = Laid(dice: 2);
        // Two empty lists would be equal too, so this makes sure that there was something to
        // compare.
        Assert.True(first.Length > 20);
        Assert.Equal(first, second);

        static string[] Laid(ulong dice)
        {
            EnterTheZoo();
            // Entering the zoo may use up chance, so the seed is set after it and before the track
            // is laid.
            World.Seed(dice);
            SetOut(state: ActiveWorldState.PVP);
            var things = new List<string>();
            // A thing is met again at many steps, and blocks come and go. Distinct and Order below
            // leave one sorted list that does not depend on when a thing was seen.
            LeadAlong(500, () => things.AddRange(
                from block in Track.currentBlocks
                from thing in block.poolSpawnedObjects
                where thing.Alive && thing.Get<Obstacle>() is not null
                    select $"{thing.Name} at {thing.Position.X:0} {thing.Position.Z:0}"), step: 8);
            return [.. things.Distinct().Order()];
        }
    }

    [Fact]
    public void Tar_holds_legs_and_a_current_pushes_aside()
    {
        BeginRun();
        SendHerdAway();
        var steed = Rider.steed!;
        float x = steed.Position.X;
        for (int frame = 0; frame < 15; frame++)
        {
            Stay(new GameObject("tar").Add<Tar>());
            Stay(new GameObject("current").Add<Current>());
        }
        Assert.True(steed.webTimer > 0);
        Assert.True(steed.Position.X > x + 1);

        // Calls the handler directly, so neither colliders nor played frames are needed.
        void Stay(EffectObstacleBase ground) => ground.HandleEvent(steed, EffectObstacleBase.EVENT_TYPE.STAY, changeYPos: false);
    }
}
