/*
 * Asks whether the ground holds a rider, a steed or a herd, mostly on a promenade with gaps in its
 * ground. The tests put someone at a chosen place and then either let frames pass or ask the
 * rider's own floor and ground checks. `Hold` is called before frames are played wherever the
 * rider has to stay mounted, and `Release` is what makes him jump off.
 */
namespace Game.Tests.Run;

/// <summary>Surfaces that are painted on the ground work exactly where they are painted.</summary>
public class SurfaceTests : RunGame
{
    [Theory, InlineData(0, false), InlineData(-12, true), InlineData(12, true)]
    public void Only_who_leaves_the_ground_falls(float across, bool falls)
    {
        var (piece, steed) = (Promenade(), Rider.steed!);
        // The depth is the same in each case, so only the distance to the side decides: 0 stays on
        // the ground, 12 to either side does not.
        steed.Position = piece.Position + new Vector3(across, 0, AmidTheGaps);
        steed.Enabled = steed.frontCollider!.Object.On = true;
        for (int frame = 0; frame < 50; frame++)
        {
            Hold();
            Loop.Frame();
        }
        // Within 50 frames a fall may already have gone on to a crash, so either state counts.
        Assert.Equal(falls, steed.state == AnimalState.falling || Rider.state == PlayerState.crashed);
        NothingWentWrong();
    }

    [Fact]
    public void Nobody_sinks_out_of_sight_beside_the_sky_road()
    {
        var piece = Promenade();
        var track = Track.GetPathStateAt(piece.Position.Z + AmidTheGaps);
        Assert.Equal(0, Rider.FloorAt(new(track.leftWallX - 6, 1, track.zPos)));
        Assert.Equal(0, Rider.FloorAt(new(track.pathMiddle, 1, track.zPos)));
    }

    [Fact]
    public void Whoever_has_jumped_off_does_not_fall_with_his_steed()
    {
        BeginRun();
        SendHerdAway();
        var left = Rider.steed!;
        Play(1);
        Release();
        PlayUntil(static () => Rider.state == PlayerState.flying, atMost: 1);
        left.StartFall(isLeftSide: true, fromCollision: false, isFrontEdge: true);
        Play(0.6f);
        Assert.Equal(PlayerState.flying, Rider.state);
        Assert.True(CameraTarget.Instance.Position.Z > Rider.Position.Z, "The camera stays with the steed.");

        Mount("zebra0");
        Rider.state = PlayerState.riding;
        Hold();
        Play(0.6f);
        Assert.Equal((PlayerState.riding, AnimalState.waitingForRecycle), (Rider.state, left.state));
    }

    [Fact]
    public void No_animal_comes_into_the_run_above_a_chasm()
    {
        var piece = Promenade();
        // The rider stands back by the spawn distance, so that animals spawned ahead of him arrive
        // right at the gaps.
        Rider.Position = piece.Position + new Vector3(0, 0, AmidTheGaps - AnimalSpawner.Instance.animalSpawnPosition);
        Rider.averageSpeed = 25;
        for (int i = 0; i < 60; i++) AnimalSpawner.Instance.SpawnHerdAnimal(0, initialSpawnWave: false);
        var herd = Herd().FindAll(animal => MathF.Abs(animal.Position.Z - piece.Position.Z - AmidTheGaps) < 1);
        Assert.True(herd.Count > 20);
        Assert.InRange(herd.Count(static animal => !Rider.IsGroundAtLocation(animal.Position)), 0, 2);
    }
}
