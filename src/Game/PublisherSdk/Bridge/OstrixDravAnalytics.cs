using System.Globalization;

namespace Trovano;

/// <summary>Sends events to the publisher's analytics services.</summary>
public static class OstrixDravAnalytics
{
    static Publisher.Analytics Analytics => PublisherLink.Publisher.Analytics;

    /// <param name="isDefaultThinking">True if the event is also sent to the service that counts the progress of players.</param>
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
