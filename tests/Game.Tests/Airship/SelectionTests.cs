/*
 * Presses on the deck by touch, key or direct call and checks which pen is selected, where the key
 * frame stands and which page is open. Each test starts with Board, which loads the ship anew with
 * the given level, animals and pens, and empties the purse. Then the test places the camera or the
 * key frame, acts, and compares the state of Ship, Eye and the UI. The outcome of a press or a
 * move shows only after the game has run, so most steps are followed by Wait, Frames or PlayUntil.
 */
namespace Game.Tests.Airship;

public sealed class SelectionTests : ShipGame
{
    /// <summary>
    /// Holds only once the zoo's screen and its info panel exist, as neither step tolerates null.
    /// </summary>
    static bool IsPanelOpen => UIController.Instance.zoo!.info!.On;

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    [InlineData(2560, 1080)]
    public void A_tap_beside_the_middle_fence_chooses_the_pen_on_that_side_and_empty_ground_none(int width, int height)
    {
        // No pens are built here, so the places of pens can be chosen before anything stands on
        // them.
        Board(0, []);
        Screen.Resize(width, height);
        ZooEnclosureSection buffalo = Pen(GenusName.buffalo), zebra = Pen(GenusName.zebra);
        // Only Z changes, so the height and the distance to the side stay as Board left them. The
        // view has to settle before the first tap, because Tap projects a place of the deck
        // through the camera of that moment.
        Eye.Position = Eye.Position with { Z = zebra.Position.Z - 45 };
        Wait(6);
        // The point halfway between the two centres stands for the fence.
        var fence = (buffalo.centerPosition + zebra.centerPosition) / 2;
        // Seen from the side, the fence covers the first metres of the pen behind it.
        float beside = width > height ? 3 : 1;
        foreach (var pen in (ZooEnclosureSection[])[buffalo, zebra])
        {
            // The direction has length one, so the tap lands exactly 1 or 3 units from the fence,
            // however wide the pen is. The second round taps while the first pen is still
            // selected, which also covers changing from one pen straight to the other.
            Tap(fence + beside * Vector3.Normalize(pen.centerPosition - fence));
            Wait(2.5f);
            Assert.Equal((pen, true), (Ship.selectedEnclosure, IsPanelOpen));
        }

        const float ontoThePath = 14;
        // The zebra's pen is still selected from the loop, so this tap has to clear the selection
        // and close the panel.
        Tap(zebra.centerPosition + new Vector3(0, 0, ontoThePath));
        Assert.Equal((null, false), (Ship.selectedEnclosure, IsPanelOpen));
        NothingWentWrong();
    }

    /// <summary>The lesson leaves one pen open to touches, which is seldom in the middle of the window.</summary>
    [Fact]
    public void Enter_presses_the_one_place_that_is_open()
    {
        Board(0, []);
        var buffalo = Pen(GenusName.buffalo);
        Eye.Position = Eye.Position with { Z = buffalo.Position.Z - 32 };
        Frames(60);
        // The open place is given as the pen's object and an offset from it, hence the difference
        // between its centre and its position. The camera has had 60 frames to settle before that.
        UIController.Instance.inputBlocker!.BlockInputExcept(buffalo.Object, buffalo.centerPosition - buffalo.Position, showTutorialFinger: true);
        Frames(60);
        // Down and up are fed apart with frames between them, so that the game sees the key held
        // before it is released.
        Input.Feed(Key.Enter, true);
        Frames(4);
        Input.Feed(Key.Enter, false);
        Frames(30);
        Assert.Equal(buffalo, Ship.selectedEnclosure);
    }

