namespace Trovano;

/// <summary>Talks to the game's server about races and the player's account.</summary>
public sealed partial class PVPNetController : Component
{
    public const string ACTION_GET_SEASON_CONFIG = "getSeasonConfig", ACTION_LOGIN = "login", ACTION_UPDATE_PROFILE = "updateProfile",
        ACTION_DELETE_ACCOUNT = "deleteAccount", ACTION_GET_RACE_RIVALS = "getRaceRivals", ACTION_GET_UPLOAD_URL = "getUploadUrl",
        ACTION_UPLOAD_RACE_RESULT = "uploadRaceResult", ACTION_GET_LEADERBOARD_LIST = "getLeaderboardList", ACTION_CLAIM_SCORE_REWARD = "claimScoreReward",
        ACTION_CLAIM_PREVIOUS_SEASON_SCORE_REWARD = "claimPreviousSeasonScoreRewards", ACTION_CLAIM_FINAL_REWARD = "claimFinalReward";

    /// <summary>In seconds: the longest that a player waits for his rivals.</summary>
    public float matchingTimeout = 60;

    static PVPUserData User => PVPManager.Instance.userData;

    /// <summary>A request in the player's name. Clans and friends send theirs the same way.</summary>
    public static RequestDataBase CreateRequest(string action, object? data) => InOurName(RequestDataBase.Create(action, data));

    public static RequestDataBase CreateRequestKV(string action, params object?[] keyValues) => InOurName(RequestDataBase.CreateKV(action, keyValues)!);

    static RequestDataBase InOurName(RequestDataBase request)
    {
        NetworkConnection.DEBUG_MODE = PVPManager.DebugServer;
        request.gameUserId = User.gameUserId;
        return request;
    }

    public void GetSeasonConfig(Action<PVPSeasonData>? callback) =>
        NetworkConnection.StartRequest(CreateRequest(ACTION_GET_SEASON_CONFIG, null), callback, null);

    /// <summary>If the server does not know the player, the callback is never called, and he stays logged out until a later try.</summary>
    public void Login(string tokenID, Action<bool>? callback)
    {
        if (tokenID == "") return;
        var request = CreateRequestKV(ACTION_LOGIN, "channel", OstrixLocalization.channelCode, "tokenId", tokenID);
        NetworkConnection.StartRequest<PVPResponseLogin>(request, reply =>
        {
            var user = reply.ToUser();
            // After a login in the middle of the game, the player is still in the same clan.
            if (user.gameUserId == User.gameUserId)
                (user.ClanId, user.ClanName, user.ClanAvatar, user.ClanMemberNum) = (User.ClanId, User.ClanName, User.ClanAvatar, User.ClanMemberNum);
            PVPManager.Instance.userData = user;
            OstrixEventManager.Instance.PostNotify(PVPDataController.PVP_PLAYER_INFO_CHANGE);
            callback?.Invoke(true);
        }, null);
    }

    /// <param name="name">The name with its language in front: "[de]Krümel".</param>
    public void UpdatePlayerName(string name, Action<bool>? callback) => UpdateProfile(done =>
    {
        if (done) User.playerName = name;
        callback?.Invoke(done);
    }, "name", name, "nickname", OstrixGameUtils.GetPlayerName(name), "avatar", User.avatar);

    public void UpdateAvatar(string avatarId, Action<bool>? callback) => UpdateProfile(done =>
    {
        if (done) User.avatar = avatarId;
        callback?.Invoke(done);
    }, "avatar", avatarId);

    public void UpdateProfile(Action<bool>? callback, params object?[] keyValues) => Ask(CreateRequestKV(ACTION_UPDATE_PROFILE, keyValues), callback);

    public void DeleteAccount(Action<bool>? callback) => Ask(CreateRequest(ACTION_DELETE_ACCOUNT, null), callback);

    static void Ask(RequestDataBase request, Action<bool>? callback) => NetworkConnection.StartRequest(request, reply => callback?.Invoke(reply.IsSuccess));
}
