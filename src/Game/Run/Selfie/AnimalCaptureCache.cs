namespace Trovano;

/// <summary>The player's pictures of caught animals. A screen asks for one and is called back when it is loaded, or when there is none.</summary>
public sealed class AnimalCaptureCache : OstrixSingleton<AnimalCaptureCache>
{
    public delegate void ICloudAsyncCall(AnimalVariantMetaBase variant);

    /// <summary>By their files, because another account has other pictures of the same animals.</summary>
    readonly Dictionary<string, Sprite> mSpriteCache = [];

    public static void RefreshAnimalCaptureImage(AnimalVariantMetaBase variant, ICloudAsyncCall? call)
    {
        if (Instance.HasCacheByAnimalInfo(variant)) call?.Invoke(variant);
        else Instance.AddImageAsync(variant, call);
    }

    public Sprite? GetSpriteByKey(AnimalVariantMetaBase variant) => mSpriteCache.GetValueOrDefault(AnimalCaptureController.AnimalSelfieFile(variant));
    public bool HasCacheByAnimalInfo(AnimalVariantMetaBase variant) => mSpriteCache.ContainsKey(AnimalCaptureController.AnimalSelfieFile(variant));

    public bool HasImageInLocal(AnimalVariantMetaBase variant) =>
        Files.Exists(AnimalCaptureController.AnimalSelfieFile(variant)) || Files.Exists(AnimalCaptureController.AnimalSelfieFilePNG(variant));

    public void AddImageAsync(AnimalVariantMetaBase variant, ICloudAsyncCall? call)
    {
        if (!HasImageInLocal(variant))
        {
            call?.Invoke(variant);
            return;
        }
        string file = AnimalCaptureController.AnimalSelfieFile(variant);
        OstrixAsync.RunOnAsyncThread(() =>
        {
            byte[]? bytes = Read(file);
            OstrixAsync.RunOnMainThread(() =>
            {
                Keep(file, bytes);
                call?.Invoke(variant);
            });
        });
    }

    /// <summary>Null if the picture cannot be read. The caller must go on, because a screen waits for its answer.</summary>
    static byte[]? Read(string file)
    {
        try
        {
            return Files.Read(file);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Log.Error($"The picture {file} cannot be read", error);
            return null;
        }
    }

    void Keep(string file, byte[]? bytes)
    {
        // A damaged file becomes a texture of a single pixel.
        if (bytes is { Length: > 0 } && Texture.FromBytes(bytes) is { Width: > 1 } photo) mSpriteCache[file] = new(photo);
    }

    /// <summary>Forgets the old picture, so that the new one is read from the file. That file is the only copy; nothing is sent to a cloud.</summary>
    public void SaveImageToICloudAsync(AnimalVariantMetaBase variant, Picture picture) => mSpriteCache.Remove(AnimalCaptureController.AnimalSelfieFile(variant));

    /// <summary>Does nothing, since pictures are never sent to or taken from a cloud.</summary>
    public void ICloudAsyncCallBack(bool success, string name, string data) { }
}
