/*
 * Collects the options for ad mediation and turns them into JSON text.
 * OstrixDravQor.SetAdBuildConfig calls toJson as soon as it is given the object, so a field
 * changed later has no effect until the object is passed there again.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The settings with which ad mediation starts.</summary>
public sealed class OstrixAdBuildConfig
{
    /// <summary>
    /// Sent by name, not by number: toJson writes "NOT_SET" for NOT_SET, so renaming a member
    /// changes the JSON.
    /// </summary>
    public enum OstrixQorUMPState { DISABLE = 0, ENABLE = 1, NOT_SET = 2 }

    public bool EnableUserPrivacyDialog, EnableATTAuthorization;
    public OstrixQorUMPState EnableUserMessageingPlatform = OstrixQorUMPState.NOT_SET;
    public string UserAgreementUrl = "", PrivacyPolicyUrl = "";
    public OstrixQorUserPrivacyConfig? UserPrivacyConfig;
    public Dictionary<string, string> Extra = [];

    public string toJson()
    {
        var config = new JsonObject
        {
            ["enableUserPrivacyDialog"] = EnableUserPrivacyDialog,
            ["enableUserMessageingPlatform"] = EnableUserMessageingPlatform.ToString(),
        };
        // Options that are empty or null are left out of the JSON, while the three switches are
        // written whatever their value.
        if (UserAgreementUrl.Length > 0) config["userAgreementUrl"] = UserAgreementUrl;
        if (PrivacyPolicyUrl.Length > 0) config["privacyPolicyUrl"] = PrivacyPolicyUrl;
        if (UserPrivacyConfig is not null) config["userPrivacyConfig"] = UserPrivacyConfig.ToJson();
        config["enableATTAuthorization"] = EnableATTAuthorization;
        if (Extra.Count > 0) config["extra"] = new JsonObject(Extra.Select(e => KeyValuePair.Create(e.Key, (JsonNode?)e.Value)));
        return Json.Write(config);
    }
}
