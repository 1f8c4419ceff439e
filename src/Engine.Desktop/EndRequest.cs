using System.Diagnostics;
using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Hears when the system asks the program to end, for example because the computer is shut down. The game can then close as if the player had closed
/// its window, and a ride keeps what it has earned. A request that comes later ends the program at once.
/// </summary>
sealed class EndRequest : IDisposable
{
    static readonly PosixSignal[] requests = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];

    /// <summary>When the player logs out or closes the terminal, Linux sends several signals together. They are one request.</summary>
    static readonly TimeSpan together = TimeSpan.FromSeconds(1);

    readonly PosixSignalRegistration[] signals;
    readonly Stopwatch sinceTheFirst = new();
    volatile bool isMade;

    public EndRequest() => signals = [.. requests.Select(signal => PosixSignalRegistration.Create(signal, Hear))];

    public bool IsMade => isMade;

    void Hear(PosixSignalContext request)
    {
        request.Cancel = sinceTheFirst.Elapsed < together;
        sinceTheFirst.Start();
        isMade = true;
    }

    public void Dispose()
    {
        foreach (var signal in signals) signal.Dispose();
    }
}
