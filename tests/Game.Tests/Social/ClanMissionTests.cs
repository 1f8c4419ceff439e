/*
 * Checks how rides become progress on a clan's missions and how the reward of a finished set is
 * paid. Some tests hand made-up missions to the ClanMissionController and read what it has waiting
 * for the server. Others join a clan, which needs a login first, and let the server keep the
 * count. Where a report or a claim has to get lost, the server is taken away and given back.
 * Answers take time, so the tests play on between a request and its check.
 */
namespace Game.Tests.Social;

public class ClanMissionTests : ClanGame
{
    static ClanMissionController Missions => Pvp.clanMissionController;

    /// <summary>
    /// Type 1 grows with RunDistance and type 3 with Transfer. Area.None fits every land, and the
    /// high goal keeps a few jumps from finishing a mission.
    /// </summary>
    static ClanMissionItemData Mission(int id, int type, Area scene, int goal = 100_000) =>
        new() { missionId = id, modeValue = 1, typeValue = type, scene = scene, goal = goal };

    /// <summary>The ids belong to another week, so the server refuses reports of them.</summary>
    static void Begin(params ClanMissionItemData[] list)
    {
        // Missions do not run in a clan of one, so there have to be two members before any
        // progress counts.
        Pvp.userData.ClanMemberNum = 2;
        Missions.InitMission(
            new() { list = [.. list], rewards = "rewardcoinx8", startTimestamp = 1, endTimestamp = 1, timeToStart = -10, timeToEnd = 1000 }, null);
    }

    [Fact]
    public void One_jump_counts_for_each_mission_that_it_fits()
    {
        LogIn();
        ClanMissionItemData anywhere = Mission(1, 3, Area.None), here = Mission(2, 3, Area.jungle),
            elsewhere = Mission(3, 3, Area.arctic), races = Mission(4, 5, Area.None);
        Begin(anywhere, here, elsewhere, races);
        Missions.UpdateMissionData(EventMissionType.Transfer, "jungle", 1, save: false);
        Missions.UpdateMissionData(EventMissionType.Transfer, "chessboard_zebra", 1, save: false);
        // The jump in the jungle counts for missions 1 and 2, the second jump for mission 1 alone,
        // which gives (1, 2) and (2, 1). Mission 3 wants another land and mission 4 another type.
        Assert.Equal([(1, 2), (2, 1)], Missions.Waiting.Order());
        // Alone in his clan the player has no running missions, so a third jump must leave the
        // waiting counts as they are.
        Pvp.userData.ClanMemberNum = 1;
        Missions.UpdateMissionData(EventMissionType.Transfer, "jungle", 1, save: false);
        Assert.False(Missions.IsMissionRunning());
        Assert.Equal([(1, 2), (2, 1)], Missions.Waiting.Order());
    }

    [Fact]
    public void What_the_server_did_not_hear_arrives_after_the_next_ride()
    {
        LogIn();
        JoinAClan();
        var mission = Missions.missions.First(static mission => mission is { typeValue: 1 } && mission.IsAllArea());
        int before = mission.progress;
        TakeTheServerAway(true);
        Missions.UpdateMissionData(EventMissionType.RunDistance, "savannah", 700, save: true);
        // Time for the report to fail. Progress must not move before the server has heard of it.
        Frames(120);
        Assert.Equal(before, mission.progress);
        TakeTheServerAway(false);
        Missions.UpdateMissionData(EventMissionType.RunDistance, "savannah", 300, save: true);
        // The 700 metres that were kept and the 300 new ones arrive together, as 1000.
        PlayUntil(() => mission.progress == before + 1000, atMost: 5);
        // Asked of the server itself, whose own sum shows that the 700 metres were not counted
        // twice.
        Assert.Equal(1000, (int)Ask("getClanMissionList")["distanceContribution"]!);
    }

