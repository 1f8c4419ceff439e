/*
 * Takes the player into a page over the zoo, leaves it by one way in each test case, and checks
 * with taps that the zoo still listens. Press finds a shown button through Shown, taps it and lets
 * 60 frames pass; OpenTheMap and LeaveTheMap build on it. TheZooHears comes last, because it ends
 * in a ride. The case that starts a ride from the map stops before that check.
 */
using Game.Tests.Airship;

namespace Game.Tests.Zoo;

/// <summary>However the player leaves a page over the zoo, Play, the menu and the pens react to his next press.</summary>
public sealed class WaysOutOfPagesTests : ShipGame
{
    static GameObject? Shown(string button) => Scene.Root.All<Button>().FirstOrDefault(b => b.Object.Shown && b.Object.Name == button)?.Object;

    static void Press(string button)
    {
        Assert.True(Shown(button) is not null, $"There is no {button}; the HUD is in {HudState()}");
        Tap(MiddleOf(Shown(button)!));
        Frames(60);
    }

    static void CloseTheShop()
    {
        // Looked up by its path, since Press goes by the name alone and could hit the Close of
        // another page.
        Tap(MiddleOf(UIController.Instance.uiAnim!.Object.Find("Shop/Close")!));
        Frames(60);
    }

    static void OpenTheMap()
    {
        EconomyManager.Instance.ClearMoney();
        PlayUntil(static () => Ships.IsAtRest, atMost: 10);
        Press("Map");
    }

    static void LeaveTheMap()
    {
        // Compared as one pair, so that a failure shows both whether the map was open and which
        // state the ship was in.
        Assert.Equal((true, ZooAirshipState.MAPSCREEN), (Airships.ActiveUpgradeMap is { Object.Shown: true }, Ship.currentState));
        Press("Back");
        Assert.Null(Airships.ActiveUpgradeMap);
    }

    static void TheZooHears()
    {
        // Nothing may be selected beforehand, or the check after the tap would pass without the
        // tap having worked.
        Ship.DeselectAll();
        Frames(60);
        Tap(Ship.FirstEnclosure!.centerPosition);
        Frames(30);
        Assert.NotNull(Ship.selectedEnclosure);
        Ship.DeselectAll();
        Frames(60);
        Press("menu");
        Assert.Equal("UI_menu", HudState());
        UIController.Instance.HideMenu();
        Frames(60);
        Press("Play");
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 10);
        NothingWentWrong();
    }

    /// <summary>The player lacks coins for the next level, and the map leads him to the shop.</summary>
    [Theory, InlineData(false), InlineData(true)]
    public void Out_of_the_shop_that_the_map_led_to(bool buys)
    {
        Board(5, ["buffalo0", "zebra0", "ostrich0"], GenusName.buffalo);
        Regular.CurrentWorld!.progressCostMultiplier = 0;
        OpenTheMap();
        Press("Upgrade");
        Press("Shop");
        // A purchase has to lead out of the shop and the map by itself, so that branch presses
        // neither Close nor Back. Without one the player goes back page by page.
        if (buys)
        {
            // The badges that come with the coins are enough to begin the guide to their shop, which waits for the player.
            BadgeManager.Instance.Debug_SkipTutorial();
            Press("Buy");
            (PublisherLink.Publisher.Windows.Top as Publisher.PurchaseWindow)!.Pay();
            // The pack of coins brings visitors, who are let in first.
            PlayUntil(static () => EconomyManager.Instance.CurrentMoney > 0 && Ships.IsAtRest, atMost: 30);
            AnswerGreetings();
        }
        else
        {
            CloseTheShop();
            LeaveTheMap();
        }
        TheZooHears();
    }

    [Theory, InlineData("Playjurassic"), InlineData("Unlockolympus")]
    public void Out_of_what_a_star_offers(string button)
    {
        Board(8, ["buffalo0", "zebra0", "ostrich0"], GenusName.buffalo);
        GM.Instance.TransitionZooToZoo(ZooAirshipType.SPACE);
        PlayUntil(static () => Ships.lastAirshipLoaded == ZooAirshipType.SPACE && Ships.IsAtRest, atMost: 20);
        // Energy is gone while the map is open and comes back before TheZooHears, whose last step
        // starts a ride.
        EnergyManager.Instance.ClearEnergy();
        OpenTheMap();
        Press(button);
        while (CloseOne()) Frames(60);
        // The shop is closed only if the offer led there; either way the map must still be open
        // afterwards.
        if (UIController.Instance.shopUI is { Object.Shown: true }) CloseTheShop();
        LeaveTheMap();
        EnergyManager.Instance.EarnEnergy(100, false);
        TheZooHears();
    }

    /// <summary>From the results of a ride straight to the map.</summary>
    [Theory, InlineData("Back"), InlineData("Escape"), InlineData("Play")]
    public void Out_of_the_map_that_he_came_home_to(string way)
    {
        Board(5, ["buffalo0", "zebra0", "ostrich0"], GenusName.buffalo, GenusName.zebra, GenusName.ostrich);
        PlayUntil(static () => Ships.IsAtRest, atMost: 10);
        GM.Instance.StartGame();
        PlayUntil(static () => Player.Instance.state == PlayerState.riding && GM.Instance.gameState == GameState.Game, atMost: 20);
        AnimalCaptureController.Instance.recentlyCapturedAnimals.Add(Skin("zebra0"));
        GM.Instance.finalRunDist = 40;
        Player.Instance.FallCrash();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 25);
        Frames(30);
        GM.Instance.TransitionGameToZoo(null, openMapOnArrival: true);
        ArriveAtHome();
        Frames(180);
        Assert.NotNull(Airships.ActiveUpgradeMap);
        // This way ends in a ride and not in the zoo, so there is no greeting to answer and
        // TheZooHears cannot follow.
        if (way == "Play")
        {
            Press("PlaySavannah");
            PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 10);
            return;
        }
        if (way == "Back") Press("Back");
        else
        {
            Input.Feed(Key.Escape, true);
            // The key needs a frame in which it is down; a press and a release fed together would
            // leave none.
            Frames(1);
            Input.Feed(Key.Escape, false);
        }
        PlayUntil(static () => Shown("Welcome") is not null, atMost: 6);
        Press("Welcome");
        AnswerGreetings();
        TheZooHears();
    }
}
