namespace Publisher;

/// <summary>Tells the game the time of the server.</summary>
sealed class Clock : ServerFeature
{
    [Action("getUnixTimestamp")]
    static object Tell(ServerRequest request) => new { UnixTimestamp = SecondsOf(request.Now) };

    /// <summary>The seconds since 1970. From 2038 on they are too large for an int.</summary>
    public static long SecondsOf(DateTime moment) => (long)(moment - DateTime.UnixEpoch).TotalSeconds;
}
