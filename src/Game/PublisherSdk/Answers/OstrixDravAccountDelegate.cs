/*
 * Hands each account answer to the delegate registered for its type number. Callback picks the
 * slot by type, casts the code to AccountEvent and calls the delegate; an empty slot or an unknown
 * type is passed over. The slots are fields of Registered, which code in the same assembly can set
 * directly.
 */
using System.Text.Json.Nodes;
using static Trovano.OstrixDravConstants;

namespace Trovano;

/// <summary>Passes answers about accounts on to the delegate that is registered for their kind.</summary>
public static class OstrixDravAccountDelegate
{
    /// <summary>
    /// Callback switches on these numbers; they lie apart from the 2001 to 2014 used by
    /// OstrixDravPaymentDelegate.
    /// </summary>
    public const int OstrixDravSDK_ResulType_Exit = 3000,
        OstrixDravSDK_ResulType_Login = 3001,
        OstrixDravSDK_ResulType_Logout = 3002,
        OstrixDravSDK_ResulType_Regist = 3004,
        OstrixDravSDK_ResulType_ACHIEVE = 3005;

    public delegate void LoginDelegate(AccountEvent result, OstrixDravUser? user);
    public delegate void LogoutDelegate(AccountEvent result);
    public delegate void RegistDelegate(AccountEvent result);
    /// <summary>
    /// Exit and achievement delegates get the whole answer and must read from it what they need.
    /// </summary>
    public delegate void ExitDelegate(AccountEvent result, JsonObject answer);
    public delegate void AchievementDelegate(AccountEvent result, JsonObject answer);

    internal sealed class Slots
    {
        public LoginDelegate? Login;
        public LogoutDelegate? Logout;
        public RegistDelegate? Regist;
        public ExitDelegate? Exit;
        public AchievementDelegate? Achievement;
    }

    internal static readonly PerGame<Slots> Registered = new(static () => new());

    internal static void Callback(int type, int code, JsonObject result)
    {
        var (to, how) = (Registered.Value, (AccountEvent)code);
        switch (type)
        {
            case OstrixDravSDK_ResulType_Exit: to.Exit?.Invoke(how, result); break;
            case OstrixDravSDK_ResulType_Login:
                // The user is read from the nested "data" object and is null if that is missing or
                // of another kind, so a login delegate has to check for null whatever the result
                // says.
                to.Login?.Invoke(how, result["data"] is JsonObject user ? OstrixDravUser.getEntityToJson(user) : null);
                break;
            case OstrixDravSDK_ResulType_Logout: to.Logout?.Invoke(how); break;
            case OstrixDravSDK_ResulType_Regist: to.Regist?.Invoke(how); break;
            case OstrixDravSDK_ResulType_ACHIEVE: to.Achievement?.Invoke(how, result); break;
        }
    }
}
