/*
 * Accepts both promotion calls and does nothing with either one.
 */
namespace Trovano;

public sealed class PromotionIAPManager : Singleton<PromotionIAPManager>
{
    public void GetPromotionProduct() { }
    public void GetPromotionProductDelegate(ProductData product) { }
}
