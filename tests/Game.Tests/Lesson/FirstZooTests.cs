/*
 * Plays a new player's first visit to the zoo, with the crew's speech, the guide's text box and
 * the mask that leaves one thing open to the finger. ComeHome builds the common start: two animals
 * in their pens and the welcome running. From there a test either calls ScreenTapped on the crew
 * until the speech is over, or touches the screen through TapWhatIsShown. The guide's current key
 * tells how far the lesson has come. ComeHome has to run first, because Box and Mask look up the
 * running game at each use.
 */
using Trovano;

namespace Game.Tests.Lesson;

public sealed class FirstZooTests : LessonGame
{
    static TutorialTextBox Box => Lesson.tutorialTextBox!;
    static InputBlocker Mask => UIController.Instance.inputBlocker!;

    /// <summary>Comes home with a buffalo and a zebra, as after the first ride.</summary>
    static void ComeHome()
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Calendar = FirstDay });
        TellAge(30);
        Frames(2);
        ZooAirshipUpgradeManager.Instance.GetUpgradeController(ZooAirshipType.REGULAR)!.UnlockedAreaIdx.Value = 1;
        foreach (string id in (string[])["buffalo0", "zebra0"])
            ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(id), "mOtto", constructEnclosure: true);
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
        // The welcome is started by hand here and is still running when ComeHome returns, so a
        // test has to tap through it or restart the game.
        CutsceneManager.Instance.Run(CutsceneManager.Instance.RunShipTutorialCutscene());
    }

    /// <summary>Taps some wrong places first, and then the one that is shown.</summary>
    static void TapWhatIsShown(string key)
    {
        // Key, text and mask have to be there together, since the key can be set while the box is
        // still hidden.
        PlayUntil(() => Box.currentKey == key && Box.Object.Shown && Mask.Object.Shown, atMost: 15);
        Pass(1.5f);
        // Two opposite corners and the middle of one edge: a tap that the mask let through could
        // move the guide on, and the key would no longer match.
        foreach (var wrong in (Vector2[])[new(10, 10), new(Screen.Width / 2f, 20), new(Screen.Width - 10, Screen.Height - 10)]) Tap(wrong);
        Assert.Equal(key, Box.currentKey);
        var light = Mask.animalRing!.Object.On ? Mask.animalRing : Mask.plate!;
        // The hand comes from below, or from the side if there is no room, because the text is above.
        var hand = Mask.tutorialFinger!.AnchoredPosition - light.AnchoredPosition;
        // The hand passes if it is within 5 of the middle sideways, or if it is level with the
        // light and not too far beside it. For a light 200 wide the limit is 200 / 2 + 100 = 200.
        Assert.True(MathF.Abs(hand.X) < 5 || MathF.Abs(hand.Y) < 5 && MathF.Abs(hand.X) < light.Width / 2 + 100, $"{key}: the hand is off by {hand}");
        if (light == Mask.plate) Assert.True(hand.Y < 5, $"{key}: the hand lies over the words");
        Tap(MiddleOf(light.Object));
    }

    /// <summary>With a buffalo's pen that was enlarged early the gates are still closed. A mask with only that button open could never be left.</summary>
    [Theory]
    [InlineData(0, true)]
    [InlineData(1, false)]
    [InlineData(3, true)]
    public void The_crew_points_at_the_gate_only_when_it_opens(int buffaloLevel, bool points)
    {
        ComeHome();
        ZooManager.Instance.UpgradeGenus(GenusName.zebra, prepaidUpgrade: true);
        // The loop includes its upper bound, so level 0 means one upgrade and level 3 means four.
        // The zebra's pen gets one in each case.
        for (int level = 0; level <= buffaloLevel; level++) ZooManager.Instance.UpgradeGenus(GenusName.buffalo, prepaidUpgrade: true);
        // The HUD has to leave this state first, or the next wait would end before the crew has
        // begun.
        PlayUntil(static () => HudState() != "UI_zooOpen", atMost: 5);
        PlayUntil(static () => { CutsceneManager.Instance.ScreenTapped(); return HudState() == "UI_zooOpen"; }, atMost: 15);
        Pass(2);
        Assert.Equal((points, points), (Box.Object.Shown, Mask.Object.Shown));
    }

    [Fact]
    public void The_crew_welcomes_the_player_until_he_has_heard_it()
    {
        static bool IsSpeaking() => CutsceneManager.Instance.chatBox is { Object.Shown: true };
        static void CloseAndOpenTheGame()
        {
            ComeBack(daysLater: 0);
            TouchToStart();
        }
        ComeHome();
        TutorialController.Teach();
        PlayUntil(IsSpeaking, atMost: 5);
        // The game is closed in the middle of the speech, so the crew has to begin again.
        CloseAndOpenTheGame();
        PlayUntil(IsSpeaking, atMost: 15);
        PlayUntil(static () => { CutsceneManager.Instance.ScreenTapped(); return Box.Object.Shown; }, atMost: 15);
        CloseAndOpenTheGame();
        // Either of the two ends the wait, so a crew that repeats itself fails at the key below
        // and not by running out of time.
        PlayUntil(static () => IsSpeaking() || Box.Object.Shown, atMost: 15);
        Assert.Equal("SelectBuffalo", Box.currentKey);
        NothingWentWrong();
    }

    /// <summary>His first rides have brought enough coins for a level, so the guide to the map used to speak at the same time.</summary>
    [Fact]
    public void Whoever_closed_the_game_before_the_welcome_hears_nobody_but_the_crew()
    {
        ComeHome();
        TutorialController.Teach();
        EconomyManager.Instance.EarnMoney(300, "test", "run");
        ComeBack(daysLater: 0);
        TouchToStart();
        PlayUntil(static () => CutsceneManager.Instance.chatBox is { Object.Shown: true }, atMost: 15);
        // Gives the guide two frames in which it could start to talk over the crew.
        Frames(2);
        Assert.False(Box.Object.Shown, $"The guide says {Box.currentKey} meanwhile");
        NothingWentWrong();
    }

    [Fact]
    public void The_crew_leads_to_the_first_visitors_and_the_first_level()
    {
        ComeHome();
        PlayUntil(static () => { CutsceneManager.Instance.ScreenTapped(); return Box.Object.Shown; }, atMost: 15);
        foreach (string key in (string[])["SelectBuffalo", "BuildBuffaloEnclosure", "SelectZebra", "BuildZebraEnclosure", "StartFirstCruise"])
            TapWhatIsShown(key);
        PlayUntil(static () => HudState() is "UI_zooCruiseOptions" or "UI_zooCruiseOptionsAds", atMost: 20);
        Pass(1);
        Tap(MiddleOf(UIController.Instance.uiAnim!.Object.FindDescendant("Gates")!));
        PlayUntil(static () => Box.currentKey == "CatchMoreAnimals", atMost: 30);
        // Nothing is tapped here: this sentence has to go by itself.
        PlayUntil(static () => !Box.Object.Shown, atMost: 8);
        // Checked before the 1000 is added, so the money can only have come in on the way here.
        Assert.True(EconomyManager.Instance.CurrentMoney > 0);

        // The player comes home from a good run with enough coins.
        EconomyManager.Instance.EarnMoney(1000, "test", "run");
        CameraTargetZoo.Instance.EnterZoo();
        foreach (string key in (string[])["OpenMap", "MapUpgrade"]) TapWhatIsShown(key);
        PlayUntil(static () => ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()!.GetAirshipUpgradeLevel() == 1, atMost: 15);
        PlayUntil(static () => !Box.Object.Shown && !Mask.Object.Shown, atMost: 15);
        NothingWentWrong();
    }
}
