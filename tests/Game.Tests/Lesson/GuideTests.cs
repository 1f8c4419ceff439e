/*
 * Checks the voices that explain the game: the crew's chat, the guide's text box, the hints, and
 * the mask that blocks all input but one button. The mask lifts that button out of its parent and
 * has to give it back, so many tests compare parent, position and scale during the lift and after
 * ReOpenInput. Layout and animation need frames to settle, which is why Frames stands between a
 * change and its check. Crew, Mask and Box belong to the running game, so each test enters the zoo
 * before it uses them.
 */
using Trovano;

namespace Game.Tests.Lesson;

public sealed class GuideTests : FreshGame
{
    static CutsceneManager Crew => CutsceneManager.Instance;
    static InputBlocker Mask => UIController.Instance.inputBlocker!;
    static TutorialTextBox Box => TutorialController.Instance.tutorialTextBox!;

    /// <summary>
    /// Tells the crew of a tap directly, without a touch at any place, and then lets the frames
    /// pass in which the chat answers.
    /// </summary>
    static void Tap(int frames = 1)
    {
        Crew.ScreenTapped();
        Frames(frames);
    }

    [Fact]
    public void The_first_tap_completes_a_line_and_the_second_closes_it()
    {
        EnterTheZoo();
        var chat = Crew.Run(Crew.ManageChat(CharacterName.Wendel, "Welcome", 200));
        Assert.True(Crew.chatBox!.Object.Shown);
        Frames(10);
        string whole = Texts.Get("chatWendelWelcome0");
        // The letters still to come are already in the text, behind a tag that makes them
        // transparent. The tag splits the sentence, so the whole line is not found until it is
        // complete.
        Assert.Contains("<color=#00000000>", Crew.chatText!.Value);
        Assert.DoesNotContain(whole, Crew.chatText.Value);
        Tap(2);
        Assert.StartsWith(whole, Crew.chatText.Value);
        Assert.True(Crew.chatBox.Object.Shown);
        Tap(2);
        Assert.True(chat.Done && !Crew.chatBox.Object.Shown);

        // A text that has just been completed stays for a moment, so that it can be read.
        chat = Crew.Run(Crew.ManageChat(CharacterName.Wendel, "Welcome", 200));
        // This time nobody taps and the line writes itself to its end.
        PlayUntil(() => Crew.chatText.Value.StartsWith(whole), atMost: 5);
        // A tap right after that must not close the line. Only the tap 17 frames later does.
        Tap(5);
        Assert.False(chat.Done);
        Frames(12);
        Tap(2);
        Assert.True(chat.Done);
        // A chat with nothing to say has to be done when Run returns, without a frame or a tap.
        Assert.True(Crew.Run(Crew.ManageChat(CharacterName.Tobin, "Nothing", 0)).Done);
    }

