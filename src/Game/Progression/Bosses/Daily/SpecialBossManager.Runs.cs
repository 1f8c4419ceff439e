using Names = Trovano.ThinkingDataSpecialBossConstants;

namespace Trovano;

// What the player gets during a hunt.
public sealed partial class SpecialBossManager
{
    int presentsOfThisRun, catches;
    bool isPaid;

    public void OnGameTransition() => BeginToCount();
    public void OnGameRetry() => BeginToCount();

    void BeginToCount()
    {
        (presentsOfThisRun, catches) = (0, 0);
        (isPaid, nextIsPaid) = (nextIsPaid, false);
        OnCaptureUIUpdate();
    }

    bool IsOwnedBoss(Animal animal) => hunted is not null && GM.Instance.activeWorldState == ActiveWorldState.Special_Boss
        && animal.animalVariantMeta?.id == hunted.Id && ZooManager.Instance.HasAnimalById(hunted.Id);

    /// <summary>Shows trophies in the ring round a boss that the player already has in his zoo.</summary>
    public bool CanCaptureAnimal(Animal animal, out bool handled)
    {
        handled = IsOwnedBoss(animal);
        if (!handled) return false;
        if (UIController.Instance.radialIndicator.Live is { } ring)
        {
            ring.SetIconSprite("trophy", "capture");
            ring.SetFillColor("capture");
        }
        return true;
    }

    /// <summary>For a boss that the player already has there is no card and no way home: the hunt goes on at once.</summary>
    public void OnCapture(Animal animal)
    {
        if (!IsOwnedBoss(animal)) return;
        UIController.Instance.showCaptureRing = false;
        AnimalCaptureController.Instance.currentState = CaptureState.selfieTaken;
        AnimalSpawner.Instance.ShowNewIndicators();
        catches++;
        if (isPaid) AddPresent(onlineData.Present, isIap: false);
    }

    public void AddPresent(int count, bool isIap)
    {
        if (count <= 0) return;
        presentsOfThisRun += count;
        localData.presents += count;
        Cloud.Provider.Storage.Save();
        Report.Event(Names.EVENT_BOSSS, (isIap ? Names.BOSS_EVENT_PRESENT_IAP : Names.BOSS_EVENT_PRESENT, count));
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SPECIAL_BOSS_PRESENT);
        OnCaptureUIUpdate();
    }

    public void OnEndGame()
    {
        HideGameUI();
        if (hunted is not null) Report.Event(Names.EVENT_BOSSS, (Names.BOSS_EVENT_CHALLENGE_FINISH, catches));
    }

    public void OnCaptureUIUpdate() => uIController.UpdateGameUI(presentsOfThisRun, TriesLeft);

    public void ShowGameUI()
    {
        if (hunted is not null) uIController.ShowGameUI(presentsOfThisRun, TriesLeft);
    }

    public void HideGameUI() => uIController.HideGameUI();

    public bool IsActiveEndDoublePresent() => hunted is not null && presentsOfThisRun > 0;

    public IReadOnlyList<OfferBarProposal> GetOfferBarProposals()
    {
        const int important = 9;
        var ads = AdManager.Instance;
        if (!IsActiveEndDoublePresent() || !OnlineParameter.IsDoublePresents()
            || !ads.advertLogicData.IsTriggerDoublePresents(presentsOfThisRun) || !ads.IsVideoAdReady())
            return [];
        return
        [
            new()
            {
                type = OfferBarType.custom, priority = important, buttonIcon = "video", picture = "trophy",
                offerText = Texts.Format("bossDouble", presentsOfThisRun),
                OfferBarAction = page =>
                {
                    int more = MoreForVideo;
                    ads.GiveForVideoOfRide("double_boss_presents", () => RewardVideoDoubleTokens(page),
                        later: () => AddPresent(more, isIap: false), page.OfferAgain);
                },
            },
        ];
    }

    int MoreForVideo => presentsOfThisRun * (AdManager.Instance.advertLogicData.GetPresentsTimes() - 1);

    public void RewardVideoDoubleTokens(UIMissionViewOfferPage offerPage)
    {
        AddPresent(MoreForVideo, isIap: false);
        offerPage.normalText?.Value = Texts.Format("bossDoubled", presentsOfThisRun);
        offerPage.actionButton?.Object.On = false;
    }

    /// <summary>Tells the player who has come, once on such a day after his first ordinary run.</summary>
    public void Notification()
    {
        if (hunted is null && IsEnable() && Present is not null && EventTimer.Instance.DailyCheck("SpecialBoss")) Run(TellAtHome());
    }

    /// <summary>
    /// Waits until the player is in the zoo. Over the results the line would hide how far he came, and he can start the hunt only from home.
    /// </summary>
    Steps TellAtHome()
    {
        const float looksRound = 1, stays = 2.5f;
        yield return Until(static () => GM.Instance.gameState == GameState.Zoo
            && !UIPopupManager.Instance.IsGreeting && UIBackController.Here is { HasWindow: false });
        yield return RealSeconds(looksRound);
        // Whoever has hunted it today knows that it is here, and may have it in his zoo already.
        if (localData.curentPlayTimes == 0 && Present is { } boss && AnimalManager.Instance.GetAnimalVariant(boss.Id) is { } animal)
            UIToast.ShowToastClear(Texts.Format("bossIsHere", Texts.Get(animal.LocalizationTermName)), stays);
    }

    public void OpenExchangeUI()
    {
        UIController.Instance.UnlockAreaHideShop();
        if (GM.Instance.gameState == GameState.Zoo) uIController.ShowExchange();
    }
}
