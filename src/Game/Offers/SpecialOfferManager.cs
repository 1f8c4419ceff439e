namespace Trovano;

public sealed class SpecialOfferManager : Singleton<SpecialOfferManager>
{
    public OfferPacks offerPacks { get; } = new();
    public GameObject? saleButton => null;
    public Steps PopupQueue() { yield break; }
    public void SetNotificationKey() { }
    public void ShowSaleButton() { }
    public bool IsOfferActive() => false;
    public bool IsOfferPack(string productId) => false;
    public bool HandleRewards(string productId, string source) => false;
}
