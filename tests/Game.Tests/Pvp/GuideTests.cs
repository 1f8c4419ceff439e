/*
 * Plays the guide that leads a new player to his first race, and checks when it must hold back.
 * NeverHasRaced brings the player into the zoo with race data reset and calls OnZooTransition,
 * which gives the guide its chance to begin. The tests then put a ride, a birth or a restart in
 * its way. Races.ui.Leads tells whether the guide has the player by the hand, while TutorialStep
 * and PlayCount hold how far he has come. Where the guide must stay away, every frame is checked,
 * because a short appearance would be missed at the end.
 */
namespace Game.Tests.Pvp;

/// <summary>The guide from the flag in the zoo to the first race, and back home.</summary>
public class GuideTests : RacingGame
{
    /// <summary>A player who can race but has never done so.</summary>
    static void NeverHasRaced(bool shortWay)
    {
        EnterTheZoo("late");
        UIPopupManager.Instance.StopPopup();
        EvolutionManager.Instance.CurrentAnimalId = AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.animalVariantsMeta[0].id;
        // The order matters: first the old race data goes, then the kind of guide is chosen, and
        // the transition comes last so that it meets both.
        Data.DebugResetData();
        Data.onlineData.newTutorial = shortWay;
        Races.OnZooTransition();
    }

    [Theory]
    [InlineData(true), InlineData(false)]
    public void A_finger_finds_its_way_to_the_first_race_and_home(bool shortWay)
    {
        NeverHasRaced(shortWay);
        Assert.False(Races.IsEnable());
        Bot.Start(1);
        PlayUntil(static () => PVPManager.IsRacing, atMost: 120);
        // Step 1 is already reached when the first race begins, not when it ends. Whoever quits
        // during that race therefore continues from step 1.
        Assert.Equal(1, Data.TutorialStep);
        PlayUntil(static () => Data.IsTutorialComplete, atMost: 900);
        Assert.Equal((1, GameState.Zoo, false), (Data.PlayCount, GM.Instance.gameState, UIController.Instance.inputBlocker!.Object.Shown));
        // Only the long way leaves the tutorial animal with the player. After the short way it
        // must be unknown or not owned.
        Assert.Equal(!shortWay, AnimalManager.Instance.GetAnimalVariant(PVPDataController.PVP_TUTORIAL_ANIMAL) is not null
            && RewardInfo.Create(RewardType.Animal, PVPDataController.PVP_TUTORIAL_ANIMAL, 1)!.IsOwn());
        NothingWentWrong();
    }

    /// <summary>He was told that there is no network.</summary>
    [Fact]
    public void Whoever_asks_for_races_as_soon_as_he_has_a_pet_is_led_there()
    {
        NeverHasRaced(shortWay: true);
        // Stops what OnZooTransition has set going, so that the call of ShowMainUI is what leads
        // the player.
        Races.ui.StopRoutines();
        Assert.False(Races.IsEnable());
        Races.ui.ShowMainUI();
        PlayUntil(static () => Races.ui.Leads, atMost: 20);
    }

    /// <summary>The page of the races used to cover the ride that the player had begun.</summary>
    [Fact]
    public void Whoever_sets_out_on_a_ride_first_is_led_another_time()
    {
        NeverHasRaced(shortWay: true);
        LogIn();
        // Gives the player a name. No callback is passed, so the test does not wait for the
        // answer.
        Races.net.UpdatePlayerName("[en]Hanna", null);
        Races.OnZooTransition();
        // The ride has to begin just when the zoo is open and the Race button can be seen, for
        // that is when guide and ride can get in each other's way.
        PlayUntil(
            static () => HudState() == "UI_zooOpen" && UIController.Instance.uiAnim!.Object.FindDescendant("RightPanel")?.Find("Race") is { Shown: true },
            atMost: 20);
        Frames(5);
        GM.Instance.TransitionZooToGame();
        for (int frame = 0; frame < 600; frame++)
        {
            Loop.Frame();
            Assert.Null(Scene.First<PVPMainUI>());
        }
    }

