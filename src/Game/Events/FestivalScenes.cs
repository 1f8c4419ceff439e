using System.Collections.Frozen;

namespace Trovano;

/// <summary>Each festival at its best hour: its page with all sheets, its animal at home and under a rider, and what it leaves behind.</summary>
sealed class FestivalScenes : RideScenes
{
    static readonly FrozenDictionary<string, DateTime> days = new Dictionary<string, DateTime>
    {
        ["NewYear"] = new(2027, 2, 5, 17, 0, 0), ["Easter"] = new(2027, 3, 26, 10, 0, 0), ["Birthday"] = new(2027, 6, 5, 10, 0, 0), ["Buffalo"] = new(2027, 7, 15, 10, 0, 0),
        ["Moon"] = new(2027, 9, 12, 17, 0, 0), ["Halloween"] = new(2027, 10, 24, 17, 0, 0), ["Christmas"] = new(2027, 12, 20, 10, 0, 0),
        [LastNight] = new(2027, 11, 3, 17, 0, 0),
    }.ToFrozenDictionary();

    const string LastNight = "LastNight";

    static string[] All => [.. days.Keys.Where(static name => name != LastNight)];

    static SpecialEventManager Events => SpecialEventManager.Instance;
    static SpecialEventFestival? Festival => Events.Festival as SpecialEventFestival;

    [Scene(ForEach = nameof(All))] void Missions(string festival) => Page(festival, 0);
    [Scene(ForEach = nameof(All))] void Treasures(string festival) => Page(festival, 1);
    [Scene(ForEach = nameof(All))] void Gifts(string festival) => Page(festival, 2);
    [Scene(ForEach = nameof(All))] void Rules(string festival) => Open(festival, static () => Festival!.ShowDescUI());
    [Scene(ForEach = nameof(All))] void Home(string festival) => Open(festival, static () => { });

    [Scene] void German() => Page("Halloween", 0, "de");
    [Scene] void Arabic() => Page("Christmas", 1, "ar");
    [Scene] void RulesGerman() => Open("Easter", static () => Festival!.ShowDescUI(), "de");
    [Scene] void RulesArabic() => Open("Christmas", static () => Festival!.ShowDescUI(), "ar");
    [Scene] void WideMissions() => Page("Halloween", 0, size: (1600, 900));
    [Scene] void WideGifts() => Page("Halloween", 2, size: (1600, 900));
    [Scene] void Wide() => Page("NewYear", 1, size: (1600, 900));
    [Scene] void Squarish() => Page("Moon", 0, size: (960, 1280));
    [Scene] void Tall() => Page("Easter", 2, size: (720, 1560));

    /// <summary>In its pen.</summary>
    [Scene(ForEach = nameof(All))]
    void Pen(string festival) => Open(festival, static () =>
    {
        ZooManager.Instance.AddAnimalByAnimalId(Festival!.Animal!.id);
        ZooAirshipManager.Instance.ShowAnimalInAirship(Festival.Animal.id, hideUI: true, showBabyAnimal: false, null);
    }, seconds: 12);

    /// <summary>What its tokens put up at the bow.</summary>
    [Scene(ForEach = nameof(All))]
    void Bow(string festival) => Open(festival, static () =>
    {
        var decorations = DecorationManager.Instance;
        string thing = ((SpecialEventExchangeGiftCtr)Festival!.GiftCtr!).specialEventExchangeDatas.Find(static row => row.Reward?.Type == RewardType.Decoration)!.rewardId;
        decorations.UnlockDecoration(thing);
        decorations.UpdateDecoration(decorations.decorationWholeDatas.SelectMany(static spot => spot.decorationDatas).First(d => d.config.decorationConfigId == thing));
        decorations.GetAllDecorationSelect().Find(static spot => spot.decorationWholeData?.decorationType == DecorationType.Front)!.Selected();
    }, seconds: 10);

    static string[] Maps => ["NewYear", "Christmas"];

