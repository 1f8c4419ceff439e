/*
 * Sends logins and logouts to OstrixDravAccount and turns its answers into a ResultCode and a user
 * id. One Account for each game keeps the last user and two kinds of callback: that of a request,
 * which is used once, and the global one, which stays and is called only if no request is waiting.
 * A request's callback is cleared before it is called, so it may itself start the next login or
 * logout.
 */
using static Trovano.OstrixDravConstants;
using static Trovano.OstrixPackage;

namespace Trovano;

public static partial class OstrixPackageImplement
{
    sealed class Account
    {
        public OstrixDravUser? User;
        public string? Detail;
        public LoginCallback? Login, GlobalLogin;
        public Action<ResultCode>? Logout, GlobalLogout;
    }

    static readonly PerGame<Account> account = new(static () => new());

    internal static string? AccountDetail => account.Value.Detail;

    internal static void Login(LoginCallback? callback, LoginType type)
    {
        Log.Info("OstrixPackage Login");
        // A new request replaces the callback of one that is still waiting.
        account.Value.Login = callback;
        switch (type)
        {
            case LoginType.TencentQQ: OstrixDravAccount.LoginAs("qq"); break;
            case LoginType.TencentWechat: OstrixDravAccount.LoginAs("wechat"); break;
            case LoginType.TencentTourists: OstrixDravAccount.LoginAs(""); break;
            default: OstrixDravAccount.Login(); break;
        }
    }

    internal static void Logout(Action<ResultCode>? callback)
    {
        Log.Info("OstrixPackage Logout");
        account.Value.Logout = callback;
        OstrixDravAccount.Logout();
    }

    internal static void SetLoginDelegate(LoginCallback? callback) => account.Value.GlobalLogin = callback;
    internal static void SetLogoutDelegate(Action<ResultCode>? callback) => account.Value.GlobalLogout = callback;

    internal static void SubmitUser(int level)
    {
        // Until a login has brought a user there is nothing to submit, and the level is ignored.
        if (account.Value.User is not { } user) return;
        user.level = level;
        OstrixDravAccount.SubmitUser(user);
    }

    static void LoginDelegate(AccountEvent how, OstrixDravUser? user)
    {
        string userId = "";
        if (how == AccountEvent.Success)
        {
            // A success without a user keeps the user and the detail of the login before it.
            if (user is not null) (account.Value.User, account.Value.Detail) = (user, user.toJson());
            // A success without a user id is answered with the device id; after a failure or a
            // cancel the id stays empty.
            userId = string.IsNullOrEmpty(user?.userId) ? OstrixDravUtils.getDeviceId() : user.userId;
        }
        Log.Info($"OstrixPackage LoginDelegate : {how}, {userId}");
        var asked = account.Value.Login;
        account.Value.Login = null;
        (asked ?? account.Value.GlobalLogin)?.Invoke(ResultOf(how), userId);
    }

    static void LogoutDelegate(AccountEvent how)
    {
        var asked = account.Value.Logout;
        account.Value.Logout = null;
        (asked ?? account.Value.GlobalLogout)?.Invoke(ResultOf(how));
    }

    static ResultCode ResultOf(AccountEvent how) => how switch
    {
        AccountEvent.Success => ResultCode.Success,
        AccountEvent.Cancel => ResultCode.Cancel,
        _ => ResultCode.Fail,
    };
}
