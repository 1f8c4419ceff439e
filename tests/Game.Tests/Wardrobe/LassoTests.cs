/*
 * Checks the rules of lassos without riding: tries and how they are used up, the waits between
 * films and coin purchases, skills, offers and payments. UpdateLassoGameData stands for the start
 * of a run and UpdateCurLasso for its end, and they must be called in that order, because the
 * first counts the try and the second decides whether the lasso is kept. Tests set the counts
 * through GiveTries or build a LassoData of their own where the shipped tables would not do.
 */
namespace Game.Tests.Wardrobe;

public sealed class LassoTests : FreshGame
{
    static LassoManager Lassos => LassoManager.Instance;
    static LassoData Vine => Lassos.GetLassoData("lasso1003")!;
    static LassoData Ice => Lassos.GetLassoData("lasso1006")!;
    static string InHand => Lassos.curLasso!.lassoData!.id;

    public LassoTests() => EnterTheZoo();

    static void Take(LassoData lasso)
    {
        PlayerCustomizer.Instance.SwitchToLasso(lasso.id);
        PlayerCustomizer.Instance.EquipLasso();
    }

    /// <summary>
    /// Writes the counts before equipping, so the lasso already has its tries when it is taken in
    /// hand.
    /// </summary>
    static void GiveTries(LassoData lasso, int owned, int played)
    {
        (lasso.lassoLocalData.ownedTimes.Value, lasso.lassoLocalData.playedTimes.Value) = (owned, played);
        Take(lasso);
    }

    [Fact]
    public void A_lasso_on_trial_serves_as_many_runs_as_there_are_tries()
    {
        Assert.True(Lassos.IsLassoUnlock(LassoManager.UsualLasso));
        Assert.Equal(LassoManager.UsualLasso, InHand);
        GiveTries(Ice, owned: 2, played: 1);

        // The start of the run raises played from 1 to 2, and no try is left. The lasso stays in
        // hand for this run all the same, and only the end puts it back.
        Lassos.UpdateLassoGameData();
        Assert.Equal((2, Ice.id), (Ice.lassoLocalData.playedTimes.Value, InHand));
        Lassos.UpdateCurLasso();
        Assert.Equal((LassoManager.UsualLasso, LassoManager.UsualLasso), (InHand, Lassos.curLassoId.Value));

        // A lasso without tries is put back before the ride begins.
        Take(Ice);
        Lassos.UpdateLassoGameData();
        Assert.Equal(LassoManager.UsualLasso, InHand);
        NothingWentWrong();
    }

    [Fact]
    public void The_last_try_that_it_takes_wins_the_lasso()
    {
        GiveTries(Vine, owned: 3, played: 2);
        // Three tries are needed. The start of the run makes it the third, but the lasso becomes
        // his only in UpdateCurLasso, and it then stays in hand.
        Assert.Equal(3, Vine.freeGetTryTimes);
        Lassos.UpdateLassoGameData();
        Assert.False(Vine.IsUnlockLasso());
        Lassos.UpdateCurLasso();
        Assert.True(Vine.IsUnlockLasso());
        Assert.Equal(Vine.id, InHand);
    }

    [Fact]
    public void Films_and_coins_have_their_own_waits_and_each_day_begins_anew()
    {
        var offer = Vine.coinExchangeTimesDatas[0];
        int first = Vine.GetExchangeTimesCD(1);
        // Earns exactly the price, so the money is back at 0 after the purchase. The tries are
        // then one from the coins and those of one film.
        EconomyManager.Instance.EarnMoney(offer.coinNumber, "test", "test");
        Assert.False(Lassos.IsVideoCD(Vine) || Lassos.IsCoinCD(Vine, offer));
        Assert.True(Lassos.BuyTries(Vine, offer));
        Lassos.SetVideoAfterState(Vine);
        Assert.Equal((0, 1 + Vine.videoExchangeTimes, Vine.id), (EconomyManager.Instance.CurrentMoney, Vine.TriesLeft, InHand));
        Assert.Equal((first, first), (Lassos.GetVideoCD(Vine), Lassos.GetCoinCD(Vine, offer)));
        Assert.False(Lassos.BuyTries(Vine, offer));

        // In the very second in which both waits end, coins are accepted and a film is not.
        EventTimer.Instance.StartEventTimer("lasso1003Lasso_VideoCD_Start", first);
        EventTimer.Instance.StartEventTimer("lasso1003oneLasso_CoinCD_Start", first);
        Assert.Equal((true, false), (Lassos.IsVideoCD(Vine), Lassos.IsCoinCD(Vine, offer)));

        Pass(TimeSpan.FromDays(1));
        Assert.Equal((0, 0), (Vine.lassoLocalData.curDayVideoCDIndex.Value, Lassos.GetVideoCD(Vine)));
    }

