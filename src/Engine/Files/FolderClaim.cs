using System.Diagnostics;

namespace Engine;

/// <summary>
/// Keeps a second game out of the player's folder: each of the two would write over what the other has saved. It ends with
/// the program, however that ends.
/// </summary>
public sealed class FolderClaim : IDisposable
{
    const string FileName = "in-use";
    const int MillisecondsToRetry = 50;
    const int TakenOnWindows = unchecked((int)0x80070020), TakenOnLinux = 11, TakenOnMac = 35;

    readonly FileStream? file;

    FolderClaim(FileStream? file) => this.file = file;

    /// <summary>None if another game has the folder. One that is just closing gets that long to write its last save.</summary>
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
            // Where nothing can be written, nothing can be written over.
            catch (Exception error) when (error is IOException or UnauthorizedAccessException) { return new(null); }
        }
    }

    public void Dispose() => file?.Dispose();
}
