using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Tells which products are on sale, and hears what players look at and buy in a sale.</summary>
sealed class Offers(GameServer server) : ServerFeature
{
    const int NoActivity = 100;

    [Action("getActiveEvent")] JsonNode Active(ServerRequest request) => Running("getActiveEvent");
    [Action("getSignificantEvent")] JsonNode Significant(ServerRequest request) => Running("getSignificantEvent");
    [Action("getPermanentEvent")] JsonNode Permanent(ServerRequest request) => Running("getPermanentEvent");
    [Action("getVipEvent")] JsonNode Vip(ServerRequest request) => Running("getVipEvent");
    [Action("clickEvent")] static JsonNode Click(ServerRequest request) => new JsonObject();
    [Action("buyEvent")] static JsonNode Buy(ServerRequest request) => new JsonObject();

    JsonNode Running(string kind) => server.Offers?.Running(kind) ?? throw new ServerRefusal(NoActivity, "There is no sale now");
}
