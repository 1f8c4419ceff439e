namespace Publisher;

/// <summary>The hour by which all players' clocks are set.</summary>
sealed class Clock : ServerFeature
{
    [Action("getUnixTimestamp")]
    static object Tell(ServerRequest request) => new { UnixTimestamp = new DateTimeOffset(request.Now).ToUnixTimeSeconds() };
}
