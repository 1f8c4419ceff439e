using System.Diagnostics;
using Engine.Desktop;

namespace Trovano;

/// <summary>Writes down what each frame costs, and makes the report of it.</summary>
sealed class Ledger
{
    readonly Stopwatch sinceStart = Stopwatch.StartNew();
    readonly List<float> steps = [], draws = [];
    readonly List<long> garbage = [];
    readonly Witness witness;
    long began, drawingFrom, bytes;
    double drawing, firstPictureMs;
    double? zooReachedMs;
    int mostDrawCalls;

    public Ledger(Witness witness)
    {
        this.witness = witness;
        // The last to hear of the frame's begin and of its layout, so that what others do there is counted.
        Loop.Arriving += () => (began, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
        Loop.LayingOut += () => drawingFrom = Stopwatch.GetTimestamp();
        Loop.FrameEnded += EndDrawing;
        Loop.Saving += EndFrame;
    }

    void EndDrawing() => drawing = Stopwatch.GetElapsedTime(drawingFrom).TotalMilliseconds;

    void EndFrame()
    {
        if (firstPictureMs == 0) firstPictureMs = (DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds;
        if (witness.ZooReachedAt is not null) zooReachedMs ??= sinceStart.Elapsed.TotalMilliseconds;
        if (!witness.IsSteady) return;
        steps.Add((float)(Stopwatch.GetElapsedTime(began).TotalMilliseconds - drawing));
        draws.Add((float)drawing);
        garbage.Add(GC.GetAllocatedBytesForCurrentThread() - bytes);
        mostDrawCalls = Math.Max(mostDrawCalls, FrameCost.DrawCalls);
    }

    public PlayReport Close()
    {
        witness.Finish();
        return new()
        {
            Frames = Time.Frame,
            Seconds = Math.Round(Time.Real, 2),
            Runs = witness.Runs,
            Meters = Math.Round(witness.Meters),
            LongestRun = Math.Round(witness.LongestRun),
            Landings = StatsManager.InstanceExists() ? StatsManager.Instance.jumpsLanded.Value : 0,
            Captures = witness.Captures,
            SpeciesOwned = AnimalManager.InstanceExists() ? AnimalManager.Instance.GetAnimalsMeta().Count(m => m is not null && ZooManager.Instance.GetGenusAnimalCount(m.genusName) > 0) : 0,
            Coins = EconomyManager.InstanceExists() ? EconomyManager.Instance.CurrentMoney : 0,
            Errors = Log.Errors,
            FirstErrors = [.. Log.FirstErrors],
            StepMsMedian = Part(steps, 0.5f),
            StepMsP99 = Part(steps, 0.99f),
            DrawMsMedian = Part(draws, 0.5f),
            AllocatedPerFrame = garbage.Count == 0 ? 0 : garbage.Order().ElementAt((int)(garbage.Count * 0.95f)),
            DrawCalls = mostDrawCalls,
            FirstPictureMs = Math.Round(firstPictureMs),
            ZooReachedMs = Math.Round(zooReachedMs ?? 0),
            PeakMemoryMb = Math.Round(Process.GetCurrentProcess().PeakWorkingSet64 / 1048576.0),
        };
    }

    static double Part(List<float> of, float share) => of.Count == 0 ? 0 : Math.Round(of.Order().ElementAt((int)(of.Count * share)), 3);
}
