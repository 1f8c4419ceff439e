/*
 * Adds static members to the publisher's service classes through extension blocks, so that callers
 * write OstrixDravUtils.getUserId() as if it were declared there. Calls are passed on to
 * PublisherLink.Publisher, with its parts for accounts, store, analytics, dialogs and the device,
 * and some take a Receiver along for the answer. Consent and settings are texts that the device
 * recalls by a key with a prefix. The state kept here is the replay type and the log switch.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using static Trovano.OstrixDravReplay;

namespace Trovano;

/// <summary>How a player signs in.</summary>
public enum OstrixDravLoginType { Channel, Device }

public sealed record OstrixDravIAPRevenue(string revenue, string currency, string productId, string transactionId);

/// <summary>Functions of the publisher's services that only the demo scenes call. The game itself does not need them.</summary>
public static class Bridge
{
    /// <summary>
    /// Stays at the automatic type until SetType stores another one.
    /// </summary>
    static readonly PerGame<OstrixReplayType> replayType = new(static () => OstrixReplayType.OstrixReplayTypeAuto);
    static readonly PerGame<bool> socialLog = new(static () => false);

    static Publisher.LocalPublisher Publisher => PublisherLink.Publisher;
    /// <summary>
    /// Only the exact text "yes" counts as agreement; an open question or another text gives false.
    /// The argument is the end of the key: "underAge" reads "consent.underAge".
    /// </summary>
    static bool Agreed(string to) => Publisher.Device.Recall("consent." + to) == "yes";

    /// <summary>
    /// The kind of sign-in and the extra text travel as one string: Device with "a" is sent as
    /// "Device:a".
    /// </summary>
    extension(OstrixDravAccount)
    {
        /// <param name="extra">Text that the answer contains again.</param>
        public static void Login(OstrixDravLoginType type, string extra) => Publisher.Accounts.Login(OstrixDravSDK.Receiver, $"{type}:{extra}");
    }

    extension(OstrixDravPublish)
    {
        public static void OpenBBS() => OstrixDravPublish.OpenCommunity();
        // Feedback has no page of its own here, so the review page opens.
        public static void OpenFeedback() => OstrixDravUtils.openReviewPage();
    }

    extension(OstrixDravPayment)
    {
        public static void SendGoodsFail(string[] orders) => Publisher.Store.KeepOpen(orders, OstrixDravSDK.Receiver);
    }

    extension(OstrixDravAnalytics)
    {
        /// <param name="withDevice">Whether to include the device's id.</param>
        public static Dictionary<string, string> GetIdentifiers(bool withDevice) => withDevice
            ? new() { ["td_distinct_id"] = Publisher.Accounts.UserId, ["td_device_id"] = Publisher.Device.Id }
            : new() { ["td_distinct_id"] = Publisher.Accounts.UserId };

        // Sends the player's id alone, not the other details of the user.
        public static void Login(OstrixDravUser user) =>
            Publisher.Analytics.Track("login", Json.Write(new JsonObject { ["playerId"] = user.playerId }), habits: true);
        public static void UserSet(Dictionary<string, object> values, bool isDefaultThinking) =>
            Publisher.Analytics.Track("user", Json.Write(values), isDefaultThinking);

        public static void TrackValues(string eventId, Dictionary<string, object> values, bool isDefaultThinking)
        {
            // An event without a name is dropped silently.
            if (eventId != "") Publisher.Analytics.Track(eventId, Json.Write(values), isDefaultThinking);
        }

        // Goes out through TrackAcquisition and not through Track, as the events above do.
        public static void TrackIAPRevenue(OstrixDravIAPRevenue revenue) => Publisher.Analytics.TrackAcquisition("purchase", Json.Write(revenue));
    }

    extension(OstrixDravReplay)
    {
        /// <summary>Always false, because a computer does not have the publisher's recorder.</summary>
        public static bool IsRecording() => false;
        public static void SetType(OstrixReplayType type) => replayType.Value = type;
    }

    extension(OstrixDravUtils)
    {
        public static string getSDKVersion() => Publisher.Device.Version;
        public static string getUserId() => Publisher.Accounts.UserId;

        /// <summary>A setting of the publisher's services. On a computer there are none.</summary>
        public static string getConfigParameter(string key) => Publisher.Device.Recall("config." + key);

        public static bool GetUserConsent() => Agreed("userConsent");
        public static bool GetDoNotSell() => Agreed("doNotSell");
        public static bool GetTagForUnderAgeOfConsent() => Agreed("underAge");
        public static void ShowUserConsent() => Publisher.Dialogs.AskForConsent(OstrixDravSDK.Receiver);
    }

    extension(OstrixDravSocial)
    {
        /// <summary>Creates the object that gets the answers. Otherwise the first request would do it.</summary>
        public static void Initialize() => _ = OstrixDravSocialSDK.Receiver;
        public static void SetDebugLog(bool on) => socialLog.Value = on;
    }

    extension(OstrixDravQor)
    {
        public static void SetUserIdentifier(string id) => Publisher.Device.Remember("adverts.user", id);
        // The key is used as it stands, unlike in getConfigParameter, where "a" reads "config.a".
        public static string GetIABTCFString(string key) => Publisher.Device.Recall(key);
        // A result of 0 can also mean that there is no configuration yet.
        public static int GetUserAge() => OstrixDravQorCallback.configuration?.UserAge ?? 0;
        // Opens the same question as ShowUserConsent and does not look here at an earlier answer.
        public static void ShowUmpForExistingUser() => Publisher.Dialogs.AskForConsent(OstrixDravSDK.Receiver);
    }

    /// <summary>
    /// Writes the time alike on every system, with the month before the day and a 24-hour clock, so
    /// the text does not change with the player's language.
    /// </summary>
    internal static string Invariant(this DateTime time) => time.ToString(CultureInfo.InvariantCulture);
}
