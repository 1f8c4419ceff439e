/*
 * Forwards requests to OstrixDravAntiAddiction and narrows its answers to a bool and a few texts
 * before the game's callback gets them. InitAntiAddiction sets three lasting handlers and then
 * starts the service, while the later requests bring a callback of their own. A null callback is
 * allowed; the answer is then only logged.
 */
namespace Trovano;

// The register of players in China. Its answers are logged and passed on as simple values.
public static partial class OstrixPackage
{
    public static bool IsGuestUser() => OstrixDravAntiAddiction.IsGuestUser();

    /// <summary>In how many of the last so many seconds, or days, the player was allowed to play.</summary>
    public static double TimeToPlay(double seconds, bool inDays) => OstrixDravAntiAddiction.TimeToPlay(seconds, inDays);

    /// <param name="timeLimit">Called with true when the player has to stop playing, with a title and a text.</param>
    public static void InitAntiAddiction(Action<bool>? ready, Action<bool, string, string>? timeLimit, Action<string, string>? disconnected)
    {
        // The handlers are set before Init is called at the end, so that an answer given during
        // Init already finds them.
        OstrixDravAntiAddiction.SetInitCallBack((result, content) =>
        {
            Log.Info($"OstrixPackage InitDelegate : {result}, {content}");
            ready?.Invoke(result);
        });
        OstrixDravAntiAddiction.SetTimeLimitNotifyCallBack((action, code, title, content) =>
        {
            Log.Info($"OstrixPackage TimeLimitNotifyDelegate : {action}, {code}, {title}, {content}");
            // Only EndGame becomes true. Other actions still reach the game, as false with their
            // title and text; the code is just logged.
            timeLimit?.Invoke(action == OstrixDravEventAction.EndGame, title, content);
        });
        OstrixDravAntiAddiction.SetPlayerDisconnectionCallBack((title, content) =>
        {
            Log.Info($"OstrixPackage PlayerDisconnectionDelegate : {title}, {content}");
            disconnected?.Invoke(title, content);
        });
        OstrixDravAntiAddiction.Init();
    }

    public static void Online(Action<bool>? callback) => OstrixDravAntiAddiction.Online((result, _) =>
    {
        Log.Info($"OstrixPackage Online : {result}");
        callback?.Invoke(result);
    });

    public static void Offline(Action<bool>? callback) => OstrixDravAntiAddiction.Offline((result, content) =>
    {
        Log.Info($"OstrixPackage Offline : {result}, {content}");
        callback?.Invoke(result);
    });

    public static void VerifyCertificationInfo(string userId, Action<bool>? callback) => OstrixDravAntiAddiction.VerifyCertificationInfo(userId, action =>
    {
        Log.Info($"OstrixPackage VerifyCertificationInfo : {userId}, {action}");
        // Only ResumeGame counts as verified, and any other action is passed on as false.
        callback?.Invoke(action == OstrixDravEventAction.ResumeGame);
    });

    public static void VerifyPurchase(double price, string currency, Action<bool, string>? callback) =>
        OstrixDravAntiAddiction.VerifyPurchaseYuan(price, currency, (allowed, content) =>
        {
            Log.Info($"OstrixPackage VerifyPurchase : {price}, {currency}, {allowed}, {content}");
            callback?.Invoke(allowed, content);
        });

    public static void ReportProductReceipt(string productId, ProductType productType, double priceYuan, string currency, string orderId)
    {
        Log.Info($"OstrixPackage ReportProductReceipt : {productId}, {productType}, {priceYuan}, {currency}");
        // The cast keeps the number and not the name, so ProductType and OstrixDravProductType
        // must use the same numbers for the same kinds.
        OstrixDravAntiAddiction.ReportProductReceiptYuan(productId, (OstrixDravProductType)productType, priceYuan, currency, orderId);
    }
}
