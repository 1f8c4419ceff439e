namespace Trovano;

/// <summary>Something that the store sells, with the price as the store words it.</summary>
public sealed class ProductData
{
    public string productId = "", currency = "", displayPrice = "", description = "", orderId = "";
    public OstrixPackage.ProductType productType;
    public float price;
    public int coin;
}
