namespace Trovano;

/// <summary>
/// Sets how detailed everything is drawn. One mode decides on models, light, joints and shadows together. The skins are tiny, so there are
/// no textures to load or free for each area; what is left of a place is freed when the player leaves.
/// </summary>
public sealed class TextureQualityManager : Singleton<TextureQualityManager>
{
    const int High = 1;

    /// <summary>
    /// The mode that suits this machine, remembered while the battery is saved. It is kept outside of the manager, because all managers are
    /// made anew on a new day.
    /// </summary>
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
