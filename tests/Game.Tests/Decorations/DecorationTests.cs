/*
 * Checks the decorations of ship and pens, from the table that InitData reads to the objects that
 * stand in the scene. The constructor enters the zoo with the "late" start. Each test then drives
 * the DecorationManager singleton, usually by unlocking, tapping a spot or updating a choice, and
 * reads the outcome from the manager's sets or from the DecorationSelect spots. Sweet and Bow are
 * looked up anew at each use, so they show the state after the last step. Where the scene has to
 * catch up, Frames or PlayUntil runs before the assertion.
 */
namespace Game.Tests.Decorations;

public class DecorationTests : FreshGame
{
    /// <summary>
    /// The table tests put this before their own rows, so each row is read as these six columns in
    /// this order.
    /// </summary>
    const string Header = "id,type,airships,isDefault,singleArea,fences\n";

    static DecorationManager Decorations => DecorationManager.Instance;
    static DecorationData Sweet => Decorations.GetDecoration("Decoration2001", false)!;
    /// <summary>
    /// Null when the scene has no spot of the set "front", which the last test relies on while the
    /// player is on the ocean ship. Don't keep the result in a variable: a change of decoration can
    /// leave another object at the spot.
    /// </summary>
    static DecorationSelect? Bow => Decorations.GetAllDecorationSelect().Find(static spot => spot.decorationWholeData?.id == "front");

    public DecorationTests() => EnterTheZoo("late");

    [Fact]
    public void There_are_sixteen_sets_with_seven_things_or_more()
    {
        // The ids are joined and compared as one string, so their order counts as well as their
        // names: ten worlds first, then the six places on the ship.
        Assert.Equal("savannah jungle alpine outback arctic jurassic olympus insect greatwall ocean front frontside frontplatformside frontrailside back backside",
            string.Join(' ', Decorations.decorationWholeDatas.Select(static set => set.id)));
        Assert.All(Decorations.decorationWholeDatas, static set => Assert.True(set.decorationDatas.Count >= 7, set.id));
        foreach (var decoration in Decorations.decorationWholeDatas.SelectMany(static set => set.decorationDatas))
        {
            Assert.NotNull(Resources.Load<Sprite>(DecorationConstants.Icons + decoration.GetIconSprite(3, DecorationSelectType.right)));
            // The default of a pen is excused from the path checks below, but its icon has been
            // checked by now.
            if (decoration.IsDefault() && decoration.IsEnclosure()) continue;
            Assert.True(Resources.Template(decoration.GetHomePath()) is not null, decoration.GetHomePath());
            // Only pens have a fence and a ground. For things on the ship the home path is the
            // last check.
            if (!decoration.IsEnclosure()) continue;
            Assert.True(Resources.Template(decoration.GetFence()) is not null, decoration.GetFence());
            Assert.True(Resources.Template(decoration.GetGround()) is not null, decoration.GetGround());
        }
        NothingWentWrong();
    }

    [Fact]
    public void The_choice_of_a_place_and_the_bars_never_share_the_screen()
    {
        // A tap opens the list only if the player owns something else for the place, so a second
        // decoration has to be unlocked first.
        Sweet.SetIsUnlock(true);
        Bow!.Selected();
        Frames(2);
        var hud = UIController.Instance;
        hud.ShowShop();
        Frames(2);
        hud.HideShop();
        // Nobody taps again here: the list must come back by itself once the shop is closed.
        PlayUntil(static () => Decorations.decorationShipInfoUI!.Object.Shown, atMost: 3);
        Assert.Equal((false, false), (hud.zoo!.barBot!.On, hud.zoo.sides!.On));
        Decorations.HideShipInfo();
        Assert.Equal((true, true), (hud.zoo.barBot.On, hud.zoo.sides.On));
    }

