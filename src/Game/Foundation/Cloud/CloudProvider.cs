namespace Trovano;

public sealed class CloudProvider : OstrixSingleton<CloudProvider>, ICloudProvider
{
    public ICloudStorageProvider Storage { get; } = new CloudSaveWrapper();

    /// <summary>The player looks away or closes the window: it may be the last that the game hears of them.</summary>
    public override void OnPause(bool paused)
    {
        if (paused) Storage.Save();
    }
}
