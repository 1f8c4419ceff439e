/*
 * Builds the views for players with and without a clan side by side, both hidden, and lets the
 * server's answer decide which one appears. Show brings the screen to the front and calls
 * RefreshMainPageClanInfo, which asks the server and passes the answer to the other Show. That one
 * switches the views, fills the right one and sets the locks. The locks lie as covers over the
 * tabs for missions and tournament, and CheckTabLocked turns them on and off.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// The clans' screen. A player without a clan finds ten with room for him, and a search; a member sees his clan, its missions and its tournament. It
/// shows the server's last answer.
/// </summary>
public sealed partial class ClanPanelUI : WindowScreen
{
    /// <summary>
    /// Places in the list of tabs, counted from 0, where the members are. They must follow the
    /// order in which Own lists the tabs.
    /// </summary>
    const int Missions = 1, Tournament = 2;

    /// <summary>
    /// Filled in while the template is built, so they are not null once the screen exists.
    /// </summary>
    GameObject randomClanContent = null!, normalContent = null!, footer = null!;
    internal ClanInfoUI clanInfoUI = null!;
    internal ClanTournamentUI clanTournamentUI = null!;
    TabView tabs = null!;

    static PVPManager Pvp => PVPManager.Instance;
    static ClanSystemNetController Net => Pvp.clanNetController;

    [Template("Ostrix/Prefabs/UI/Clan/ClanPanelUI")]
    static GameObject Build() => Book<ClanPanelUI>("homeClan", Hue.Blue, [Purse.Coins], static panel =>
    [
        RandomClanPanel.Build(panel).Is(out panel.randomClanContent).Hidden(),
        Own(panel).Is(out panel.normalContent).Hidden(),
    ], static panel => Pages.Footer(
        Kit.Button("Found", Hue.Blue, "", "clan", style: Theme.Label.At(34)).Term("clan_create")
            .OnClick(panel, static p => p.createClanUI.Open<CreateClanPanel>()?.Show()),
        width: 420)
        .Is(out panel.footer).Hidden(), isWide: true);

    static GameObject Own(ClanPanelUI panel)
    {
        // The marks count what waits to be claimed: any number of missions, but at most 1 for the
        // tournament. A missing tournament or reward counts as 0.
        var pages = Pages.Tabs(
            ("clanTabMembers", Pages.Sheet("Members", Kit.List("List", 8, Pages.NarrowestRow).Fill(12, 14, 12, 12)), null),
            ("clanTabMissions", ClanMissionUI.Build(), Marks.Count(static () => Pvp.clanMissionController.ToClaim)),
            ("clanTabTournament", ClanTournamentUI.Build(),
                Marks.Count(static () => Pvp.tournamentMainData?.rewardsInfo?.claimStatus == TournamentRewardInfoData.ToClaim ? 1 : 0)));
        // The search includes hidden objects, because this page is not the one in front.
        panel.clanTournamentUI = pages.GetInChildren<ClanTournamentUI>(hidden: true)!;
        panel.tabs = pages.GetInChildren<TabView>(hidden: true)!;
        // The covers are added once and later found by their name "Lock", which therefore has to
        // stay the same in Cover and CheckTabLocked.
        foreach (int locked in (int[])[Missions, Tournament]) panel.tabs._tabList[locked]!.Object.Add(Cover());
        // Each tap asks the server for the tournament's present state, which fills the tab when it
        // arrives.
        panel.tabs._tabList[Tournament]!._tabButton!.Click.Add(panel, static p => p.ShowTournamentPanelUI());
        return Kit.Box("Own").Fill().With(
            ClanInfoUI.Build(panel).Is(out panel.clanInfoUI),
            Kit.Box("Below").Fill(0, ClanInfoUI.HeadHeight, 0, 0).With(pages));
    }

    /// <summary>Covers a tab that needs a clan of at least two members. The tab's name stays readable.</summary>
    static GameObject Cover() => Kit.TouchArea("Lock").Fill().OnClick(static () => PVPManager.Tell("clan_msg_notenoughmember"))
        .With(Kit.Icon("Sign", "lock", 36).At(TopRight, 8, 16));

    public void Show()
    {
        // The last among its siblings is drawn over the others: of four children it takes place 3.
        Object.SiblingIndex = Object.Parent!.ChildCount - 1;
        RefreshMainPageClanInfo();
    }

    /// <summary>Asks the server again and shows the answer.</summary>
    public void RefreshMainPageClanInfo()
    {
        // Sets the locks from what is known already, without waiting for the server. Show sets
        // them again with the answer.
        CheckTabLocked();
        // No answer closes the screen. A value of isHaveClan other than 0 or 1 changes nothing, so
        // the player keeps seeing the last state.
        Net.GetPlayerClanInfoList(clan =>
        {
            if (!Object.Alive) return;
            if (clan is null) Close();
            else if (clan.isHaveClan is 0 or 1) Show(clan);
        });
    }

    internal void PickTab(int tab) => tabs.SwitchTo(tab);

    internal void Show(PlayerClanInfoList clan)
    {
        // The button for founding a clan goes with the view of a player who has none.
        bool has = clan.isHaveClan == 1;
        (randomClanContent.On, normalContent.On, footer.On) = (!has, has, !has);
        Title = has ? ClanRow.NameOf(clan.clanName) : Texts.Get("homeClan");
        if (!has)
        {
            // The same answer also carries the clans to recommend, so no second request is made
            // here.
            randomClanContent.Get<RandomClanPanel>()!.Recommend(clan);
            return;
        }
        GetClanInfoUI()!.Show(clan);
        CheckTabLocked();
        Pvp.clanMissionController.KeepUp();
    }

    /// <summary>
    /// Null must be expected from both of these, so callers that run late, such as server
    /// callbacks, use them with a question mark.
    /// </summary>
    public ClanInfoUI? GetClanInfoUI() => clanInfoUI.Live;
    public ClanTournamentUI? GetClanTournamentUI() => clanTournamentUI.Live;

    /// <summary>The parent of the members' rows, below the clan's head.</summary>
    internal GameObject MemberRows => normalContent.GetInChildren<ScrollView>(hidden: true)!.Content.Object;

    public void CheckTabLocked()
    {
        // The cover is on exactly when the tab is not available, and it then takes the taps meant
        // for the tab.
        tabs._tabList[Missions]!.Object.Find("Lock")!.On = !ClanMissionController.IsMissionAvailbale();
        tabs._tabList[Tournament]!.Object.Find("Lock")!.On = !ClanTournamentController.IsClanTournamentAvailbale();
    }
}
