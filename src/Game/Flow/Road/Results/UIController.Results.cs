namespace Trovano;

/// <summary>From the end of a run to its results: one thing after another, each with the screen to itself.</summary>
public sealed partial class UIController
{
    const float BeforeMissions = 0.25f, AfterBars = 0.1f, AfterProposals = 0.6f;

    /// <summary>Something is for sale or for a video: no other advert may come then.</summary>
    public bool IsDisplayIapOrVedioAd;

    public Sprite watchAdIcon = "video";
    public Text? endGameDistance;
    public PowderButton? powderButton;

    Routine? afterTheRide;

    /// <summary>
    /// The offer to ride on, the missions and the results follow each other here. They belong to the ride: whoever leaves it for
    /// another place has left them, too.
    /// </summary>
    public Routine AfterTheRide(Steps steps)
    {
        afterTheRide?.Stop();
        return afterTheRide = Run(steps);
    }

    public void ForgetTheRide()
    {
        afterTheRide?.Stop();
        (afterTheRide, offerBarResponse) = (null, OfferBarResponse.None);
        reviveOfferBar.Live?.On = false;
        reviveOfferBarRestartObject.Live?.On = false;
        // Whoever leaves a race from its pause comes by no results, and owes no film any more.
        reviveOfferAdShowAfterText.Live?.On = false;
    }

    public void EndGame()
    {
        GM.Try(static () => SpecialBossManager.Instance.OnEndGame());
        GM.Try(static () => AnimalSpawner.Instance.EndGame());
        AfterTheRide(ComeToTheResults());
    }

    /// <summary>Between a fall and its results many features have their say. If one of them fails, the player must still be able to go on.</summary>
    Steps ComeToTheResults()
    {
        yield return Run(EndGameCoroutine());
        if (!GM.Instance.Ride.HasResults) SetupResultsScreen();
    }

