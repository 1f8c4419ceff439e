/*
 * Fetches the leaderboard and claims prizes for the player. Claims for ranks all end in
 * ClaimRanks, which picks the request by season and changes the player's data only after the
 * server reports success. Claims for a final place go through Ask, which only passes on the
 * outcome.
 */
namespace Trovano;

// The leaderboard, and prizes that are taken.
public sealed partial class PVPNetController
{
    /// <summary>The callback gets null outside a season, or if the server has no list.</summary>
    public void GetLeaderboardList(int seasonId, Action<PVPResponseGetLeaderboardList?> callback)
    {
        if (PVPManager.Instance.IsSeasonRunning())
            NetworkConnection.StartRequest<PVPResponseGetLeaderboardList>(CreateRequestKV(ACTION_GET_LEADERBOARD_LIST, "seasonId", seasonId),
                callback, (_, _) => callback(null));
        else callback(null);
    }

    public void ClaimedScoreReward(int seasonId, int needScore, Action<bool>? callback) => ClaimedScoreReward(callback, seasonId, [needScore]);

    /// <summary>The prize only counts as taken once the server has confirmed it.</summary>
    public void ClaimedScoreReward(Action<bool>? callback, int seasonId, List<int> needScores) =>
        ClaimRanks(seasonId, needScores, reply => callback?.Invoke(reply.IsSuccess));

    /// <param name="rank">The season and the points: "202612_250".</param>
    internal void ClaimRank(string rank, Action<ResponseDataBase> callback)
    {
        // The season comes first and the points last; without an underscore, one number would
        // serve as both.
        int[] parts = [.. rank.Split('_').Select(OstrixNumbersUtils.ToInt)];
        ClaimRanks(parts[0], [parts[^1]], callback);
    }

    static void ClaimRanks(int seasonId, List<int> needScores, Action<ResponseDataBase> callback)
    {
        // Decided before the request, so a season that changes while the reply is under way cannot
        // switch which list is updated.
        bool isOfNow = seasonId == PVPManager.Instance.seasonData.id;
        NetworkConnection.StartRequest(
            CreateRequestKV(isOfNow ? ACTION_CLAIM_SCORE_REWARD : ACTION_CLAIM_PREVIOUS_SEASON_SCORE_REWARD, "seasonId", seasonId, "needScore", needScores),
            reply =>
            {
                // The running season collects what was claimed, creating record and list if
                // missing; an earlier season instead drops the prizes from its unclaimed ones.
                if (reply.IsSuccess && isOfNow) ((User.curSeasonClaimedRewards ??= new() { seasonId = seasonId }).needScore ??= []).AddRange(needScores);
                else if (reply.IsSuccess) User.previousSeasonUnclaimedRewards?.scoreRewards?.RemoveAll(prize => needScores.Contains(prize.needScore));
                // Runs after the update, so the callback already sees the new lists, and also on a
                // failed reply.
                callback(reply);
            });
    }

    public void ClaimedFinalReward(int seasonId, int startRank, Action<bool>? callback) =>
        Ask(CreateRequestKV(ACTION_CLAIM_FINAL_REWARD, "seasonId", seasonId, "rewardStartRank", startRank), callback);
}
