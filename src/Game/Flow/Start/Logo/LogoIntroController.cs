namespace Trovano;

/// <summary>Shows the title of the splash screen in the script of the player's language.</summary>
public sealed class LogoIntroController : Component
{
    public override void OnCreate() => GamePrefabsLoader.LoadUiPrefabs(Texts.Language switch
    {
        "ja" => "zoo/3D_LOGO_ZOO_jp",
        "zh-TW" or "zh-CN" or "ru" => "intro/3D_LOGO_INTRO_" + Texts.Language,
        _ => "intro/3D_LOGO_INTRO_en",
    }, Object);
}