    [Fact]
    public void Each_film_of_a_day_has_its_own_wait()
    {
        // The three waits are given here, so the expected list does not depend on the shipped
        // table.
        var lasso = new LassoData(new("lasso1003", true, false, 0, "lassoVine", VideoExchangeTimes: 1, ExchangeTimesCD: [0, 300, 600]));
        foreach (int day in (int[])[1, 2])
        {
            List<int> waits = [];
            for (int film = 0; film < 4; film++)
            {
                waits.Add(Lassos.GetVideoCD(lasso));
                // One second more than the wait, because a film is still refused in the second in
                // which the wait ends.
                Pass(TimeSpan.FromSeconds(waits[^1] + 1));
                Assert.False(Lassos.IsVideoCD(lasso));
                Lassos.SetVideoAfterState(lasso);
            }
            // The first film of a day needs no wait, the next two need 300 and 600 seconds, and
            // the fourth lies beyond the end of the list and gets 0. After a day the second round
            // must give the same numbers, not go on from there.
            Assert.Equal([0, 300, 600, 0], waits);
            Pass(TimeSpan.FromDays(1));
        }
    }

    [Fact]
    public void Only_the_skills_of_the_lasso_in_hand_count()
    {
        var strong = Lassos.GetLassoData("lasso1007")!;
        // Both values are read before another lasso is taken, as the measure for all that follows.
        float reach = Global(UpgradeKeys.babyGlobalLassoStartSizeMultiplier), strength = Global(UpgradeKeys.babyGlobalLassoStrengthMultiplier);
        Take(Lassos.GetLassoData("lasso1012")!);
        float wide = Global(UpgradeKeys.babyGlobalLassoStartSizeMultiplier);
        Assert.True(wide > reach);
        // Equipping the same lasso again must not add its skill a second time.
        Take(Lassos.GetLassoData("lasso1012")!);
        Assert.Equal(wide, Global(UpgradeKeys.babyGlobalLassoStartSizeMultiplier), 4);
        Take(strong);
        // The reach must be back where it began, so the old skill is taken away when the new one
        // adds its 2 to the strength.
        Assert.Equal(reach, Global(UpgradeKeys.babyGlobalLassoStartSizeMultiplier), 4);
        Assert.Equal(strength + 2, Global(UpgradeKeys.babyGlobalLassoStrengthMultiplier), 4);
        Take(Vine);
        Assert.Equal(Area.jungle, Lassos.GetSkillArea());

        static float Global(UpgradeKeys key) => UpgradeManager.Instance.GetGlobalUpgrade(key)!.Value;
    }

    [Fact]
    public void Coins_are_worth_as_much_more_as_a_lasso_says()
    {
        const int coins = 1000;
        var skills = Lassos.lassoDatas.SelectMany(static lasso => lasso.lassoSkillDatas).Where(static skill => skill.propertyType == UpgradeKeys.lassoCoinMultiplier);
        Assert.NotEmpty(skills);
        foreach (var skill in skills)
        {
            // Compares the coins with and without the skill: 1200 against 1000, for instance,
            // gives 0.2 and so 20%. The space before the number in the search keeps 20% from being
            // found in 120%.
            float more = new CoinBonuses(Lasso: skill.value).Apply(coins) / (float)new CoinBonuses().Apply(coins) - 1;
            Assert.Contains($" {MathF.Round(more * 100)}%", skill.Text);
        }
    }

    [Fact]
    public void A_lasso_that_is_no_longer_offered_gives_way_to_the_usual_one()
    {
        Lassos.curLassoId.Value = "lasso9999";
        // The unknown id has to be on disk before the restart, or ComeBack would not load it.
        DataManager.SaveToDisk();
        ComeBack();
        Assert.Equal((LassoManager.UsualLasso, LassoManager.UsualLasso), (InHand, Lassos.curLassoId.Value));
        NothingWentWrong();
    }

