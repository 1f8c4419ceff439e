/*
 * Checks the map on which the ship is upgraded: buying a level, the flight to the next world, what
 * a level asks for, and where the player is led if something is missing. Most tests grow the ship
 * to a level, set the purse, open the map through OpenMap and press or tap as a player would. They
 * then let frames run, since purchase, animation and download go on over time, and compare the map
 * with the ship and the coins. Level 5 is the first of the jungle, so tests about a new world
 * start at 4.
 */
using Game.Tests.Airship;

namespace Game.Tests.Zoo;

public sealed class UpgradeMapTests : ShipGame
{
    static ZooAirshipUpgradeMapRegular OpenMap()
    {
        UIController.Instance.ShowLevelSelect();
        // The map is only asked for after two frames, once the screen has had time to open.
        Frames(2);
        return Airships.GetActiveUpgradeMapTyped<ZooAirshipUpgradeMapRegular>()!;
    }

    [Fact]
    public void Buying_the_first_level_of_the_next_world_flies_there()
    {
        Grow(4);
        // Zero does not make the level free: the coins must still fall below.
        Regular.CurrentWorld!.progressCostMultiplier = 0;
        EconomyManager.Instance.EarnMoney(10_000, "test", "");
        var map = OpenMap();
        Assert.Equal(map.mapNodes[4].Rect.AnchoredPosition, map.mapShip.AnchoredPosition);
        Assert.Equal(0, map.scrollRect.VerticalPosition, 0.001f);
        int coins = EconomyManager.Instance.CurrentMoney;
        // A state other than Normal is set first, so that the check further down proves that the
        // purchase resets it.
        GM.Instance.activeWorldState = ActiveWorldState.Special_Boss;

        map.UIResponse_UpgradeAirship();
        Frames(150);

        Assert.Equal(5, Regular.GetAirshipUpgradeLevel());
        Assert.True(EconomyManager.Instance.CurrentMoney < coins);
        Assert.Equal((Area.jungle, ActiveWorldState.Normal), (WorldManager.Instance.GetSelectedWorld()?.area, GM.Instance.activeWorldState));
        Assert.Equal(map.mapNodes[5].Rect.AnchoredPosition, map.mapShip.AnchoredPosition);
        Assert.Equal(map.mapNodes[6].Rect.AnchoredPosition, map.mapNodeLock!.AnchoredPosition);
        // After 150 frames the map is still open and has moved on: the ship is at node 5, the lock
        // at node 6, and the view has scrolled up from 0.
        Assert.Equal(0.25f, map.scrollRect.VerticalPosition, 0.001f);

        Frames(900);
        // The map closes by itself when the growth is over, and only then are the new pen and the
        // state of the ship checked.
        Assert.Null(Airships.ActiveUpgradeMap);
        Assert.NotNull(ZooAirshipManager.Instance.GetAirship()!.GetEnclosureForAnimalMeta(Species(GenusName.boar)));
        Assert.Equal(ZooAirshipState.INTERACTABLE, ZooAirshipManager.Instance.GetAirship()!.currentState);
    }

    [Fact]
    public void Whoever_leaves_while_the_ship_grows_finds_an_ordinary_map_later()
    {
        Grow(4);
        Regular.CurrentWorld!.progressCostMultiplier = 0;
        EconomyManager.Instance.EarnMoney(10_000, "test", "");
        OpenMap().UIResponse_UpgradeAirship();
        var picture = UIController.Instance.zoo!.mapScreenGroup!;
        // Waits until the map has faded out, the moment at which leaving could keep it invisible.
        // Opened again, it must be opaque and usable, with the upgrade bar off.
        PlayUntil(() => picture.Alpha == 0, atMost: 10);

        UIController.Instance.HideLevelSelect();
        Frames(30);
        Assert.Equal(ZooAirshipState.INTERACTABLE, ZooAirshipManager.Instance.GetAirship()!.currentState);
        OpenMap();
        Assert.Equal((1, true), (picture.Alpha, picture.Interactable));
        Assert.False(UIController.Instance.zoo!.upgradeBar!.On);
    }

