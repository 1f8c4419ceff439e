/*
 * Stages the wheel, its prize list, its results and its tickets in several languages and sizes.
 * Each scene goes through Visit, which opens a small zoo, loads the settings that Record builds,
 * and only then runs the scene's own action. The actions drive the shared LuckyDrawManager, so
 * their order matters: a turn moves the wheel only if its window is already open.
 */
namespace Trovano;

/// <summary>The lucky wheel and all its windows, in the zoo of a player's first week.</summary>
sealed class LuckyWheelScenes : GameScenes
{
    static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    [Scene] void Free() => Visit(static () => Luck.OpenLuckyDraw());
    [Scene] void FreeGerman() => Visit(static () => Luck.OpenLuckyDraw(), language: "de");
    [Scene] void FreeArabic() => Visit(static () => Luck.OpenLuckyDraw(), language: "ar");
    [Scene] void FreeWide() => Visit(static () => Luck.OpenLuckyDraw(), size: (1600, 900));
    /// <summary>
    /// Visit adds these seconds to 10, so this scene lasts 5.5 and AtRest 10.4. They lie 4.9 apart,
    /// just less than the 5 seconds for which the wheel turns.
    /// </summary>
    [Scene] void InTheMiddle() => Visit(Turn, -4.5f);
    [Scene] void AtRest() => Visit(Turn, 0.4f);
    [Scene] void Won() => Visit(Turn, 4);
    [Scene] void WonGerman() => Visit(Turn, 4, "de");
    [Scene] void WonArabic() => Visit(Turn, 4, "ar");
    /// <summary>
    /// With no wheel open, SetLuckdrawResult settles the prize at once. A prize that owes nothing
    /// opens the results, which close again before the wheel opens; after other prizes Close may
    /// find no such window.
    /// </summary>
    [Scene]
    void Waits() => Visit(static () => { Luck.SetLuckdrawResult(true, LuckyDrawAdType.FreeObtain); Close<LuckyDrawResultsUI>(); Luck.OpenLuckyDraw(); });
    [Scene] void LuckyEvent() => Visit(static () => Luck.OpenLuckyDraw(), luckyEvent: true);
    [Scene] void LuckyEventGerman() => Visit(static () => Luck.OpenLuckyDraw(), language: "de", luckyEvent: true);
    [Scene] void GiftIsHere() => Visit(static () => { Luck.giftCtr.SetDebugRewardBuffCount(3); Luck.OpenLuckyDraw(); });
    [Scene] void Prizes() => Visit(ShowPrizes, 2);
    [Scene] void PrizesGerman() => Visit(ShowPrizes, 2, "de");
    [Scene] void PrizesArabic() => Visit(ShowPrizes, 2, "ar");
    [Scene] void PrizesOfTheEvent() => Visit(ShowPrizes, 2, luckyEvent: true);
    [Scene] void Tickets() => Visit(static () => Luck.AddDrawTicketNumber(3));

    [Scene] void TicketsGerman() => Visit(static () => Luck.AddDrawTicketNumber(3), language: "de");
    [Scene] void FirstTicket() => Visit(UseTicket, 2);
    [Scene] void FirstTicketArabic() => Visit(UseTicket, 2, "ar");

    static void UseTicket()
    {
        // One free turn counts as taken, as many as free_count in Record grants.
        Luck.GameData.EveryDayFreeObtainNumber = 1;
        Luck.AddDrawTicketNumber(3);
        // The ticket window opens through the queue of greetings and not within the call above, so
        // the click has to wait until it exists.
        UIController.Instance.Later(0.5f, static () => Scene.First<LuckyDrawTicketUI>()!.OnUseClick());
    }

    static void Turn()
    {
        // A prize with an effect, and not coins.
        Luck.Load(Record(luckyEvent: false, """, "buff_data": [{ "id": "luckCruise", "chance": 1, "low": 500, "high": 100 }]"""));
        Luck.OpenLuckyDraw();
        // The page must be open by now, or SetLuckdrawResult would pay at once and no wheel would
        // turn.
        UIController.Instance.Later(0.2f, static () => Luck.SetLuckdrawResult(true, LuckyDrawAdType.FreeObtain));
    }

    static void ShowPrizes() => Luck.ShowPrizes();
    static void Close<T>() where T : WindowScreen => Scene.First<T>()?.Close();

    /// <summary>
    /// The text in more goes in right after event_data, so it must be empty or begin with a comma.
    /// </summary>
    static OnlineLuckyDrawData Record(bool luckyEvent, string more = "") => Json.Fill<OnlineLuckyDrawData>($$"""
        { "open": "on", "every_day_count": 5, "free_data": { "open": "on", "free_count": 1 }, "event_data": { "open": "{{(luckyEvent ? "on" : "off")}}", "start_time": "20200101", "end_time": "20360101" }{{more}} }
        """);

    void Visit(Action then, float seconds = 1.5f, string? language = null, bool luckyEvent = false, (int, int)? size = null)
    {
        Language = language;
        OpenSmallZoo();
        OnBoard(
            (2, () =>
            {
                BadgeManager.Instance.Debug_SkipTutorial();
                Luck.Load(Record(luckyEvent, luckyEvent ? """
                    , "buff_data": [{ "id": "luckHat", "chance": 6, "data": { "coin": { "percent": 100, "base_value": 500 }, "lucky_point": 4, "rewardId": "hat_rosehat|hat_chick" } },
                    { "id": "luckFriend", "chance": 4, "data": { "coin": { "percent": 200, "base_value": 1000 }, "lucky_point": 9, "rewardId": "random_animal" } }]
                    """ : ""));
            }),
            (0.2f, then));
        (Size, Seconds) = (size ?? (720, 1280), 10 + seconds);
    }
}
