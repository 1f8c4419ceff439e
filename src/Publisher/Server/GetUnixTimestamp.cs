using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>The hour by which all players' clocks are set.</summary>
sealed class GetUnixTimestamp : ServerAction
{
    public override string Name => "getUnixTimestamp";

    public override JsonNode Answer(ServerRequest request) =>
        new JsonObject { ["unixTimestamp"] = new DateTimeOffset(request.Now).ToUnixTimeSeconds() };
}
