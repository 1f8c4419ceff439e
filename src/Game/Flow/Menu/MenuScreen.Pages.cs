namespace Trovano;

/// <summary>Pages outside the game.</summary>
public sealed partial class MenuScreen
{
    public void MoreGamesOstrix() => OstrixSDKManager.ShowMoreGame();

    public void DiscordPressed()
    {
        OstrixDravUtils.openWebPage(OnlineParameter.GetDiscordLink());
        Report.Event("community", ("click", "discord"));
    }

    public void RightsAgreementsPressed() => OstrixDravUtils.openWebPage(OstrixPackage.GetPolicyLink());

    /// <summary>Which parts of other companies the game carries.</summary>
    public void ShowPersonInfo() => OstrixDravUtils.ShowPersonalInfoList();
}
