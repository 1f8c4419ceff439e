namespace Trovano;

public sealed class SubscribeOnlineData : OnlineDataBase
{
    public OnlineDataBase subscribe = new(), subscribeNewUi = new(), switch_ui = new();

    /// <summary>The memberships whose films may be shown.</summary>
    public SubscribeDeeplink[] deeplink = [];
}

public sealed class SubscribeDeeplink : OnlineDataBase
{
    public string deeplink_id = "";
}
