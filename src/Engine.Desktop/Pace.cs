using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Lets frames follow each other no faster than the game wants them.</summary>
sealed class Pace
{
    /// <summary>Times this near to the wanted one are only the clock's own unrest, and would make the picture tremble.</summary>
    const double Unrest = 0.15;

    /// <summary>The screen's own rhythm may be this much faster than the wanted one; waiting for that would miss a turn now and then.</summary>
    const double Hair = 0.003;

    static readonly TimeSpan nap = TimeSpan.FromMilliseconds(1);

    readonly Stopwatch clock = Stopwatch.StartNew();
    double due, last, ahead;

    static double Wanted => 1.0 / Time.TargetRate;

    /// <summary>Until the next frame is due.</summary>
    public void Wait()
    {
        while (clock.Elapsed.TotalSeconds < due) Thread.Sleep(nap);
        // A nap that was too long is made up for; a frame that was too long is not.
        due = Math.Max(due, clock.Elapsed.TotalSeconds - Wanted * Unrest) + Wanted * (1 - Hair);
    }

    /// <summary>How long it has been since the last frame.</summary>
    public float Next()
    {
        double now = clock.Elapsed.TotalSeconds, passed = now - last;
        last = now;

        // What is rounded off now comes back later, so that the game's clock never leaves the real one.
        ahead += passed;
        double told = Math.Abs(ahead - Wanted) < Wanted * Unrest ? Wanted : ahead;
        ahead -= told;
        return (float)told;
    }

    /// <summary>While the game stands still. The time goes on: the first frame afterwards carries all of it.</summary>
    public void Rest() => Thread.Sleep(40);
}
