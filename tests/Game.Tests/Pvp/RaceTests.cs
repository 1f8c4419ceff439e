using Game.Tests.Run;

namespace Game.Tests.Pvp;

public class RaceTests : RunGame
{
    const float Seconds = 20;

    static PVPManager Races => PVPManager.Instance;

    public static readonly TheoryData<Area> Lands = [.. Enum.GetValues<Area>().Where(static area => area is not (Area.None or Area.Tutorial))];

    [Theory, MemberData(nameof(Lands))]
    public void A_ghost_rides_where_somebody_rode_and_changes_nothing_for_others(Area land)
    {
        var way = new List<(double Time, Vector3 At)>();
        double start = 0;
        Race(land, dice: 3, ghosts: [], () =>
        {
            if (Rider.state == PlayerState.waitingForStart) return;
            if (way.Count == 0) start = Time.Now;
            way.Add((Time.Now - start, Rider.Position));
        });
        string file = PVPRecordUtils.Write(Races.record!.StopRecord()!);
        Assert.InRange(file.Length, 500, 40_000);

        float alone = Race(land, dice: 7, ghosts: []);
        int near = 0, frames = 0;
        float lost = 0;
        float together = Race(land, dice: 7, ghosts: [file, file, file], () =>
        {
            // During a jump everything is in slow motion, so the game's clock is used and not the number of frames.
            var ghosts = Races.playback!;
            double now = ghosts.currentUpdateTime / 1000.0;
            if (now < 0 || now > way[^1].Time) return;
            var ghost = ghosts.GetPlayer(0)!;
            float away = Vector3.Distance(ghost.Position, way.Find(moment => moment.Time >= now).At);
            lost = MathF.Max(lost, away);
            // The player can steer in the air, but his recording only has the place where he landed.
            if (ghost.state is PlayerState.flying or PlayerState.landing) return;
            frames++;
            if (away < 2) near++;
        });
        Assert.Equal(alone, together);
        Assert.True(near > 0.95f * frames && lost < 20, $"The ghost was near the way in {near} of {frames} frames of riding, and once {lost} metres away");
        NothingWentWrong();
    }

    /// <summary>The bubble calms it. So it used to stand there until the bubble was gone, and for some seconds more.</summary>
    [Theory, InlineData("llama"), InlineData("eagle")]
    public void Whoever_jumps_off_inside_of_a_bubble_is_thrown_as_soon_as_ever(string species)
    {
        const float bubble = 3;
        EnterTheZoo();
        SetOut(state: ActiveWorldState.PVP);
        SendHerdAway();
        var thrower = Mount(species + "0");
        Races.buff.AddBuff(PVPBuff.Invincible, bubble);
        Play(0.1f);
        Rider.Run(Rider.Jump(0, crashed: false, ignoreJumpOverride: false, isSuperJump: false));
        Play(thrower.goingWildLength + 0.1f);
        Assert.Equal(PlayerState.flying, Rider.state);
    }

    [Fact]
    public void A_ghost_rolls_up_and_stretches_as_its_animal_did()
    {
        EnterTheZoo();
        SetOut(state: ActiveWorldState.PVP);
        Play(1);
        var ridden = Mount("pangolin0");
        float before = 0;
        foreach (float share in (float[])[0.3f, 0.6f, 1, 0.5f, 0])
        {
            ridden.TakeStance(share);
            Play(0.1f);
            before = MathF.Max(before, ridden.anim!.GetFloat(AnimalMoves.StanceShare));
        }
        Release();
        Play(0.3f);
        var entry = Races.record!.StopRecord()!.animalData.Find(static animal => animal.animalId == "pangolin0")!;
        var ghost = PVPSteed.Build("pangolin0")!;
        Scene.Add(ghost.Object);
        ghost.Begin(entry);
        float most = 0;
        for (int time = 0; ghost.MoveTo(time) && time < 2000; time += 20) most = MathF.Max(most, ghost.anim.GetFloat(AnimalMoves.StanceShare));
        Assert.Equal((1, 1, 0), (before, most, ghost.anim.GetFloat(AnimalMoves.StanceShare)));
    }

