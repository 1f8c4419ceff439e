/*
 * Plays the rules of the seasonal events against the game's own singletons: tokens, offers,
 * missions, greetings and the choice of the active event. A test brings up the zoo or a ride,
 * hands records to Load, acts as the player would and reads the outcome from the same managers.
 * Load destroys the old events and creates new ones, so Festival names another object afterwards,
 * and what it still knows has come through the stored state.
 */
namespace Game.Tests.Events;

public class EventTests : FestivalGame
{
    [Fact]
    public void Tokens_are_spent_to_the_last_and_never_beyond()
    {
        EnterTheZoo();
        Load(Record("Halloween2026", EventType.Halloween));
        Festival.EarnTokens(10);
        // A price above the balance is refused as a whole: with 10 in hand, 11 take nothing, and a
        // toast says why. The exact balance is accepted below and leaves 0.
        Assert.False(Festival.SpendTokens(11));
        Assert.Equal(10, Festival.tokensCollected.Value);
        Assert.Equal(Texts.Get("halloween2NotEnoughTokensPopup"), Scene.First<UIToast>()!.toast.Value);
        PlayUntil(static () => Scene.First<UIToast>() is null or { Object.Shown: false }, atMost: 5);
        Assert.True(Festival.SpendTokens(10));
        Assert.Equal(0, Festival.tokensCollected.Value);
    }

