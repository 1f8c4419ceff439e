namespace Trovano;

/// <summary>
/// Stands in for a second analytics service, which also sends values that are tried out on some players. There is none at present, so all of this
/// does nothing.
/// </summary>
public sealed class FirebaseSDKManager : Singleton<FirebaseSDKManager>
{
    public void CustomEvent(string eventId, IReadOnlyDictionary<string, string> dictionary) { }
    public void SetUserProperty(string key, string value) { }
    public string StringRemoteConfig(string key, string defaultValue) => defaultValue;
    public static bool IsRemoteConfigInitialized() => true;
}
