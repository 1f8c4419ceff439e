/*
 * Drives the offer managers through an opened zoo. A test puts a JSON record into the publisher's
 * parameters, lets the manager read it through Open, then moves time with Pass or shifts
 * EventTimer's offset, and checks what the manager or its home button reports. The managers are
 * shared instances, so the steps within a test build on each other and cannot be reordered.
 */
using Game.Tests.Road;

namespace Game.Tests.Offers;

/// <summary>When offers begin and end, and how a wrong clock affects them.</summary>
public class OfferTimeTests : RoadGame
{
    static readonly TimeSpan year = TimeSpan.FromDays(365);

    /// <summary>
    /// xUnit creates a new instance for each test case, so the zoo is open before a test hands over
    /// its first record.
    /// </summary>
    public OfferTimeTests() => OpenTheZoo();

    /// <summary>Loads a record as if the publisher had sent it at the start of the game.</summary>
    static void Open<T>(T manager, string key, string record) where T : Component
    {
        // The record has to be in place before OnCreate runs, or the manager would start with the
        // former one. A second call for the same manager replaces its record in the middle of a
        // test.
        PublisherLink.Publisher.Parameters.Change(key, record);
        manager.OnCreate();
        Frames(60);
    }

    /// <summary>
    /// Single throws when no button or more than one has this name, so a renamed button cannot pass
    /// for a hidden one.
    /// </summary>
    static HomeButton Button(string name) => HomeButtons.All.Single(button => button.Name == name);

    [Fact]
    public void Of_two_prices_for_one_gift_only_one_is_shown()
    {
        // The record names gift1 and gift8, but only gift1 turns up among the windows at the end,
        // together with three gifts that the record does not mention.
        Open(NewUserGiftManager.Instance, OnlineParameConstants.NEW_USER_GIFT, """{ "open": "on", "level": 99, "data": [{ "productId": "iap_sale_newuser_gift1", "time": 60, "isClosed": "no" }, { "productId": "iap_sale_newuser_gift8", "isClosed": "no" }] }""");
        Assert.False(Button("StarterGift").Shown());
        ReadyZoo.Grow(21);
        Frames(60);
        // An animal is not sold before there is a pen for its species.
        var button = Button("StarterGift");
        Assert.False(button.Shown());
        // Asking whether the button is shown must not allocate memory.
        Assert.Equal(0, GarbageOfAsking(() => _ = button.Shown()));
        foreach (string first in (string[])["llama0", "moose0", "kangaroo0", "penguin0"]) ZooManager.Instance.AddDatabaseAnimal(first);
        Frames(60);
        NewUserGiftManager.Instance.ShowNewUserUI();
        var shown = new List<string>();
        // The price is noted before the arrow is checked, so the last page is counted too. The tap
        // on the arrow is the loop's step and runs only while there is a next page.
        for (var window = Scene.First<PackWindow>()!; ; Tap(MiddleOf(window.Object.Find("Panel/Right")!)))
        {
            Frames(40);
            shown.Add(window.Object.Find("Panel/Price")!.Get<ShopRefresh>()!.purchaseId[^5..]);
            if (!window.Object.Find("Panel/Right")!.On) break;
        }
        // The last five characters of the product id are enough here: "iap_sale_newuser_gift7"
        // becomes "gift7".
        Assert.Equal(["gift7", "gift3", "gift2", "gift1"], shown);
        // The record's "time": 60 counts minutes, so 3600 seconds use up gift1 exactly.
        Pass(TimeSpan.FromSeconds(3600));
        Assert.Equal(0, DataLeft("iap_sale_newuser_gift1"));
        // The second gift lasts two days, 172,800 seconds. After the hour between 169,100 and
        // 169,200 are left; the 100 seconds of slack cover the frames that ran in between.
        Assert.InRange(DataLeft("iap_sale_newuser_gift2"), 2 * 86_400 - 3700, 2 * 86_400 - 3600);
    }

    /// <summary>
    /// Reads the remaining time by the two keys of the product and not through the manager, so it
    /// also works for a gift that is no longer shown.
    /// </summary>
    static int DataLeft(string product) => new OwnTime("NewUserTimeStart" + product, "NewUserTimeToShow" + product).SecondsLeft;