    /// <summary>A player with too few tokens is shown where he gets more.</summary>
    [Fact]
    public void A_pen_is_dressed_for_tokens()
    {
        const string lanterns = "Decoration2307";
        EnterTheZoo("late");
        AnswerGreetings();
        Load(Record("moon2026", EventType.GenericMidAutumn));
        var (ship, page) = (ZooAirshipManager.Instance.GetAirship()!, UIController.Instance.zooAnimalInfoPanel!);
        // The lanterns cost 600. With 599 the exchange takes nothing and opens the festival's own
        // window; two more make 601, and 1 is left after the purchase.
        Festival.EarnTokens(599);
        Exchange();
        Assert.Equal((599, false, true),
            (Festival.tokensCollected.Value, DecorationManager.Instance.IsDecorationUnlock(lanterns), Scene.First<FestivalExchange>()!.Object.Shown));
        WindowScreen.CloseAll();
        Frames(30);
        Festival.EarnTokens(2);
        Exchange();
        Assert.Equal((1, true), (Festival.tokensCollected.Value, DecorationManager.Instance.IsDecorationUnlock(lanterns)));
        NothingWentWrong();

        void Exchange()
        {
            ship.SelectEnclosure(ship.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(GenusName.buffalo)!));
            page.TabSwitchView(InfoViewType.Decorations);
            Frames(5);
            page.Object.All<DecorationItemUI>().Single(static item => item.GetDecorationConfigId() == lanterns).OnSelectClick();
            page.actionButtonExchange!.Get<Button>()!.Click.Invoke();
            Frames(5);
        }
    }

    /// <summary>His departure calls off all greetings. So the page used to greet him again after each ride that he began there.</summary>
    [Fact]
    public void A_festival_does_not_greet_a_player_again_who_has_set_out_from_its_page()
    {
        EnterTheZoo("late");
        KnowBadges();
        AnswerGreetings();
        Load(Record("Halloween2026", EventType.Halloween));
        var list = new UIPushOnlineData();
        list.Init("""["SpecialEventPush,PerDayOpenGameCount,0"]""");
        list.openUIPushList[0].available = true;
        ByName.Write(UIPopupManager.Instance, "uiPushOnlineData", list);
        UIPopupManager.Instance.OnGameToZooTransition();
        PlayUntil(static () => Scene.First<SpecialEventPageUI>() is { Object.Shown: true }, atMost: 10);
        Scene.First<SpecialEventPageUI>()!.Hide();
        // The ride begins after the page was shown and hidden. The entry has to lose its mark now,
        // since a mark that stays would open the page at the next return.
        GM.Instance.RideHere();
        Assert.Equal((GameState.Transitioning, false), (GM.Instance.gameState, list.openUIPushList[0].available));
    }

    /// <summary>
    /// Up to 100 the number is reported as it is. Above that each ten that has begun counts as one:
    /// 111 gives 100 + 2 = 102 and 499 gives 100 + 40 = 140. For 10,000 this would be 1,090, but
    /// the report stops at 500.
    /// </summary>
    [Theory]
    [InlineData(0, 0), InlineData(99, 99), InlineData(100, 100), InlineData(101, 101),
        InlineData(110, 101), InlineData(111, 102), InlineData(499, 140), InlineData(10_000, 500)]
    public void Many_tokens_are_reported_in_tens(int tokens, int reported) => Assert.Equal(reported, new SpecialEventBase().GetAnalyticValue(tokens));

    /// <summary>The film used to require ten finds, which no ordinary ride brought.</summary>
    [Fact]
    public void Four_finds_in_one_ride_are_worth_the_film_that_doubles_them()
    {
        BeginRun();
        OfferVideos();
        Load(Record("Halloween2026", EventType.Halloween));
        Festival.EarnTokens(3);
        Assert.Empty(Festival.GetOfferBarProposals());
        Festival.EarnTokens(1);
        Assert.Single(Festival.GetOfferBarProposals());
    }

    [Fact]
    public void Without_a_name_everybody_means_the_festival_or_the_event_on_whose_map_he_rides()
    {
        EnterTheZoo();
        Load(Pass("CommonBP202601"), Pass("CommonBP202602"), Record("Halloween2026", EventType.Halloween), Record("CNY2026", EventType.CNY));
        Events.eventConfigs.Clear();
        // The passes stand first in the records, but an empty name skips them and finds the
        // festival. An id that is pushed wins over it until it is popped.
        Assert.Equal("Halloween2026", Events.GetActiveEvent("", true)!.eventId);
        Events.PushCurrentId("CNY2026");
        Assert.Equal("CNY2026", Events.GetActiveEvent("", true)!.eventId);
        Events.PopCurrentId();
        // The flag asks for the exact id. Without it the beginning "Hallo" is enough to find
        // Halloween2026; with it nothing matches and the answer is null.
        Assert.Equal(("Halloween2026", null), (Events.GetActiveEvent("Hallo", false)?.eventId, Events.GetActiveEvent("Hallo", true)));
    }

    [Fact]
    public void Only_the_first_pass_of_a_month_is_made_even_if_it_is_closed()
    {
        EnterTheZoo();
        CheatOptions.Current.ForceCommonBP = true;
        // Both passes cover the same days, and the order of the records decides, not the number in
        // the id. A closed pass in first place thus leaves no pass at all.
        Load(Pass("CommonBP202601", open: "off"), Pass("CommonBP202602"));
        Assert.Empty(Events.events);
        Load(Pass("CommonBP202602"), Pass("CommonBP202601", open: "off"));
        Assert.Equal("CommonBP202602", Assert.Single(Events.events).eventId);
        // Without the switch this player gets the newcomer's pass in place of the month's.
        CheatOptions.Current.ForceCommonBP = false;
        Load(Pass("CommonBP202602"));
        Assert.Equal(NewPlayerBPOnlineData.Id, Assert.Single(Events.events).eventId);
    }

    /// <summary>All eight festivals at once, which no calendar would have.</summary>
    [Fact]
    public void Two_thousand_finds_leave_nothing_to_clean_up()
    {
        // The first 400 finds may still create what is kept for later and are not counted. The
        // 2,000 after them may cost 2,000 in total, an average of 1 per find.
        const int warmUp = 400, measured = 2000;
        BeginRun();
        CheatOptions.Current.IsInvincible = true;
        EventType[] all =
            [EventType.Halloween, EventType.Christmas, EventType.CNY, EventType.Easter, EventType.Anniversary,
                EventType.GenericSilverCoinBuffalo, EventType.GenericMidAutumn, EventType.Puzzle];
        Load([.. all.Select(static type => Record($"{type}2026", type, """ "WorldTheme": "Halloween/HalloweenWorldThemeConfig" """))]);
        var pumpkin = Scene.Add(Events.events[0].zoneGameobjectConfig!.AllObstacles()
            .SelectMany(static set => set.objects).OfType<ObstacleEvent>().First().Object.Copy()).Get<ObstacleEvent>()!;
        pumpkin.eventId = Events.events[0].eventId;
        long garbage = 0;
        for (int i = 0; i < warmUp + measured; i++)
        {
            long cost = Garbage(() =>
            {
                // OnSpawn makes the same find ready to be smashed once more. Loop.Frame stays
                // outside the measured part, because a frame has costs of its own.
                pumpkin.OnSpawn();
                Rider.steed!.SmashObstacle(pumpkin);
            });
            if (i >= warmUp) garbage += cost;
            Loop.Frame();
        }
        Assert.Equal(warmUp + measured, Events.events[0].tokensCollected.Value);
        Assert.InRange(garbage, 0, measured);
    }

    [Fact]
    public void A_day_begins_once()
    {
        EnterTheZoo();
        Load(Record("Halloween2026", EventType.Halloween));
        var visit = Festival.MissionCtr!.Missions.Single(static mission => mission.missionData!.type == EventMissionType.Login);
        // Taking the reward for the visit brings 10 tokens. The next Load builds a new event on
        // the same day, which must still have them and not offer the visit again.
        Festival.MissionCtr.Take(visit);
        Frames(2);
        Load(Record("Halloween2026", EventType.Halloween));
        Assert.Equal(10, Festival.tokensCollected.Value);
        Assert.False(Festival.MissionCtr!.HasMissionCanGet());
        // eventDays holds the number of the day that was last counted. One less turns today's
        // visit into yesterday's, so the next Load counts a new day and writes today's number
        // back.
        Festival.eventDays.Value--;
        Cloud.Provider.Storage.Save();
        Frames(2);
        Load(Record("Halloween2026", EventType.Halloween));
        Assert.True(Festival.MissionCtr!.HasMissionCanGet());
        Assert.Equal(EventTimer.Instance.GetCurrentLocalDays(), Festival.eventDays.Value);
    }

    /// <summary>The film that brings the day's missions once more comes only when all of them are done.</summary>
    [Fact]
    public void Who_has_raised_all_pens_is_not_asked_to_raise_one()
    {
        EnterTheZoo("late");
        string moon = Record("moon2026", EventType.GenericMidAutumn);
        Load(moon);
        Assert.Contains(Festival.MissionCtr!.Missions, IsAboutPens);
        // A level equal to the number of upgradeModifiers is the highest, so no pen can be raised
        // any more. A mission asking for it could not be done and would keep back the film.
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
            ZooManager.Instance.SetGenusUpgradeLevel(species.genusName, species.upgradeModifiers.Count);
        Load(moon);
        Assert.DoesNotContain(Festival.MissionCtr!.Missions, IsAboutPens);

        static bool IsAboutPens(EventMissionStatusData mission) => mission.missionData!.type == EventMissionType.EnclosureUpgrade;
    }

    [Fact]
    public void Whoever_has_the_hat_from_another_year_gets_badges()
    {
        EnterTheZoo();
        Load(Record("Halloween2026", EventType.Halloween));
        HatManager.Instance.hatsUnlocked[HatManager.Instance.GetHatIndexByName("pumpkin")].Value = true;
        // Three hundred things collected complete the mission whose only reward is the hat. As the
        // hat is already unlocked, taking it has to bring 20 badges instead.
        Festival.UpdateMissionData(300, save: true, "", EventMissionType.CollectProps);
        int badges = BadgeManager.Instance.Badges;
        Festival.MissionCtr!.Take(Festival.MissionCtr.Missions.Single(static mission => mission.missionData!.rewards is [{ Type: RewardType.Hat }]));
        Assert.Equal(20, BadgeManager.Instance.Badges - badges);
    }

    [Fact]
    public void Who_is_to_ride_a_buffalo_is_led_to_its_pen()
    {
        EnterTheZoo("late");
        PlayUntil(static () => ZooAirshipManager.Instance.IsAtRest, atMost: 10);
        // The zebra is made the starting animal so that the buffalo at the end can come from the
        // mission alone.
        ZooManager.Instance.SetStartingAnimal(AnimalManager.Instance.GetAnimalVariant("zebra0"), isRandom: false);
        EventMissionManager.GotoEvent(EventMissionType.RunTimes, "buffalo", ActiveWorldState.Normal);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()!.selectedEnclosure?.genus == GenusName.buffalo, atMost: 5);
        ZooAirshipManager.Instance.UIResponse_RideAdultAnimal();
        // The same call has two effects. Before the buffalo is chosen it moves the ship to its
        // pen; once it was chosen there, the call sets out on the ride.
        EventMissionManager.GotoEvent(EventMissionType.RunTimes, "buffalo", ActiveWorldState.Normal);
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        Assert.Equal(GenusName.buffalo, Rider.steed!.animalVariantMeta!.genusName);
    }

    [Fact]
    public void Missions_hear_of_each_landing_once_and_of_a_ride_in_whole_metres()
    {
        BeginRun();
        Load(Record("Easter2026", EventType.Easter));
        Deeds.Landed(Rider.steed!);
        // Metres are rounded up: 1234.2 are reported as 1235. The landing told before must still
        // count as 1 after EndRun.
        GM.Instance.finalRunDist = 1234.2f;
        GM.Instance.EndRun();
        Assert.Equal((1, 1235), (CountOf(EventMissionType.Transfer), CountOf(EventMissionType.RunDistance)));

        static int CountOf(EventMissionType type) => Festival.MissionCtr!.Missions.Single(mission => mission.missionData!.type == type).count;
    }
}
