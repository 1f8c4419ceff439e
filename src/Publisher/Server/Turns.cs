using System.Diagnostics;

namespace Publisher;

/// <summary>
/// Lets games that share a server take turns: a request is read, answered and written before the next one begins. Each game waits only for a
/// moment. If a game is killed during its turn, nothing stays locked.
/// </summary>
sealed class Turns
{
    const int MillisecondsToRetry = 2, Patience = 500;

    /// <summary>
    /// The name of this game. The last game that had a turn leaves its name in the file, so a game that finds its own knows that nothing has
    /// changed since.
    /// </summary>
    readonly byte[] name = Guid.NewGuid().ToByteArray();

    public sealed record Turn(FileStream File, bool ComesAfterAnother) : IDisposable
    {
        public void Dispose() => File.Dispose();
    }

    /// <summary>Begins a turn. Null if another game does not finish its own in time.</summary>
    public Turn? Take(string file)
    {
        for (long began = Stopwatch.GetTimestamp(); Stopwatch.GetElapsedTime(began).TotalMilliseconds < Patience; Thread.Sleep(MillisecondsToRetry))
        {
            FileStream? open = null;
            try
            {
                Directory.CreateDirectory(Path.GetDirectoryName(file)!);
                open = new(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None, bufferSize: 0);
                return new(open, IsAfterAnother(open));
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { open?.Dispose(); }
        }
        return null;
    }

    bool IsAfterAnother(FileStream file)
    {
        byte[] last = new byte[name.Length];
        if (file.ReadAtLeast(last, last.Length, throwOnEndOfStream: false) == last.Length && last.SequenceEqual(name)) return false;
        file.Position = 0;
        file.Write(name);
        return true;
    }
}
