/*
 * Shows festivals and passes in fixed states, one method for each kind of picture. Most scenes go
 * through Open, which sets the date and opens the zoo, and Page adds progress before it shows a
 * tab. The scenes of finds go through Find instead, which starts a ride and keeps tokens coming
 * in. ForEach names a list in this class whose entries are handed to the method as its argument.
 */
namespace Trovano;

/// <summary>Each festival on its best day: all tabs of its page, its animal at home and under a rider, and how it ends.</summary>
sealed class FestivalScenes : FestivalDayScenes
{
    /// <summary>
    /// Of the ten dates, the two that are left out are further days and not festivals of their own,
    /// which leaves eight. The order is that of a frozen dictionary's keys, which need not be the
    /// order in which they were written.
    /// </summary>
    static string[] All => [.. days.Keys.Where(static name => name != LastNight && name != LastOfPictures)];

    /// <summary>One festival has pictures to fill, and the others a shop for tokens.</summary>
    static string[] Exchanging => [.. All.Except([Pictures])];

    /// <summary>
    /// The second argument is the tab that ShowMenuUI opens. Treasures leaves out the festival that
    /// has no shop.
    /// </summary>
    [Scene(ForEach = nameof(All))] void Missions(string festival) => Page(festival, "Missions");
    [Scene(ForEach = nameof(Exchanging))] void Treasures(string festival) => Page(festival, "GiftExchange");
    [Scene(ForEach = nameof(All))] void Gifts(string festival) => Page(festival, "Gifts");
    [Scene(ForEach = nameof(All))] void Rules(string festival) => Open(festival, static () => Festival!.ShowDescUI());
    /// <summary>
    /// The empty action leaves the zoo just as Open shows it.
    /// </summary>
    [Scene(ForEach = nameof(All))] void Home(string festival) => Open(festival, static () => { });

    /// <summary>
    /// Single samples of languages and screen shapes, in place of every festival in each of them.
    /// What is not given falls back to the defaults of Open.
    /// </summary>
    [Scene] void German() => Page("Halloween", "Missions", "de");
    [Scene] void Arabic() => Page("Christmas", "GiftExchange", "ar");
    [Scene] void RulesGerman() => Open("Easter", static () => Festival!.ShowDescUI(), "de");
    [Scene] void RulesArabic() => Open("Christmas", static () => Festival!.ShowDescUI(), "ar");
    [Scene] void WideMissions() => Page("Halloween", "Missions", size: (1600, 900));
    [Scene] void WideGifts() => Page("Halloween", "Gifts", size: (1600, 900));
    [Scene] void Wide() => Page("NewYear", "GiftExchange", size: (1600, 900));
    [Scene] void Squarish() => Page("Moon", "Missions", size: (960, 1280));
    [Scene] void Tall() => Page("Easter", "Gifts", size: (720, 1560));

    /// <summary>The festival's animal in its pen.</summary>
    [Scene(ForEach = nameof(All))]
    void Pen(string festival) => Open(festival, static () =>
    {
        // The animal joins the zoo first, so that the ship has one to show.
        ZooManager.Instance.AddAnimalByAnimalId(Festival!.Animal!.id);
        ZooAirshipManager.Instance.ShowAnimalInAirship(Festival.Animal.id, hideUI: true, showBabyAnimal: false, null);
    }, seconds: 12);

    /// <summary>The decoration at the ship's bow that the festival's tokens buy.</summary>
    [Scene(ForEach = nameof(Exchanging))]
    void Bow(string festival) => Open(festival, static () =>
    {
        var decorations = DecorationManager.Instance;
        // Takes the first decoration in the shop's list. The cast holds only for a festival with
        // an exchange, which is why this scene runs over Exchanging, and a shop without any
        // decoration would throw here.
        string thing =
            ((SpecialEventExchangeGiftCtr)Festival!.GiftCtr!).specialEventExchangeDatas.Find(static row => row.Reward?.Type == RewardType.Decoration)!.rewardId;
        decorations.UnlockDecoration(thing);
        // Looks through the decorations of all spots for the one with the bought id, and throws if
        // no spot has it.
        decorations.UpdateDecoration(decorations.decorationWholeDatas
            .SelectMany(static spot => spot.decorationDatas).First(d => d.config.decorationConfigId == thing));
        // Selects the spot at the front, where the new decoration is to be seen.
        decorations.GetAllDecorationSelect().Find(static spot => spot.decorationWholeData?.decorationType == DecorationType.Front)!.Selected();
    }, seconds: 10);

