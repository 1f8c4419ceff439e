/*
 * Covers the chain of nodes by which a player in the group opens animals, pens, worlds and boosts.
 * Most tests call Begin, which enters the zoo with the chain active at level 1, and then open
 * nodes either by paying with UnlockActiveNode or freely with DebugUnlockActiveNode. What they
 * guard above all is that the player can't get stuck: targets for pens and missions must be within
 * reach of what is open so far. Missions come from the active mission controller, and coins from
 * the economy manager.
 */
namespace Game.Tests.Progression;

/// <summary>The progression chain, for players who are in its group.</summary>
public sealed class ChainTests : FreshGame
{
    static npsManager Chain => npsManager.Instance;

    [Fact]
    public void Nothing_of_it_is_seen_while_it_is_off_and_developers_have_it_from_the_next_start_on()
    {
        EnterTheZoo();
        Assert.False(Chain.IsActive);
        Assert.Equal(0, Chain.UnlockLevel);
        // While the chain is off, missions must come from the ordinary controller.
        Assert.IsType<MissionControllerRegular>(MissionManager.Instance.GetActiveMissionController());
        UIController.Instance.ShowLevelSelect();
        Frames(3);
        Assert.Null(Scene.First<npsUIProgression>());

        // Changes nothing in the running game, as the next line checks; the chain becomes active
        // with the restart.
        Chain.Debug_OpenNps();
        Assert.False(Chain.IsActive);
        ComeBack();
        Assert.True(Chain.IsActive);
    }

    /// <summary>The group is drawn at the first start, and later records of the publisher don't change it.</summary>
    [Fact]
    public void A_new_player_of_the_right_group_plays_by_it_for_good()
    {
        OstrixGameUtils.InitUserStatus();
        PublisherLink.Publisher.Parameters.Change("Nps_Data", """{"open":"on","chance":100,"abtest_group":[{"chain":100}]}""");
        // The first pass is the first start, the second a restart one day later. The parameters
        // are set before the loop because the group is drawn in the first pass.
        foreach (int day in (int[])[0, 1])
        {
            if (day > 0) Restart(day);
            Scene.Open("GameScene", Resources.Build("Scenes/GameScene")!);
            Frames(5);
            Assert.True(Chain.IsActive);
        }
        NothingWentWrong();
    }

    [Fact]
    public void An_endangered_animal_can_be_met_each_day_though_no_trader_tells_of_it()
    {
        Begin();
        Chain.DebugUnlockActiveNode(12);
        // Gives the player the first variant of each species; a species without variants is
        // skipped.
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            if (species.animalVariantsMeta.FirstOrDefault() is { } natural) ZooManager.Instance.AddDatabaseAnimal(natural.id);
        DailyEventManager.Instance.OnTimeElapsed();
        // Without an active animal the expression is null, and Assert.True fails on null just as
        // on false.
        Assert.True(AOTDManager.Instance.Active?.ShouldBeCounted());
    }

