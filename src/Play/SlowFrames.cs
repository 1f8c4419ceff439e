/*
 * Keeps the slowest frames of rides, longest first. BeginFrame notes the running totals of
 * compilation time and garbage collections. EndFrame subtracts them to get the frame's own share,
 * so both must run on the same thread.
 */
using System.Runtime;
using Engine.Desktop;

namespace Trovano;

/// <summary>The slowest frames of rides, with what happened in them.</summary>
sealed class SlowFrames
{
    const int Kept = 10;

    readonly List<SlowFrame> slowest = new(Kept + 1);
    double compiled, rideBegan;
    int collections;
    bool rides;

    static double Compiled => JitInfo.GetCompilationTime(currentThread: true).TotalMilliseconds;

    public SlowFrame[] All => [.. slowest];

    public void BeginFrame() => (compiled, collections) = (Compiled, GC.CollectionCount(0));

    public void EndFrame(string place, double milliseconds)
    {
        bool ridesNow = FrameCost.ShowsWorld && GM.InstanceExists() && GM.Instance.gameState == GameState.Game;
        if (ridesNow && !rides) rideBegan = Time.Real;
        rides = ridesNow;
        // Until ten are kept, each frame of a ride gets in; after that only one slower than the
        // last entry, the fastest kept.
        if (!rides || slowest.Count == Kept && milliseconds <= slowest[^1].Ms) return;
        slowest.Add(new(place, Round(Time.Real), Round(Time.Real - rideBegan), Round(milliseconds), Round(FrameCost.Milliseconds),
            Round(Compiled - compiled), GC.CollectionCount(0) - collections, FrameCost.Meshes));
        slowest.Sort(static (a, b) => b.Ms.CompareTo(a.Ms));
        if (slowest.Count > Kept) slowest.RemoveAt(Kept);
    }

    static double Round(double value) => Math.Round(value, 1);
}
