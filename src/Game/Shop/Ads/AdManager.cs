namespace Trovano;

/// <summary>Videos that the player may watch for a gift, and the coins of the running run.</summary>
public sealed class AdManager : Singleton<AdManager>
{
    int eachRunMoney;

    public VideoData videoData { get; } = new();
    public AdvertLogicData advertLogicData { get; } = new();
    public VideoRewardData videoRewardData { get; } = new();
    public bool isDisplayInterstitial => false;

    /// <summary>The coins of this run so far.</summary>
    public int EachRunMoney
    {
        get => eachRunMoney;
        set
        {
            eachRunMoney = value;
            if (value > 0) UIControllerManager.Instance.UpdateCurrentGetCoinText(value);
        }
    }

    /// <summary>False hides every offer of a video.</summary>
    public bool IsVideoAdReady() => false;

    public bool IsVideoFunctionEnable(AdvertLogicType type) => false;
    public bool IsCanAddMultiple(AdvertLogicType type) => false;
    public bool DisplayDoubleCoinBar(string text) => false;
    public void DoubleCallBack(string text) { }
    public string GetColorText(AdvertLogicType type, int times) => times.ToString();

    /// <summary>Success would give prizes away.</summary>
    public void ShowVideoAd(string placementID, Action<OstrixPackage.ResultCode> onReward) => onReward(OstrixPackage.ResultCode.Fail);

    /// <summary>Goes on with the offer: silence would leave the rider lying after a crash.</summary>
    public void ShowAd_Revive() => UIController.Instance.Run(UIController.Instance.OfferReviveCoroutine(0.3f, true));

    public Steps ShowInterstitialOnDeathCoroutine() { yield break; }
    public void ShowAd_DoublePassengers() { }
    public void ShowAdInterstitial(string placement, InterstitialTrigger trigger) { }
    public void RequestInterstitial(string placement, InterstitialTrigger trigger) { }
    public void InitInterstitial(bool tutorialComplete) { }
    public void SetTutorialCompleteTime() { }
    public void SetIniterstitialPayment() { }
    public void ShowNativeAdvert(NativeAdTrigger trigger) { }
    public void RemoveNativeAd() { }
    public void PlayStartEventTimer() { }
    public void OnRunEnd() { }
    public void UpdateBusinessText(Text text) { }
    public void ClearNoPlayTime(AdvertLogicType type) { }
    public void AddNoPlayTime(AdvertLogicType type) { }
}
