/*
 * Opens the game under the channel names of different stores and checks the buttons, presents,
 * skins and rewards that belong to each. Buttons are found by name in the shared HomeButtons.All
 * list and clicked directly, without a pointer. Limits by day or month are tested by moving the
 * calendar with Pass and, where a manager has to notice the change, running some frames.
 * PressInRow works only while the page opened by the Follow button is there.
 */
namespace Game.Tests.China;

/// <summary>The buttons that single stores in China add to the zoo.</summary>
public class ChannelExtraTests : ChinaGame
{
    /// <summary>
    /// Names are joined in the order of the list, so an expected value such as "SignIns MoreGames"
    /// fixes the order of the buttons too.
    /// </summary>
    static string Doors =>
        string.Join(' ', HomeButtons.All.Where(static b => b.Order == 12 && b.Place == HomePlace.HubYou && b.Shown()).Select(static b => b.Name));

    /// <summary>
    /// Single throws if no button or more than one has the name, so a missing door fails here.
    /// Whether the button is shown isn't checked.
    /// </summary>
    static void Press(string door) => HomeButtons.All.Single(b => b.Name == door).Click();

    [Theory]
    [InlineData("XIAOMI", ""), InlineData("CT", "StartPage"), InlineData("OPPO", "Community"),
        InlineData("vivo", "Privilege"), InlineData("4399", "SignIns MoreGames")]
    public void Each_store_has_its_own_doors_in_the_hub(string channel, string doors)
    {
        Open(channel, "late");
        OstrixUIMenuController.AddButtons();
        Assert.Equal(doors, Doors);
        // The pattern takes in all three names before the && applies, so these buttons may be in
        // the list as long as they are hidden.
        Assert.DoesNotContain(HomeButtons.All, static b => b.Name is "Leaderboards" or "Achievements" or "Membership" && b.Shown());
        // Without RemoveEmptyEntries the store with no doors would yield one empty name, and Press
        // would throw on it.
        foreach (string door in doors.Split(' ', StringSplitOptions.RemoveEmptyEntries).Where(static door => door != "StartPage")) Press(door);
        Frames(30);
        NothingWentWrong();
    }

    [Fact]
    public void The_global_edition_has_none_of_it()
    {
        EnterTheZoo("late");
        OstrixUIMenuController.AddButtons();
        Assert.Equal("", Doors);
        Assert.Contains(HomeButtons.All, static b => b.Name == "Leaderboards" && b.Shown());
        Assert.False(OnlineParameter.IsMoreGameEnable() || OnlineParameter.IsContantEnable());
        Assert.Null(Scene.First<ChinaStartMenuConroller>());
        NothingWentWrong();
    }

    [Fact]
    public void A_visit_to_a_channel_brings_a_present_once_a_month()
    {
        Open("XIAOMI", "zoo");
        // In the early zoo the button isn't merely hidden but absent, so the game is started again
        // from a later save.
        Assert.DoesNotContain(HomeButtons.All, static b => b.Name == "Follow");
        Loop.Quit();
        Open("XIAOMI", "late");
        GoIn();
        AnswerGreetings();
        // Each round takes the present and finds it marked as taken. Then 31 days pass, which is
        // enough to reach another month from any date, so the second round must pay again.
        for (int month = 0; month < 2; month++)
        {
            Press("Follow");
            PressInRow("Go");
            Window<Publisher.PageWindow>().Leave();
            // Read after the visit and just before Take, so that the 1000 coins and 25 badges can
            // come only from that button.
            int coins = Coins, badges = BadgeManager.Instance.Badges;
            PressInRow("Take");
            Frames(10);
            Assert.Equal((coins + 1000, badges + 25), (Coins, BadgeManager.Instance.Badges));
            CloseAll();
            Press("Follow");
            Assert.NotNull(Channel.Find("Taken"));
            Scene.First<SocialMediaUI>()!.Close();
            Pass(TimeSpan.FromDays(31));
            Frames(30);
        }
        NothingWentWrong();
    }

    /// <summary>
    /// Looked up anew at each use, because the page is closed and opened again between presses.
    /// </summary>
    static GameObject Channel => Scene.First<SocialMediaUI>()!.Object.FindDescendant("weibo")!;

    static void PressInRow(string button)
    {
        Frames(5);
        Channel.Find(button)!.Get<Button>()!.Click.Invoke();
        Frames(5);
    }

    [Fact]
    public void The_trader_keeps_away_from_one_store()
    {
        Open("CMMM", "late");
        // The trader is unlocked, so only the store can be the reason for the hidden button below.
        Assert.True(TraderManager.Instance.IsTraderUnlocked());
        Assert.False(HomeButtons.All.Single(static b => b.Name == "Trader").Shown());
    }

