namespace Trovano;

public sealed partial class EventTimer
{
    /// <summary>The server's answer to the question for the time.</summary>
    public sealed class UnixTimer
    {
        public long unixTimestamp;
    }

    const string ACTION_TIME = "getUnixTimestamp";

    /// <summary>Asks the server for its time, unless that is known or on its way.</summary>
    public static void SyncNetworkTime()
    {
        if (SyncTimeStatus > 0 || DebugDisableNetworkTime) return;
        TimeZoneOffset = (int)Time.LocalOffset.TotalSeconds;
        if (!OstrixSDKManager.HasNetwork()) return;
        SyncTimeStatus = 1;
        NetworkConnection.StartRequest<UnixTimer>(RequestDataBase.Create(ACTION_TIME, null), Learn, static (_, _) => SyncTimeStatus = 0);
    }

    const long Year2020 = 1_577_836_800, Year2100 = 4_102_444_800;

    static void Learn(UnixTimer server)
    {
        // An answer without a time would take the game back to 1970, and one in milliseconds far beyond the calendar.
        if (server.unixTimestamp is < Year2020 or > Year2100)
        {
            SyncTimeStatus = 0;
            return;
        }
        double ahead = (DateTime.UnixEpoch.AddSeconds(server.unixTimestamp) - Time.Calendar).TotalSeconds;
        NetworkTimeOffset = (int)Math.Round(ahead);
        SyncTimeStatus = 2;
    }
}