    [Fact]
    public void A_deal_pays_each_day_at_the_players_midnight_and_stays_the_one_that_was_bought()
    {
        var offer = NewUserDailyOfferManager.Instance;
        Open(offer, OnlineParameConstants.NEW_USER_DAILY_OFFER, """{ "open": "on", "purchasable_offer_index": 1 }""");
        PaymentManager.Instance.PurchaseSuccess("iap_newbie_offer", OfferPackType.None, "Editor", "");
        // The publisher switches to the other deal after the purchase. The diamonds below must
        // still come from the deal with index 1.
        Open(offer, OnlineParameConstants.NEW_USER_DAILY_OFFER, """{ "open": "on", "purchasable_offer_index": 0 }""");
        int before = EvolutionManager.Instance.Diamond;
        Pass(TimeSpan.FromDays(1));
        offer.Run(offer.PayDueDays());
        // No diamonds have come after one day; the 40 arrive with the second.
        Assert.Equal(before, EvolutionManager.Instance.Diamond);
        Pass(TimeSpan.FromDays(1));
        offer.Run(offer.PayDueDays());
        Assert.Equal(before + 40, EvolutionManager.Instance.Diamond);
        Assert.True(Button("DailyOffer").Shown());
    }

    [Fact]
    public void A_world_costs_less_for_a_day_and_then_not_for_three()
    {
        var sale = MapDiscountManager.Instance;
        Open(sale, OnlineParameConstants.MAP_DISCOUNT_DATA, """{ "open": "on" }""");
        KnowBadges();
        // Without a wanted world the sale does not start. The tuple is evaluated from left to
        // right, so the remaining time is read after the attempt.
        Assert.Equal((false, 0), (Start(knowsWorld: false), sale.GetRemainingTime()));
        Start(knowsWorld: true);
        Assert.InRange(sale.GetRemainingTime(), 86_399, 86_400);
        // A player with a world on trial may want to buy it.
        RewardManager.Instance.HandleRewards("test", RewardManager.Instance.GetRewards("try_3_olympus"), useRewardUI: false, showAni: false, null);
        Frames(90);
        // Neither a trial of the world on sale nor, further down, the purchase of a different
        // world may end the sale early.
        Assert.True(sale.GetRemainingTime() > 0);
        PaymentManager.Instance.PurchaseSuccess("iap_unlock_area_jurassic", OfferPackType.None, "Editor", "");
        // The player is led to his new world on the map, and the game waits there.
        PlayUntil(static () => ZooAirshipUpgradeManager.Instance.IsMapOpen, atMost: 20);
        UIController.Instance.HideLevelSelect();
        Frames(90);
        Assert.True(sale.GetRemainingTime() > 0);
        Pass(TimeSpan.FromHours(24));
        Frames(90);
        Assert.Equal(MapDiscountManager.DiscountStateEnum.WaitTrigger, sale.DiscountState);
        // HasPause moves the clock, so the order of the hours matters. The first call goes 71
        // hours on and must still find the pause, the second adds one hour and must find it over.
        Assert.Equal([71, 72], new[] { 71, 72 }.Where(hours => HasPause(hours)));
        Start(knowsWorld: true);
        // A purchase at the reduced price brings a longer pause: after 167 hours it still holds,
        // and after 168 the sale can start again.
        sale.DiscountPaySuccess("iap_unlock_area_olympus_discount");
        Pass(TimeSpan.FromHours(167));
        Frames(90);
        Assert.Equal(MapDiscountManager.DiscountStateEnum.WaitPayTrigger, sale.DiscountState);
        Pass(TimeSpan.FromHours(1));
        Frames(90);
        Assert.Equal(MapDiscountManager.DiscountStateEnum.CanTrigger, sale.DiscountState);

        bool Start(bool knowsWorld)
        {
            if (knowsWorld) sale.SetWantMapName(Area.olympus);
            sale.IsPlayKTVideo = true;
            return sale.StartDicount(mayOpen: false);
        }

        bool HasPause(int hours)
        {
            Pass(TimeSpan.FromHours(hours == 71 ? 71 : 1));
            Frames(90);
            return sale.DiscountState == (hours == 71 ? MapDiscountManager.DiscountStateEnum.WaitTrigger : MapDiscountManager.DiscountStateEnum.CanTrigger);
        }
    }

    /// <summary>The second film of a day can be watched after five minutes, and the third one after ten. No button may be shown that does nothing.</summary>
    [Fact]
    public void Three_films_a_day_pay_each_after_its_pause()
    {
        OfferVideos();
        var gift = DailyGiftManager.Instance;
        Open(gift, OnlineParameConstants.Daily_GIFT, """{ "open": "on", "leaveDays": 4, "cooldownVideos": "5|10" }""");
        foreach (int minutes in (int[])[5, 10])
        {
            // With a pause of five minutes the film is still locked after 297 seconds and free
            // after 301; with ten minutes the limits are 597 and 601.
            Watch();
            Pass(TimeSpan.FromSeconds(minutes * 60 - 3));
            Assert.False(gift.CanWatch);
            Pass(TimeSpan.FromSeconds(4));
        }
        Watch();
        // The present is noted after the third film, because it has to be the same one that is
        // offered the next day.
        string tomorrow = Present();
        Pass(TimeSpan.FromHours(12));
        Assert.Equal((false, 3), (gift.CanWatch, gift.VideoCount));
        // The day's films are used up, so this call must change nothing; the count is still 3 at
        // the end.
        gift.WatchVideoToCoin();
        Pass(TimeSpan.FromHours(12));
        gift.UpdateDailyGiftData();
        Assert.Equal((3, 3, tomorrow), (gift.VideosLeftToday, gift.VideoCount, Present()));

        string Present() => $"{gift.Next.RewardCount} {gift.Next.Type}";

        void Watch()
        {
            PlayUntil(() => gift.CanWatch, atMost: 20);
            // The count is noted before the film, since its rise is the sign that the film has
            // been paid. The reward window is then closed if there is one.
            int before = gift.VideoCount;
            gift.WatchVideoToCoin();
            PlayUntil(() => gift.VideoCount > before, atMost: 20);
            Scene.First<RewardUI>()?.ButtonClose();
        }
    }

