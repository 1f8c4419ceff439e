namespace Trovano;

/// <summary>Purchases for money. Without a shop nothing is for sale.</summary>
public sealed class PaymentManager : Singleton<PaymentManager>
{
    public bool InPlayingPurchase => false;

    /// <summary>A purchase has just ended: who counts down seconds for the player begins again.</summary>
    public bool isChickPurchase;

    public ProductData? GetProductData(string productId) => null;
    public bool IsExistProductData(string productId) => false;
    public void PurchaseSuccess(string productId, OfferPackType packType, string source, string orderId) { }
    public void PurchaseCallback(string productId, OstrixPackage.PayEvent status, string orderId) { }
    public void RequestProductsCallback(IReadOnlyList<ProductData> products) { }
}
