namespace Trovano;

/// <summary>The player's pictures of captured animals.</summary>
public sealed class AnimalCaptureCache : OstrixSingleton<AnimalCaptureCache>
{
    /// <summary>A picture has come from the cloud; nobody waits for one.</summary>
    public void ICloudAsyncCallBack(bool success, string name, string data) { }
}
