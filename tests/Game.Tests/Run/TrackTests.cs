/*
 * Checks how the track is laid ahead of the rider, taken away behind him, varied, gated and
 * measured. Most tests begin a run, let `LeadAlong` carry the rider forward and look at `Track` in
 * a callback at each step or once he has arrived. Zones are about 1000 long, so the distance
 * ridden decides which zones and gates a test meets. Tests that break something on purpose look
 * for a plain track or a load that ends, and do not ask that nothing went wrong.
 */
namespace Game.Tests.Run;

public class TrackTests : RunGame
{
    /// <summary>
    /// Joined pieces bear their name with " [CMC]" behind it, which stays on here and is cut off in
    /// `Lay`.
    /// </summary>
    static string[] Laid() => [.. Track.currentBlocks.Select(block => block.combinedInstance!.Name)];

    /// <summary>All pieces that are laid on the way, each with its place and its side.</summary>
    static List<(string Name, float Z, bool Mirrored)> Lay(float metres)
    {
        var pieces = new List<(string, float, bool)>();
        SpawnBlock last = default;
        // Notes the pieces that lie there from the start, before the ride adds more.
        Note();
        LeadAlong(metres, Note);
        return pieces;

        void Note()
        {
            // The first time `last` is not in the list, `IndexOf` gives -1 and the loop begins at
            // 0. Later it begins behind the last piece noted, so each piece is listed once. This
            // needs the newest block to be still there at the next note; otherwise the whole list
            // would be added again.
            int known = Track.currentBlocks.IndexOf(last);
            for (int i = known + 1; i < Track.currentBlocks.Count; i++)
                if (Track.currentBlocks[i].combinedInstance is { } piece)
                    pieces.Add((piece.Name.Replace(" [CMC]", ""), piece.Position.Z, piece.LocalScale.X < 0));
            last = Track.currentBlocks[^1];
        }
    }

    [Fact]
    public void Track_lies_from_70_behind_the_start_to_140_ahead_and_goes_150_behind()
    {
        BeginRun();
        Assert.Equal(-70, Track.currentBlocks[0].combinedInstance!.Position.Z);
        int before = Track.currentBlocks.Count;
        LeadAlong(700, () =>
        {
            float rider = Rider.Position.Z;
            // Both ends have some slack, 4 ahead and 8 behind, because pieces come and go as a
            // whole. With the rider at 300 the track must reach at least 436, and the oldest piece
            // must end at 142 or later.
            Assert.True(Track.currentZProgress >= rider + 140 - 4, $"track ends {Track.currentZProgress - rider} ahead");
            Assert.True(Track.currentBlocks[0].finalZPositon >= rider - 150 - 8, "old track stays");
            // New pieces only raise the count, so a drop of more than one means that several went
            // at once.
            Assert.True(Track.currentBlocks.Count >= before - 1, "more than one piece went in a frame");
            before = Track.currentBlocks.Count;
        });
        // The other side of the limit: the oldest piece ends more than 70 behind, so track does
        // not vanish right at the rider's back.
        Assert.True(Track.currentBlocks[0].finalZPositon < Rider.Position.Z - 70, "track went too early");
        NothingWentWrong();
    }

    [Fact]
    public void Pieces_vary_gates_stand_straight_behind_a_connector_and_lead_into_the_next_zone()
    {
        const string connector = "ProcGen Chunk";
        BeginRun();
        var pieces = Lay(2300);
        Assert.True(Rider.currentZone == 2, string.Join("\n", pieces));
        Assert.Equal("waterhole", Track.GetZoneDefAtDepth(Rider.Position.Z)!.land);

        // Connectors and gates come again by design and would spoil the search for repeats. Among
        // the rest, a piece may not equal either of the two before it: A, B, A fails.
        string[] drawn = [.. pieces.Select(p => p.Name).Where(name => name != connector && !name.EndsWith("Gate"))];
        for (int i = 2; i < drawn.Length; i++)
            Assert.False(drawn[i] == drawn[i - 1] || drawn[i] == drawn[i - 2], $"{drawn[i]} comes again too soon: {string.Join(", ", drawn)}");
        Assert.Contains(pieces, p => p.Mirrored);
        foreach (var (name, z, mirrored) in pieces.Where(p => p.Name == "start" || p.Name.EndsWith("Gate")))
            Assert.False(mirrored, $"{name} at {z} is mirrored");
        // A gate's place is measured from the nearest thousand. One at 1040 gives 40 and passes;
        // one at 900 gives -100 and fails, as it lies outside of -50 to 80.
        for (int i = 0; i < pieces.Count; i++)
            if (pieces[i].Name.EndsWith("Gate"))
            {
                Assert.Equal(connector, pieces[i - 1].Name);
                // Where a bank has to rise first, each section before the gate is a tile longer.
                Assert.InRange(pieces[i].Z - MathF.Round(pieces[i].Z / 1000) * 1000, -50, 80);
            }
        NothingWentWrong();
    }

