/*
 * Plays through the ways in which the two farther ships get upgrades: dives fill a distance that
 * pays pearls, and full sets of missions pay among the stars. Both kinds wait in
 * PendingUpgradeCount of the ship's controller. CheckForUpgrades on the ship turns them into
 * choices on a panel, and SelectUpgrade spends one and lets a pen or the ship grow. Tests put the
 * player aboard with BoardFarther, set or earn pending upgrades, and then run frames until Choices
 * is filled or the ship is at rest. Others follow the notices that lead to these ships, and what
 * stands on their decks.
 */
using System.Runtime.CompilerServices;
using Trovano;

namespace Game.Tests.Airship;

/// <summary>How the ocean ship and the space ship earn their levels, and what the player spends them on.</summary>
public sealed class EarnedLevelTests : ShipGame
{
    /// <summary>
    /// Passed to Grow before boarding, so that no closed world limits which pens are there.
    /// </summary>
    const int AllWorldsOpen = 24;

    /// <summary>
    /// Looked up anew at each use, so it also gives the current controller after a test has let the
    /// player come back to the game.
    /// </summary>
    static ZooAirshipUpgradeControllerOcean Sea => Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerOcean>(ZooAirshipType.OCEAN)!;
    static ZooAirshipUpgradeControllerSpace Stars => Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerSpace>(ZooAirshipType.SPACE)!;
    /// <summary>
    /// Gives an empty list while there is no panel, so tests can poll it from any moment on. Wait
    /// for a count above 0 before taking an entry.
    /// </summary>
    static List<ZooAirshipSpaceUI_UpgradeBarBase> Choices => Scene.First<ZooAirshipSpaceUI_UpgradePanel>()?.availableUpgradeBars ?? [];

    /// <summary>Puts the player onto this ship, with all animals of its worlds that have room there.</summary>
    static void BoardFarther(ZooAirshipType type, params string[] animals)
    {
        // The animals have to be owned before the ship is loaded. Without names the player boards
        // with what he has already, which some tests need for a second visit.
        Grow(AllWorldsOpen);
        Own(animals);
        GoAboard(type);
    }

    /// <summary>
    /// The old ship needs frames to go before the new one is loaded. The state is then set by hand,
    /// which leaves out the arrival, so a test that wants the choices must run CheckForUpgrades or
    /// EnterZoo itself.
    /// </summary>
    static void GoAboard(ZooAirshipType type)
    {
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(type, ZooTransitionReason.None);
        Ship.currentState = ZooAirshipState.INTERACTABLE;
        Eye.ResetCameraToDefaultPos();
    }

    /// <summary>
    /// Takes the first variant of each species, which is enough to own the species.
    /// </summary>
    static string[] AnimalsOf(Area area) => [.. AnimalManager.Instance.SpeciesOf(area).Select(static s => s.animalVariantsMeta[0].id)];

    /// <summary>
    /// Ends a dive without riding it: the distance is set first, because the controller settles the
    /// dive in OnGameEnd.
    /// </summary>
    static void Dive(float metres)
    {
        GM.Instance.finalRunDist = metres;
        Sea.OnGameEnd();
    }

    [Fact]
    public void A_dive_earns_one_pearl_and_keeps_the_rest()
    {
        // Reaching 500 pays nothing yet. The next dive pays one pearl and leaves 500 + 900 - 500 =
        // 900, and although that is above 800 it pays only one. The dive of 0 metres pays the
        // second and leaves 900 - 800 = 100. There is no third target, so 800 counts again and 700
        // remain.
        Sea.TargetDistances = [500, 800];
        Dive(500);
        Assert.Equal((0, 500), (Sea.PendingUpgradeCount, Sea.DistanceProgress));
        Dive(900);
        Assert.Equal((1, 900, 0), (Sea.PendingUpgradeCount, Sea.DistanceProgress, Sea.RemainingDistance));
        Dive(0);
        Assert.Equal((2, 100, 700), (Sea.PendingUpgradeCount, Sea.DistanceProgress, Sea.RemainingDistance));
    }

