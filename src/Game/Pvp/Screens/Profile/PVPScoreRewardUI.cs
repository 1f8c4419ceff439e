using static Engine.Anchor;

namespace Trovano;

/// <summary>A rank of the season, with the points that it needs and its prize.</summary>
public sealed class PVPScoreRewardUI : Component
{
    const float PrizeSize = 88, DegreesPerSecond = -20;

    /// <summary>The rays behind each prize that can be taken.</summary>
    readonly List<GameObject> lights = [];

    PVPScoreRewardData rewardData = null!;
    bool available, claimed;

    static PVPManager Races => PVPManager.Instance;

    public static GameObject Build(PVPScoreRewardData data, bool isSeasonRunning)
    {
        var prizes = Kit.Row("Prizes", 8, Right).At(Right, -20, 0, 250, 96);
        var row = Kit.Panel($"Rank{data.needScore}", Look.Card).AsRow(116).With(
            Kit.Icon("Rank", "crown", 88).Set<Image>(i => i.Sprite = PVPUIController.GetRankSprite(data.needScore)).At(Left, 16),
            Kit.Text("Name", PVPUIController.RankName(data.needScore), Theme.Head.At(27), Left).At(TopLeft, 120, -20, 250, 38).BestFit(),
            Kit.Text("Score", "", Theme.Small.At(22), Left).At(BottomLeft, 120, 20, 250, 32).BestFit(),
            Kit.Flag(Texts.Get("clanClaim"), Hue.Green).At(BottomLeft, 116, 12), prizes);
        var rung = row.Add<PVPScoreRewardUI>(r => r.rewardData = data);
        rung.Show(isSeasonRunning);
        return row.OnClick(rung, static r => r.OnClick());
    }

    /// <summary>A prize also counts as taken if the server says so, because the player may have taken it on another device.</summary>
    void Show(bool isSeasonRunning)
    {
        var user = Races.userData;
        bool isTaken = Races.data.IsRewardClaimed(Races.seasonData.id, rewardData.needScore)
            || user.curSeasonClaimedRewards?.needScore?.Contains(rewardData.needScore) == true;
        bool isReached = user.bestScore >= rewardData.needScore;
        (available, claimed) = (isReached && isSeasonRunning, isTaken);
        Object.Set<Panel>(p => p.Hue = isTaken || !isSeasonRunning ? Hue.Grey : isReached ? Hue.Gold : null);
        Object.Find("Score")!.Get<Text>()!.Value = isTaken ? Texts.Get("PvPRankAchieve") : Texts.Format("PvPPointNeeded", rewardData.needScore);
        bool waits = available && !claimed;
        (Object.Find("Score")!.On, Object.Find("Flag")!.On) = (!waits, waits);
        lights.Clear();
        Object.Find("Prizes")!.Refill(isTaken ? [Kit.Tick()] : PVPRewardUI.Parse(rewardData.rewards).Select(reward => Picture(reward, waits)));
    }

    GameObject Picture(RewardInfo reward, bool waits)
    {
        var picture = RewardPicture.WithAmount(reward, PrizeSize);
        if (!waits) return picture;
        var light = Kit.Panel("Light", Look.Rays, Hue.Pale).At(Centre, 0, 0, PrizeSize * 1.5f, PrizeSize * 1.5f);
        lights.Add(light);
        return Kit.Box("ToTake").Sized(PrizeSize, PrizeSize).With(light, picture.At(Centre));
    }

    public override void OnUpdate()
    {
        foreach (var light in lights) light.LocalEuler = light.LocalEuler with { Z = light.LocalEuler.Z + DegreesPerSecond * Time.Step };
    }

    public void OnClick()
    {
        if (claimed || !available) return;
        claimed = true;
        Races.TakeRank(rewardData, done =>
        {
            if (!done) UIToast.ShowToast(Texts.Get("PvPClaimedFailed"));
            if (Object.Alive) Show(Races.IsSeasonRunning());
        });
    }
}
