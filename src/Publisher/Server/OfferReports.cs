using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Hears what players look at and buy in a sale.</summary>
sealed class OfferReports : ServerAction
{
    public override string[] Names => ["clickEvent", "buyEvent"];

    public override JsonNode Answer(ServerRequest request) => new JsonObject();
}
