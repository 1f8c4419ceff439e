using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Tells which products are on sale, and hears what players look at and buy in a sale.</summary>
sealed class Offers(GameServer server) : ServerFeature
{
    const int NoActivity = 100;

    [Action("getActiveEvent")] JsonNode Active() => Running("getActiveEvent");
    [Action("getSignificantEvent")] JsonNode Significant() => Running("getSignificantEvent");
    [Action("getPermanentEvent")] JsonNode Permanent() => Running("getPermanentEvent");
    [Action("getVipEvent")] JsonNode Vip() => Running("getVipEvent");
    [Action("clickEvent")] static object Click() => new { };
    [Action("buyEvent")] static object Buy() => new { };

    JsonNode Running(string kind) => server.Offers?.Running(kind) ?? throw new ServerRefusal(NoActivity, "There is no sale now");
}
