/*
 * Checks that walls keep a ridden animal on the track while it leaps, flies or is squeezed between
 * two of them. The limits come from GetPathStateAt, which is asked again as the animal moves on,
 * because they belong to one Z.
 */
namespace Game.Tests.Rides;

public class WallRides : RideGame
{
    [Theory, InlineData(-1), InlineData(1)]
    public void A_leap_over_a_low_wall_comes_down_on_the_track(int side)
    {
        const float low = 1.5f;
        var deer = Sit<AnimalJumper>("deer");
        deer.frontCollider!.Object.On = true;
        var walls = new List<SideWall>();
        Scene.GetAll(walls);
        // A centre at half the height keeps the lower edge of the lowered wall at zero.
        foreach (var body in walls.Select(static wall => wall.Get<Collider>()!))
            (body.Size, body.Centre) = (body.Size with { Y = low }, body.Centre with { Y = low / 2 });
        var track = Track.GetPathStateAt(deer.Position.Z);
        // Starts 5 inside the edge and then turns 20 towards it, with an obstacle 7 ahead to set
        // off the leap.
        deer.Position = deer.Position with { X = track.pathMiddle + side * (track.width / 2 - 5) };
        deer.Turn(side * 20);
        Frames(1);
        Thing(deer, 99, ahead: 0).Position = deer.Position + 7 * deer.Object.Forward;
        float highest = 0;
        for (int frame = 0; frame < 70; frame++)
        {
            Hold();
            Loop.Frame();
            highest = MathF.Max(highest, deer.Position.Y);
            track = Track.GetPathStateAt(deer.Position.Z);
            Assert.InRange(deer.Position.X, track.leftWallX, track.rightWallX);
        }
        // A peak of at least 3, twice the height of the wall, shows that the wall's top was not
        // what held it back.
        Assert.InRange(highest, 2 * low, 6);
        Assert.Equal(PlayerState.riding, Rider.state);
    }

    [Theory, InlineData("phoenix"), InlineData("pegasus")]
    public void Wings_do_not_carry_it_off_the_track(string species)
    {
        var bird = Sit<Animal>(species);
        for (int frame = 0; frame < 120; frame++)
        {
            // Turns again in each of the 120 frames, so it presses to the right for two seconds.
            bird.Turn(20);
            Hold();
            Loop.Frame();
            Assert.True(bird.Position.X < Track.GetPathStateAt(bird.Position.Z).rightWallX);
        }
        Assert.Equal(PlayerState.riding, Rider.state);
    }

    [Fact]
    public void Whoever_runs_between_the_outer_wall_and_one_on_the_track_is_not_pushed_out()
    {
        var horse = Sit<Animal>("horse");
        var track = Track.GetPathStateAt(horse.Position.Z);
        // Leaves a gap of 0.1 to the outer wall. The other wall stands a little to the right of
        // its middle, so a push away from that one would go left and out of the track.
        horse.Position = horse.Position with { X = track.leftWallX + horse.frontCollider!.Bounds.Size.X / 2 + 0.1f };
        var wall = Thing(horse, 99);
        (wall.isCenterEdge, wall.Position) = (true, wall.Position + new Vector3(0.5f, 0, 0));
        Bump(horse, wall);
        Assert.InRange(horse.Position.X, track.leftWallX, track.rightWallX);
        Assert.Equal(PlayerState.crashed, Rider.state);
    }
}
