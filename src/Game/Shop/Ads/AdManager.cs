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
    public bool IsVideoAdReady() => videoData.enabledTypes.Count > 0 && OstrixPackage.VideoIsReady();

    public bool IsVideoFunctionEnable(AdvertLogicType type) => false;
    public bool IsCanAddMultiple(AdvertLogicType type) => false;
    public bool DisplayDoubleCoinBar(string text) => false;
    public void DoubleCallBack(string text) { }
    public string GetColorText(AdvertLogicType type, int times) => times.ToString();

    public void ShowVideoAd(string placementID, Action<OstrixPackage.ResultCode> onReward)
    {
        if (IsVideoAdReady()) OstrixPackage.ShowVideo(placementID, onReward);
        else onReward(OstrixPackage.ResultCode.Fail);
    }

    /// <summary>Gives something for a video that was watched to its end, and counts both.</summary>
    public void GiveForVideo(string placement, Action gift)
    {
        Report.Event("video", ("video_ad_click", placement));
        ShowVideoAd(placement, result =>
        {
            if (result != OstrixPackage.ResultCode.Success) return;
            Report.Event("video", ("video_ad_success", placement));
            gift();
        });
    }

    /// <summary>A video that is broken off leads on to the end of the run: silence would leave the rider lying after a crash.</summary>
    public void ShowAd_Revive() => ShowVideoAd("revive", result =>
    {
        var hud = UIController.Instance;
        videoData.playAdAfterRun = false;
        Run(result == OstrixPackage.ResultCode.Success ? hud.ReviveCoroutine_Prog() : hud.OfferReviveCoroutine(UIController.SecondOfferDelay, isGameOver: true));
    });

    public void ShowAd_EndRunDoubleCoins(UIMissionViewOfferPage? offerPage)
    {
        var offer = UIControllerManager.Instance;
        string placement = offer.IsFixedCoins() ? "new_coin_50" : offer.IsTriggerMoreCoinTimes() ? "new_triple_coin" : "new_double_coin";
        ShowVideoAd(placement, result =>
        {
            if (result == OstrixPackage.ResultCode.Success) offer.EndRunDoubleCoinsCallBack(offerPage);
        });
    }

    public void ShowAd_NewMission() => GiveForVideo("new_mission", static () =>
    {
        EventTimer.Instance.StartEventTimer("missionAdTimer");
        MissionManager.Instance.AdSuccessNewMission(isAdTrigger: true);
    });

    public void ShowAd_ReplaceMission(int slotIdx) => GiveForVideo("replace_mission", () =>
    {
        EventTimer.Instance.StartEventTimer("missionAdTimer");
        MissionManager.Instance.AdSuccessReplaceMission(slotIdx, isAdTrigger: true);
    });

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
