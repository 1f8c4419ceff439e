using static Trovano.OstrixPackage;

namespace Trovano;

// Adverts inside a screen. Each rectangle has one view, which loads when it is first asked for and can be shown from the next time on.
public static partial class OstrixPackageImplement
{
    sealed class NativeAdViewStatus(OstrixDravNativeAdView view)
    {
        public readonly OstrixDravNativeAdView view = view;

        /// <summary>Loaded, and not shown yet.</summary>
        public bool ready;

        /// <summary>The last request was for this one, and nobody has taken it back.</summary>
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
