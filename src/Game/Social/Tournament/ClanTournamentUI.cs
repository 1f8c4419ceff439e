/*
 * Builds the clan's tournament page and answers its buttons. Build makes the sheet and attaches
 * the component, and AddParts hangs the whole tree of parts below it, keeping references to those
 * that change later. Several parts start hidden because they share a place with another. Clicks
 * for the shop and the prizes go on to the clan panel, if there is one, while entering the
 * tournament asks the server and continues in its reply.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of this week's tournament: the current round, the clans in it, and the time that is left. Four small tabs show the rounds.</summary>
public sealed partial class ClanTournamentUI : Component
{
    /// <summary>The time between the end of one round and the beginning of the next, in seconds.</summary>
    const int timerTotalInterval = 46800;

    /// <summary>
    /// Ids of texts in the order of the rounds. Round n is at index n - 1: the semi-final, round 3,
    /// is "clanRound3" at index 2, and round 0 has no mark.
    /// </summary>
    static readonly string[] rounds = ["clanRound1", "clanRound2", "clanRound3", "clanRound4"];

    readonly GameWindow rules = new("Clan/ClanTournamentDesc");

    /// <summary>
    /// These references are null until AddParts fills them. The two prize buttons lie on the same
    /// spot, so showing one means hiding the other.
    /// </summary>
    GameObject btn_shop = null!, enrollBtn = null!, rewardsInfoBtn = null!, rewardsGetBtn = null!;
    /// <summary>
    /// The banners for a running and a finished tournament occupy the same strip, and the empty and
    /// the entering part both cover the board's area, so one of each pair at most should be
    /// visible.
    /// </summary>
    GameObject gameInProgressPart = null!, gameEndPart = null!, enrollPart = null!,
        emptyPart = null!, tournamentTitlePart = null!, rows = null!, roundTabs = null!;
    Text gameInProgressPart_title = null!, gameInProgressPart_timer = null!, gameEndPart_title = null!, enrollText = null!, emptyPart_Text = null!;
    Text tournamentTitlePartTitle_Text = null!, tournamentTitlePartRule_Text = null!, selfRank = null!, selfScoreTxt = null!;
    Image selfTypeIcon = null!;

    /// <summary>
    /// Can be null, so the click handlers have to cope without it.
    /// </summary>
    public TournamentInfoData? infoData { get; private set; }

    static PVPManager Pvp => PVPManager.Instance;
    /// <summary>
    /// Looked up anew at each use, so a late reply reaches the panel of that moment, or none.
    /// </summary>
    static ClanPanelUI? Panel => Pvp.ui.clanPanelUI;

    internal static GameObject Build()
    {
        var sheet = Pages.Sheet("Tournament");
        sheet.Add<ClanTournamentUI>().AddParts();
        return sheet;
    }

    /// <summary>
    /// The heights add up from the top: the title begins at 156 and is 66 high, so it ends at 222
    /// and the board starts at 226. Below, the clan's own card ends at 12 + 88 = 100 and the board
    /// stops at 108. Changing one height means moving its neighbours.
    /// </summary>
    void AddParts() => Object.With(
        Kit.Row("Rounds", 8, inOrder: true).Wide(Top, -20, 44, 82, 82).Is(out roundTabs).With([.. rounds.Select(static term => RoundMark(term))]),
        Kit.RoundButton("Shop", Hue.Gold, "cart", 60).At(TopLeft, 14, -12).OnClick(static () => Panel?.ShowClanTournamentShop()).Is(out btn_shop),
        Kit.RoundButton("Rules", Hue.Blue, "info", 60).At(TopRight, -14, -12).OnClick(this, static ui => ui.rules.Open()),
        Kit.Panel("Running", Look.Banner, Hue.Violet, 22).Wide(Top, -80, 70, 14, 14).And<ReadsInOrder>().Is(out gameInProgressPart).Hidden().With(
            Kit.Icon("Icon", "hourglass", 56).At(Left, 14),
            Kit.Text("Title", "", Theme.Label.At(26).On(Hue.Violet), Left).BestFit().Fill(82, 0, 190, 0).Is(out gameInProgressPart_title),
            Kit.Text("Timer", "", Theme.Number.At(28).On(Hue.Violet), Right).At(Right, -20, 0, 170, 50).Is(out gameInProgressPart_timer)),
        Kit.Panel("Over", Look.Banner, Hue.Gold, 22).Wide(Top, -80, 70, 14, 14).And<ReadsInOrder>().Is(out gameEndPart).Hidden().With(
            Kit.Icon("Icon", "trophy", 60).At(Left, 14),
            Kit.Text("Title", "", Theme.Label.At(28).On(Hue.Gold), Left).BestFit().Fill(86, 0, 16, 0).Is(out gameEndPart_title)),
        Kit.Box("Title").Wide(Top, -156, 66, 18, 18).Is(out tournamentTitlePart).Hidden().With(
            Kit.Text("What", "", Theme.Head.At(26)).BestFit().Wide(Top, 0, 34, 0, 0).Is(out tournamentTitlePartTitle_Text),
            Kit.Text("Rule", "", Theme.Small.At(21)).BestFit().Wide(Bottom, 0, 30, 0, 0).Is(out tournamentTitlePartRule_Text)),
        Kit.List("Board", 6, Pages.NarrowestRow).Fill(12, 226, 12, 108).Is(out rows),
        Kit.Box("Empty").Fill(40, 170, 40, 130).Is(out emptyPart).Hidden().With(
            Kit.Icon("Icon", "trophy", 150).At(Centre, 0, 70),
            Kit.Text("Text", "", Theme.Head.At(28), wraps: true).BestFit().Wide(Centre, -70, 110, 0, 0).Is(out emptyPart_Text)),
        Kit.Box("Enter").Fill(40, 170, 40, 130).Is(out enrollPart).Hidden().With(
            Kit.Icon("Icon", "trophy", 150).At(Centre, 0, 100),
            Kit.Text("Text", "", Theme.Head.At(27), wraps: true).BestFit().Wide(Centre, -24, 80, 0, 0).Is(out enrollText),
            Kit.Button("Enroll", Hue.Green, "", "flag", style: Theme.Big.At(36)).Term("clanEnter").Main().At(Centre, 0, -128, 380, 104)
                .OnClick(this, static ui => ui.Enroll()).Is(out enrollBtn)),
        Kit.Panel("Self", Look.Card, Hue.Blue, 22).Wide(Bottom, 12, 88, 12, 12).And<ReadsInOrder>().With(
            Kit.Text("RankLabel", "", Theme.Small.At(19).In(Hue.Blue.Ink), Left).Term("clanOurPlace").BestFit().At(TopLeft, 20, -10, 190, 26),
            Kit.Text("Rank", "", Theme.Head.At(27).In(Hue.Blue.Ink), Left).BestFit().At(BottomLeft, 20, 10, 190, 40).Is(out selfRank),
            Kit.Icon("Type", "compass", 46).At(Left, 214).Is(out selfTypeIcon),
            Kit.Text("Score", "", Theme.Head.At(27).In(Hue.Blue.Ink), Left).BestFit().At(Left, 266, 0, 140, 44).Is(out selfScoreTxt),
            Kit.Button("Prizes", Hue.Gold, "", "gift", style: Theme.Label.At(25)).Term("clanPrizes").At(Right, -12, 0, 170, 68)
                .OnClick(this, static ui => ui.ShowRewards()).Is(out rewardsInfoBtn),
            Kit.Button("Take", Hue.Green, "", "gift", style: Theme.Label.At(25)).Term("clanClaim").Main().At(Right, -12, 0, 170, 72)
                .OnClick(this, static ui => ui.ShowRewards()).Is(out rewardsGetBtn).Hidden()));

    /// <summary>
    /// The term is both the name of the object and the id of its text.
    /// </summary>
    static GameObject RoundMark(string term) =>
        Kit.Panel(term, Look.Well, radius: 20).With(Kit.Text("Text", "", Theme.Head.At(20).In(Theme.QuietInk)).Term(term).BestFit().Fill(6, 0, 6, 0));

    /// <summary>
    /// Both prize buttons lead here; the click itself claims nothing, it only opens the prizes.
    /// </summary>
    void ShowRewards()
    {
        // Without tournament data, or without prizes in it, the click does nothing.
        if (infoData?.rewardsInfo is { } prizes) Panel?.ShowClanTournamentRewardUI(infoData.secToEnd, prizes);
    }

    /// <summary>
    /// Sends 0 as the id while there is no tournament data. Everything in the braces waits for the
    /// reply.
    /// </summary>
    void Enroll() => Pvp.clanNetController.TourNamentEnroll(infoData?.tournamentId ?? 0, reply =>
    {
        // Whatever the reason for the failure, the player reads the same message, and the button
        // stays usable for another try.
        if (!reply.IsSuccess)
        {
            PVPManager.Tell("clan_tournament_registrationend");
            return;
        }
        // The page may be gone when the reply comes. Only the button depends on it, so the other
        // steps run regardless.
        if (Object.Alive) enrollBtn.Get<Button>()!.Interactable = false;
        PVPManager.Tell("clan_tournament_alreadyregistration");
        Panel?.ShowTournamentPanelUI();
        PushMessageManager.Instance.RemoveClanTournamentNotification();
        // Reached only after a successful entry, so failed attempts aren't counted.
        Report.Advertisers(ClanAnalyConstants.Event_KEY_TOURNAMENT);
        Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_TOURNAMENT, ClanAnalyConstants.EVENT_VALUE_Enroll));
    });
}
