/*
 * Answers three requests with the sale that runs under the action's own name, or refuses when no
 * calendar or sale is there.
 */
using System.Text.Json.Nodes;

namespace Publisher;

/// <summary>Tells which products are on sale.</summary>
sealed class OfferSales : ServerAction
{
    const int NoActivity = 100;

    public override string[] Names => ["getActiveEvent", "getSignificantEvent", "getVipEvent"];

    public override JsonNode Answer(ServerRequest request) =>
        request.Server.Offers?.Running(request.Action) ?? throw new ServerRefusal(NoActivity, "There is no sale now");
}
