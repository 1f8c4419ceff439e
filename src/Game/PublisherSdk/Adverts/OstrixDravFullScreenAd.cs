using System.Text.Json.Nodes;
using Publisher;

namespace Trovano;

/// <summary>An advert that covers the whole screen. There is one object for each kind, which loads and shows one advert after another.</summary>
public abstract class OstrixDravFullScreenAd
{
    /// <summary>If true, ad mediation itself waits before it tries again after a failed load.</summary>
    public bool autoDelayIfLoadFail;

    /// <summary>What was given with the last request. While an event is raised, these belong to the advert of that event.</summary>
    public string adPlacement = "", customData = "";

    public event Action<OstrixDravFullScreenAd>? OnAdLoadedEvent, OnAdOpeningEvent, OnAdOpenedEvent, OnAdClosedEvent;
    public event Action<OstrixDravFullScreenAd, OstrixDravAdError?>? OnAdLoadFailedEvent, OnAdOpenFailedEvent;
    public event Action<OstrixDravFullScreenAd, OstrixDravAdValue?>? OnAdPayRevenueEvent;

    internal abstract AdKind Kind { get; }

    public void LoadAd() => PublisherLink.Publisher.Adverts.Load(Kind);

    public bool IsLoaded() => PublisherLink.Publisher.Adverts.IsLoaded(Kind);

    public void ShowAd(string placement, string data)
    {
        (adPlacement, customData) = (placement, data);
        if (IsLoaded()) Handle(OstrixDravAdEvent.AdOpening, null, null);
        PublisherLink.Publisher.Adverts.Show(Kind, ToJsonString());
    }

    internal virtual void Handle(OstrixDravAdEvent what, OstrixDravAdError? error, OstrixDravAdValue? value)
    {
        OstrixDravQorCallback.AutoPause(what);
        switch (what)
        {
            case OstrixDravAdEvent.AdOpened: OnAdOpenedEvent?.Invoke(this); break;
            case OstrixDravAdEvent.AdClosed: OnAdClosedEvent?.Invoke(this); break;
            case OstrixDravAdEvent.AdLoaded: OnAdLoadedEvent?.Invoke(this); break;
            case OstrixDravAdEvent.AdLoadFail: OnAdLoadFailedEvent?.Invoke(this, error); break;
            case OstrixDravAdEvent.AdOpenFail: OnAdOpenFailedEvent?.Invoke(this, error); break;
            case OstrixDravAdEvent.AdOpening: OnAdOpeningEvent?.Invoke(this); break;
            case OstrixDravAdEvent.AdPayRevenue: OnAdPayRevenueEvent?.Invoke(this, value); break;
        }
    }

    string ToJsonString() => Json.Write(new JsonObject
    {
        ["adPlacement"] = adPlacement,
        ["customData"] = customData,
        ["autoDelayIfLoadFail"] = autoDelayIfLoadFail,
        ["payRevenueEventCount"] = OnAdPayRevenueEvent?.GetInvocationList().Length ?? 0,
    });
}