    /// <summary>Visitors come with every pack of coins, and leave while the player is already spending them.</summary>
    [Fact]
    public void Guests_who_leave_do_not_keep_the_ship_from_growing()
    {
        Grow(4);
        Regular.CurrentWorld!.progressCostMultiplier = 0;
        EconomyManager.Instance.EarnMoney(10_000, "test", "");
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        // The visit must start from a ship at rest, and the purchase must wait until the ship is
        // at rest again with the guests aboard.
        PlayUntil(() => ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 10);
        ship.StartCruiseIAP(8, TourType.IAPSmall, saleCruise: false);
        PlayUntil(() => ship.currentState == ZooAirshipState.INTERACTABLE, atMost: 15);
        // This wait sets when the purchase meets the leaving guests. If visits get longer or
        // shorter, it has to change with them.
        Frames(420);
        OpenMap().UIResponse_UpgradeAirship();
        Frames(1_000);
        Assert.NotNull(ship.GetEnclosureForAnimalMeta(Species(GenusName.boar)));
        Assert.Equal(ZooAirshipState.INTERACTABLE, ship.currentState);
    }

    [Fact]
    public void Without_coins_the_player_is_led_to_the_shop_and_nothing_grows()
    {
        Grow(1);
        EconomyManager.Instance.ClearMoney();
        var map = OpenMap();
        map.UIResponse_UpgradeAirship();
        Frames(200);
        // The press changes neither level nor coins, and the map stays open beneath the prompt.
        Assert.Equal((1, 0), (Regular.GetAirshipUpgradeLevel(), EconomyManager.Instance.CurrentMoney));
        Assert.NotNull(Airships.ActiveUpgradeMap);
        Assert.Equal("ShopPrompt", UIController.Instance.uiAnim!.State(1).Name);
    }

    /// <summary>A hidden requirement would leave a button that does nothing, without a reason.</summary>
    [Fact]
    public void All_that_a_level_asks_for_is_told()
    {
        Grow(3);
        Assert.Equal(3, Regular.GetNextUpgrade()!.requirements.Length);
        var map = OpenMap();
        Assert.Equal(3, map.requirementViewer.Object.All<Text>().Count());
        // The backing must also grow beyond its regular size, so that the three lines have room.
        Assert.True(map.upgradeInfoBacking.Height > map.barSizeRegular);
    }

    /// <summary>The button used to stay green for players who could not pay, and did nothing.</summary>
    [Fact]
    public void A_level_that_cannot_be_had_is_grey_and_points_at_what_it_still_asks_for()
    {
        Grow(4);
        var next = Regular.GetNextUpgrade()!;
        var asked = next.requirements;
        // Without requirements only the coins decide, so the change from grey to green can come
        // from nothing else.
        next.requirements = [];
        EconomyManager.Instance.ClearMoney();
        var map = OpenMap();
        Assert.Equal(Hue.Grey, map.upgradeButton.Get<ButtonLook>()!.Hue);
        EconomyManager.Instance.EarnMoney(10_000, "test", "");
        Frames(2);
        Assert.Equal(Hue.Green, map.upgradeButton.Get<ButtonLook>()!.Hue);

        // The requirements return while the purse is full, so now they alone must turn the button
        // grey. The map is closed and opened again to make it read them anew.
        next.requirements = asked;
        UIController.Instance.HideLevelSelect();
        Frames(60);
        map = OpenMap();
        Frames(60);
        Assert.Equal((Hue.Grey, false), (map.upgradeButton.Get<ButtonLook>()!.Hue, map.upgradeButton.Interactable));
        // The button can't be pressed, yet a tap on it must have an effect: something in the list
        // of requirements tilts.
        Tap(MiddleOf(map.upgradeButton.Object));
        Assert.Contains(map.requirementViewer.Object.All<Shake>(), static need => need.Object.LocalEuler.Z != 0);
    }

    [Fact]
    public void Whoever_touches_what_is_missing_is_led_to_where_it_is_done()
    {
        // The numbers given to Touch are places in the list of requirements: the first leads to a
        // pen, the second to the missions, the third to the rides. A new order in the level's data
        // would break this test.
        Board(2, ["buffalo0", "zebra0"], GenusName.buffalo, GenusName.zebra, GenusName.buffalo);
        Touch(0);
        PlayUntil(static () => Ship.selectedEnclosure.Alive, atMost: 5);
        Assert.Equal((GenusName.zebra, false), (Ship.selectedEnclosure!.genus, Airships.IsMapOpen));
        Frames(150);

        Grow(3);
        // The first touch left a pen selected, which is undone before the next one.
        Ship.DeselectAll();
        Touch(1);
        PlayUntil(UIController.Instance.MissionsShowing, atMost: 5);
        UIController.Instance.HideMissions();
        Frames(60);

        // Animals are caught on rides, which begin on the map.
        var map = Touch(2);
        Frames(5);
        Assert.True(Airships.IsMapOpen);
        // A turned play button shows that it is being pointed out. Here the map stays open, unlike
        // after the touch that led to the pen.
        Assert.NotEqual(0, map.playButtons[0].Object.LocalEuler.Z);
        NothingWentWrong();

        // Opens the map anew, as the earlier touches lead away from it, and gives it time to
        // settle before the tap.
        static ZooAirshipUpgradeMapRegular Touch(int need)
        {
            var map = OpenMap();
            Frames(60);
            Tap(MiddleOf(map.requirementViewer.Object.Child(need)));
            return map;
        }
    }

