namespace Trovano;

// What the game itself gives for films. Other features call GiveForVideo.
public sealed partial class AdManager
{
    /// <summary>Gives twice as many visitors for a film.</summary>
    public void ShowAd_DoublePassengers()
    {
        bool isFirst = OstrixDataManager.Instance.mFirstOpenGatesVideoAd;
        OstrixDataManager.Instance.mFirstOpenGatesVideoAd = false;
        bool bringsMore = IsCanAddMultiple(AdvertLogicType.open_business);
        GiveForVideo("double_gate", () =>
        {
            ZooAirshipManager.Instance.GetAirship()?.CruiseSequence_DoublePassengers();
            if (bringsMore) Report.Event(VideoConstants.EVENT_ID, (VideoConstants.VIDEO_AD_SUCCESS, "triple_gate"));
        });
        if (bringsMore) Report.Event(VideoConstants.EVENT_ID, (VideoConstants.VIDEO_AD_CLICK, "triple_gate"));
        Report.Advertisers(AdvertingAnalyticConstants.APPFLYER_VISIT_DOUBLE_REWARD_CLICK);
        if (isFirst) Report.Step(ThinkingDataTutorialConstants.STEP_WATCH_AD_DOUBLE_COINS, ThinkingDataTutorialNewConstants.STEP_WATCH_AD_DOUBLE_COINS);
    }

    /// <summary>
    /// A rider who breaks off the film after a crash gets one last offer, or he would lie there for ever. In a race a film that was asked for before
    /// it does nothing.
    /// </summary>
    public void ShowAd_Revive()
    {
        var ride = GM.Instance.Ride;
        ShowVideoAd("revive", result =>
        {
            // The player may have left that ride meanwhile, and even be on the next one.
            if (ride.IsOver || ride != GM.Instance.Ride) return;
            UIController.Instance.AfterTheRide(result == OstrixPackage.ResultCode.Success && !PVPManager.IsRacing
                ? UIController.Instance.ReviveCoroutine_Prog() : OfferAgain());
            if (result == OstrixPackage.ResultCode.Success) Report.Event(VideoConstants.EVENT_ID, (VideoConstants.VIDEO_AD_SUCCESS, "revive"));
        });
    }

    /// <summary>Waits until the player has closed the message that says why he got nothing, because the offer counts down seconds.</summary>
    static Steps OfferAgain()
    {
        while (OstrixDialogUI.HasAnyDialog()) yield return NextFrame;
        yield return All(UIController.Instance.OfferReviveCoroutine(UIController.SecondOfferDelay, isGameOver: true));
    }

    public void ShowAd_EndRunDoubleCoins(UIMissionViewOfferPage offerPage)
    {
        var offer = UIControllerManager.Instance;
        string placement = offer.IsFixedCoins() ? "new_coin_50" : offer.IsTriggerMoreCoinTimes() ? "new_triple_coin" : "new_double_coin";
        int income = offer.EndRunIncome;
        GiveForVideoOfRide(placement, () =>
        {
            offer.EndRunDoubleCoinsCallBack(offerPage);
            ClearNoPlayTime(AdvertLogicType.double_coins);
        }, later: () => UIControllerManager.PayForVideo(income));
    }

    public void ShowAd_LassoGetTryTimes(LassoData lasso, UIMissionViewOfferPage? offerPage = null) => GiveForVideo("CN_Lasso", () =>
    {
        LassoManager.Instance.SetVideoAfterState(lasso);
        offerPage.Live?.Leave();
    }, () => offerPage.Live?.OfferAgain());

    public void ShowAd_NewMission()
    {
        GiveForVideo("new_mission", static () =>
        {
            EventTimer.Instance.StartEventTimer("missionAdTimer");
            MissionManager.Instance.AdSuccessNewMission(isAdTrigger: true);
            GameNotificationManager.Instance.RemoveNoti(PushMessageManager.messagePush_UnlockTask_ID);
        });
        Report.Advertisers(AdvertingAnalyticConstants.APPFLYER_MISSION_REWARD_CLICK);
    }

    public void ShowAd_ReplaceMission(int slotIdx) => GiveForVideo("change_mission", () =>
    {
        EventTimer.Instance.StartEventTimer("missionAdTimer");
        MissionManager.Instance.AdSuccessReplaceMission(slotIdx, isAdTrigger: true);
    });
}
