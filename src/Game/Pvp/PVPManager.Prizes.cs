namespace Trovano;

// Prizes of seasons. A prize is marked as taken and given in the same frame, and only then shown.
public sealed partial class PVPManager
{
    /// <summary>How many ranks of this season have a prize that the player can take.</summary>
    public int PrizesToTake
    {
        get
        {
            int count = 0;
            if (!IsSeasonRunning()) return count;
            foreach (var rank in seasonData.scoreRewards!)
                if (rank.needScore <= userData.bestScore && !data.IsRewardClaimed(seasonData.id, rank.needScore)
                    && userData.curSeasonClaimedRewards?.needScore?.Contains(rank.needScore) != true)
                    count++;
            return count;
        }
    }

    /// <summary>Whether the last season still owes something. The lobby pays it as soon as it opens.</summary>
    public bool IsOwedForLastSeason
    {
        get
        {
            if (userData.previousSeasonUnclaimedRewards is not { seasonId: > 0 } owed) return false;
            if (HasWon(owed.finalRewards) && data.ReceivedFinalRewards != owed.seasonId) return true;
            if (owed.scoreRewards is not { } ranks) return false;
            foreach (var rank in ranks)
                if (!data.IsRewardClaimed(owed.seasonId, rank.needScore)) return true;
            return false;
        }
    }

    static bool HasWon(PVPFinalRewardData? place) =>
        place is { startRank: > 0 } && place.startRank <= place.userFinalRank && place.userFinalRank <= place.endRank;

    /// <summary>Gives the prize of a rank of this season.</summary>
    /// <param name="then">Called with true if the prize is the player's now.</param>
    internal void TakeRank(PVPScoreRewardData prize, Action<bool> then)
    {
        var rewards = PVPRewardUI.Parse(prize.rewards);
        ServerClaims.Take(PVPNetController.ACTION_CLAIM_SCORE_REWARD,
            PVPDataController.NameOfRank(seasonData.id, prize.needScore), prize.rewards, "PVPScore", reply =>
            {
                if (reply.IsSuccess) ui.ShowRewardUI()?.ShowScoreReward(prize, rewards);
                then(reply.IsSuccess);
            });
    }

    /// <summary>Gives what the last season still owed, once. The server is told again until it has confirmed.</summary>
    internal Steps PayPreviousSeason()
    {
        if (userData.previousSeasonUnclaimedRewards is not { seasonId: > 0 } owed) yield break;
        if (owed.finalRewards is { } place && HasWon(place))
        {
            if (data.ReceivedFinalRewards != owed.seasonId)
            {
                var won = PVPRewardUI.Parse(place.rewards);
                data.NoteFinalReward(owed.seasonId);
                RewardManager.Instance.HandleRewards("PVPFinal", won, useRewardUI: false, showAni: false, null);
                ui.ShowRewardUI()?.ShowFinalReward(place, won);
                while (ui.IsRewardShown) yield return NextFrame;
            }
            net.ClaimedFinalReward(owed.seasonId, place.startRank, done =>
            {
                if (done) owed.finalRewards = null;
            });
        }
        if (owed.scoreRewards is not { Count: > 0 } ranks) yield break;
        List<int> points = [.. ranks.Select(static rank => rank.needScore)];
        var rewards = ranks.Where(rank => !data.IsRewardClaimed(owed.seasonId, rank.needScore))
            .SelectMany(static rank => PVPRewardUI.Parse(rank.rewards)).ToList();
        foreach (int need in points) data.ClaimReward(owed.seasonId, need);
        if (rewards.Count > 0) RewardManager.Instance.HandleRewards("PVPPrevious", rewards, useRewardUI: true, showAni: false, null);
        Cloud.Provider.Storage.Save();
        net.ClaimedScoreReward(null, owed.seasonId, points);
    }
}
