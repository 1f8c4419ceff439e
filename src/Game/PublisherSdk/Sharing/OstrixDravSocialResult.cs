/*
 * Turns the JSON answers of social networks into typed results. Each Create fills the fields of
 * its own kind and then calls the shared Read, which takes type, status and error from the same
 * object. Numbers are cast to enums unchecked, so an unknown one gives a value without a name.
 */
using System.Text.Json.Nodes;

namespace Trovano;

/// <summary>How a request to a social network ended.</summary>
public class OstrixDravSocialBaseResult
{
    /// <summary>
    /// Cast from the number in the answer, so the order counts: 0 is Failed, 1 Success and 2
    /// Cancel.
    /// </summary>
    public enum SocialStatus { Failed, Success, Cancel }

    public const int InvalidConfig = 1000, AppNotInstalled = 1001, Internal = 1002, ThirdParty = 1003;

    public OstrixDravSocialType Type;
    public SocialStatus Status;
    public OstrixDravError? Error;

    protected void Read(JsonObject data)
    {
        (Type, Status) = ((OstrixDravSocialType)data.Whole("type"), (SocialStatus)data.Whole("status"));
        Error = OstrixDravError.FromDictionary(data["error"]);
    }
}

/// <summary>The player's account on a network.</summary>
public sealed class OstrixDravSocialAuthorizeResult : OstrixDravSocialBaseResult
{
    public string UserID = "", AccessToken = "", RefreshToken = "";
    /// <summary>
    /// Parsed from the text in expires_in; 0 if that is not a whole number.
    /// </summary>
    public long ExpiresTime;

    /// <summary>True if the account follows the game's own account.</summary>
    public bool Follow;

    public static OstrixDravSocialAuthorizeResult Create(JsonObject data)
    {
        // If user_info is missing or no object, an empty one is read instead, so that status and
        // error still reach the handler.
        var user = data["user_info"] as JsonObject ?? [];
        var result = new OstrixDravSocialAuthorizeResult
        {
            UserID = user.Text("user_id"), AccessToken = user.Text("access_token"), RefreshToken = user.Text("refresh_token"),
            ExpiresTime = long.TryParse(user.Text("expires_in"), out long expires) ? expires : 0, Follow = user.Flag("follow"),
        };
        result.Read(data);
        return result;
    }
}

public sealed class OstrixDravSocialShareReslut : OstrixDravSocialBaseResult
{
    /// <summary>
    /// Networks are bits that can be combined: 6 is 2 + 4, WeChat moments and contacts.
    /// </summary>
    public OstrixDravShareType ShareType;

    public static OstrixDravSocialShareReslut Create(JsonObject data)
    {
        var result = new OstrixDravSocialShareReslut { ShareType = (OstrixDravShareType)data.Whole("shareType") };
        result.Read(data);
        return result;
    }
}
