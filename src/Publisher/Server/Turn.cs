using System.Diagnostics;

namespace Publisher;

/// <summary>
/// Games that share a server take turns: one request is read, answered and written before the next one begins. Each waits for
/// a moment at most, and a game that is ended in its turn leaves nothing locked.
/// </summary>
static class Turn
{
    const int MillisecondsToRetry = 2, Patience = 500;

    /// <summary>None if another game does not finish its turn.</summary>
    public static FileStream? Take(string file)
    {
        for (long began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began).TotalMilliseconds < Patience; Thread.Sleep(MillisecondsToRetry))
        {
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                return new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { }
        }
        return null;
    }
}
