/*
 * Gives tests of the wheel a known record to draw from. Open loads it into the shared
 * LuckyDrawManager, and after a draw TurnToTheEnd plays frames until the wheel rests.
 */
namespace Game.Tests.Minigames;

/// <summary>Tests with the lucky wheel, which is open from the first day on.</summary>
public abstract class WheelGame : Run.RunGame
{
    private protected static readonly string[] All = ["luckCrates", "luckTame", "luckRevive", "luckRare", "luckCruise", "luckFeast"];

    private protected static LuckyDrawManager Luck => LuckyDrawManager.Instance;

    /// <summary>Loads a record like the publisher's, with only some of the prizes in play.</summary>
    protected static void Open(string[]? only = null, bool luckyEvent = false, string hat = "hat_rosehat|hat_chick", int turns = 5)
    {
        // Prizes that are not wanted are listed with a chance of 0: Open(["luckTame"]) writes five
        // such entries. Without a choice the list is empty, and the comma after it must go too, or
        // the record would not be valid JSON. The hat and the friend are always added, whatever
        // only says.
        string none = string.Join(',', All.Except(only ?? All).Select(static id => $$"""{ "id": "{{id}}", "chance": 0 }"""));
        string things = $$"""
            { "id": "luckHat", "chance": 6, "data": { "coin": { "percent": 100, "base_value": 500 }, "lucky_point": 4, "rewardId": "{{hat}}" } },
            { "id": "luckFriend", "chance": "4.0", "data": { "coin": { "percent": 200, "base_value": 1000 }, "lucky_point": 9, "rewardId": "random_animal" } }
            """;
        Luck.Load(Json.Fill<OnlineLuckyDrawData>($$"""
            { "open": "on", "new_game_count": "0", "every_day_count": {{turns}}, "free_data": { "open": "on", "free_count": 1 },
              "event_data": { "open": "{{(luckyEvent ? "on" : "off")}}", "start_time": "20251201", "end_time": "20270101" }, "buff_data": [{{none}}{{(none == "" ? "" : ",")}}{{things}}] }
            """));
    }

    protected static void TurnToTheEnd()
    {
        PlayUntil(static () => !Luck.IsTurning, atMost: 9);
        Frames(2);
    }
}
