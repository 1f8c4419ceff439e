using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Keeps frames from following each other faster than the game wants.</summary>
sealed class Pace
{
    /// <summary>
    /// How far a frame may be off the wanted time, as a part of it, and still count as exact. The clock is never quite exact, and passing that
    /// on would make the picture tremble.
    /// </summary>
    const double Unrest = 0.15;

    /// <summary>
    /// How much faster than wanted the screen may be, as a part of a frame. Waiting for such a small difference would skip a frame now and
    /// then.
    /// </summary>
    const double Hair = 0.003;

    static readonly TimeSpan nap = TimeSpan.FromMilliseconds(1);

    readonly Stopwatch clock = Stopwatch.StartNew();
    double due, last, ahead;

    static double Wanted => 1.0 / Time.TargetRate;

    /// <summary>Waits until the next frame is due.</summary>
    public void Wait()
    {
        while (clock.Elapsed.TotalSeconds < due) Thread.Sleep(nap);
        // If this thread has slept too long, the next frame comes earlier. If a frame itself took too long, that is not made up for.
        due = Math.Max(due, clock.Elapsed.TotalSeconds - Wanted * Unrest) + Wanted * (1 - Hair);
    }

    /// <summary>The seconds since the last frame, rounded to the wanted time if they are near it.</summary>
    public float Next()
    {
        double now = clock.Elapsed.TotalSeconds, passed = now - last;
        last = now;

        // What is rounded off now is added later, so that the game's clock never leaves the real one.
        ahead += passed;
        double told = Math.Abs(ahead - Wanted) < Wanted * Unrest ? Wanted : ahead;
        ahead -= told;
        return (float)told;
    }

    /// <summary>Waits a little while the game stands still. That time is not lost: the first frame afterwards has all of it.</summary>
    public void Rest() => Thread.Sleep(40);
}
