namespace Trovano;

/// <summary>Opens the game's own account: in the app of its network, or as a page of the game.</summary>
static class WeiBoCandlerPanel
{
    public static void Go()
    {
        string account = OstrixPackage.GetChannelAccount();
        if (OstrixDravUtils.IsOwnPage(account) || OstrixPackage.IsAppInstalled(OstrixDravSocialType.OstrixSocialTypeSinaWeibo))
            OstrixDravUtils.openWebPage(account);
        else UIToast.ShowToastClear("去下载微博并关注官微", 1.5f);
    }
}