    [Fact]
    public void The_game_centre_brings_coins_once_a_day()
    {
        Open("vivo", "zoo");
        Frames(60);
        int coins = EconomyManager.Instance.CurrentMoney;
        var privilege = VIVOPrivilegeManager.Instance;
        Assert.Equal((true, false), (privilege.IsLaunch(), privilege.IsGet()));
        // Before the visit there is nothing to take, and asking for it must leave the coins alone.
        privilege.Take();
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
        OstrixPackage.OpenReviewPage();
        Window<Publisher.PageWindow>().Leave();
        Frames(60);
        // Coming back from the page turns the state round: no visit is asked for now, and the
        // coins are ready.
        Assert.Equal((false, true), (privilege.IsLaunch(), privilege.IsGet()));
        // The second press must bring nothing, so the total rises by 500 and not by 1000.
        for (int press = 0; press < 2; press++) privilege.Take();
        Assert.Equal(coins + 500, EconomyManager.Instance.CurrentMoney);
        Pass(TimeSpan.FromDays(1));
        Frames(60);
        Assert.Equal((true, false, false), (privilege.IsLaunch(), privilege.IsGet(), privilege.IsGot));
    }

    [Fact]
    public void Six_days_of_signing_in_are_shown()
    {
        Open("4399", "zoo");
        Press("SignIns");
        Frames(5);
        // Other texts on the page can be called Title as well; only those directly under a Day
        // object are read.
        string[] days = [.. Scene.First<ExchangeManager>()!.Object.All<Text>()
            .Where(static t => t.Object.Name == "Title" && t.Object.Parent!.Name == "Day").Select(static t => t.Value)];
        Assert.Equal(["第1天", "第3天", "第5天", "第7天", "第12天", "第20天"], days);
        Assert.Contains(Scene.First<ExchangeManager>()!.Object.All<Text>(), static t => t.Value == "复活x20");
    }

    /// <summary>The page shows one code for all days. It used to work on the first of them only.</summary>
    [Fact]
    public void The_code_brings_the_gifts_of_each_day_on_the_page()
    {
        Open("4399", "zoo");
        GoIn();
        foreach (var day in RewardConfig.Read())
        {
            int number = int.Parse(day.dayName, System.Globalization.CultureInfo.InvariantCulture);
            // Steps one day at a time and tries the code on the eve of each gift day, where it
            // must fail. From gift day 3 to 5, day 3 just passes, day 4 is refused, and the loop
            // ends on day 5. If the gift day has already come, the loop doesn't run.
            for (; Publisher.PlayersDay < number; Pass(TimeSpan.FromDays(1)))
                if (Publisher.PlayersDay == number - 1) Assert.False(Redeem());
            int coins = Coins, revives = AdToIAP_Revive.Instance.ReviveResidualCount.Value;
            Assert.True(Redeem());
            Assert.All(day.rewardInfos.Where(static gift => gift.Type == RewardType.Animal),
                static gift => Assert.True(ZooManager.Instance.HasAnimalById(gift.GoodsId)));
            // Coins may rise by more than the gift, so they have only a lower bound, while revives
            // must match exactly.
            Assert.True(Coins - coins >= Sum(RewardType.Coin) && AdToIAP_Revive.Instance.ReviveResidualCount.Value - revives == Sum(RewardType.Relive));
            int Sum(RewardType type) => day.rewardInfos.Where(gift => gift.Type == type).Sum(static gift => gift.rewardCount);
        }
        // The last gift has been taken on this very day, so the code has nothing left to bring.
        Assert.False(Redeem());

        static bool Redeem()
        {
            bool? given = null;
            // The variable stays null until the answer arrives, so the wait below also ends on a
            // refusal. Success takes both a good answer and goods that could be given.
            RedeemCodeManager.Instance.Ask("73159", answer => given =
                answer.Code == OstrixPackage.ActivationCodeRewards.ResponseCode.Success && RedeemCodeManager.Instance.Give("73159", answer.Rewards!));
            PlayUntil(() => given is not null, atMost: 5);
            Frames(60);
            (Publisher.Windows.Top as Publisher.AlertWindow)?.Press(0);
            Frames(60);
            return given == true;
        }
    }

