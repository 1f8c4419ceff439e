/*
 * Passes the checks of a player and of a payment to OstrixDravAntiAddiction in China. In other
 * editions both callbacks get true before the method returns.
 */
namespace Trovano;

/// <summary>Age limits of the China edition.</summary>
public sealed class AntiAddictionManager : OstrixSingleton<AntiAddictionManager>
{
    public bool IsChineseMainland() => OstrixLocalization.IsChinaChannel();

    /// <summary>The touch to start waits for the answer.</summary>
    public void IndentifyUser(string userId, Action<bool> callback, bool isOfflineLogin)
    {
        // In China only ResumeGame counts as a yes; any other action gives false.
        if (!IsChineseMainland()) callback(true);
        else OstrixDravAntiAddiction.VerifyCertificationInfo(userId, action => callback(action == OstrixDravEventAction.ResumeGame));
    }

    public void VerifyPaymentAmount(float amount, Action<bool, string> callback)
    {
        // The second value is the service's text, and empty outside China.
        if (!IsChineseMainland()) callback(true, "");
        else OstrixDravAntiAddiction.VerifyPurchaseYuan(amount, "CNY", (isAllow, content) => callback(isAllow, content));
    }

    public void PopupAntiAddictionUI(bool isForce) { }
    public void ReportProductReceipt(string receipt) { }
}
