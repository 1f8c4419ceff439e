namespace Trovano;

/// <summary>
/// How fine everything is drawn: one mode decides on shapes, light, joints and shadows together. Skins are sixteen colours
/// each, so there are no pictures to load or to let go with an area; what is left of a place is freed when the player leaves.
/// </summary>
public sealed class TextureQualityManager : Singleton<TextureQualityManager>
{
    const int High = 1;

    /// <summary>What the machine can hold, while the battery is spared. A new day makes all managers anew, and this must not be forgotten.</summary>
    static readonly PerGame<QualityMode?> before = new(static () => null);

    public void SetLowQuality()
    {
        before.Value ??= Quality.Mode;
        Quality.Mode = QualityMode.Cheap;
    }

    public void SetHighQuality()
    {
        if (AutoTuneManager.Instance.TextureQuality() != High || before.Value is not { } mode) return;
        Quality.Mode = mode;
        before.Value = null;
    }

    public void ReleaseCache() => Resources.CleanUp();
    public void OnAssetBundleLoaded(AssetBundleMeta bundle) { }
}
