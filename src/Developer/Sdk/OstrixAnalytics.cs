/*
 * Sends sample logins, events, purchases and advert revenue to the analytics service, and prints
 * identifiers and deep link data. Build prints the identifiers at once and then adds the buttons.
 * One text field serves both as player ID and as event name: Login checks it for the first use and
 * NamesAnEvent for the second, and each warns and stops when it is empty.
 */
namespace Trovano;

/// <summary>Sends analytics events with all kinds of values.</summary>
public sealed class OstrixAnalytics : SdkPanel
{
    TextField textField = null!;

    [Template("Scenes/AnalyticsScene")]
    static GameObject BuildScene() => SceneOf<OstrixAnalytics>();

    protected override void Build()
    {
        var identifiers = OstrixDravAnalytics.GetIdentifiers(true);
        // These two are printed first by name, and appear again in the full list that follows.
        Say($"td_distinct_id: {identifiers["td_distinct_id"]}, td_device_id: {identifiers["td_device_id"]}");
        foreach (var (key, value) in identifiers) Say($"identifier KEY: {key}, VALUE: {value}");
        textField = Field("PlayerId / EventName");
        Button("统计Login", Login);
        Button("自定义事件_输入框", TrackEvent);
        Button("自定义UA事件_输入框", () =>
        {
            if (NamesAnEvent()) OstrixDravAnalytics.TrackUAEvent(textField.Value, new Dictionary<string, string> { ["test_event_key"] = "test_event_value" });
        });
        Button("UA-trackIAP", () =>
        {
            // The event name is only printed. The purchase sent below has fixed values, so an
            // empty field does not stop it.
            Say($"eventName:{textField.Value}");
            OstrixDravAnalytics.TrackIAPRevenue(new("1.0", "USD", "com.trovano.coin", (Time.Calendar + Time.LocalOffset).Invariant()));
        });
        Button("UA-trackAd", () =>
        {
            // As with the purchase, the name is only printed and the revenue record is fixed.
            Say($"eventName:{textField.Value}");
            OstrixDravAnalytics.TrackAdRevenue(new()
            {
                source = OstrixDravAdRevenue.Source_AdMob, revenue = 0.1, currency = "USD", networkName = "Pangle", unitId = "110", placementd = "Native"
            });
        });
        Button("DeepLink", TellDeepLink);
    }

    void Login()
    {
        // An empty ID stops here, before the service is called, so no login or user property is
        // sent for a nameless player.
        if (textField.Value == "")
        {
            Say("playerId");
            Warn("Please enter the PlayerId in text field", "Warning", "Ok");
            return;
        }
        Say($"playerId：{textField.Value}");
        OstrixDravAnalytics.Login(new() { playerId = textField.Value });
        OstrixDravAnalytics.UserSet(new() { ["test_age"] = 10 }, true);
    }

    /// <summary>
    /// Prints the field even when it is empty, then tells the caller whether to go on. On false the
    /// warning has already been shown, so the caller only has to return.
    /// </summary>
    bool NamesAnEvent()
    {
        Say($"eventName:{textField.Value}");
        if (textField.Value != "") return true;
        Warn("Please enter the EventName in text field", "Warning", "Ok");
        return false;
    }

    /// <summary>
    /// One press sends two events under the same name: first with plain text values, then with
    /// mixed ones.
    /// </summary>
    void TrackEvent()
    {
        if (!NamesAnEvent()) return;
        OstrixDravAnalytics.TrackEvent(textField.Value, new Dictionary<string, string> { ["test_event_key"] = "test_event_value" }, true);
        // Covers a text, a number, a truth value, a date, a nested object, an array of objects and
        // an array of texts.
        OstrixDravAnalytics.TrackValues(textField.Value, new()
        {
            ["channel"] = "ta", ["age"] = 1, ["isSuccess"] = true, ["birthday"] = Time.Calendar,
            ["object"] = new Dictionary<string, string> { ["key"] = "value" },
            ["object_arr"] = new[] { new Dictionary<string, string> { ["key"] = "value" } },
            ["arr"] = new[] { "value" },
        }, true);
    }

    void TellDeepLink()
    {
        string link = OstrixDravUtils.GetNativeRuntime("appsflyer_deeplink");
        SayPlainly($"DeepLink User ID : {OstrixDravUtils.GetNativeRuntime("appsflyer_id")}");
        SayPlainly($"DeepLink : {link}");
        // The raw link has been printed above in any case. This line appears only if the link is a
        // JSON object with that key, so {"deep_link_value":"shop"} prints "shop" and an ordinary
        // web address prints nothing more.
        if (Json.Object(link) is { } held && held.ContainsKey("deep_link_value")) SayPlainly($"DeepLink deep_link_value: {held.Text("deep_link_value")}");
    }
}
