namespace Trovano;

/// <summary>The place of a second analytics service and of values that are tried out first. Nobody sits there.</summary>
public sealed class FirebaseSDKManager : Singleton<FirebaseSDKManager>
{
    public void CustomEvent(string eventId, IReadOnlyDictionary<string, string> dictionary) { }
    public void SetUserProperty(string key, string value) { }
    public string StringRemoteConfig(string key, string defaultValue) => defaultValue;
    public static bool IsRemoteConfigInitialized() => true;
}