    /// <summary>The decoration of a pen that tokens buy.</summary>
    [Scene] void PenForTokens() => PenForTokens("en");
    [Scene] void PenForTokensArabic() => PenForTokens("ar");

    void PenForTokens(string language) => Open("Moon", static () =>
    {
        // Tokens come before the page is opened, as in Page.
        Festival!.EarnTokens(730);
        var ship = ZooAirshipManager.Instance.GetAirship()!;
        // Goes to the second enclosure. The info panel is fetched only after that.
        ship.SelectEnclosure(ship.FirstEnclosure!.Next);
        var page = UIController.Instance.zooAnimalInfoPanel!;
        page.TabSwitchView(InfoViewType.Decorations);
        // An item with exchange data is one that costs tokens. First throws if the tab has none.
        page.Object.All<DecorationItemUI>().First(static item => item.decorationData.exchange is not null).OnSelectClick();
    }, language);

    /// <summary>
    /// The festivals whose maps are ridden here.
    /// </summary>
    static string[] Maps => ["NewYear", "Christmas"];

    /// <summary>A ride on the festival's own map, behind an animal that carries the tokens.</summary>
    [Scene(ForEach = nameof(Maps))]
    void Map(string festival) => Open(festival, () =>
    {
        // Keeps the ride from ending before a carrier comes by, since no one steers around
        // obstacles with care.
        CheatOptions.Current.IsInvincible = true;
        Festival!.ActivateMap();
        Show(new GameObject("finger").And<PlayingFinger>(static f => f.staysOn = true));
        // Waits for the right moment instead of a fixed time. A sleigh is left to chance and
        // cannot appear before 50 metres, so the scene gets 40 seconds instead of the usual 8.
        FreezeWhen(static () => GM.Instance.gameState == GameState.Game && Carriers().Exists(IsInSight));
    }, seconds: 40);

    /// <summary>
    /// Having a ChanceToEnable is not enough, because it hangs on animals without a sleigh too;
    /// wasEnabled tells whether one was drawn. It stays true after the presents are taken.
    /// SpecialEventAttach counts by its mere presence.
    /// </summary>
    static List<Animal> Carriers()
    {
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        return herd.FindAll(static animal => animal.Object.GetInChildren<ChanceToEnable>() is { wasEnabled: true }
            || animal.Object.GetInChildren<SpecialEventAttach>() is not null);
    }

    /// <summary>
    /// The offset is measured from the player, with the bounds left out. With the player at Z 100,
    /// an animal at Z 114 and 3 to the side is in sight, but one at Z 117 is not.
    /// </summary>
    static bool IsInSight(Animal animal) => (animal.Position - Player.Instance.Position) is { Z: > 11 and < 17, X: > -5 and < 5 };

    /// <summary>The end of a ride that has brought tokens of the festival and stars of the pass.</summary>
    [Scene] void Finds() => Find(static () => { });

    static string[] Languages => ["en", "de", "ar"];

    /// <summary>All that can hang at the top of a ride at the same time.</summary>
    [Scene(ForEach = nameof(Languages))]
    void FindsInAHunt(string language)
    {
        // Set before the ride starts, so that the ride's texts come up in it.
        Language = language;
        Find(static () =>
        {
            // Fills the top of the screen by hand with made-up values, so no hunt or timed mission
            // has to be running.
            SpecialBossManager.Instance.uIController.ShowGameUI(presents: 128, tries: 3);
            UIController.Instance.missionGame!.OnGameTransition();
            UIController.Instance.missionTimerText!.Object.On = true;
            UIController.Instance.missionTimerText.Value = "25 s";
            Player.Instance.Run(Tell());
        });

        static Steps Tell()
        {
            string boss = Texts.Get(AnimalManager.Instance.GetAnimalVariant("elephant3")!.LocalizationTermName);
            // The notification stands in the loop's last clause, so it runs after the wait: the
            // first comes after one second, then another each second without end. This keeps one
            // on the screen whenever the picture is taken.
            for (; ; NotificationBar.Instance.AddNotification(boss, 0, 1, showCheckmark: false)) yield return Waits.Seconds(1);
        }
    }

