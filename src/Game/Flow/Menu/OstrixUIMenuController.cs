namespace Trovano;

/// <summary>What the player's account with the publisher is good for. Without one the tile is grey, and a press leads to it.</summary>
static class OstrixUIMenuController
{
    public static void AddButtons() => HomeButtons.Add(new("Leaderboards", HomePlace.Menu, 1, "rank")
    {
        IsGrey = static () => !LoginManager.Instance.IsLogin(),
        Click = static () => WithAccount(LeaderboardManager.Instance.LeaderboardsOpen),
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