    [Fact]
    public void Whoever_leaves_the_map_that_is_explained_to_him_is_free_again()
    {
        EnterTheZoo();
        EconomyManager.Instance.EarnMoney(100, "test", "test");
        UIController.Instance.ShowLevelSelect();
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.MapUpgrade);
        PlayUntil(static () => Mask.Object.Shown, atMost: 3);
        Frames(30);
        // The key is held for two frames and then released, so the game sees both the press and
        // the release.
        Input.Feed(Key.Escape, down: true);
        Frames(2);
        Input.Feed(Key.Escape, down: false);
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 3);
        Frames(30);
        // The last value shows that the lifted button has left the mask's holder, where it would
        // otherwise stay above the closed map.
        Assert.Equal((false, false, null), (Mask.Object.Shown, Box.Object.Shown, Mask.alwaysPressable!.Object.Find("Upgrade")));
    }

    /// <summary>Over the results, the guide would leave only the zoo's map open, although the player is not in the zoo.</summary>
    [Fact]
    public void Who_rides_off_before_the_guide_has_begun_is_not_held_by_it()
    {
        EnterTheZoo("zoo");
        AnswerGreetings();
        // No frame runs between this call and the start of the ride, so the guide is asked for but
        // has not begun.
        TutorialTextBox.Show("OpenMap");
        GM.Instance.StartGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 10);
        Frames(120);
        Assert.Equal((false, false), (Mask.Object.Shown, Box.Object.Shown));
    }

    [Fact]
    public void A_lifted_button_returns_to_its_exact_place()
    {
        EnterTheZoo();
        var (map, shop) = (UIController.Instance.zoo!.mapHolder!, UIController.Instance.zoo.shopHolder!);
        var (row, place) = (map.Parent!, map.SiblingIndex);
        var at = map.Position;
        // Lifting changes the parent but must not move the button on the screen.
        Mask.BlockInputExcept(map, showTutorialFinger: true);
        Frames(2);
        Assert.NotEqual(row, map.Parent);
        Assert.Equal(at, map.Position);
        // The mask goes straight to another button without being opened in between. It has to put
        // the first one back at its old place among its siblings, or the row would change its
        // order.
        Mask.BlockInputExcept(shop, showTutorialFinger: true);
        Assert.Equal((row, place), (map.Parent, map.SiblingIndex));
        Mask.ReOpenInput();
        Frames(2);
        Assert.False(Mask.Object.Shown);
        Assert.Equal(at, map.Position);

        // If the only open button disappears, the mask has to open too.
        Mask.BlockInputExcept(map, showTutorialFinger: false);
        // The button is switched off while it is lifted. Nobody could press it any more, and the
        // mask would hold the player for good.
        map.On = false;
        Frames(2);
        Assert.False(Mask.Object.Shown);
    }

    [Fact]
    public void A_lifted_button_can_be_seen_after_the_window_has_changed()
    {
        EnterTheZoo();
        Screen.Resize(1280, 720);
        var side = Kit.Column("Side", 8).At(Anchor.TopRight, -20, -200, 100, 400).Outermost().With(Kit.Button("Flag", Hue.Green, ""));
        var flag = UIController.Instance.uiAnim!.Object.Add(side).Find("Flag")!;
        Frames(2);
        Mask.BlockInputExcept(flag, showTutorialFinger: true);
        // The window turns upright while the button hangs in the mask, where its own column no
        // longer places it.
        Screen.Resize(720, 1280);
        Frames(4);
        var lifted = flag.Position;
        Mask.ReOpenInput();
        Frames(2);
        // After the release the column places the button itself, so equal positions prove that the
        // mask had followed the new layout.
        Assert.Equal(flag.Position, lifted);
    }

    [Fact]
    public void A_sentence_that_soon_follows_another_can_be_read_in_a_wide_window()
    {
        Screen.Resize(1280, 720);
        EnterTheZoo();
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.RouletteTicketGo);
        // A single frame lies between the two sentences, so the second comes while the first is
        // still appearing.
        Frames(1);
        TutorialTextBox.Show(TutorialTextBox.TutorialKeys.RouletteTicketSpin);
        Frames(30);
        Assert.InRange(MiddleOf(Box.Object).Y, 0, Screen.Height);
    }

    /// <summary>In a wide window some parts of a screen are enlarged, and the button with them.</summary>
    [Fact]
    public void A_lifted_button_keeps_the_size_of_its_neighbours()
    {
        EnterTheZoo();
        Screen.Resize(1280, 720);
        var drawer = UIController.Instance.uiAnim!.Object.Add(Kit.Box("Drawer").Fill().InWide(Anchor.Right, 0, 470)
            .With(Kit.Button("Flag", Hue.Green, "").At(Anchor.Bottom, 0, 100, 200, 100)));
        var flag = drawer.Find("Flag")!;
        Frames(2);
        Mask.BlockInputExcept(flag, showTutorialFinger: true);
        // When it springs back after a press, it sets its own size.
        IShowsState look = flag.Get<ButtonLook>()!;
        // Press and release both animate the size. The animation must end at the size the drawer
        // gives, not at the plain size of one.
        look.Show(ControlState.Pressed, instant: false);
        Frames(10);
        look.Show(ControlState.Normal, instant: false);
        Frames(30);
        // The scale on the screen is compared, because the button has another parent while it is
        // lifted and its local scale alone says nothing.
        Assert.Equal(drawer.LossyScale.X, flag.LossyScale.X, 0.001f);
        Screen.Resize(720, 1280);
        Frames(4);
        Assert.Equal(drawer.LossyScale.X, flag.LossyScale.X, 0.001f);
        Mask.ReOpenInput();
        // Back in the drawer the local scale has to be one again, or the drawer's enlargement
        // would count twice.
        Assert.Equal(Vector3.One, flag.LocalScale);
    }

    [Fact]
    public void A_button_that_is_lifted_out_of_a_list_while_the_window_changes_keeps_to_the_list()
    {
        EnterTheZoo();
        Screen.Resize(1280, 720);
        var list = Kit.List("List", narrowest: 300).At(Anchor.TopRight, 0, -200, 600, 800).Outermost();
        list.Rows.With(Kit.Button("Card", Hue.Green, "").Sized(0, 100));
        var card = UIController.Instance.uiAnim!.Object.Add(list).FindDescendant("Card")!;
        Frames(2);
        Screen.Resize(720, 1280);
        // No frame runs between the resize and the lift, so the list has not yet laid out its rows
        // for the new window when the card leaves it.
        Mask.BlockInputExcept(card, showTutorialFinger: true);
        Frames(4);
        var lifted = (card.Position, card.LossyScale);
        Mask.ReOpenInput();
        Frames(2);
        Assert.Equal((card.Position, card.LossyScale), lifted);
        Assert.Equal(Vector3.One, card.LocalScale);
    }

    [Theory]
    [InlineData(720, 1280)]
    [InlineData(1920, 1080)]
    public void A_pen_stays_open_in_the_mask(int width, int height)
    {
        EnterTheZoo();
        Screen.Resize(width, height);
        Frames(2);
        var pen = Scene.Add(new GameObject("pen") { Position = CameraTargetZoo.Instance.Position + new Vector3(0, 0, 40) });
        // The open place is ten metres beside the object's own position, so the mask has to add
        // the offset before it projects the place onto the screen.
        Mask.BlockInputExcept(pen, new(10, 0, 0), showTutorialFinger: true);
        Frames(2);
        var camera = Camera.Main!;
        var place = pen.Position + new Vector3(10, 0, 0);
        // In a wide window the ship lies across the screen.
        var half = (width > height ? camera.Object.Right : Vector3.UnitX) * 7.5f;
        // Anchors and viewport positions are both fractions of the screen, so they can be compared
        // directly.
        Assert.Equal(camera.ToViewport(place - half).X, Mask.leftBlocker!.AnchorMax.X, 0.01f);
        Assert.Equal(camera.ToViewport(place + half).X, Mask.rightBlocker!.AnchorMin.X, 0.01f);
        var under = new List<GameObject>();
        var middle = camera.ToScreen(place);
        // A touch in the middle of the gap must meet no part of the mask, while one near the
        // corner has to meet it.
        UIEvents.Under(new(middle.X, middle.Y), under);
        Assert.DoesNotContain(under, o => o.GetInParents<InputBlocker>() is not null);
        UIEvents.Under(new(20, 20), under);
        Assert.Contains(under, o => o.GetInParents<InputBlocker>() is not null);
    }

    [Fact]
    public void Sentences_come_and_go()
    {
        EnterTheZoo();
        Box.ShowTextBox("CatchMoreAnimals", showBacking: true);
        // Hides the box only if one of these keys is showing. Another sentence stays, so a late
        // call cannot take away its successor.
        Box.HideTextBox("OpenMap", "StartFirstCruise");
        Assert.Equal(("CatchMoreAnimals", true), (Box.currentKey, Box.Object.Shown));
        // The sentence is still there after 350 frames and gone after 370.
        Frames(60 * 6 - 10);
        Assert.True(Box.Object.Shown);
        Frames(20);
        Assert.False(Box.Object.Shown);
        // Goes through the public fields of the key class, so a new key without a text fails here.
        foreach (var key in typeof(TutorialTextBox.TutorialKeys).GetFields()) Assert.NotNull(Texts.Find("tutText" + key.Name));
        NothingWentWrong();
    }

    [Fact]
    public void No_hint_comes_twice_in_a_row()
    {
        EnterTheZoo();
        var hints = HintManager.Instance;
        string before = "";
        for (int i = 0; i < 100; i++)
        {
            string hint = hints.GetHint();
            Assert.NotEqual("", hint);
            Assert.NotEqual(before, hint);
            before = hint;
        }
        // With a single hint left, the second call returns an empty string rather than the same
        // hint again.
        hints.hintArray = [new() { localisationKey = "Hats" }];
        Assert.NotEqual("", hints.GetHint());
        Assert.Equal("", hints.GetHint());
        // A hint without a minimum level passes at 99, while one that asks for level 2 is refused
        // at level 1.
        Assert.True(hints.HintCondition_ShipLevel(new() { localisationKey = "" }, 99));
        Assert.False(hints.HintCondition_ShipLevel(new() { localisationKey = "", minShipLevel = 2 }, 1));
        Assert.False(hints.HintCondition_NPSActiveArea(new() { localisationKey = "", npsArea = Area.arctic }));

        var forThoseWhoNeverBought = new Hint { localisationKey = "", mustNotHaveMadePurchase = true };
        Assert.True(hints.HintCondition_NonPayingPlayer(forThoseWhoNeverBought));
        AdManager.Instance.SetIniterstitialPayment();
        Assert.False(hints.HintCondition_NonPayingPlayer(forThoseWhoNeverBought));
    }

    /// <summary>A shop builds its rows again after a purchase.</summary>
    [Fact]
    public void A_lifted_button_leaves_the_screen_with_its_row()
    {
        EnterTheZoo();
        var row = UIController.Instance.uiAnim!.Object.Add(Kit.Box("Row").At(Anchor.Centre).With(Kit.Button("Buy", Hue.Green, "").At(Anchor.Centre)));
        var button = row.Find("Buy")!;
        Mask.BlockInputExcept(button, showTutorialFinger: true);
        // The row dies while its button hangs in the mask, so the button does not go with it.
        // ReOpenInput finds no parent to return it to and has to remove it.
        row.DestroyNow();
        Mask.ReOpenInput();
        Frames(1);
        Assert.False(button.Alive);
    }
}