    /// <summary>
    /// Starts a Halloween ride with festival and pass both active. The extra action runs last, when
    /// the game's displays are up.
    /// </summary>
    void Find(Action also)
    {
        BeginOn("Halloween");
        Ride(9, () =>
        {
            // Needs a new player's pass on this date, and online data of just that type, or the
            // cast throws. The pass is activated before the displays are shown.
            var pass = Events.GetEvent<SpecialEventNewPlayerBP>()!;
            ((NewPlayerBPOnlineData)pass.onlineData).Activate();
            Events.ShowGameUI();
            // Find means the local function below here, not this method.
            Player.Instance.Run(Find(pass));
            also();
        });

        static Steps Find(SpecialEventBattlePass pass)
        {
            // Adds after each wait, so ten waits bring 30 festival tokens and 20 stars.
            for (; ; Festival!.EarnTokens(3), pass.EarnTokens(2)) yield return Waits.Seconds(1);
        }
    }

    /// <summary>The festival's page on its last day.</summary>
    [Scene] void LastDay() => Page(LastNight, "Missions");

    /// <summary>
    /// Opens the closing window directly with a fixed name and rewards, so the festival itself does
    /// not have to end.
    /// </summary>
    [Scene]
    void End() => Open("Halloween", static () => new GameWindow("EventEnds").Open<EventEndsScreen>()!
        .Show(["festivalNamehalloween"], RewardManager.Instance.GetRewards("hat_pumpkin", "coinx4300", "energyx20")));

    /// <summary>The end of a pass and a festival from which the player has taken nothing.</summary>
    [Scene]
    void EndOfAll() => Open("Halloween", static () =>
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!.data;
        // Lists the ordinary gifts, then the golden ones, then the festival's hat, which makes a
        // long list to lay out.
        new GameWindow("EventEnds").Open<EventEndsScreen>()!.Show(["festivalNamehalloween", "passName", "boardName"],
            [.. pass.AllGifts(golden: false), .. pass.AllGifts(golden: true), .. RewardManager.Instance.GetRewards("hat_pumpkin")]);
    });

    [Scene]
    void PassTaken() => Open("Buffalo", static () =>
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!.data;
        // The order counts: the pass is bought and filled to the top before TakeAll collects. The
        // stars are given with the limit off, so that they arrive in one go.
        pass.progress.IsPurchased = true;
        pass.EarnTokenExp(pass.progress.StarsToTheTop, useLimit: false);
        pass.TakeAll();
    });

    /// <summary>
    /// The same page well advanced and untouched, with 130 stars and with none.
    /// </summary>
    [Scene] void Pass() => Open("Buffalo", static () => ShowPass(130));
    [Scene] void PassNew() => Open("Buffalo", static () => ShowPass(0));
    [Scene] void PassGerman() => Open("Buffalo", static () => ShowPass(130), "de");
    [Scene] void PassWide() => Open("Buffalo", static () => ShowPass(130), size: (1600, 900));

    [Scene] void PassGolden() => Open("Buffalo", static () => BattlePassBuyScreen.Open(Events.GetEvent<SpecialEventBattlePass>()!.data));
    [Scene] void PassBought() => Open("Buffalo", BuyThePass);
    [Scene] void PassBoughtWide() => Open("Buffalo", BuyThePass, size: (1600, 900));

    /// <summary>The last pass was paid for too late.</summary>
    [Scene]
    void PassOwed() => Open("Buffalo", static () =>
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!;
        // Marks the pass as paid for before the intro window is shown, since the window is given
        // this pass to read.
        pass.data.progress.IsPurchased = true;
        new GameWindow("BattlePassIntro").Open<BattlePassIntroScreen>()!.Show(pass);
    });

    /// <summary>
    /// Sets the purchase before the page opens, so that it is drawn as bought.
    /// </summary>
    static void BuyThePass()
    {
        Events.GetEvent<SpecialEventBattlePass>()!.data.progress.IsPurchased = true;
        ShowPass(9);
    }

    /// <summary>
    /// The stars are added to what the pass already holds, and only then is the menu opened.
    /// </summary>
    static void ShowPass(int stars)
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!;
        pass.EarnTokens(stars);
        pass.ShowMenuUI("", 0);
    }

    /// <summary>
    /// Gives 730 tokens and 6200 of run distance before opening the tab, so that shop and missions
    /// show some progress. Throws if the date has no festival.
    /// </summary>
    void Page(string festival, string sheet, string? language = null, (int, int)? size = null) => Open(festival, () =>
    {
        Festival!.EarnTokens(730);
        Festival.UpdateMissionData(6200, true, "", EventMissionType.RunDistance);
        Festival.ShowMenuUI(sheet, 0);
    }, language, size);
}
