using static Engine.Anchor;

namespace Trovano;

/// <summary>The fifty best of the season, and below them the player's own row. Loaded again whenever the server has a newer list.</summary>
public sealed class PVPLeaderboardUI : WindowScreen
{
    /// <summary>
    /// In seconds: how late the server may be with a new list, and how close the season's end may be to that
    /// moment to be counted down instead.
    /// </summary>
    const int Late = 10, SameMoment = 9;

    Text leaderboardCD = null!;
    GameObject listContainer = null!, self = null!;

    static PVPManager Races => PVPManager.Instance;

    [Template("Ostrix/Prefabs/UI/PVP/PVPLeaderboardUI")]
    static GameObject Build() => Book<PVPLeaderboardUI>("PvPLeaderboard", Hue.Blue, [], static ui =>
    [
        Kit.Text("Countdown", "", Theme.Small.At(22)).Wide(Top, -62, 30, 40, 40).Is(out ui.leaderboardCD),
        Kit.List("List", 10, Pages.NarrowestRow).Fill(26, 104, 26, 140).Is(out ui.listContainer),
        Kit.Box("Self").Wide(Bottom, 34, 90, 26, 26).Is(out ui.self),
    ], grows: true, isWide: true);

    public override void OnEnable() => Ask();

    void Ask()
    {
        if (listContainer.Rows.ChildCount == 0) leaderboardCD.Value = Texts.Get("Loading");
        Races.net.GetLeaderboardList(Races.seasonData.id, reply =>
        {
            if (Object.Alive && !IsClosing) RefreshView(reply);
        });
    }

    public void RefreshView(PVPResponseGetLeaderboardList? data)
    {
        if (data is null)
        {
            UIToast.ShowToast(Texts.Get("AdWarrningMessageWindowMsgError"));
            Leave();
            return;
        }
        string own = Races.userData.gameUserId;
        listContainer.Rows.Refill((data.list ?? []).Select(item => PVPLeaderboardItemUI.Build(item, item.gameUserId == own)));
        var ownRow = data.list?.Find(item => item.gameUserId == own) ?? data.selfRank;
        self.Refill(ownRow is null ? [] : [PVPLeaderboardItemUI.Build(ownRow, own: true).Fill()]);
        StopRoutines();
        Run(StartLeaderboardCD(data.secToUpdate));
    }

    /// <summary>How many seconds to count down, and whether the season is over then.</summary>
    internal static (int Seconds, bool SeasonEnds) Countdown(int secToUpdate, int seasonLeft) =>
        Math.Abs(secToUpdate + Late - seasonLeft) <= SameMoment ? (seasonLeft, true) : (secToUpdate + Late, false);

    Steps StartLeaderboardCD(int secToUpdate)
    {
        var (left, seasonEnds) = Countdown(secToUpdate, EventTimer.SecondsUntil(Races.seasonData.endTimestamp));
        while (--left >= 0)
        {
            leaderboardCD.Value = Texts.Format(seasonEnds ? "PvPSeasonCDEnd" : "PvPLeaderBoardDelay", OstrixGameUtils.GetDHM(left, 2));
            yield return RealSeconds(1);
        }
        if (seasonEnds) Leave();
        else Ask();
    }

    /// <summary>Another window may lie over this one by now. Then it goes without the usual way of closing.</summary>
    void Leave()
    {
        if (Object.Shown) Close();
        else Object.Destroy();
    }
}