    [Fact]
    public void The_banner_of_a_gate_names_the_next_zone_five_times_and_passing_it_counts_once()
    {
        BeginRun(headStart: 700);
        ZoneTransition? gate = null;
        LeadAlong(400, () =>
        {
            gate ??= Scene.First<ZoneTransition>();
            // Between 20 and 12 before the gate either zone is allowed. For a gate at 1000, the
            // zone must be 0 before 980 and 1 after 988. While no gate is found, the first
            // comparison with null is false and the second branch expects zone 0.
            if (Rider.Position.Z > gate?.Position.Z - 12) Assert.Equal(1, Rider.currentZone);
            else if (gate is null || Rider.Position.Z < gate.Position.Z - 20) Assert.Equal(0, Rider.currentZone);
        });
        Assert.Equal("Red Canyon   Red Canyon   Red Canyon   Red Canyon   Red Canyon", gate!.transitionText!.Value);
        Assert.Equal(1, Rider.currentZone);
    }

    [Fact]
    public void The_gate_that_the_lesson_asks_for_names_the_pasture_and_joins_both_grounds()
    {
        BeginRun(Area.Tutorial);
        Track.ForceTransitionForTutorial(1);
        LeadAlong(140);
        var (gate, zones) = (Scene.First<ZoneTransition>()!, Track.currentWorld!.activeZones);
        Assert.StartsWith("The Pasture   The Pasture", gate.transitionText!.Value);
        // The gate covers the seam, so its old half wears the ground of the zone behind it and its
        // new half that of the zone ahead.
        Assert.Equal((zones[0].groundMaterial, zones[1].groundMaterial), (gate.oldGround!.Skin, gate.newGround!.Skin));
    }

    [Theory]
    [InlineData(Area.Savannah, 4300, "embers"), InlineData(Area.arctic, 3100, "floes"), InlineData(Area.ocean, 2100, "waterhole")]
    public void The_track_has_walls_all_the_way_into_the_last_zone(Area area, float metres, string last)
    {
        BeginRun(area);
        // The ride is about the track, so running out of oxygen should have no say in it.
        OxygenManager.Instance.Enabled = false;
        // With a step of 7.3 the samples do not keep hitting the same spot of a tile, as whole
        // steps might.
        LeadAlong(metres, static () => Assert.InRange(Track.GetPathStateAt(Rider.Position.Z + 100).width, 12, 72), step: 7.3f);
        Assert.Equal(last, Track.GetZoneDefAtDepth(Rider.Position.Z)!.land);
        Assert.Equal(Track.currentWorld!.activeZones.Length - 1, Rider.currentZone);
        NothingWentWrong();
    }

    [Fact]
    public void The_track_tells_where_its_walls_are()
    {
        EnterTheZoo();
        Assert.Equal(default, Track.GetPathStateAt(50));
        // Two walls face each other at -20 and 20, the right one mirrored by its scale. The track
        // has nothing else to go by, so it must work out a middle of 0 and a width of 20 - (-20) =
        // 40.
        foreach (int side in (int[])[-1, 1])
        {
            var wall = Scene.Add(Trovano.Scenery.BuildWall("Savannah", "plain", WallKind.Straight, 0));
            (wall.Position, wall.LocalScale) = (new(20 * side, 0, 48), new(-side, 1, 1));
        }
        var track = Track.GetPathStateAt(50);
        Assert.Equal((true, -20, 20, 0, 40, 0, 0), (track.isValid, Near(track.leftWallX), Near(track.rightWallX),
            Near(track.pathMiddle), Near(track.width), Near(track.leftWallAngle), Near(track.rightWallAngle)));

        // Rounds to thousandths, so that tiny float errors do not break the comparison of whole
        // tuples.
        static float Near(float value) => MathF.Round(value, 3);
    }

