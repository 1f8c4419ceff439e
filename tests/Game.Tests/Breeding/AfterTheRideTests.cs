/*
 * Plays through what happens when the rider comes home with a breeding match, and how finished
 * babies are welcomed. ComeBackWith sets the captured variant and runs the sequence that opens the
 * question, and Press then answers it by button name. Filling the one nest beforehand leads to the
 * "BreedFull" branch, where the player can skip the wait, watch a film or send the pair home. The
 * later tests cover the birth screen across restarts, before visitors arrive and for two babies in
 * a row.
 */
namespace Game.Tests.Breeding;

public sealed class AfterTheRideTests : BreedingGame
{
    static EndGameBreedUI Question => Scene.First<EndGameBreedUI>()!;

    /// <summary>
    /// Single throws unless exactly one shown button has this name, so a hidden or missing button
    /// fails the test right here.
    /// </summary>
    static void Press(string button) => Question.Object.All<Button>().Single(b => b.Object.Name == button && b.Object.Shown).Click.Invoke();

    static void ComeBackWith(string match)
    {
        // The variant must be set before the sequence starts, because the sequence asks about it.
        // Two frames give the question time to open.
        Nests.capturedBreedVariant = Skin(match);
        Breeding.Run(Breeding.EndGameBreedSequence());
        Frames(2);
    }

    [Fact]
    public void The_two_move_into_the_free_nest()
    {
        ComeBackWith("zebra0");
        Press("Breed");
        Frames(3);
        Assert.Equal("zebra0", Nest.activeBreedVariant?.id);
        Assert.Equal(BreedingManager.EndGameBreedingState.Complete, Breeding.endGameBreedingState);
    }

    [Fact]
    public void While_all_nests_are_taken_a_baby_that_comes_at_once_makes_room_for_them()
    {
        Nests.Breeding(Skin("buffalo0"));
        EconomyManager.Instance.EarnMoney(100_000, "test", "");
        ComeBackWith("zebra0");
        Press("BreedFull");
        Frames(2);
        // The price is read before the skip, since afterwards the nest holds the new pair and
        // would name another one.
        int price = Nest.GetFastForwardCost();
        Press("Skip");
        Frames(3);
        Assert.Equal(("zebra0", true, 100_000 - price),
            (Nest.activeBreedVariant?.id, Skin("buffalo0").hasBeenBred.Value, EconomyManager.Instance.CurrentMoney));
    }

    /// <summary>
    /// With nothing bought the old pair stays and the question is still open. With enough money the
    /// skip goes through after the shop closes, without a second press.
    /// </summary>
    [Theory, InlineData(0, "buffalo0"), InlineData(100_000, "zebra0")]
    public void Who_cannot_pay_for_it_is_led_to_the_shop_and_decides_anew(int bought, string inTheNest)
    {
        Nests.Breeding(Skin("buffalo0"));
        ComeBackWith("zebra0");
        Press("BreedFull");
        Frames(2);
        Press("Skip");
        PlayUntil(static () => UIController.Instance.shopUI is { Object.Shown: true }, atMost: 5);
        Wait(1);
        EconomyManager.Instance.EarnMoney(bought, "test", "");
        UIController.Instance.HideShop();
        Wait(1);
        Assert.Equal((inTheNest, bought == 0), (Nest.activeBreedVariant?.id, Scene.First<EndGameBreedUI>() is { IsClosing: false }));
        NothingWentWrong();
    }

    /// <summary>A film is offered for a nest if a single one is enough. It is never offered for a baby that is there already.</summary>
    [Theory, InlineData(30_000, false), InlineData(600, true), InlineData(0, false)]
    public void A_film_brings_a_baby_that_is_nearly_there(int secondsLeft, bool isOffered)
    {
        OfferVideos();
        // The breeding time is set before the pair moves in, so that there is a wait to shorten.
        // ReduceTime then leaves exactly secondsLeft.
        Skin("buffalo0").breedingTime = 1;
        Nests.Breeding(Skin("buffalo0"));
        Nest.ReduceTime(Nest.GetBreedingTime() - secondsLeft);
        ComeBackWith("zebra0");
        Press("BreedFull");
        Frames(2);
        Assert.Equal(isOffered, Question.rows[0].adOptionsObj.On);
    }

    static void SendHome(bool reallyDoes)
    {
        Press("BreedCancel");
        Frames(2);
        var question = Scene.First<OstrixDialogUI>()!;
        // The dialog is answered through its handlers. A refusal must leave the pair where it is,
        // so the same steps can be repeated with a yes.
        if (reallyDoes) question.OnConfirmClick();
        else question.OnCancelClick();
        Frames(20);
    }

