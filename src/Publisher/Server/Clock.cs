namespace Publisher;

/// <summary>The hour by which all players' clocks are set.</summary>
sealed class Clock : ServerFeature
{
    [Action("getUnixTimestamp")]
    static object Tell(ServerRequest request) => new { UnixTimestamp = SecondsOf(request.Now) };

    /// <summary>Of a moment, since 1970. They outgrow an int in 2038.</summary>
    public static long SecondsOf(DateTime moment) => (long)(moment - DateTime.UnixEpoch).TotalSeconds;
}
