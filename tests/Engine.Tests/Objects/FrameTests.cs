/*
 * Runs single frames and compares the lines in Diary with the expected order of hooks and waits.
 * Waiter adds the lines of its routines to the same list, so both appear in one sequence. Other
 * tests add objects or throw in the middle of an update and check what the rest of that frame
 * still does.
 */
namespace Engine.Tests.Objects;

public class FrameTests : Fresh
{
    sealed class Waiter : Component
    {
        public override void OnStart()
        {
            Run(Every("frame", NextFrame));
            Run(Every("0 s", Seconds(0)));
            Run(Every("condition", Until(() => true)));
            Run(Every("end", FrameEnd));
        }

        /// <summary>
        /// Waits first and notes afterwards, so a line marks the moment at which the wait is over.
        /// </summary>
        static Steps Every(string name, Wait wait)
        {
            while (true)
            {
                yield return wait;
                Diary.Lines.Add(name);
            }
        }
    }

    [Fact]
    public void Hooks_and_waits_come_in_their_order()
    {
        Diary.Lines.Clear();
        var o = new GameObject("one");
        o.Add<Diary>();
        o.Add<Waiter>();
        Scene.Add(o);
        Assert.Equal("created, enabled", Diary.Take());

        Loop.Frame();
        // The routines begin in OnStart. The end of this frame is still ahead of them, while the
        // other three waits last until the next one.
        Assert.Equal("started, physics, update, after update, end", Diary.Take());
        for (int i = 0; i < 2; i++)
        {
            Loop.Frame();
            Assert.Equal("physics, update, frame, 0 s, condition, after update, end", Diary.Take());
        }

        o.Destroy();
        // Destroy only marks the object; it dies in the course of the next frame.
        Assert.True(o.Alive);
        Loop.Frame();
        Assert.False(o.Alive);
        Assert.EndsWith("disabled, destroyed", Diary.Take());
    }

    sealed class Maker : Component
    {
        public override void OnUpdate()
        {
            // Keeps it from making another one in each frame.
            Enabled = false;
            Scene.Add<Diary>("made", d => d.Who = "made ");
        }
    }

    [Fact]
    public void What_is_made_in_an_update_has_started_before_it_is_drawn()
    {
        Diary.Lines.Clear();
        Scene.Add<Maker>("maker");
        Loop.Frame();
        // There is no "made update", because it came during the updates, but its start and its
        // after update are not put off.
        Assert.Equal("made created, made enabled, made started, made after update", Diary.Take());
    }

    [Fact]
    public void A_hook_that_throws_stops_nothing_else()
    {
        Diary.Lines.Clear();
        Scene.Add<Diary>("bad", d => { d.Who = "bad "; d.Throws = true; });
        Scene.Add<Diary>("good", d => d.Who = "good ");
        Loop.Frame();
        Assert.Contains("good update, bad after update, good after update", Diary.Take());
        Assert.Equal(1, Log.Errors);
    }
}
