namespace Trovano;

/// <summary>What happens between the end of a run and its results. One thing comes after the other, each with the whole screen.</summary>
public sealed partial class UIController
{
    const float BeforeMissions = 0.25f, AfterBars = 0.1f, AfterProposals = 0.6f;

    /// <summary>Set while a purchase or a film is offered. No other advert is shown then.</summary>
    public bool IsDisplayIapOrVedioAd;

    public Sprite watchAdIcon = "video";
    public Text? endGameDistance;
    public PowderButton? powderButton;

    Routine? afterTheRide;

    /// <summary>
    /// Runs the routine that follows the ride: the revive offer, the missions or the results. There is only one at a time, and it is
    /// stopped when the player leaves the ride.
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
        // A player who leaves a race from the pause menu doesn't owe the film any more.
        reviveOfferAdShowAfterText.Live?.On = false;
    }

    public void EndGame()
    {
        GM.Try(static () => SpecialBossManager.Instance.OnEndGame());
        GM.Try(static () => AnimalSpawner.Instance.EndGame());
        AfterTheRide(ComeToTheResults());
    }

    /// <summary>Many features do something between a fall and the results. If one of them fails, the results are still shown.</summary>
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

    /// <summary>
    /// For a player who goes home without seeing results, from the pause menu or from a photo: asks about his breeding match and pays his
    /// missions. The ride is paused meanwhile.
    /// </summary>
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

    /// <summary>The species whose rank has grown, so that they bring a hat. Empty if there is no hat left to win.</summary>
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
        if (coins > 0)
            Report.Event(GameCoinRewardAnalyticConstants.INCOME_MISSION, (SwrvePreloadValue.DEFAULT_LABEL, counts.getMissionIncomeGameCoinsValue(coins)));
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

    /// <summary>Shows the results. If the player cannot pay for another ride here, they have other buttons.</summary>
    public void SetupResultsScreen()
    {
        if (IsOnAFestivalsMap) InvokeAnimation(animTriggerGameEnd);
        else if (IsOutOfPlays) InvokeAnimation(animTriggerGameEndNoEnergy);
        else if (BoostedRunManager.Instance is { IsBoostActive: true, TicketCount: > 0 }) InvokeAnimation(animTriggerGameEndBoosted);
        else InvokeAnimation(animTriggerGameEnd);
    }

    /// <summary>On a festival's map rides cost nothing, whichever airship the player came from.</summary>
    static bool IsOnAFestivalsMap => ThemeManager.Instance.ZoneConfig is not null;

    /// <summary>Whether the player cannot pay for another ride from this airship.</summary>
    public static bool IsOutOfPlays => !IsOnAFestivalsMap && EnergyManager.IsNeeded && ZooAirshipManager.Instance.lastAirshipLoaded switch
    {
        ZooAirshipType.OCEAN => !EnergyManager.Instance.HasCannisters(),
        ZooAirshipType.SPACE => !EnergyManager.Instance.HasEnergy() && !SpecialBossManager.Instance.bossMissionActivated,
        _ => false,
    };

    public void HideEndGame() => InvokeAnimation(animTriggerGameStart);

    /// <summary>Prepares the HUD for another run.</summary>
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
