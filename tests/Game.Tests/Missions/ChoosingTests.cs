/*
 * Checks how missions are picked for the player: how long he waits, how hard they are, in which
 * order the first ones come, and which place they take. Most tests set the mission count, the
 * zoo's level and the clock, and then ask the tracker for a mission, where -1 leaves the choice to
 * it. A mission holds its place until it is rewarded, abandoned or cleared, so the loops have to
 * free it before they draw again.
 */
namespace Game.Tests.Missions;

public sealed class ChoosingTests : MissionGame
{
    [Theory]
    [InlineData(2, 60), InlineData(4, 600), InlineData(5, 3600)]
    public void The_first_missions_follow_each_other_quickly(int paid, int seconds)
    {
        OnlineParameter.GetGameConfig().refreshMissionTime = 3600;
        // The entries follow one another: the first 3 missions wait 60 seconds, the next 2 wait
        // 600. With 5 paid both are used up and the 3600 from the configuration apply.
        Missions.earlyGameReducedCooldownMissions = [new(3, 60), new(2, 600)];
        Assert.Equal(seconds, Missions.GetMissionCooldown(paid));
        var shorter = UpgradeManager.Instance.GetGlobalUpgrade(UpgradeKeys.babyMissionCDMultiplier)!;
        shorter.Replace(0.1f);
        // A multiplier of 0.1 is held at one fifth, so 60 seconds become 12 and not 6.
        Assert.Equal(seconds / 5, Missions.GetMissionCooldown(paid));
        shorter.Replace(1.5f);
        BuffManager.Instance.AddBuff(BuffType.MissionCD, 1000, 50);
        // A multiplier above 1 does not lengthen the wait, and the buff of 50 takes half of it: 60
        // becomes 30.
        Assert.Equal(seconds / 2, Missions.GetMissionCooldown(paid));
    }

    /// <summary>After a night away the player used to find one mission, and two places that still asked him to wait.</summary>
    [Theory]
    [InlineData(170, 0), InlineData(190, 1), InlineData(370, 2), InlineData(SecondsIn.Day, 3)]
    public void Each_place_whose_wait_is_over_has_its_mission_when_the_player_comes(int secondsAway, int missions)
    {
        Missions.earlyGameReducedCooldownMissions = [new(16, 180)];
        Grow(5);
        // Nine is within the first 16 missions, so the short wait set above applies.
        Tracker.missionCount.Value = 9;
        EventTimer.Instance.StartEventTimer("missionTimer_REGULAR", secondsAway);
        Tracker.TrackRefreshMissions();
        Assert.Equal(missions, Tracker.TrackedMissionCount);
    }

    [Fact]
    public void Missions_grow_harder_with_the_player()
    {
        Tracker.UpdateMissionDifficulty();
        Assert.Equal((0, 0), (Tracker.DifficultyMin, Tracker.DifficultyMax));
        Pass(TimeSpan.FromDays(2));
        Tracker.UpdateMissionDifficulty();
        // Two days raise only the upper limit. The lower one follows after more days together with
        // distance, missions and animals in that world.
        Assert.Equal((0, 1), (Tracker.DifficultyMin, Tracker.DifficultyMax));
        Pass(TimeSpan.FromDays(3));
        LevelSpawner.Instance.bestDistances[1].Value = 2100;
        LevelSpawner.Instance.missionsInWorld[1].Value = 25;
        string[] savannah =
            [.. AnimalManager.Instance.GetWorldAnimalMeta(Area.Savannah)!.animalsMeta.SelectMany(static s => s.animalVariantsMeta).Select(static v => v.id)];
        // Adds one animal at a time until two fifths of the savannah are tamed, so the test does
        // not depend on how many there are.
        for (int i = 0; Owned.RatioOfAnimalsTamed(Area.Savannah) < 0.4f; i++) Own(savannah[i]);
        Tracker.UpdateMissionDifficulty();
        Assert.Equal((1, 1), (Tracker.DifficultyMin, Tracker.DifficultyMax));
    }

