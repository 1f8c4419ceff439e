/*
 * Checks the panel that opens over a selected pen, with one tab for the pen and one for its
 * animals. Ship.SelectEnclosure opens it, CycleRight moves it on, and the tab buttons change what
 * it tells. The tests look at which of the build, upgrade and highest-level parts are shown,
 * because these must follow the selected pen and not the one before. Animals arrive some time
 * after boarding, so tests that use the animal tab first wait for them.
 */
namespace Game.Tests.Airship;

public sealed class InspectorTests : ShipGame
{
    static AnimalInfoViewer Panel => UIController.Instance.zooAnimalInfoPanel!;
    static InfoViewEnclosure PenTab => (InfoViewEnclosure)Panel.GetInfoView(InfoViewType.Enclosure)!;

    [Fact]
    public void A_pen_that_has_learned_all_tells_its_last_lesson_and_sells_nothing()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.zebra);
        // Nine upgrades take the zebra to its highest level. Lessons are counted from 0, so the
        // ninth is number 8 below.
        for (int level = 0; level < 9; level++) Owned.UpgradeGenus(GenusName.zebra, prepaidUpgrade: true);
        Ship.SelectEnclosure(Pen(GenusName.zebra));

        Assert.True(PenTab.maxLevelPanel!.Shown);
        Assert.False(PenTab.upgradeButton!.Shown);
        Assert.Equal(Species(GenusName.zebra).GetLocalisedUpgradeString(8, PenTab.statText), PenTab.statText!.Value);
    }

    [Fact]
    public void A_pen_is_still_open_after_a_visit_to_the_shop()
    {
        // The zebra is owned but only the buffalo has a built pen, so the zebra's pen offers the
        // build button.
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo);
        Ship.SelectEnclosure(Pen(GenusName.zebra));
        PlayUntil(static () => HudState() == "UI_zooAnimalSelected", atMost: 2);
        UIController.Instance.ShowShopAtPage(ShopUI.PageTarget.Coins, ignoreSales: true);
        Frames(30);
        UIController.Instance.HideShop();
        Frames(30);
        // The shop has its own state of the display. Closing it must bring back that of the
        // selected pen, and only closing the panel leads to the open zoo.
        Assert.Equal(("UI_zooAnimalSelected", true), (HudState(), PenTab.buildButton!.Shown));
        Panel.Close();
        Frames(5);
        Assert.Equal(("UI_zooOpen", true), (HudState(), UIController.Instance.zoo!.barBot!.Shown));
    }

    [Fact]
    public void The_arrows_lead_only_to_pens_that_are_there()
    {
        // The pet is hatched before boarding, so its pen is made together with the ship and not
        // added to one that is there.
        Owned.AddDatabaseAnimal("petfox");
        EvolutionManager.Instance.data.GetAnimalEvolutionData("petfox")!.Evolve(ignoreLimit: true);
        Board(4, ["buffalo0", "zebra0"], GenusName.buffalo);
        Assert.NotNull(EvolutionManager.Instance.evolutionEnclosure);
        Assert.Equal(Chain(), ChainFromItsEnd());
        // The arrows follow the chain, so no pen of this genus may be linked into it.
        Assert.All(Chain(), static pen => Assert.NotEqual(GenusName.epic, pen.genus));
    }

    [Fact]
    public void A_touch_on_a_face_leads_to_whom_it_shows()
    {
        Board(0, ["zebra0", "zebra1"], GenusName.zebra);
        Ship.SelectEnclosure(Pen(GenusName.zebra));
        Frames(5);
        var album = Scene.First<SkinAlbum>()!.Object;
        // Children count from 0. The third face belongs to a zebra the player does not own, so
        // touching it selects nobody. The second is zebra1.
        album.Child(2).Get<Button>()!.Click.Invoke();
        Assert.Null(Ship.selectedAdultAnimal);
        album.Child(1).Get<Button>()!.Click.Invoke();
        Assert.Equal("zebra1", Ship.selectedAdultAnimal!.Get<Animal>()!.animalVariantMeta!.id);
    }

    /// <summary>The frame used to begin at a question mark in the album, where Enter does nothing.</summary>
    [Fact]
    public void Beside_the_first_animal_of_its_species_the_keys_begin_at_the_button_below()
    {
        Board(0, ["buffalo0"], GenusName.buffalo);
        PlayUntil(static () => Pen(GenusName.buffalo).animalList.Count > 0, atMost: 15);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        Panel.OnTabPressed_Animal();
        Frames(60);
        // The key is held while frames pass, so that the frame appears and finds its first place.
        Input.Feed(Key.D, true);
        Frames(60);
        // The frame is a child of whatever it surrounds, so its parent tells where the keys begin.
        Assert.Contains(Scene.Root.FindDescendant("KeyFrame")?.Parent, Panel.ActionButtons);
    }

    [Fact]
    public void The_price_of_one_pen_does_not_stay_under_the_animals_of_the_next()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo);
        PlayUntil(static () => Pen(GenusName.buffalo).animalList.Count > 0, atMost: 15);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        Assert.True(PenTab.upgradeButton!.Shown);

        Panel.OnTabPressed_Animal();
        // The button belongs to the pen's tab and has to go with it. Further on it must also stay
        // away, because the zebra's pen is not built yet and offers building instead.
        Assert.False(PenTab.upgradeButton.Shown);
        Panel.OnTabPressed_Enclosure();
        Panel.CycleRight();
        Assert.Equal((GenusName.zebra, true, false), (Ship.selectedEnclosure!.genus, PenTab.buildButton!.Shown, PenTab.upgradeButton.Shown));
    }

    /// <summary>A pen at its highest level has no price, and "Play" used to move to the place of the price. Whoever pressed on there began a ride.</summary>
    [Fact]
    public void Who_raises_one_pen_after_another_never_rides_off()
    {
        Board(4, ["buffalo0", "zebra0", "ostrich0"], GenusName.buffalo, GenusName.zebra);
        // This makes the zebra's pen the one without a price among pens that have one.
        for (int level = 0; level < 9; level++) Owned.UpgradeGenus(GenusName.zebra, prepaidUpgrade: true);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        Frames(60);
        // The place is taken once, at the first pen, and kept, like a finger that stays where it
        // is while the pens pass under it.
        var finger = MiddleOf(PenTab.upgradeButton!);
        for (int i = 0; i < Chain().Count; i++)
        {
            Panel.CycleRight();
            Frames(5);
            int coins = EconomyManager.Instance.CurrentMoney;
            // Touches only where no price is shown, since a touch on a price would rightly spend
            // coins. There the touch must neither begin a ride nor cost anything.
            if (!Array.Exists(Panel.prices, static price => price.Shown)) Tap(finger);
            Assert.Equal((GameState.Zoo, coins), (GM.Instance.gameState, EconomyManager.Instance.CurrentMoney));
        }
        NothingWentWrong();
    }

    [Fact]
    public void Who_reads_about_one_animal_and_touches_another_pen_reads_about_that_pen()
    {
        Board(0, ["buffalo0", "zebra0"], GenusName.buffalo);
        PlayUntil(static () => Pen(GenusName.buffalo).animalList.Count > 0 && Pen(GenusName.zebra).animalList.Count > 0, atMost: 15);
        Ship.SelectEnclosure(Pen(GenusName.buffalo));
        Panel.OnTabPressed_Animal();
        // The second pen is selected while the animal tab is still open, and that has to bring
        // back the pen's tab.
        Ship.SelectEnclosure(Pen(GenusName.zebra));
        Assert.Equal((true, false), (PenTab.Object.Shown, Panel.GetInfoView(InfoViewType.Animal)!.Object.Shown));
    }
}
