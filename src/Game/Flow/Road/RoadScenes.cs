/*
 * Stages the screens around a ride by changing the game's singletons, so the order of statements
 * in a scene matters. Scenes about a ride go through AfterRun, which hands a RunJustEnded to
 * Visit. Once the zoo is open, that component rides out, fakes distance, purse, catch and fall,
 * and then calls the scene's own action. The action can therefore overwrite any of these values
 * before it opens a screen. Scenes that stay in the zoo call Visit directly.
 */
namespace Trovano;

/// <summary>The screens between two runs. Each scene rides out of the zoo first.</summary>
sealed class RoadScenes : GameScenes
{
    static GM Game => GM.Instance;
    static UIController Hud => UIController.Instance;

    [Scene] void Results() => AfterRun(metres: 742, fallen: true, ShowResults);
    /// <summary>A steed that swims high above the ground: all of it and of the rider has to be in the picture.</summary>
    [Scene]
    void ResultsOnAClownfish() => AfterRun(metres: 742, fallen: true, static () =>
    {
        // The rider has already left the steed by now, but the steed must still be live. Its
        // variant is swapped before the results open.
        Player.Instance.steed.Live!.animalVariantMeta = AnimalManager.Instance.GetAnimalVariant("clownfish0");
        ShowResults();
    });

    [Scene]
    void ResultsWide()
    {
        // LongRide opens the game, so the size has to be set before it.
        Size = (1600, 900);
        LongRide();
    }

    /// <summary>The results of a player who has no zoo yet and has missed the only zebra.</summary>
    void FirstResults(string language)
    {
        Texts.Language = language;
        AfterRun(metres: 432, fallen: true, static () =>
        {
            // EndSoon has just added three animals, set 864 coins and recorded a fall over an
            // animal. All three are replaced before the results open.
            AnimalCaptureController.Instance.recentlyCapturedAnimals.Clear();
            AdManager.Instance.EachRunMoney = 0;
            GM.Instance.Ride.Fell(new(FallCause.Missed, "", AnimalManager.Instance.GetAnimalVariant("zebra0")));
            TutorialController.Instance.activeState = eTutorialState.Savannah;
            ShowResults();
        }, best: 0);
    }

    [Scene] void FirstResults() => FirstResults("en");
    [Scene] void FirstResultsGerman() => FirstResults("de");
    [Scene] void FirstResultsArabic() => FirstResults("ar");

    [Scene]
    void LongRide() => AfterRun(metres: 1_170, fallen: true, static () =>
    {
        PracticeZoo.GrowTo(4);
        // ShowResults can't be used here, because cannonDist has to be cleared between its two
        // calls. EndSoon put the metres into it, and EndRun has to run while they are still there.
        Game.EndRun();
        // Otherwise the metres would count as given by powder.
        Player.Instance.cannonDist = 0;
        Game.ShowGameOverUI();
    });

    /// <summary>Results with few coins, to which a film adds some.</summary>
    /// <param name="declined">How many such films the player has declined.</param>
    void ResultsWithAFilm(string language, int declined = 0)
    {
        Texts.Language = language;
        AfterRun(metres: 742, fallen: true, () =>
        {
            AdManager.Instance.EachRunMoney = 24;
            // Each pass notes one film that wasn't played: three for the better film, none by
            // default.
            for (int film = 0; film < declined; film++) AdManager.Instance.AddNoPlayTime(AdvertLogicType.double_coins);
            // Beginners aren't offered films.
            MissionManager.Instance.GetActiveMissionController()!.missionCount.Value = 50;
            ShowResults();
        });
    }

    [Scene] void ResultsWithAFilm() => ResultsWithAFilm("en");
    [Scene] void ResultsWithAFilmGerman() => ResultsWithAFilm("de");
    [Scene] void ResultsWithAFilmArabic() => ResultsWithAFilm("ar");
    [Scene] void ResultsWithABetterFilm() => ResultsWithAFilm("en", declined: 3);
    [Scene] void ResultsWithABetterFilmArabic() => ResultsWithAFilm("ar", declined: 3);
    [Scene] void ResultsWithABetterFilmChinese() => ResultsWithAFilm("zh-CN", declined: 3);

    /// <summary>
    /// The default record is 1,204, so this ride ends 34 metres short of it.
    /// </summary>
    [Scene] void SoClose() => AfterRun(metres: 1_170, fallen: true, ShowResults);

