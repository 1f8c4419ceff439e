namespace Trovano;

/// <summary>A page for trying an advert that covers the game at its start.</summary>
public sealed class AppOpenSampleAds : SdkPanel
{
    protected override string? Home => "OstrixAdsTest";

    [Template("Scenes/AppOpenSampleAds")]
    static GameObject BuildScene() => SceneOf<AppOpenSampleAds>();

    protected override void Build() => Button("Onclick", static () => OstrixDravUtils.openWebPage(PublisherLink.Publisher.Rules.PartnersLink));
}
