/*
 * Shows the prizes of a tournament and lets the player claim his. Build lays out empty rows,
 * OnCreate finds them again by name, and Show fills them and picks the button that fits the
 * player's place. The claim goes to the server with the data of the last Show; on success the
 * window closes and the tournament page is loaded anew.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with the prizes of the first three places. The player also takes his own prize here.</summary>
public sealed class ClanTournamentRewardUI : WindowScreen
{
    /// <summary>
    /// Three rows cover four places, because the last row stands for the third and the fourth.
    /// </summary>
    const int Shown = 3;
    const float RowHeight = 158;

    readonly GameObject[] parents = new GameObject[Shown];
    GameObject getRewardBtn = null!, sureBtn = null!;
    Text rankText = null!;

    TournamentRewardInfoData infoData = new();

    [Template("Ostrix/Prefabs/UI/Clan/ClanTournamentRewardUI")]
    static GameObject Build() => Panel<ClanTournamentRewardUI>("clanPrizes", Hue.Gold, 640, 830, static ui =>
    [
        Kit.Column("Places", 12).Fill(28, 70, 28, 214).With([.. Enumerable.Range(1, Shown).Select(static place => Place(place))]),
        Kit.Text("Rank", "", Theme.Head.At(26), wraps: true).BestFit().Wide(Bottom, 158, 50, 30, 30).Is(out ui.rankText),
        Kit.Button("Take", Hue.Green, "", "gift", style: Theme.Big.At(34)).Main().At(Bottom, 0, 42, 340, 100)
            .OnClick(ui, static ui => ui.GetRewardBtnOnClick()).Is(out ui.getRewardBtn),
        Kit.Button("Ok", Hue.Green, "").Term("ok").At(Bottom, 0, 42, 260, 96).OnClick(ui, static ui => ui.Close()).Is(out ui.sureBtn),
    ]);

    static GameObject Place(int place)
    {
        var medal = place switch { 1 => Hue.Gold, 2 => Hue.Grey, _ => Hue.Orange };
        return Kit.Panel($"Place{place}", Look.Card, radius: 24).AsRow(RowHeight).With(
            Kit.Panel("Medal", Look.Disc, medal).At(Left, 20, 0, 84, 84)
                .With(Kit.Text("Text", place < Shown ? $"{place}" : "3-4", Theme.Number.At(place < Shown ? 42 : 30).On(medal)).Fill()),
            Kit.Row("Prizes", 16).Fill(124, 12, 12, 12));
    }

    public override void OnCreate()
    {
        // The path repeats the names given in Build and Place, so renaming a part there must be
        // matched here.
        for (int i = 0; i < Shown; i++) parents[i] = Object.Find($"Panel/Places/Place{i + 1}")!;
    }

    public void Show(int secToEnd, TournamentRewardInfoData data)
    {
        infoData = data;
        for (int i = 0; i < Shown; i++)
        {
            // Each place's prizes come as one text with commas between them, and places count from
            // 1 while rows count from 0.
            parents[i].Find("Prizes")!
                .Refill(RewardManager.Instance.GetRewards(data.totalList.Of(i + 1).Split(',')).Select(static prize => Prize.Build(prize, 124)));
            // The player's own row turns blue. Place 4 is lowered to 3 and so marks the third row;
            // place 0 matches no row.
            parents[i].Set<Panel>(p => p.Hue = Math.Min(data.Place, Shown) == i + 1 ? Hue.Blue : null);
        }
        // A claimed prize keeps its button visible but locked, with a label that says so. Without
        // a place there is only the button that closes the window.
        bool claimed = data.claimStatus == TournamentRewardInfoData.Claimed;
        (getRewardBtn.On, sureBtn.On) = (data.Place > 0, data.Place == 0);
        getRewardBtn.Get<Button>()!.Interactable = !claimed;
        getRewardBtn.Label.Value = Texts.Get(claimed ? "clan_mission_rewardgot" : "clan_tournament_getreward");
        rankText.Value = data.Place > 0 ? Texts.Format("clanYouCame", data.Place) : Texts.Get("clan_tournament_noleaderboard");
    }

    void GetRewardBtnOnClick()
    {
        ServerClaims.Take(ClanSystemNetController.ACTION_TOURNAMENT_CLAIM_REWARDS, $"{infoData.tournamentId}",
            infoData.totalList.Of(infoData.Place), "clantournamentreward", reply =>
            {
                if (!reply.IsSuccess)
                {
                    PVPManager.Tell("clan_mission_rewardgot");
                    return;
                }
                infoData.claimStatus = TournamentRewardInfoData.Claimed;
                // The reply may come after the window is gone, so only the closing depends on it;
                // the page is refreshed and the event reported either way.
                if (this.Alive) Close();
                PVPManager.Instance.ui.clanPanelUI?.ShowTournamentPanelUI();
                Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_TOURNAMENT, ClanAnalyConstants.EVENT_VALUE_T_Reward));
            });
    }
}
