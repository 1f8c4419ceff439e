/*
 * Checks what happens between the end of a ride and the zoo: which pens are filled, in which order
 * greetings and pages open, what a purchase does on the way, and what a ride still has to pay. The
 * tests prepare a capture, a mission or a charge by writing to the managers, leave the ride by a
 * fall, the pause or a direct transition, and then run the loop until the zoo or a popup is there.
 * What matters is mostly the order, so several read the purse or note a greeting at one exact
 * moment and compare later.
 */
namespace Game.Tests.Road;

public class HomecomingTests : RoadGame
{
    [Fact]
    public void Whoever_comes_home_finds_an_animal_in_every_pen_in_view()
    {
        OpenTheZoo("late");
        Ride();
        FallAndSeeTheResults();
        Touch("Results/bar_bot/Button_Zoo");
        // Stops as soon as the wipe is no longer fully opaque, the first moment at which the
        // player could see an empty pen. A later look would also pass if the animals came in late.
        PlayUntil(static () => State.gameState == GameState.Zoo && Hud.screenWipe!.Colour.A < 1, atMost: 15);
        var pens = PensInView();
        // Without a least number, the check of all pens below would pass on an empty list.
        Assert.True(pens.Count >= 8, $"{pens.Count} pens");
        Assert.All(pens, static pen => Assert.True(pen.animalList.Count > 0, $"nobody is at home in {pen.genus}"));
    }

    /// <summary>The greeting used to open a second after the page, over the button that the player was about to press.</summary>
    [Fact]
    public void Who_comes_home_for_a_pen_welcomes_new_animals_before_its_page_opens()
    {
        OpenTheZoo("late");
        Ride();
        FallAndSeeTheResults();
        var capture = AnimalCaptureController.Instance;
        capture.recentlyCapturedAnimals.Add(AnimalManager.Instance.GetAnimalVariant("zebra0")!);
        // The page asked for is the buffalo's and the newcomer is a zebra, so the greeting and the
        // page belong to different animals and can't be taken for one another.
        State.TransitionGameToZoo(AnimalManager.Instance.GetAnimalVariant("buffalo0"));
        bool isWelcomed = false;
        // The condition also does the player's part: it notes the welcome and switches its popup
        // off, so that the page can follow. Whether the page is open is read and checked first, so
        // a page that opens together with the greeting counts as too early.
        PlayUntil(() =>
        {
            bool pageIsOpen = State.gameState == GameState.Zoo && Hud.zooAnimalInfoPanel!.GetInfoView(InfoViewType.Enclosure)!.Object.Shown;
            Assert.False(pageIsOpen && !isWelcomed, "the page came first");
            if (capture.recentlyCapturedPopupRoot?.Find("Backing/Welcome") is { Shown: true })
            {
                isWelcomed = true;
                capture.recentlyCapturedPopupRoot.On = false;
            }
            return pageIsOpen;
        }, atMost: 20);
    }

    /// <summary>Guests come for the coins, on the first ship. The way there used to begin before the ship from the sea had arrived.</summary>
    [Fact]
    public void Whoever_buys_coins_as_he_comes_home_from_a_dive_still_welcomes_its_newcomer()
    {
        OpenTheZoo("late");
        // The dive needs a charge, so one is given before the ride in the ocean is asked for.
        EnergyManager.Instance.OceanGameCharges = 1;
        State.RideIn(Area.ocean);
        ArriveOnTheTrack();
        var capture = AnimalCaptureController.Instance;
        capture.recentlyCapturedAnimals.Add(AnimalManager.Instance.GetAnimalsMeta().First(static species => species.area == Area.ocean).animalVariantsMeta[0]);
        State.TransitionGameToZoo();
        // Being in the zoo is not enough: the purchase is reported only when the way home is over
        // as well.
        PlayUntil(static () => State.gameState == GameState.Zoo && !State.IsBetweenPlaces, atMost: 20);
        PaymentManager.Instance.PurchaseSuccess("iap_pile_coins", OfferPackType.None, PaymentManager.SOURCE_PURCHASE, "");
        Frames(2);
        Assert.NotEqual(Texts.Get("wayBlocked"), Scene.First<UIToast>()!.toast.Value);
        PlayUntil(() => capture.recentlyCapturedPopupRoot?.Find("Backing/Welcome") is { Shown: true }, atMost: 20);
        // The greeting has to stay, not only appear: two seconds' worth of frames at 60 a second
        // pass before it is looked at again.
        Frames(120);
        Assert.True(capture.recentlyCapturedPopupRoot!.Shown);
        NothingWentWrong();
    }

