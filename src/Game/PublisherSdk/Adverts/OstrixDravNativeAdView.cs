/*
 * Keeps a list of native adverts, each with its own text id, and sends load, show and hide
 * requests under that id. The constructor adds the view to the list; OstrixDravQorCallback later
 * looks there for the id in an answer and calls Handle, which raises the view's events.
 */
namespace Trovano;

/// <summary>An advert inside a screen of the game, in a rectangle of the picture.</summary>
public sealed class OstrixDravNativeAdView
{
    /// <summary>
    /// Each side is a single bit, so sides can be combined: NativeRight | NativeBottom is 4 + 32 =
    /// 36.
    /// </summary>
    [Flags]
    public enum OstrixDravNativeAdPosition
    {
        NativeNone = 0, NativeLeft = 1, NativeHorizontalCenter = 2, NativeRight = 4,
        NativeTop = 8, NativeVerticalCenter = 16, NativeBottom = 32,
    }

    static readonly PerGame<List<OstrixDravNativeAdView>> views = new(static () => []);

    public static List<OstrixDravNativeAdView> NativeAdViews => views.Value;

    public readonly string indexId;
    public string adPlacement = "", customData = "";
    public OstrixDravNativeAdPosition adPosition;
    public int adOffsetX, adOffsetY, adPositionX, adPositionY, adWidth, adHeight;
    public Colour backgroundColor = Colour.White;

    public event Action<OstrixDravNativeAdView>? OnAdLoadedEvent;
    public event Action<OstrixDravNativeAdView, OstrixDravAdError?>? OnAdFailedToLoadEvent;
    public event Action<OstrixDravNativeAdView, OstrixDravAdValue?>? OnAdPayRevenueEvent;

    public OstrixDravNativeAdView(int x, int y, int width, int height)
    {
        (adPositionX, adPositionY, adWidth, adHeight) = (x, y, width, height);
        // The id is taken from the length of the list before this view joins it, so the first view
        // is "1" and the third "3". This numbering relies on views staying in the list.
        indexId = (NativeAdViews.Count + 1).ToString();
        NativeAdViews.Add(this);
    }

    public void LoadAd() => PublisherLink.Publisher.Adverts.LoadNative(indexId);
    /// <summary>
    /// Position and size are read at the moment of the call, so a changed field needs another Show
    /// to be sent.
    /// </summary>
    public void Show() => PublisherLink.Publisher.Adverts.ShowNative(indexId, adPositionX, adPositionY, adWidth, adHeight);
    public void Hide() => PublisherLink.Publisher.Adverts.HideNative(indexId);

    /// <summary>
    /// Events without a case here, such as AdOpened, are ignored, and unlike full-screen adverts a
    /// native one does not go through AutoPause.
    /// </summary>
    internal void Handle(OstrixDravAdEvent what, OstrixDravAdError? error, OstrixDravAdValue? value)
    {
        switch (what)
        {
            case OstrixDravAdEvent.AdLoaded: OnAdLoadedEvent?.Invoke(this); break;
            case OstrixDravAdEvent.AdLoadFail: OnAdFailedToLoadEvent?.Invoke(this, error); break;
            case OstrixDravAdEvent.AdPayRevenue: OnAdPayRevenueEvent?.Invoke(this, value); break;
        }
    }
}
