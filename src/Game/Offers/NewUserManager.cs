namespace Trovano;

public sealed class NewUserManager : Singleton<NewUserManager>
{
    public GameObject? newUserSaleButton => null;
    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }
}
