namespace Trovano;

/// <summary>
/// Shows messages for problems between the game and its publisher. The code for the publisher only sends events, so that it doesn't depend
/// on screens.
/// </summary>
public sealed class ErrorDialogController : Component
{
    readonly GameWindow noAdInfo = new("PlayNoAdDialog", static () => UIController.Instance.Foremost);
    bool toldNotSaved;

    public override void OnCreate()
    {
        On(OstrixEventKey.SHOW_NETWORK_ERROR_DIALOG, static data => ShowError("noNetTitle", "noNetMessage", data));
        On(OstrixEventKey.SHOW_LOGIN_ERROR_DIALOG, static data => ShowError("loginErrorTitle", "loginErrorMessage", data));
        On(OstrixEventKey.SHOW_PAY_ERROR_DIALOG, static data => ShowError("payErrorTitle", "payErrorMessage", data));
        On(OstrixEventKey.SHOW_PAY_CANCEL_DIALOG,
            static data => OstrixDialogUI.ShowDialog(Words(data) ?? OstrixLocalization.GetStringWithKey(ChinaTexts.PaymentCancelled)));
        On(OstrixEventKey.SHOW_MESSAGE_DIALOGTIPS, static data =>
        {
            if (Words(data) is { } message) OstrixDialogUI.ShowDialog(message);
        });
        On(OstrixEventKey.SHOW_NO_AD_DIALOG, _ => noAdInfo.Open());
        On(OstrixEventKey.SHOW_NO_AD_DIALOG_CLOSE, _ => noAdInfo.Close());
    }

    /// <summary>Seconds for which saving must fail before the player is told. Another program may hold the file for a moment.</summary>
    const float BeforeTelling = 3;

    float notSavedFor;

    /// <summary>
    /// Tells the player if the game cannot be saved. Otherwise he could play for hours and find nothing of it the next day. It is told in
    /// the zoo, where he has time to read.
    /// </summary>
    public override void OnUpdate()
    {
        notSavedFor = Files.AreFailing ? notSavedFor + Time.RealStep : 0;
        if (notSavedFor == 0) toldNotSaved = false;
        else if (!toldNotSaved && notSavedFor > BeforeTelling && GM.Existing?.gameState == GameState.Zoo && !OstrixDialogUI.HasAnyDialog())
        {
            toldNotSaved = true;
            ShowError("notSavedTitle", "notSavedMessage", null);
        }
    }

    void On(string key, OstrixEventManager.EventItemCallBack answer) => OstrixEventManager.Instance.Register(key, this, answer);

    static string? Words(EventData? data) => EventDataUtils.GetValue(data, "") is { Length: > 0 } words ? words : null;

    static void ShowError(string title, string message, EventData? data) =>
        OstrixDialogUI.ShowDialog(Texts.Get(title), Words(data) ?? Texts.Get(message), null);
}
