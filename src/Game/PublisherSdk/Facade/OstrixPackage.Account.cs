namespace Trovano;

public static partial class OstrixPackage
{
    public enum LoginType { Channel = 0, Device = 1, Auto = 2, TencentQQ = 3, TencentWechat = 4, TencentTourists = 5 }

    public delegate void LoginCallback(ResultCode result, string userId);

    /// <summary>The record of the last player who logged in, as JSON.</summary>
    public static string? AccountDetail => OstrixPackageImplement.AccountDetail;

    public static bool IsLogin() => OstrixDravAccount.IsLogin();

    public static string GetUserId() => OstrixDravAccount.GetUserId();

    public static void Login(LoginCallback? callback, LoginType loginType = LoginType.Channel) => OstrixPackageImplement.Login(callback, loginType);

    public static void Logout(Action<ResultCode>? callback) => OstrixPackageImplement.Logout(callback);

    /// <summary>Sets who is told about sign-ins that the game did not ask for.</summary>
    public static void SetLoginDelegate(LoginCallback? callback) => OstrixPackageImplement.SetLoginDelegate(callback);

    /// <summary>Sets who is told about sign-outs that the game did not ask for.</summary>
    public static void SetLogoutDelegate(Action<ResultCode>? callback) => OstrixPackageImplement.SetLogoutDelegate(callback);

    /// <param name="userId">Not used, because the service knows its player; it is only told the level.</param>
    public static void SubmitUser(string? userId, int level) => OstrixPackageImplement.SubmitUser(level);

    public static void AchievementsOpen() => OstrixDravPublish.achievementsOpen();
    public static void AchievementsUnlock(string submitId) => OstrixDravPublish.achievementsUnlock(submitId);
    public static void LeaderboardsOpen() => OstrixDravPublish.leaderboardsOpen();
    public static void UpdateScore(string submitId, long score) => OstrixDravPublish.updateScore(submitId, score);
}
