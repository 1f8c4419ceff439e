namespace Trovano;

// Interstitials: films that come in the breaks between runs without being asked for. One of three sets of rules decides: a pace, a trial that counts
// runs, or the usual ones.
public sealed partial class AdManager
{
    const float LongestWait = 60;

    bool wasInGame;

    public OnlineInterstitialData interstitialData { get; private set; } = null!;
    public InterstitialPacingController pacing { get; private set; } = null!;

    /// <summary>True while such a film covers the game or is about to.</summary>
    public bool isDisplayInterstitial { get; private set; }

    void CreateInterstitials()
    {
        interstitialData = OnlineInterstitialData.Create();
        pacing = new();
        pacing.ApplyRemote(OnlineParameter.InterstitialPacingJson);
        OstrixPackage.OnInterstitialClosed += OnInterstitialClosed;
    }

    public override void OnDestroy()
    {
        OstrixPackage.OnInterstitialClosed -= OnInterstitialClosed;
        base.OnDestroy();
    }

    public override void OnUpdate()
    {
        pacing.Tick(Time.RealStep);
        bool inGame = GM.Existing?.gameState == GameState.Game;
        if (inGame && !wasInGame) pacing.OnRunStart();
        wasInGame = inGame;
    }

    public override void OnPause(bool paused) => pacing.OnAppPause(paused);

    public void RequestInterstitial(string placement, InterstitialTrigger trigger)
    {
        if (pacing.Paced) ShowAdInterstitialPaced(placement, trigger);
        else if (OnlineParameter.Interstitial_Pro_Data.IsAvailable()) ShowAdInterstitialPro(placement, trigger);
        else ShowAdInterstitial(placement, trigger);
    }

    bool MayInterrupt => interstitialData.enable && ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= 2;

    public void ShowAdInterstitial(string placement, InterstitialTrigger trigger)
    {
        if (!MayInterrupt) return;
        if (trigger == InterstitialTrigger.EndGame) interstitialData.CountRun();
        if (advertLogicData.IsEnableType(AdvertLogicType.video_inter_interval) && !advertLogicData.CheckVideoInterInterval()) return;
        if (!interstitialData.IsTriggerInterstital(trigger) || !OstrixPackage.InterstitialIsReady() || !interstitialData.InterstitialIsAvailable(trigger))
            return;
        interstitialData.StartInterstitialIntervalTime();
        ShowOrOfferCoins(placement);
    }

    void ShowAdInterstitialPro(string placement, InterstitialTrigger trigger)
    {
        if (MayInterrupt && interstitialData.InterstitialIsAvailablePro(trigger) && OnlineParameter.Interstitial_Pro_Data.CountBreak(trigger))
            ShowInterstitial(placement);
    }

    void ShowAdInterstitialPaced(string placement, InterstitialTrigger trigger)
    {
        pacing.OnRunEnd();
        if (pacing.TryShow(placement, trigger)) ShowOrOfferCoins(placement);
    }

    /// <summary>
    /// Offers coins for a film in place of the interstitial, where the publisher allows it: a film that pays is better than one that only interrupts.
    /// </summary>
    void ShowOrOfferCoins(string placement)
    {
        if (OnlineParameter.RewardedToInterstitial_AD && interstitialData.IsNumberEnough() && OstrixPackage.VideoIsReady())
            GamePrefabsLoader.LoadUiPrefabs("RewardInterstitial");
        else ShowInterstitial(placement);
    }

    void ShowInterstitial(string placement)
    {
        isDisplayInterstitial = true;
        AudioGlobal.StartAdvert();
        OstrixPackage.ShowInterstitial(placement, result =>
        {
            if (result == OstrixPackage.ResultCode.Success) CountInterstitial();
            else OnInterstitialClosed();
        });
        Report.Event(VideoConstants.EVENT_ID, (VideoConstants.INTERS_STATUS, "request"));
        ReportFirst("ftue_iv", ThinkingDataTutorialConstants.STEP_FTUE_IV_);
    }

    /// <summary>Brings the music back, however the film ended.</summary>
    void OnInterstitialClosed()
    {
        if (!isDisplayInterstitial) return;
        isDisplayInterstitial = false;
        AudioGlobal.StopAdvert();
        Report.Event(VideoConstants.ADS_INTERSTITIAL, (VideoConstants.INTERS_STATUS, "close"));
    }

    /// <summary>Shows an interstitial after a crash. The results wait for its end, but no longer than a minute.</summary>
    public Steps ShowInterstitialOnDeathCoroutine()
    {
        if (!pacing.DeathPlacement) yield break;
        ShowAdInterstitialPaced("GameOver", InterstitialTrigger.EndGame);
        for (double patience = Time.Real + LongestWait; isDisplayInterstitial && Time.Real < patience;) yield return NextFrame;
        OnInterstitialClosed();
    }

    public void OnRunEnd() => pacing.OnRunEnd();
    public void InitInterstitial(bool tutorialComplete) => interstitialData.InitInterstitial(tutorialComplete);
    public void PlayStartEventTimer() => interstitialData.PlayStartEventTimer();
    public void SetIniterstitialPayment() => interstitialData.SetIniterstitialPayment();
}