    [Fact]
    public void Who_sends_a_pair_home_is_asked_again_and_may_still_say_no()
    {
        Nests.Breeding(Skin("buffalo0"));
        ComeBackWith("zebra0");
        Press("BreedFull");
        Frames(2);
        SendHome(reallyDoes: false);
        Assert.Equal("buffalo0", Nest.activeBreedVariant?.id);
        SendHome(reallyDoes: true);
        Assert.Null(Nest.activeBreedVariant);
        Assert.True(Question.buttonBreedBegin!.Shown);
        Question.Close();
        Frames(3);
        // Closing the question without choosing also completes the sequence, and the emptied nest
        // counts as free.
        Assert.Equal((BreedingManager.EndGameBreedingState.Complete, 1), (Breeding.endGameBreedingState, Nests.GetCurrentCanBreedCount()));
    }

    /// <summary>The nest is empty from the first start on, although nobody has seen the baby.</summary>
    [Fact]
    public void A_baby_that_nobody_has_seen_yet_is_shown_at_the_next_start()
    {
        Nests.Breeding(Skin("zebra1"));
        // Saving comes first, because the following starts read the stored state.
        Cloud.Provider.Storage.Save();
        ComeBack(daysLater: 12);
        AwaitTheTitle();
        // The first start got only as far as the title, so the baby is still unseen. The second
        // start shows it, and the third must not show it again.
        ComeBack(daysLater: 0);
        TouchToStart();
        PlayUntil(static () => Scene.First<BirthScreen>() is { options.Shown: true }, atMost: 20);
        ComeBack(daysLater: 0);
        TouchToStart();
        AnswerGreetings();
        Assert.Null(Scene.First<BirthScreen>());
    }

    /// <summary>Otherwise the ship would leave while the baby's card is still open.</summary>
    [Fact]
    public void Who_comes_home_for_the_visitors_welcomes_his_baby_before_they_come()
    {
        // The condition itself asks for the transition and is repeated until the game accepts it.
        PlayUntil(static () => Ships.IsAtRest && GM.Instance.TransitionToGame(), atMost: 10);
        PlayUntil(static () => Player.Instance.state == PlayerState.riding && GM.Instance.gameState == GameState.Game, atMost: 15);
        Nests.Breeding(Skin("zebra1"));
        // Taking off the whole breeding time makes the baby ready during the run, so it is waiting
        // when the player returns.
        Nest.ReduceTime(Nest.GetBreedingTime());
        Player.Instance.FallCrash();
        PlayUntil(static () => HudState() == "UI_gameOver", atMost: 25);
        GM.Instance.TransitionGameToZoo(null, startCruiseOnReturn: true);
        PlayUntil(static () => Scene.First<BirthScreen>() is { options.Shown: true }, atMost: 20);
        // The card stays open for five seconds, in which the ship must not set off. Only closing
        // it lets the visit go on.
        Wait(5);
        Assert.NotEqual(ZooAirshipState.CRUISE, Ship.currentState);
        Scene.First<BirthScreen>()!.Close();
        PlayUntil(static () => Ships.GetAirship() is { IsWaitingForGates: true }, atMost: 40);
        NothingWentWrong();
    }

    [Fact]
    public void Two_babies_that_came_meanwhile_are_welcomed_one_after_the_other_and_the_last_is_shown_at_home()
    {
        foreach (string baby in (string[])["ostrich0", "zebra1"])
        {
            BreedingManager.BeBred(Skin(baby));
            Breeding.OnBreedComplete(Skin(baby), wasSkipped: false);
        }
        // Both babies are reported before this call, which starts the welcomes.
        Breeding.HandleSuccessfulBreed();
        var seen = new List<string>();
        for (int i = 0; i < 2; i++)
        {
            // A screen that is still closing is passed over, or the first baby could be counted
            // twice.
            PlayUntil(static () => Scene.First<BirthScreen>() is { IsClosing: false, options.Shown: true }, atMost: 5);
            seen.Add(Scene.First<BirthScreen>()!.completeBabyName!.Value);
            Scene.First<BirthScreen>()!.Close();
            Frames(2);
        }
        Assert.Equal(2, seen.Distinct().Count());
        PlayUntil(static () => Ship.selectedBabyAnimal.Alive, atMost: 12);
        Assert.Equal(("zebra1", ZooAirshipState.INTERACTABLE), (Ship.selectedBabyAnimal!.animalVariantMeta?.id, Ship.currentState));
    }
}
