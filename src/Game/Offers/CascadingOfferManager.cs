namespace Trovano;

public sealed class CascadingOfferManager : Singleton<CascadingOfferManager>
{
    public void Init() { }
}
