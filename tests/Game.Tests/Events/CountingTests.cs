/*
 * Checks that rides and landings reach the missions that count them. One test plays a ride from
 * the zoo and repeats it with Retry, and the other reports a landing to two clan missions during a
 * run in the jungle.
 */
using Game.Tests.Social;

namespace Game.Tests.Events;

/// <summary>How rides are counted for missions.</summary>
public class CountingTests : ClanGame
{
    static ClanMissionController Missions => Pvp.clanMissionController;

    /// <summary>
    /// The goal is far out of reach, so a mission can't be finished by what a test does.
    /// </summary>
    static ClanMissionItemData Mission(int id, int type, Area scene) =>
        new() { missionId = id, modeValue = 1, typeValue = type, scene = scene, goal = 100_000 };

    [Fact]
    public void Whoever_rides_again_from_the_results_has_begun_another_ride()
    {
        EnterTheZoo();
        foreach (string animal in (string[])["buffalo0", "zebra0"]) ZooManager.Instance.AddDatabaseAnimal(animal);
        ChessboardManager.Instance.Load(Json.Fill<OnlineChessboardData>("""{ "open": "on", "start_time": "2025123000", "end_time": "2026011000", "event_name_key": "boardName", "event_animal_name_key": "elephant10Name" }"""));
        Frames(2);
        GM.Instance.StartGame();
        PlayUntil(static () => GM.Instance.gameState == GameState.Game, atMost: 30);
        Frames(30);
        const int manyRides = 1012;
        var rides = ChessboardManager.Instance.chessboardCtr!.missionCtr.GetItemData(manyRides)!;
        Assert.Equal(1, rides.Progress);
        // Retry leads from ride to ride without a stop in the zoo, and still has to count as a new
        // one.
        GM.Instance.Retry();
        Frames(120);
        Assert.Equal(2, rides.Progress);
    }

    [Fact]
    public void A_landing_is_told_by_its_land_and_by_its_animal()
    {
        const int landings = 3;
        LogIn();
        Pvp.userData.ClanMemberNum = 2;
        // The missions differ only in their land: the first takes any, the second just the jungle.
        // The times put the event under way, begun 10 ago with 1000 left.
        Missions.InitMission(new() { list = [Mission(1, landings, Area.None), Mission(2, landings, Area.jungle)],
            rewards = "rewardcoinx8", startTimestamp = 1, endTimestamp = 1, timeToStart = -10, timeToEnd = 1000 }, null);
        var run = new GameObject("run").And<QuickRun>(static r => r.area = Area.jungle);
        Scene.Add(run);
        // The run begins only once a finger is down.
        Input.Feed(0, new(360, 500), down: true);
        PlayUntil(() => run.Get<QuickRun>()!.IsRunning, atMost: 10);

        Deeds.Landed(Player.Instance.steed!);
        // Sorted first, so the order in which the missions were told doesn't matter.
        Assert.Equal([(1, 2), (2, 1)], Missions.Waiting.Order());
    }
}
