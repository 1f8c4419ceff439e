/*
 * Holds the listeners for the answers that OstrixDravSDK handles itself: share links, cloud files,
 * gift codes and the player's consent. The setters are static and store each delegate in the Slots
 * object behind slots. Callback reads the same object when an answer arrives and calls what it
 * finds there, so an answer that comes before its delegate is set is lost. Passing null to a
 * setter removes the listener.
 */
namespace Trovano;

// There is one delegate for each kind of answer. Setting it replaces the previous one.
public sealed partial class OstrixDravSDK
{
    /// <summary>
    /// The link is null unless success is true.
    /// </summary>
    public delegate void ShareLinkGenerateDelegate(bool success, string? link);
    /// <summary>
    /// The resultCode is the number from the answer, or 0 if the answer had none.
    /// </summary>
    public delegate void iCloudGetValueDelegate(int resultCode, string saveName, string saveValue);
    public delegate void iCloudGetValueWithErrorDelegate(int resultCode, string saveName, string saveValue, OstrixDravError? error);
    public delegate void iCloudGetValueWithSourceDelegate(int resultCode, string saveName, string saveValue, OstrixDravError? error, string dataSource);
    public delegate void iCloudSaveValueWithErrorDelegate(int resultCode, string saveName, OstrixDravError? error);
    public delegate void ActivityVerifyDelegate(OstrixDravActivationCodeData data);
    public delegate void ShowUserConsentDelegate(bool isAccept, int userAge, bool isGdprChild, bool isCoppaChild);

    sealed class Slots
    {
        public ShareLinkGenerateDelegate? ShareLink;
        /// <summary>
        /// This slot and the next two serve the same answer, and Callback calls each one that is
        /// set. Setting one does not clear the others, so a game that sets two of them hears of one
        /// loaded file twice.
        /// </summary>
        public iCloudGetValueDelegate? CloudValue;
        public iCloudGetValueWithErrorDelegate? CloudValueWithError;
        public iCloudGetValueWithSourceDelegate? CloudValueWithSource;
        public iCloudSaveValueWithErrorDelegate? CloudSaved;
        public ActivityVerifyDelegate? ActivityVerify;
        public ShowUserConsentDelegate? UserConsent;
    }

    static readonly PerGame<Slots> slots = new(static () => new());

    public static void setShareLinkGenerateDelegate(ShareLinkGenerateDelegate? call) => slots.Value.ShareLink = call;
    public static void setiCloudGetValueDelegate(iCloudGetValueDelegate? call) => slots.Value.CloudValue = call;
    public static void setiCloudGetValueWithErrorDelegate(iCloudGetValueWithErrorDelegate? call) => slots.Value.CloudValueWithError = call;
    public static void setiCloudGetValueWithSourceDelegate(iCloudGetValueWithSourceDelegate? call) => slots.Value.CloudValueWithSource = call;
    public static void setiCloudSaveValueWithErrorDelegate(iCloudSaveValueWithErrorDelegate? call) => slots.Value.CloudSaved = call;
    public static void setActivityVerifyDelegate(ActivityVerifyDelegate? call) => slots.Value.ActivityVerify = call;
    public static void setShowUserConsentDelegate(ShowUserConsentDelegate? call) => slots.Value.UserConsent = call;
}
