namespace Trovano;

public sealed class NewUserDailyOfferManager : Singleton<NewUserDailyOfferManager>
{
    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }
}