    [Fact]
    public void A_hat_that_was_earned_with_films_comes_when_their_week_is_over()
    {
        OfferVideos();
        var gift = DailyGiftManager.Instance;
        Open(gift, OnlineParameConstants.Daily_GIFT, """{ "open": "on" }""");
        gift.UpdateDailyGiftData();
        gift.DebugAddVideoCount(15);
        gift.Run(gift.EndTheWeek());
        // The week is not over, so the earned milestones stay untaken although 15 films are enough
        // for the first two of three.
        Assert.Equal([false, false], gift.Milestones[..2].Select(static milestone => milestone.IsTaken));
        Pass(TimeSpan.FromDays(8));
        gift.Run(gift.EndTheWeek());
        Assert.Equal([true, true, false], gift.Milestones.Select(static milestone => milestone.IsTaken));
        Assert.True(RewardManager.Instance.GetReward(gift.Milestones[1].Hat)!.IsOwn());
    }

    /// <summary>
    /// A 5 pays 10 coins, and 20 when a 20 follows the underscore. The last row has nothing but
    /// zeros after its first figure and gives no reward at all, hence null and not 0.
    /// </summary>
    [Theory, InlineData("1,5_0|0,5_0|0", 10), InlineData("1,5_20|0,5_20|0", 20), InlineData("1,0_0|4,0_0|4", 0), InlineData("1,0_0|0,0_0|0", null)]
    public void A_film_pays_a_part_of_a_handful(string row, int? coins)
    {
        EconomyManager.Instance.EarnMoney(0, "", "");
        // The expected coins hold only for a handful of this size, so it is checked first.
        Assert.InRange(EconomyManager.Instance.GetCoinPackValue("few_coins"), 200, 399);
        Assert.Equal(coins, DailyGiftRewardData.Create(row)?.GetCoins());
    }

    /// <summary>A clock that was wrong for an hour must not cost the player a day.</summary>
    [Fact]
    public void A_clock_that_was_a_year_ahead_takes_no_day_away()
    {
        OfferVideos();
        var gift = DailyGiftManager.Instance;
        Open(gift, OnlineParameConstants.Daily_GIFT, """{ "open": "on" }""");
        Open(NewUserZooExpansionGiftManager.Instance, OnlineParameConstants.NEW_USER_EXPANSION_GIFT, """{ "open": "on" }""");
        Open(NewUserDailyOfferManager.Instance, OnlineParameConstants.NEW_USER_DAILY_OFFER, """{ "open": "on", "purchasable_offer_index": 1 }""");
        int ahead = (int)year.TotalSeconds;
        EventTimer.SyncTimeStatus = 2;
        EventTimer.NetworkTimeOffset += ahead;
        Frames(60);
        gift.UpdateDailyGiftData();
        // The deal is bought while the clock is a year ahead, so its first day lies far in the
        // future once the clock is put right.
        PaymentManager.Instance.PurchaseSuccess("iap_newbie_offer", OfferPackType.None, "Editor", "");
        EventTimer.NetworkTimeOffset -= ahead;
        Frames(60);
        gift.UpdateDailyGiftData();
        // The week must have between one second and seven days left, not a year more, and the new
        // day must offer its three films.
        Assert.True(gift.GetSurplusTime() is > 0 and <= 7 * 86_400 && gift.VideosLeftToday == 3);
        Assert.InRange(Button("ZooPack").SecondsLeft(), 1, 2 * 86_400);
        int before = EvolutionManager.Instance.Diamond;
        // Pays today, tomorrow and the day after, since the time passes after each payment. The 40
        // diamonds must come once, as with a clock that was right.
        for (int day = 0; day < 3; day++, Pass(TimeSpan.FromDays(1))) NewUserDailyOfferManager.Instance.Run(NewUserDailyOfferManager.Instance.PayDueDays());
        Assert.Equal(before + 40, EvolutionManager.Instance.Diamond);
    }
}