    /// <summary>A touch on the thing would open the shop, too.</summary>
    [Theory, InlineData(540, 960), InlineData(1280, 720)]
    public void No_stall_stands_before_what_the_player_puts_up_at_the_bow(int width, int height)
    {
        Screen.Resize(width, height);
        var between = new List<Hit>();
        // The prefix takes in four sets: front, frontside, frontplatformside and frontrailside.
        foreach (var spot in Decorations.GetAllDecorationSelect().FindAll(static spot => spot.decorationWholeData!.id.StartsWith("front", StringComparison.Ordinal)))
        {
            // The camera follows its target, so the target is moved to the spot's depth less
            // ZooView.Ahead, and the frames let the camera arrive before its position is read.
            Helper2D.SetPosZ(CameraTargetZoo.Instance.Object, spot.Position.Z - ZooView.Ahead);
            Frames(30);
            // Aims four units above the spot's foot, at the thing itself and not at the floor it
            // stands on.
            var (eye, thing) = (Camera.Main!.Position, spot.Position + new Vector3(0, 4, 0));
            // The ray ends at the thing, so a stall behind it doesn't count. The one list is
            // handed in again for each spot.
            Physics.RayAll(eye, Vector3.Normalize(thing - eye), Vector3.Distance(eye, thing), between);
            Assert.True(between.TrueForAll(static hit => hit.Object.Get<ZooShop>() is null), $"{spot.decorationWholeData!.id} {spot.decorationSelectType}");
        }
    }

    [Fact]
    public void In_a_wide_window_no_rope_crosses_the_bow_while_the_player_dresses_it()
    {
        Screen.Resize(1280, 720);
        var ropes = ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()!.rigging!.Object.Child(0);
        Frames(2);
        // Seen to be on first, so that the check after the tap proves a change.
        Assert.True(ropes.On);
        Sweet.SetIsUnlock(true);
        Bow!.Selected();
        Frames(2);
        Assert.False(ropes.On);
        Decorations.HideShipInfo();
        Frames(2);
        Assert.True(ropes.On);
    }

    /// <summary>
    /// A pen's row lands in one set for each world of its airships: 5 for REGULAR, 4 for SPACE, 6
    /// for regular, ocean and submarine together. Upper and lower case are alike, and a row without
    /// a type still finds one set. An unknown type, a Front on the submarine and a row that is cut
    /// short find none.
    /// </summary>
    [Theory]
    [InlineData("D1,Enclosure,REGULAR,,,", 5)]
    [InlineData("D1,Enclosure,SPACE,,,", 4)]
    [InlineData("D1,enclosure,regular|ocean|submarine,,,", 6)]
    [InlineData("D1,,REGULAR,,,", 1)]
    [InlineData("D1,Roof,REGULAR,,,", 0)]
    [InlineData("D1,Front,submarine,,,", 0)]
    [InlineData("D1,Front", 0)]
    public void A_row_lands_where_it_belongs_and_a_bad_one_nowhere(string row, int sets)
    {
        // The good row comes after the tested one, so a bad row must neither stop the reading nor
        // spoil what follows.
        Decorations.InitData(Header + row + "\nD2,Back,REGULAR,,,\n");
        Assert.Equal((sets, 1), (Count("D1"), Count("D2")));

        // Counts sets and not entries, so a set that held the id twice would still count once.
        static int Count(string id) => Decorations.decorationWholeDatas.Count(set => set.IsContainDecoration(id));
    }

    [Fact]
    public void Worlds_take_turns_with_the_fences_of_a_decoration()
    {
        // Two fences for several worlds: alpine gets low, outback gets high, and ocean begins with
        // low again.
        Decorations.InitData(Header + "D1,Enclosure,REGULAR|OCEAN,,,low|high\n");
        Assert.Equal(["Decoration/D1_low", "Decoration/D1_high", "Decoration/D1_low"],
            ((Area[])[Area.alpine, Area.outback, Area.ocean]).Select(static area => Decorations.GetDecorationWholeData(area)!.decorationDatas[0].GetFence()));
    }

    [Fact]
    public void What_comes_with_the_ship_is_always_owned_and_an_old_save_keeps_its_choice()
    {
        var own = Decorations.GetDecoration("Decoration1001", false)!;
        // Locks by hand what comes with the ship. InitData below has to undo this.
        own.SetIsUnlock(false);
        // The old key is the set's id followed by "currentEquipedDecoration". It must be flushed
        // before InitData, which takes the choice over into the set.
        new CloudString("frontcurrentEquipedDecoration", PersistenceType.Latest) { Value = "Decoration2101" }.Flush();
        Decorations.InitData(Resources.Load<string>(DecorationConstants.Table)!);
        Assert.True(Decorations.IsDecorationUnlock("Decoration1001"));
        Assert.Equal("Decoration2101", Decorations.GetDecorationWholeData(DecorationType.Front)!.GetCurrentEquipedDecorationId());
        Assert.Equal("", DataManager.GetString("frontcurrentEquipedDecoration"));
    }

