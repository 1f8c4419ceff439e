namespace Trovano;

// Counts of adverts. Advertisers are told about a player's first five.
public sealed partial class CustomAnalyticUtils
{
    const string VideoKey = "CustomAnalyticUtils_VideoAdCount", InterstitialKey = "CustomAnalyticUtils_InterstitialAdCount";

    int? _currentVideoAdCount, _currentInterstitialAdCount;

    /// <summary>How many videos were watched. Each player of the device has his own count.</summary>
    public int currentVideoAdCount
    {
        get => _currentVideoAdCount ??= OstrixPrefs.GetInt(VideoKey);
        set
        {
            if (currentVideoAdCount >= AfAnalyticConstants.AD_MAX_COUNT) return;
            _currentVideoAdCount = value;
            OstrixPrefs.SetInt(VideoKey, value);
            OstrixPrefs.Save();
        }
    }

    /// <summary>How many interstitials were shown on this device.</summary>
    public int currentInterstitialAdCount
    {
        get => _currentInterstitialAdCount ??= Preferences.GetInt(InterstitialKey);
        set
        {
            if (currentInterstitialAdCount >= AfAnalyticConstants.AD_MAX_COUNT) return;
            _currentInterstitialAdCount = value;
            Preferences.SetInt(InterstitialKey, value);
            Preferences.Save();
        }
    }

    public int currentAdCount => Math.Min(AfAnalyticConstants.AD_MAX_COUNT, currentVideoAdCount + currentInterstitialAdCount);
}
