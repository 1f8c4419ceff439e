namespace Trovano;

// Lassos that are sold for money. The product "iap_lasso1014" is lasso1014, and so is "iap_lasso_lasso1014", its price in a sale.
public sealed partial class EconomyManager
{
    static LassoData? LassoOf(string purchaseId) => LassoManager.Instance.GetLassoData(
        purchaseId.Split('_').LastOrDefault(static part => part is not ("iap" or "lasso") && !part.Contains("rmb", StringComparison.Ordinal)) ?? "");

    public bool IsPurchasedLasso(string purchaseId) => LassoOf(purchaseId)?.IsUnlockLasso() == true;

    public bool PurchaseLasso(string purchaseId)
    {
        if (LassoOf(purchaseId) is not { } lasso) return false;
        if (!lasso.IsUnlockLasso()) LassoManager.Instance.Give(lasso);
        return true;
    }
}
