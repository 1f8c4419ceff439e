namespace Trovano;

public sealed partial class EconomyManager
{
    /// <summary>A lasso was bought: "iap_lasso1014" is lasso1014.</summary>
    public bool PurchaseLasso(string purchaseId)
    {
        string id = purchaseId.Split('_').LastOrDefault(static part => part is not ("iap" or "lasso") && !part.Contains("rmb", StringComparison.Ordinal)) ?? "";
        var lassos = LassoManager.Instance;
        if (lassos.GetLassoData(id) is not { } lasso) return false;
        if (lasso.IsUnlockLasso()) return true;
        lassos.UnlockLasso(lasso);
        lassos.Run(lassos.ShowWon(lasso));
        return true;
    }
}
