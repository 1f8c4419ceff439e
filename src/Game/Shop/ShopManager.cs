namespace Trovano;

public sealed class ShopManager : Singleton<ShopManager>
{
    public bool IsMissionMuleExtraEnable() => false;
}
