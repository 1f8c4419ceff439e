namespace Trovano;

public sealed partial class AnimalCaptureController
{
    const int PictureSize = 512, Quality = 75;

    const string Album = "Selfies";

    /// <summary>Each account has its own. Ends in a separator.</summary>
    public static string SELFIE_PATH => $"{Files.Folder}/{OstrixPrefs.GetKey(Album)}/";

    public static string AnimalSelfieFile(AnimalVariantMetaBase variant) => $"{SELFIE_PATH}{variant.id}.jpg";
    public static string AnimalSelfieFilePNG(AnimalVariantMetaBase variant) => $"{SELFIE_PATH}{variant.id}.png";

    /// <summary>For an account that takes over the zoo of somebody who had none.</summary>
    public static void TakeThePhotosAlong()
    {
        foreach (string animal in AnimalLook.AllSkins.Concat(NamedSkins.All))
            if (Files.Read($"{Album}/{animal}.jpg") is { } photo) Files.Write($"{SELFIE_PATH}{animal}.jpg", photo);
    }

    void SaveSelfieImage(AnimalVariantMetaBase variant)
    {
        if (CaptureSencePictureToSave(AnimalSelfieFile(variant)) is not { } picture) return;
        AnimalCaptureCache.Instance.SaveImageToICloudAsync(variant, picture);
        polaroidImg.Live?.Texture = Texture.FromPicture(picture);
    }

    /// <summary>Takes the picture of an animal that comes aboard without having been caught, such as a guest of honour.</summary>
    public static void Photograph(AnimalVariantMetaBase newcomer)
    {
        const int whole = PictureSize * 3 / 2, rim = (whole - PictureSize) / 2;
        if (AnimalCaptureCache.Instance.HasImageInLocal(newcomer) || GetSquareTexture(CameraController.Instance.mainCamera.Live, whole) is not { } seen) return;
        var picture = seen.Cut(rim, rim, PictureSize, PictureSize);
        Files.Write(AnimalSelfieFile(newcomer), () => picture.ToJpeg(Quality));
        AnimalCaptureCache.Instance.SaveImageToICloudAsync(newcomer, picture);
    }

    /// <summary>Takes and saves what the game's camera sees, without the screens over it.</summary>
    static Picture? CaptureSencePictureToSave(string file)
    {
        var picture = GetSquareTexture(CameraController.Instance.mainCamera.Live, PictureSize);
        if (picture is not null) SaveTextureToFile(picture, file);
        return picture;
    }

    public static Picture? GetSquareTexture(Camera? camera, int size) => camera is null ? null : Photos.Take(camera, size);

    static void SaveTextureToFile(Picture picture, string file)
    {
        Files.Write(file, () => picture.ToJpeg(Quality));
        ShareManager.Instance.SetSharePictureFile(file);
    }

    /// <summary>
    /// Takes the picture of the fall that the player can share on the results screen. It is taken after every ride, not only after the
    /// longest.
    /// </summary>
    public void CaptureHighScorePicture() => Run(TakeCrashPicture());

    static Steps TakeCrashPicture()
    {
        const float untilTheFall = 0.2f;
        yield return Seconds(untilTheFall);
        yield return FrameEnd;
        if (CrashPicture.Take(PictureSize) is { } picture) SaveTextureToFile(picture, SELFIE_PATH + ShareManager.mHighScoreImg);
    }

    void ClearSelfieTextures(bool unloadAssets)
    {
        polaroidImg.Live?.Texture = null;
        ShareManager.Instance.SetSharePictureFile("");
        if (unloadAssets) Resources.Tidy();
    }
}
