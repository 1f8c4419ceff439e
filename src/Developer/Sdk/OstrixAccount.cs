/*
 * Builds a panel of buttons that call the account, publishing and utility services, and prints
 * what they answer. Build registers the login, logout and registration delegates before it adds a
 * button, because those results arrive through the delegates and not as return values. A
 * successful login goes through LoggedIn, which keeps the user in gameUser and hands over to
 * ContinueGame to set the age and submit it. The submit button later sends that same kept user.
 */
using System.Text.Json.Nodes;
using static Trovano.OstrixDravConstants;

namespace Trovano;

/// <summary>Signing in and out, and the publisher's pages about the player.</summary>
public sealed class OstrixAccount : SdkPanel
{
    /// <summary>
    /// Begins as a blank user, so the submit button has a record to send even before a login.
    /// </summary>
    static readonly PerGame<OstrixDravUser> gameUser = new(static () => new());

    [Template("Scenes/AccountScene")]
    static GameObject BuildScene() => SceneOf<OstrixAccount>();

    protected override void Build()
    {
        OstrixDravAccount.SetLoginDelegate(LoggedIn);
        OstrixDravAccount.SetLogoutDelegate(how =>
        {
            Say("OstrixSuit LogoutDelegate.");
            Say(how == AccountEvent.Success ? "Logout success" : "Logout failed");
        });
        OstrixDravAccount.SetRegistDelegate(how =>
        {
            Say("OstrixSuit RegistDelegate.");
            if (how == AccountEvent.Success) Say("Regsit success");
        });
        // Both login buttons read this field when pressed, so an edit made after Build still
        // counts.
        var loginExtr = Field("loginExtr", "0");
        Button("渠道登录-loginExtr", () => OstrixDravAccount.Login(OstrixDravLoginType.Channel, loginExtr.Value));
        Button("设备登录-loginExtr", () => OstrixDravAccount.Login(OstrixDravLoginType.Device, loginExtr.Value));
        Button("提交用户信息", static () => OstrixDravAccount.SubmitUser(gameUser.Value));
        Button("是否登录", () => Say($"OstrixSuit isLogin:{OstrixDravAccount.IsLogin()}"));
        Button("登出", OstrixDravAccount.Logout);
        Button("展示更多游戏", OstrixDravPublish.ShowMoreGame);
        Button("打开游戏社区", OstrixDravPublish.OpenCommunity);
        Button("openBBS", static () => OstrixDravPublish.OpenBBS());
        Button("openFeedback", static () => OstrixDravPublish.OpenFeedback());
        Button("查询用户协议和隐私信息", () => Say($"OstrixSuit policyLink:{OstrixDravUtils.getPolicyLink()} termsLink:{OstrixDravUtils.getTermsLink()} childPrivacyLink:{OstrixDravUtils.getChildPrivacyLink()}"));
        Button("打开排行榜", OstrixDravPublish.leaderboardsOpen);
        Button("打开成就", OstrixDravPublish.achievementsOpen);
    }

    void LoggedIn(AccountEvent how, OstrixDravUser? user)
    {
        Say("OstrixSuit LoginDelegate.");
        // A success without a user counts as a failure, and the user kept before stays in place.
        if (how != AccountEvent.Success || user is null)
        {
            Say("login failed");
            return;
        }
        // Only the printed text loses its tokens. The user object kept below still has them.
        Say("login success, " + WithoutSecrets(user.toJson()));
        // This must come before ContinueGame, which changes and submits whatever gameUser holds.
        gameUser.Value = user;
        ContinueGame(0);
    }

    /// <summary>Removes everything from a user's record with which somebody could log in as him.</summary>
    internal static string WithoutSecrets(string user)
    {
        // Text that is not a JSON object gives an empty record, so unreadable input is not echoed.
        // For example {"id":"7","token":"x"} keeps only the id.
        var record = Json.Object(user) ?? new JsonObject();
        foreach (string secret in (string[])["token", "thirdpartyToken"]) record.Remove(secret);
        return Json.Write(record);
    }

    static void ContinueGame(int age)
    {
        gameUser.Value.age = age;
        OstrixDravAccount.SubmitUser(gameUser.Value);
    }
}