    [Fact]
    public void The_sign_over_the_play_button_tells_of_a_pearl_that_waits_and_never_of_0_metres()
    {
        BoardFarther(ZooAirshipType.OCEAN, AnimalsOf(Area.ocean));
        Sea.TargetDistances = [500];
        Dive(500);
        var sign = ZooOceanTutorial.Build().Get<ZooOceanTutorial>()!;
        // The sign is updated by hand after each dive, so the test does not depend on frames.
        sign.OnUpdate();
        Assert.Equal(Texts.Get("oceanPearlNextDive"), sign.distanceToGo.Value);
        // After this dive a pearl is pending, and the sign must speak of it rather than of the
        // distance to the following one.
        Dive(1000);
        sign.OnUpdate();
        Assert.Equal((1, Texts.Get("oceanPearlWaits")), (Sea.PendingUpgradeCount, sign.distanceToGo.Value));
    }

    /// <summary>
    /// The play button and the button to the shop have the same place. Another page may cover the zoo when the map opens for the first time.
    /// </summary>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void The_first_look_at_the_map_offers_each_world_either_to_ride_in_or_to_buy(bool isCovered)
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.UnlockMap, ignoreSales: true);
        UIController.Instance.HideShop();
        // In the covered case the map opens while the zoo page is off, and the page returns only
        // afterwards. The buttons have to be right in both cases.
        UIController.Instance.zoo!.Object.On = !isCovered;
        UIController.Instance.ShowLevelSelect();
        UIController.Instance.zoo.Object.On = true;
        Frames(2);
        var map = Airships.ActiveUpgradeMap!;
        // For each play button, the shop button of the same area must be on exactly when the play
        // button is off. Hidden buttons are searched too, and Single fails if an area has none or
        // more than one.
        Assert.Equal(map.playButtons.Select(static play => (play.areaToPlay, !play.Object.On)),
            map.playButtons
                .Select(play => (play.areaToPlay, map.Object.All<UnlockMapBtn>(hidden: true).Single(locked => locked.area == play.areaToPlay).Object.On)));
    }

    [Fact]
    public void A_world_that_was_bought_among_the_stars_gets_all_its_pens_at_once()
    {
        // At this level the world is still closed, so the species below have no pens when the
        // player comes aboard.
        Grow(1);
        GoAboard(ZooAirshipType.SPACE);
        var species = Stars.GetUpgradeAtAreaLevel(Area.olympus, 0)!.GetIncludedAnimalMeta();
        Assert.All(species, static one => Assert.Null(Ship.GetEnclosureForAnimalMeta(one)));
        // The order is that of a real purchase: the world is paid, then the controller is told
        // which area to open, and then the world is selected. The pens are built while the ship is
        // busy, so the test waits until it can be touched again.
        UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(Area.olympus);
        Stars.AreaToUnlock(Area.olympus);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.SPACE, WorldManager.Instance.GetWorldMetaByArea(Area.olympus));
        PlayUntil(static () => Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 40);
        Assert.All(species, static one => Assert.NotNull(Ship.GetEnclosureForAnimalMeta(one)));
    }

    /// <summary>The last mission was saved as paid half a second before the level, and nobody made up for it.</summary>
    [Fact]
    public void A_full_set_of_missions_earns_a_level_also_if_the_game_ends_with_the_last_one()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.OnAreaChanged();
        foreach (var slot in missions.trackedMissions) slot.OnComplete();
        var last = missions.trackedMissions[^1];
        // Read after the missions are complete but before the screen pays them, so the difference
        // below is what the payment brings.
        int earned = Stars.PendingUpgradeCount;
        var screen = UIController.Instance.missionRewardScreen!;
        screen.Object.On = true;
        UIController.Instance.Run(screen.ShowMissions());
        // Stops as soon as the last mission counts as complete, while the screen is still busy.
        // Coming back at that moment must still find the level, and find it once.
        PlayUntil(() => last.IsComplete, atMost: 5);
        ComeBack(daysLater: 0);
        Assert.Equal(earned + 1, Stars.PendingUpgradeCount);
    }

    [Fact]
    public void A_full_set_of_missions_earns_a_level_however_quickly_the_player_goes_on()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        missions.OnAreaChanged();
        Assert.Equal(3, missions.TrackedMissionCount);
        foreach (var slot in missions.trackedMissions) slot.OnComplete();
        int earned = Stars.PendingUpgradeCount;
        var screen = UIController.Instance.missionRewardScreen!;
        screen.Object.On = true;
        UIController.Instance.Run(screen.ShowMissions());
        // The player goes on while ShowMissions has only just begun. The rest has to be made up
        // for: one level, not none or two, and three new missions.
        screen.Continue();
        PlayUntil(() => !screen.Object.On, atMost: 5);
        Assert.Equal((earned + 1, 3), (Stars.PendingUpgradeCount, missions.TrackedMissionCount));

        // The next set of missions has begun, and it can't be made longer by films or waiting.
        missions.trackedMissions[0].OnComplete();
        // One mission of the new set is paid, so a set is under way, and in this state the view
        // has to stay hidden.
        MissionManager.Instance.RewardMission(missions.trackedMissions[0].slotIdx, resolveRewards: true);
        Assert.Equal(UIMissionViewNextPage.ViewState.HIDDEN, UIMissionViewNextPage.StateFor(UIMissionView.MissionViewLocations.gameEndView));
    }

    [Fact]
    public void Three_pearls_improve_three_tanks_and_the_ship_grows()
    {
        BoardFarther(ZooAirshipType.OCEAN, AnimalsOf(Area.ocean));
        Sea.PendingUpgradeCount = 3;
        int pens = Owned.GetTotalUpgradeCount(Area.ocean);
        var ship = (ZooAirshipFarther)Ship;
        // The check runs as a routine of the ship and asks for one choice after another, so the
        // loop below has to answer three times.
        ship.Run(ship.CheckForUpgrades(Sea));
        for (int i = 0; i < 3; i++)
        {
            PlayUntil(static () => Choices.Count > 0, atMost: 10);
            // The bars must offer three different animals. The cast also fails if a bar offers
            // something other than a pen.
            Assert.Equal(3, Choices.Cast<ZooAirshipSpaceUI_UpgradeBarEnclosures>().Select(static bar => bar.AnimalToUpgrade).Distinct().Count());
            // Takes the first, second and third bar in turn, so that each place on the panel is
            // tried.
            Choices[i].SelectUpgrade();
            Wait(0.2f);
            // Nothing is lost if the player closes the game at this moment.
            Assert.Equal((2 - i, pens + i + 1), (Sea.PendingUpgradeCount, Owned.GetTotalUpgradeCount(Area.ocean)));
        }
        // The seahorse has no pen until the ship has grown, so its pen shows that the growth has
        // reached the deck.
        PlayUntil(
            static () => Ship.GetEnclosureForAnimalMeta(Species(GenusName.seahorse)) is not null && Ship.currentState == ZooAirshipState.INTERACTABLE,
            atMost: 20);
        Assert.Equal((0, 3, pens + 3, 1),
            (Sea.PendingUpgradeCount, Sea.TotalUpgradeCount, Owned.GetTotalUpgradeCount(Area.ocean), Sea.GetAreaUpgradeLevel(Area.ocean)));
        NothingWentWrong();
    }

    /// <summary>Whoever closed it found no way back to it until he came home from his next ride.</summary>
    [Theory]
    [InlineData(ZooAirshipType.OCEAN, Area.ocean)]
    [InlineData(ZooAirshipType.SPACE, Area.jurassic)]
    public void A_choice_stays_until_the_player_has_chosen_whatever_key_he_presses(ZooAirshipType type, Area area)
    {
        BoardFarther(type, AnimalsOf(area));
        // Both ships' controllers can be had as this type, so one test serves pearls and missions.
        Airships.GetUpgradeControllerTyped<ZooAirshipUpgradeControllerMission>(type)!.PendingUpgradeCount = 1;
        Eye.EnterZoo();
        PlayUntil(static () => Choices.Count > 0, atMost: 10);
        Wait(1);
        // The key is held for one whole frame and then let go, so that the press is seen by the
        // game.
        Input.Feed(Key.Escape, true);
        Loop.Frame();
        Input.Feed(Key.Escape, false);
        Wait(1);
        Assert.NotEmpty(Choices);
        Choices[0].SelectUpgrade();
        PlayUntil(static () => Ships.IsAtRest, atMost: 10);
        NothingWentWrong();
    }

    /// <summary>The choice of a pen used to move on to the next ship, where it did nothing.</summary>
    [Fact]
    public void A_choice_stays_on_its_ship_and_waits_for_the_next_visit()
    {
        BoardFarther(ZooAirshipType.OCEAN, AnimalsOf(Area.ocean));
        Sea.PendingUpgradeCount = 1;
        Eye.EnterZoo();
        PlayUntil(static () => Choices.Count > 0, atMost: 10);
        // An open choice keeps the ship from being at rest, and the change of ship below has to
        // work all the same.
        Assert.False(Ships.IsAtRest);
        // Only a weak reference is kept, since a strong one in this method would itself keep the
        // ship alive.
        var left = ShipOnScreen();
        GM.Instance.TransitionZooToZoo(ZooAirshipType.REGULAR);
        PlayUntil(static () => Ships.lastAirshipLoaded == ZooAirshipType.REGULAR && Ships.IsAtRest, atMost: 15);
        Assert.Empty(Choices);
        Assert.False(Scene.First<ZooAirshipSpaceUI_UpgradePanel>() is { Object.Shown: true });
        // Leaving without a choice must not spend the pearl.
        Assert.Equal(1, Sea.PendingUpgradeCount);
        // Nothing may still wait for the choice, because that would keep the ship in memory.
        Frames(600);
        GC.Collect();
        Assert.False(left.IsAlive);
        NothingWentWrong();
    }

    /// <summary>
    /// Must not be inlined. Otherwise the strong reference to the ship could stay in the caller's
    /// frame, and the collection there would not free it.
    /// </summary>
    [MethodImpl(MethodImplOptions.NoInlining)]
    static WeakReference ShipOnScreen() => new(Ship);

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    public void The_generator_at_the_stern_tells_what_it_has_made_while_the_pens_are_counted(int width, int height)
    {
        // The sequence is started by hand in the cruise state, in portrait and in landscape, and
        // the generator has to have shown its text before the time is up.
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        Screen.Resize(width, height);
        Wait(1);
        Ship.currentState = ZooAirshipState.CRUISE;
        Ship.Run(Ship.CruiseSequence_EnclosureTicketValues());
        PlayUntil(static () => ((ZooAirshipFarther)Ship).energyGenerator!.HasShown, atMost: 12);
    }

    [Fact]
    public void With_nothing_to_improve_the_arrival_ends_and_the_pearl_is_kept()
    {
        // With the clownfish as the only animal and at its highest level there is no pen to offer,
        // so the arrival must end by itself.
        BoardFarther(ZooAirshipType.OCEAN, "clownfish0");
        while (!Owned.IsGenusMaxLevel(Species(GenusName.clownfish))) Owned.UpgradeGenus(GenusName.clownfish, true);
        Sea.PendingUpgradeCount = 1;
        Arrive();
        Assert.Equal(1, Sea.PendingUpgradeCount);
        // The player may leave the choice for a long time, and is still told about his visitors.
        MissionOfferBars.Instance.OnEndGame();
        Assert.Contains(MissionOfferBars.Instance.GetOfferProposals(0, 9), static offer => offer.type == OfferBarType.readyForNextCruise);

        // All species of the first level are complete, so only the ship can grow. That takes pearls, which are earned with a tank.
        Own(AnimalsOf(Area.ocean));
        foreach (var species in WorldManager.Instance.GetWorldMetaByArea(Area.ocean)!.worldAnimalMeta!.animalsMeta)
            while (!Owned.IsGenusMaxLevel(species)) Owned.UpgradeGenus(species.genusName, true);
        // The ship could still grow, yet the single pearl does not open a choice. The arrival ends
        // again and the pearl stays.
        Assert.True(Sea.IsUpgradePossible(Area.ocean));
        Arrive();
        Assert.Equal(1, Sea.PendingUpgradeCount);

        // The flag is set only after CheckForUpgrades has run to its end. If the check waited for
        // a choice that nobody makes, the flag would still be false when the time is up.
        static void Arrive()
        {
            bool ended = false;
            Ship.Run(Go());
            PlayUntil(() => ended, atMost: 3);

            IEnumerator<Wait> Go()
            {
                yield return Waits.All(((ZooAirshipFarther)Ship).CheckForUpgrades(Sea));
                ended = true;
            }
        }
    }

    /// <summary>The player chooses two pens, then the world grows, and then he chooses three pens before it grows again.</summary>
    [Fact]
    public void Every_fourth_set_of_missions_lets_the_world_grow()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        // Set here so that the pattern does not depend on the game's own setting. The world's
        // turns are the third and the seventh choice, which are four apart.
        Stars.shipUpgradeFrequency = 4;
        var choices = new List<char>();
        for (int i = 0; i < 7; i++)
        {
            Stars.OnMissionSetComplete();
            // The ship is asked for again in each round, after the growth of the round before.
            var ship = (ZooAirshipFarther)Ship;
            ship.Run(ship.CheckForUpgrades(Stars));
            PlayUntil(static () => Choices.Count > 0, atMost: 10);
            choices.Add(Choices[0] is ZooAirshipSpaceUI_UpgradeBarShip ? 'W' : 'P');
            Choices[0].SelectUpgrade();
            // Gives the choice time to take effect. Without this the state could still be that
            // from before the growth, and the next line would end at once.
            Wait(0.3f);
            PlayUntil(static () => Ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 20);
        }
        Assert.Equal("PPWPPPW", string.Concat(choices));
        Assert.Equal((0, 7, 2), (Stars.PendingUpgradeCount, Stars.TotalUpgradeCount, Stars.GetAreaUpgradeLevel(Area.jurassic)));
        NothingWentWrong();
    }

    [Fact]
    public void Three_paid_missions_earn_one_improvement_and_the_next_three_stand_there()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        // The second visit must find the missions of the first and add none.
        BoardFarther(ZooAirshipType.SPACE);
        var missions = MissionManager.Instance.GetMissionController(ZooAirshipType.SPACE)!;
        // Copied into an array now, because the slots get other missions as soon as the set is
        // paid.
        var first = missions.trackedMissions.Select(static slot => slot.missionInstance).ToArray();
        // OfType leaves out empty slots, so the 3 counts real missions.
        Assert.Equal(3, first.OfType<Mission>().Count());
        foreach (var slot in missions.trackedMissions) slot.OnComplete();
        Assert.True(Stars.IsUpgradeAvailable());
        Assert.Equal(1, Stars.PendingUpgradeCount);
        Assert.Equal(3, missions.GetTrackedMissionCountForArea(Area.jurassic));
        // None of the paid missions may return in the next set.
        Assert.Empty(first.Intersect(missions.trackedMissions.Select(static slot => slot.missionInstance)));

        // A mission whose row was removed from the table does not count as one that can still be done.
        OstrixPrefs.SetInt(missions.GetCloudKey(0) + "ID", 1);
        missions.LoadTrackedMissions();
        Assert.Equal((2, 2), (missions.TrackedMissionCount, missions.GetTrackedMissionCountForArea(Area.jurassic)));
    }

    /// <summary>After 75 paid missions there used to be none left, and the ship could not grow any more.</summary>
    [Theory]
    [InlineData(Area.jurassic), InlineData(Area.olympus), InlineData(Area.insect), InlineData(Area.greatwall)]
    public void The_stars_never_run_out_of_missions(Area area)
    {
        // One animal is enough here, since only the supply of missions is tested.
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(area)[..1]);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.SPACE, WorldManager.Instance.GetWorldMetaByArea(area));
        var missions = MissionManager.Instance.GetMissionController(ZooAirshipType.SPACE)!;
        missions.OnAreaChanged();
        foreach (int paid in (ReadOnlySpan<int>)[0, 30, 75, 105, 150])
        {
            // The number of paid missions is set directly, so 150 of them need not be played.
            missions.missionCount.Value = paid;
            foreach (var slot in missions.trackedMissions) slot.OnComplete();
            missions.RewardCompletedMissions();
            // The count stands on both sides only so that a failure tells at which one the
            // missions ran out.
            Assert.Equal((paid, 3), (paid, missions.TrackedMissionCount));
        }
    }

    /// <summary>
    /// The result is counted from the next improvement. After 9 the strip begins at 9 - 3 = 6 and
    /// shows 6 to 12. After 2 it can't begin before 0, hence -2. After 38 and after 40 it stops at
    /// the end: 38 - 5 and 40 - 7 are both 33, so it shows 33 to 39.
    /// </summary>
    [Theory]
    [InlineData(0, 40, 0)]
    [InlineData(2, 40, -2)]
    [InlineData(9, 40, -3)]
    [InlineData(38, 40, -5)]
    [InlineData(40, 40, -7)]
    public void The_strip_shows_seven_improvements_around_the_next(int made, int most, int first) =>
        Assert.Equal(first, SpaceMissionProgressUI.FirstPosition(made, most));

    [Fact]
    public void Whoever_says_go_to_the_whale_is_taken_there_when_he_has_heard_of_the_nest()
    {
        Regular.UnlockedAreaIdx.Value = 1;
        Regular.UpdateAreaLevel(1, 3);
        Ships.Run(Ships.OnZooUpgrade());
        // Two notices come one after the other. The wish to go is given at the first, but the ship
        // must stay the regular one until the second has been read as well.
        for (int told = 0; told < 2; told++)
        {
            Frames(40);
            var notice = Scene.Root.All<UnlockNotice>().Single();
            Assert.Equal(ZooAirshipType.REGULAR, Ships.lastAirshipLoaded);
            // The button is found by its text key and touched at its place on the screen, so a
            // notice that is covered would be noticed.
            Tap(MiddleOf(notice.Object.All<Button>()
                .Single(static button => button.Object.All<Text>().Any(static text => text.Term is "noticeGo" or "ok")).Object));
            PlayUntil(() => !notice.Alive, atMost: 2);
        }
        PlayUntil(() => Ships.lastAirshipLoaded == ZooAirshipType.OCEAN, atMost: 15);
    }

    /// <summary>The level that brings the space ship also pays badges, and the player is told about them on his way.</summary>
    [Fact]
    public void Whoever_says_go_to_the_stars_is_taken_there_at_once()
    {
        Regular.UnlockedAreaIdx.Value = 2;
        Regular.UpdateAreaLevel(1, 4);
        Regular.UpdateAreaLevel(2, 2);
        BadgeManager.Instance.RewardByMapUnlock(Area.jungle, 2);
        // Makes sure that badges are waiting, since otherwise nothing would stand between the
        // player and the stars.
        Assert.True(BadgeManager.Instance.MapUpdateRewardBadge > 0);
        Ships.Run(Ships.OnZooUpgrade());
        for (int step = 0; step < 20 && Ships.lastAirshipLoaded == ZooAirshipType.REGULAR; step++)
        {
            Frames(40);
            // A notice that is closing already does not count, or the test would touch a button
            // that is on its way out.
            bool isOfTheStars = Scene.First<UnlockNotice>() is { IsClosing: false } notice
                && notice.Object.All<Text>().Any(static text => text.Term == "noticeSpace");
            // Whatever else comes up is closed, and the loop ends as soon as another ship is
            // loaded. Twenty steps are the limit, so a notice that keeps returning fails the test
            // instead of hanging it.
            if (!isOfTheStars) CloseOne();
            else
                Tap(MiddleOf(Scene.First<UnlockNotice>()!.Object.All<Button>()
                    .Single(static button => button.Object.All<Text>().Any(static text => text.Term == "noticeGo")).Object));
        }
        Assert.Equal(ZooAirshipType.SPACE, Ships.lastAirshipLoaded);
    }

    [Fact]
    public void At_the_fourth_level_ship_and_nest_are_announced_one_after_the_other_and_only_once()
    {
        Regular.UnlockedAreaIdx.Value = 1;
        Regular.UpdateAreaLevel(1, 3);
        Ships.Run(Ships.OnZooUpgrade());
        foreach (string news in (string[])["noticeOcean", "noticeBreeding"])
        {
            Frames(3);
            // Single fails if both notices are up at once, and the text key then fixes their
            // order: first the ship, then the nest.
            var notice = Scene.Root.All<UnlockNotice>().Single();
            Assert.Contains(notice.Object.All<Text>(), text => text.Term == news);
            notice.Close();
            PlayUntil(() => !notice.Alive, atMost: 2);
        }
        // The same levels are reported a second time and must bring no further notice.
        Ships.Run(Ships.OnZooUpgrade());
        Frames(5);
        Assert.Empty(Scene.Root.All<UnlockNotice>());
        Assert.Equal(EnergyManager.Instance.cannisterMaximum / 2, EnergyManager.Instance.Cannisters);
        Assert.NotNull(Ship.ConstructBreedingEnclosure());
        NothingWentWrong();
    }

    /// <summary>
    /// The ship is boarded twice without any animal. The first visit brings the fish, and the
    /// second must not bring another.
    /// </summary>
    [Fact]
    public void The_clownfish_is_given_once_and_ridden_first()
    {
        BoardFarther(ZooAirshipType.OCEAN);
        BoardFarther(ZooAirshipType.OCEAN);
        Assert.Equal((1, "clownfish0"), (Owned.GetGenusAnimalCount(GenusName.clownfish), Owned.GetStartingAnimal()!.id));
        Assert.IsType<ZooAirshipOcean>(Ship);
    }

    /// <summary>This way all pens grow at about the same speed.</summary>
    [Fact]
    public void A_grown_pen_is_offered_less_often()
    {
        Own("clownfish0");
        // The weight is multiplied by 0.4 at each level: 1, 0.4, 0.4 * 0.4 = 0.16. The levels must
        // rise in this list, because the fish is only ever upgraded.
        foreach (var (level, weight) in ((int, float)[])[(0, 1), (1, 0.4f), (2, 0.16f)])
        {
            while (Owned.GetGenusUpgradeLevel(GenusName.clownfish) < level) Owned.UpgradeGenus(GenusName.clownfish, true);
            Assert.Equal(weight, ZooAirshipSpaceUI_UpgradePanel.Weight(Species(GenusName.clownfish)), 0.001f);
        }
    }

    [Fact]
    public void The_generator_among_the_stars_leads_to_more_energy()
    {
        BoardFarther(ZooAirshipType.SPACE, AnimalsOf(Area.jurassic));
        Ship.airshipBack!.Find("zoo_generator")!.Get<ObjectButton>()!.InvokeOnClicked();
        Frames(5);
        Assert.True(UIController.Instance.shopUI!.ContentOf(ShopUI.PageTarget.Energy)!.Shown);
        NothingWentWrong();
    }

    [Fact]
    public void Fish_swim_two_to_four_above_the_floor_and_throw_their_shadow_on_it()
    {
        BoardFarther(ZooAirshipType.OCEAN, AnimalsOf(Area.ocean));
        // The fish come some time after the pen, so without this wait the loop below could pass
        // with no fish to look at.
        PlayUntil(static () => Pen(GenusName.clownfish).animalList.Count > 0, atMost: 20);
        // Ten looks, one second apart, follow the fish as they move. The height is measured from
        // the pen, not from the world's zero.
        for (int second = 0; second < 10; second++)
        {
            Wait(1);
            foreach (var fish in Pen(GenusName.clownfish).animalList)
            {
                Assert.InRange(fish.Position.Y - Pen(GenusName.clownfish).Position.Y, 2, 4);
                Assert.Contains(fish.Object.All<MeshRenderer>(), static mesh => mesh.CastsShadow);
            }
        }
    }

    /// <summary>
    /// The share is 7 * 10 / 20 = 3.5, and it is rounded down, so a look appears only when it is
    /// fully earned.
    /// </summary>
    [Fact]
    public void A_ship_looks_as_grown_as_its_share_of_all_levels() => Assert.Equal(3, ZooAirshipFarther.VisualLevel(7, looks: 10, levels: 20));
}
