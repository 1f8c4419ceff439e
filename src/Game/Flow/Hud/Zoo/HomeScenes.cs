/*
 * Sets up the zoo's screen with fixed sets of buttons, so that it can be looked at in several
 * sizes, languages and stages of the game. Each scene calls Open, which opens the zoo at a level,
 * adds the buttons to HomeButtons and plans the steps that fill the purses and open the hub. The
 * sets build on each other, from HourOld to AllAtOnce. Their buttons return constant values, so
 * the same scene shows the same marks each time.
 */
using static Trovano.SecondsIn;

namespace Trovano;

/// <summary>The zoo's screen, from the first day to the fullest. Test buttons stand for those of features that aren't active.</summary>
sealed class HomeScenes : GameScenes
{
    /// <summary>The player's coins, for every fifth level of the airship.</summary>
    static readonly int[] savings = [250, 2_480, 64_300, 240_000, 1_284_450];

    static readonly GenusName[] firstCatch = [GenusName.buffalo, GenusName.zebra];

    /// <summary>
    /// Builds new buttons at each access. Open also reads the length of this set, as the limit
    /// above which a hat is unlocked.
    /// </summary>
    static HomeButton[] HourOld => [Own("Missions", 1, "missions", toTake: 1)];

    /// <summary>The case in which no group behind "More" fills a row.</summary>
    static HomeButton[] DaysOld =>
    [
        .. HourOld, Hub("Pass", HomePlace.HubWhile, 1, "pass", 6 * Day + Hour, toTake: 2),
        Hub("CheckIn", HomePlace.HubDay, 1, "calendar", toTake: 1), Hub("DailyGift", HomePlace.HubDay, 2, "gift", 9 * Hour),
        new("Pet", HomePlace.HubBoard, 1, "bowl") { Progress = static () => 0.6f, Click = Nothing },
    ];

    /// <summary>
    /// Order 2 is left out among both the Live and the Own buttons, so the set also shows how each
    /// column treats a missing number.
    /// </summary>
    static HomeButton[] WeekOld =>
    [
        .. HourOld,
        Own("Ships", 3, "airship"),
        Live("Event", 1, "lantern", 2 * Day + 4 * Hour), Live("Race", 3, "finish"), Live("Wheel", 4, "wheel", toTake: 1),
        Place("Clan", 2, "clan"),
        Hub("Pass", HomePlace.HubWhile, 1, "pass", 6 * Day + Hour, toTake: 2), Hub("Challenge", HomePlace.HubWhile, 2, "flag", Day + 4 * Hour),
        Hub("CheckIn", HomePlace.HubDay, 1, "calendar", toTake: 1),
        Hub("DailyGift", HomePlace.HubDay, 2, "gift", 9 * Hour), Hub("Trader", HomePlace.HubDay, 3, "wagon"),
        new("Pet", HomePlace.HubBoard, 1, "bowl") { Progress = static () => 0.6f, Click = Nothing },
        new("Baby", HomePlace.Bubble, 1, "nest") { Over = static () => Over(1), Click = Nothing },
    ];

    /// <summary>
    /// Missions and Event are here twice, first from WeekOld and then with other values.
    /// HomeButtons.Add replaces a button of the same name, so the later one counts: Missions ends
    /// with 3 to take, not 1. With the two from WeekOld, HubWhile gets nine buttons.
    /// </summary>
    static HomeButton[] AllAtOnce =>
    [
        .. WeekOld,
        Own("Missions", 1, "missions", toTake: 3), Live("Event", 1, "lantern", 2 * Day + 4 * Hour, toTake: 4), Live("Offers", 2, "offer", 47 * Minute + 12),
        Hub("Boss", HomePlace.HubWhile, 3, "boss", 18 * Hour), Hub("StarterGift", HomePlace.HubWhile, 4, "giftGold", Day + 2 * Hour),
        Hub("DailyOffer", HomePlace.HubWhile, 5, "backpack"), Hub("MapSale", HomePlace.HubWhile, 6, "map", 5 * Hour + 12 * Minute),
        Hub("TopUpGift", HomePlace.HubWhile, 7, "chest", Day),
        Hub("Sale", HomePlace.HubWhile, 8, "coinsSack", 2 * Day), Hub("OfferChain", HomePlace.HubWhile, 9, "cart"),
        Hub("WaitingAnimals", HomePlace.HubBoard, 2, "paw"), Hub("Vip", HomePlace.HubYou, 1, "vip", toTake: 1), Hub("Membership", HomePlace.HubYou, 2, "card"),
        Hub("GrowthFund", HomePlace.HubYou, 3, "sprout"),
    ];

    [Scene] void NewPlayer() => Open([], level: 0, skins: 1, only: firstCatch);
    [Scene] void FirstHour() => Open(HourOld, level: 5, skins: 2);
    [Scene] void FirstWeek() => Open(WeekOld, level: 11);
    [Scene] void Everything() => Open(AllAtOnce, level: 22);
    [Scene] void HubOpen() => Open(AllAtOnce, level: 22, hubOpen: true);

