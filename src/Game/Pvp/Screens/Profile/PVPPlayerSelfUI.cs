using static Engine.Anchor;

namespace Trovano;

/// <summary>The player's own card: how others see him, and how many points he needs for his next rank.</summary>
public sealed class PVPPlayerSelfUI : PVPPlayerUI
{
    Text upgradeInfo = null!;
    Image rank = null!;

    static PVPManager Races => PVPManager.Instance;

    public static GameObject Build()
    {
        var face = Face("PlayerIcon", 96);
        var (name, points) = (Kit.Text("Name", "", Theme.Head.At(30).In(Colour.White), Left).At(TopLeft, 122, -16, 320, 40).BestFit(),
            Kit.Text("Upgrade", "", Theme.Body.At(22).In(Colour.Hex("ffe58a")), Left).At(BottomLeft, 122, 18, 320, 32).BestFit());
        var badge = Kit.Icon("Rank", "crown", 84).At(Right, -18);
        return Kit.Panel("PlayerInfo", Look.Glass, radius: 36).And<PressedSmaller>().And<ReadsInOrder>()
            .With(face.At(Left, 12), name, points, badge).And<PVPPlayerSelfUI>(c =>
            (c.playerIcon, c.playerName, c.upgradeInfo, c.rank) =
                (face.Find("Icon")!.Get<Image>()!, name.Get<Text>(), points.Get<Text>()!, badge.Get<Image>()!));
    }

    public override void OnCreate() => this.HearsWhenShown(PVPDataController.PVP_PLAYER_INFO_CHANGE, Show);
    public override void OnEnable() => Show();

    /// <summary>A player without a valid name has to choose one first.</summary>
    public override void OnStart()
    {
        if (!PVPChangeUsernameUI.Validate(Races.userData.playerName, langFix: true)) Races.ui.ShowChangeUsernameUI();
    }

    void Show()
    {
        var user = Races.userData;
        SetPlayerAvatar(user.avatar, nullable: true);
        SetPlayerName(user.playerName);
        bool runs = Races.IsSeasonRunning();
        rank.Object.On = upgradeInfo.Object.On = runs;
        if (!runs) return;
        int reached = Races.GetUserRankLevel(nextLevel: false), next = Races.GetUserRankLevel(nextLevel: true);
        upgradeInfo.Value = reached == next && reached > 0
            ? Texts.Format("PvPHighestRank", PVPUIController.RankName(reached))
            : Texts.Format("PvPPointRemain", next - user.currentScore);
        rank.Sprite = Races.GetPVPRankIcon(user.bestScore);
    }
}
