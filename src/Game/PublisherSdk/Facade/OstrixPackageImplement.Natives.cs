using static Trovano.OstrixPackage;

namespace Trovano;

// Adverts inside the game's screens. Each rectangle has its own advert, which loads on the first request and is shown on a later one.
public static partial class OstrixPackageImplement
{
    sealed class NativeAdViewStatus(OstrixDravNativeAdView view)
    {
        public readonly OstrixDravNativeAdView view = view;

        /// <summary>True if the advert is loaded and was not shown yet.</summary>
        public bool ready;

        /// <summary>True if the last request was for this advert and was not withdrawn.</summary>
        public bool active;
    }

    static readonly PerGame<Dictionary<(int X, int Y, int Width, int Height), NativeAdViewStatus>> nativeAdViewStatus = new(static () => []);

    internal static bool NativeIsReady() => qorInited && nativeAdViewStatus.Value.Values.Any(static status => status is { active: true, ready: true });

    internal static void ShowNative(Rectangle rect, Action<ResultCode>? callback)
    {
        Log.Info("OstrixPackage ShowNative");
        RemoveNative();
        callback?.Invoke(qorInited && ShowOrLoad(ViewIn(rect)) ? ResultCode.Success : ResultCode.Fail);
    }

    internal static void RemoveNative()
    {
        Log.Info("OstrixPackage RemoveNative");
        foreach (var status in nativeAdViewStatus.Value.Values)
        {
            status.active = false;
            status.view.Hide();
        }
    }

    static bool ShowOrLoad(NativeAdViewStatus status)
    {
        status.active = true;
        bool shows = status.ready;
        status.ready = false;
        if (shows) status.view.Show();
        else status.view.LoadAd();
        return shows;
    }

    static NativeAdViewStatus ViewIn(Rectangle rect)
    {
        var key = ((int)rect.X, (int)rect.Y, (int)rect.Width, (int)rect.Height);
        if (nativeAdViewStatus.Value.TryGetValue(key, out var known)) return known;
        var made = new NativeAdViewStatus(new(key.Item1, key.Item2, key.Item3, key.Item4) { backgroundColor = new(0.5f, 0.5f, 0.5f, 1) });
        made.view.OnAdLoadedEvent += _ => made.ready = true;
        made.view.OnAdFailedToLoadEvent += (_, error) =>
        {
            Log.Info($"OstrixPackage NativeAdDelegate : {error?.Message}");
            made.ready = false;
        };
        return nativeAdViewStatus.Value[key] = made;
    }
}
