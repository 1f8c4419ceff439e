namespace Trovano;

public enum OstrixDravBannerSize { Standard, Large, IABMediumRectangle, Smart, Adaptive }

/// <summary>An advert along an edge of the screen. It is placed like the adverts inside a screen, and appears as soon as it is loaded.</summary>
public sealed class OstrixDravBannerAdView
{
    /// <summary>The width of a phone for which the sizes of banners are given.</summary>
    const int PhoneWidth = 360;

    readonly OstrixDravNativeAdView view;

    public event Action<OstrixDravBannerAdView>? OnBannerAdLoadedEvent, OnBannerAdOpenedEvent, OnBannerAdClosedEvent;
    public event Action<OstrixDravBannerAdView, OstrixDravAdError?>? OnBannerAdFailedToLoadEvent;
    public event Action<OstrixDravBannerAdView, OstrixDravAdValue?>? OnBannerAdPayRevenueEvent;

    public OstrixDravBannerAdView(OstrixDravBannerSize size, OstrixDravNativeAdView.OstrixDravNativeAdPosition position)
    {
        Size = size;
        var (width, height) = size switch
        {
            OstrixDravBannerSize.Standard => (320, 50),
            OstrixDravBannerSize.Large => (320, 100),
            OstrixDravBannerSize.IABMediumRectangle => (300, 250),
            OstrixDravBannerSize.Smart => (PhoneWidth, 50),
            _ => (PhoneWidth, 60),
        };
        float scale = MathF.Min(Screen.Width, Screen.Height) / (float)PhoneWidth;
        (width, height) = ((int)(width * scale), (int)(height * scale));
        view = new(Place(Screen.Width - width, position, OstrixDravNativeAdView.OstrixDravNativeAdPosition.NativeLeft,
            OstrixDravNativeAdView.OstrixDravNativeAdPosition.NativeRight),
            Place(Screen.Height - height, position, OstrixDravNativeAdView.OstrixDravNativeAdPosition.NativeTop,
                OstrixDravNativeAdView.OstrixDravNativeAdPosition.NativeBottom),
            width, height);
        view.OnAdLoadedEvent += _ =>
        {
            OnBannerAdLoadedEvent?.Invoke(this);
            view.Show();
            OnBannerAdOpenedEvent?.Invoke(this);
        };
        view.OnAdFailedToLoadEvent += (_, error) => OnBannerAdFailedToLoadEvent?.Invoke(this, error);
        view.OnAdPayRevenueEvent += (_, value) => OnBannerAdPayRevenueEvent?.Invoke(this, value);
    }

    public OstrixDravBannerSize Size { get; }

    /// <summary>Where the advert lies in the free room: at the beginning, at the end, or in the middle.</summary>
    static int Place(int room, OstrixDravNativeAdView.OstrixDravNativeAdPosition wanted,
        OstrixDravNativeAdView.OstrixDravNativeAdPosition first, OstrixDravNativeAdView.OstrixDravNativeAdPosition last) =>
        wanted.HasFlag(first) ? 0 : wanted.HasFlag(last) ? room : room / 2;

    public void LoadAd() => view.LoadAd();

    public void Hide()
    {
        view.Hide();
        OnBannerAdClosedEvent?.Invoke(this);
    }

    public void Destroy()
    {
        view.Hide();
        OstrixDravNativeAdView.NativeAdViews.Remove(view);
    }
}
