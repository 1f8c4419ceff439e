namespace Trovano;

/// <summary>Offers that the publisher's server sends; the local one sends none.</summary>
public sealed class LiveOpsManager : Singleton<LiveOpsManager>
{
    public void RequestEventData() { }
}
