/*
 * Follows films from the offer to the reward: music, labels, coins, visitors, dives and the gift
 * in the shop. Most tests start a zoo, let videos be offered, and then wait twice, first for the
 * film's window to open and then for it to close or for the reward to arrive. The first wait is
 * needed because no window is open before the film starts, so waiting for its end alone would
 * succeed at once. Rewards are measured against values read beforehand.
 */
using Game.Tests.Road;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>What a film pays for, and that the music plays again after it.</summary>
public class FilmTests : RoadGame
{
    static LocalPublisher Publisher => PublisherLink.Publisher;
    static AdManager Adverts => AdManager.Instance;

    [Theory]
    [InlineData("seen", false), InlineData("left", false), InlineData("none to be had", false)]
    [InlineData("seen", true), InlineData("left", true)]
    public void The_music_is_back_after_every_way_out_of_a_film(string way, bool isBetweenRuns)
    {
        OpenTheZoo();
        OfferVideos();
        Publisher.Adverts.Load(AdKind.Interstitial);
        // The advert between runs is loaded separately from the rewarded film, and has to be ready
        // before it can be shown.
        PlayUntil(OstrixPackage.InterstitialIsReady, atMost: 5);
        var rules = Adverts.interstitialData;
        rules.enable = rules.gameRetry = true;
        Pass(TimeSpan.FromMinutes(2));
        // Only one film is ready at a time, and this takes it.
        if (way == "none to be had") Publisher.Adverts.Show(AdKind.Rewarded, "{}");

        if (isBetweenRuns) Adverts.ShowAdInterstitial("test", InterstitialTrigger.GameRetry);
        else Adverts.ShowVideoAd("test", null);
        PlayUntil(static () => Publisher.Windows.Top is VideoWindow, atMost: 2);
        Assert.True(Scene.First<AudioGlobal>()!.advertIsPlaying);
        if (way == "left") ((VideoWindow)Publisher.Windows.Top!).Skip();
        // A film that is seen ends by itself within this time, and one that is left has been
        // skipped above. Either way the window must be gone and the sound's flag cleared.
        PlayUntil(static () => Publisher.Windows.Top is null && !Scene.First<AudioGlobal>()!.advertIsPlaying, atMost: 10);
        NothingWentWrong();
    }

    [Fact]
    public void A_word_in_the_place_of_a_number_spoils_no_other_film()
    {
        OpenTheZoo();
        Publisher.Parameters.Change(OnlineParameConstants.VIDEO_DATA,
            """{ "new_mission": [{ "enable": "on", "interval_time": "soon" }], "revive": [{ "enable": "on" }] }""");
        var films = OnlineVideoData.Create();
        // The unreadable interval becomes -1, while its own film stays enabled and the entry after
        // it is still read.
        Assert.Equal((true, -1, true),
            (films.IsEnableType(OnlineVideoType.new_mission), films.GetNewMissionIntervalTime(), films.IsEnableType(OnlineVideoType.revive)));
    }

    /// <summary>The sign of a video alone would let people expect an advert.</summary>
    [Fact]
    public void A_button_names_the_star_of_the_film_that_comes()
    {
        OpenTheZoo();
        OfferVideos();
        var button = Scene.Add(FilmButton.Build("Watch", tells: true));
        // The second round shows that the label moves on to the next film instead of keeping the
        // first name.
        for (int film = 0; film < 2; film++)
        {
            Frames(2);
            // Read before the film starts, because the button may already name the following one
            // when it ends.
            string promised = button.Sub.Value;
            Adverts.ShowVideoAd("test", null);
            PlayUntil(static () => Publisher.Windows.Top is VideoWindow, atMost: 2);
            Assert.Contains(FilmPlot.Number(((VideoWindow)Publisher.Windows.Top!).Number).StarName, promised);
            PlayUntil(static () => Publisher.Windows.Top is null && OstrixPackage.VideoIsReady(), atMost: 10);
        }
        NothingWentWrong();
    }

