using static Trovano.OstrixDravAccountDelegate;

namespace Trovano;

/// <summary>The player's account at the publisher, and who hears of its answers: setting a delegate replaces the one before.</summary>
public static class OstrixDravAccount
{
    public static bool IsLogin() => PublisherLink.Publisher.Accounts.IsLoggedIn;
    public static void Login() => PublisherLink.Publisher.Accounts.Login(OstrixDravSDK.Receiver);

    /// <summary>With an account of another kind, which is a player of its own. Without a kind the device itself plays.</summary>
    public static void LoginAs(string kind) => PublisherLink.Publisher.Accounts.Login(OstrixDravSDK.Receiver, kind: kind);

    public static string GetUserId() => PublisherLink.Publisher.Accounts.UserId;
    public static void Logout() => PublisherLink.Publisher.Accounts.Logout(OstrixDravSDK.Receiver);
    public static void SubmitUser(OstrixDravUser? user) => PublisherLink.Publisher.Accounts.Submit(user?.toJson() ?? "");

    public static void SetLoginDelegate(LoginDelegate? call) => Registered.Value.Login = call;
    public static void SetLogoutDelegate(LogoutDelegate? call) => Registered.Value.Logout = call;
    public static void SetRegistDelegate(RegistDelegate? call) => Registered.Value.Regist = call;
    public static void SetExitDelegate(ExitDelegate? call) => Registered.Value.Exit = call;
    public static void SetAchievementDelegate(AchievementDelegate? call) => Registered.Value.Achievement = call;
}
