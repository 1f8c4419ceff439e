/*
 * Drives the anti-addiction service by hand, from start-up and real-name check to going online,
 * going offline and paying. Build registers the receivers for start-up, time limits and lost
 * connections before it adds the buttons, so they are in place when Init is pressed. A passed
 * check and a lost connection both lead to Online, and a purchase is reported only after the
 * service has allowed it. Answers go to the page, and those the player must see also go to a
 * dialog, which may end the game.
 */
using System.Globalization;
using static Trovano.OstrixDravEventAction;

namespace Trovano;

/// <summary>The register of players in the edition for China: who may play, and how much he may pay.</summary>
public sealed class Sample : SdkPanel
{
    const string Warm = "Warm prompt(温馨提示)";

    TextField purchasePrice = null!, accountId = null!;
    /// <summary>
    /// Becomes true with the first answer to Init, whatever its result, and from then on the Init
    /// button does nothing.
    /// </summary>
    bool bIsInitFinish;

    protected override string? Home => null;

    [Template("Scenes/AntiAddictionSample")]
    static GameObject BuildScene() => SceneOf<Sample>();

    protected override void Build()
    {
        OstrixDravAntiAddiction.SetInitCallBack((result, content) =>
        {
            bIsInitFinish = true;
            SayPlainly($"Initialization status(初始化状态):{(result ? "Success(成功)" : "fail(失败)")}.");
            SayPlainly($"InitCallBack result = {result}, content = {content}");
        });
        OstrixDravAntiAddiction.SetTimeLimitNotifyCallBack((action, code, title, content) =>
        {
            SayPlainly($"TimeLimitNotifyCallBack action = {action},eventCode = {code}, title = {title}, context = {content}");
            // Only EndGame gives a dialog that quits. Other actions are shown as a notice with an
            // OK button.
            ShowMsgDialog(title, content, quits: action == EndGame);
        });
        OstrixDravAntiAddiction.SetPlayerDisconnectionCallBack((title, content) =>
        {
            SayPlainly($"PlayerDisconnectionCallBack title = {title}, context = {content}");
            Online();
        });
        purchasePrice = Field("price", "10");
        accountId = Field("account", Application.DeviceId);
        Button("Init", () => { if (!bIsInitFinish) OstrixDravAntiAddiction.Init(); });
        Button("Certification", OnCertificationClick);
        Button("Online", Online);
        Button("Offline", () => OstrixDravAntiAddiction.Offline((result, content) => Told("Offline", "Player is offline(玩家已下线)", result, content)));
        Button("Purchase", OnPurchaseClick);
    }

    void OnCertificationClick() => OstrixDravAntiAddiction.VerifyCertificationInfo(accountId.Value, action =>
    {
        SayPlainly($"VerifyCertificationInfo action = {action}");
        if (action == ResumeGame) Online();
        else ShowMsgDialog(Warm, "Real name authentication failed(实名认证失败)!", quits: true);
    });

    void Online() => OstrixDravAntiAddiction.Online((result, content) => Told("Online", "Player is online(玩家已上线)", result, content));

    /// <summary>
    /// Writes every answer to the page, but opens the dialog only on success, so a refusal shows up
    /// in the written lines alone.
    /// </summary>
    void Told(string what, string words, bool result, string content)
    {
        SayPlainly($"{what} result = {result}, content = {content}");
        if (result) ShowMsgDialog(Warm, words, quits: false);
    }

    /// <summary>Checks a purchase of the written price. A text that is no number counts as 0.</summary>
    void OnPurchaseClick()
    {
        // The return value can be dropped because TryParse leaves 0 in price when it fails. The
        // invariant culture makes "9.99" mean the same whatever the language of the device.
        _ = double.TryParse(purchasePrice.Value, CultureInfo.InvariantCulture, out double price);
        // The answer's lambda keeps this price, so the amount reported is the amount checked, even
        // if the field is edited meanwhile.
        OstrixDravAntiAddiction.VerifyPurchase(price, "CNY", (isAllow, content) =>
        {
            SayPlainly($"VerifyPurchase isAllow = {isAllow}, context = {content}");
            if (isAllow) Purchase("com.ostrix.hurlstorm.offer1", price, "CNY");
            else ShowMsgDialog(Warm, content, quits: false);
        });
    }

    static void Purchase(string productId, double price, string currency)
    {
        // The clock is read once, so that all parts of the text below belong to the same moment.
        var now = Time.Calendar;
        OstrixDravAntiAddiction.ReportProductReceipt(productId, OstrixDravProductType.Consumables, price, currency,
            $"0{now.Year}{now.Month}{now.Day}{now.Hour}{now.Minute}{now.Second}1HY6YNH");
    }

    /// <summary>
    /// When quits is true, the handler ignores its argument, so whatever the dialog reports ends
    /// the game. Otherwise there is no handler.
    /// </summary>
    static void ShowMsgDialog(string title, string content, bool quits) =>
        OstrixPackage.ShowAlert(title, content, quits ? static _ => Loop.Quit() : null, quits ? "Quit" : "OK");
}
