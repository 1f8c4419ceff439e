namespace Trovano;

public sealed class TextureQualityManager : Singleton<TextureQualityManager>
{
    public void CacheAnimalTexture(AnimalVariantMetaBase variant) { }
    public void OnAssetBundleLoaded(AssetBundleMeta bundle) { }
}
