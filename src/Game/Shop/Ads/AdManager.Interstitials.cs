/*
 * Answers calls about interstitials without doing anything, so that callers need no check of their
 * own: the flag stays false and the requests return without changing any state.
 */
namespace Trovano;

// Films that nobody asked for. This edition shows none.
public sealed partial class AdManager
{
    public bool isDisplayInterstitial => false;

    /// <summary>
    /// Ends at its first step, so a caller that waits for it goes straight on.
    /// </summary>
    public Steps ShowInterstitialOnDeathCoroutine() { yield break; }
    public void ShowAdInterstitial(string placement, InterstitialTrigger trigger) { }
    public void RequestInterstitial(string placement, InterstitialTrigger trigger) { }
    public void InitInterstitial(bool tutorialComplete) { }
    public void SetTutorialCompleteTime() { }
    public void SetIniterstitialPayment() { }
    public void ShowNativeAdvert(NativeAdTrigger trigger) { }
    public void RemoveNativeAd() { }
    public void PlayStartEventTimer() { }
    public void OnRunEnd() { }
}
