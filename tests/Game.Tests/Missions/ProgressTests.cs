/*
 * Checks how missions keep, lose and save their progress, and how they raise the chance of meeting
 * the animals they ask for. Each test puts a mission into a place with Track, feeds it through
 * Land or sets its fields, and ends the ride with EndRun. ComeBack then brings the tracker back
 * from what was saved, so places must be looked up again afterwards.
 */
namespace Game.Tests.Missions;

public sealed class ProgressTests : MissionGame
{
    const string InARow = "3,19,9,0,1";

    [Theory]
    [InlineData("7,32,10,0,1", 9)]
    [InlineData("7,1,10,0,1,zebra0,0", 0)]
    public void Some_missions_begin_anew_with_every_ride(string row, int kept)
    {
        var slot = Track(row);
        // Nine landings stay one below the target of 10, so the mission is still open when the
        // ride ends. Only then do the rows differ: one keeps 9, the other falls to 0.
        for (int i = 0; i < 9; i++) Land("zebra0");
        Assert.Equal(9, slot.missionInstance!.progress);
        slot.EndRun();
        Assert.Equal(kept, (int)slot.missionInstance.progress);
        Assert.Equal(1, slot.missionInstance.numberOfAttempts);
    }

    [Fact]
    public void Between_rides_a_mission_for_one_ride_tells_how_near_the_player_came()
    {
        var slot = Track("1,1,10,0,1,zebra0,0");
        foreach (int landings in (int[])[4, 2])
        {
            for (int i = 0; i < landings; i++) Land("zebra0");
            Assert.Equal(landings, slot.missionInstance!.Reached);
            slot.EndRun();
        }
        ComeBack();
        var known = Tracker.GetMissionProgress(0)!.missionInstance!;
        // The better ride counts: four landings are not replaced by the two of the second ride,
        // and they outlast saving and loading.
        Assert.Equal((1, 4), (known.id, known.Reached));
    }

    [Theory]
    [InlineData("1104,0,8,0,1,ostrich0", "ostrich1", 1)]
    [InlineData("1139,3,1,0,1,ostrich0,2", "ostrich1", 7)]
    [InlineData("1123,15,1,0,1,ostrich2", "ostrich2", 28)]
    public void Whom_he_looks_for_in_vain_the_player_meets_more_often(string row, string skin, float comesMoreOften)
    {
        var slot = Track(row);
        Assert.Equal(1, Missions.HerdBoost(GenusName.ostrich));
        slot.missionInstance!.numberOfAttempts = 10;
        Assert.Equal((7, 1), (Missions.HerdBoost(GenusName.ostrich), Missions.HerdBoost(GenusName.zebra)));
        // Ten vain attempts raise the whole genus to 7. The skin's own value depends on the row:
        // 28, four times as much, where the mission names exactly this skin.
        Assert.Equal(comesMoreOften, slot.SpawnBoost(Skin(skin)));
    }

    [Fact]
    public void A_streak_of_species_forgets_what_lies_before_a_repetition()
    {
        var mission = Track(InARow).missionInstance!;
        // Only the second modifier stays, so that nothing but the streak decides what counts.
        mission.modifiers = [mission.modifiers[1]];
        var counted = new List<int>();
        foreach (string animal in (string[])["zebra0", "buffalo0", "ostrich0", "buffalo0"])
        {
            Land(animal);
            counted.Add((int)mission.progress);
        }
        // The second buffalo0 drops everything up to the first one. What remains is ostrich0 and
        // buffalo0, hence 2 and not 0 or 1.
        Assert.Equal([1, 2, 3, 2], counted);
        Missions.ResetStreakMissions();
        Assert.Equal(0, mission.progress);
    }

    [Fact]
    public void The_saved_places_come_back_with_the_game()
    {
        Own("ostrich0");
        var slot = Track("5,10,3,0,1,AnyObstacle");
        slot.missionInstance!.progress = 2;
        // Without this, the result could depend on the reset rule of the row, and EndRun might
        // clear the 2 before it is saved.
        slot.missionInstance.resetCondition = MissionResetCondition.never;
        slot.EndRun();
        ComeBack();
        Assert.Equal((5, 2f), (Tracker.GetMissionProgress(0)!.missionInstance!.id, Tracker.GetMissionProgress(0)!.missionInstance!.progress));
    }

    /// <summary>The table of missions can change with a new version: rows disappear, and others require less than the player has already done.</summary>
    [Fact]
    public void A_saved_mission_that_is_no_longer_there_makes_room_for_another()
    {
        const int gone = 999, easier = 1223;
        Tracker.missionCount.Value = 20;
        var slot = Track($"{gone},10,3,0,1,AnyObstacle");
        new MissionProgress(Tracker).Initialise(1, Build($"{easier},11,500,0,1,AnyObstacle"));
        // The saved score of 400 lies below the 500 of this row, but suffices for the row with the
        // same id in the game's own table, so the mission comes back complete.
        OstrixPrefs.SetFloat("mission1ProgressScore", 400);
        var unpaid = new MissionProgress(Tracker);
        unpaid.Initialise(2, Build($"{gone - 1},10,3,2,1,AnyObstacle"));
        // Completed but not yet rewarded: its row is missing from the table as well, and still the
        // reward must be paid after the return.
        unpaid.OnComplete();
        Assert.Null(Tracker.GetMissionPool()!.GetById(gone));
        ComeBack();
        Assert.Equal(MissionStatus.complete, Tracker.GetMissionProgress(1)!.missionInstance!.status);
        Assert.Equal(MissionStatus.active, Tracker.GetMissionProgress(0)?.missionInstance?.status);
        Assert.NotEqual(slot.missionInstance!.id, Tracker.GetMissionProgress(0)!.missionInstance!.id);
        int purse = EconomyManager.Instance.CurrentMoney;
        Missions.RewardMission(2, resolveRewards: true);
        Assert.True(EconomyManager.Instance.CurrentMoney > purse);
        NothingWentWrong();
    }

    /// <summary>The higher chance must not be changed or saved by other features.</summary>
    [Fact]
    public void A_hunt_brings_its_animal_more_often_while_it_lasts()
    {
        var rare = Skin("zebra3");
        float usual = rare.modifiedSpawnChance;
        var slot = Track("9,15,1,2,1,zebra3");
        Assert.Equal(usual * 12, rare.modifiedSpawnChance, 0.0001f);
        rare.modifiedSpawnChance *= 2;
        slot.OnAbandon();
        // With a usual chance of 0.01 the hunt gives 0.12, the doubling 0.24 and the end of the
        // hunt 0.02. Putting back a remembered 0.01 would lose the doubling made meanwhile.
        Assert.Equal(usual * 2, rare.modifiedSpawnChance, 0.0001f);
    }
}