    [Fact]
    public void A_thing_without_another_to_take_its_place_can_be_tapped_in_vain()
    {
        // Only the default is owned for this place so far, so the tap has nothing to offer and the
        // list stays closed.
        Bow!.Selected();
        Assert.False(Decorations.decorationShipInfoUI!.Object.On);
        Decorations.UnlockDecoration(Sweet);
        Bow!.Selected();
        Assert.True(Decorations.decorationShipInfoUI!.Object.On);
        Frames(30);
        NothingWentWrong();
    }

    [Fact]
    public void What_is_touched_in_the_list_stands_there_until_the_player_leaves_without_it()
    {
        Decorations.UnlockDecoration(Sweet);
        Bow!.Selected();
        var list = Decorations.decorationShipInfoUI!;
        // Touching an item puts it up at once, though nothing has been chosen yet. Going back
        // without OnReplaceClick brings the former one back.
        Touch();
        Assert.Equal("Decoration2001", Bow?.decorationID);
        list.OnBackClick();
        Assert.Equal("Decoration1001", Bow?.decorationID);

        Bow!.Selected();
        Touch();
        // This is what makes the choice last: the same OnBackClick that undid the first try now
        // leaves it alone.
        list.OnReplaceClick();
        list.OnBackClick();
        Frames(5);
        Assert.Equal("Decoration2001", Bow?.decorationID);
        // Afterwards the set is asked and not the spot, so the choice itself must have been kept
        // and not just the object on the bow.
        ComeBack();
        Assert.Equal("Decoration2001", Decorations.GetDecorationWholeData(DecorationType.Front)!.GetCurrentEquipedDecorationId());

        void Touch() => list.decorationItemUIs.Find(static item => item.GetDecorationConfigId() == "Decoration2001")!.OnSelectClick();
    }

    /// <summary>A tap puts all decorations up again, also the one that is being touched.</summary>
    [Fact]
    public void From_one_thing_that_was_tried_on_a_tap_leads_to_the_next()
    {
        Decorations.UnlockAllDecoration();
        Bow!.Selected();
        Decorations.decorationShipInfoUI!.decorationItemUIs.Find(static item => item.GetDecorationConfigId() == "Decoration2001")!.OnSelectClick();
        // No OnBackClick comes between. The tap on the next place must itself take down what was
        // only tried on, hence the default at the bow below.
        Side().Selected();
        Assert.Equal("Decoration1001", Bow?.decorationID);
        // Side() is searched again after the tap, because the object that was tapped may have been
        // replaced. The camera has to look at the target that is there now.
        Assert.Equal((true, Side().target), (Side().target.Alive, CameraTargetZoo.Instance.focusObject));

        static DecorationSelect Side() => Decorations.GetAllDecorationSelect().Find(static spot => spot.decorationWholeData?.id == "frontside")!;
    }

    [Fact]
    public void The_crab_leads_to_the_beach_that_it_walks_on()
    {
        Decorations.UnlockAllDecoration();
        // Puts the crab into the scene. Without it the search in the next step finds nothing.
        Decorations.UpdateDecoration(Decorations.GetDecoration("Decoration2103", false));
        // The crab has a DecorationSelect of its own, which has to open the list of the place it
        // belongs to, on the right side.
        Scene.First<CrabStateManager>()!.Get<DecorationSelect>()!.Selected();
        var list = Decorations.decorationShipInfoUI!;
        Assert.Equal(("frontplatformside", DecorationSelectType.right), (list.decorationWholeData?.id, list.decorationItemUIs[0].decorationSelectType));
        Assert.True(CameraTargetZoo.Instance.focusObject.Alive);
    }

    [Fact]
    public void The_crab_walks_to_and_fro_and_its_animator_knows_which_way()
    {
        Decorations.UnlockAllDecoration();
        Decorations.UpdateDecoration(Decorations.GetDecoration("Decoration2103", false));
        var crab = Scene.First<CrabStateManager>()!;
        // The moves stand in the order in which the crab makes them, since each round waits for
        // the next flag to be set.
        foreach (string move in (string[])["turnLeft", "leftRun", "turnRight", "rightRun"])
        {
            PlayUntil(() => crab.animator.GetBool(move), atMost: 3);
            Assert.Equal(move, crab.animator.State().Name);
            // Exactly one parameter may be true, so the flag of the move before must have been
            // cleared.
            Assert.Single(crab.animator.Controller!.Parameters.Keys, crab.animator.GetBool);
            var end = move is "turnLeft" or "leftRun" ? crab.leftPoint : crab.rightPoint;
            // The place is checked for turns only, which happen at the ends of the walk. During a
            // run the crab may be anywhere between them.
            if (move.StartsWith("turn", StringComparison.Ordinal)) Assert.Equal(end.Position.X, crab.Object.Position.X, 0.1f);
        }
    }

