using static Trovano.OstrixDravAccountDelegate;

namespace Trovano;

/// <summary>The player's account with the publisher, and the delegates for its answers. Setting a delegate replaces the previous one.</summary>
public static class OstrixDravAccount
{
    public static bool IsLogin() => PublisherLink.Publisher.Accounts.IsLoggedIn;
    public static void Login() => PublisherLink.Publisher.Accounts.Login(OstrixDravSDK.Receiver);

    /// <summary>Signs in with another kind of account, which counts as another player. With an empty kind the account belongs to the device.</summary>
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
