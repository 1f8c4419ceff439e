/*
 * Tests the routines of Auto, which a component runs with Run, and the curves of Ease that shape
 * them. The constructor puts one Mover into the scene, and Panel is its object, which the tests
 * move, turn and scale. Run returns a handle that tells whether the routine is done and can stop
 * it. Routines advance with Loop.Frame, so a test has to let frames pass before it looks at the
 * result.
 */
namespace Game.Tests.Foundation;

public class TweenTests : FreshGame
{
    sealed class Mover : Component;

    readonly Mover mover;

    public TweenTests() => mover = Scene.Add<Mover>("mover");

    GameObject Panel => mover.Object;

    [Fact]
    public void No_duration_sets_the_target_at_once()
    {
        // No frame runs between Run and Done, so a routine without duration must finish inside
        // Run.
        Assert.True(mover.Run(Auto.MoveTo(Panel, Vector3.UnitX, 0)).Done);
        Assert.Equal(Vector3.UnitX, Panel.LocalPosition);
    }

    [Fact]
    public void A_move_may_shoot_past_its_target_but_a_turn_may_not()
    {
        var quarter = Quaternion.CreateFromAxisAngle(Vector3.UnitY, MathF.PI / 2);
        var move = mover.Run(Auto.MoveTo(Panel, Vector3.UnitX, 0.5f, Ease.BackOut));
        mover.Run(Auto.RotateTo(Panel, quarter, 0.5f, EaseType.BackOut));
        float furthest = 0, widest = 0;
        while (!move.Done)
        {
            furthest = MathF.Max(furthest, Panel.LocalPosition.X);
            widest = MathF.Max(widest, Panel.LocalEuler.Y);
            Loop.Frame();
        }
        // BackOut goes beyond 1 before it settles, so X must pass 1.05. The turn uses the same
        // curve but must stop at 90 degrees; the 0.01 only allows for rounding.
        Assert.InRange(furthest, 1.05f, 1.2f);
        Assert.InRange(widest, 89, 90.01f);
        Assert.Equal((Vector3.UnitX, quarter), (Panel.LocalPosition, Panel.LocalRotation));
    }

    [Fact]
    public void Real_time_runs_on_while_the_game_is_paused()
    {
        Time.Scale = 0;
        var still = mover.Run(Auto.ScaleTo(Panel, Vector3.Zero, 0.1f));
        var shake = mover.Run(Auto.Shake(Panel, 1, 0.1f));
        Frames(20);
        // ScaleTo follows the game's time and stands still at scale 0. Shake follows real time, so
        // it ends and puts the panel back in its place.
        Assert.Equal((false, true), (still.Done, shake.Done));
        Assert.Equal(Vector3.Zero, Panel.LocalPosition);
    }

    [Fact]
    public void Slow_motion_ends_even_when_its_routine_is_stopped()
    {
        // The slow motion needs a TimeManager in the scene, which therefore comes first.
        Scene.Add<TimeManager>("time");
        var sleep = mover.Run(Auto.Sleep(10, 0.25f));
        Assert.Equal(0.25f, Time.Scale);
        sleep.Stop();
        // The factor must go away with the routine, or the game would stay slow after a stop long
        // before the 10 seconds are over.
        Assert.Equal(1, Time.Scale);
    }

    /// <summary>
    /// The starting number is not told. The target is told once when it is reached and again at the
    /// end, hence 10 twice; from 5 to 5 only the end remains.
    /// </summary>
    [Theory]
    [InlineData(0, 10, new[] { 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 10 })]
    [InlineData(5, 5, new[] { 5 })]
    public void Counting_tells_each_number_once_and_the_last_always(int from, int to, int[] told)
    {
        var heard = new List<int>();
        mover.Run(Auto.CountUpValue(from, to, 1, heard.Add));
        Frames(70);
        Assert.Equal(told, heard);
    }

    /// <summary>
    /// The value 25 returns its input unchanged. ExpoIn does not start at 0 but at 2 to the power
    /// of -10, which is 1/1024, and Snap is still 0 at 0.99.
    /// </summary>
    [Theory]
    [InlineData((EaseType)25, 0.3f, 0.3f)]
    [InlineData(EaseType.ExpoIn, 0, 1 / 1024f)]
    [InlineData(EaseType.QuadInOut, 0.25f, 0.125f)]
    [InlineData(EaseType.BackOut, 0.7f, 1.0801f)]
    [InlineData(EaseType.ElasticOut, 0.15f, 1.3536f)]
    [InlineData(EaseType.Snap, 0.99f, 0)]
    public void Curves_have_their_shapes(EaseType type, float at, float value) => Assert.Equal(value, Ease.FromType(type)(at), 3);

    [Fact]
    public void A_ramp_rises_and_begins_again()
    {
        float before = 0;
        int falls = 0;
        for (int i = 0; i < 5 * 60; i++, before = Auto.Loop(2, 0, 1, 0.25f))
        {
            Loop.Frame();
            // Auto.Loop depends on the time of the frame, so asking again in the loop's header
            // gives the same value. A fall is a value lower than that of the frame before, which
            // happens only where the ramp starts over.
            if (Auto.Loop(2, 0, 1, 0.25f) < before) falls++;
        }
        Assert.Equal(2, falls);
    }
}
