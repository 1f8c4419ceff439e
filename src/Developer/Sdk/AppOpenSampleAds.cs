namespace Trovano;

/// <summary>A page that an advert at the start may lie over.</summary>
public sealed class AppOpenSampleAds : SdkPanel
{
    protected override string? Home => "OstrixAdsTest";

    [Template("Scenes/AppOpenSampleAds")]
    static GameObject BuildScene() => SceneOf<AppOpenSampleAds>();

    protected override void Build() => Button("Onclick", static () => OstrixDravUtils.openWebPage(PublisherLink.Publisher.Rules.PartnersLink));
}