    [Fact]
    public void Whoever_has_last_weeks_reward_still_waiting_rides_for_this_weeks_missions()
    {
        LogIn();
        JoinAClan();
        Finish();
        Pass(TimeSpan.FromDays(4));
        RefreshClan();
        // While last week's reward waits, missionData keeps that week's set. Its eventId goes up
        // by one only after the claim below.
        int last = Missions.missionData!.eventId;
        Assert.Equal(1, Missions.ToClaim);
        // Needs a mission with room left, since the test has to see 700 more metres on it.
        var metres = Missions.missions
            .First(static mission => mission is { typeValue: 1, progress: var ridden, goal: var goal } && mission.IsAllArea() && ridden < goal);
        int before = metres.progress;
        Missions.UpdateMissionData(EventMissionType.RunDistance, "savannah", 700, save: true);
        PlayUntil(() => metres.progress == before + 700, atMost: 5);
        Pvp.ui.ShowClanUI();
        Frames(30);
        Pvp.ui.clanPanelUI!.PickTab(1);
        Frames(30);
        Pvp.ui.clanPanelUI.Object.GetInChildren<ClanMissionUI>()!.GetMissionReward();
        PlayUntil(() => Missions.missionData.eventId == last + 1, atMost: 5);
        // Looked up again by its id, because the claim has changed the set. The metres ridden
        // before the claim must still be there.
        Assert.InRange(Missions.missions.Find(mission => mission.missionId == metres.missionId)!.progress, before + 700, metres.goal - 1);
    }

    /// <summary>The new missions used to come only when he was at home.</summary>
    [Fact]
    public void Whoever_rides_on_while_a_new_week_begins_rides_for_its_missions()
    {
        LogIn();
        JoinAClan();
        // After the login the game asks by itself.
        Frames(120);
        int last = Missions.missionData!.eventId;
        GM.Instance.SetGameState(GameState.Game);
        Pass(TimeSpan.FromDays(4));
        // Nobody calls RefreshClan here, so the game has to notice the new week by itself during
        // the ride.
        PlayUntil(() => Missions.missionData.eventId == last + 1 && Missions.IsMissionRunning(), atMost: 65);
    }

    /// <summary>The server counts no more than two evenings for each report, so it takes several.</summary>
    static void Finish()
    {
        foreach (var mission in Missions.missionData!.list)
            for (int part = 0; part < 8; part++) Ask("updateClanMissionProgress", "missionId", mission.missionId, "progress", mission.goal);
    }

    /// <summary>The server has paid, but its answer never arrived.</summary>
    [Fact]
    public void A_reward_that_was_cut_off_is_given_once_with_the_next_login()
    {
        LogIn();
        JoinAClan();
        Finish();
        RefreshClan();
        Assert.Equal(1, Missions.ToClaim);
        int set = Missions.missionData!.eventId, coins = EconomyManager.Instance.CurrentMoney;
        void Take() => ServerClaims.Take(ClanSystemNetController.ACTION_CLAIM_CLAN_MISSION_REWARD, $"{set}", "coinx777", "ClanMission", null);
        TakeTheServerAway(true);
        Take();
        Frames(120);
        TakeTheServerAway(false);
        // Asked past the game, so the server pays while the purse stays as it was. Only a finished
        // claim may add the 777 coins.
        Ask("claimClanMissionReward", "eventId", set);
        Assert.Equal(coins, EconomyManager.Instance.CurrentMoney);
        // In the first round FinishAll and the button claim the same reward at once. If both paid,
        // the purse would stand at coins + 1554, and the second round would wait for coins + 777
        // in vain.
        for (int start = 0; start < 2; start++)
        {
            ServerClaims.FinishAll();
            // The player presses the button while the game is asking already.
            if (start == 0) Take();
            PlayUntil(() => EconomyManager.Instance.CurrentMoney == coins + 777, atMost: 5);
            Frames(60);
        }
    }

    /// <summary>
    /// The part is progress by a goal of 1000, held between 0.01 and 1: 0 gives 0.01, 500 gives
    /// 0.5, and 1500 gives 1 in place of 1.5.
    /// </summary>
    [Theory]
    [InlineData(0, 0.01f), InlineData(500, 0.5f), InlineData(1500, 1)]
    public void A_bar_is_never_quite_empty(int progress, float part)
    {
        LogIn();
        var mission = Mission(1, 1, Area.None, goal: 1000);
        mission.progress = progress;
        mission.Understand();
        Assert.Equal(part, ClanMissionItem.Build(mission).Find("Bar")!.Get<Bar>()!.Part);
    }
}
