/*
 * Receives the answers about play limits as JSON texts and turns each into a call of the matching
 * delegate. OstrixDravAntiAddiction fills the slots in Registered and asks for Receiver, which
 * sees to it that the component exists before a request is sent. OstrixDravSDKCallBackResult then
 * reads the fields, logs them and picks the slot by result_type. An unreadable text, an unknown
 * type or an empty slot ends without a call.
 */
using System.Text.Json.Nodes;
using Publisher;

namespace Trovano;

/// <summary>
/// Cast straight from event_action, where 0 is ResumeGame and 1 is EndGame. Other numbers are
/// passed on unchecked, so a listener can get a value that has no name here.
/// </summary>
public enum OstrixDravEventAction { ResumeGame, EndGame }

/// <summary>The object that receives all answers of the register of players.</summary>
public sealed class OstrixDravAntiDelegate : Component
{
    const string ObjectName = "OstrixDravAntiAddictionSDK";
    const int RESULT_TYPE_INIT = 8001, RESULT_TYPE_TIME_LIMIT = 8002, RESULT_TYPE_CERTIFICATION = 8003, RESULT_TYPE_VERIFY_PURCHASE = 8004,
        RESULT_TYPE_PLAYER_DISCONNECTED = 8005, RESULT_TYPE_BEHAVIOR_RESULT = 8006;

    public delegate void InitDelegate(bool result, string content);
    public delegate void TimeLimitNotifyDelegate(OstrixDravEventAction action, int eventCode, string title, string content);
    public delegate void PlayerDisconnectionDelegate(string title, string content);
    public delegate void VerifyCertificationDelegate(OstrixDravEventAction action);
    public delegate void VerifyPurchaseDelegate(bool isAllow, string content);
    public delegate void BehaviorResultDelegate(bool result, string content);

    /// <summary>
    /// A listener stays until it is replaced or set to null. It is not removed after a call, so a
    /// later answer of the same kind calls it again.
    /// </summary>
    internal sealed class Ears
    {
        public InitDelegate? Ready;
        public TimeLimitNotifyDelegate? TimeLimit;
        public PlayerDisconnectionDelegate? Disconnected;
        public VerifyCertificationDelegate? Certified;
        public VerifyPurchaseDelegate? PurchaseChecked;
        public BehaviorResultDelegate? Behaved;
    }

    internal static readonly PerGame<Ears> Registered = new(static () => new());

    /// <summary>The address for answers. Its object is created when it is first needed.</summary>
    internal static Address Receiver
    {
        get
        {
            // The search goes by component but the address by ObjectName, so the component has to
            // sit on the object of that name.
            if (SceneSearch.First<OstrixDravAntiDelegate>() is null) Scene.Add<OstrixDravAntiDelegate>(ObjectName);
            return new(ObjectName, nameof(OstrixDravSDKCallBackResult));
        }
    }

    /// <summary>
    /// An answer may come after another scene has loaded, and the address must still lead to this
    /// object then.
    /// </summary>
    public override void OnCreate() => Object.SurvivesLoads = true;

    public void OstrixDravSDKCallBackResult(string text)
    {
        if (Json.Object(text) is not { } result) return;
        int type = result.Whole("result_type");
        string title = result.Text("title"), content = result.Text("content");
        bool state = result.Flag("state");
        var action = (OstrixDravEventAction)result.Whole("event_action");
        Log.Info($"[Ostrix-AntiAddiction-SDK] {type}, {result.Whole("code")}, {state}, {content}");
        var to = Registered.Value;
        switch (type)
        {
            case RESULT_TYPE_INIT: to.Ready?.Invoke(state, content); break;
            case RESULT_TYPE_TIME_LIMIT: to.TimeLimit?.Invoke(action, result.Whole("event_code"), title, content); break;
            case RESULT_TYPE_CERTIFICATION: to.Certified?.Invoke(action); break;
            case RESULT_TYPE_VERIFY_PURCHASE: to.PurchaseChecked?.Invoke(state, content); break;
            case RESULT_TYPE_PLAYER_DISCONNECTED: to.Disconnected?.Invoke(title, content); break;
            case RESULT_TYPE_BEHAVIOR_RESULT: to.Behaved?.Invoke(state, content); break;
        }
    }
}