    [Theory, InlineData("Decoration2005"), InlineData("jungle_Decoration1050")]
    public void A_decoration_that_was_won_dresses_one_pen_and_leads_to_it(string won)
    {
        // Drops the world in front, if there is one: "jungle_Decoration1050" becomes
        // "Decoration1050", and "Decoration2005" stays as it is. The id a pen wears is compared
        // without its world.
        string id = won.Split('_')[^1];
        RewardManager.Instance.GetReward(won)!.Handle("test", isTransition: true, null);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship()!.selectedEnclosure.Alive, atMost: 20);
        // Asks all species and not just the chosen one, so a decoration that dressed a second
        // species would show up here. Species whose world has no set are passed over.
        GenusName[] dressed = [.. AnimalManager.Instance.GetAnimalsMeta()
            .Where(species => Decorations.GetDecorationWholeData(species.area)?.GetCurrentEnclosureEquipedDecorationId(species.genusName) == id)
            .Select(static species => species.genusName)];
        Assert.Equal([ZooAirshipManager.Instance.GetAirship()!.selectedEnclosure!.genus], dressed);
    }

    [Fact]
    public void All_pens_of_a_species_wear_what_was_chosen_for_it()
    {
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        // Unlocked by its bare id, then fetched with "savannah_" in front, which names the set of
        // that world.
        Decorations.UnlockDecoration("Decoration2005");
        var sweet = Decorations.GetDecoration("savannah_Decoration2005", false)!;
        var pen = ship.GetFirstEnclosureBuiltedInArea(sweet)!;
        Assert.True(Decorations.IsDefaultEnclosureDecoration(Area.Savannah, pen.genus));
        Decorations.UpdateDecorationEnclosure(sweet, pen);
        Assert.NotNull(pen.shelterUpgrades!.tempHome);
        Assert.False(Decorations.IsDefaultEnclosureDecoration(Area.Savannah, pen.genus));
        // Going back to the default has to clear tempHome, not fill it with the default's own
        // home.
        Decorations.UpdateDecorationEnclosure(Decorations.GetDecoration("savannah_Decoration1007", false)!, pen);
        Assert.Null(pen.shelterUpgrades.tempHome);
        // Errors from the objects that were just exchanged may only come up in the frames after.
        Frames(5);
        NothingWentWrong();
    }

    [Fact]
    public void A_decoration_of_one_world_is_won_once_in_each()
    {
        // The same bare id goes to the next world that lacks it: savannah first, then jungle. The
        // count below proves that the second call left the first world's alone and reached no
        // third.
        Assert.Equal("savannah_Decoration1050", Decorations.UnlockDecoration("Decoration1050")!.DecorationDataId);
        Assert.Equal("jungle_Decoration1050", Decorations.UnlockDecoration("Decoration1050")!.DecorationDataId);
        Assert.Equal(2, Decorations.decorationWholeDatas.Count(static set => set.GetDecorationData("Decoration1050")?.IsUnlock() == true));
    }

    [Fact]
    public void The_ship_is_dressed_the_next_time_when_the_player_is_elsewhere()
    {
        GM.Instance.TransitionZooToZoo(ZooAirshipType.OCEAN);
        Arrive(ZooAirshipType.OCEAN);
        Decorations.UnlockDecoration(Sweet);
        Decorations.UpdateDecoration(Sweet);
        // This ship has no spot for the bow, so the update can only be remembered and not shown.
        Assert.Null(Bow);
        GM.Instance.TransitionZooToZoo(ZooAirshipType.REGULAR);
        Arrive(ZooAirshipType.REGULAR);
        Assert.Equal("Decoration2001", Bow?.decorationID);

        // Waits for the kind of ship as well as for its state, because the ship that is being left
        // could still be INTERACTABLE just after the call.
        static void Arrive(ZooAirshipType ship) =>
            PlayUntil(
                () => ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE } there && there.airshipType == ship, atMost: 60);
    }
}
