/*
 * Times each frame between BeginFrame and EndFrame, which the main loop calls right around
 * Loop.Frame, and sums the figures up in Close. BeginFrame clears the shared FrameCost counters
 * and stores a timestamp and an allocation count; EndFrame takes the differences and passes them
 * to the tallies, Rhythm and SlowFrames. The Witness decides what counts: garbage only while it is
 * steady, step times, draw times and draw calls only while it is under way.
 */
using System.Diagnostics;
using Engine.Desktop;

namespace Trovano;

/// <summary>Measures what each frame costs, and writes a report.</summary>
sealed class Ledger
{
    const double Megabyte = 1 << 20;

    readonly Tally steps = new(), draws = new(), garbage = new();
    readonly Rhythm rhythm = new();
    readonly SlowFrames slow = new();
    readonly Witness witness;
    long began, bytes;
    double? firstPictureMs;

    /// <summary>
    /// How long after the start of the program the game's clock began. With a window that clock shows real time, and without one it shows how
    /// long a player would have waited.
    /// </summary>
    double clockBeganMs;

    int mostDrawCalls;

    public Ledger(Witness witness)
    {
        this.witness = witness;
        FrameCost.IsTimed = true;
    }

    public void BeginFrame()
    {
        FrameCost.Clear();
        slow.BeginFrame();
        (began, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
    }

    public void EndFrame()
    {
        // Read first, so that the bookkeeping below does not count as garbage of the frame. The
        // counter covers the current thread alone, so both calls must come from the same one.
        long allocated = GC.GetAllocatedBytesForCurrentThread() - bytes;
        double whole = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        string place = witness.Place;
        rhythm.Note(place);
        slow.EndFrame(place, whole);
        if (firstPictureMs is null) NoteFirstPicture(whole);
        if (witness.IsSteady) garbage.Add(allocated);
        if (!witness.IsUnderWay) return;
        steps.Add(whole - FrameCost.Milliseconds);
        draws.Add(FrameCost.Milliseconds);
        mostDrawCalls = Math.Max(mostDrawCalls, FrameCost.DrawCalls);
    }

    /// <summary>
    /// Runs once, after the first frame. With 2000 ms since the process started, a frame of 50 ms
    /// and a game clock at 0.02 s, the clock began at 2000 - 50 - 20 = 1930 ms.
    /// </summary>
    void NoteFirstPicture(double frameMs)
    {
        var now = DateTime.UtcNow;
        firstPictureMs = (now - Process.GetCurrentProcess().StartTime.ToUniversalTime()).TotalMilliseconds;
        clockBeganMs = firstPictureMs.Value - frameMs - Time.Real * 1000;
    }

    /// <summary>
    /// A first picture or a zoo that never came is reported as 0. AllocatedPerFrame is the 95th
    /// percentile, so about one steady frame in twenty allocates more.
    /// </summary>
    public PlayReport Close() => new()
    {
        Frames = Time.Frame,
        Seconds = Math.Round(Time.Real, 2),
        Runs = witness.Runs,
        Meters = Math.Round(witness.Meters),
        LongestRun = Math.Round(witness.LongestRun),
        Captures = witness.Captures,
        Errors = Log.Errors,
        FirstErrors = [.. Log.FirstErrors],
        StepMsMedian = Math.Round(steps.Percentile(50), 3),
        StepMsP99 = Math.Round(steps.Percentile(99), 3),
        DrawMsMedian = Math.Round(draws.Percentile(50), 3),
        AllocatedPerFrame = (long)Math.Round(garbage.Percentile(95)),
        DrawCalls = mostDrawCalls,
        FirstPictureMs = Math.Round(firstPictureMs ?? 0),
        ZooReachedMs = witness.ZooReachedAt is { } seconds ? Math.Round(clockBeganMs + seconds * 1000) : 0,
        PeakMemoryMb = Math.Round(Process.GetCurrentProcess().PeakWorkingSet64 / Megabyte),
        Places = rhythm.Close(),
        SlowestOfRides = slow.All,
    };
}
