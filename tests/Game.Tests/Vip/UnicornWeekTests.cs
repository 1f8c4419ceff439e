using Publisher;

namespace Game.Tests.Vip;

/// <summary>The whole way by touch: from the zoo to the club, into the saddle, and home without her a week later.</summary>
public sealed class UnicornWeekTests : FreshGame
{
    static ZooAirshipRegular Ship => ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!;
    static string? Steed => ZooManager.Instance.GetStartingAnimal()?.id;

    static void OnDay(int day, int later)
    {
        Frames(2);
        Restart(later);
        PublisherLink.PlayersDay = day;
        BeginAnew();
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
        AnswerGreetings();
    }

    /// <summary>Whatever lies on top, also the store's counter, which is not the game's.</summary>
    static void TapOnGlass(string button)
    {
        var glass = new Glass();
        glass.Feel(new Dice(1));
        Tap(glass.Controls.Single(control => control.Key.Name == button).Value.At);
    }

    [Fact]
    public void Who_finds_the_club_has_a_unicorn_to_ride_for_a_week()
    {
        EnterTheZoo("zoo");
        OnDay(7, later: 6);
        TapButton("Zoo/bar_top/Sides/RightPanel/More");
        Frames(40);
        TapButton("Zoo/Collection/Panel/Groups/HubYou/Membership");
        PlayUntil(static () => Scene.First<SubscribeNewView>() is not null, atMost: 5);
        Frames(60);
        Tap(MiddleOf(Scene.First<SubscribeNewView>()!.Object.Find("Stage/Footer/Week/Price/Buy")!));
        PlayUntil(static () => PublisherLink.Publisher.Windows.Top is PurchaseWindow, atMost: 5);
        Frames(30);
        TapOnGlass("Pay");
        PlayUntil(static () => Ship.selectedAdultAnimal?.Get<Animal>()?.animalVariantMeta?.id == "unicorn", atMost: 15);
        Frames(200);
        TapButton("Zoo/info/Panel/Buttons/Ride");
        Frames(30);
        Assert.Equal("unicorn", Steed);
        if (GM.Instance.gameState == GameState.Zoo) TapButton("Zoo/info/Panel/Buttons/Play");
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        Assert.Equal("unicorn", Scene.First<Player>()!.steed?.animalVariantMeta?.id);
        PlayUntil(static () => GM.Instance.MayPause, atMost: 10);
        Frames(2);
        TapButton("Run/Pause");
        Frames(40);
        TapButton("PauseMenu/Panel/Others/Zoo");
        ArriveAtHome();
        OnDay(14, later: 7);
        Assert.Equal(("buffalo0", false), (Steed, Ship.epicEnclosure!.HasAnimal("unicorn")));
        NothingWentWrong();
    }
}