    [Fact]
    public void An_older_world_only_asks_for_the_hardest()
    {
        Grow(12);
        Tracker.missionCount.Value = 100;
        LevelSpawner.Instance.missionsInWorld[3].Value = 95;
        Pass(TimeSpan.FromDays(5));
        var older = new List<int>();
        for (int i = 0; i < 30; i++)
        {
            // Empties the places, since a fourth mission would get none and the draw would give
            // null.
            Tracker.trackedMissions.Clear();
            // Keeps only missions of worlds before the alpine one. Boss missions and those of
            // later worlds follow other rules and would blur the result.
            if (Tracker.TrackMission(-1, false)?.missionInstance is { isBossMission: false, areaReq: < Area.alpine } mission) older.Add(mission.difficulty);
        }
        // Also fails if no such mission was drawn at all, because the list would then be empty.
        Assert.Equal([2], older.Distinct());
    }

    [Fact]
    public void The_first_five_come_in_their_order_and_are_paid()
    {
        int purse = EconomyManager.Instance.CurrentMoney;
        var order = new List<int>();
        for (int i = 0; i < 5; i++)
        {
            Tracker.TrackRefreshMissions();
            // The newest mission stands at the end of the list.
            var slot = Tracker.trackedMissions[^1];
            order.Add(slot.missionInstance!.id);
            slot.OnComplete();
            if (i == 0) Assert.Equal(80, slot.missionInstance.missionValue);
            // Paying frees the place, so the next round can bring the next mission.
            Missions.RewardMission(slot.slotIdx, resolveRewards: true);
        }
        // Only the first four are fixed by their ids. The fifth has to come and be paid, but may
        // be any.
        Assert.Equal([0, 1, 2, 3], order[..4]);
        Assert.Equal(5, Tracker.missionCount.Value);
        Assert.Equal(5, LevelSpawner.Instance.missionsInWorld[1].Value);
        Assert.True(EconomyManager.Instance.CurrentMoney >= purse + 80 + 4 * 20);
    }

    [Fact]
    public void A_month_of_missions_never_asks_for_what_cannot_be_done_and_rarely_repeats()
    {
        Grow(8);
        Tracker.missionCount.Value = 6;
        Pass(TimeSpan.FromDays(5));
        var seen = new List<int>();
        for (int i = 0; i < 60; i++)
        {
            Tracker.trackedMissions.Clear();
            var mission = Tracker.TrackMission(-1, false)!.missionInstance!;
            seen.Add(mission.id);
            Assert.True(MissionRules.AreAnimalsInReach(mission, Regular), $"Mission {mission.id} asks for an animal that runs nowhere yet");
            // The places were cleared before the draw, so the mission always sits in place 0.
            Tracker.OnMissionAbandon(0);
        }
        Assert.Equal(60, seen.Distinct().Count());
    }

    [Fact]
    public void A_goal_that_is_reached_already_is_paid_at_once_and_the_lowest_place_is_taken()
    {
        Own("ostrich0");
        // ToArray runs the three calls here and once. Left as a lazy query, each check below would
        // track missions again.
        var slots = Enumerable.Range(0, 3).Select(static _ => Tracker.TrackMission(2, verifyMission: true)!).ToArray();
        Assert.All(slots, static slot => Assert.Equal(MissionStatus.complete, slot.missionInstance!.status));
        Assert.Equal([0, 1, 2], slots.Select(static slot => slot.slotIdx));
        Assert.Null(Tracker.TrackMission(1, false));
        // Frees the middle place while its neighbours stay filled, so the next mission must go to
        // 1 and not to the end.
        Missions.RewardMission(1, resolveRewards: true);
        Assert.Equal(1, Tracker.TrackMission(1, false)!.slotIdx);
    }

    /// <summary>In Arabic a card begins at the right, with the mission's picture.</summary>
    [Theory]
    [InlineData("en"), InlineData("ar")]
    public void The_button_that_exchanges_a_mission_and_the_word_New_leave_its_picture_free(string language)
    {
        Texts.Language = language;
        var card = MissionPages.Tracked(Track("7,7,100,0,1"), isNew: true);
        UIController.Instance.uiAnim!.Object.Add(card);
        Frames(3);
        float side = card.Find("Card/Picture")!.Rect.AnchorMin.X;
        // The button and the word stand on the side across from the picture: if its anchor is at
        // 0, theirs must be at 1, and the other way round in Arabic.
        Assert.All((string[])["Select", "New"], part => Assert.Equal(1 - side, card.Find(part)!.Rect.AnchorMin.X));
    }
}
