namespace Trovano;

public sealed class SubscribeOnlineData : OnlineDataBase
{
    public OnlineDataBase subscribe = new(), subscribeNewUi = new(), switch_ui = new();

    /// <summary>Whose films may be seen.</summary>
    public SubscribeDeeplink[] deeplink = [];
}

public sealed class SubscribeDeeplink : OnlineDataBase
{
    public string deeplink_id = "";
}
