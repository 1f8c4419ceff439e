namespace Trovano;

/// <summary>Opens the game's own account in the app of that network.</summary>
static class WeiBoCandlerPanel
{
    public static void Go()
    {
        if (OstrixPackage.IsAppInstalled(OstrixDravSocialType.OstrixSocialTypeSinaWeibo)) Application.OpenLink(PublisherLink.Publisher.Rules.ChannelAccount);
        else UIToast.ShowToastClear("去下载微博并关注官微", 1.5f);
    }
}
