namespace Trovano;

/// <summary>The bar with the offer to ride on, and its countdown.</summary>
public sealed partial class UIController
{
    const float CountdownSeconds = 5, WithMoreEffects = 7;

    /// <summary>
    /// In seconds. A single longer frame doesn't count for the countdown. If all frames are longer, the computer is slow, and they count.
    /// </summary>
    const float LongestFrame = 0.06667f;

    public GameObject? reviveOfferBar, reviveOfferBarRestartObject, reviveOfferAdShowAfterText, reviveAdButton, reviveMoneyButton, reviveBirdButton;
    public Text? reviveOfferBarTimerText, reviveOfferBarCostText;
    public RingBar? reviveOfferBarRing;

    /// <summary>A button for real money. Only the edition for China has it.</summary>
    public ChinaChannelPanelRevive? paidRevive;

    public GameObject? moreEffectObj;

    float reviveTimer;

    /// <summary>True while the offer is shown and the player hasn't answered.</summary>
    public bool IsAskingForRevive => offerBarResponse == OfferBarResponse.None && reviveOfferBar is { Alive: true, On: true };

    public Steps ReviveCoroutine_OptionUI(int reviveCost, bool ownsReviveBird)
    {
        var rider = Player.Instance;
        rider.safeRevivePoint = rider.FindSafeSpawnPlace(rider.Position.Y);
        bool adReady = AdManager.Instance.IsVideoAdReady();
        bool canPay = !PVPManager.IsRacing && EconomyManager.Instance.CheckIfCanMakePayment(reviveCost);
        // With a bird the offer needs neither coins nor a film.
        if (rider.safeRevivePoint.LengthSquared() < 1e-10f || !canPay && !adReady && !ownsReviveBird && AdToIAP_Revive.Existing?.IsOffered != true) yield break;

        ShowReviveBar(reviveCost, ownsReviveBird, adReady, canPay);
        yield return All(CountReviveDown());
        if (offerBarResponse == OfferBarResponse.None && OnlineParameter.Revive_Auto) AnswerForThePlayer(ownsReviveBird, adReady);
        AudioGlobal.UIReviveCountFail();
        reviveOfferBar.Live?.On = false;
    }

    internal void ShowReviveBar(int reviveCost, bool ownsReviveBird, bool adReady, bool canPay)
    {
        reviveOfferBarCostText.Live?.Value = reviveCost > 0 ? $"{reviveCost:n0}" : Texts.Get("reviveFree");
        reviveOfferBar.Live?.On = true;
        oxygenBar.Live?.Disable();
        Report.Event(ResultAnalyticConstants.RELIVE_SHOW_UI);
        reviveBirdButton.Live?.On = ownsReviveBird;
        moreEffectObj.Live?.On = false;
        bool forVideo = adReady && !ownsReviveBird;
        reviveAdButton.Live?.On = forVideo;
        if (forVideo)
        {
            if (ThemeManager.Instance.ZoneConfig is null && OnlineParameter.IsReviveAdMoreEffect()) ShowMoreEffects();
            ReportVideo(SwrvePreloadValue.DISPLAY);
        }
        reviveMoneyButton.Live?.On = canPay && !ownsReviveBird;
        if (reviveAdButton.Alive && reviveMoneyButton.Alive)
            AdToIAP_Revive.Existing?.ShowIAPOfferBar(reviveCost, ownsReviveBird, reviveAdButton, reviveMoneyButton);
        Ride.reviveAdButtonActive = reviveAdButton is { Alive: true, On: true };
    }

    /// <summary>Shows that a film also brings more rare animals and coins, unless the player has these from the lucky wheel.</summary>
    void ShowMoreEffects()
    {
        moreEffectObj = moreEffectObj.Live ?? GamePrefabsLoader.LoadUiPrefabs("Revive/AdMorefeature", reviveAdButton);
        moreEffectObj.Live?.On = true;
        var draw = LuckyDrawManager.Instance;
        moreEffectObj?.Find("bg/Items/luckMore").Live?.On = !draw.IsSetBuffValue(LuckyDrawBuffType.RareAnimalProbability);
        moreEffectObj?.Find("bg/Items/coinMore").Live?.On = !draw.IsSetBuffValue(LuckyDrawBuffType.CollectGoldTimes);
    }

    internal Steps CountReviveDown()
    {
        AudioGlobal.UIReviveCount();
        float whole = moreEffectObj is { Alive: true, On: true } && !OnlineParameter.Revive_Auto ? WithMoreEffects : CountdownSeconds;
        reviveTimer = whole;
        int shownTime = (int)whole;
        bool stalled = false;
        while (offerBarResponse == OfferBarResponse.None && reviveTimer > 0)
        {
            reviveOfferBarTimerText.Live?.Write($"{shownTime}");
            reviveOfferBarRing.Live?.Part = reviveTimer / whole;
            yield return NextFrame;
            var store = PaymentManager.Instance;
            // After a purchase that came to nothing, a dialog says so and lies over the offer.
            while (store.InPlayingPurchase || AntiAddictionManager.Instance.IsTelling || OstrixDialogUI.HasAnyDialog()) yield return NextFrame;
            if (store.isChickPurchase)
            {
                store.isChickPurchase = false;
                reviveTimer = whole = CountdownSeconds;
                shownTime = (int)whole;
            }
            bool isFirstStall = !stalled;
            stalled = Time.RealStep > LongestFrame;
            if (stalled && isFirstStall) continue;
            reviveTimer -= Time.RealStep;
            if ((int)MathF.Ceiling(reviveTimer) == shownTime || shownTime < 2) continue;
            shownTime--;
            AudioGlobal.UIReviveCount();
            if (reviveOfferBarTimerText.Live is { } number) number.Run(Auto.Pop(number.Object, 1.4f, 0.3f, unscaled: true));
        }
    }

    void AnswerForThePlayer(bool ownsReviveBird, bool adReady)
    {
        if (ownsReviveBird) offerBarResponse = OfferBarResponse.ReviveBird;
        else if (EconomyManager.Instance.GetProductPurchased(EconomyProductId.RemoveAllAds)) offerBarResponse = OfferBarResponse.ReviveCanceled;
        else if (adReady) offerBarResponse = OfferBarResponse.ReviveAd;
        else OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NO_AD_DIALOG);
    }

    /// <summary>Each tap takes a second off the countdown.</summary>
    public void SkipReviveTap()
    {
        Log.Info("SKIP REVIVE TAP");
        reviveTimer = MathF.Ceiling(reviveTimer - 1);
    }
}
