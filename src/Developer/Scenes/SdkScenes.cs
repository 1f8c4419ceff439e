/*
 * Builds a page of buttons that call the account and publishing services. Account sets the
 * delegates and gives Column pairs of label and action. The delegates and the login check answer
 * through Say, which writes to the log and to the text at the bottom.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The publisher's services, called directly: a column of buttons for each of their areas, and what they answer.</summary>
sealed class SdkScenes : Scenes
{
    readonly Text answers = Kit.Text("Answers", "", Theme.Small, BottomLeft, wraps: true).Wide(Bottom, 12, 300, 24, 24).Get<Text>()!;

    [Scene]
    void Account()
    {
        // Set before the buttons are built, so a click cannot come before there is something to
        // take its answer.
        OstrixDravAccount.SetLoginDelegate((how, user) => Say($"login {how}, {user?.userId}"));
        OstrixDravAccount.SetLogoutDelegate(how => Say($"logout {how}"));
        Column(
            ("渠道登录-loginExtr", OstrixDravAccount.Login),
            ("是否登录", () => Say($"OstrixSuit isLogin:{OstrixDravAccount.IsLogin()}")),
            ("登出", OstrixDravAccount.Logout),
            ("展示更多游戏", OstrixDravPublish.ShowMoreGame),
            ("打开游戏社区", OstrixDravPublish.OpenCommunity),
            ("打开排行榜", OstrixDravPublish.leaderboardsOpen),
            ("打开成就", OstrixDravPublish.achievementsOpen));
    }

    void Column(params (string Label, Action Do)[] buttons)
    {
        var column = Kit.Column("Buttons", 15).Wide(Top, -15, 1000, 144, 144);
        // The label serves both as the name of the button's object and as its text.
        foreach (var (label, press) in buttons) column.With(Kit.Button(label, Hue.Blue, label).Sized(0, 100).OnClick(press));
        Show(Kit.Panel("Sdk", Look.Sheet).Fill().With(column, answers.Object));
    }

    void Say(string text)
    {
        Log.Info("[ostrix-games-sdk] " + text);
        // Adds to the earlier answers instead of replacing them.
        answers.Value += "\n" + text;
    }
}
