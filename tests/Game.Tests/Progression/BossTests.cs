namespace Game.Tests.Progression;

/// <summary>Huge animals with a track of their own.</summary>
public sealed class BossTests : Run.RunGame
{
    static BossMissionManager Bosses => BossMissionManager.Instance;
    static MissionControllerBase Missions => MissionManager.Instance.GetMissionController(ZooAirshipType.REGULAR)!;
    static string Prize(int boss) => Bosses.bossMissions[boss].Prize!.id;

    static void Hunt(int boss)
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(24);
        var run = new GameObject("run").And<QuickRun>(r => (r.area, r.boss) = (Bosses.bossMissions[boss].mission!.areaReq, boss));
        Scene.Add(run);
        Hold();
        PlayUntil(() => run.Get<QuickRun>()!.IsRunning, atMost: 10);
    }

    [Theory]
    [InlineData(0), InlineData(1), InlineData(2), InlineData(3), InlineData(4), InlineData(5)]
    public void The_bot_catches_it_in_the_end_and_the_world_is_ordinary_again(int boss)
    {
        const int twentyMinutes = 1200;
        Hunt(boss);
        int paid = Missions.missionCount.Value;
        Bot.Start((ulong)boss + 1);
        PlayUntil(() =>
        {
            // It would go home and build pens first.
            if (HudState() == "UI_gameOver" && Rider.state is PlayerState.crashed or PlayerState.UI) GM.Instance.Retry();
            return Bosses.bossMissionCount > 0;
        }, atMost: twentyMinutes);
        Assert.True(ZooManager.Instance.HasAnimalById(Prize(boss)));
        Assert.Equal(paid + 1, Missions.missionCount.Value);
        Assert.Equal(ActiveWorldState.Normal, GM.Instance.activeWorldState);
        Assert.False(Bosses.bossMissionActivated);
        NothingWentWrong();
    }

    [Fact]
    public void They_come_after_level_ten_when_enough_missions_are_paid_and_never_twice()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(9);
        Assert.Equal(-1, Bosses.ChooseRandomBossMission());
        PracticeZoo.GrowTo(10);
        Missions.missionCount.Value = 40;
        Assert.Equal(3, Bosses.MissionsTillNextBossMission());
        Assert.Null(Missions.GetNextBossMission());
        Missions.missionCount.Value = 43;
        Assert.True(Missions.GetNextBossMission()!.isBossMission);
        (Bosses.bossMissionCount, Missions.missionCount.Value) = (1, 44);
        Assert.Equal(12, Bosses.MissionsTillNextBossMission());
        foreach (var boss in Bosses.bossMissions) ZooManager.Instance.AddDatabaseAnimal(boss.Prize!.id);
        Assert.False(Bosses.BossMissionsAvailable());
    }

    [Fact]
    public void Whoever_closes_the_game_before_a_caught_boss_is_paid_still_gets_the_pay()
    {
        EnterTheZoo();
        PracticeZoo.GrowTo(24);
        Missions.TrackMission(BossMissionManager.FirstId, verifyMission: false);
        var slot = Missions.TrackedBossMission!;
        ZooManager.Instance.AddDatabaseAnimal(Prize(0));
        slot.OnComplete();
        slot.Load(slot.slotIdx);
        Assert.Equal(MissionStatus.complete, slot.missionInstance!.status);
    }

    [Fact]
    public void Whoever_leaves_a_hunt_or_closes_the_game_in_it_finds_an_ordinary_world()
    {
        Hunt(0);
        Assert.True(Bosses.bossMissionActivated);
        Assert.Equal("ostrich0", Rider.steed!.animalVariantMeta!.id);
        GM.Instance.EndRun();
        GM.Instance.TransitionGameToZoo();
        PlayUntil(static () => GM.Instance.gameState == GameState.Zoo, atMost: 20);
        Assert.Equal((ActiveWorldState.Normal, false), (GM.Instance.activeWorldState, Bosses.bossMissionActivated));
        Assert.NotNull(Missions.TrackedBossMission);

        Bosses.ActivateBossMission();
        ComeBack(daysLater: 0);
        Assert.Equal((ActiveWorldState.Normal, false), (GM.Instance.activeWorldState, Bosses.bossMissionActivated));
        Assert.NotNull(Missions.TrackedBossMission);
    }
}
