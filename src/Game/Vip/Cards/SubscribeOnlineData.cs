namespace Trovano;

public sealed class SubscribeOnlineData : OnlineDataBase
{
    public OnlineDataBase subscribe = new(), subscribeNewUi = new(), switch_ui = new();
}