    /// <summary>On its own map, behind somebody who carries what one rides there for.</summary>
    [Scene(ForEach = nameof(Maps))]
    void Map(string festival) => Open(festival, () =>
    {
        CheatOptions.Current.IsInvincible = true;
        Festival!.ActivateMap();
        Show(new GameObject("finger").And<PlayingFinger>(static f => f.staysOn = true));
        FreezeWhen(static () => GM.Instance.gameState == GameState.Game && Carriers().Exists(IsInSight));
    }, seconds: 40);

    static List<Animal> Carriers()
    {
        var herd = new List<Animal>();
        Scene.GetAll(herd);
        return herd.FindAll(static animal => animal.Object.GetInChildren<ChanceToEnable>() is { wasEnabled: true } || animal.Object.GetInChildren<SpecialEventAttach>() is not null);
    }

    static bool IsInSight(Animal animal) => (animal.Position - Player.Instance.Position) is { Z: > 11 and < 17, X: > -5 and < 5 };

    /// <summary>What a ride has brought, of sweets and of stars.</summary>
    [Scene]
    void Finds()
    {
        BeginOn("Halloween");
        Ride(9, static () =>
        {
            var pass = Events.GetEvent<SpecialEventNewPlayerBP>()!;
            ((NewPlayerBPOnlineData)pass.onlineData).Activate();
            Events.ShowGameUI();
            Player.Instance.Run(Find(pass));
        });

        static Steps Find(SpecialEventBattlePass pass)
        {
            for (; ; Festival!.EarnTokens(3), pass.EarnTokens(2)) yield return Waits.Seconds(1);
        }
    }

    /// <summary>Its last day.</summary>
    [Scene] void LastDay() => Page(LastNight, 0);

    [Scene]
    void End() => Open("Halloween", static () => new GameWindow("EventEnds").Open<EventEndsScreen>()!.Show(["festivalNamehalloween"], RewardManager.Instance.GetRewards("hat_pumpkin", "coinx4300", "energyx20")));

    /// <summary>A month that nobody fetched anything of.</summary>
    [Scene]
    void EndOfAll() => Open("Halloween", static () =>
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!.data;
        new GameWindow("EventEnds").Open<EventEndsScreen>()!.Show(["festivalNamehalloween", "passName", "boardName"], [.. pass.AllGifts(golden: false), .. pass.AllGifts(golden: true), .. RewardManager.Instance.GetRewards("hat_pumpkin")]);
    });

    [Scene]
    void PassTaken() => Open("Buffalo", static () =>
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!.data;
        pass.progress.IsPurchased = true;
        pass.EarnTokenExp(pass.progress.StarsToTheTop, useLimit: false);
        pass.TakeAll();
    });

    [Scene] void Pass() => Open("Buffalo", static () => ShowPass(130));
    [Scene] void PassNew() => Open("Buffalo", static () => ShowPass(0));
    [Scene] void PassGerman() => Open("Buffalo", static () => ShowPass(130), "de");
    [Scene] void PassWide() => Open("Buffalo", static () => ShowPass(130), size: (1600, 900));

    static void ShowPass(int stars)
    {
        var pass = Events.GetEvent<SpecialEventBattlePass>()!;
        pass.EarnTokens(stars);
        pass.ShowMenuUI("", 0);
    }

    void Page(string festival, int sheet, string language = "en", (int, int)? size = null) => Open(festival, () =>
    {
        Festival!.EarnTokens(730);
        Festival.UpdateMissionData(6200, true, "", EventMissionType.RunDistance);
        if (Festival.ShowMenuUI("", 0) is SpecialEventMenuUI_Generic page) page.tabView!.SwitchTo(sheet);
    }, language, size);

    void Open(string festival, Action then, string language = "en", (int, int)? size = null, float seconds = 8)
    {
        BeginOn(festival);
        Texts.Language = language;
        OpenZoo(9, 3);
        UIPopupManager.Instance.StaySilent();
        OnBoard((4, then));
        (Size, Seconds) = (size ?? (720, 1280), seconds);
    }

    /// <summary>By a player who may see everything.</summary>
    static void BeginOn(string festival)
    {
        Time.KeepUp(Time.Calendar);
        Time.KeepUp(days[festival]);
        PublisherLink.PlayersDay = 40;
    }
}
