using static Engine.Anchor;

namespace Trovano;

/// <summary>The player's season: his card, all ranks with their prizes, and the way to the leaderboard.</summary>
public sealed class PVPPlayerInfoUI : WindowScreen
{
    static readonly Purse[] purses = [Purse.Coins];

    Text pointCurrent = null!, seasonCD = null!;
    GameObject rewardsContainer = null!, btnLeaderboard = null!, btnDeleteAccount = null!;

    static PVPManager Races => PVPManager.Instance;
    static PVPUIController Ui => Races.ui;

    [Template("Ostrix/Prefabs/UI/PVP/PVPPlayerInfoUI")]
    static GameObject Build() => Book<PVPPlayerInfoUI>("PvPProfile", Hue.Blue, purses, static ui =>
    [
        Pages.Spread(0, left: [0, 2],
            Kit.Box("Own").AsRow(172).With(
                PVPPlayerSelfUI.Build().Wide(Top, 0, 116, 28, 28).OnClick(ui, static _ => Ui.ShowChangeAvatarUI()),
                Kit.RoundButton("Name", Hue.Pale, "edit", 60).At(TopRight, -132, -28).OnClick(ui, static _ => Ui.ShowChangeUsernameUI()),
                Kit.Text("Points", "", Theme.Head.At(27), Left).At(TopLeft, 40, -126, 320, 36).Is(out ui.pointCurrent),
                Kit.Text("Season", "", Theme.Small.At(22), Right).At(TopRight, -40, -126, 300, 36).Is(out ui.seasonCD)),
            Kit.Box("Ladder").Sized(0, 654).With(Kit.Column("Rewards", 12).Fill(28, 0, 28, 0).Is(out ui.rewardsContainer)),
            Kit.Box("Account").Sized(0, 74).With(
                Kit.Button("Copy", Hue.Pale, "", style: Theme.Label.At(24)).Term("PvPCopyId").At(BottomLeft, 30, 0, 300, 60).OnClick(CopyId),
                Kit.Button("Delete", Hue.Pale, "", style: Theme.Label.At(24)).Term("PvPDelete").Leaves().At(BottomRight, -30, 0, 300, 60)
                    .OnClick(ui, static _ => Ui.ShowDeleteAccount()).Is(out ui.btnDeleteAccount)))
            .Fill(0, 70, 0, 140).Set<Spread>(static s => s.Page = Pages.Width),
    ], static ui => Pages.Footer(Kit.Button("Leaderboard", Hue.Blue, "", "rank", style: Theme.Big.At(36)).Term("PvPLeaderboard")
        .OnClick(ui, static _ => Ui.ShowLeaderboardUI()).Is(out ui.btnLeaderboard), width: 420), isWide: true);

    public override void OnEnable()
    {
        RefreshView();
        Run(CountDown());
    }

    public void RefreshView()
    {
        bool runs = Races.IsSeasonRunning();
        pointCurrent.Value = Texts.Format("PvPPointCurrent", runs ? Races.userData.currentScore : 0);
        if (runs && Races.GetUserRankLevel(nextLevel: false) is > 0 and var rank) pointCurrent.Value += " · " + PVPUIController.RankName(rank);
        rewardsContainer.Refill(Races.seasonData.scoreRewards!.AsEnumerable().Reverse().Select(prize => PVPScoreRewardUI.Build(prize, runs)));
        btnDeleteAccount.On = GM.Instance.gameState == GameState.Zoo;
        btnLeaderboard.Set<Button>(button => button.Interactable = runs);
    }

    Steps CountDown()
    {
        while (true)
        {
            int toStart = EventTimer.SecondsUntil(Races.seasonData.startTimestamp), toEnd = EventTimer.SecondsUntil(Races.seasonData.endTimestamp);
            seasonCD.Value = toStart > 0 ? Texts.Format("PvPSeasonCDStart", OstrixGameUtils.GetDHM(toStart, 2))
                : toEnd > 0 ? Texts.Format("PvPSeasonCDEnd", OstrixGameUtils.GetDHM(toEnd, 2)) : Texts.Get("PvPSeasonEnd");
            if (toStart <= 0 && toEnd <= 0)
            {
                RefreshView();
                yield break;
            }
            yield return RealSeconds(1);
        }
    }

    internal static void CopyId()
    {
        Application.Clipboard = Races.userData.gameUserId;
        PVPManager.Tell("friend_msg_copyid");
    }
}
