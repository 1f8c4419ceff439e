namespace Trovano;

/// <summary>What the player's account with the publisher is good for. Without one the tile is grey, and a press leads to it.</summary>
static class OstrixUIMenuController
{
    public static void AddButtons()
    {
        // Of the stores in China one has such a page, for some of its accounts.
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
