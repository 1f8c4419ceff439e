using Publisher;

namespace Trovano;

/// <summary>A video for which the player gets a reward if he watches it to the end.</summary>
public sealed class OstrixDravRewardAd : OstrixDravFullScreenAd
{
    static readonly PerGame<OstrixDravRewardAd> instance = new(static () => new());

    public static OstrixDravRewardAd GetInstance => instance.Value;

    public event Action<OstrixDravFullScreenAd>? OnAdEarnedEvent;

    internal override AdKind Kind => AdKind.Rewarded;

    internal override void Handle(OstrixDravAdEvent what, OstrixDravAdError? error, OstrixDravAdValue? value)
    {
        base.Handle(what, error, value);
        if (what == OstrixDravAdEvent.AdReward) OnAdEarnedEvent?.Invoke(this);
    }
}
