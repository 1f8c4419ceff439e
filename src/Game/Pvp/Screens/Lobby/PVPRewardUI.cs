/*
 * Shows prizes on a stage: the winner's film above, and a drawer with title, prizes and a button
 * below. The caller opens the window and then calls ShowScoreReward or ShowFinalReward, which
 * choose between the rank picture and the trophy and pass the rest to Show. Nothing is handed out
 * here; the list only decides what is drawn.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>Shows a prize of the season, for a rank or for a place on the leaderboard. The player has it before this opens.</summary>
public sealed class PVPRewardUI : WindowScreen
{
    /// <summary>
    /// The film starts 30 below the drawer's edge, at 430, and each prize is a square of 172 with a
    /// picture of 150 in it.
    /// </summary>
    const float Foot = 460, Prize = 172;

    Text title = null!, place = null!;
    Image rankImg = null!;
    Film film = null!;
    GameObject rewardContent = null!, leaderboard = null!;

    [Template("Ostrix/Prefabs/UI/PVP/PVPRewardUI")]
    static GameObject Build() => Stage<PVPRewardUI>(Hue.Violet, [], 800, static ui =>
    [
        Kit.Box("Confetti").Fill().And<Confetti>(static c => c.Pieces = 60),
        Film.Of("Winner", 600, setup: static f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, 208)).At(Bottom, 0, Foot - 30).Is(out ui.film),
        Kit.Icon("Rank", "crown", 210).At(BottomLeft, 20, 970).Is(out ui.rankImg),
        Kit.Icon("Leaderboard", "trophy", 240).At(BottomLeft, 20, 960)
            .With(Kit.Text("Place", "", Theme.Hero.At(84)).At(Centre, 0, 28, 112, 92).BestFit().Is(out ui.place)).Is(out ui.leaderboard),
    ], static ui => Pages.Drawer(Foot,
        Kit.Text("Title", "", Theme.Head.At(44)).Wide(Top, -34, 60, 26, 26).BestFit().Is(out ui.title),
        Kit.Row("Rewards", 18, Centre).Wide(Top, -112, Prize, 26, 26).Is(out ui.rewardContent),
        Pages.Footer(Kit.Button("Take", Hue.Green, "", style: Theme.Big).Term("ok").OnClick(ui, static s => s.Close()))));

    /// <summary>
    /// Each piece between commas goes through FirstLacked, and pieces that yield null are dropped.
    /// Three pieces with one null give a list of two, so positions in the list need not match those
    /// in the text.
    /// </summary>
    public static List<RewardInfo> Parse(string rewards) => [.. rewards.Split(',').Select(RewardInfo.FirstLacked).OfType<RewardInfo>()];

    public void ShowScoreReward(PVPScoreRewardData data, List<RewardInfo> given)
    {
        (leaderboard.On, rankImg.Object.On) = (false, true);
        // Picture and name both come from the points this prize needed, not from the player's
        // present points, so they fit the prize even if he has more by now.
        rankImg.Sprite = PVPUIController.GetRankSprite(data.needScore);
        Show(PVPUIController.RankName(data.needScore), given);
    }

    public void ShowFinalReward(PVPFinalRewardData data, List<RewardInfo> given)
    {
        (leaderboard.On, rankImg.Object.On) = (true, false);
        place.Value = $"{data.userFinalRank:N0}";
        Show(Texts.Get("PvPTopAchieve"), given);
    }

    void Show(string words, List<RewardInfo> given)
    {
        title.Value = words;
        rewardContent.Refill(given.Select(static reward =>
            Kit.Panel("Prize", Look.Picture, Hue.Gold).Sized(Prize, Prize).With(RewardPicture.WithAmount(reward, Prize - 22).At(Centre))));
        film.Show(() => RaceCast.Winner(given));
    }
}
