namespace Trovano;

public sealed class TraderManagerChina : Singleton<TraderManagerChina>
{
    public bool IsFreeBuyAnimalWithPurchaseId(string purchaseId) => false;
    public void InitTraderView() { }
}