    [Fact]
    public void A_flag_marks_where_the_best_run_ended()
    {
        BeginRun();
        Track.bestDistances[(int)Area.Savannah].Value = 240;
        Frames(1);
        // From the start, 240 is still too far ahead for the flag. It has to be there after 120,
        // and be gone when the rider has passed it after 380.
        Assert.Null(Scene.Root.FindDescendant("FarthestDistenceFlag"));
        LeadAlong(120);
        var flag = Scene.Root.FindDescendant("FarthestDistenceFlag")!;
        Assert.Equal("Best 240 m", flag.Find("Canvas/Zone Title")!.Get<Text>()!.Value);
        Assert.Equal(0, Vector3.Distance(new(Track.GetPathStateAt(240).pathMiddle, 0.1f, 240), flag.Position), tolerance: 0.001);
        LeadAlong(260);
        Assert.False(flag.Alive);

        // A second flag, about 100 ahead, is left standing when the run is broken off. Going home
        // must clear it away without the rider ever passing it.
        Track.bestDistances[(int)Area.Savannah].Value = 480;
        Frames(1);
        GM.Instance.Pause();
        GM.Instance.TransitionGameToZoo();
        ArriveAtHome();
        Assert.Null(Scene.Root.FindDescendant("FarthestDistenceFlag"));
        NothingWentWrong();
    }

    [Theory]
    [InlineData(ActiveWorldState.PVP, true)]
    [InlineData(ActiveWorldState.Normal, false)]
    public void A_race_lays_the_same_track_for_everybody(ActiveWorldState state, bool same)
    {
        BeginRun(state: state);
        // The two rides get different seeds. A race must lay the same pieces at the same places
        // and sides regardless, while a normal run must not.
        World.Seed(1);
        var first = Lay(600);
        BeginRun(state: state);
        World.Seed(2);
        var second = Lay(600);
        Assert.Equal(same, first.SequenceEqual(second));
    }

    [Fact]
    public void A_piece_that_cannot_be_laid_leaves_plain_track()
    {
        BeginRun();
        var zone = Track.currentWorld!.activeZones[0];
        // Without their joined pieces the chunks of the first zone cannot be laid. The track must
        // still reach ahead with valid walls, and the failure must be logged.
        foreach (var piece in zone.levelChunks) ChunkMeshCombiner.Instance.cachedChunks.Remove(piece);
        LeadAlong(300);
        Assert.True(Track.currentZProgress > Rider.Position.Z + 100);
        Assert.True(Track.GetPathStateAt(Rider.Position.Z + 100).isValid);
        Assert.True(Log.Errors > 0);
    }

    [Fact]
    public void Nobody_waits_for_ever_for_a_world_that_does_not_arrive()
    {
        EnterTheZoo();
        // The bundle path leads nowhere, so loading can only end by giving up.
        WorldManager.Instance.GetWorldToLoad(ZooAirshipType.REGULAR, ActiveWorldState.Normal)!.assetBundleMeta = new() { bundlePath = "lost" };
        bool ended = false;
        Track.Run(Load());
        PlayUntil(() => ended, atMost: 31);
        Assert.False(Track.WorldIsReady);
        Assert.Null(Track.currentWorld);

        Steps Load()
        {
            // Wraps the loading, so that `ended` turns true only when it is over, whether or not a
            // world came of it.
            yield return Waits.All(Track.LoadWorld(ZooAirshipType.REGULAR, ActiveWorldState.Normal, retry: false));
            ended = true;
        }
    }

    [Fact]
    public void Trying_again_lays_the_track_anew_in_the_same_world()
    {
        BeginRun();
        var world = Track.currentWorld;
        LeadAlong(400);
        // Brings the steed back to the start before the track is packed up and laid again from
        // -70.
        Rider.steed!.Position = new(0, 0, 15);
        Frames(1);
        Track.PackUpWorld(retry: true);
        Assert.Empty(Track.currentBlocks);
        Track.Run(Track.LoadWorld(ZooAirshipType.REGULAR, ActiveWorldState.Normal, retry: true));
        Frames(20);
        // The very same object, so trying again does not load the world a second time.
        Assert.Same(world, Track.currentWorld);
        Assert.Equal("start [CMC]", Laid()[0]);
        Assert.Equal(-70, Track.currentBlocks[0].combinedInstance!.Position.Z);
        NothingWentWrong();
    }

    [Fact]
    public void A_rider_stays_in_the_middle_of_the_picture_where_the_road_winds()
    {
        const float hardlySeen = 1.5f;
        BeginRun(Area.greatwall, headStart: 1010);
        float farthest = 0, bend = 0;
        LeadAlong(400, () =>
        {
            // Without a winding nothing is measured. If that held for the whole ride, `bend` would
            // stay 0 and the first check below would fail, so the test cannot pass on a straight
            // road.
            if (Camera.Main!.Winding is not { } winding) return;
            farthest = MathF.Max(farthest, MathF.Abs(winding.At(Rider.Position.Z).X));
            // Measured 40 ahead of the rider. The road has to swing by more than 3 there, while
            // the rider himself stays within 1.5 of the middle.
            bend = MathF.Max(bend, MathF.Abs(winding.At(Rider.Position.Z + 40).X));
        });
        Assert.True(bend > 2 * hardlySeen);
        Assert.InRange(farthest, 0, hardlySeen);
    }
}
