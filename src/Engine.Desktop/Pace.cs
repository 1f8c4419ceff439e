using System.Diagnostics;

namespace Engine.Desktop;

/// <summary>Lets frames follow each other no faster than the game wants them.</summary>
sealed class Pace
{
    /// <summary>Times this near to the wanted one are only the clock's own unrest, and would make the picture tremble.</summary>
    const double Unrest = 0.15;

    static readonly TimeSpan nap = TimeSpan.FromMilliseconds(1);

    readonly Stopwatch clock = Stopwatch.StartNew();
    double last, ahead;

    static double Wanted => 1.0 / Time.TargetRate;

    /// <summary>Until the next frame is due.</summary>
    public void Wait()
    {
        // The screen's own rhythm may be a hair faster than the wanted one; waiting for that hair would miss every other turn.
        while (clock.Elapsed.TotalSeconds - last < Wanted * (1 - Unrest)) Thread.Sleep(nap);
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
