/*
 * Sends the requests about the clan's weekly missions and its tournament, and collects prizes that
 * are still owed from either. The public methods hand a callback, an action name and then pairs of
 * field name and value to Read, Do or Ask. These differ in what the callback gets: data that may
 * be null, a bool, or the whole response. Fetch is called by GetPlayerClanInfoList with the
 * unclaimed rewards of its answer, and passes them on to ServerClaims.
 */
namespace Trovano;

// What a clan does together: its missions of the week, and the tournament.
public sealed partial class ClanSystemNetController
{
    /// <summary>
    /// ClanClaims writes the action of a claim into the save and later compares it with
    /// ACTION_CLAIM_CLAN_MISSION_REWARD. If that text changed, a mission claim saved before would
    /// no longer match and would be sent as a tournament claim.
    /// </summary>
    public const string ACTION_GET_CLAN_MISSION_LIST = "getClanMissionList", ACTION_UPDATE_CLAN_MISSION_PROGRESS = "updateClanMissionProgress",
        ACTION_CLAIM_CLAN_MISSION_REWARD = "claimClanMissionReward", ACTION_TOURNAMENT_GET_INFO = "getTournamentInfo",
        ACTION_TOURNAMENT_GET_SCORE_LEADER_LEADERBOARD = "getTournamentScoreLeaderboard", ACTION_TOURNAMENT_ENROLL = "enrollInTournament",
        ACTION_TOURNAMENT_UPDATE_PROGRESS = "updateTournamentProgress", ACTION_TOURNAMENT_CLAIM_REWARDS = "claimTournamentRewards",
        ACRION_GET_TOURNAMENT_EVENT_DATA = "getTournamentEvent";

    public void GetClanMissionList(Action<ClanMissionData?>? callback) => Read(callback, ACTION_GET_CLAN_MISSION_LIST);
    public void UpdateClanMissionProgress(int missionId, int progress, Action<bool>? callback) =>
        Do(callback, ACTION_UPDATE_CLAN_MISSION_PROGRESS, "missionId", missionId, "progress", progress);
    /// <summary>
    /// The id is that of the week's event, not of a single mission. ClanClaims needs the whole
    /// response, because the code in it decides whether a claim is kept or dropped.
    /// </summary>
    public void ClaimClanMissionReward(int eventId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_CLAIM_CLAN_MISSION_REWARD, "eventId", eventId);

    static void Fetch(UnclaimedClanRewards won)
    {
        // One claim goes out per week, so an empty list sends nothing. Weeks pass null as the last
        // argument; tournaments pass a step that asks for the tournament data again.
        foreach (var week in won.missions)
            ServerClaims.Fetch(ACTION_CLAIM_CLAN_MISSION_REWARD, $"{week.id}", week.rewards, "ClanMission", "clanWeekOfMissions", null);
        // The clan's button no longer counts a prize that has arrived.
        foreach (var tournament in won.tournaments)
            ServerClaims.Fetch(ACTION_TOURNAMENT_CLAIM_REWARDS, $"{tournament.id}", tournament.rewards, "clantournamentreward", "clanTournament",
                static _ => PVPManager.Instance.RequrestTourNamentData());
    }

    public void GetTourNamentInfo(Action<TournamentInfoData?>? callback) => Read(callback, ACTION_TOURNAMENT_GET_INFO);
    public void GetTournamentScoreLeaderRank(Action<TournamentRankListData?>? callback) => Read(callback, ACTION_TOURNAMENT_GET_SCORE_LEADER_LEADERBOARD);
    public void TourNamentEnroll(int tournamentId, Action<ResponseDataBase>? callback) => Ask(callback, ACTION_TOURNAMENT_ENROLL, "tournamentId", tournamentId);
    public void ClaimTourNamentReward(int tournamentId, Action<ResponseDataBase>? callback) =>
        Ask(callback, ACTION_TOURNAMENT_CLAIM_REWARDS, "tournamentId", tournamentId);

    /// <summary>
    /// The arguments after the action are read as name, value, name, value, so a new field must be
    /// added as a pair.
    /// </summary>
    public void UpdateTourNamentProgress(int tournamentId, int progress, int lastSec,
        int startTimestamp, int endTimestamp, Action<ResponseDataBase>? callback) =>
        Ask(callback, ACTION_TOURNAMENT_UPDATE_PROGRESS, "tournamentId", tournamentId, "progress",
            progress, "lastSec", lastSec, "startTimestamp", startTimestamp, "endTimestamp", endTimestamp);

    /// <summary>Asks what the shop of the tournament sells.</summary>
    public void GetClanTournamentEventData(Action<LiveOpsResponseShopData?> callback) =>
        Read(callback, ACRION_GET_TOURNAMENT_EVENT_DATA, "channel", OstrixLocalization.channelCode);
}
