namespace Publisher;

/// <summary>Tells the game which sales are on, and logs what players look at and buy in them.</summary>
sealed class Offers(GameServer server) : ServerFeature
{
    const int NoActivity = 100;

    [Action("getActiveEvent")] object Active() => Running("getActiveEvent");
    [Action("getSignificantEvent")] object Significant() => Running("getSignificantEvent");
    [Action("getPermanentEvent")] object Permanent() => Running("getPermanentEvent");
    [Action("getVipEvent")] object Vip() => Running("getVipEvent");
    [Action("clickEvent")] static object Click() => new { };
    [Action("buyEvent")] static object Buy() => new { };

    object Running(string kind) => (object?)server.Offers?.Running(kind) ?? new ServerRefusal(NoActivity, "There is no sale now");
}
