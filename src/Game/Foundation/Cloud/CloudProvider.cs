namespace Trovano;

public sealed class CloudProvider : OstrixSingleton<CloudProvider>, ICloudProvider
{
    public ICloudStorageProvider Storage { get; } = new CloudSaveWrapper();
}
