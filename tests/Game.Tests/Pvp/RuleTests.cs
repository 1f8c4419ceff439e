/*
 * Checks rules that surround a race without riding one. A test typically enters the zoo, logs in,
 * changes the shared state behind Data, Races and the managers, and then looks at a value or at an
 * open screen. Screens follow such changes some frames later, so Frames or PlayUntil often stands
 * between a change and its check; where it is missing, the change has to show at once. With
 * Web.Serve a test plays the server itself.
 */
namespace Game.Tests.Pvp;

/// <summary>What races cost, who can take part, and what is sent to the server.</summary>
public class RuleTests : RacingGame
{
    [Theory]
    [InlineData("GooglePlay", 20), InlineData("XIAOMI", 30)]
    public void Drawing_others_costs_more_each_time_until_adverts_are_gone(string channel, int most)
    {
        Trovano.Game.Start(new GameOptions { Scene = "GameScene", Seed = 1, Channel = channel, Start = "late", Calendar = FirstDay });
        PlayUntil(static () => Scene.First<OstrixGameTouchStart>() is not null || Scene.First<ChinaStartMenuConroller>() is not null, atMost: 20);
        // Asks for the price after zero to five draws without drawing, in units of one RewardCoin,
        // so the expected numbers hold whatever that reward is. Of the six only the last differs
        // between the two channels.
        int[] Costs() => [.. Enumerable.Range(0, 6).Select(static times => Data.GetRefreshCost(times) / RewardManager.Instance.RewardCoin)];
        Assert.Equal([0, -5, 5, 10, -5, most], Costs());
        EconomyManager.Instance.TryPurchaseProduct(EconomyProductId.RemoveAllAds);
        Assert.Equal([0, 0, 0, 0, 0, 0], Costs());
    }

    /// <summary>With fewer of them there would be no others to draw.</summary>
    [Fact]
    public void Others_are_offered_from_eleven_animals_or_ten_special_hats_on()
    {
        EnterTheZoo();
        LogIn();
        var hats = HatManager.Instance;
        int[] special =
            [.. Enumerable.Range(0, hats.hatList.Length).Where(i => hats.hatList[i].category is not (HatCategory.standard or HatCategory.randomHatButton))];
        // Locks them first, so that exactly nine are open after the next line, whatever the player
        // began with.
        foreach (int hat in special) hats.hatsUnlocked[hat].Value = false;
        foreach (int hat in special.Take(9)) hats.hatsUnlocked[hat].Value = true;
        var skins = AnimalManager.Instance.SpeciesOf(Area.Savannah)
            .SelectMany(static species => species.animalVariantsMeta).Select(static skin => skin.id).ToList();
        while (ZooManager.Instance.GetAvailableAnimals().Count < 10) AddOne();
        // Ten animals and nine special hats are one short of either limit; each of the next two
        // steps crosses one limit and must change one answer.
        Assert.Equal((false, false), OffersOthers());
        hats.hatsUnlocked[special[9]].Value = true;
        Assert.Equal((true, false), OffersOthers());
        AddOne();
        Assert.Equal((true, true), OffersOthers());
        // He has none of the sea, so a draw there would cost coins and change nothing.
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        Assert.Equal((true, false), OffersOthers());

        void AddOne()
        {
            string next = skins.First(static id => !ZooManager.Instance.GetAvailableAnimals().Contains(id));
            ZooManager.Instance.AddDatabaseAnimal(next);
        }

        // Opens the screen and refreshes both sheets by hand, so the answer tells of the state at
        // this moment, not of an earlier call.
        static (bool Hats, bool Animals) OffersOthers()
        {
            Races.ui.ShowChangeRunInfoUI(0);
            var screen = Scene.First<PVPChangeRunInfoUI>()!;
            screen.RefreshAnimalView();
            screen.RefreshHatView();
            return (Has("Hats"), Has("Animals"));

            bool Has(string sheet) => ((string[])["Refresh", "RefreshByFilm", "RefreshByCoins"])
                .Any(name => screen.Object.FindDescendant(sheet)!.FindDescendant(name) is not null);
        }
    }

