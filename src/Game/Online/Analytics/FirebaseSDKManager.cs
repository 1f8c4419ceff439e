namespace Trovano;

/// <summary>
/// Stands in for a second analytics service. There is none at present. Values that it would try out on some players come from the publisher, who
/// sends none.
/// </summary>
public sealed class FirebaseSDKManager : Singleton<FirebaseSDKManager>
{
    public void CustomEvent(string eventId, IReadOnlyDictionary<string, string> dictionary) { }
    public void SetUserProperty(string key, string value) { }
    public string StringRemoteConfig(string key, string defaultValue) => OstrixPackage.StringParams(key, defaultValue);
    public static bool IsRemoteConfigInitialized() => true;
}
