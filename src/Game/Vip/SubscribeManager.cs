namespace Trovano;

/// <summary>What a weekly card adds to the game.</summary>
public sealed class SubscribeManager : Singleton<SubscribeManager>
{
    public int upgrageEpicCount => 0;
    public SubscribeNotificationController notificationController { get; } = new();
    public SubscribeFunctionSwitch subscribeFunctionSwitch { get; } = new();
    public SubscribeEpicAnimalController epicAnimalController { get; } = new();

    public bool IsSupportAddValueByType(SubscribePlusType type) => false;
    public bool IsSubscribeAddType(SubscribePlusType type, SubscribeAddType addType) => false;
    public bool HasActiveSubscribe() => false;
    public bool IsActiveSubscribeAnimal(string id) => false;

    /// <summary>A percentage on top of prices: 0 changes nothing.</summary>
    public int GetSubscribeAddValueByType(SubscribePlusType type) => 0;

    public int GetDataItemIndexByAnimalId(string id) => 0;
    public Steps PopupQueue() { yield break; }
    public void SetSubscribeViewVisiable(bool visible, int index) { }
}
