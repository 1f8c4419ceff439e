/*
 * Checks that steeds, hats, worlds and lassos which the player has only for a time are withdrawn
 * at the end, and that his own choice comes back. The tests act on the game's singletons: they
 * enter the zoo, put on what is his, hand out loans through RewardManager and then let the clock
 * run, either in the running game or across a restart. Choose and Wear set the state to return to,
 * and Told plays on while it gathers the messages. The lasso test differs in that its loan is used
 * up by rides and not by days.
 */
namespace Game.Tests.Vip;

/// <summary>What is lent replaces nothing for good.</summary>
public sealed class LoanTests : FreshGame
{
    static ZooManager Zoo => ZooManager.Instance;
    static HatManager Hats => HatManager.Instance;
    static PlayerCustomizer Looks => PlayerCustomizer.Instance;
    static string Hat => Hats.hatList[Looks.hatIndex].Object.Name;
    static Area World => WorldManager.Instance.GetSelectedWorld(ZooAirshipType.SPACE)!.area;

    /// <summary>
    /// The assertion at the end makes a choice that did not take effect fail here, and not later as
    /// a seeming error of the loan.
    /// </summary>
    static void Choose(string steed, string hat, Area world)
    {
        Zoo.SetStartingAnimal(AnimalManager.Instance.GetAnimalVariant(steed), isRandom: false);
        Wear(hat);
        WorldManager.Instance.SetSelectedWorld(ZooAirshipType.SPACE, WorldManager.Instance.GetWorldMetaByArea(world));
        Assert.Equal((steed, hat, world), (Zoo.GetStartingAnimal()!.id, Hat, World));
    }

    static void Wear(string hat)
    {
        Looks.SwitchToHat(Hats.GetHatIndexByName(hat), save: false, allowRandom: false);
        Looks.EquipHat();
    }

    /// <summary>
    /// Plays frames until that many real seconds are over and keeps each different toast text once,
    /// in the order of appearance. A text that is shown again adds nothing, so a caller's
    /// Assert.Single speaks of different texts and not of how often one was shown.
    /// </summary>
    static List<string> Told(float within)
    {
        var told = new List<string>();
        for (double end = Time.Real + within; Time.Real < end; Loop.Frame())
        {
            if (Scene.First<UIToast>() is { Object.Shown: true, toast.Value: { Length: > 0 } words } && !told.Contains(words)) told.Add(words);
            CloseOne();
        }
        return told;
    }

