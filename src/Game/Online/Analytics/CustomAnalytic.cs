namespace Trovano;

#pragma warning disable RS0030 // All other code uses Report.

/// <summary>
/// Sends the game's events to the analytics services. As a component it also listens to the event bus, for features that know nothing of analytics.
/// </summary>
public sealed partial class CustomAnalytic : Component
{
    const string DefaultLabel = CustomAnalyticInformation.defaultEventLable, DefaultValue = "1";

    public static void CustomEvent(string? eventId, string eventLabel, string value)
    {
        if (!string.IsNullOrEmpty(eventId)) CustomEvent(eventId, new Dictionary<string, string> { [eventLabel] = value });
    }

    public static void CustomEvent(string? eventId, IReadOnlyDictionary<string, string>? dictionary)
    {
        if (string.IsNullOrEmpty(eventId) || dictionary is null) return;
        OstrixPackage.CustomEvent(eventId, dictionary);
        if (FirebaseSDKManager.InstanceExists()) FirebaseSDKManager.Instance.CustomEvent(eventId, dictionary);
    }

    /// <summary>Tells advertisers that one of their players has come this far. The edition for China does not do this.</summary>
    public static void CustomEventUA(string? eventId, string eventLabel, string value)
    {
        if (OstrixLocalization.IsChinaChannel() || string.IsNullOrEmpty(eventId)) return;
        var dictionary = new Dictionary<string, string> { [eventLabel] = value };
        OstrixPackage.CustomEventUA(eventId, dictionary);
        if (FirebaseSDKManager.InstanceExists()) FirebaseSDKManager.Instance.CustomEvent(eventId, dictionary);
    }
}
