using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Hears when the system asks the program to end, for example because the computer is shut down. The game can then close as if the player had closed
/// its window, and a ride keeps what it has earned. A second request ends the program at once.
/// </summary>
sealed class EndRequest : IDisposable
{
    static readonly PosixSignal[] requests = [PosixSignal.SIGTERM, PosixSignal.SIGINT, PosixSignal.SIGHUP];

    readonly PosixSignalRegistration[] signals;
    volatile bool isMade;

    public EndRequest() => signals = [.. requests.Select(signal => PosixSignalRegistration.Create(signal, Hear))];

    public bool IsMade => isMade;

    void Hear(PosixSignalContext request)
    {
        request.Cancel = !isMade;
        isMade = true;
    }

    public void Dispose()
    {
        foreach (var signal in signals) signal.Dispose();
    }
}
