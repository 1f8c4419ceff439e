/*
 * Drives the wardrobe through the running game and checks what the player would see: the counters,
 * the names, the arrows, the rider's looks and the show of a new hat or lasso. The constructor
 * brings the game into the zoo, and from there a test opens the wardrobe or hands out a hat
 * itself. The three properties at the top look their objects up anew at each use. Much of the
 * checking compares the state before and after Hide, because closing has to undo whatever was only
 * tried on.
 */
namespace Game.Tests.Wardrobe;

public sealed class WardrobeTests : FreshGame
{
    static CharacterEquipmentSettingUI Wardrobe => UIController.Instance.characterEquipmentSettingUI!;
    /// <summary>
    /// The hats may lie behind another tab, so the search takes in hidden objects too.
    /// </summary>
    static HatSelectionScreen Hats => Wardrobe.Object.GetInChildren<HatSelectionScreen>(hidden: true)!;
    static PlayerCustomizer Looks => PlayerCustomizer.Instance;

    public WardrobeTests() => EnterTheZoo();

    /// <summary>
    /// Scrolls the row to the hat and waits until the rider has it on. It works for locked hats as
    /// well, since trying on needs no ownership. The extra frames let the row come to rest before a
    /// test goes on.
    /// </summary>
    static void Bring(string hat)
    {
        Hats.row.GoTo(Hats.GethatElementsIndex(hat));
        PlayUntil(() => Looks.currHatDef?.Object.Name == hat, atMost: 5);
        Frames(60);
    }

    [Fact]
    public void A_hat_is_only_tried_on_until_it_is_worn()
    {
        HatManager.Instance.UnlockHat("cowboy");
        var before = Player.Instance.Position;
        UIController.Instance.ShowHatSelection();
        ZooAirshipManager.Instance.GetAirship()!.WelcomeRider();
        Frames(2);
        Assert.Equal(HatRewardScreen.Stage, Player.Instance.Position);
        Wardrobe.tabs.SelectUI(CharacterEquipmentUIBase.UIType.Hat);
        // The hat a new player starts with and the cowboy hat make 2. One cell of the row is the
        // dice and not a hat, hence the 1 taken off.
        Assert.Equal($"2/{Hats.row.Cells.Count - 1}", Hats.collectedCountText.Value);

        Bring("viking");
        Assert.Equal("???", Hats.hatNameText.Value);
        // Equipping a locked hat must do nothing: the worn index stays 0, and leaving the tab puts
        // the straw hat back on the rider.
        Hats.EquipOnclick();
        Assert.Equal(0, Looks.hatIndex);
        Wardrobe.tabs.SelectUI(LassoSelectUI.SelectType.Right);
        Assert.Equal("strawhat", Looks.currHatDef!.Object.Name);

        Wardrobe.tabs.SelectUI(LassoSelectUI.SelectType.Left);
        Bring("cowboy");
        Hats.EquipOnclick();
        Wardrobe.Hide();
        // An unlocked hat that was equipped outlasts the closing, in the stored index and on the
        // rider's head alike.
        Assert.Equal((HatManager.Instance.GetHatIndexByName("cowboy"), "cowboy"), (Looks.hatIndex, Looks.currHatDef!.Object.Name));
        Assert.Equal((before, false), (Player.Instance.Position, UIController.Instance.hatRoot!.On));
        Assert.True(Player.Instance.rope!.meshObject!.On);
        NothingWentWrong();
    }

    /// <summary>Hats from gifts must not use up those of the ranks.</summary>
    [Fact]
    public void Each_rank_brings_a_hat_that_its_rider_lacks()
    {
        // Five random gifts come first, so that some of the hats meant for the ranks might already
        // be taken. Each rank must still add exactly one hat: rank 0 gives before + 1, rank 7
        // gives before + 8. A rank that repeated an owned hat would leave the count behind.
        var hats = HatManager.Instance;
        for (int gift = 0; gift < 5; gift++)
            RewardManager.Instance.HandleRewards("Gift", RewardManager.Instance.GetRewards("random_hat"), useRewardUI: false, showAni: false, null);
        int before = hats.numberOfUnlockedHats;
        foreach (var (rank, species) in AnimalManager.Instance.GetAnimalsMeta().Take(8).Index())
        {
            hats.LevelUpAnimal(species);
            Assert.Equal(before + rank + 1, hats.numberOfUnlockedHats);
        }
    }

    [Fact]
    public void Of_twenty_hats_a_new_player_has_one_and_the_dice_do_not_count()
    {
        // Both arrays are cut to the same length because they share their indexes. Of the 20
        // entries one is the dice, which leaves 19 to collect.
        var hats = HatManager.Instance;
        (hats.hatList, hats.hatsUnlocked) = (hats.hatList[..20], hats.hatsUnlocked[..20]);
        UIController.Instance.ShowHatSelection();
        Wardrobe.tabs.SelectUI(CharacterEquipmentUIBase.UIType.Hat);
        Assert.Equal("1/19", Hats.collectedCountText.Value);
    }