    [Fact]
    public void Nobody_is_led_to_the_races_while_he_looks_at_his_newborn_zebra()
    {
        NeverHasRaced(shortWay: true);
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        GM.Instance.TransitionZooToGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 60);
        Frames(30);
        // The foal is born while the player is still out on a ride, so its screen waits for him at
        // home.
        BreedingManager.Instance.OnBreedComplete(AnimalManager.Instance.GetAnimalVariant("zebra0"), wasSkipped: false);
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => Scene.First<BirthScreen>() is not null, atMost: 30);
        LookOn();
        BreedingManagerUI.Instance.UIResponse_BreedingCompleteContinue();
        LookOn();
        // After the birth screen the airship is still turned to an animal. Only when nothing is
        // selected any more may the guide begin.
        ZooAirshipManager.Instance.GetAirship()!.DeselectAll();
        // The condition also acts: CloseOne is called in each frame, and Leads is looked at only
        // once it reports that there was nothing to close.
        PlayUntil(static () => !CloseOne() && Races.ui.Leads, atMost: 30);
        Assert.Null(Scene.First<WindowScreen>());

        static void LookOn()
        {
            for (int frame = 0; frame < 200; frame++)
            {
                Loop.Frame();
                Assert.False(Races.ui.Leads);
            }
        }
    }

    /// <summary>The guide and the card of the baby came at the same moment, one over the other.</summary>
    [Fact]
    public void Nobody_is_led_to_the_races_over_a_baby_that_was_born_while_he_looked_into_a_pen()
    {
        NeverHasRaced(shortWay: true);
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        PlayUntil(static () => ZooAirshipManager.Instance.IsAtRest && HudState() == "UI_zooOpen", atMost: 20);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        // With a pen selected the zoo is not at rest, so the transition and the birth both happen
        // while the player is looking elsewhere.
        ship.SelectEnclosure(ship.GetEnclosureForAnimalMeta(AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!));
        Races.OnZooTransition();
        Frames(60);
        BreedingManager.Instance.OnBreedComplete(AnimalManager.Instance.GetAnimalVariant("zebra0"), wasSkipped: false);
        ship.DeselectAll();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 5);
        // A few frames after the zoo has opened again, guide and baby are both due, and the click
        // on the baby must win.
        Frames(6);
        HomeButtons.All.First(static button => button.Name == "Baby").Click();
        for (int frame = 0; frame < 300; frame++)
        {
            Loop.Frame();
            Assert.False(Races.ui.Leads);
        }
        // Without this the test would also pass if the click had opened nothing at all.
        Assert.NotNull(Scene.First<BirthScreen>());
    }

    /// <summary>Before his first race the guide begins again. After it only the player's own card is left to show, and after two races nothing.</summary>
    [Theory]
    [InlineData(0, 0, false, 0), InlineData(0, 1, true, 2), InlineData(1, 0, false, 1), InlineData(1, 1, true, 2), InlineData(1, 2, false, 2), InlineData(2, 3, false, 2)]
    public void Whoever_closed_the_game_goes_on_where_he_was(int step, int races, bool opens, int then)
    {
        NeverHasRaced(shortWay: true);
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        (Data.TutorialStep, Data.PlayCount) = (step, races);
        // The step and number of races set above must survive this restart, since the guide
        // decides by both.
        ComeBack(daysLater: 0);
        TouchToStart();
        PlayUntil(Races.IsEnable, atMost: 20);
        bool hasOpened = false;
        // The flag gathers what was seen after each frame, so a page that opened and closed again
        // still counts. With step 0 and one race it must open and the step go to 2. With step 1
        // and two races it stays shut, yet the step goes to 2 all the same.
        for (int frame = 0; frame < 600; frame++, hasOpened |= Scene.First<PVPMainUI>() is not null) Loop.Frame();
        Assert.Equal((opens, then), (hasOpened, Data.TutorialStep));
        // Input is blocked only for a player without any race, because for him the guide has begun
        // again.
        Assert.Equal(races == 0, UIController.Instance.inputBlocker!.Object.Shown);
    }
}
