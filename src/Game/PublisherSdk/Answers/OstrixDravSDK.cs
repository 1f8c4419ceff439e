/*
 * Starts the SDK and hands its answers out to the game. InitWithConfig adds this component to the
 * scene, and OnCreate records it as the instance whose object name goes into Receiver. Requests
 * carry that address, and their answers come back as JSON texts to OstrixDravSDKCallBackResult. It
 * reads type, code and error once, offers them to the payment, account and replay delegates, and
 * last to its own Callback. InitWithConfig therefore has to come before any request that expects
 * an answer here.
 */
using System.Globalization;
using System.Text.Json.Nodes;
using Publisher;

namespace Trovano;

/// <summary>The object that receives all answers of the SDK. Each comes as a text, which is read and passed on to the delegate for its kind.</summary>
public sealed partial class OstrixDravSDK : Component
{
    public const string SdkObjectName = "OstrixDravSDK";
    public const string SdkMethodName = nameof(OstrixDravSDKCallBackResult);

    /// <summary>
    /// The number 8001 also stands for an answer in OstrixDravAntiDelegate. The two do not meet,
    /// because that class receives its answers on its own object.
    /// </summary>
    public const int OstrixDravSDK_ResulType_ShareLink = 4002, OstrixDravSDK_ResulType_iCloudGetValue = 6001, OstrixDravSDK_ResulType_iCloudSaveValue = 6002,
        OstrixDravSDK_ResulType_Verify = 7001, OstrixDravSDK_ResulType_UserPrivateInfo = 8001;

    static readonly PerGame<OstrixDravSDK?> instance = new(static () => null);
    static readonly PerGame<bool> initialized = new(static () => false);

    public static OstrixDravSDK? Instance => instance.Value;

    /// <summary>The address for answers. It has no name until the SDK is started.</summary>
    internal static Address Receiver => new(instance.Value?.Object.Name ?? "", SdkMethodName);

    public static void InitWithConfig(OstrixDravInitConfig? config)
    {
        if (initialized.Value)
        {
            Log.Warning("[ostrix-games-sdk] The SDK has been initialized, please do not initialize the SDK repeatedly.");
            return;
        }
        var receiver = Scene.Add<OstrixDravSDK>(SdkObjectName);
        // This relies on OnCreate having run inside Scene.Add. If an earlier component already was
        // the instance, OnCreate left it in place and the two differ here.
        if (instance.Value != receiver) Log.Error("[ostrix-games-sdk] The scene already holds an OstrixDravSDK: please remove it.");
        if (config is null) Log.Error("[ostrix-games-sdk] SDK initialization parameters not set!");
        else PublisherLink.Publisher.Analytics.Begin(config.toJson());
        initialized.Value = true;
    }

    public override void OnCreate()
    {
        // The first component stays the instance, so Receiver keeps naming the same object when
        // another one is added.
        instance.Value ??= this;
        Object.SurvivesLoads = true;
    }

    public void OstrixDravSDKCallBackResult(string text)
    {
        // The text is logged before it is read, so texts that are then ignored show up too. It is
        // masked because answers can hold tokens, such as the opsToken that OstrixDravUser reads.
        Log.Info($"[ostrix-games-sdk] {Secrets.Mask(text)}");
        if (Json.Object(text) is not { } result) return;
        if (!IsWhole(result["resulType"], out int type) || !IsWhole(result["code"], out int code)) return;
        var error = OstrixDravError.FromDictionary(result["error"]);

        OstrixDravPaymentDelegate.Callback(type, code, result);
        OstrixDravAccountDelegate.Callback(type, code, result);
        // The recorder's delegates take a plain text: the message if error is an object, otherwise
        // the text under error.
        OstrixDravReplay.ReplayDelegate.Callback(type, code, error?.message ?? result.Text("error"));
        Callback(type, code, result, error);
    }

    // A missing number counts as 0. If it is not a whole number the caller ignores the whole text.
    static bool IsWhole(JsonNode? value, out int number)
    {
        // ToString gives a JSON number and a quoted number the same text, so 6001 and "6001" both
        // pass, while 1.5 fails.
        number = 0;
        return value is null || int.TryParse(value.ToString(), NumberStyles.Integer, CultureInfo.InvariantCulture, out number);
    }

    static void Callback(int type, int code, JsonObject result, OstrixDravError? error)
    {
        var to = slots.Value;
        string name = result.Text("saveName"), value = result.Text("saveValue");
        switch (type)
        {
            case OstrixDravSDK_ResulType_ShareLink:
                to.ShareLink?.Invoke(code == 1, code == 1 ? result.Text("link") : null);
                break;
            case OstrixDravSDK_ResulType_iCloudGetValue:
                to.CloudValue?.Invoke(code, name, value);
                to.CloudValueWithError?.Invoke(code, name, value, error);
                to.CloudValueWithSource?.Invoke(code, name, value, error, result.Text("dataSource"));
                break;
            case OstrixDravSDK_ResulType_iCloudSaveValue:
                to.CloudSaved?.Invoke(code, name, error);
                break;
            case OstrixDravSDK_ResulType_Verify:
                to.ActivityVerify?.Invoke(OstrixDravActivationCodeData.Create(result));
                break;
            case OstrixDravSDK_ResulType_UserPrivateInfo:
                to.UserConsent?.Invoke(result.Flag("accept"), result.Whole("age"), result.Flag("isGdprChild"), result.Flag("isCoppaChild"));
                break;
        }
    }
}
