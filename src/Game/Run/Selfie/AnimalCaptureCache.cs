namespace Trovano;

/// <summary>
/// The player's pictures of caught animals. A screen asks for one and is called when it is there, or when it is known that
/// there is none.
/// </summary>
public sealed class AnimalCaptureCache : OstrixSingleton<AnimalCaptureCache>
{
    public delegate void ICloudAsyncCall(AnimalVariantMetaBase variant);

    readonly Dictionary<string, Sprite> mSpriteCache = [];

    public static void RefreshAnimalCaptureImage(AnimalVariantMetaBase variant, ICloudAsyncCall? call)
    {
        if (Instance.HasCacheByAnimalInfo(variant)) call?.Invoke(variant);
        else Instance.AddImageAsync(variant, call);
    }

    public Sprite? GetSpriteByKey(AnimalVariantMetaBase variant) => mSpriteCache.GetValueOrDefault(variant.id);
    public bool HasCacheByAnimalInfo(AnimalVariantMetaBase variant) => mSpriteCache.ContainsKey(variant.id);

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
                Keep(variant, bytes);
                call?.Invoke(variant);
            });
        });
    }

    /// <summary>A picture that cannot be read is as good as none, but whoever waits for it must hear so.</summary>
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

    void Keep(AnimalVariantMetaBase variant, byte[]? bytes)
    {
        // Damaged bytes become a single clear pixel.
        if (bytes is { Length: > 0 } && Texture.FromBytes(bytes) is { Width: > 1 } photo) mSpriteCache[variant.id] = new(photo);
    }

    /// <summary>The file in the player's folder is the only copy of a new picture. The old one is not to be seen again.</summary>
    public void SaveImageToICloudAsync(AnimalVariantMetaBase variant, Picture picture) => mSpriteCache.Remove(variant.id);

    /// <summary>Pictures never travel: whatever the cloud sends is not for this game.</summary>
    public void ICloudAsyncCallBack(bool success, string name, string data) { }
}