    /// <summary>One draw in six used to bring the same five, for up to 66,000 coins.</summary>
    [Fact]
    public void Whoever_has_six_animals_of_the_sea_always_draws_another()
    {
        EnterTheZoo();
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        // Six animals leave one out of a set of five, so there are six possible sets, and a
        // careless draw repeats the last one time in six.
        foreach (var species in AnimalManager.Instance.SpeciesOf(Area.ocean).Take(6)) ZooManager.Instance.AddDatabaseAnimal(species.animalVariantsMeta[0].id);
        // With such a chance, fifty draws would all miss the repetition with a probability of
        // (5/6)^50, about one in 9,000.
        for (int draw = 0; draw < 50; draw++)
        {
            // Sorted, because the same five in another order are no new draw, and copied to an
            // array, because Order by itself would not read its list until it is compared.
            var before = Data.GetAvalibaleAnimals().Order().ToArray();
            Data.RefreshAnimal(resetTimes: false);
            Assert.Equal(5, before.Length);
            Assert.NotEqual(before, Data.GetAvalibaleAnimals().Order());
        }
    }

    [Fact]
    public void What_costs_a_film_lights_up_as_soon_as_there_is_one()
    {
        EnterTheZoo("late");
        LogIn();
        var hats = HatManager.Instance;
        string hat = hats.hatList[Array.FindIndex(hats.hatsUnlocked, static unlocked => !unlocked.Value)].Object.Name;
        Data.onlineData.hatList = [new() { rewardId = hat, ad = true }];
        Races.ui.ShowChangeRunInfoUI(0);
        Frames(5);
        // No film is on offer yet. The screen stays open while one arrives, so it has to change
        // the price by itself within two frames.
        Assert.Equal(Hue.Grey, Price());
        OfferVideos();
        Frames(2);
        Assert.Equal(Hue.Violet, Price());

        Hue? Price() => Scene.First<PVPChangeRunInfoUI>()!.Object.FindDescendant("Shop")!.FindDescendant(hat)!.Find("Price")!.Get<Panel>()!.Hue;
    }

    [Fact]
    public void A_bought_hat_moves_to_the_players_own_and_his_usual_one_can_still_be_chosen()
    {
        EnterTheZoo();
        LogIn();
        const string helmet = PVPDataController.PVP_TUTORIAL_HAT;
        var hats = HatManager.Instance;
        string usual = hats.WornHatName!;
        Assert.Equal(usual, Data.StartingHat);
        Races.ui.ShowChangeRunInfoUI(0);
        Frames(5);
        EconomyManager.Instance.EarnMoney(5, "", "");
        Press("Shop", helmet);
        Assert.Equal(helmet, Data.StartingHat);
        Assert.Null(Shelf("Shop")?.FindDescendant(helmet));

        Press("Mine", usual);
        Scene.First<PVPChangeRunInfoUI>()!.OnConfirm();
        Data.OfferOthers();
        Assert.Equal(usual, Data.StartingHat);

        static GameObject? Shelf(string name) => Scene.First<PVPChangeRunInfoUI>()!.Object.FindDescendant("Hats")!.FindDescendant(name);
        static void Press(string shelf, string hat)
        {
            Shelf(shelf)!.FindDescendant(hat)!.Get<Button>()!.Click.Invoke();
            Frames(2);
        }
    }

    [Theory, InlineData("pvp_r700", "Champion"), InlineData("pvp_l3", "Place 3")]
    public void A_press_on_a_prize_tells_what_it_is_for(string pay, string words)
    {
        EnterTheZoo();
        // Buy must tell the condition in a toast and give nothing, so the callback that hands over
        // the hat fails the test.
        PVPOnlineData.PVPShopItem.Create(PVPDataController.PVP_TUTORIAL_HAT, pay)!.Buy(RewardType.Hat, static () => Assert.Fail("It was given away"));
        Assert.Contains(words, Scene.First<UIToast>()!.toast.Value);
    }

