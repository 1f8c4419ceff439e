namespace Trovano;

/// <summary>Saves and loads the player's progress, on the device and in the cloud.</summary>
public interface ICloudStorageProvider
{
    /// <summary>Keeps all progress when the frame is over, however often it was asked for.</summary>
    void Save();

    /// <summary>The same without the cloud.</summary>
    void SaveToDisk();
}