    [Theory, InlineData(true), InlineData(false)]
    public void When_it_is_over_the_player_has_what_he_had_before_and_is_told_so(bool whileClosed)
    {
        EnterTheZoo("late");
        KnowBadges();
        AnswerGreetings();
        // Olympus is bought for good and can be returned to. The Great Wall is not bought, so it
        // is his only through the reward below.
        foreach (var area in (Area[])[Area.jurassic, Area.olympus]) UnlockAreaManager.Instance.PurchaseSuccessUnlockArea(area);
        Hats.UnlockHat("crown");
        Choose("lion3", "crown", Area.olympus);
        foreach (string id in (string[])["sub_3_unicorn", "try_3_hat_starwizard", "try_3_greatwall"])
            RewardManager.Instance.GetReward(id)!.Handle("test", isTransition: false, onAniEnd: null);
        Choose("unicorn", "starwizard", Area.greatwall);
        // What he catches in the lent world is his.
        AnimalManager.Instance.GetAnimalMeta(GenusName.monkey)!.hasZooSlot.Value = true;
        Zoo.AddAnimalByAnimalId("monkey0");
        // The name is read while she is still lent, because the messages are searched for it after
        // she has gone.
        string unicorn = Zoo.GetAnimalName("unicorn");
        Frames(2);

        // Both ways go beyond the three days of the loans: thirty days pass while the game is
        // closed, or 3.1 days while it runs.
        if (whileClosed)
        {
            ComeBack(daysLater: 30);
            TouchToStart();
        }
        else Pass(TimeSpan.FromDays(3.1));
        var told = Told(within: 60);
        Assert.Equal(("lion3", "crown", Area.olympus), (Zoo.GetStartingAnimal()!.id, Hat, World));
        foreach (string gone in (string[])[unicorn, Hats.GetHatByName("starwizard")!.hatName, "Great Wall"])
            Assert.Single(told, words => words.Contains(gone, StringComparison.Ordinal));
        Assert.DoesNotContain(UnlockAnimalTipsControl.Waiting(), static animal => animal.id == "monkey0");
        GM.Instance.TransitionZooToZoo(ZooAirshipType.SPACE);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship<ZooAirshipSpace>()?.currentState == ZooAirshipState.INTERACTABLE, atMost: 30);
        Assert.True(Zoo.GetEnclosureOfGenus(GenusName.monkey)?.HasAnimal("monkey0"));
        NothingWentWrong();
    }

    /// <summary>He stayed aboard, and "Play" still led to the world that was over.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void Whoever_was_lent_the_only_world_of_a_ship_flies_home_when_it_is_over(bool onARide)
    {
        EnterTheZoo("zoo");
        KnowBadges();
        AnswerGreetings();
        RewardManager.Instance.GetReward("try_3_greatwall")!.Handle("test", isTransition: false, onAniEnd: null);
        // The last day has begun already. At the beginning of a day everybody is at home.
        Pass(TimeSpan.FromDays(2.99));
        ComeBack(daysLater: 0);
        TouchToStart();
        AnswerGreetings();
        GM.Instance.TransitionZooToZoo(ZooAirshipType.SPACE);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship<ZooAirshipSpace>()?.currentState == ZooAirshipState.INTERACTABLE, atMost: 30);
        if (onARide) GM.Instance.StartGame();
        else UIController.Instance.ShowLevelSelect();
        Frames(300);
        Pass(TimeSpan.FromHours(1));
        Frames(300);
        // The end of the loan must not tear him out of what he is doing: an hour later he is still
        // on the ride or in the zoo, with the space ship as the last one loaded. Only leaving the
        // ride or closing the window sends him home.
        Assert.Equal(onARide ? GameState.Game : GameState.Zoo, GM.Instance.gameState);
        Assert.Equal(ZooAirshipType.SPACE, ZooAirshipManager.Instance.lastAirshipLoaded);
        if (onARide) GM.Instance.TransitionGameToZoo();
        else UIBackController.Here!.HideLatestUI();
        Assert.Single(Told(within: 60), static words => words.Contains("Great Wall", StringComparison.Ordinal));
        Assert.Equal(ZooAirshipState.INTERACTABLE, ZooAirshipManager.Instance.GetAirship<ZooAirshipRegular>()?.currentState);
        NothingWentWrong();
    }

    /// <summary>
    /// If he leaves the won hat off, the lent one stays on until its end and the crown returns. If
    /// he puts the won hat on, it replaces the lent one and the end of the loan changes nothing.
    /// </summary>
    [Theory, InlineData(true, "crown"), InlineData(false, "luckylamb")]
    public void Only_a_won_hat_that_he_keeps_on_is_his_when_a_lent_one_is_over(bool leavesItOff, string his)
    {
        EnterTheZoo("late");
        AnswerGreetings();
        Hats.UnlockHat("crown");
        Wear("crown");
        RewardManager.Instance.GetReward("try_3_hat_starwizard")!.Handle("test", isTransition: false, onAniEnd: null);
        Wear("starwizard");
        Hats.ExchangeHatByName("luckylamb");
        PlayUntil(static () => Scene.First<HatRewardScreen>() is { Object.Shown: true, options.Shown: true }, atMost: 20);
        var stage = Scene.First<HatRewardScreen>()!;
        if (leavesItOff) stage.Continue();
        else stage.Equip();
        PlayUntil(static () => Scene.First<HatRewardScreen>() is not { Object.Shown: true }, atMost: 5);
        Assert.Equal(leavesItOff ? "starwizard" : his, Hat);
        Pass(TimeSpan.FromDays(3.1));
        Looks.TakeOffWhatWasLent();
        Assert.Equal(his, Hat);
    }

    [Fact]
    public void After_the_last_try_the_rider_holds_his_own_lasso_again()
    {
        const string his = "lasso1014";
        EnterTheZoo("late");
        var lassos = LassoManager.Instance;
        lassos.UnlockLasso(his);
        Looks.SwitchToLasso(his);
        Looks.EquipLasso();
        // Takes the first lasso that is not his and has a price in coins, and earns exactly that
        // price, so the purchase cannot fail for want of money.
        var lent = lassos.lassoDatas.First(static lasso => !lasso.IsUnlockLasso() && lasso.coinExchangeTimesDatas.Count > 0);
        EconomyManager.Instance.EarnMoney(lent.coinExchangeTimesDatas[0].coinNumber, "test", "test");
        Assert.True(lassos.BuyTries(lent, lent.coinExchangeTimesDatas[0]));
        Assert.Equal(lent.id, lassos.curLassoId.Value);
        // The number of tries is read once before the loop, and each call uses one up. Only
        // UpdateCurLasso afterwards gives back his own lasso, as the last try still has to be
        // ridden.
        for (int rides = lent.TriesLeft; rides > 0; rides--) lassos.UpdateLassoGameData();
        lassos.UpdateCurLasso();
        Assert.Equal(his, lassos.curLassoId.Value);
    }
}
