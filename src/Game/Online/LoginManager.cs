/*
 * Passes sign-in and sign-out on to OstrixPackage and remembers the player's id from the answers.
 * The id is held in memory only, so it is empty after a restart until a Login succeeds.
 */
namespace Trovano;

/// <summary>The player's account with the publisher.</summary>
public sealed class LoginManager : Singleton<LoginManager>
{
    public string UserId { get; private set; } = "";

    public bool IsLogin() => OstrixPackage.IsLogin();

    public void Login(Action<OstrixPackage.ResultCode, string>? callback, bool autoLogin = false,
        OstrixPackage.LoginType loginType = OstrixPackage.LoginType.Channel) =>
        OstrixPackage.Login((result, playerId) =>
        {
            // Set before the callback runs, so that the callback can already read the new id.
            if (result == OstrixPackage.ResultCode.Success) UserId = playerId ?? "";
            callback?.Invoke(result, playerId ?? "");
        }, loginType);

    public void Logout(Action<OstrixPackage.ResultCode>? callback) => OstrixPackage.Logout(result =>
    {
        // A failed sign-out keeps the id.
        if (result == OstrixPackage.ResultCode.Success) UserId = "";
        callback?.Invoke(result);
    });

    public void LoadCloudForAndroid()
    {
        if (!OstrixLocalization.IsChinaChannel()) Cloud.Provider.Storage.Load();
    }
}