    /// <summary>Pulling the plug is no way round the races.</summary>
    [Theory]
    [InlineData(true), InlineData(false)]
    public void Races_are_asked_for_and_found_with_a_network_and_without(bool online)
    {
        Grow(20);
        Application.NetworkReachable = online;
        var map = OpenMap();
        Frames(60);
        Assert.False(Regular.CheckUpgradeRequirements(Regular.GetNextUpgrade()!));
        // The line is found by its exact words, and Single fails if none or several are shown, so
        // a change of wording has to be made here too.
        Tap(MiddleOf(map.requirementViewer.Object.All<Text>().Single(static text => text.Object.Shown && text.Value == "Ride 3 races").Object));
        PlayUntil(static () => Scene.First<PVPRuleDescUI>() is not null, atMost: 5);
        NothingWentWrong();
    }

    [Fact]
    public void Its_button_flashes_once_the_next_level_can_be_paid()
    {
        Regular.UnlockWorld();
        Own("buffalo0", "zebra0");
        // Both pens are raised first, and the purse is emptied after that, so that only coins are
        // missing when the first check runs.
        Owned.UpgradeGenus(GenusName.buffalo, false);
        Owned.UpgradeGenus(GenusName.zebra, false);
        EconomyManager.Instance.ClearMoney();
        var picture = Scene.First<MapButton>()!.Object.Find("Icon")!.Get<Image>()!;
        Assert.False(Flashes());
        EconomyManager.Instance.EarnMoney(Owned.GetAverageTourValue() * 2, "cruise", "");
        Assert.True(Flashes());

        // Looks at the icon after each of 120 frames, because a flash is short. A red value above
        // 1 counts as one; False is only returned after the whole wait.
        bool Flashes()
        {
            for (int i = 0; i < 120; i++)
            {
                Frames(1);
                if (picture.Colour.R > 1) return true;
            }
            return false;
        }
    }

    /// <summary>
    /// The rows are the three ends of a download: it succeeds and is paid once, it breaks and costs
    /// nothing, or the world opens by other means meanwhile and the waiting purchase must not
    /// charge for it.
    /// </summary>
    [Theory]
    [InlineData(AssetBundleStatus.Loaded, false, 5, 1)]
    [InlineData(AssetBundleStatus.Broken, false, 4, 0)]
    [InlineData(AssetBundleStatus.Loaded, true, 5, 0)]
    public void A_world_that_downloads_is_paid_once_at_most(AssetBundleStatus outcome, bool opensMeanwhile, int level, int payments)
    {
        const int purse = 100_000;
        Grow(4);
        EconomyManager.Instance.ClearMoney();
        EconomyManager.Instance.EarnMoney(purse, "test", "");
        // The price is read before the purchase, since afterwards GetNextUpgrade may point to
        // another level.
        int price = LevelSpawner.Instance.GetNextUnlockCost(Regular.GetNextUpgrade(), Area.Savannah);
        var download = WorldManager.Instance.GetWorldMetaByArea(Area.jungle)!.assetBundleMeta = new() { status = AssetBundleStatus.Downloading };

        // Two presses during the download must neither take coins nor add up to two payments when
        // it ends.
        for (int press = 0; press < 2; press++)
        {
            Regular.UpgradeShip(usePoint: false);
            Frames(5);
        }
        Assert.Equal((4, purse), (Regular.GetAirshipUpgradeLevel(), EconomyManager.Instance.CurrentMoney));

        if (opensMeanwhile) Regular.UnlockWorld();
        // Setting the status ends the download, and the waiting purchase has five frames to
        // notice.
        download.status = outcome;
        Frames(5);
        Assert.Equal((level, purse - payments * price), (Regular.GetAirshipUpgradeLevel(), EconomyManager.Instance.CurrentMoney));
    }

    [Fact]
    public void An_old_save_that_left_a_world_incomplete_is_mended()
    {
        Grow(0);
        // This leaves the jungle open on a ship of level 0. Opening the map must lift it to 5, the
        // level that belongs to that world.
        Regular.UnlockWorld();
        OpenMap();
        Assert.Equal(5, Regular.GetAirshipUpgradeLevel());
    }
}
