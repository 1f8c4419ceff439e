using System.Diagnostics;

namespace Engine;

/// <summary>
/// A lock file that keeps a second game out of the player's folder, because each would overwrite what the other saves. The claim ends with the program, even if
/// that crashes.
/// </summary>
public sealed class FolderClaim : IDisposable
{
    const string FileName = "in-use";
    const int MillisecondsToRetry = 50;
    const int TakenOnWindows = unchecked((int)0x80070020), TakenOnLinux = 11, TakenOnMac = 35;

    readonly FileStream? file;

    FolderClaim(FileStream? file) => this.file = file;

    /// <summary>Claims the folder. Null if another game keeps it. "patience" is how many seconds a game that is closing gets for its last save.</summary>
    public static FolderClaim? Take(string folder, double patience)
    {
        for (long began = Stopwatch.GetTimestamp(); ; Thread.Sleep(MillisecondsToRetry))
        {
            try
            {
                Directory.CreateDirectory(folder);
                return new(new(Path.Combine(folder, FileName), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None));
            }
            catch (IOException taken) when (taken.HResult is TakenOnWindows or TakenOnLinux or TakenOnMac)
            {
                if (Stopwatch.GetElapsedTime(began).TotalSeconds >= patience) return null;
            }
            // The folder cannot be written to, so two games cannot overwrite each other's saves there.
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return new(null); }
        }
    }

    public void Dispose() => file?.Dispose();
}
