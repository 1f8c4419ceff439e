namespace Trovano;

public sealed class CloudSaveWrapper : ICloudStorageProvider
{
    static readonly PerGame<CloudSaveWrapper?> waiting = new(static () => null);

    static CloudSaveWrapper() => Loop.FrameEnded += WriteWaiting;

    public void Save() => waiting.Value = this;
    public void SaveToDisk() => waiting.Value = this;

    /// <summary>Hundreds of places ask for saving, often several in a frame: the document is written once, after it.</summary>
    internal static void WriteWaiting()
    {
        if (waiting.Value is null) return;
        waiting.Value = null;
        DataManager.SaveToDisk();
    }
}
