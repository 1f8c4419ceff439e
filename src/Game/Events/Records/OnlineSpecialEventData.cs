using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>An event as the publisher sends it. It begins and ends at the player's own midnight.</summary>
public class OnlineSpecialEventData : OnlineTimeDataBase
{
    public OnlineSpecialEventData() => useLocalTime = true;

    public string eventId = "", event_name_key = "", event_animal_name_key = "";

    /// <summary>How many films a day bring tokens, and how many tokens each of them brings.</summary>
    public int adCount = 5, adReward = 10;

    /// <summary>From this number of tokens in one ride on, a film is offered that doubles them.</summary>
    public int doubleFrom = 4;

    /// <summary>How often stars beyond a pass's last rung can be exchanged; below 0 there is no limit.</summary>
    public int exchangeCount = -1;

    /// <summary>How many stars of a pass count on one day, without and with the golden side.</summary>
    public int normalDailyToken = 40, advancedDailyToken = 80;

    /// <summary>Gifts that replace those of the table, by the number of their rung.</summary>
    public Dictionary<int, string> levelDataPayDic = [], levelDataFreeDic = [];

    /// <summary>Reads one record or a list of them. Anything else gives an empty list.</summary>
    public static List<OnlineSpecialEventData> CreateList() => Json.Parse(OnlineParameter.GetSpecialEventData()) switch
    {
        JsonObject record => [KindReader.Read<OnlineSpecialEventData>(record)],
        JsonArray list => [.. list.OfType<JsonObject>().Select(static record => KindReader.Read<OnlineSpecialEventData>(record))],
        _ => [],
    };
}