    [Fact]
    public void After_a_run_there_is_a_word_about_lassos_once_the_guide_is_over()
    {
        foreach (string animal in (string[])["buffalo0", "zebra0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
        Assert.Equal(0, Proposed());
        Lassos.lassoTutorialController.SetLassoTutorialState(LassoTutorialState.LassoTutorialcomplete);
        Assert.Equal(1, Proposed());
        // Nothing is proposed while rides with it are left.
        GiveTries(Ice, owned: 2, played: 0);
        Assert.Equal(0, Proposed());

        static int Proposed()
        {
            // Old proposals are cleared first, so the count is that of this one call.
            MissionOfferBars.Instance.ClearProposals();
            Lassos.Notification();
            return MissionOfferBars.Instance.ProposalCount;
        }
    }

    [Fact]
    public void The_window_asks_for_the_least_first()
    {
        // This lasso has every way of getting it at once: free, by film, two coin offers and two
        // products, one at the full price and one for a sale.
        var all = new LassoData(new("lasso1003", true, false, 0, "lassoVine",
            "iap_lasso1014", "iap_lasso_lasso1014", [new("one", 300, 1), new("three", 800, 3)], VideoExchangeTimes: 1, IsFreeGet: true));
        UIController.Instance.ShowHatSelection();
        var window = Lassos.getTryTimesUI.Open<LassoGetTryTimesUI>()!;
        window.RefreshView(all);
        // The order also matters for Price, which reads the last row and relies on money being
        // there.
        Assert.Equal(["Free", "Video", "Coin", "Coin", "Money"], window.Object.All<LassoWay>().Select(static way => way.Object.Name));
        Assert.Equal("$2.99", Price());

        var offers = SpecialOfferManager.Instance.offerPacks;
        string today = Time.Calendar.ToString("yyyy-MM-dd HH:mm"), tomorrow = Time.Calendar.AddDays(1).ToString("yyyy-MM-dd HH:mm");
        // The offer runs from now until tomorrow and names the sale product, so the window takes
        // the lower price: 1.49 is about half of 2.99, hence the 50%.
        offers.MergeLiveOpsData(new()
        {
            event_type = "normal", start_time = today, end_time = tomorrow, package_list = [new() { item_series_id = all.salePurchaseId }]
        });
        window.RefreshView(all);
        Assert.Equal("$1.49", Price());
        Assert.Contains("50%", window.Object.All<LassoWay>()[^1].Object.Find("Text")!.Get<Text>()!.Value);
        // The lasso that is unlocked follows from the product id and not from the object in the
        // window, whose own id is lasso1003.
        PaymentManager.Instance.PurchaseSuccess(all.salePurchaseId, OfferPackType.None, "test", "");
        Assert.True(Lassos.IsLassoUnlock("lasso1014"));

        string Price() => window.Object.All<LassoWay>()[^1].Object.Find("Take/Face/Label")!.Get<Text>()!.Value;
    }

    /// <summary>The lasso is his after five rides with it.</summary>
    [Theory, InlineData(0, 2), InlineData(4, 1)]
    public void Nobody_is_offered_more_tries_than_he_needs_to_keep_the_lasso(int ridden, int offers)
    {
        GiveTries(Ice, owned: ridden, played: ridden);
        UIController.Instance.ShowHatSelection();
        var window = Lassos.getTryTimesUI.Open<LassoGetTryTimesUI>()!;
        window.RefreshView(Ice);
        Assert.Equal(offers, window.Object.All<LassoWay>().Count(static way => way.Object.Name == "Coin"));
    }

    /// <summary>The store was slow, or the lasso was bought on another computer, too.</summary>
    [Fact]
    public void A_lasso_that_was_paid_for_twice_is_coins_the_second_time()
    {
        // The first payment brings the lasso and leaves the coins alone. The second finds it
        // already his and pays out coins, so the money is not lost.
        int before = EconomyManager.Instance.CurrentMoney;
        PaymentManager.Instance.PurchaseSuccess("iap_lasso1014", OfferPackType.None, "test", "");
        Assert.Equal((true, before), (Lassos.IsLassoUnlock("lasso1014"), EconomyManager.Instance.CurrentMoney));
        PaymentManager.Instance.PurchaseSuccess("iap_lasso1014", OfferPackType.None, "test", "");
        Assert.True(EconomyManager.Instance.CurrentMoney > before);
    }

    [Fact]
    public void While_no_film_is_ready_its_button_is_grey_and_tells_why()
    {
        UIController.Instance.ShowHatSelection();
        var window = Lassos.getTryTimesUI.Open<LassoGetTryTimesUI>()!;
        window.RefreshView(Vine);
        Frames(30);
        var watch = window.Object.All<LassoWay>()[0].Object.Find("Take")!.Get<Button>()!;
        Assert.False(watch.Usable);
        // The handler is called although the button is not usable, because a grey button must
        // still answer a click with the dialog that gives the reason.
        watch.OnPointerClick(new());
        Frames(2);
        Assert.NotNull(UIController.Instance.hatRoot!.GetInChildren<NoFilmDialog>());
    }
}
