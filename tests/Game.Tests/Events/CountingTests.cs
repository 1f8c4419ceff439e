using Game.Tests.Social;

namespace Game.Tests.Events;

/// <summary>What a ride tells those who have missions about it.</summary>
public class CountingTests : ClanGame
{
    static ClanMissionController Missions => Pvp.clanMissionController;

    static ClanMissionItemData Mission(int id, int type, Area scene) => new() { missionId = id, modeValue = 1, typeValue = type, scene = scene, goal = 100_000 };

    [Fact]
    public void A_landing_is_told_by_its_land_and_by_its_animal()
    {
        const int landings = 3;
        LogIn();
        Pvp.userData.ClanMemberNum = 2;
        Missions.InitMission(new() { list = [Mission(1, landings, Area.None), Mission(2, landings, Area.jungle)], rewards = "rewardcoinx8", startTimestamp = 1, endTimestamp = 1, timeToStart = -10, timeToEnd = 1000 }, null);
        var run = new GameObject("run").And<QuickRun>(static r => r.area = Area.jungle);
        Scene.Add(run);
        Input.Feed(0, new(360, 500), down: true);
        PlayUntil(() => run.Get<QuickRun>()!.IsRunning, atMost: 10);

        Deeds.Landed(Player.Instance.steed!);
        Assert.Equal([(1, 2), (2, 1)], Missions.Waiting.Order());
    }
}
