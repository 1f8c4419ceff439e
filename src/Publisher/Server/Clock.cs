using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The hour by which all players' clocks are set.</summary>
sealed class Clock : ServerFeature
{
    [Action("getUnixTimestamp")]
    static JsonNode Tell(ServerRequest request) => new JsonObject { ["unixTimestamp"] = new DateTimeOffset(request.Now).ToUnixTimeSeconds() };
}
