/*
 * Starts routines on a Gate and checks when they go on and how they end. The routines leave their
 * traces in the fields of the gate: flags set in finally blocks tell that a routine was ended, and
 * frame numbers tell when it went on. A routine ends by running out, by Stop, by its name, or when
 * its object is hidden. Most tests start one, run some frames and then read the fields.
 */
namespace Engine.Tests.Objects;

public class RoutineTests : Fresh
{
    sealed class Gate : Component
    {
        /// <summary>
        /// Cleaned becomes true only if the inner routine of Open ends before the outer one has set
        /// Ended.
        /// </summary>
        public bool Begun, Ended, Cleaned;
        /// <summary>
        /// Frame numbers, with 0 for not reached yet.
        /// </summary>
        public int ChildDoneAt, ParentOnAt;

        public Steps Open()
        {
            Begun = true;
            try
            {
                yield return All(Forever());
            }
            finally { Ended = true; }
        }

        Steps Forever()
        {
            try
            {
                while (true) yield return NextFrame;
            }
            finally { Cleaned = !Ended; }
        }

        public Steps Parent()
        {
            yield return Run(Child());
            ParentOnAt = Time.Frame;
        }

        public Steps Follow(Routine other)
        {
            yield return other;
            Ended = true;
        }

        Steps Child()
        {
            yield return Seconds(0.05f);
            ChildDoneAt = Time.Frame;
        }

        public Steps Vanish()
        {
            // Hides its own object during its first step, while the call of Run that started it
            // has not returned.
            Object.On = false;
            yield return NextFrame;
            Ended = true;
        }

        public Steps Write(List<string> into, params string[] names)
        {
            // The routine for the later names reaches its first wait before this one does,
            // although it was started by it.
            if (names.Length > 1) Run(Write(into, names[1..]));
            yield return NextFrame;
            into.Add(names[0]);
        }

        /// <summary>
        /// Throws from its finally block, that is, while it is being ended from outside.
        /// </summary>
        public static Steps EndBadly()
        {
            try { yield return NextFrame; }
            finally { _ = int.Parse("on purpose"); }
        }

        public Routine? Again;

        /// <summary>Starts a routine again from within the routine, as timers do.</summary>
        public Steps Renew()
        {
            yield return NextFrame;
            // Again is the routine that is running here, so it stops itself and then starts
            // another one from a body that is already stopped.
            Again?.Stop();
            Again = Run(Open());
        }

        public Steps Count(List<float> at)
        {
            while (true)
            {
                at.Add((float)Time.Real);
                yield return RealSeconds(1);
            }
        }
    }

    [Fact]
    public void The_first_step_is_taken_inside_the_call()
    {
        var gate = Scene.Add<Gate>("gate");
        gate.Run(gate.Open());
        Assert.True(gate.Begun);
    }

    [Fact]
    public void A_parent_goes_on_in_the_frame_in_which_its_child_ends()
    {
        var gate = Scene.Add<Gate>("gate");
        gate.Run(gate.Parent());
        Frames(10);
        // Rules out that two zeros count as equal below.
        Assert.True(gate.ChildDoneAt > 0);
        Assert.Equal(gate.ChildDoneAt, gate.ParentOnAt);
    }

    [Fact]
    public void Hiding_ends_all_routines_inside_out_and_showing_resumes_none()
    {
        var gate = Scene.Add<Gate>("gate");
        var routine = gate.Run(gate.Open());
        Frames(2);
        gate.Object.On = false;
        // Cleaned proves the order: the inner finally ran while Ended was still false.
        Assert.True(gate.Ended && gate.Cleaned && routine.Done);

        gate.Object.On = true;
        (gate.Begun, gate.Ended) = (false, false);
        Frames(3);
        Assert.False(gate.Begun || gate.Ended);

        gate.Object.On = false;
        // On a hidden object Run does not even take the first step, and logs an error.
        gate.Run(gate.Open());
        Assert.False(gate.Begun);
        Assert.Equal(1, Log.Errors);
    }

    [Fact]
    public void No_routine_goes_on_behind_a_hidden_object_however_early_it_was_hidden()
    {
        var gate = Scene.Add<Gate>("gate");
        var vanishing = gate.Run(gate.Vanish());
        Frames(2);
        // The step after the wait is never taken, though the object was hidden before the first
        // wait.
        Assert.Equal((false, true), (gate.Ended, vanishing.Done));
    }

    [Fact]
    public void Who_stops_himself_leaves_nothing_behind_that_outlives_his_object()
    {
        var gate = Scene.Add<Gate>("gate");
        // Run returns at the first wait, so Again is set before Renew uses it in the next frame.
        gate.Again = gate.Run(gate.Renew());
        for (int i = 0; i < 3; i++) Loop.Frame();
        Assert.True(gate.Begun);
        // Open was started by a stopped routine, but must still belong to the gate and end with
        // it.
        gate.Object.On = false;
        Assert.True(gate.Ended);
    }

    [Fact]
    public void The_later_started_has_the_last_word_also_when_the_earlier_one_started_it()
    {
        var gate = Scene.Add<Gate>("gate");
        var written = new List<string>();
        gate.Run(gate.Write(written, "earlier", "later"));
        Frames(1);
        // Both wait for the same frame. The earlier one must go on first, so that the later one
        // writes last.
        Assert.Equal(["earlier", "later"], written);
    }

    [Fact]
    public void An_error_at_the_end_of_one_routine_does_not_keep_the_others_from_ending()
    {
        var gate = Scene.Add<Gate>("gate");
        gate.Run(Gate.EndBadly());
        gate.Run(gate.Open());
        gate.Object.On = false;
        // The error is logged once, and Open is ended all the same.
        Assert.Equal((true, 1), (gate.Ended, Log.Errors));
    }

    [Fact]
    public void Real_seconds_go_on_while_the_game_stands_still()
    {
        var gate = Scene.Add<Gate>("gate");
        var at = new List<float>();
        // Stops game time, so the 0.05 s of Child do not pass, while RealSeconds goes on counting.
        Time.Scale = 0;
        gate.Run(gate.Count(at));
        gate.Run(gate.Parent());
        Frames(150);
        Assert.Equal([0, 1, 2], at.Select(t => (int)MathF.Round(t)));
        Assert.Equal(0, gate.ParentOnAt);
        Time.Scale = 1;
        Frames(10);
        Assert.True(gate.ParentOnAt > 0);
    }

    [Fact]
    public void A_routine_begins_at_once_and_can_be_stopped_by_its_name()
    {
        var gate = Scene.Add<Gate>("gate");
        var opening = gate.Run(gate.Open());
        Assert.True(gate.Begun);
        // The name is that of the method that made the routine.
        gate.StopRoutine("Open");
        Assert.True(opening.Done && gate.Ended);
    }

    [Fact]
    public void A_child_stops_with_its_parent_but_who_waits_for_a_stopped_stranger_goes_on()
    {
        var (gate, other) = (Scene.Add<Gate>("gate"), Scene.Add<Gate>("other"));
        var parent = gate.Run(gate.Parent());
        other.Run(other.Follow(parent));
        parent.Stop();
        Frames(10);
        // The child would have noted its frame within these ten frames if it had outlived its
        // parent.
        Assert.Equal((0, 0), (gate.ChildDoneAt, gate.ParentOnAt));
        // Follow runs on another object, and for it a stopped routine is as good as a finished
        // one.
        Assert.True(other.Ended);
    }
}
