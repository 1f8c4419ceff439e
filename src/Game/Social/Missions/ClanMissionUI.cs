/*
 * Shows the clan's missions while they run, and otherwise a countdown to their start. The data
 * belongs to ClanMissionController; this page keeps only its parts and reads the rest anew in
 * Refresh. Opening the page draws what is known, asks for newer data and starts a routine that
 * asks again when the week begins or ends. Claiming the reward goes through ServerClaims, and its
 * reply marks the data as claimed, redraws the page and loads the missions again.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The page of the clan's missions of the week: their progress, the reward, and what this player has contributed.</summary>
public sealed class ClanMissionUI : Component
{
    const float LongestWait = 10, BarHeight = 112, FaceSize = 46;

    readonly GameWindow rules = new("Clan/ClanMissionDesc");

    GameObject emptyView = null!, mainView = null!, rows = null!, missionReward = null!,
        missionDone = null!, rewardPlace = null!, face = null!, together = null!;
    Text numTransfer = null!, numDistance = null!, numPvP = null!;

    static ClanMissionController Missions => PVPManager.Instance.clanMissionController;
    static long Now => EventTimer.Instance.GetCurrTime();

    internal static GameObject Build()
    {
        var sheet = Pages.Sheet("Missions");
        sheet.Add<ClanMissionUI>().AddParts();
        return sheet;
    }

    /// <summary>
    /// Builds both views once and stores the parts that Refresh fills later. The claim button and
    /// the tick share the right end of the reward's panel, so both begin hidden and Refresh shows
    /// at most one.
    /// </summary>
    void AddParts() => Object.With(
        Kit.Box("Empty").Fill(30, 60, 30, 60).Is(out emptyView).With(
            Kit.Icon("Icon", "hourglass", 130).At(Top),
            Kit.Text("Text", "", Theme.Head, wraps: true).Term("clanMissionsSoon").Wide(Top, -150, 90, 0, 0),
            CountdownText.Build(static () => EventTimer.SecondsUntil(Missions.missionData?.startTimestamp ?? 0)).Wide(Top, -250, 36, 0, 0)),
        Kit.Box("Main").Fill().Is(out mainView).With(
            Kit.Box("Head").Wide(Top, -12, 62, 16, 16).With(
                Kit.Icon("Clock", "clock", 44).At(Left),
                CountdownText.Build(static () => Math.Max(0, EventTimer.SecondsUntil(Missions.missionData?.endTimestamp ?? 0)))
                    .Set<Text>(static t => t.Align = Left).At(Left, 52, 0, 120, 40),
                // The player's picture in front of the numbers shows that they are his own contribution.
                Kit.Row("Did", 6, Right).Fill(160, 0, 72, 0).With(
                    Kit.Box("You").Sized(FaceSize, 34).With(RiderRow.Face("", FaceSize).At(Centre).Is(out face)),
                    Number("compass", 118).Is(out numDistance), Number("paw", 88).Is(out numTransfer), Number("finish", 82).Is(out numPvP)),
                Kit.RoundButton("Rules", Hue.Blue, "info", 60).At(Right).OnClick(this, static ui => ui.ShowDescUI())),
            Kit.List("Missions", ClanMissionItem.Gap, Pages.NarrowestRow).Fill(12, 84, 12, BarHeight + 8).Is(out rows),
            Kit.Panel("Pay", Look.Well, radius: 24).Wide(Bottom, 10, BarHeight, 12, 12).And<ReadsInOrder>().With(
                Kit.Box("Reward").At(Left, 12, 0, 100, 100).Is(out rewardPlace),
                Kit.Text("Together", "", Theme.Head.At(23), Left, wraps: true).Term("clanMissionsTogether").BestFit().Is(out together),
                Kit.Button("Claim", Hue.Green, "", "gift", style: Theme.Label.At(30)).Term("clanClaim").Main().At(Right, -12, 0, 190, 84)
                    .OnClick(this, static ui => ui.GetMissionReward()).Is(out missionDone).Hidden(),
                Kit.Tick("Claimed", 76).At(Right, -62).Is(out missionReward).Hidden())));

    static GameObject Number(string icon, float width) =>
        Kit.Box(icon).Sized(width, 34).With(Kit.Icon("Icon", icon, 32).At(Left), Kit.Text("Text", "", Theme.Head.At(21), Left).BestFit().Fill(36, 0, 0, 0));

    /// <summary>
    /// Known data is drawn at once, because the request that follows may be skipped without a
    /// callback if the missions are less than a minute old.
    /// </summary>
    public override void OnEnable()
    {
        Refresh();
        Ask(force: false);
        Run(AskWhenTimeIsUp());
    }

    /// <summary>
    /// The reply may come when the page is closed or destroyed. Nothing is lost then, because the
    /// next opening draws from the controller again.
    /// </summary>
    void Ask(bool force) => Missions.GetMissionData(known =>
    {
        if (known && Object is { Alive: true, Shown: true }) Refresh();
    }, force);

    Steps AskWhenTimeIsUp()
    {
        while (true)
        {
            var set = Missions.missionData;
            var before = TimeOf(set);
            yield return RealSeconds(1);
            // Asks only when the same data has crossed its start or end within this second; if
            // newer data came meanwhile, the comparison would mean nothing. With an end at 5000,
            // the step from 5000 to 5001 triggers it. It must be forced, or data less than a
            // minute old would block the request.
            if (set == Missions.missionData && TimeOf(set) != before) Ask(force: true);
        }
    }

    /// <summary>
    /// The limits match IsMissionRunning: the start and the end themselves still belong to the
    /// week. Without data both comparisons with null are false.
    /// </summary>
    static (bool HasBegun, bool IsOver) TimeOf(ClanMissionData? set) => (Now >= set?.startTimestamp, Now > set?.endTimestamp);

    void Refresh()
    {
        bool runs = Missions.IsMissionRunning();
        (emptyView.On, mainView.On) = (!runs, runs);
        // Below this line the data and the reward can't be null, because IsMissionRunning has
        // checked both.
        if (!runs) return;
        var set = Missions.missionData!;
        (numTransfer.Value, numDistance.Value, numPvP.Value) =
            ($"{set.switchAnimalContribution:N0}", $"{set.distanceContribution:N0}", $"{set.pvpScoreContribution:N0}");
        OstrixGameUtils.SetPlayerAvatar(face.Get<Image>(), PVPManager.Instance.userData.avatar, nullable: false);
        // False sorts before true, so unfinished missions come first, each group by id.
        rows.Rows.Refill(set.list.OrderBy(static mission => mission.IsFinished()).ThenBy(static mission => mission.missionId).Select(ClanMissionItem.Build));
        (missionReward.On, missionDone.On) = (set.isClaimedRewards, !set.isClaimedRewards && set.IsDone);
        // The text leaves 214 free for the button, which takes 190 plus its margin of 12, or only
        // 20 when neither button nor tick is shown.
        together.FillAsRead(124, 10, missionReward.On || missionDone.On ? 214 : 20, 10);
        rewardPlace.Refill([Prize.Build(Missions.reward!, 96).At(Centre)]);
    }

    public void ShowDescUI() => rules.Open();

    public void GetMissionReward()
    {
        // Checked again at the click, because the week may have ended since the button was drawn.
        if (!Missions.IsMissionRunning() || Missions.missionData is not { IsDone: true, isClaimedRewards: false } set) return;
        OstrixLoading.ShowLoading(LongestWait);
        ServerClaims.Take(ClanSystemNetController.ACTION_CLAIM_CLAN_MISSION_REWARD, $"{set.eventId}", Missions.reward!.RewardId, "ClanMission", reply =>
        {
            OstrixLoading.HideLoading();
            if (!reply.IsSuccess)
            {
                PVPManager.ShowClan_TotastErrorCode(reply.code, "");
                return;
            }
            // Marks the very data that was claimed, even if the controller has loaded another set
            // while the reply was on its way.
            set.isClaimedRewards = true;
            if (Object.Alive) Refresh();
            // The reward may have been last week's, so this week's missions are loaded now.
            Ask(force: true);
            Report.Event(ClanAnalyConstants.EVENT_ID, (ClanAnalyConstants.Event_KEY_MISSION, ClanAnalyConstants.Event_VALUE_REWARDS));
        });
    }
}
