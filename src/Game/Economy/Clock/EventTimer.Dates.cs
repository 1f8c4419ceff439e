using System.Globalization;

namespace Trovano;

public sealed partial class EventTimer
{
    /// <summary>The moment that a text names, such as "20261224" in "yyyyMMdd", by the player's own time. 0 if it names none.</summary>
    public int GetSeconds(string time, string timeFormat)
    {
        if (!DateTime.TryParseExact(time, timeFormat, CultureInfo.InvariantCulture, DateTimeStyles.None, out var date)) return 0;
        // Only a text that names its zone is turned into a time of this computer.
        var universal = date.Kind == DateTimeKind.Unspecified ? date - Time.LocalOffset : date.ToUniversalTime();
        return (int)(universal - DateTime.UnixEpoch).TotalSeconds;
    }

    /// <summary>The same on the clock that counts the player's own hours.</summary>
    public int GetSecondsLocal(string time, string timeFormat) => GetSeconds(time, timeFormat) + TimeZoneOffset;
}
