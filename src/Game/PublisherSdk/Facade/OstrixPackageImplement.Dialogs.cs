/*
 * Shows alerts one after another in the phone's own dialog, and translates the answer to a gift
 * code. ShowAlert puts an alert in the queue, Show opens the first, and AlertDelegate passes on
 * the pressed button, removes the alert and shows the next. An alert stays in the queue during its
 * callback, so an alert requested there waits its turn.
 */
using System.Globalization;
using static Trovano.OstrixPackage;
using static Trovano.OstrixPackage.ActivationCodeRewards;

namespace Trovano;

public static partial class OstrixPackageImplement
{
    sealed record Alert(string Title, string Message, Action<int>? Callback, string[] Buttons);

    // The first alert is on the screen, and the others wait for its answer.
    static readonly PerGame<Queue<Alert>> alerts = new(static () => []);

    internal static void ShowAlert(string title, string message, Action<int>? callback, string[]? btns)
    {
        if (btns is not { Length: > 0 }) btns = [Texts.Find("ok") ?? "OK"];
        if (string.IsNullOrEmpty(title)) title = Texts.Get("antiIndulged_Tile");
        alerts.Value.Enqueue(new(title, message, callback, btns));
        if (alerts.Value.Count == 1) Show(alerts.Value.Peek());
    }

    static void Show(Alert alert)
    {
        var manager = OstrixSDKManager.Instance;
        // Removing the handler first keeps it from being joined twice, which would answer two
        // alerts with one press.
        manager.nativeCallback -= AlertDelegate;
        manager.nativeCallback += AlertDelegate;
        OstrixDravUtils.ShowAlert(alert.Title, alert.Message, Label(0), Label(1), Label(2), manager, nameof(manager.NativeMessageReceiver));

        string Label(int i) => alert.Buttons.ElementAtOrDefault(i) ?? "";
    }

    static void AlertDelegate(string message)
    {
        OstrixSDKManager.Instance.nativeCallback -= AlertDelegate;
        // A message that is not a number leaves 0, which the callback receives as button 1.
        _ = int.TryParse(message, NumberStyles.Integer, CultureInfo.InvariantCulture, out int pressed);
        try
        {
            // The phone numbers the positive button 1 and the negative one 0.
            alerts.Value.Peek().Callback?.Invoke(pressed switch { 0 => 1, 1 => 0, _ => pressed });
        }
        finally
        {
            // This also runs if the callback throws; otherwise the answered alert would block the
            // queue.
            alerts.Value.Dequeue();
            if (alerts.Value.TryPeek(out var next)) Show(next);
        }
    }

    internal static ActivationCodeRewards RewardsOf(OstrixDravActivationCodeData answer)
    {
        if (answer.code == OstrixDravConstants.ActivityEvent.Success) return new() { Code = ResponseCode.Success, Rewards = answer.rewards };
        var refusal = (ResponseCode)answer.errorCode;
        // Error code 2 gives Used, while 0 or an undefined number gives InvalidCode, so a refusal
        // is never returned as Success.
        return new() { Code = refusal != ResponseCode.Success && Enum.IsDefined(refusal) ? refusal : ResponseCode.InvalidCode };
    }
}
