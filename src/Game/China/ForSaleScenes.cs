/*
 * Sets up scenes of the China edition's offers, most of them once per language. Each scene goes
 * through AfterRun, for what follows a fall, or AtHome, for the zoo. Both call Begin to set the
 * channel, films and language, then open the zoo, and then hand an action to Visit. Visit puts
 * that action into a ChinaVisit object and sets how long the scene lasts. A scene that needs
 * another length or size sets it after this call.
 */
namespace Trovano;

/// <summary>What the edition for China sells on a day without films, in languages with long words or special letters.</summary>
sealed class ForSaleScenes : GameScenes
{
    static UIController Hud => UIController.Instance;

    static IEnumerable<string> InLanguages => ["en", "de", "ar", "zh-CN"];

    [Scene(ForEach = nameof(InLanguages))]
    void Revive(string language) => AfterRun(language, static () =>
    {
        // The bird must not be owned, because AdToIAP_Revive hides its paid offer from owners. The
        // countdown is started here separately from the bar.
        Hud.ShowReviveBar(350, ownsReviveBird: false, adReady: false, canPay: true);
        Hud.Run(Hud.CountReviveDown());
    }, 8.5f);

    /// <summary>The store's counter over the offer of a revive, which waits meanwhile.</summary>
    [Scene(ForEach = nameof(InLanguages))]
    void BuyingARevive(string language) => AfterRun(language, static () =>
    {
        // No countdown is started in this scene, unlike in Revive.
        Hud.ShowReviveBar(350, ownsReviveBird: false, adReady: false, canPay: true);
        PaymentManager.Instance.Purchase("iap_revive", OfferPackType.None);
    }, 12);

    [Scene(ForEach = nameof(InLanguages))]
    void StoredRevive(string language) => AfterRun(language, static () =>
    {
        // Set before the bar is shown, because the panel is given the count at that moment. Any
        // number above 0 replaces the price with the button for stored revives; 12 also tests two
        // digits.
        AdToIAP_Revive.Instance.ReviveResidualCount.Value = 12;
        Hud.ShowReviveBar(350, ownsReviveBird: false, adReady: false, canPay: true);
        Hud.Run(Hud.CountReviveDown());
    }, 8.5f);

    [Scene(ForEach = nameof(InLanguages))] void Results(string language) => AfterRun(language, ShowResults);

    [Scene(ForEach = nameof(InLanguages))]
    void PaidResults(string language) => AfterRun(language, static () =>
    {
        // Both callbacks are called directly, without a purchase in the store, and before the
        // results appear, so that these show the paid state.
        AdToIAP_DoubleCoins.Instance.OnIapCallBack();
        AdToIAP_ReplaceMission.Instance.OnIapCallBack();
        ShowResults();
    });

    /// <summary>Ends a run with three missions that the player can replace.</summary>
    static void ShowResults()
    {
        if (MissionManager.Instance.GetActiveMissionController() is { } missions)
        {
            missions.missionCount.Value = 99;
            // The body is empty because the call in the condition adds the missions. The loop ends
            // when the list is full or when the call returns false.
            while (!missions.IsTrackingFull && MissionManager.Instance.AdSuccessNewMission(isAdTrigger: false)) { }
            missions.runsSinceLastNewMission.Value = 9;
        }
        // The run has to end before its results are shown.
        GM.Instance.EndRun();
        GM.Instance.ShowGameOverUI();
    }

    [Scene(ForEach = nameof(InLanguages))]
    void Gifts(string language) => AtHome(language, static () => Hud.ShowShopAtPage(ShopUI.PageTarget.Gifts, ignoreSales: true));

    static IEnumerable<string> GiftPacks => ["iap_gifts_1", "iap_gifts_5"];

    /// <summary>The store's counter shows what is in the pack.</summary>
    [Scene(ForEach = nameof(GiftPacks))]
    void BuyingAGift(string pack) => AtHome("en", () => PaymentManager.Instance.Purchase(pack, OfferPackType.None));

    /// <summary>The page with all gift packs. Some are locked until the ship has reached a level.</summary>
    [Scene]
    void AllGifts()
    {
        // Level 5 replaces the default 9, because the locks depend on the ship's level.
        AtHome("de", static () => Hud.ShowShopAtPage(ShopUI.PageTarget.Gifts, ignoreSales: true), level: 5);
        Size = (1280, 1280);
    }