    [Fact]
    public void The_shop_begins_with_something_for_one_coin_while_the_guide_lasts()
    {
        EnterTheZoo();
        var hats = Data.onlineData.hatList;
        // The beginner's item costs one coin whether the shop has hats of its own or, as in the
        // next line, the list is empty.
        Assert.Equal((PVPDataController.PVP_TUTORIAL_HAT, 1), First(Data.ForBeginners(hats, PVPDataController.PVP_TUTORIAL_HAT)));
        Assert.Equal((PVPDataController.PVP_TUTORIAL_ANIMAL, 1), First(Data.ForBeginners([], PVPDataController.PVP_TUTORIAL_ANIMAL)));
        Data.TutorialStep = 2;
        Assert.True(First(Data.ForBeginners(hats, PVPDataController.PVP_TUTORIAL_HAT)).Coins > 1);

        static (string Id, int Coins) First(IEnumerable<PVPOnlineData.PVPShopItem> shelf) => shelf.First() is var item ? (item.rewardId, item.coin) : default;
    }

    /// <summary>
    /// The cases stand on both sides of a limit: 99 is still rank 0 and 100 is rank 1, 699 is rank
    /// 3 and 700 is rank 4. Sprites are compared by value, so a new one with the same picture
    /// counts as equal.
    /// </summary>
    [Theory]
    [InlineData(99, "raceRank0"), InlineData(100, "raceRank1"), InlineData(699, "raceRank3"), InlineData(700, "raceRank4"), InlineData(1000, "raceRank5")]
    public void Points_have_a_rank(int points, string picture) => Assert.Equal(new Sprite(picture), PVPUIController.GetRankSprite(points));

    /// <summary>
    /// Spaces at the ends do not count: "  Tina  " has eight signs but four letters. "Tina and Tom
    /// too" has sixteen signs with its inner spaces and passes, one more sign is too long, and five
    /// question marks are long enough but no name.
    /// </summary>
    [Theory]
    [InlineData("Tina", false), InlineData("  Tina  ", false), InlineData("Tina 2", true),
        InlineData("Tina and Tom too", true), InlineData("Tina and Tom too!", false), InlineData("?????", false)]
    public void Names_have_five_to_sixteen_letters(string name, bool good)
    {
        EnterTheZoo();
        // With langFix the language mark is left out of the count: "[de]Tina" has eight signs and
        // still fails, "[de]Tina and Tom too" has twenty and still passes.
        Assert.Equal((good, good), (PVPChangeUsernameUI.Validate(name, langFix: false), PVPChangeUsernameUI.Validate("[de]" + name, langFix: true)));
    }

    [Theory]
    [InlineData("en"), InlineData("zh-CN")]
    public void Whoever_has_no_name_is_offered_one(string language)
    {
        EnterTheZoo();
        Texts.Language = language;
        AnimalCaptureController.Instance.nameGen.Init();
        Races.ui.ShowChangeUsernameUI();
        Frames(5);
        var field = Scene.First<PVPChangeUsernameUI>()!.Object.GetInChildren<TextField>()!;
        Assert.True(PVPChangeUsernameUI.Validate(field.Value, langFix: false), field.Value);
        // What is typed must replace the offered name; otherwise the field would hold both.
        foreach (char letter in "Tina") Input.Feed(letter);
        Frames(2);
        Assert.Equal("Tina", field.Value);
    }

    /// <summary>
    /// The reload is counted to ten after the update time, 100 + 10 = 110. A season that ends at
    /// 105 comes before that, though after 100, so it is counted down to instead.
    /// </summary>
    [Theory]
    [InlineData(100, 300, 110, false), InlineData(100, 105, 105, true)]
    public void The_leaderboard_is_loaded_again_unless_the_season_ends_first(int update, int season, int counts, bool ends) =>
        Assert.Equal((counts, ends), PVPLeaderboardUI.Countdown(update, season));

    [Fact]
    public void The_best_score_tells_the_rank_and_the_next_one()
    {
        EnterTheZoo();
        LogIn();
        // Below the first limit the rank begins at 0; 300 lies between 250 and 450; above the last
        // limit the next rank is the reached one, 1000.
        foreach (var (best, reached, next) in ((int, int, int)[])[(50, 0, 100), (300, 250, 450), (5000, 1000, 1000)])
        {
            Races.userData.bestScore = best;
            Assert.Equal((reached, next), (Races.GetUserRankLevel(nextLevel: false), Races.GetUserRankLevel(nextLevel: true)));
        }
    }