    /// <summary>Without a mouse, players used to be able to ride and shop, but not to look into a pen.</summary>
    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1280, 720)]
    public void By_keys_one_goes_up_to_the_ship_along_it_and_into_a_pen(int width, int height)
    {
        Board(4, []);
        Screen.Resize(width, height);
        Wait(2);
        foreach (var key in (Key[])[Key.Up, Key.Up]) Press(key);
        // Taken after both steps up, so that the next comparison measures the move along the ship
        // alone.
        var before = Eye.Position;
        Press(Key.Left);
        // Left leads towards greater Z. Moving the frame must not select a pen; that is left to
        // Enter.
        Assert.True(Eye.Position.Z > before.Z + 1);
        Assert.Null(Ship.selectedEnclosure);
        Press(Key.Enter);
        Assert.True(Ship.selectedEnclosure.Alive);
        Assert.True(IsPanelOpen);
        NothingWentWrong();

        // Two frames are enough for the key to be noticed, and the 60 after its release let frame
        // and camera come to rest before the next press.
        void Press(Key key)
        {
            Input.Feed(key, down: true);
            Frames(2);
            Input.Feed(key, down: false);
            Frames(60);
        }
    }

    /// <summary>The frame used to run on to the buttons at the window's edge, from where no arrow led straight back.</summary>
    [Theory]
    [InlineData(Key.Left)]
    [InlineData(Key.Right)]
    public void Whoever_holds_an_arrow_to_look_along_the_ship_stays_at_its_end(Key key)
    {
        Board(4, []);
        Wait(2);
        foreach (var step in (Key[])[Key.Up, Key.Up])
        {
            Input.Feed(step, down: true);
            Frames(2);
            Input.Feed(step, down: false);
            Frames(60);
        }
        // The key is not released, so for six seconds the frame is pushed against the end of the
        // row. It must still stand at a pen then.
        Input.Feed(key, down: true);
        Wait(6);
        Assert.Equal("Pen", Framed);
    }

    /// <summary>The frame used to stand at the list of ships again, where two presses of Enter led back to where the player came from.</summary>
    [Fact]
    public void On_another_ship_the_keys_begin_at_Play()
    {
        Board(8, ["buffalo0"], GenusName.buffalo);
        EnergyManager.Instance.EarnEnergy(100, energyCapped: false);
        Wait(2);
        foreach (var key in (Key[])[Key.Left, Key.Left, Key.Left])
        {
            Input.Feed(key, down: true);
            Frames(2);
            Input.Feed(key, down: false);
            Frames(30);
        }
        // Makes sure that the three presses have really moved the frame away from Play; otherwise
        // the last check would hold without any change.
        Assert.NotEqual("Play", Framed);
        GM.Instance.TransitionZooToZoo(ZooAirshipType.SPACE);
        // The new ship counts as loaded before it is known to have stopped, so both conditions are
        // awaited.
        PlayUntil(static () => Ships.lastAirshipLoaded == ZooAirshipType.SPACE && Ships.IsAtRest, atMost: 20);
        Wait(2);
        Assert.Equal("Play", Framed);
    }

    /// <summary>
    /// The frame hangs below the object that it marks, so its parent's name tells where the keys
    /// stand. It is null if there is no frame.
    /// </summary>
    static string? Framed => Scene.Root.FindDescendant("KeyFrame")?.Parent?.Name;

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void The_arrows_lead_round_all_pens(bool forward)
    {
        Board(4, []);
        var first = Pen(GenusName.buffalo);
        Ship.SelectEnclosure(first);
        // Add returns false at the first pen that comes up twice, which ends the loop. The count
        // then shows that no pen was left out, and the selected pen that the round closes where it
        // began, not at some later pen.
        var seen = new HashSet<ZooEnclosureSection>();
        while (seen.Add(Ship.selectedEnclosure!)) Ship.CycleEnclosures(forward);
        Assert.Equal((Ship.TotalEnclosureCount, first), (seen.Count, Ship.selectedEnclosure));
    }

    [Fact]
    public void A_level_that_cannot_be_paid_raises_nothing_and_has_no_show()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        var pen = Pen(GenusName.buffalo);
        Ship.SelectEnclosure(pen);
        // Board has emptied the purse, so the coins are exactly what Try earns. The pen that Board
        // built still counts as level 0.
        int price = Owned.GetGenusNextUpgradeCost(GenusName.buffalo);
        (int Level, int Coins, bool HasShow) Try(int earned)
        {
            EconomyManager.Instance.EarnMoney(earned, "test", "");
            // Counted before the upgrade, so that anything it hangs on the pen is noticed as part
            // of a show.
            int parts = pen.Object.ChildCount;
            Ship.UpgradeEnclosure(prepaidUpgrade: false);
            // Any one of three signs is enough: a new child of the pen, the camera turned to it,
            // or the ship's state.
            bool hasShow = pen.Object.ChildCount > parts || Eye.upgradeEnclosure == pen || Ship.currentState == ZooAirshipState.UPGRADING;
            return (Owned.GetGenusUpgradeLevel(GenusName.buffalo), EconomyManager.Instance.CurrentMoney, hasShow);
        }

        // The order matters, as the coins of the first try remain. With a price of 50, 49 coins
        // buy nothing and stay; one more makes 50, which buys level 1 and leaves 0.
        Assert.Equal((0, price - 1, false), Try(earned: price - 1));
        Assert.Equal((1, 0, true), Try(earned: 1));
    }

    /// <summary>It used to count when its show was over, two seconds after it was paid.</summary>
    [Fact]
    public void A_paid_level_counts_for_the_challenge_of_the_day_also_if_the_game_ends_during_its_show()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        EconomyManager.Instance.EarnMoney(100_000, "test", "");
        var today = DailyMissionManager.Instance.dataController;
        today.SetNewDay();
        today.forcedMissionType = DailyMissionType.EnclosureUpgrade;
        Assert.Equal(0, Challenge().Progress);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        Ship.UpgradeEnclosure(prepaidUpgrade: false);
        // No frame runs between paying and coming back, so the show has had no time to end and the
        // progress must have been counted with the payment.
        ComeBack(daysLater: 0);
        Assert.Equal((1, 1), (Owned.GetGenusUpgradeLevel(GenusName.buffalo), Challenge().Progress));

        // Looks the challenge up anew at each call, so the second reading comes from the data in
        // use after the return. First throws if the day has no such challenge.
        static DailyMissionData Challenge() => DailyMissionManager.Instance.dataController.GetUnselectedMissions()
            .First(static challenge => challenge.missionType == DailyMissionType.EnclosureUpgrade);
    }

    /// <summary>A player who presses a roof means the deck behind it, but he used to be shown another pen or nothing.</summary>
    [Theory]
    [InlineData(ZooAirshipType.REGULAR, 4)]
    [InlineData(ZooAirshipType.OCEAN, 1)]
    [InlineData(ZooAirshipType.SPACE, 1)]
    public void Every_stall_is_the_shop_wherever_it_is_pressed(ZooAirshipType kind, int stalls)
    {
        Board(5, ["buffalo0", "zebra0"], GenusName.buffalo);
        // Board loads the regular ship, so it is exchanged for the kind under test, and the new
        // ship is made ready for touches by hand.
        Ships.UnloadAirship();
        Frames(2);
        Ships.LoadAirship(kind, ZooTransitionReason.None);
        Wait(3);
        Ship.currentState = ZooAirshipState.INTERACTABLE;
        var all = Scene.Root.All<ZooShop>();
        Assert.Equal(stalls, all.Count);
        var pressedOnes = new HashSet<ZooShop>();
        foreach (var stall in all)
            foreach (float along in (float[])[-45, -30])
                foreach (float height in (float[])[0.2f, 0.5f, 0.8f])
                {
                    Eye.Position = Eye.Position with { Z = stall.Position.Z + along };
                    Wait(1.5f);
                    var shape = stall.Get<Collider>()!.Bounds;
                    // Height is a share of the collider's box: with its foot at 1 and a size of 5,
                    // 0.2 gives 2.
                    var pressed = shape.Centre with { Y = shape.Min.Y + height * shape.Size.Y };
                    // Places too near the edge of the window, or beyond it, are passed over. The
                    // last check makes up for this: each stall must have been pressed at least
                    // once.
                    if (Camera.Main!.ToViewport(pressed) is not { X: > 0.05f and < 0.8f, Y: > 0.2f and < 0.85f }) continue;
                    Tap(pressed);
                    pressedOnes.Add(stall);
                    Assert.True(UIController.Instance.shopUI!.Object.On, $"{stall.Object.Name} at {height} from {along}");
                    // The shop has to be closed before the next tap, or it would still be open
                    // from this one and prove nothing.
                    UIController.Instance.HideShop();
                    Wait(1.5f);
                }
        Assert.Equal(stalls, pressedOnes.Count);
    }

    /// <summary>The camera used to stay in the sky beside the ship, and the mouse wheel did nothing.</summary>
    [Fact]
    public void After_the_shop_that_was_opened_by_its_stall_the_view_is_over_the_deck_again()
    {
        Board(5, []);
        Wait(2);
        var home = Eye.Position;
        Scene.First<ZooShop>()!.OnSelected();
        Wait(2);
        UIController.Instance.HideShop();
        Wait(2);
        Assert.Equal(home.X, Eye.Position.X, 0.1f);
        // The focus must be back at its own origin, without an offset left over from looking at
        // the stall.
        Assert.Equal(0, Eye.focus!.LocalPosition.Length(), 0.1f);
        float before = Eye.Position.Z;
        Eye.OnWheel(-1);
        Wait(1);
        Assert.True(Eye.Position.Z < before - 1);
    }

    /// <summary>After a guide had led the player to a pen, he used to be unable to move the camera.</summary>
    [Fact]
    public void A_guide_that_has_gone_holds_the_view_no_longer()
    {
        Board(5, ["buffalo0"]);
        Wait(2);
        TutorialTextBox.Show("SelectBuffalo");
        Wait(1);
        Assert.True(Eye.zooScrollingFrozen);
        TutorialTextBox.Hide("all");
        // No frame runs after Hide, so the view has to be released within that call.
        Assert.False(Eye.zooScrollingFrozen);
    }

    /// <summary>"Welcome!" opened the page of the new animal, and then the calendar used to cover it.</summary>
    [Fact]
    public void Nothing_opens_by_itself_over_the_pen_that_the_player_looks_into()
    {
        Board(5, ["buffalo0"], GenusName.buffalo);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        bool isOpen = false;
        // The body runs only when the queue steps through it, so isOpen tells that the popup has
        // begun, not merely that it was queued.
        Steps Calendar()
        {
            isOpen = true;
            yield break;
        }
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(Calendar());
        UIPopupManager.Instance.ContinuePopupExecute();
        Wait(2);
        Assert.False(isOpen);
        // Nobody asks the queue to continue again: leaving the pen has to be enough for the
        // waiting popup to open.
        Ship.DeselectAll();
        Wait(1);
        Assert.True(isOpen);
    }
}