    [Fact]
    public void A_node_is_paid_its_pens_appear_and_what_waited_for_it_is_told()
    {
        const int boosts = 8;
        Begin();
        // Turns the requirements off, so coins alone decide whether a node can be opened.
        CheatOptions.Current.checkRequirement = false;
        EconomyManager.Instance.EarnMoney(5000, "test", "", false, false);
        // The expected rest is worked out before anything is paid. Going from level 1 to level 8
        // costs nodes 1 to 7, hence boosts - 1 prices starting with node 1.
        int paid = EconomyManager.Instance.CurrentMoney - Enumerable.Range(1, boosts - 1).Sum(node => Chain.nodes[node].Price);
        var told = new List<string>();
        while (Chain.UnlockLevel < boosts)
        {
            Chain.UnlockActiveNode();
            // Opening a node can bring notices, which have to be closed before the next one is
            // paid. One that is already closing is passed over, so its term is noted once, and the
            // wait goes on until none is left and the ship can be used again.
            PlayUntil(() =>
            {
                if (Scene.Root.All<UnlockNotice>().FirstOrDefault(static n => !n.IsClosing) is { } notice)
                {
                    told.Add(notice.Object.Find("Panel/Words")!.Get<Text>()!.Term!);
                    notice.Close();
                }
                return Ship.currentState == ZooAirshipState.INTERACTABLE && !Scene.Root.All<UnlockNotice>().Any();
            }, atMost: 20);
        }
        Assert.Equal(["noticeBreeding", "noticeBoost"], told);
        Assert.Equal((paid, 5), (EconomyManager.Instance.CurrentMoney, BoostedRunManager.Instance.TicketCount));
        Assert.NotNull(Ship.breedingEnclosure);
        foreach (var genus in Chain.unlockedAnimals) Assert.NotNull(Ship.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(genus)));
        NothingWentWrong();
    }

    [Fact]
    public void After_a_ride_the_player_hears_that_a_node_can_be_paid()
    {
        Begin();
        CheatOptions.Current.checkRequirement = false;
        // The first pass has no coins and must give no offer; the second has exactly the price and
        // must give one.
        foreach (int coins in (int[])[0, Chain.Price])
        {
            // Earning the difference makes the balance exactly the wanted number. It can be
            // negative: with 200 coins in hand, the first pass earns -200.
            EconomyManager.Instance.EarnMoney(coins - EconomyManager.Instance.CurrentMoney, "test", "", false, false);
            // Offers of the pass before would otherwise be found again.
            MissionOfferBars.Instance.ClearProposals();
            MissionOfferBars.Instance.OnEndGame();
            Assert.Equal(coins > 0, MissionOfferBars.Instance.GetOfferProposals(0, 4).Exists(static offer => offer.type == OfferBarType.canUpgradeShip));
        }
    }

    static ZooAirshipBase Ship => ZooAirshipManager.Instance.GetAirship()!;

    /// <summary>By the older rules only the pens of the newest world count.</summary>
    [Theory]
    [InlineData(false), InlineData(true)]
    public void It_can_be_walked_to_its_last_node(bool byOlderRules)
    {
        Begin();
        if (byOlderRules)
        {
            new CloudInt("abNPSLegacyProgression", -1, PersistenceType.Latest).Value = 1;
            // The rule is stored first and takes effect with the restart, which is checked below
            // before any node is opened.
            ComeBack();
        }
        Assert.Equal(byOlderRules, ABTesting.NPSLegacyProgression);
        Assert.Equal(1, Chain.UnlockLevel);
        Assert.Equal(48, Chain.nodes.Length);
        // Starts at 1 because the first node is open already, so 47 steps open all 48.
        for (int node = 1; node < Chain.nodes.Length; node++)
        {
            // Adds up the highest pen levels of the animals open so far. If two genera can reach
            // 10 and 5, the target may be at most 15, because the next node must not need an
            // animal that it brings itself. By the older rules, genera outside the area of the
            // last node are left out.
            int reachable = Chain.unlockedAnimals
                .Where(genus => !byOlderRules || AnimalManager.Instance.GetWorldAnimalMeta(Chain.LastNodeArea)!.animalsMeta.Any(s => s.genusName == genus))
                .Sum(static genus => ZooManager.Instance.GetGenusMaxUpgradeLevel(genus));
            Assert.InRange(Chain.CloudUnlockRequirementEnclosureTarget.Value, 0, reachable);
            Assert.InRange(Chain.Price, 30, 300_000);
            Chain.DebugUnlockActiveNode(1);
            if (node == 10) Assert.True(ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)!.IsAreaUnlocked(Area.jungle));
        }
        // The list shows the nodes backwards: of 48, node 47 is at index 0 and node 0 at index 47.
        // Without a node the index is -1.
        Assert.Equal((0, 47, -1), (DynamicRecyclingListView.GetFocusedIndex(Chain.nodes[47]),
            DynamicRecyclingListView.GetFocusedIndex(Chain.nodes[0]), DynamicRecyclingListView.GetFocusedIndex(null)));
        Assert.True(Chain.IsAtLevelMax);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        Assert.True(ship.breedingEnclosure.Alive && ship.Object.All<ZooWorldEnclosure>(hidden: true).Any());
        // Behind the last node there is no active one, and asking for its requirements must answer
        // false instead of failing.
        Assert.Null(Chain.activeNode);
        Assert.False(Chain.UnlockRequirementsMet(false));
        NothingWentWrong();
    }

    [Fact]
    public void A_swipe_turns_the_worlds_page_by_page_and_a_closed_one_is_only_looked_at()
    {
        Begin();
        KnowBadges();
        Chain.DebugUnlockActiveNode(12);
        PlayUntil(CloseNotices, atMost: 10);
        UIController.Instance.npsShowAreaSelection();
        Frames(30);
        var pages = Scene.First<npsUIPlayScreenScroll>()!;
        // Scrolled is a share of the whole way, so times the index of the last world it gives the
        // page. With four worlds, a third of the way is page 1. A scroll that stops between two
        // pages gives a fraction and fails the comparison.
        int last = Scene.First<npsUIAreaSelection>()!.worlds.Count - 1;
        List<(float, Area)> seen = [Seen()];
        foreach (float by in (float[])[250, -250, -250])
        {
            Swipe(by);
            seen.Add(Seen());
        }
        // Page 2 is closed, so the selected world stays the jungle while it is looked at. Going
        // back to page 0, which is open, selects the savannah.
        Assert.Equal([(1, Area.jungle), (2, Area.jungle), (1, Area.jungle), (0, Area.Savannah)], seen);
        NothingWentWrong();

        (float, Area) Seen() => (MathF.Round(pages.ScrollRect.Scrolled * last, 2), WorldManager.Instance.GetSelectedWorld()!.area);

        // One of these nodes brings boosts, and the notice about them would receive the touch.
        static bool CloseNotices()
        {
            var notices = Scene.Root.All<UnlockNotice>();
            foreach (var notice in notices) if (!notice.IsClosing) notice.Close();
            return !notices.Any() && !UIPopupManager.Instance.IsGreeting && Ship.currentState == ZooAirshipState.INTERACTABLE;
        }

        void Swipe(float by)
        {
            // The finger goes the whole way in twelve equal moves, one per frame, as a jump in one
            // frame would be no drag. A positive distance moves it to the left and so brings the
            // next page. It is lifted where it ended, and the frames after that let the page
            // settle.
            const int steps = 12;
            var from = MiddleOf(pages.Object);
            for (int i = 0; i <= steps; i++)
            {
                Input.Feed(0, from - new Vector2(by * i / steps, 0), down: true);
                Frames(1);
            }
            Input.Feed(0, from - new Vector2(by, 0), down: false);
            Frames(150);
        }
    }

    /// <summary>The next node requires missions, so with such a mission it used to be out of reach for ever.</summary>
    [Fact]
    public void No_mission_asks_for_an_animal_that_only_the_next_node_brings()
    {
        Begin();
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        for (int done = 0; done < 3; done++)
        {
            missions.TrackRefreshMissions();
            // At this level exactly one mission is expected at a time.
            var slot = Assert.Single(missions.trackedMissions);
            Assert.All(slot.missionInstance!.modifiers.SelectMany(static rule => rule.animalVariantsMeta),
                static animal => Assert.True(Chain.IsAnimalUnlocked(animal.genusName), animal.id));
            slot.OnComplete();
            // Paid at once, so that the slot is free and the next refresh has to find another
            // mission.
            MissionManager.Instance.RewardMission(slot.slotIdx, resolveRewards: true);
        }
        NothingWentWrong();
    }

    /// <summary>A player who goes on riding before he opens the next node must still get missions that he can do.</summary>
    [Theory]
    [InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5), InlineData(6), InlineData(7), InlineData(8), InlineData(9), InlineData(10)]
    public void Its_first_twenty_nodes_can_be_opened_as_late_as_one_likes(int seed)
    {
        const int last = 20, missionsBeforeEachNode = 15;
        Begin();
        // The choice of missions depends on chance, so the ten seeds try ten different courses,
        // and a failing one can be repeated.
        World.Seed((ulong)seed);
        var missions = MissionManager.Instance.GetActiveMissionController()!;
        while (Chain.UnlockLevel < last)
        {
            for (int done = 0; done < missionsBeforeEachNode; done++)
            {
                EventTimer.Instance.StartEventTimer("missionTimer_REGULAR", SecondsIn.Hour);
                missions.TrackRefreshMissions();
                Assert.True(missions.TrackedMissionCount > 0, $"Node {Chain.UnlockLevel} has no mission after {done}");
                // Goes through a copy, because paying a mission may change the tracked list during
                // the loop.
                foreach (var slot in missions.trackedMissions.ToArray())
                {
                    // Slots that are empty or whose mission isn't active are left alone; only
                    // missions a player could work on have to be possible.
                    if (slot.missionInstance is not { status: MissionStatus.active } mission) continue;
                    Assert.True(Chain.IsAreaUnlocked(mission.areaReq), mission.localizedDesc);
                    Assert.All(mission.modifiers.SelectMany(static rule => rule.animalVariantsMeta),
                        animal => Assert.True(Chain.IsAnimalUnlocked(animal.genusName), $"Node {Chain.UnlockLevel}: {mission.localizedDesc}"));
                    slot.OnComplete();
                    MissionManager.Instance.RewardMission(slot.slotIdx, resolveRewards: true);
                }
            }
            // Fifteen rounds must be enough for the mission target of any of these nodes. Pens and
            // price are not looked at here, and the node is then opened for nothing.
            Assert.True(Chain.CheckRequirementsMissions(), $"Node {Chain.UnlockLevel} wants more missions");
            Chain.DebugUnlockActiveNode(1);
        }
        NothingWentWrong();
    }

    [Fact]
    public void The_bot_plays_by_it_and_opens_its_first_nodes_within_an_hour()
    {
        const int anHour = 3600, first = 5;
        Begin();
        Bot.Start(4);
        // Asks once per 60 frames, a second of play, and stops as soon as five nodes are open, so
        // the full hour is used only when the bot is slow.
        for (int second = 0; second < anHour && Chain.UnlockLevel < first; second++) Frames(60);
        // Kept for the message below, so a failure tells which missions the bot was stuck on.
        var asked = MissionManager.Instance.GetActiveMissionController()!.trackedMissions.Select(static slot => slot.missionInstance?.localizedDescToGo);
        Assert.True(Chain.UnlockLevel >= first,
            $"{HudState()}, {Chain.UnlockLevel} nodes, {EconomyManager.Instance.CurrentMoney} coins, asked for: {string.Join("; ", asked)}");
        NothingWentWrong();
    }

    [Fact]
    public void The_button_that_asks_all_the_time_whether_a_node_can_be_paid_makes_no_garbage()
    {
        Begin();
        // With both targets at 0 and exactly the price in hand the answer is yes, so the measured
        // calls go through the whole question and don't stop at an early no.
        Chain.CloudUnlockRequirementMissionTarget.Value = Chain.CloudUnlockRequirementEnclosureTarget.Value = 0;
        EconomyManager.Instance.EarnMoney(Chain.Price, "test", "", false, false);
        Assert.True(MapButton.ShouldFlash());
        // The call above has run the code once already, so first-time work isn't measured. The
        // static lambda captures nothing and adds no memory of its own.
        Assert.Equal(0, Garbage(static () =>
        {
            for (int frame = 0; frame < 100; frame++) MapButton.ShouldFlash();
        }));
    }

    /// <summary>
    /// The later assertion would be pointless in a zoo without the chain, so its being active is
    /// checked here for all callers.
    /// </summary>
    static void Begin()
    {
        EnterTheZoo("chain");
        Assert.True(Chain.IsActive);
    }
}