    [Fact]
    public void Who_lets_three_films_go_by_is_offered_twice_the_coins_once()
    {
        OpenTheZoo();
        OfferVideos();
        var page = Resources.Build(OfferScreens.DoubleCoinsBar)!.Get<UIMissionViewOfferPage>();
        var ends = UIControllerManager.Instance;
        // Each round is one offer that the player lets go by. Three of them at the usual income
        // make the fourth twice as high, and then the count starts again: 100, 100, 100, 200 and
        // once more the same.
        int[] coins = [.. Enumerable.Range(0, 8).Select(_ =>
        {
            var offer = ends.endRunDoubleCoinsAdBar()!;
            // The list is rebuilt when a mission changes, which does not count as another offer.
            for (int time = 0; time < 2; time++) MissionOfferBars.Instance.OnOfferDisplayed(page, offer);
            // The words name all of them, so "x2" beside them would promise more than the film brings.
            Assert.Equal((true, "+"), (offer.offerText.Contains($"{ends.EndRunIncome:N0}"), ends.CoinSign));
            return ends.EndRunIncome;
        })];
        int usual = coins[0];
        Assert.Equal([usual, usual, usual, 2 * usual, usual, usual, usual, 2 * usual], coins);
    }

    /// <param name="declined">How many of these films the player has refused before.</param>
    [Theory, InlineData(0, 2), InlineData(3, 3)]
    public void A_film_brings_more_visitors(int declined, int times)
    {
        OpenTheZoo("zoo");
        OfferVideos();
        // Each call stands for one refusal. None leaves the film at twice the visitors, three
        // raise it to three times.
        for (int film = 0; film < declined; film++) Adverts.CountUnwatched(AdvertLogicType.open_business);
        OpenForVisitors();
        var ships = ZooAirshipManager.Instance;
        // These are read before the film, which changes the number of visitors. Four families at a
        // ticket cost of 10 and three times the visitors would have to bring 120 coins.
        int families = ZooManager.Instance.GetFamilyCount(ships.currentPunterCount.Value),
            before = EconomyManager.Instance.CurrentMoney, gift = RewardManager.Instance.RewardCoin;
        Touch("Zoo/Ticket/DoublePassengersBar/Button");
        PlayUntil(static () => Publisher.Windows.Top is VideoWindow, atMost: 2);
        PlayUntil(static () => Publisher.Windows.Top is null, atMost: 10);
        Frames(150);
        ships.UIResponse_FinishCruiseSequence();
        // The tickets are settled when the cruise has been counted and the airship can be used
        // again. Comparing the purse earlier could miss the income.
        PlayUntil(
            static () => ZooManager.Instance.cruiseCount.Value > 0 && ZooAirshipManager.Instance.GetAirship() is { currentState: ZooAirshipState.INTERACTABLE },
            atMost: 15);
        Assert.Equal(times * families * ZooManager.Instance.GetTotalTicketCost(false), EconomyManager.Instance.CurrentMoney - before);
        // Gifts of coins stay the same while the additional visitors are aboard.
        Assert.Equal(gift, RewardManager.Instance.RewardCoin);
    }

    [Fact]
    public void Visitors_whom_a_film_brings_come_although_the_game_was_closed_before_the_gates_opened()
    {
        OpenTheZoo("zoo");
        OfferVideos();
        OpenForVisitors();
        Touch("Zoo/Ticket/DoublePassengersBar/Button");
        PlayUntil(static () => Publisher.Windows.Top is VideoWindow, atMost: 2);
        PlayUntil(static () => Publisher.Windows.Top is null, atMost: 10);
        Frames(30);
        // The game is closed after the film but before the cruise is finished, so the additional
        // visitors can only come from what was saved.
        ComeBack(daysLater: 0);
        TouchToStart();
        PlayUntil(static () => HudState() == "UI_zooOpen", atMost: 10);
        // Read after the restart and before the gates open again, so that it is the number without
        // the film. Twice this number proves that the film still counts.
        int usual = ZooManager.Instance.GetPassengerCount(), cruises = ZooManager.Instance.cruiseCount.Value;
        OpenForVisitors();
        Frames(150);
        ZooAirshipManager.Instance.UIResponse_FinishCruiseSequence();
        PlayUntil(() => ZooManager.Instance.cruiseCount.Value > cruises, atMost: 15);
        Assert.Equal(2 * usual, ZooAirshipManager.Instance.currentPunterCount.Value);
    }

