/*
 * Shows one reply of the server as a leaderboard. Show keeps the reply, refills the list and then
 * the strip below it, and both use ClanTournamentRankItem, so the rows look alike. AllTime is
 * passed as the type, which gives a trophy and scores without a unit.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with the leaderboard of all clans, by their points of the last ten weeks. The player's own clan is shown below it.</summary>
public sealed class ClanTournamentRankUI : WindowScreen
{
    GameObject itemParent = null!, selfItem = null!;

    public TournamentRankListData? listData { get; private set; }

    [Template("Ostrix/Prefabs/UI/Clan/ClanTournamentRankUI")]
    static GameObject Build() => Panel<ClanTournamentRankUI>("clanBestClans", Hue.Gold, 660, 1060, static ui =>
    [
        Kit.Text("Note", "", Theme.Small).Term("clanBestClansNote").BestFit().Wide(Top, -58, 30, 40, 40),
        Kit.List("Rows", 6, Pages.NarrowestRow).Fill(24, 96, 24, 122).Is(out ui.itemParent),
        Kit.Box("Self").Wide(Bottom, 30, 78, 24, 24).Is(out ui.selfItem),
    ], isWide: true);

    public void Show(TournamentRankListData data)
    {
        listData = data;
        var user = PVPManager.Instance.userData;
        itemParent.Rows.Refill(data.list.Select(static clan => ClanTournamentRankItem.Build(clan, ClanTournamentRankItem.AllTime, null)));
        // A clan id below 1 means no clan and leaves the strip empty. The reply supplies only rank
        // and score here; name and emblem come from the player's own data.
        selfItem.Refill(user.ClanId < 1 ? [] :
        [
            ClanTournamentRankItem.Build(new() { rank = data.selfRank, score = data.selfScore, clanAvatar = user.ClanAvatar, clanName = user.ClanName },
                ClanTournamentRankItem.AllTime, Hue.Blue).Fill(),
        ]);
    }
}
