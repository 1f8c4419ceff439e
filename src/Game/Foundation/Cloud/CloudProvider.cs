namespace Trovano;

public sealed class CloudProvider : OstrixSingleton<CloudProvider>, ICloudProvider
{
    public ICloudStorageProvider Storage { get; } = new CloudSaveWrapper();

    /// <summary>The player has switched to another program or closes the window. It may be the last chance to save.</summary>
    public override void OnPause(bool paused)
    {
        if (paused) Storage.Save();
    }
}
