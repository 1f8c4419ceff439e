/*
 * Sends the game's requests about play limits to the PlayLimits service behind PublisherLink.
 * Requests for a certification, a purchase check or a change of behaviour first store their
 * delegate in Registered, which is shared with OstrixDravAntiDelegate, and then pass that class's
 * Receiver as the address. The answer goes to whichever delegate is stored when it arrives. Set
 * the callbacks for start, time limit and disconnection before Init, since an answer without a
 * listener is dropped.
 */
using Publisher;
using static Trovano.OstrixDravAntiDelegate;

namespace Trovano;

/// <summary>
/// The numbers match OstrixDravProductData.ProductTypeEnum, with 1 for consumables in both, and
/// ReportProductReceipt sends them, so the order matters.
/// </summary>
public enum OstrixDravProductType { NonConsumables, Consumables, AutoSubscription, NoneAutoSubscription }

/// <summary>Asks the register of players in China, which limits how long minors may play and how much they may spend.</summary>
public static class OstrixDravAntiAddiction
{
    const int CentsInYuan = 100;

    /// <summary>A purchase in the form in which the register counts it.</summary>
    sealed record OstrixDravProductReceipt(string itemCode, int itemType, double money, string currency, string orderId);

    static readonly PerGame<bool> initialized = new(static () => false);

    static PlayLimits Limits => PublisherLink.Publisher.Limits;

    public static void SetInitCallBack(InitDelegate? call) => Registered.Value.Ready = call;
    public static void SetTimeLimitNotifyCallBack(TimeLimitNotifyDelegate? call) => Registered.Value.TimeLimit = call;
    public static void SetPlayerDisconnectionCallBack(PlayerDisconnectionDelegate? call) => Registered.Value.Disconnected = call;

    public static void Init()
    {
        if (initialized.Value)
        {
            Log.Warning("[Ostrix-AntiAddiction-SDK] The SDK has been initialized, please do not initialize the SDK repeatedly.");
            return;
        }
        // Set before Begin, so that a second Init is refused even if a delegate calls it while
        // Begin is still running.
        initialized.Value = true;
        Limits.Begin(Receiver);
    }

    public static void VerifyCertificationInfo(string accountId, VerifyCertificationDelegate? call)
    {
        Registered.Value.Certified = call;
        Limits.Certify(accountId, Receiver);
    }

    /// <summary>Tells the register that the player has begun or stopped playing.</summary>
    public static void Online(BehaviorResultDelegate? call) => Behave(call, isOnline: true);
    public static void Offline(BehaviorResultDelegate? call) => Behave(call, isOnline: false);

    static void Behave(BehaviorResultDelegate? call, bool isOnline)
    {
        // Online and Offline share this slot. If Offline is called before the answer to Online has
        // come, both answers go to Offline's delegate.
        Registered.Value.Behaved = call;
        Limits.Behave(isOnline, Receiver);
    }

    public static void VerifyPurchase(double priceCent, string currency, VerifyPurchaseDelegate? call)
    {
        Registered.Value.PurchaseChecked = call;
        Limits.Check(priceCent, Receiver);
    }

    /// <summary>
    /// A price of 6 yuan goes on as 6 * 100 = 600 cents.
    /// </summary>
    public static void VerifyPurchaseYuan(double priceYuan, string currency, VerifyPurchaseDelegate? call) =>
        VerifyPurchase(priceYuan * CentsInYuan, currency, call);

    /// <summary>
    /// No address is passed, so none of the registered delegates learns how the report went.
    /// </summary>
    public static void ReportProductReceipt(string productId, OstrixDravProductType productType, double priceCent, string currency, string orderId) =>
        Limits.Report(Json.Write(new OstrixDravProductReceipt(productId, (int)productType, priceCent, currency, orderId)));

    public static void ReportProductReceiptYuan(string productId, OstrixDravProductType productType, double priceYuan, string currency, string orderId) =>
        ReportProductReceipt(productId, productType, priceYuan * CentsInYuan, currency, orderId);

    public static bool IsGuestUser() => PlayLimits.IsGuest;

    public static double TimeToPlay(double seconds, bool inDays) => Limits.TimeToPlay(seconds, inDays);
}
