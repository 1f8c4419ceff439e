namespace Trovano;

/// <summary>Hangs up the title as it stands over the zoo, in the writing of the player's language. Two editions have their own rules for it.</summary>
public sealed class LogoZooController : Component
{
    public override void OnCreate()
    {
        if (OstrixLocalization.IsHWChannel()) return;
        GamePrefabsLoader.LoadUiPrefabs("zoo/3D_LOGO_ZOO_" + Texts.Language switch
        {
            "ja" => "jp",
            "zh-TW" or "zh-CN" or "ru" => Texts.Language,
            _ => "en",
        }, Object);
    }

    public override void OnStart()
    {
        if (OstrixLocalization.IsChinaChannel()) Run(ShowOverAZoo());
    }

    Steps ShowOverAZoo()
    {
        while (ZooManager.Existing is null) yield return NextFrame;
        Object.On = ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 1;
    }
}
