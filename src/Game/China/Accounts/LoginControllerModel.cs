namespace Trovano;

/// <summary>How a store signs its players in: a row of LoginConfig.csv.</summary>
/// <param name="controller">The class that does this.</param>
/// <param name="isEnableLoginUI">True if the player signs in on the start page.</param>
sealed record LoginControllerModel(string channelName, string channelCode, string controller, bool isEnableLoginUI, OstrixPackage.LoginType loginType)
{
    const string Table = "Ostrix/Config/LoginConfig";

    /// <summary>The row of a channel. Stores without one use the start button to sign in.</summary>
    public static LoginControllerModel Of(string channel) =>
        ConfigTable.Rows(Table).Select(Create).FirstOrDefault(model => model?.channelCode == channel) ?? Create($"{channel},{channel},,,Channel")!;

    /// <summary>Null for a line with too few fields.</summary>
    public static LoginControllerModel? Create(string line) => line.Split(',') is [var name, var code, var controller, var startPage, var account, ..]
        ? new(name, code, controller, IsOn(startPage),
            Enum.TryParse<OstrixPackage.LoginType>(account, ignoreCase: true, out var type) ? type : OstrixPackage.LoginType.Channel)
        : null;

    static bool IsOn(string word) => word.Trim().ToLowerInvariant() is not ("" or "0" or "off" or "no");

    public LoginControllerBase MakeController() =>
        controller.Equals(nameof(TXLoginController), StringComparison.OrdinalIgnoreCase) ? new TXLoginController(this) : new LoginControllerBase(this);

    sealed record Row([Filled] string Name, [Filled] string Code, string Controller = "", string StartPage = "", string Account = "");

    [ContentCheck(Table + ".csv")]
    static void Check(string path)
    {
        var rows = Content.Lines<Row>(path);
        Content.RequireOnce(rows, static row => row.Code);
        foreach (var row in rows)
        {
            Content.Require("channel", row.Code, Channels.All, row);
            if (row.Controller != "") Content.Require("controller", row.Controller, [nameof(LoginControllerBase), nameof(TXLoginController)], row);
            Content.Require("account", row.Account, Enum.GetNames<OstrixPackage.LoginType>(), row);
        }
    }
}