    /// <summary>A slow store delivers when the player has gone on.</summary>
    [Fact]
    public void Guests_of_coins_that_come_late_do_not_end_a_dive()
    {
        OpenTheZoo("late");
        EnergyManager.Instance.OceanGameCharges = 1;
        State.RideIn(Area.ocean);
        // Two waits put the purchase at the critical moment: the ocean airship has arrived and
        // come to rest, and the way to the dive has begun, but the track is not reached yet.
        PlayUntil(static () => ZooAirshipManager.Instance is { lastAirshipLoaded: ZooAirshipType.OCEAN, IsAtRest: true }, atMost: 20);
        PlayUntil(static () => State.IsOnTheWay, atMost: 5);
        PaymentManager.Instance.PurchaseSuccess("iap_pile_coins", OfferPackType.None, PaymentManager.SOURCE_PURCHASE, "");
        ArriveOnTheTrack();
        Frames(120);
        Assert.Equal(GameState.Game, State.gameState);
        NothingWentWrong();
    }

    [Fact]
    public void Guests_of_coins_that_come_late_do_not_end_a_cruise()
    {
        OpenTheZoo("late");
        AnswerGreetings();
        ZooManager.Instance.StartCruise(true);
        // The purchase is reported only once another airship than the regular one has been loaded,
        // so it falls into the cruise and not before it.
        PlayUntil(static () => ZooAirshipManager.Instance.lastAirshipLoaded != ZooAirshipType.REGULAR, atMost: 20);
        PaymentManager.Instance.PurchaseSuccess("iap_pile_coins", OfferPackType.None, PaymentManager.SOURCE_PURCHASE, "");
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship() is { IsWaitingForGates: true }, atMost: 60);
        // The purse is read after the purchase and just before the cruise is finished, so the rise
        // awaited below is measured from the cruise's end.
        int purse = EconomyManager.Instance.CurrentMoney;
        ZooAirshipManager.Instance.UIResponse_FinishCruiseSequence();
        PlayUntil(() => EconomyManager.Instance.CurrentMoney > purse, atMost: 10);
        NothingWentWrong();
    }

    /// <summary>The other greetings used to wait for the whole visit, and news of the clan, the egg and the boss of the day waited behind them.</summary>
    [Theory, InlineData("pen"), InlineData("pet")]
    public void Whoever_comes_home_for_something_hears_the_rest_when_he_has_left_its_page(string why)
    {
        OpenTheZoo("late");
        AnswerGreetings();
        Ride();
        FallAndSeeTheResults();
        // A pen is asked for by its animal. For the pet there is no animal, and the reason
        // Evolution alone says where the player is going.
        if (why == "pen") State.TransitionGameToZoo(AnimalManager.Instance.GetAnimalVariant("zebra0"));
        else State.TransitionGameToZoo(null, reason: GameToZooTransitionReason.Evolution);
        Travel(static () => State.gameState == GameState.Zoo);
        // Leaves time on the page before the greetings are answered, so that whatever waits behind
        // it has had its chance to line up.
        Frames(300);
        AnswerGreetings();
        Assert.True(ClanSystemNotification.MayShow);
        NothingWentWrong();
    }

    /// <summary>
    /// Every way home pays what the ride has brought, asks about the partner that was found and counts the challenge that the pause showed as done.
    /// </summary>
    [Theory]
    [InlineData("fall"), InlineData("pause"), InlineData("photo")]
    public void Nothing_that_a_ride_has_brought_is_lost_on_the_way_home(string way)
    {
        OpenTheZoo("late");
        var challenges = DailyMissionManager.Instance.dataController;
        // The type has to be forced before the new day is set, because that is when the challenges
        // are drawn. Otherwise the search below might find no challenge of distance and give null.
        challenges.forcedMissionType = DailyMissionType.RunDistance;
        challenges.SetNewDay();
        var farRide = challenges.GetUnselectedMissions().Find(static challenge => challenge.missionType == DailyMissionType.RunDistance)!;
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.missionCount.Value = 20;
        missions.TrackRefreshMissions();
        var mission = missions.trackedMissions[0];
        Ride();
        // Both distances are put five metres past the target, 505 for a target of 500, so the
        // challenge counts as done whichever of the two is read.
        State.finalRunDist = farRide.missionTarget + 5;
        Player.Instance.cannonDist = State.finalRunDist;
        mission.OnComplete();
        // The purse is read after the mission is complete but before it is paid. With 300 coins
        // and a mission worth 50, exactly 350 must be there later: less means lost pay, more means
        // pay given twice.
        int purse = EconomyManager.Instance.CurrentMoney, pay = mission.missionInstance!.missionValue;
        BreedingManager.Instance.breedingData.capturedBreedVariant = AnimalManager.Instance.GetAnimalVariant("zebra1");

        if (way == "fall") Rider.FallCrash();
        else
        {
            // The photo is reached from the pause menu, so both ways other than the fall begin
            // with a pause.
            State.Pause();
            Frames(40);
        }
        if (way == "pause") Touch("PauseMenu/Panel/Others/Zoo");
        if (way == "photo")
        {
            State.SelfieFromPause();
            var photo = AnimalCaptureController.Instance;
            // The state alone is not enough: the timer for input must have run out too before the
            // selfie is taken.
            PlayUntil(() => photo is { currentState: CaptureState.captured, inputTimer: < 0 }, atMost: 10);
            photo.TakeSelfie();
            Frames(60);
            photo.FinishCaptureZoo();
        }
        RefuseToBeReminded();
        // The order is the same for the three ways: first the question about the partner, then the
        // pay for the mission. Only after a fall do the results follow, and home is reached from
        // there.
        PlayUntil(static () => Scene.First<EndGameBreedUI>() is { Object.Shown: true }, atMost: 20);
        Scene.First<EndGameBreedUI>()!.Close();
        PlayUntil(static () => Hud.missionRewardScreen!.continueButton.Shown, atMost: 20);
        Assert.Equal(purse + pay, EconomyManager.Instance.CurrentMoney);
        Hud.missionRewardScreen!.Continue();
        if (way == "fall")
        {
            PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
            Frames(120);
            Touch("Results/bar_bot/Button_Zoo");
        }
        RefuseToBeReminded();
        PlayUntil(static () => State.gameState == GameState.Zoo && IsUncovered, atMost: 15);
        Assert.True(farRide.IsFinish);
        Assert.False(BreedingManager.Instance.HasMatchToAskFor);
        // Two of the ways began with a pause, which must not be left behind in the zoo.
        Assert.False(TimeManager.Instance.Paused);
        NothingWentWrong();
    }

    [Fact]
    public void A_record_is_told_at_home_if_the_ride_was_left_in_the_pause()
    {
        OpenTheZoo();
        KnowMissions();
        Ride();
        // A long distance is written straight into the rider, so the ride makes a record without
        // being played that far.
        Rider.cannonDist = 1640;
        State.Pause();
        Frames(40);
        Touch("PauseMenu/Panel/Others/Zoo");
        ArriveAtHome();
        PlayUntil(static () => UIToast.IsShown, atMost: 5);
        Assert.Contains($"{State.RunMetres:N0} m", Scene.First<UIToast>()!.toast.Value);
    }

    /// <summary>While there is room for another mission, the game offers a reminder for when it comes.</summary>
    static void RefuseToBeReminded()
    {
        // The dialog gets half a second of frames to open. If none has come, there is nothing to
        // cancel and the call does nothing.
        Frames(30);
        Scene.First<OstrixDialogUI>()?.OnCancelClick();
    }

    /// <summary>
    /// Follows the chain of pens of the present airship and keeps those whose genus has at least
    /// one tamed animal and whose centre lies strictly inside the viewport, from 0 to 1 both ways.
    /// A centre at (0.5, 0.9) counts, one at (1.1, 0.5) does not, even if part of that pen can be
    /// seen.
    /// </summary>
    static List<ZooEnclosureSection> PensInView()
    {
        List<ZooEnclosureSection> seen = [];
        foreach (var pen in ZooAirshipManager.Instance.GetAirship()!.PenChain)
            if (ZooManager.Instance.Tamed(pen.genus) > 0 && Camera.Main!.ToViewport(pen.centerPosition) is { X: > 0 and < 1, Y: > 0 and < 1 }) seen.Add(pen);
        return seen;
    }
}
