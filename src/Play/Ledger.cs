using System.Diagnostics;
using Engine.Desktop;

namespace Trovano;

/// <summary>Writes down what each frame costs, and makes the report of it.</summary>
sealed class Ledger
{
    readonly List<float> steps = [], draws = [];
    readonly List<long> garbage = [];
    readonly Witness witness;
    long began, bytes;
    double? firstPictureMs;

    /// <summary>
    /// When the game's clock began, counted from the start of the program. In a window that clock is the real one; without a
    /// window it tells how long a player would have waited.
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
        (began, bytes) = (Stopwatch.GetTimestamp(), GC.GetAllocatedBytesForCurrentThread());
    }

    public void EndFrame()
    {
        long allocated = GC.GetAllocatedBytesForCurrentThread() - bytes;
        double whole = Stopwatch.GetElapsedTime(began).TotalMilliseconds;
        if (firstPictureMs is null) NoteFirstPicture(whole);
        if (witness.IsSteady) garbage.Add(allocated);
        if (!witness.IsUnderWay) return;
        steps.Add((float)(whole - FrameCost.Milliseconds));
        draws.Add((float)FrameCost.Milliseconds);
        mostDrawCalls = Math.Max(mostDrawCalls, FrameCost.DrawCalls);
    }

    void NoteFirstPicture(double frameMs)
    {
        var now = DateTime.UtcNow;
        firstPictureMs = (now - Process.GetCurrentProcess().StartTime.ToUniversalTime()).TotalMilliseconds;
        clockBeganMs = firstPictureMs.Value - frameMs - Time.Real * 1000;
    }

    public PlayReport Close()
    {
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
            AnimalsOwned = ZooManager.Existing?.AnimalCountTotal_AlreadyGet() ?? 0,
            PensBuilt = AnimalManager.Existing?.GetAnimalsMeta().Count(static m => m.enclosureBuilt.Value) ?? 0,
            AirshipLevel = ZooAirshipUpgradeManager.Existing?.GetRegularAirshipLevel() ?? 0,
            Coins = EconomyManager.InstanceExists() ? EconomyManager.Instance.CurrentMoney : 0,
            Errors = Log.Errors,
            FirstErrors = [.. Log.FirstErrors],
            StepMsMedian = Part(steps, 0.5f),
            StepMsP99 = Part(steps, 0.99f),
            DrawMsMedian = Part(draws, 0.5f),
            AllocatedPerFrame = garbage.Count == 0 ? 0 : garbage.Order().ElementAt((int)(garbage.Count * 0.95f)),
            DrawCalls = mostDrawCalls,
            FirstPictureMs = Math.Round(firstPictureMs ?? 0),
            ZooReachedMs = Math.Round(clockBeganMs + witness.ZooReachedAt * 1000 ?? 0),
            PeakMemoryMb = Math.Round(Process.GetCurrentProcess().PeakWorkingSet64 / 1048576.0),
        };
    }

    static double Part(List<float> of, float share) => of.Count == 0 ? 0 : Math.Round(of.Order().ElementAt((int)(of.Count * share)), 3);
}