    [Fact]
    public void A_touch_brings_a_hat_to_the_middle_and_a_drag_turns_the_rider()
    {
        UIController.Instance.ShowHatSelection();
        Wardrobe.tabs.SelectUI(CharacterEquipmentUIBase.UIType.Hat);
        Frames(30);
        int middle = Hats.row.Centre;
        // The cells are seen by a camera of their own, so the point to touch has to be worked out
        // with that camera and not with the main one.
        var eye = UIController.Instance.hatSelectionCamera!.Object.Find("Buttons")!.Get<Camera>()!;
        var cell = Hats.row.Cells[middle + 1].Object;
        Tap(eye.ToScreen(cell.Position).AsVector2());
        PlayUntil(() => Hats.currentCenterHat == middle + 1, atMost: 3);

        var body = Player.Instance.offset!;
        var stage = new Vector2(Screen.Width / 2f, Screen.Height * 0.7f);
        // The finger moves 15 pixels per frame, from 0 to 135, with a frame after each step so
        // that the game sees a drag and not a jump.
        for (int i = 0; i < 10; i++)
        {
            Input.Feed(0, stage + new Vector2(i * 15, 0), down: true);
            Frames(1);
        }
        Input.Feed(0, stage, down: false);
        Frames(1);
        // The last argument is a tolerance of one degree. The rider must have turned by more than
        // that, and be back within it once the wardrobe is closed.
        Assert.NotEqual(0, body.LocalEuler.Y, 1f);
        Wardrobe.Hide();
        Assert.Equal(0, body.LocalEuler.Y, 1f);
        NothingWentWrong();
    }

    [Fact]
    public void The_arrows_end_at_the_outer_tabs()
    {
        UIController.Instance.ShowHatSelection();
        // The first entry is the state on opening, at the leftmost of three tabs. Two steps reach
        // the rightmost one, and the third must change nothing, so the last two entries are equal.
        List<(bool, bool)> arrows = [Arrows];
        for (int i = 0; i < 3; i++)
        {
            Wardrobe.tabs.SelectUI(LassoSelectUI.SelectType.Right);
            arrows.Add(Arrows);
        }
        Assert.Equal([(false, true), (true, true), (true, false), (true, false)], arrows);
    }

    static (bool, bool) Arrows => (Wardrobe.tabs.leftArrow.On, Wardrobe.tabs.rightArrow.On);

    [Fact]
    public void A_touch_hurries_the_show_of_a_new_hat()
    {
        var stage = UIController.Instance.hatRewardRoot!.Get<HatRewardScreen>()!;
        int hat = HatManager.Instance.PickOneRandomHat(), frames = 0;
        HatManager.Instance.ExchangeHatByIndex(hat);
        PlayUntil(() => stage.Object.Shown, atMost: 2);
        // After 100 frames the show is still running without its buttons, which proves that the
        // touch below is what brings them.
        Frames(100);
        Assert.False(stage.options!.On);
        Tap(new(Screen.Width / 2f, Screen.Height * 0.3f));
        // The loop gives up at 200 frames, so a show that hangs fails the range check and does not
        // run on for ever.
        for (; !stage.options.On && frames < 200; frames++) Frames(1);
        Assert.InRange(frames, 1, 60);
        Assert.True(HatManager.Instance.IsHatUnlocked(hat));
    }

    [Fact]
    public void The_show_of_a_hat_does_not_begin_with_the_name_of_the_last_one()
    {
        var stage = UIController.Instance.hatRewardRoot!.Get<HatRewardScreen>()!;
        // Only the second round can go wrong: by then the text has been used once and would still
        // be visible if the first show had not left it hidden.
        for (int show = 0; show < 2; show++)
        {
            HatManager.Instance.ExchangeHatByIndex(HatManager.Instance.PickOneRandomHat());
            PlayUntil(() => stage.Object.Shown, atMost: 5);
            Assert.False(stage.newHatText!.Object.Shown);
            PlayUntil(() => stage.options!.On, atMost: 10);
            stage.Equip();
            PlayUntil(() => !stage.Object.Shown, atMost: 5);
        }
    }

    [Fact]
    public void The_first_visit_gives_a_lasso()
    {
        var lassos = LassoManager.Instance;
        UIController.Instance.ShowHatSelection();
        var tab = Wardrobe.Object.GetInChildren<LassoSelectionScreenUI>()!;
        Assert.True(tab.focus.Object.Shown);
        // The guide covers the other tabs.
        Frames(20);
        var eye = UIController.Instance.hatSelectionCamera!.Object.Find("Buttons")!.Get<Camera>()!;
        // The arrow is touched at its true place on the screen, because the point is that the
        // guide catches the touch. Calling SelectUI would go past it.
        Tap(eye.ToScreen(Wardrobe.tabs.rightArrow.Position).AsVector2());
        Assert.IsType<LassoSelectionScreenUI>(Wardrobe.tabs.Current);
        tab.GetFreeLassoOnlick();
        Assert.Equal((int)LassoTutorialState.LassoTutorialcomplete, lassos.lassoTutorialController.lassoTutorialStateRecord.Value);
        Assert.True(lassos.IsLassoUnlock("lasso1002"));

        var stage = UIController.Instance.hatRewardRoot!.Get<HatRewardScreen>()!;
        PlayUntil(() => stage.options!.On, atMost: 12);
        // The new lasso is in use before Equip is pressed; Equip then leads back to the wardrobe,
        // where the guide must be gone.
        Assert.Equal("lasso1002", lassos.curLassoId.Value);
        stage.Equip();
        PlayUntil(() => Wardrobe.Object.Shown, atMost: 5);
        Assert.False(tab.focus.Object.Shown);
        Assert.Null(lassos.getTryTimesUI.Screen);
        NothingWentWrong();
    }
}