    [Fact]
    public void Without_a_ticket_the_way_to_the_race_leads_to_the_tickets()
    {
        EnterTheZoo("late");
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        Data.UpdatePlayTime(-Data.PlayTimesLeft, save: false);
        Frames(5);
        Races.ui.ShowMainUI();
        Frames(30);
        var lobby = Scene.First<PVPMainUI>()!;
        lobby.StartPVP();
        Assert.NotNull(Scene.First<PVPTicketUI>());
        Assert.Null(Scene.First<PVPMatchingUI>());
        Data.ActiveUnlimitTime(1);
        Assert.Contains("∞", lobby.btnStart.Sub.Value);
    }

    [Fact]
    public void The_button_takes_a_ticket_at_once_and_gives_it_back_to_who_turns_round()
    {
        EnterTheZoo("late");
        LogIn();
        Races.net.UpdatePlayerName("[en]Hanna", null);
        Frames(5);
        Races.ui.ShowMainUI();
        Frames(30);
        var lobby = Scene.First<PVPMainUI>()!;
        lobby.StartPVP();
        // Taken in the press itself, before a frame has passed; the ticket comes back when the
        // search for rivals is closed.
        Assert.Contains("4/5", lobby.btnStart.Sub.Value);
        Frames(30);
        Races.ui.MatchingUI!.Close();
        Frames(60);
        Assert.Contains("5/5", lobby.btnStart.Sub.Value);
        Assert.Equal(5, Data.PlayTimesLeft);
    }

    [Fact]
    public void Addresses_that_lead_to_no_race_are_left_out()
    {
        EnterTheZoo();
        LogIn();
        Web.Serve(NetworkConfig.OwnHost, static _ => new(200, """{"code":0,"data":{"rivalList":["http://a/1.dat","","http://a/2.txt","http://a/3.dat"]}}"""));
        List<string>? rivals = null;
        Races.net.GetRaceRivals("savannah1", 0, reply => rivals = reply?.rivalList);
        Frames(5);
        Assert.Equal(["http://a/1.dat", "http://a/3.dat"], rivals);
    }

    [Fact]
    public void A_ride_that_does_not_arrive_counts_all_the_same()
    {
        EnterTheZoo();
        LogIn();
        string told = "";
        // Plays three parts: it gives an address for the file on this same host, answers 500 when
        // the file is sent there, and writes down the result that follows.
        Web.Serve(NetworkConfig.OwnHost, call =>
        {
            if (call.Text.Contains("getUploadUrl"))
                return new(200, $$$"""{"code":0,"data":{"fileName":"a.dat","uploadUrl":"http://{{{NetworkConfig.OwnHost}}}/files/a.dat"}}""");
            if (!call.Text.Contains("uploadRaceResult")) return new(500, "");
            told = call.Text;
            return new(200, """{"code":0,"data":{"curScore":7,"bestScore":7}}""");
        });
        bool? done = null;
        Races.net.GetRaceResult(Races.seasonData.id, new() { sceneName = "savannah1", rank = 2, distance = 300 }, answer => done = answer);
        PlayUntil(() => done is not null, atMost: 5);
        // An address was given, but the file did not arrive, so the result must go out without its
        // name.
        Assert.Contains("\"raceDataFile\":\"\"", told);
        Assert.Equal((true, 7), (done, Races.userData.currentScore));
    }

    [Fact]
    public void Who_deleted_his_account_may_come_back_as_a_stranger()
    {
        EnterTheZoo("late");
        LogIn();
        Data.DeleteAccount();
        Assert.False(Races.IsEnable());
        ComeBack(daysLater: 0);
        PlayUntil(static () => Races.IsEnable() && HasFlag, atMost: 20);
        Assert.Equal("", Races.userData.playerName);
    }

    [Fact]
    public void With_fewer_than_three_animals_of_the_sea_there_are_no_races_in_it()
    {
        EnterTheZoo("late");
        LogIn();
        Assert.True(HasFlag);
        ZooAirshipManager.Instance.lastAirshipLoaded = ZooAirshipType.OCEAN;
        Races.OnZooTransition();
        Assert.InRange(Data.GetAvalibaleAnimals().Count, 0, 2);
        Assert.False(HasFlag);
    }

