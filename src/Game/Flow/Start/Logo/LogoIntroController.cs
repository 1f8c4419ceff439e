namespace Trovano;

/// <summary>Hangs up the title as the first picture shows it, in the writing of the player's language.</summary>
public sealed class LogoIntroController : Component
{
    public override void OnCreate() => GamePrefabsLoader.LoadUiPrefabs(Texts.Language switch
    {
        "ja" => "zoo/3D_LOGO_ZOO_jp",
        "zh-TW" or "zh-CN" or "ru" => "intro/3D_LOGO_INTRO_" + Texts.Language,
        _ => "intro/3D_LOGO_INTRO_en",
    }, Object);
}
