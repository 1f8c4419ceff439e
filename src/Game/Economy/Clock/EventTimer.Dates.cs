using System.Globalization;

namespace Trovano;

public sealed partial class EventTimer
{
    /// <summary>The moment that a text names, such as "20261224" in "yyyyMMdd", by the player's own time. 0 if it names none.</summary>
    public int GetSeconds(string time, string timeFormat) =>
        DateTimeOffset.TryParseExact(time, timeFormat, CultureInfo.InvariantCulture, DateTimeStyles.AssumeLocal, out var moment)
            ? (int)moment.ToUnixTimeSeconds()
            : 0;

    /// <summary>The same on the clock that counts the player's own hours.</summary>
    public int GetSecondsLocal(string time, string timeFormat) => GetSeconds(time, timeFormat) + TimeZoneOffset;
}
