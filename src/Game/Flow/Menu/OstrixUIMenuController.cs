namespace Trovano;

/// <summary>
/// The tiles for leaderboards and achievements. They need an account with the publisher: without one the tile is grey, and a press opens
/// the login.
/// </summary>
static class OstrixUIMenuController
{
    public static void AddButtons()
    {
        // In China only one store has such a page, and only for some accounts.
        bool isGlobal = !OstrixLocalization.IsChinaChannel();
        if (isGlobal) Add("Leaderboards", 1, "rank", static () => true, static () => LeaderboardManager.Instance.LeaderboardsOpen());
        Add("Achievements", 2, "crown", () => isGlobal || TXLoginController.HasAchievementHome, static () => AchievementManager.Instance.OpenAchievement());
    }

    static void Add(string name, int order, string icon, Func<bool> shown, Action open) => HomeButtons.Add(new(name, HomePlace.Menu, order, icon)
    {
        Shown = shown,
        IsGrey = static () => !LoginManager.Instance.IsLogin(),
        Click = () => WithAccount(open),
    });

    static void WithAccount(Action open)
    {
        if (!OstrixSDKManager.HasNetwork()) OstrixEventManager.Instance.PostNotify(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG);
        else LoginManager.Instance.Login((result, _) =>
        {
            if (result == OstrixPackage.ResultCode.Success) open();
        });
    }
}
