using System.Globalization;

namespace Trovano;

/// <summary>Events on their way out of the game.</summary>
public static class OstrixDravAnalytics
{
    static Publisher.Analytics Analytics => PublisherLink.Publisher.Analytics;

    /// <param name="isDefaultThinking">Whether the event also belongs to the service that counts how players get on.</param>
    public static void TrackEvent(string eventId, IReadOnlyDictionary<string, string>? values, bool isDefaultThinking)
    {
        if (!string.IsNullOrEmpty(eventId)) Analytics.Track(eventId, values is null ? null : Json.Write(values), isDefaultThinking);
    }

    public static void TrackUAEvent(string eventId, IReadOnlyDictionary<string, string> values)
    {
        if (!string.IsNullOrEmpty(eventId)) Analytics.TrackAcquisition(eventId, Json.Write(values));
    }

    public static void TrackAdRevenue(OstrixDravAdRevenue? revenue)
    {
        if (revenue is null) return;
        Analytics.TrackAdRevenue(revenue.source, revenue.currency, revenue.revenue.ToString(CultureInfo.InvariantCulture),
            revenue.networkName, revenue.unitId, revenue.placementd);
    }
}
