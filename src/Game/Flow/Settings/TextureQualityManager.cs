namespace Trovano;

/// <summary>
/// How fine everything is drawn: one mode decides on shapes, light and shadows together. Skins are sixteen colours each, so
/// there are no pictures to load or to let go with an area; what stays behind is freed when the player changes place.
/// </summary>
public sealed class TextureQualityManager : Singleton<TextureQualityManager>
{
    const int High = 1;
    const string MeasuredKey = "measuredQuality";

    QualityMode measured;

    /// <summary>The finest mode that this machine has shown to bear.</summary>
    public void Initialise() => measured = (QualityMode)Math.Max((int)Quality.Mode, Preferences.GetInt(MeasuredKey));

    public void SetLowQuality() => Quality.Mode = QualityMode.Cheap;

    public void SetHighQuality()
    {
        if (AutoTuneManager.Instance.TextureQuality() == High) Quality.Mode = measured;
    }

    /// <summary>The machine cannot keep up, and will not be asked for so much again.</summary>
    public void LowerMeasured()
    {
        if (measured == QualityMode.Cheap) return;
        measured++;
        Preferences.SetInt(MeasuredKey, (int)measured);
        SetHighQuality();
    }

    public void CacheAnimalTexture(AnimalVariantMetaBase variant) { }
    public void ReleaseCache() => Resources.CleanUp();
    public void OnAssetBundleLoaded(AssetBundleMeta bundle) { }
}
