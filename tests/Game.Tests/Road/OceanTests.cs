namespace Game.Tests.Road;

public class OceanTests : RoadGame
{
    static EnergyManager Energy => EnergyManager.Instance;

    /// <summary>Uses up what the start of a run under the sea does.</summary>
    static void Dive()
    {
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        LevelSpawner.Instance.currentWorld!.worldMeta = WorldManager.Instance.GetWorldMetaByArea(Area.ocean)!;
        Energy.OnGameTransition();
    }

    [Fact]
    public void A_calm_sea_is_good_for_two_dives()
    {
        OpenTheZoo();
        Ride();
        (Energy.OceanGameCharges, Energy.GoldfishCharges) = (0, 0);
        Dive();
        Assert.Equal((1, 4), (Energy.OceanGameCharges, Energy.GoldfishCharges));
        Assert.True(Energy.CanPlay());
        Dive();
        Assert.Equal(0, Energy.OceanGameCharges);
        Assert.False(Energy.CanPlay());

        // The goldfish grants four more dives, and its button takes the place of the play button.
        EconomyManager.Instance.PurchaseGoldfish(selectAnimal: false);
        Assert.Equal(ActionButtonType.OceanCooldownGoldfish, Energy.PlayOrWait());
        Assert.True(Energy.GoldfishOceanRun());
        Assert.Equal(3, Energy.GoldfishCharges);

        // The next calm begins as soon as one can play again, which an upgrade brings forward.
        var species = AnimalManager.Instance.GetWorldAnimalMeta(Area.ocean)!.animalsMeta[0];
        species.animalUpgrades.GetUpgrade(UpgradeKeys.cannisterCooldownMultiplier)!.Set(0.5f);
        EventTimer.Instance.StartEventTimer("oceanPlayTimestamp", Energy.oceanPlayCooldown / 2 + 1);
        Assert.True(Energy.CanPlay());
        Dive();
        Assert.Equal(1, Energy.OceanGameCharges);
        Assert.True(Energy.OceanPlayCooldownTimeRemaining > 0);
    }

    [Fact]
    public void A_second_press_on_the_way_takes_no_second_dive()
    {
        OpenTheZoo();
        EconomyManager.Instance.PurchaseGoldfish(selectAnimal: false);
        Ride();
        Dive();
        FallAndSeeTheResults();
        Energy.GoldfishCharges = 4;
        var page = Hud.uiAnim!.Object.GetInChildren<UIEndGameNoEnergy>(hidden: true)!;
        page.UICallback_GoldfishOceanRun();
        Frames(1);
        page.UICallback_GoldfishOceanRun();
        Assert.Equal(3, Energy.GoldfishCharges);
    }

    /// <summary>
    /// There a breeding match may lead him into the shop. The guests who come with the coins used to take him to the first ship at once, and the sea
    /// went on below it.
    /// </summary>
    [Fact]
    public void Coins_bought_at_the_end_of_a_dive_bring_guests_when_he_is_home()
    {
        OpenTheZoo("late");
        State.RideIn(Area.ocean);
        ArriveOnTheTrack();
        Rider.FallCrash();
        PaymentManager.Instance.PurchaseSuccess("iap_pile_coins", OfferPackType.None, PaymentManager.SOURCE_PURCHASE, "");
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 15);
        Frames(60);
        Assert.Equal((GameState.Game, true), (State.gameState, LevelSpawner.Instance.WorldIsReady));
        Touch("Results/bar_bot/Button_Zoo");
        PlayUntil(static () =>
        {
            CloseOne();
            return ZooAirshipManager.Instance.GetAirship() is { airshipType: ZooAirshipType.REGULAR, currentState: ZooAirshipState.CRUISE };
        }, atMost: 30);
        Assert.False(LevelSpawner.Instance.WorldIsReady);
        NothingWentWrong();
    }
}