    [Scene(ForEach = nameof(InLanguages))]
    void GiftArrives(string language) => AtHome(language, static () => GiftManager.Instance.PurchaseSuccess("iap_gifts_3"));
    [Scene(ForEach = nameof(InLanguages))]
    void GiftDetails(string language) => AtHome(language, static () => ShopManager.Instance.ShowDetails("iap_gifts_4", OfferPackType.None));
    /// <summary>
    /// Opens the hub through its own button, so the zoo's screen must exist by the time this action
    /// runs.
    /// </summary>
    [Scene(ForEach = nameof(InLanguages))] void Hub(string language) => AtHome(language, static () => Hud.zoo!.Object.Get<HomeBoard>()!.hub.OnButtonClick());
    [Scene(ForEach = nameof(InLanguages))] void WeekGift(string language) => AtHome(language, static () => GiftManager.Instance.ShowWeek());

    [Scene(ForEach = nameof(InLanguages))]
    void WeekGiftToday(string language) => AtHome(language, static () =>
    {
        // The order matters: the pack is bought, a day passes, and only then does the window open.
        GiftManager.Instance.PurchaseSuccess("iap_gifts_5");
        GiftManager.Instance.Debug_NextDay();
        GiftManager.Instance.ShowWeek();
    });

    [Scene(ForEach = nameof(InLanguages))]
    void Trader(string language) => AtHome(language, static () =>
    {
        // The flag is set before the daily event is updated, and the trader is opened last.
        TraderManagerChina.Instance.OpenFreeGetRareAnimal = true;
        DailyEventManager.Instance.OnTimeElapsed();
        Hud.ShowTrader();
    });

    [Scene(ForEach = nameof(InLanguages))] void NextStop(string language) => AtHome(language, static () =>
    {
        Hud.ShowLevelSelect();
        UnlockMapManager.Instance.CheckShowPrompt();
    });

    /// <summary>Visitors wait at the gates, and the player can buy more of them.</summary>
    [Scene(ForEach = nameof(InLanguages))]
    void MoreVisitors(string language)
    {
        // AtHome sets the length to 10 seconds, so the longer time must be assigned after it.
        AtHome(language, static () => ZooManager.Instance.StartCruise(true), level: 4);
        Seconds = 24;
    }

    /// <summary>The chain of offers after its first one was bought. The next one is free.</summary>
    [Scene(ForEach = nameof(InLanguages))]
    void FreeLink(string language) => AtHome(language, static () =>
    {
        // The offer runs from one day ago until two days ahead, in whole hours, so it is active
        // whenever the scene is played. The packs must be merged before Show is called.
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(new()
        {
            event_type = "significant", start_time = $"{Time.Calendar.AddDays(-1):yyyyMMddHH}", end_time = $"{Time.Calendar.AddDays(2):yyyyMMddHH}",
            package_list =
            [
                new() { item_series_id = PaymentManager.FreeLink, client_iap_id = "iap_progressive_bundle2" },
                new() { item_series_id = "iap_progressive_bundle3" }
            ],
        });
        CascadingOfferManager.Instance.Show();
    });

    void AfterRun(string language, Action then, float seconds = 13)
    {
        Begin(language);
        // Begin comes first, so that the zoo is opened with the channel and language already set.
        OpenZoo(9, skins: 1);
        // The 1184 metres stay below the best of 1204, so this run is no record. The scene's
        // action goes to this object, while Visit receives only its Ride method.
        var run = new GameObject("end").Add<RunJustEnded>(e => (e.metres, e.best, e.fallen, e.then) = (1184, 1_204, true, then));
        Visit(run.Ride, seconds);
        Show(run.Object);
    }

    void AtHome(string language, Action then, int level = 9)
    {
        Begin(language);
        OpenZoo(level, skins: 1);
        Visit(then, 10);
    }

    static void Begin(string language)
    {
        // These settings are static and outlive the call, so each scene sets all three again.
        // Without films, AdToIAP_GetType can choose the paid offer.
        PublisherLink.Channel = OstrixLocalization.CHANNEL_XIAOMI;
        PublisherLink.Publisher.Rules.Videos = false;
        Texts.Language = language;
    }

    void Visit(Action then, float seconds)
    {
        // Consent is recorded before the visit is shown, so the scene does not depend on an
        // earlier answer.
        PrivacyPolicyManager.Instance.HasAgreePrivacyPolicy = true;
        Show(new GameObject("visit").And<ChinaVisit>(v => v.then = then));
        Seconds = seconds;
    }
}
