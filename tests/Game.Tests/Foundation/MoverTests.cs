/*
 * Runs AutoMover and PathMover frame by frame and looks at where their objects are. The swing is
 * followed for its range and for drift after hiding; the walk is looked at once while it rests and
 * once on its way. Duck builds the walker for both walks, with one length of time for moving and
 * resting.
 */
namespace Game.Tests.Foundation;

public class MoverTests : FreshGame
{
    [Fact]
    public void A_swing_leaves_alone_what_it_does_not_move()
    {
        var o = Scene.Add(new GameObject("buoy") { LocalPosition = new(3, 0, 0) });
        o.Add<AutoMover>(m => (m.moveType, m.duration, m.toPosition) = (AutoMover.MoveType.Wave, 2, new(0, 4, 0)));
        // Both start outside the range of the swing, 0 to 4, so the first frame replaces them.
        float lowest = 9, highest = -9;
        for (int i = 0; i < 120; i++)
        {
            Frames(1);
            (lowest, highest) = (MathF.Min(lowest, o.LocalPosition.Y), MathF.Max(highest, o.LocalPosition.Y));
        }
        Assert.Equal(0, lowest, 1);
        Assert.Equal(4, highest, 1);
        Assert.Equal((3, Vector3.One), (o.LocalPosition.X, o.LocalScale));

        // The object must return to the same place, even if it is hidden many times.
        for (int i = 0; i < 10; i++)
        {
            // Hiding at ever different moments of the swing would push the object out of 0 to 4 if
            // it took its present place as a new starting point.
            o.On = false;
            o.On = true;
            Frames(17);
        }
        Assert.InRange(o.LocalPosition.Y, 0, 4);
    }

    static GameObject Duck(float seconds)
    {
        var duck = Scene.Add(new GameObject("duck"));
        // The walk begins at index 1, which is (4, 0, 0), so its first goal is (4, 0, 4) and the
        // next is (0, 0, 0).
        duck.Add<PathMover>(m => (m.points, m.startIndex, m.moveDuration, m.stopDuration) = ([new(0, 0, 0), new(4, 0, 0), new(4, 0, 4)], 1, seconds, seconds));
        Frames(1);
        return duck;
    }

    [Fact]
    public void A_walk_goes_round_and_rests_at_each_point()
    {
        var duck = Duck(seconds: 1);
        Frames(62);
        Assert.Equal(new Vector3(4, 0, 4), duck.LocalPosition);
        // After the rest the duck is on its way from (4, 0, 4) to (0, 0, 0), so X lies strictly
        // between 4 and 0.
        Frames(100);
        Assert.InRange(duck.LocalPosition.X, 0.1f, 3.9f);
    }

    [Fact]
    public void A_walk_that_takes_no_time_is_at_the_next_point_in_each_frame()
    {
        var duck = Duck(seconds: 0);
        var seen = new List<Vector3>();
        // The position is noted before the next frame runs, so the three entries belong to three
        // successive frames.
        for (int frame = 0; frame < 3; frame++, Frames(1)) seen.Add(duck.LocalPosition);
        Assert.Equal(3, seen.Distinct().Count());
    }
}