    /// <summary>
    /// Returns when the airship waits for its gates, with a second or so of frames for the screen
    /// to settle. The callers depend on this moment, as they touch the ticket bar or finish the
    /// cruise next.
    /// </summary>
    static void OpenForVisitors()
    {
        ZooManager.Instance.StartCruise(true);
        PlayUntil(static () => ZooAirshipManager.Instance.GetAirship() is { IsWaitingForGates: true }, atMost: 60);
        Frames(60);
    }

    [Fact]
    public void A_film_calms_the_sea_for_another_dive()
    {
        OpenTheZoo("late");
        OfferVideos();
        // The last airship decides which world PlayOrWait speaks of. With the ocean's timer
        // running and no charge left, it must offer to skip the wait; one charge from the film
        // turns the answer back to Play.
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        var sea = EnergyManager.Instance;
        EventTimer.Instance.StartEventTimer("oceanPlayTimestamp");
        sea.OceanGameCharges = 0;
        Assert.Equal(ActionButtonType.OceanCooldownSkip, sea.PlayOrWait());
        Hud.zoo!.UICallback_FastForwardOceanCooldown();
        PlayUntil(() => sea.OceanGameCharges > 0, atMost: 15);
        Assert.Equal(ActionButtonType.Play, sea.PlayOrWait());
    }

    [Fact]
    public void The_shop_gives_coins_for_a_film_once_a_day_to_those_with_ten_animals()
    {
        OpenTheZoo();
        OfferVideos();
        // The gift expected below, 450 coins, is one and a half times this value.
        ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController()!.CurrentWorld!.missionValue[0] = 300;
        LeaveTheShop();
        Assert.False(ShopManager.Instance.IsGiftOpen);
        foreach (string animal in ZooManager.Instance.GetRandomList().Take(10)) ZooManager.Instance.AddDatabaseAnimal(animal);
        // The list may hold fewer than ten animals, so zebras fill the gap. The number follows
        // from the count: with 7 animals the next is "zebra1".
        while (ZooManager.Instance.AnimalCountTotal_AlreadyGet() < 10)
            ZooManager.Instance.AddDatabaseAnimal($"zebra{ZooManager.Instance.AnimalCountTotal_AlreadyGet() % 6}");

        // After a purchase the player wants to see what he has bought.
        Hud.ShowShop();
        Hud.HideShop(UIController.eShopClosedReason.PURCHASE_PACK);
        Assert.False(ShopManager.Instance.IsGiftOpen);

        LeaveTheShop();
        int before = EconomyManager.Instance.CurrentMoney;
        Scene.First<FreeGift>()!.OnBtnWatch();
        // Waits for the exact sum, so a gift of any other size runs into the time limit.
        PlayUntil(() => EconomyManager.Instance.CurrentMoney == before + 450, atMost: 10);
        // A late press, while the window closes.
        Scene.First<FreeGift>()!.OnBtnWatch();
        Assert.Null(Publisher.Windows.Top);
        // Two hours are not enough for another gift. Only the further day below opens it again.
        Pass(TimeSpan.FromHours(2));
        LeaveTheShop();
        Assert.False(ShopManager.Instance.IsGiftOpen);
        Pass(TimeSpan.FromDays(1));
        LeaveTheShop();
        Assert.True(ShopManager.Instance.IsGiftOpen);
    }

    /// <summary>
    /// Visits the shop and leaves it without buying, which is the moment when the gift may open.
    /// The frames after each step let the change take effect before the caller looks at IsGiftOpen.
    /// </summary>
    static void LeaveTheShop()
    {
        Hud.ShowShop();
        Frames(10);
        Hud.HideShop();
        Frames(10);
    }
}