    [Scene]
    void PetGrows() => AfterRun(metres: 742, fallen: true, static () =>
    {
        EvolutionManager.Instance.CurrentAnimalId = "petfox";
        // The pet's progress is reported by hand, after the pet is chosen. The 742 repeats the
        // metres of the ride so that both agree.
        EvolutionManager.Instance.UpdateMissionData(EventMissionType.RunDistance, 742);
        ShowResults();
    });

    /// <summary>Whoever hunts a boss reads how it is caught, and nothing of crates.</summary>
    [Scene]
    void AfterAHunt() => AfterRun(metres: 742, fallen: true, static () =>
    {
        // Hunted is read below as not null, so the mission has to be tracked and activated first.
        MissionManager.Instance.GetActiveMissionController()!.TrackMission(BossMissionManager.FirstId + 3, verifyMission: false);
        BossMissionManager.Instance.ActivateBossMission();
        AdManager.Instance.EachRunMoney = 0;
        // Fall is set because EndSoon records one when fallen is true. The copy keeps its cause
        // and animal and changes only the trick.
        Game.Ride.Fell(Game.Ride.Fall! with { Trick = Texts.Get(BossMissionManager.Hunted!.TrickTerm) });
        ShowResults();
    });

    [Scene]
    void AfterADiveInTheDark() => AfterRun(metres: 308, fallen: true, static () =>
    {
        Game.Ride.Fell(new(FallCause.Dark, ""));
        ShowResults();
    });

    /// <summary>
    /// Beats the default record of 1,204 by 80 metres.
    /// </summary>
    [Scene] void Record() => AfterRun(metres: 1_284, fallen: true, ShowResults);

    [Scene] void OutOfEnergy() => AfterRun(metres: 742, fallen: true, static () => ShowResultsAboard(ZooAirshipType.SPACE));
    [Scene] void OutOfAir() => AfterRun(metres: 742, fallen: true, static () => ShowResultsAboard(ZooAirshipType.OCEAN));
    [Scene] void Pause() => AfterRun(metres: 742, fallen: false, static () => Game.Pause());
    [Scene] void PauseWithAdvert() => WithAdvert(NativeAdTrigger.GamePause, fallen: false, static () => Game.Pause());
    [Scene] void ResultsWithAdvert() => WithAdvert(NativeAdTrigger.GameEnd, fallen: true, ShowResults);

