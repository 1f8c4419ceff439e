namespace Trovano;

/// <summary>Shows the title over the zoo in the script of the player's language.</summary>
public sealed class LogoZooController : Component
{
    public override void OnCreate() => GamePrefabsLoader.LoadUiPrefabs("zoo/3D_LOGO_ZOO_" + Texts.Language switch
    {
        "ja" => "jp",
        "zh-TW" or "zh-CN" or "ru" => Texts.Language,
        _ => "en",
    }, Object);
}