    /// <summary>The one that was touched before may not be among the new ones.</summary>
    [Fact]
    public void After_others_were_drawn_one_of_them_is_chosen()
    {
        EnterTheZoo("late");
        LogIn();
        Races.ui.ShowChangeRunInfoUI(1);
        Frames(5);
        var animals = Scene.First<PVPChangeRunInfoUI>()!.Object.FindDescendant("Animals")!;
        for (int draw = 0; draw < 5; draw++)
        {
            // Set back before each draw, so that the same price and button come again.
            Data.AnimalRefreshTimes = 0;
            Scene.First<PVPChangeRunInfoUI>()!.RefreshAnimalView();
            animals.FindDescendant("Refresh")!.Get<Button>()!.Click.Invoke();
            Frames(2);
            // Finding the starting animal on the sheet shows that it is among the new ones, and
            // the gold that it is marked as chosen.
            Assert.Equal(Hue.Gold, animals.FindDescendant(Data.StartingAnimal)!.Get<Panel>()!.Hue);
        }
    }

    /// <summary>The zoo's screen asks its buttons twice a second.</summary>
    [Fact]
    public void The_ways_to_races_and_clans_cost_no_memory()
    {
        EnterTheZoo("late");
        LogIn();
        EvolutionManager.Instance.CurrentAnimalId = AnimalManager.Instance.GetAnimalMeta(GenusName.evolution)!.animalVariantsMeta[0].id;
        (Data.TutorialStep, Races.userData.bestScore) = (2, 5000);
        // A best score of 5,000 reaches five ranks, at 100, 250, 450, 700 and 1000; one prize is
        // claimed here, which leaves the four below.
        Data.ClaimReward(Races.seasonData.id, 100);
        foreach (var button in HomeButtons.All.Where(static button => button.Name is "Race" or "Clan").ToArray())
        {
            Assert.True(button.Shown());
            // Asked once before the count, so that what is made at the first call alone is not
            // measured.
            button.ToTake();
            Assert.Equal(0, GarbageOfAsking(() => button.ToTake()) + GarbageOfAsking(() => button.Shown()));
        }
        Assert.Equal(4, Races.PrizesToTake);
    }

    static bool HasFlag => HomeButtons.All.Single(static button => button.Name == "Race").Shown();

    [Fact]
    public void Whom_the_server_cannot_give_a_name_is_not_held_before_his_first_race()
    {
        EnterTheZoo();
        PublisherLink.Publisher.Rules.Network = false;
        Races.ui.ShowChangeUsernameUI()!.TutorialMode();
        Frames(30);
        var window = Scene.First<PVPChangeUsernameUI>()!;
        var close = window.Object.Find("Panel/Close")!;
        Assert.False(close.On);
        // The first press of the back key only ends the input of text.
        for (int presses = 0; presses < 3; presses++)
        {
            Input.Feed(Key.Escape, true);
            Frames(2);
            Input.Feed(Key.Escape, false);
            Frames(30);
        }
        // The back key must not close the window while its button is hidden; confirming without a
        // network is what brings the button out.
        Assert.True(window is { Alive: true, IsClosing: false });
        window.OnConfirm();
        PlayUntil(() => close.Shown, atMost: 20);
        Tap(MiddleOf(close));
        PlayUntil(() => !window.Alive, atMost: 2);
    }

    /// <summary>Four avatars in each row, and all that can be bought.</summary>
    [Fact]
    public void The_faces_open_at_the_one_in_use()
    {
        EnterTheZoo("late");
        LogIn();
        foreach (var face in Data.avatarList) Data.ActiveAvatar(face.id);
        // The last face stands lowest in the list, so it can be seen only if the list has
        // scrolled.
        Races.userData.avatar = Data.GetOwnedAvatarList()[^1];
        Races.ui.ShowChangeAvatarUI();
        Frames(60);
        var list = Scene.First<PVPChangeAvatarUI>()!.Object.Find("Panel/Faces")!.Get<ScrollView>()!;
        var chosen = list.Object.FindDescendant(Races.userData.avatar)!;
        // Without this the list might fit whole into its window, and the next check would prove
        // nothing.
        Assert.True(list.Range.Y > chosen.Rect.Height);
        Assert.True(list.Viewport.Rect.Contains(list.Viewport.ToLocal(MiddleOf(chosen))));
    }
}