    /// <summary>
    /// The advert settings are changed before the game opens. The scene's own screen comes first,
    /// and the advert is then requested for the same place from a coroutine on GM. That takes
    /// longer, hence 20 seconds instead of 13.
    /// </summary>
    void WithAdvert(NativeAdTrigger place, bool fallen, Action then)
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.NATIVE_AD_DATA,
            """{ "enable": "on", "game_pause_enable": "on", "game_end_enable": "on", "time_interval": 0 }""");
        AfterRun(metres: 742, fallen, () =>
        {
            // There are no adverts when a film is offered.
            AdManager.Instance.videoData.videoDataList.Clear();
            then();
            Game.Run(AskAgain(place));
        }, seconds: 20);
    }

    /// <summary>At the first request no advert is loaded yet.</summary>
    static Steps AskAgain(NativeAdTrigger place)
    {
        // Wait blocks until the film is prepared. After that the coroutine looks once a frame
        // whether an advert is ready, and only then asks for it.
        FilmSet.Prepare(FilmPlot.All[0]).Wait();
        while (!OstrixPackage.NativeIsReady()) yield return Waits.NextFrame;
        AdManager.Instance.ShowNativeAdvert(place);
    }

    [Scene] void ReviveForCoins() => AfterRun(metres: 1_184, fallen: true, static () => Offer(bird: false), seconds: 8.5f);
    /// <summary>
    /// Shows the same offer as ReviveByBird, but with a subscription switched on and unlocked and
    /// the count of used birds reset before the bar appears.
    /// </summary>
    [Scene] void ReviveByMembership() => AfterRun(metres: 1_484, fallen: true, static () =>
    {
        PublisherLink.Publisher.Parameters.Change(OnlineParameConstants.SUBSCRIBE_DATA, """{"subscribe": {"open": "on"}}""");
        SubscribeManager.Instance.UnlockSubscribeById("iap_subscribe_weeklycard");
        EconomyManager.Instance.economyData.ResetUseReviveBirdCount();
        Offer(bird: true);
    }, seconds: 8.5f);

    [Scene] void ReviveByBird() => AfterRun(metres: 1_484, fallen: true, static () => Offer(bird: true), seconds: 8.5f);
    [Scene] void HoldToRideOn() => AfterRun(metres: 742, fallen: true, static () => Saved(bird: false), seconds: 8.5f);
    [Scene] void HoldToRideOnByBird() => AfterRun(metres: 742, fallen: true, static () => Saved(bird: true), seconds: 8.5f);

    [Scene]
    void EnergyBundles() => Visit(static () =>
    {
        var shelf = Hud.uiAnim!.Object.Add(Kit.Screen("Shelf")).Add(Kit.Row("Bundles", 14, Anchor.Centre).At(Anchor.Centre, 0, 0, 700, 364));
        // The cost counts tours, not coins. Larger bundles give more energy for each: 250 for one,
        // 275 each for two, 300 each for four.
        foreach (var (energy, tours) in ((int, float)[])[(250, 1), (550, 2), (1_200, 4)])
            shelf.Add(Resources.Build(OfferScreens.Bundle)!.Set<EnergyBundle>(b => (b.energyCount, b.coinUnscaledCost) = (energy, tours)));
    }, seconds: 6);

    /// <summary>
    /// The rider must not have fallen, since the count belongs to a ride that goes on. Pausing and
    /// resuming at once starts it.
    /// </summary>
    [Scene]
    void Countdown() => AfterRun(metres: 742, fallen: false, static () =>
    {
        Game.Pause();
        Game.Resume(isTransition: false);
    }, seconds: 8.2f);

    [Scene] void NoEnergy() => InTheZoo(ZooAirshipType.SPACE);
    [Scene] void RoughSea() => InTheZoo(ZooAirshipType.OCEAN);

    /// <summary>
    /// No ride takes place. The timer, the empty ocean charges and the ship are all set before
    /// OnZooTransition is told, and the ocean values are set for either ship.
    /// </summary>
    void InTheZoo(ZooAirshipType ship) => Visit(() =>
    {
        EventTimer.Instance.StartEventTimer("oceanPlayTimestamp", 1_000);
        EnergyManager.Instance.OceanGameCharges = 0;
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
        EnergyManager.Instance.OnZooTransition();
    }, seconds: 6);

    static void ShowResults()
    {
        Game.EndRun();
        Game.ShowGameOverUI();
    }

    /// <summary>
    /// The ship changes only after both calls have returned, so EndRun still sees the ship of the
    /// ride.
    /// </summary>
    static void ShowResultsAboard(ZooAirshipType ship)
    {
        ShowResults();
        ZooAirshipManager.Instance.lastAirshipLoaded = ship;
    }

    /// <summary>
    /// The price is fixed and doesn't come from GetReviveCost, though it has a form that ReviveCost
    /// can give: 399 / 50 * 50 is 350. The countdown starts separately, so the scene's seconds
    /// decide how far it has come.
    /// </summary>
    static void Offer(bool bird)
    {
        Hud.ShowReviveBar(350, ownsReviveBird: bird, AdManager.Instance.IsVideoAdReady(), canPay: true);
        Hud.Run(Hud.CountReviveDown());
    }

    /// <summary>
    /// Skips the offer and answers it as paid, also for the bird, which is first marked as bought
    /// and unused. The revive point is chosen before the answer and the coroutine that carries it
    /// out.
    /// </summary>
    static void Saved(bool bird)
    {
        if (bird)
        {
            EconomyManager.Instance.reviveBirdPurchased.Value = true;
            EconomyManager.Instance.economyData.ResetUseReviveBirdCount();
        }
        Player.Instance.safeRevivePoint = Player.Instance.FindSafeSpawnPlace(0);
        Hud.ReviveOfferBarResponse(UIController.OfferBarResponse.RevivePaid);
        Hud.Run(Hud.ReviveCoroutine_InvokeOption(0, isGameOver: false, 0));
    }

    /// <summary>
    /// The fields are filled before Visit registers Ride, so they are complete on arrival. A scene
    /// that needs another record or more time overrides the defaults.
    /// </summary>
    void AfterRun(int metres, bool fallen, Action then, float seconds = 13, int best = 1_204)
    {
        var run = new GameObject("end").Add<RunJustEnded>(e => (e.metres, e.best, e.fallen, e.then) = (metres, best, fallen, then));
        Visit(run.Ride, seconds);
        Show(run.Object);
    }

    /// <summary>
    /// The seconds are a point on the game's clock and not a time after arrival, so opening the
    /// game and riding out use up part of them.
    /// </summary>
    void Visit(Action then, float seconds)
    {
        OpenGame();
        OnArrival(then);
        Seconds = seconds;
    }
}
