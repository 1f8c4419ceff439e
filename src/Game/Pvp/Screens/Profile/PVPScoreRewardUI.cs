using static Engine.Anchor;

namespace Trovano;

/// <summary>A rung of the season's ladder: a rank, the points that it needs, and its prize.</summary>
public sealed class PVPScoreRewardUI : Component
{
    PVPScoreRewardData rewardData = null!;
    bool available, claimed;

    static PVPManager Races => PVPManager.Instance;

    public static GameObject Build(PVPScoreRewardData data, bool isSeasonRunning)
    {
        var prizes = Kit.Row("Prizes", 8, Right).At(Right, -20, 0, 250, 96);
        var row = Kit.Panel($"Rank{data.needScore}", Look.Card).Sized(0, 116).With(
            Kit.Icon("Rank", "crown", 88).Set<Image>(i => i.Sprite = PVPUIController.GetRankSprite(data.needScore)).At(Left, 16),
            Kit.Text("Name", PVPUIController.RankName(data.needScore), Theme.Head.At(27), Left).At(TopLeft, 120, -20, 250, 38).BestFit(),
            Kit.Text("Score", "", Theme.Small.At(22), Left).At(BottomLeft, 120, 20, 250, 32).BestFit(), prizes);
        var rung = row.Add<PVPScoreRewardUI>(r => r.rewardData = data);
        rung.Show(isSeasonRunning);
        return row.OnClick(rung, static r => r.OnClick());
    }

    /// <summary>A prize that the server knows as taken is taken, also on another computer.</summary>
    void Show(bool isSeasonRunning)
    {
        var user = Races.userData;
        bool isTaken = Races.data.IsRewardClaimed(Races.seasonData.id, rewardData.needScore) || user.curSeasonClaimedRewards?.needScore?.Contains(rewardData.needScore) == true;
        bool isReached = user.bestScore >= rewardData.needScore;
        (available, claimed) = (isReached && isSeasonRunning, isTaken);
        Object.Set<Panel>(p => p.Hue = isTaken || !isSeasonRunning ? Hue.Grey : isReached ? Hue.Gold : null);
        Object.Find("Score")!.Get<Text>()!.Value = isTaken ? Texts.Get("PvPRankAchieve") : Texts.Format("PvPPointNeeded", rewardData.needScore);
        Object.Find("Prizes")!.Refill(isTaken ? [Kit.Tick()] : PVPRewardUI.Parse(rewardData.rewards).Select(static reward => RewardPicture.WithAmount(reward, 88)));
    }

    public void OnClick()
    {
        if (claimed || !available) return;
        claimed = true;
        int season = Races.seasonData.id;
        Races.net.ClaimedScoreReward(season, rewardData.needScore, done =>
        {
            if (done) Races.PayRank(season, rewardData);
            else UIToast.ShowToast(Texts.Get("PvPClaimedFailed"));
            if (Object.Alive) Show(Races.IsSeasonRunning());
        });
    }
}
