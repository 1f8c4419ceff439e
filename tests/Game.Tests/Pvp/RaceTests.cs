using Game.Tests.Run;

namespace Game.Tests.Pvp;

/// <summary>Rides within the frame, as the bot does: moved from outside, its finger comes a frame late and shakes the steed.</summary>
[Order(-1000)]
sealed class Hand : Component
{
    public RidingFinger finger = new();
    public override void OnUpdate() => finger.Move();
}

public class RaceTests : RunGame
{
    const float Seconds = 20;

    public static readonly TheoryData<Area> Lands = [.. Enum.GetValues<Area>().Where(static area => area is not (Area.None or Area.Tutorial))];

    [Theory, MemberData(nameof(Lands))]
    public void A_ghost_rides_where_somebody_rode_and_changes_nothing_for_others(Area land)
    {
        var recorder = new GameObject("recorder").Add<PVPRecordController>();
        var way = new List<(double Time, Vector3 At)>();
        double start = 0;
        Race(land, dice: 3, recorder, null, () =>
        {
            if (Rider.state == PlayerState.waitingForStart) return;
            if (way.Count == 0) start = Time.Now;
            way.Add((Time.Now - start, Rider.Position));
        });
        string file = PVPRecordUtils.Write(recorder.StopRecord()!);
        Assert.InRange(file.Length, 500, 40_000);

        float alone = Race(land, dice: 7, null, null);
        var ghosts = new GameObject("ghosts").Add<PVPPlaybackController>();
        ghosts.LoadPlayback(PVPRecordUtils.Read(file)!);
        var ghost = ghosts.playerCtrls[0].rider;
        int near = 0, frames = 0;
        float together = Race(land, dice: 7, null, ghosts, () =>
        {
            // A leap is slow motion for all, so the clock of the game counts and not the frames.
            double now = Time.Now - PVPRecordUtils.ToFloat(ghosts.startTime);
            if (ghosts.startTime < 0 || now > way[^1].Time) return;
            frames++;
            if (Vector3.Distance(ghost.Position, way.Find(moment => moment.Time >= now).At) < 2) near++;
        });
        Assert.Equal(alone, together);
        Assert.True(near > 0.9f * frames, $"The ghost was near the way in {near} of {frames} frames");
        NothingWentWrong();
    }

    [Fact]
    public void A_ghost_rolls_up_and_stretches_as_its_animal_did()
    {
        EnterTheZoo();
        var recorder = PVPManager.Instance.record = new GameObject("recorder").Add<PVPRecordController>();
        Scene.Add(recorder.Object);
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
        var entry = recorder.StopRecord()!.animalData.Find(static animal => animal.animalId == "pangolin0")!;
        var ghost = PVPSteed.Build("pangolin0")!;
        Scene.Add(ghost.Object);
        ghost.Begin(entry);
        float most = 0;
        for (int time = 0; ghost.MoveTo(time) && time < 2000; time += 20) most = MathF.Max(most, ghost.anim.GetFloat(AnimalMoves.StanceShare));
        Assert.Equal((1, 1, 0), (before, most, ghost.anim.GetFloat(AnimalMoves.StanceShare)));
    }

    [Fact]
    public void Who_overlooks_a_fifth_of_what_stands_in_the_way_soon_falls()
    {
        float master = 0, beginner = 0;
        for (ulong dice = 3; dice < 6; dice++)
        {
            master += Race(Area.Savannah, dice, null, null);
            beginner += Race(Area.Savannah, dice, null, null, finger: new(new Clumsiness(0.2f, new Dice(dice))));
        }
        Assert.InRange(beginner, 30, master / 2);
    }

    /// <summary>How far the rider gets before he falls, or before the time is over.</summary>
    static float Race(Area land, ulong dice, PVPRecordController? recorder, PVPPlaybackController? ghosts, Action? eachFrame = null, RidingFinger? finger = null)
    {
        EnterTheZoo();
        World.Seed(dice);
        (PVPManager.Instance.record, PVPManager.Instance.playback) = (recorder, ghosts);
        foreach (var part in (Component?[])[recorder, ghosts])
            if (part is not null) Scene.Add(part.Object);
        SetOut(land, state: ActiveWorldState.PVP);
        Scene.Add(new GameObject("hand").And<Hand>(hand => hand.finger = finger ?? hand.finger));
        for (double end = Time.Now + Seconds; Time.Now < end && Rider.state != PlayerState.crashed; Loop.Frame()) eachFrame?.Invoke();
        return Rider.Position.Z;
    }
}
