/*
 * Receives the JSON answers of ad mediation and turns them into state and events. Create puts a
 * receiver into the scene and returns its object name together with the name of
 * OstrixDravQorCallbackResult, the address that OstrixDravQor hands over when mediation begins.
 * That method sorts answers by their flag: Start stores the result of starting, Tell passes advert
 * events to the advert concerned, and the other two kinds raise an event directly. The first
 * receiver, the start result and the subscribers share one State object per game.
 */
using System.Text.Json.Nodes;
using Publisher;

namespace Trovano;

/// <summary>The object that receives all answers of ad mediation.</summary>
public sealed partial class OstrixDravQorCallback : Component
{
    /// <summary>
    /// Values of "flag", which decide how an answer is handled.
    /// </summary>
    const int Started = 0, AdvertEvent = 1, AppEvent = 2, ConsentForm = 3;
    /// <summary>
    /// Values of "type" in an advert answer; Tell ignores an answer with any other number.
    /// </summary>
    const int Rewarded = 1, Interstitial = 2, Native = 4, AppOpen = 6;

    sealed class State
    {
        public OstrixDravQorCallback? Instance;
        public bool Initialized, AutoPauseGame;
        public OstrixQorSdkConfiguration? Configuration;
        public Action<bool, OstrixDravAdError?>? SdkInitialized;
        public Action<OstrixQorSdkConfiguration?, OstrixDravAdError?>? SdkInitialization;
        public Action? EnterForeground;
        public Action<OstrixDravAdError?>? UmpCompletion;
    }

    static readonly PerGame<State> state = new(static () => new());

    public static OstrixDravQorCallback? Instance => state.Value.Instance;
    public static OstrixQorSdkConfiguration? configuration => state.Value.Configuration;
    internal static bool Initialized => state.Value.Initialized;
    internal static bool AutoPauseGame => state.Value.AutoPauseGame;

    /// <summary>
    /// The static events keep their subscribers in State instead of a static field, so subscribers
    /// last as long as that State does.
    /// </summary>
    public static event Action<bool, OstrixDravAdError?> OnSdkInitializedEvent
    {
        add => state.Value.SdkInitialized += value;
        remove => state.Value.SdkInitialized -= value;
    }

    public static event Action<OstrixQorSdkConfiguration?, OstrixDravAdError?> OnSdkInitializationEvent
    {
        add => state.Value.SdkInitialization += value;
        remove => state.Value.SdkInitialization -= value;
    }

    public static event Action OnAppEnterForegroundEvent
    {
        add => state.Value.EnterForeground += value;
        remove => state.Value.EnterForeground -= value;
    }

    public static event Action<OstrixDravAdError?> OnUmpCompletionEvent
    {
        add => state.Value.UmpCompletion += value;
        remove => state.Value.UmpCompletion -= value;
    }

    internal static Address Create()
    {
        var receiver = Scene.Add<OstrixDravQorCallback>(nameof(OstrixDravQorCallback));
        // Instance keeps the first receiver, so a second one differs from it and is reported. Its
        // address is returned all the same.
        if (Instance != receiver) OstrixDravQor.Say("The scene already holds an OstrixDravQorCallback.", static text => Log.Error(text));
        return new(receiver.Object.Name, nameof(OstrixDravQorCallbackResult));
    }

    public override void OnCreate()
    {
        state.Value.Instance ??= this;
        Object.SurvivesLoads = true;
    }

    public void OstrixDravQorCallbackResult(string text)
    {
        // The answer is JSON within JSON: "data" holds text that is parsed a second time, as in
        // {"flag":0,"data":"{\"success\":1}"}. Without a flag, or if either text does not give an
        // object, the answer is dropped.
        if (Json.Object(text) is not { } answer || !answer.ContainsKey("flag") || Json.Object(answer.Text("data")) is not { } data) return;
        switch (answer.Whole("flag", -1))
        {
            case Started: Start(data); break;
            case AdvertEvent: Tell(data); break;
            // Only status 1 raises the event; other values are ignored.
            case AppEvent: if (data.Whole("status") == 1) state.Value.EnterForeground?.Invoke(); break;
            case ConsentForm: state.Value.UmpCompletion?.Invoke(OstrixDravAdError.Create(data["error"])); break;
        }
    }

    static void Start(JsonObject data)
    {
        var now = state.Value;
        now.Initialized = data.Whole("success") == 1;
        // Both fields are set before the events are raised, so subscribers can already read them
        // from the static properties. An answer without a configuration keeps the one known
        // before, and the second event then passes that one on.
        now.Configuration = OstrixQorSdkConfiguration.Create(data["configuration"]) ?? now.Configuration;
        var error = OstrixDravAdError.Create(data["error"]);
        now.SdkInitialized?.Invoke(now.Initialized, error);
        now.SdkInitialization?.Invoke(now.Configuration, error);
    }

    static void Tell(JsonObject data)
    {
        // The number is cast without a check. One that the enum does not name matches no case in
        // the Handle methods and raises no event.
        var what = (OstrixDravAdEvent)data.Whole("code");
        var error = OstrixDravAdError.Create(data["error"]);
        var value = OstrixDravAdValue.Create(data["adValue"]);
        switch (data.Whole("type"))
        {
            case Rewarded:
                // This must come before Handle, because subscribers read customData from the
                // advert while the event is raised. If the answer brings none, the text of the
                // last request stays.
                if (data.Text("customData") is { Length: > 0 } about) OstrixDravRewardAd.GetInstance.customData = about;
                OstrixDravRewardAd.GetInstance.Handle(what, error, value);
                break;
            case Interstitial: OstrixDravInterstitialAd.GetInstance.Handle(what, error, value); break;
            case AppOpen: OstrixDravAppOpenAd.GetInstance.Handle(what, error, value); break;
            case Native:
                string id = data.Text("indexId");
                // An answer whose id belongs to no view in the list is dropped.
                OstrixDravNativeAdView.NativeAdViews.Find(view => view.indexId == id)?.Handle(what, error, value);
                break;
        }
    }
}
