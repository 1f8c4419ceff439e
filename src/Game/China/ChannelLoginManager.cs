namespace Trovano;

public sealed class ChannelLoginManager : Singleton<ChannelLoginManager>
{
    /// <summary>True would swallow the back key.</summary>
    public bool BackHandle() => false;

    public bool IsEnableLoginUI() => false;
}
