/*
 * Carries the player's data in both directions: getEntityToJson builds the object from the JSON of
 * the account service, and toJson writes it for OstrixDravAccount.SubmitUser. The two do not cover
 * the same fields or keys, so a change to one cannot simply be copied to the other.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>The player as the account service knows him.</summary>
public sealed class OstrixDravUser
{
    /// <summary>
    /// Sent as its number, for example 1 for levelUp, to say on which occasion the data is
    /// submitted. A new object starts as enterServer.
    /// </summary>
    public enum SubmitType { enterServer = 0, levelUp = 1, createRole = 2, exitServer = 3 }

    public string playerId = "", userId = "", yid = "", token = "", nickName = "", from = "";
    public int level, age, gender;
    public bool isNewUser;
    public string gameServerId = "", thirdpartyUid = "", thirdpartyToken = "";
    public int thirdpartyChannel, partyid, partyroleid, power;
    public string partyname = "", partyrolename = "";
    public SubmitType type;
    public long roleCTime;

    /// <summary>
    /// The token is read from the key opsToken, though toJson writes it as token. The party fields,
    /// power, type and roleCTime are not read, so they keep their defaults until the game sets
    /// them.
    /// </summary>
    public static OstrixDravUser getEntityToJson(JsonObject data) => new()
    {
        playerId = data.Text("playerId"),
        userId = data.Text("userId"),
        yid = data.Text("yid"),
        token = data.Text("opsToken"),
        nickName = data.Text("nickName"),
        isNewUser = data.Flag("isNewUser"),
        level = data.Whole("level"),
        age = data.Whole("age"),
        gender = data.Whole("gender"),
        gameServerId = data.Text("gameServerId"),
        from = data.Text("from"),
        thirdpartyUid = data.Text("thirdpartyUid"),
        thirdpartyToken = data.Text("thirdpartyToken"),
        thirdpartyChannel = data.Whole("thirdpartyChannel"),
    };

    /// <summary>
    /// All fields are written, including empty texts and zeros. The result holds token and
    /// thirdpartyToken in plain text, so pass it through Secrets.Mask before logging it.
    /// </summary>
    public string toJson() => Json.Write(new JsonObject
    {
        ["playerId"] = playerId,
        ["userId"] = userId,
        ["yid"] = yid,
        ["token"] = token,
        ["from"] = from,
        ["isNewUser"] = isNewUser,
        ["nickName"] = nickName,
        ["level"] = level,
        ["age"] = age,
        ["gender"] = gender,
        ["gameServerId"] = gameServerId,
        ["thirdpartyUid"] = thirdpartyUid,
        ["thirdpartyToken"] = thirdpartyToken,
        ["thirdpartyChannel"] = thirdpartyChannel,
        ["partyid"] = partyid,
        ["partyname"] = partyname,
        ["partyroleid"] = partyroleid,
        ["partyrolename"] = partyrolename,
        ["power"] = power,
        ["type"] = (int)type,
        ["roleCTime"] = roleCTime,
    });
}
