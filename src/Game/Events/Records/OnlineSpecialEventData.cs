using System.Text.Json.Nodes;
using System.Text.Json.Serialization;

namespace Trovano;

/// <summary>An event as the publisher sends it. It begins and ends at the player's own midnight.</summary>
public class OnlineSpecialEventData : OnlineTimeDataBase
{
    public OnlineSpecialEventData() => useLocalTime = true;

    public string eventId = "", event_name_key = "", event_animal_name_key = "";

    /// <summary>Films of a day that bring tokens, and what one of them brings.</summary>
    public int adCount = 5, adReward = 10;

    /// <summary>So many tokens of one ride are worth a film that doubles them.</summary>
    public int doubleFrom = 4;

    /// <summary>How often the gift after a pass's last rung can be taken; below 0 always.</summary>
    public int exchangeCount = -1;

    /// <summary>Stars of a pass that count on one day, without and with the golden side.</summary>
    public int normalDailyToken = 40, advancedDailyToken = 80;

    /// <summary>Rungs of a pass whose gift is another than the table's.</summary>
    public Dictionary<int, string> levelDataPayDic = [], levelDataFreeDic = [];

    /// <summary>One record or a list of them; anything else is none.</summary>
    public static List<OnlineSpecialEventData> CreateList() => Json.Parse(OnlineParameter.GetSpecialEventData()) switch
    {
        JsonObject record => [KindReader.Read<OnlineSpecialEventData>(record)],
        JsonArray list => [.. list.OfType<JsonObject>().Select(static record => KindReader.Read<OnlineSpecialEventData>(record))],
        _ => [],
    };
}
