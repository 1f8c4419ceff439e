namespace Publisher;

/// <summary>Tells the game which sales are on, and logs what players look at and buy in them.</summary>
sealed class Offers(GameServer server) : ServerFeature
{
    static ServerRefusal None => new(100, "There is no sale now");

    [Action("getActiveEvent")] object Active() => Running("getActiveEvent");
    [Action("getSignificantEvent")] object Significant() => Running("getSignificantEvent");
    [Action("getPermanentEvent")] object Permanent() => Running("getPermanentEvent");

    /// <summary>Only for players who have spent as much as the sale asks for.</summary>
    [Action("getVipEvent")]
    object Vip(double totalMoney) => server.Offers?.Running("getVipEvent") is { } sale && totalMoney >= ((double?)sale["leastSpent"] ?? 0) ? sale : None;

    [Action("clickEvent")] static object Click() => new { };
    [Action("buyEvent")] static object Buy() => new { };

    object Running(string kind) => (object?)server.Offers?.Running(kind) ?? None;
}