    public Steps EndGameCoroutine()
    {
        SetupOxygenUI(false);
        reviveOfferAdShowAfterText.Live?.On = false;
        endGameDistance.Live?.Write($"{GM.Instance.RunMetres}");
        if (PVPManager.IsRacing)
        {
            GM.Instance.Ride.HasResults = true;
            PVPManager.Instance.WaitForResult();
            yield break;
        }
        yield return All(AdManager.Instance.ShowInterstitialOnDeathCoroutine());
        yield return All(BreedingManager.Instance.EndGameBreedSequence());
        yield return RealSeconds(BeforeMissions);

        SetTheStage();
        if (hatRoot.Alive && hatRewardRoot.Alive) yield return All(SpecialEventManager.Instance.EndGameCoroutine(hatRoot, hatRewardRoot));
        var rankedUp = SpeciesWithNewHats();
        if (rankedUp.Count > 0) yield return All(HatManager.Instance.ShowRanks(rankedUp));
        yield return All(LassoManager.Instance.RewardLasso());
        bool mayDouble = OnlineParameter.IsVideoEnabled() && AdManager.Instance.IsVideoAdReady() && TutorialController.Instance.IsComplete;
        if (missionRewardScreen.Alive) yield return All(missionRewardScreen.ShowMissions(startDark: rankedUp.Count > 0, forceDoubleCoins: mayDouble));
        ReportMissionCoins();

        InvokeAnimation(animTriggerGameEndBars);
        ProposeOffers();
        yield return RealSeconds(MissionOfferBars.Instance.ProposalCount >= 1 ? AfterProposals : AfterBars);

        GM.Instance.Ride.HasResults = true;
        if (TutorialController.Instance.activeState == eTutorialState.Savannah) InvokeAnimation(animTriggerGameEndAfricaTut);
        else
        {
            SetupResultsScreen();
            powderButton.Live?.Init(isRetry: true);
        }
        AdManager.Instance.ShowAdInterstitial("EndGame", InterstitialTrigger.EndGame);
        if (!IsDisplayIapOrVedioAd && !AdManager.Instance.isDisplayInterstitial && hatRoot is not { On: true })
            AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.GameEnd);
    }

    /// <summary>Whoever goes home without results, from the pause or from a photo, is asked about his match and paid all the same. Nothing runs on meanwhile.</summary>
    public Steps PayWithoutResults()
    {
        if (missionRewardScreen.Live is not { HasToPay: true } rewards && !BreedingManager.Instance.HasMatchToAskFor) yield break;
        TimeManager.Instance.Pause();
        try
        {
            yield return All(BreedingManager.Instance.EndGameBreedSequence());
            SetTheStage();
            if (missionRewardScreen.Live is { } screen) yield return All(screen.ShowMissions());
            ReportMissionCoins();
        }
        finally
        {
            missionRewardScreen.Live?.Object.On = false;
            TimeManager.Existing?.Resume();
        }
    }

    void SetTheStage()
    {
        NotificationBar.Existing?.CancelNotifications();
        moneyDisplayTimer = 0;
        missionRewardScreen.Live?.Object.On = true;
        InvokeAnimation(animTriggerGameEndMissions);
    }

    /// <summary>None while there is no hat left to win.</summary>
    static List<AnimalMeta> SpeciesWithNewHats()
    {
        var rankedUp = HatManager.Instance.CheckAllAnimalsForLevelUp();
        if (rankedUp.Count == 0) return rankedUp;
        if (!HatManager.Instance.HasRandomHat())
        {
            Log.Warning("Not enough hats for animal unlock");
            return [];
        }
        UIPopupManager.Instance.IsIngoreGameToZooPopup = true;
        return rankedUp;
    }

    static void ReportMissionCoins()
    {
        var counts = CustomAnalyticUtils.Instance;
        int coins = counts.iEachRunMissionGetCoins;
        if (coins > 0) Report.Event(GameCoinRewardAnalyticConstants.INCOME_MISSION, (SwrvePreloadValue.DEFAULT_LABEL, counts.getMissionIncomeGameCoinsValue(coins)));
    }

    void ProposeOffers()
    {
        if (!FeatureDifferencesManager.Instance.IsFreeMissionCheck()
            && MissionManager.Instance.GetActiveMissionController() is { IsTrackingFull: false, TimeTillNextMission: > 0 and var seconds })
            PushMessageManager.Instance.PushMessage(PushMessageManager.messagePush_UnlockTask_ID, seconds, "", "");
        RecordVideoManager.Instance.ShowRecordVideoThumbnail(true);
        AdToIAP_DoubleCoins.Existing?.ShowIAPOfferBar();
        MissionOfferBars.Instance.OnEndGame();
        SubscribeManager.Instance.notificationController.Notification(SubscribeNotificationType.EndGame);
        SpecialBossManager.Instance.Notification();
        DailyMissionManager.Instance.ShowNotification();
        LassoManager.Instance.Notification();
    }

    /// <summary>A run that cannot be repeated, because nothing is left to pay it with, ends on another screen.</summary>
    public void SetupResultsScreen()
    {
        if (IsOnAFestivalsMap) InvokeAnimation(animTriggerGameEnd);
        else if (IsOutOfPlays) InvokeAnimation(animTriggerGameEndNoEnergy);
        else if (BoostedRunManager.Instance is { IsBoostActive: true, TicketCount: > 0 }) InvokeAnimation(animTriggerGameEndBoosted);
        else InvokeAnimation(animTriggerGameEnd);
    }

    /// <summary>There a ride asks for nothing, whatever ship the player came from.</summary>
    static bool IsOnAFestivalsMap => ThemeManager.Instance.ZoneConfig is not null;

    /// <summary>Nothing is left to pay another run on this ship with.</summary>
    public static bool IsOutOfPlays => !IsOnAFestivalsMap && EnergyManager.IsNeeded && ZooAirshipManager.Instance.lastAirshipLoaded switch
    {
        ZooAirshipType.OCEAN => !EnergyManager.Instance.HasCannisters(),
        ZooAirshipType.SPACE => !EnergyManager.Instance.HasEnergy() && !SpecialBossManager.Instance.bossMissionActivated,
        _ => false,
    };

    public void HideEndGame() => InvokeAnimation(animTriggerGameStart);

    /// <summary>The HUD as a new run needs it.</summary>
    public void Retry()
    {
        RecordVideoManager.Instance.ShowRecordVideoThumbnail(false);
        RecordVideoManager.Instance.ShowRecordVideoButton(true);
        ClearBars();
        missionGame.Live?.Show(isPaused: false);
        if (!IsDisplayIapOrVedioAd) AdManager.Instance.ShowNativeAdvert(NativeAdTrigger.GameRetry);
        InvokeAnimation(animTriggerGameStart);
    }

    public void ClearBars()
    {
        powderButton.Live?.Disable();
        MissionOfferBars.Instance.ClearProposals();
    }
}
