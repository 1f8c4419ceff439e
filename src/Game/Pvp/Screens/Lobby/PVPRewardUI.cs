using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows a prize of the season, for a rank or for a place on the leaderboard. The player has it before this opens.</summary>
public sealed class PVPRewardUI : WindowScreen
{
    Text title = null!, place = null!;
    Image rankImg = null!;
    GameObject rewardContent = null!, leaderboard = null!;

    [Template("Ostrix/Prefabs/UI/PVP/PVPRewardUI")]
    static GameObject Build() => Stage<PVPRewardUI>(Hue.Violet, [], 760, static ui =>
    [
        Kit.Box("Confetti").Fill().And<Confetti>(static c => c.Pieces = 60),
        Kit.Icon("Rank", "crown", 260).At(Bottom, 0, 700).Is(out ui.rankImg),
        Kit.Panel("Leaderboard", Look.Disc, Hue.Gold).At(Bottom, 0, 720, 220, 220)
            .With(Kit.Text("Place", "", Theme.Hero.At(96)).Fill(16, 16, 16, 16).BestFit().Is(out ui.place)).Is(out ui.leaderboard),
        Kit.Text("Title", "", Theme.Hero.At(58)).At(Bottom, 0, 600, 680, 80).BestFit().Is(out ui.title),
        Kit.Row("Rewards", 18, Centre).At(Bottom, 0, 400, 660, 170).Is(out ui.rewardContent),
        Pages.Footer(Kit.Button("Take", Hue.Green, "", style: Theme.Big).Term("ok").OnClick(ui, static s => s.Close())),
    ]);

    public static List<RewardInfo> Parse(string rewards) => [.. rewards.Split(',').Select(RewardInfo.FirstLacked).OfType<RewardInfo>()];

    public void ShowScoreReward(PVPScoreRewardData data, List<RewardInfo> given)
    {
        (leaderboard.On, rankImg.Object.On) = (false, true);
        rankImg.Sprite = PVPUIController.GetRankSprite(data.needScore);
        Show(PVPUIController.RankName(data.needScore), given);
    }

    public void ShowFinalReward(PVPFinalRewardData data, List<RewardInfo> given)
    {
        (leaderboard.On, rankImg.Object.On) = (true, false);
        place.Value = $"{data.userFinalRank}";
        Show(Texts.Get("PvPTopAchieve"), given);
    }

    void Show(string words, List<RewardInfo> given)
    {
        title.Value = words;
        rewardContent.Refill(given.Select(static reward => RewardPicture.WithAmount(reward, 150)));
    }
}
