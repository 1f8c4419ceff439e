using Publisher;

namespace Trovano;

/// <summary>An advert that is shown while the game starts.</summary>
public sealed class OstrixDravAppOpenAd : OstrixDravFullScreenAd
{
    static readonly PerGame<OstrixDravAppOpenAd> instance = new(static () => new());

    public static OstrixDravAppOpenAd GetInstance => instance.Value;

    internal override AdKind Kind => AdKind.AppOpen;
}
