/*
 * Follows the ways that lead out of the mission page: to a pen on this ship or on another, and
 * through the mule's button into the shop and back. Each test prepares ship and animals with
 * Board, starts the way, and then looks at the selected enclosure, the loaded airship or the open
 * page. A change of ship takes many frames, so those tests wait with PlayUntil and fail when the
 * time runs out.
 */
namespace Game.Tests.Missions;

public sealed class WayTests : Airship.ShipGame
{
    [Theory]
    [InlineData(DailyMissionType.EnclosureUpgrade), InlineData(DailyMissionType.StartRunWithDifferentAnimal)]
    public void What_is_done_in_the_zoo_leads_to_a_pen_where_it_can_be_done(DailyMissionType challenge)
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        // The buffalo has had nine upgrades and, two lines below, its run, so the zebra's pen is
        // the one expected for both challenges.
        for (int level = 0; level < 9; level++) Owned.UpgradeGenus(GenusName.buffalo, prepaidUpgrade: true);
        EconomyManager.Instance.EarnMoney(1_000_000, "", "");
        DailyMissionManager.Instance.AddAnimalDataForStartRun(Skin("buffalo0"));

        DailyMissionManager.Instance.GotoEvent_DailyMission(challenge, ActiveWorldState.Normal);

        Assert.Equal(Pen(GenusName.zebra), Ship.selectedEnclosure);
    }

    /// <summary>The page used to close, and nothing happened.</summary>
    [Theory]
    [InlineData(DailyMissionType.EnclosureUpgrade), InlineData(DailyMissionType.StartRunWithDifferentAnimal)]
    public void The_way_to_a_pen_leads_home_from_the_farther_ships(DailyMissionType challenge)
    {
        Board(4, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        Ships.SkipNotices();
        GM.Instance.TransitionZooToZoo(ZooAirshipType.OCEAN);
        // The way must begin on a ship that has come to rest, so being loaded is not enough here.
        PlayUntil(static () => Ships is { lastAirshipLoaded: ZooAirshipType.OCEAN, IsAtRest: true }, atMost: 20);

        DailyMissionManager.Instance.GotoEvent_DailyMission(challenge, ActiveWorldState.Normal);

        PlayUntil(static () => Ships.lastAirshipLoaded == ZooAirshipType.REGULAR && Ship.selectedEnclosure.Alive, atMost: 20);
    }

    /// <summary>There levels are earned. The way used to lead nowhere.</summary>
    [Theory, InlineData("pterodactyl0", ZooAirshipType.SPACE), InlineData("dolphin0", ZooAirshipType.OCEAN)]
    public void Whoever_can_buy_no_more_levels_is_led_to_a_pen_of_a_farther_ship(string animal, ZooAirshipType ship)
    {
        Board(24, ["buffalo0", animal], GenusName.buffalo);
        // After this the buffalo has no level left to buy, and the way has to lead to the other
        // animal, which lives on another ship.
        for (int level = 0; level < 9; level++) Owned.UpgradeGenus(GenusName.buffalo, prepaidUpgrade: true);
        Ships.SkipNotices();

        DailyMissionManager.Instance.GotoEvent_DailyMission(DailyMissionType.EnclosureUpgrade, ActiveWorldState.Normal);

        // The pattern also fails for a selection that is null or no longer alive, so reaching the
        // right ship without the right pen does not pass.
        PlayUntil(() => Ships.lastAirshipLoaded == ship && Ship.selectedEnclosure is { Alive: true } pen && pen.genus == Skin(animal).genusName, atMost: 20);
    }

    [Fact]
    public void Whoever_waits_for_no_mission_is_offered_nobody_who_ends_the_waiting()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        DailyMissionManager.Instance.ShowMainUI();
        Assert.True(IsMuleOffered());
        SubscribeManager.Instance.UnlockSubscribeById("iap_subscribe_weeklycard");
        Assert.False(IsMuleOffered());

        static bool IsMuleOffered()
        {
            // The page is refreshed before the search, so the second call sees it as it is after
            // the subscription.
            var page = DailyMissionManager.Instance.GetMainUI()!;
            page.RefreshUIMission();
            return page.missionItemParent.Find("Mule") is not null;
        }
    }

    /// <summary>After a look at the mule in the shop, the player used to find himself on the deck, and not back at his missions.</summary>
    [Fact]
    public void Whoever_went_into_the_shop_from_his_missions_is_back_at_them_when_he_closes_it()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra);
        DailyMissionManager.Instance.ShowMainUI();
        Frames(2);
        DailyMissionManager.Instance.GetMainUI()!.missionItemParent.Find("Mule/Go")!.Get<Button>()!.Click.Invoke();
        Frames(30);
        // The pattern is false both when there is no mission page and when it is just closing, so
        // either counts as gone.
        Assert.Equal((true, false), (Shop.On, DailyMissionManager.Instance.GetMainUI() is { IsClosing: false }));
        CloseTheShop();
        Assert.Equal((false, true), (Shop.On, DailyMissionManager.Instance.GetMainUI() is { IsClosing: false }));

        // The opposite case: with the missions hidden and the shop opened from elsewhere, closing
        // it must not bring them up.
        DailyMissionManager.Instance.HideMain();
        UIController.Instance.ShowShop();
        CloseTheShop();
        Assert.False(DailyMissionManager.Instance.GetMainUI() is { IsClosing: false });

        static void CloseTheShop()
        {
            Shop.Find("Close")!.Get<Button>()!.Click.Invoke();
            Frames(30);
        }
    }

    static GameObject Shop => UIController.Instance.shopUI!.Object;
}
