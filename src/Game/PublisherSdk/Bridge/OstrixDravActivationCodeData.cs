/*
 * Turns the SDK's answer to a gift code into an object for the ActivityVerifyDelegate.
 * OstrixDravSDK calls Create for failed codes too, so check the code before giving out rewards.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The answer to a gift code.</summary>
public sealed class OstrixDravActivationCodeData
{
    public OstrixDravConstants.ActivityEvent code;
    public Dictionary<string, string> rewards = [];
    public string rewardDes = "", errorMsg = "";
    public int errorCode;

    public static OstrixDravActivationCodeData Create(JsonObject result)
    {
        var data = new OstrixDravActivationCodeData
        {
            code = (OstrixDravConstants.ActivityEvent)result.Whole("code"),
            rewardDes = result.Text("rewardDes"),
            errorMsg = result.Text("errorMsg"),
            errorCode = result.Whole("errorCode"),
        };
        // A missing reward leaves the dictionary empty. Counts stay texts: {"gold": 5} gives "5"
        // under gold, and a null count gives "".
        foreach (var (goods, count) in result["reward"] as JsonObject ?? []) data.rewards[goods] = count?.ToString() ?? "";
        return data;
    }
}