    [Theory]
    [InlineData("OPPO", true), InlineData("vivo", false)]
    public void A_skin_may_belong_to_one_store(string channel, bool isThere)
    {
        Open(channel, "zoo");
        var zebra = AnimalManager.Instance.GetAnimalMeta(GenusName.zebra)!;
        int skins = zebra.animalVariantsMeta.Count;
        // In turn: nothing at all, a name where the number of the genus belongs, an empty skin id,
        // and no channel. None may change the list or throw.
        foreach (string bad in (string[])["", "zebra,zebra_cn,OPPO", "2,,OPPO", "2,zebra_cn"]) AddCustomAnimal.HandlingAnimal(bad);
        Assert.Equal(skins, zebra.animalVariantsMeta.Count);
        for (int time = 0; time < 2; time++) AddCustomAnimal.HandlingAnimal($"{GenusName.zebra.Number},zebra_cn,OPPO");
        Assert.Equal(isThere, zebra.animalVariantsMeta.Exists(static skin => skin.id == "zebra_cn"));
        // Naming another channel removes the skin where it had been added and changes nothing
        // elsewhere, so the count returns to its start in both cases, even after the record was
        // handled twice.
        AddCustomAnimal.HandlingAnimal($"{GenusName.zebra.Number},zebra_cn,nobody");
        Assert.Equal(skins, zebra.animalVariantsMeta.Count);
    }

    [Fact]
    public void The_first_shared_picture_brings_coins_once_and_only_to_those_with_a_zoo()
    {
        Open("XIAOMI", "zoo");
        int coins = EconomyManager.Instance.CurrentMoney;
        var sharing = ChinaShareUIManager.Instance;
        string[] skins = [.. AnimalManager.Instance.GetAnimalsMeta().SelectMany(static s => s.animalVariantsMeta)
            .Select(static v => v.id).Where(ZooManager.Instance.HasAnimalById)];
        // Leaves three animals, one fewer than the reward needs. The fourth is added again further
        // down.
        foreach (string skin in skins.Skip(3)) ZooManager.Instance.RemoveAnimalDatabase(skin);
        Assert.Equal(3, ZooManager.Instance.AnimalCountTotal_AlreadyGet());
        sharing.ShareCallBack(true);
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
        ZooManager.Instance.AddIndividualAnimal(AnimalManager.Instance.GetAnimalVariant(skins[3]), "", constructEnclosure: false);
        sharing.checkShow();
        Assert.Contains("500", UIController.Instance.Object.Find("CANVAS/HUD/Results/bar_bot/button_Share/ShareRewardWarning")!.Get<Text>()!.Value);
        // A share that failed must neither pay nor use up the reward: of the two successes after
        // it, the first still brings the 500 coins and the second brings none.
        sharing.ShareCallBack(false);
        for (int time = 0; time < 2; time++) sharing.ShareCallBack(true);
        Assert.Equal(coins + 500, EconomyManager.Instance.CurrentMoney);
    }

    [Theory]
    [InlineData("")]
    [InlineData("XIAOMI")]
    [InlineData("4399")]
    public void Behind_More_everything_has_a_picture_of_its_own(string channel)
    {
        if (channel == "") EnterTheZoo("late");
        else Enter(channel);
        // Two buttons with the same face name count as alike. The message of the assertion lists
        // the face with the buttons that share it.
        var alike = HomeButtons.All.Where(static button => button.Place is HomePlace.HubWhile or HomePlace.HubDay or HomePlace.HubBoard or HomePlace.HubYou)
            .GroupBy(static button => button.Face.Name).Where(static group => group.Count() > 1);
        Assert.Empty(alike.Select(static group => $"{group.Key}: {string.Join(' ', group.Select(static button => button.Name))}"));
    }

    [Fact]
    public void On_a_weekend_full_of_offers_all_buttons_behind_More_are_in_the_window()
    {
        Enter("4399");
        // The time left is a constant, so these offers can't run out while the frames pass.
        for (int i = 0; i < 5; i++) HomeButtons.Add(new($"Offer{i}", HomePlace.HubWhile, i, "gift") { SecondsLeft = static () => 60, Click = static () => { } });
        Frames(90);
        // The hub isn't open yet, so the search has to include hidden objects.
        var hub = Scene.First<CollectionHomeUI>(hidden: true)!;
        hub.OnButtonClick();
        Frames(60);
        HomeUI[] ofTheStore = [.. hub.Shelf(HomePlace.HubYou).All<HomeUI>()], offers = [.. hub.Shelf(HomePlace.HubWhile).All<HomeUI>()];
        // Makes sure that the shelves are really crowded; with few buttons the check of positions
        // would prove nothing.
        Assert.True(ofTheStore.Length > 3 && offers.Length > 9);
        // A middle at least half a cell from the top and bottom edges means that a cell of that
        // height fits whole.
        Assert.All(ofTheStore, button => Assert.InRange(MiddleOf(button.Object).Y, HomeFaces.ShortCell / 2, Screen.Height - HomeFaces.ShortCell / 2));
    }
}