    /// <summary>It used to gallop on the spot where the gate lets it out.</summary>
    [Fact]
    public void A_ghost_is_not_seen_while_it_is_inside_of_a_gate()
    {
        EnterTheZoo();
        SetOut(state: ActiveWorldState.PVP);
        SendHerdAway();
        CheatOptions.Current.IsInvincible = true;
        Play(1);
        // Without a leap, or the beginning of one, there would be nothing to record.
        Release();
        Frames(20);
        Rider.TakeBackTheJump();
        Hold();
        Play(0.5f);
        var gate = RaceThings.BuildGate();
        gate.Position = Rider.steed!.Position + new Vector3(0, 0, 8);
        Rider.steed.SmashObstacle(Scene.Add(gate).Get<TransferGate>()!);
        Play(4);
        var (ghosts, ride) = (Races.playback!, Races.record!.StopRecord()!);
        ghosts.LoadPlayback(PVPRecordUtils.Read(PVPRecordUtils.Write(ride)));
        ghosts.StartPlayback(waitForLanding: false);
        int hidden = 0, onTheSpot = 0;
        var last = Vector3.Zero;
        for (int frame = 0; frame < 240; frame++)
        {
            Loop.Frame();
            if (ghosts.GetPlayer(0)!.steed is not { } steed) continue;
            if (!steed.look.On) hidden++;
            else if (steed.Position == last) onTheSpot++;
            last = steed.Position;
        }
        Assert.InRange(hidden, 80, 110);
        Assert.InRange(onTheSpot, 0, 10);
    }

    /// <summary>With a mouse one lets go of the steed to pause. The ghost used to fly off there and to fall through the ground.</summary>
    [Fact]
    public void A_ghost_stays_in_the_saddle_where_its_rider_let_go_only_to_pause()
    {
        EnterTheZoo();
        SetOut(state: ActiveWorldState.PVP);
        SendHerdAway();
        CheatOptions.Current.IsInvincible = true;
        Play(1);
        Release();
        Frames(20);
        Rider.TakeBackTheJump();
        Hold();
        Play(3);
        var (ghosts, ride) = (Races.playback!, Races.record!.StopRecord()!);
        ghosts.LoadPlayback(PVPRecordUtils.Read(PVPRecordUtils.Write(ride)));
        ghosts.StartPlayback(waitForLanding: false);
        Play(3.5f);
        Assert.Equal((PlayerState.riding, true), (ghosts.GetPlayer(0)!.state, ghosts.GetPlayer(0)!.Position.Y > 0));
    }

    /// <summary>Animals that came to the track afterwards used to be written into the finished race. When they left again, all ghosts stood still.</summary>
    [Fact]
    public void A_race_with_a_result_stays_as_it_is()
    {
        EnterTheZoo();
        SetOut(state: ActiveWorldState.PVP);
        Play(1);
        var ride = Races.record!.StopRecord()!;
        var before = (ride.distance, ride.animalData.Count);
        Place("zebra0", ahead: 30);
        Play(1);
        Assert.Equal(before, (Races.record.StopRecord()!.distance, ride.animalData.Count));
    }

    /// <summary>It leaps over whatever it sees ahead, so it used to carry its rider over the gate, and once into the depths behind it.</summary>
    [Fact]
    public void A_deer_goes_through_a_gate_like_any_other()
    {
        EnterTheZoo();
        SetOut(state: ActiveWorldState.PVP);
        SendHerdAway();
        var deer = Mount("deer0");
        deer.frontCollider!.Object.On = true;
        var gate = RaceThings.BuildGate();
        gate.Position = deer.Position + new Vector3(0, 0, 15);
        Scene.Add(gate);
        PlayUntil(() => !deer.Enabled, atMost: 2);
        Assert.InRange(deer.Position.Y, -1, 1);
    }

    [Fact]
    public void Who_overlooks_a_fifth_of_what_stands_in_the_way_soon_falls()
    {
        // Some rides are lucky, so the median counts.
        float master = Usual(misses: 0), beginner = Usual(misses: 0.2f);
        Assert.InRange(beginner, 30, master / 2);

        static float Usual(float misses) => Enumerable.Range(3, 5)
            .Select(dice => Race(Area.Savannah, (ulong)dice, [], finger: new(new Clumsiness(misses, new Dice((ulong)dice))), seconds: 60)).Order().ElementAt(2);
    }

    [Fact]
    public void Neither_recording_nor_ghosts_leave_anything_to_clean_up()
    {
        Race(Area.Savannah, dice: 3, ghosts: []);
        string file = PVPRecordUtils.Write(Races.record!.StopRecord()!);
        long least = long.MaxValue;
        Race(Area.Savannah, dice: 7, ghosts: [file, file, file], () => least = Math.Min(least, Garbage(static () => Loop.Frame())));
        Assert.Equal(0, least);
    }

    /// <summary>How far the rider gets before he falls or the time is over.</summary>
    static float Race(Area land, ulong dice, string[] ghosts, Action? eachFrame = null, RidingFinger? finger = null, float seconds = Seconds)
    {
        EnterTheZoo();
        World.Seed(dice);
        foreach (string file in ghosts) Races.playback!.LoadPlayback(PVPRecordUtils.Read(file));
        SetOut(land, state: ActiveWorldState.PVP);
        Scene.Add(new GameObject("hand").And<Hand>(hand => hand.finger = finger ?? hand.finger));
        for (double end = Time.Now + seconds; Time.Now < end && Rider.state != PlayerState.crashed; Loop.Frame()) eachFrame?.Invoke();
        return Rider.Position.Z;
    }
}