    /// <summary>
    /// Without a size, Open takes 720 by 1280. The scenes from here on repeat the ones above in
    /// other shapes and languages.
    /// </summary>
    [Scene] void NewPlayerWide() => Open([], level: 0, skins: 1, only: firstCatch, size: (1600, 900));
    [Scene] void NewPlayerSquarish() => Open([], level: 0, skins: 1, only: firstCatch, size: (960, 1280));
    [Scene] void FirstHourWide() => Open(HourOld, level: 5, skins: 2, size: (1600, 900));
    [Scene] void FirstWeekGerman() => Open(WeekOld, level: 11, language: "de", size: (960, 1280));

    [Scene] void EverythingSquarish() => Open(AllAtOnce, level: 22, size: (960, 1280));
    [Scene] void EverythingTall() => Open(AllAtOnce, level: 22, size: (720, 1560));
    [Scene] void EverythingWide() => Open(AllAtOnce, level: 22, size: (1600, 900));
    [Scene] void EverythingGerman() => Open(AllAtOnce, level: 22, language: "de");
    [Scene] void EverythingArabic() => Open(AllAtOnce, level: 22, language: "ar");
    [Scene] void HubGerman() => Open(AllAtOnce, level: 22, language: "de", hubOpen: true);
    [Scene] void HubArabic() => Open(AllAtOnce, level: 22, language: "ar", hubOpen: true);
    /// <summary>
    /// DaysOld has just one or two buttons in each group it uses, and none in HubYou.
    /// </summary>
    [Scene] void HubSmallArabic() => Open(DaysOld, level: 5, language: "ar", hubOpen: true);
    [Scene] void HubWide() => Open(AllAtOnce, level: 22, hubOpen: true, size: (1600, 900));

    static void Nothing() { }

    /// <summary>
    /// Has no seconds, so such a button never shows a clock in place of its name.
    /// </summary>
    static HomeButton Own(string name, int order, string icon, int toTake = 0) =>
        new(name, HomePlace.Own, order, icon) { ToTake = () => toTake, Click = Nothing };

    /// <summary>
    /// Differs from Hub only by the fixed place, as both may carry a clock and a count.
    /// </summary>
    static HomeButton Live(string name, int order, string icon, int seconds = 0, int toTake = 0) => Hub(name, HomePlace.Live, order, icon, seconds, toTake);

    static HomeButton Place(string name, int order, string icon) => new(name, HomePlace.Bar, order, icon) { Click = Nothing };

    /// <summary>
    /// The functions return the captured numbers, so a clock does not run down however often HomeUI
    /// asks.
    /// </summary>
    static HomeButton Hub(string name, HomePlace place, int order, string icon, int seconds = 0, int toTake = 0) =>
        new(name, place, order, icon) { SecondsLeft = () => seconds, ToTake = () => toTake, Click = Nothing };

    /// <summary>A point above one of the visible pens, counted from the nearest.</summary>
    static Vector3? Over(int pen)
    {
        // Without an airship or a camera there is no point to give, and the bubble gets null.
        if (ZooAirshipManager.Instance.GetAirship() is not { } ship || Camera.Main is not { } eye) return null;
        foreach (var place in ship.PenChain)
        {
            var above = place.centerPosition + new Vector3(0, 7, 0);
            // The count goes down only for pens inside this part of the view, because && stops
            // before pen-- for the others. Over(1) passes the first visible pen, where pen goes
            // from 1 to 0, and returns the point above the second.
            if (eye.ToViewport(above) is { X: > 0.1f and < 0.85f, Y: > 0.2f and < 0.9f } && pen-- == 0) return above;
        }
        // Fewer pens are visible than asked for.
        return null;
    }

    /// <summary>
    /// Buttons are added in the order of the array, so a later one replaces an earlier one of the
    /// same name. The level must be from 0 to 24, because FillPurses looks up the savings by it.
    /// </summary>
    void Open(HomeButton[] buttons, int level, int skins = 3, GenusName[]? only = null, bool hubOpen = false, string? language = null, (int, int)? size = null)
    {
        Language = language;
        OpenZoo(level, skins, only is null ? null : static _ => 0, only);
        foreach (var button in buttons) HomeButtons.Add(button);
        // True for DaysOld, WeekOld and AllAtOnce. HourOld has one button and a new player none,
        // so they go without the hat.
        if (buttons.Length > HourOld.Length) HatManager.Instance.UnlockHat("cowboy");
        (Size, Seconds) = (size ?? (720, 1280), 24);
        OnBoard((0, () => FillPurses(level)));
        // Comes after the purses, at 3 instead of 0. The search includes hidden objects, and the
        // scene needs a CollectionHomeUI to exist.
        if (hubOpen) OnBoard((3, static () => Scene.First<CollectionHomeUI>(hidden: true)!.OnButtonClick()));
    }

    static void FillPurses(int level)
    {
        // Whole division gives one entry for five levels: level 11 takes index 2, which is 64,300,
        // and level 22 takes index 4, the last. Level 25 would be outside the array.
        EconomyManager.Instance.EarnMoney(savings[level / 5], "", "");
        EnergyManager.Instance.Energy = 280;
        EnergyManager.Instance.Cannisters = 3;
    }
}
