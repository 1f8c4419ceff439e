using Publisher;

namespace Trovano;

/// <summary>An advert between two parts of the game.</summary>
public sealed class OstrixDravInterstitialAd : OstrixDravFullScreenAd
{
    static readonly PerGame<OstrixDravInterstitialAd> instance = new(static () => new());

    public static OstrixDravInterstitialAd GetInstance => instance.Value;

    internal override AdKind Kind => AdKind.Interstitial;
}
