using System.Collections.Concurrent;
using System.Diagnostics;

namespace RandomHand;

/// <summary>Plays many games at the same time, in one process for each core.</summary>
static class Crowd
{
    const int GamesInAProcess = 20;

    /// <summary>A game that has used this much of a core is stuck. Real time would not tell, since any game may take half an hour on a busy machine.</summary>
    static readonly TimeSpan patience = TimeSpan.FromMinutes(3), look = TimeSpan.FromSeconds(20);

    public static void Play(int first, int count, double seconds, int sideBySide, string folder)
    {
        Directory.CreateDirectory(folder);
        var batches = new ConcurrentQueue<int>(Enumerable.Range(0, (count + GamesInAProcess - 1) / GamesInAProcess)
            .Select(batch => first + batch * GamesInAProcess));
        var told = new ConcurrentBag<string>();
        Parallel.For(0, sideBySide, _ =>
        {
            while (batches.TryDequeue(out int seed)) Send(seed, Math.Min(GamesInAProcess, first + count - seed), seconds, folder, told);
        });
        string[] troubles = [.. told.Where(static line => !line.Contains(": well"))];
        Console.WriteLine($"{told.Count} games, {troubles.Length} with trouble; those are kept in {folder}");
    }

    static void Send(int first, int count, double seconds, string folder, ConcurrentBag<string> told)
    {
        int done = 0;
        var start = new ProcessStartInfo(System.Environment.ProcessPath!, [$"{first}", $"{count}", $"{seconds}", folder]) { RedirectStandardOutput = true };
        using var process = Process.Start(start)!;
        var atLastLine = TimeSpan.Zero;
        using var frozen = new Timer(_ =>
        {
            if (Used(process) > atLastLine + patience) process.Kill();
        }, null, look, look);
        while (process.StandardOutput.ReadLine() is { } line)
        {
            atLastLine = Used(process);
            Console.WriteLine(line);
            told.Add(line);
            done++;
        }
        process.WaitForExit();
        if (done == count) return;
        string end = $"{first + done}: The program froze or fell over";
        Console.WriteLine(end);
        told.Add(end);
        if (done + 1 < count) Send(first + done + 1, count - done - 1, seconds, folder, told);
    }

    static TimeSpan Used(Process process)
    {
        try { return process.TotalProcessorTime; }
        // The process has just ended.
        catch (InvalidOperationException) { return TimeSpan.Zero; }
    }

    /// <summary>Plays the games one after another in this process.</summary>
    public static void PlayHere(int first, int count, double seconds, string folder)
    {
        for (int seed = first; seed < first + count; seed++)
        {
            var outcome = Trial.Play(seed, seconds, out var story);
            if (outcome.Trouble is { } trouble) story.Write(Path.Combine(folder, $"{seed}.txt"), trouble);
            Console.WriteLine($"{story.Beginning}: {$"{outcome}".ReplaceLineEndings(" ")}");
        }
    }
}
