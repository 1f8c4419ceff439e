/*
 * Holds the settings that OstrixDravSDK.InitWithConfig writes out with toJson and hands to the
 * publisher's analytics.
 */
using System.Text.Json.Nodes;

namespace Trovano;

public sealed class OstrixDravInitConfig
{
    public enum GameType { OFFLINE = 0, ONLINE = 1 }

    public string appKey = "";
    public string regionCode = "";
    public string appsflyerCustomUserId = "";
    public GameType gameType = GameType.OFFLINE;

    /// <summary>
    /// The gameType is sent as its number, and the key appsflyerCustomUserID ends in a capital D,
    /// unlike the field.
    /// </summary>
    public string toJson() => Json.Write(new JsonObject
    {
        ["appKey"] = appKey,
        ["regionCode"] = regionCode,
        ["gameType"] = (int)gameType,
        ["appsflyerCustomUserID"] = appsflyerCustomUserId,
    });
}
