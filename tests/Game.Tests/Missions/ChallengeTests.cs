/*
 * Checks the three daily challenges: how they are drawn, how rides add to them, how they are paid,
 * and how a day gives way to the next. SetNewDay ends a set, and asking for the missions
 * afterwards yields the new one, so a forced type has to be set between the two calls. Progress
 * that belongs to one ride is settled when the ride ends, so those tests open and close rides
 * themselves. Tests that press buttons must show the main window first, since the helper for
 * buttons searches in it.
 */
namespace Game.Tests.Missions;

public sealed class ChallengeTests : MissionGame
{
    static DailyMissionManager Days => DailyMissionManager.Instance;
    static DailyMissionDataController Challenges => Days.dataController;

    static string[] Ids => [.. Challenges.GetUnselectedMissions().Select(static c => c.missionId)];

    /// <summary>A challenge of this kind, whatever would be drawn.</summary>
    static DailyMissionData Only(DailyMissionType type)
    {
        // The order matters: the old set is dropped, the type is forced, and only then does the
        // request below draw. A type forced after the draw would come too late for this set.
        Challenges.SetNewDay();
        Challenges.forcedMissionType = type;
        return Challenges.GetUnselectedMissions().First(c => c.missionType == type);
    }

    [Fact]
    public void A_day_has_one_of_each_difficulty_and_keeps_them_over_a_restart()
    {
        string[] today = Ids;
        // The list is also sorted by difficulty, and other tests rely on the first challenge being
        // the easiest.
        Assert.Equal([0, 1, 2], Challenges.GetUnselectedMissions().Select(static c => c.difficulty));
        ComeBack(daysLater: 0);
        Assert.Equal(today, Ids);
    }

    /// <summary>The player is in his zoo at midnight, or the game is closed. He has taken one of the three rewards himself.</summary>
    [Theory, InlineData(true), InlineData(false)]
    public void What_was_earned_and_not_taken_comes_at_midnight(bool isOpen)
    {
        Grow(24);
        foreach (var challenge in Challenges.GetUnselectedMissions()) challenge.AddProgress(challenge.missionTarget);
        // Counts as taken without adding coins. Two challenges and the extra for all three remain,
        // which makes the 3 to claim below.
        Challenges.GetUnselectedMissions()[0].MarkPaid();
        // Part 0 is left out because the first challenge is already marked as paid.
        int worth = Enumerable.Range(1, 3).Sum(static part => Challenges.GetMissionReward(24, part)), coins = EconomyManager.Instance.CurrentMoney;
        Assert.Equal((3, true), (Challenges.ToClaim, worth > 10_000));
        // The branch with the closed game starts again from the storage, so the finished
        // challenges have to be in it.
        Cloud.Provider.Storage.Save();
        if (isOpen) Pass(TimeSpan.FromDays(1));
        else
        {
            ComeBack(daysLater: 1);
            TouchToStart();
        }
        PlayUntil(() => EconomyManager.Instance.CurrentMoney >= coins + worth, atMost: 90);
        // The wait above ends as soon as enough coins are there. These further frames give a
        // second payment the time to show, and the exact comparison would then fail.
        Frames(600);
        Assert.Equal((coins + worth, 0), (EconomyManager.Instance.CurrentMoney, Challenges.ToClaim));
        NothingWentWrong();
    }

    /// <summary>A ride of 782 out of 1,200 metres used to be shown as no progress at all.</summary>
    [Fact]
    public void A_challenge_for_one_ride_tells_how_near_the_best_one_came()
    {
        var far = Only(DailyMissionType.RunDistance);
        // The far ride comes first and a short one after it. Reached must stay at the target less
        // 300, so neither the last ride nor the sum decides.
        foreach (int metres in (int[])[(int)far.missionTarget - 300, 20]) Days.ReachInOneRide(DailyMissionType.RunDistance, metres);
        Assert.Equal((far.missionTarget - 300, false), (far.Reached, far.IsFinish));
        Days.ReachInOneRide(DailyMissionType.RunDistance, (int)far.missionTarget + 1);
        Assert.True(far.IsFinish);
        Challenges.SetNewDay();
        // The same object is asked again, so the new day has to clear the best ride on the old
        // challenge too.
        Assert.Equal(0, far.Reached);
    }

    [Fact]
    public void The_first_day_begins_behind_the_lesson()
    {
        // During the lesson there is no set at all, rather than three hidden challenges.
        TutorialController.Instance.SetTutorialState(eTutorialState.Savannah);
        Assert.Empty(Ids);
        TutorialController.Instance.SetTutorialState(eTutorialState.Inactive);
        Assert.Equal(3, Ids.Length);
    }

    /// <summary>
    /// The type and the sixth field are read without regard to case, and the fifth may be empty. An
    /// unknown name or a line that ends too early gives null instead of an exception.
    /// </summary>
    [Theory]
    [InlineData("a,rundistance,2.5,1,,normal,key", 2.5f)]
    [InlineData("a,Flying,2,1,1,Normal,key", null)]
    [InlineData("a,RunDistance,2,1,1,Nowhere,key", null)]
    [InlineData("a,RunDistance,2", null)]
    public void A_line_makes_a_challenge_or_none(string line, float? target) => Assert.Equal(target, DailyMissionData.Create(line)?.missionTarget);

    [Fact]
    public void Closed_features_never_ask_for_anything()
    {
        DailyMissionType[] closed =
        [
            DailyMissionType.LuckDraw, DailyMissionType.StartRunWithProp, DailyMissionType.RunPVPGame, DailyMissionType.PVPWiner, DailyMissionType.BreedingMatch
        ];
        // The draw varies, so a single day would prove little. Sixty days give a closed type many
        // chances to turn up.
        for (int day = 0; day < 60; day++)
        {
            Challenges.SetNewDay();
            Assert.DoesNotContain(Challenges.GetUnselectedMissions(), c => closed.Contains(c.missionType));
        }
    }

    /// <summary>"Tame 5 animals" would keep somebody who lacks one from the coins for all three, day after day.</summary>
    [Fact]
    public void Who_has_nearly_everything_is_not_asked_for_more_than_he_lacks()
    {
        Grow(24);
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            Own([.. species.animalVariantsMeta.Select(static skin => skin.id)]);
            // All species are upgraded to the full except the yak, which stays one level short.
            // With the one animal removed below, exactly one of each remains to be had.
            Owned.SetGenusUpgradeLevel(species.genusName, species.upgradeModifiers.Count - (species.genusName == GenusName.yak ? 1 : 0));
        }
        Owned.RemoveAnimalDatabase("yak5");
        // Confirms the setup before the draws. If more were lacking, the days below would check
        // something else.
        Assert.Equal((1, 1), (ChallengeRules.AnimalsToTame, ChallengeRules.PenLevelsToBuy));
        for (int day = 0; day < 60; day++)
        {
            Challenges.SetNewDay();
            Assert.DoesNotContain(Challenges.GetUnselectedMissions(),
                static challenge => challenge.missionType is DailyMissionType.CaptureAnimal or DailyMissionType.EnclosureUpgrade);
        }
    }

    /// <summary>At this level a cruise lasts six hours.</summary>
    [Theory]
    [InlineData(12, true), InlineData(16, true), InlineData(19, false), InlineData(23, false)]
    public void Who_comes_in_the_evening_is_not_asked_to_open_the_gates_twice(int hour, bool isAsked)
    {
        ZooManager.Instance.cruiseCount.Value = 20;
        // Goes to the next midnight first and then to the hour, so the result does not depend on
        // the time at which the test begins.
        Pass(TimeSpan.FromSeconds(Days.GetSecondsTillNextDay()) + TimeSpan.FromHours(hour));
        Frames(2);
        Challenges.SetNewDay();
        Challenges.forcedMissionType = DailyMissionType.TouristCoinCollect;
        Assert.Equal(isAsked, Challenges.GetUnselectedMissions().Exists(static challenge => challenge.missionType == DailyMissionType.TouristCoinCollect));
    }

    [Fact]
    public void Crates_count_within_a_ride_and_minutes_over_all()
    {
        var crates = Only(DailyMissionType.SmashBoxObstacle);
        Days.OnGameTransition();
        var crate = new GameObject("crate").Add<Pickup>();
        for (int i = 0; i < 9; i++) Days.OnPickupCollected(crate);
        Days.OnGameEnd();
        // Nine crates fall short of the ten needed, and the ride leaves nothing behind. Twelve in
        // the next ride are enough alone, but count only once it has ended.
        Assert.Equal(0, crates.Progress);
        Days.OnGameTransition();
        for (int i = 0; i < 12; i++) Days.OnPickupCollected(crate);
        Assert.False(crates.IsFinish);
        Days.OnGameEnd();
        Assert.True(crates.IsFinish);

        var minutes = Only(DailyMissionType.RunTotalTime);
        Days.OnGameTransition();
        // At 60 frames a second this is 90.5 seconds, or about 1.51 minutes. The 5 seconds after
        // the pause would make it 1.59 and break the tolerance of 0.02.
        Frames(90 * 60 + 30);
        Days.OnGamePaused();
        Frames(5 * 60);
        Days.OnGameEnd();
        Assert.Equal(1.5f, minutes.Progress, 0.02f);
    }

    [Fact]
    public void Each_crate_is_told_until_there_are_enough()
    {
        var challenge = Only(DailyMissionType.SmashBoxObstacle);
        Days.OnGameTransition();
        var crate = new GameObject("crate").Add<Pickup>();
        var told = new HashSet<string>();
        var bar = Scene.First<NotificationBar>()!;
        for (int frame = 0; frame < 60 * 5; frame++)
        {
            // One crate in each fifth frame from 0 to 55 makes twelve, two more than are needed.
            if (frame % 5 == 0 && frame < 60) Days.OnPickupCollected(crate);
            Loop.Frame();
            // Read in each frame while the bar is visible, so a number that is skipped would be
            // missing. The set keeps one copy of a text that stays for many frames.
            if (bar.notificationCanvasGroup.Alpha > 0) told.Add(bar.notificationProgressText.Value + (bar.notificationImageCheckmark.On ? " done" : ""));
        }
        Assert.Equal([.. Enumerable.Range(1, 9).Select(static n => $"{n}/10"), "10/10 done"], told);
        // The ride is still going on, so the challenge itself holds nothing yet. ProgressSoFar
        // adds the running ride and does not stop at ten.
        Assert.Equal((0, 12), (challenge.Progress, Days.ProgressSoFar(challenge)));
    }

    [Fact]
    public void A_day_ends_at_the_players_midnight_but_never_during_a_ride()
    {
        string[] today = Ids;
        Challenges.AdCount = 2;
        GM.Instance.SetGameState(GameState.Game);
        // Midnight lies 100 seconds back from here on, while the game is still in a ride.
        Pass(TimeSpan.FromSeconds(Days.GetSecondsTillNextDay() + 100));
        Frames(61 * 60);
        Assert.Equal(today, Ids);
        Assert.Equal(2, Challenges.AdCount);
        // Back in the zoo, two frames are enough to begin the new day. The count of films shows
        // it, since it falls back to 0.
        GM.Instance.SetGameState(GameState.Zoo);
        Frames(2);
        Assert.Equal(0, Challenges.AdCount);
        Assert.InRange(Days.GetSecondsTillNextDay(), 23 * 3600, 24 * 3600);
    }

    static Button OnScreen(string name)
    {
        // Needs ShowMainUI to have been called. The refresh brings the buttons up to date, and
        // hidden ones are searched too, so finding a button does not prove that it is visible.
        Days.GetMainUI()!.RefreshUI();
        return Days.GetMainUI()!.Object.All<Button>(hidden: true).First(b => b.Object.Name == name);
    }

    [Theory]
    [InlineData(2, false), InlineData(3, true)]
    public void What_is_finished_is_paid_once_and_all_three_bring_something_more(int finished, bool withExtra)
    {
        Days.ShowMainUI();
        Frames(3);
        var today = Challenges.GetUnselectedMissions()[..finished];
        foreach (var challenge in today) challenge.AddProgress(challenge.missionTarget);
        // The third finished challenge adds the extra reward: two give 2 to claim, three give 4.
        Assert.Equal(finished + (withExtra ? 1 : 0), Challenges.ToClaim);
        var button = OnScreen("ClaimAll");
        // The button in the zoo keeps its dot as long as there is anything left to earn today.
        var door = HomeButtons.All.Single(static b => b.Name == "Missions");
        Assert.True(door.IsNew());
        // Worked out before the first press, while the rewards are still open.
        int purse = EconomyManager.Instance.CurrentMoney,
            expected = today.Sum(static c => c.rewardCount) + (withExtra ? Challenges.GetMissionAdditionReward(0) : 0);
        button.Click.Invoke();
        // A second press in the same frame must not pay again.
        button.Click.Invoke();
        Frames(5);
        Assert.Equal(purse + expected, EconomyManager.Instance.CurrentMoney);
        Assert.Equal((withExtra, 0, !withExtra), (Challenges.IsExtraRewardClaimed, Challenges.ToClaim, door.IsNew()));
    }

    [Fact]
    public void Whoever_takes_the_extra_reward_first_can_still_take_the_others()
    {
        Days.ShowMainUI();
        Frames(3);
        var today = Challenges.GetUnselectedMissions();
        foreach (var challenge in today) challenge.AddProgress(challenge.missionTarget);
        int purse = EconomyManager.Instance.CurrentMoney;
        for (int left = 4; left > 0; left--)
        {
            Assert.Equal(left, Challenges.ToClaim);
            // The first button found belongs to the extra reward, as the check below shows. The
            // remaining three presses take the challenges themselves.
            OnScreen("Claim").Click.Invoke();
            Assert.True(Challenges.IsExtraRewardClaimed);
        }
        Frames(5);
        Assert.Equal(purse + today.Sum(static c => c.rewardCount) + Challenges.GetMissionAdditionReward(0), EconomyManager.Instance.CurrentMoney);
    }

    [Fact]
    public void Two_films_a_day_bring_others_for_what_is_not_finished()
    {
        Days.ShowMainUI();
        Frames(3);
        var done = Challenges.GetUnselectedMissions()[0];
        done.AddProgress(done.missionTarget);
        OfferVideos();
        for (int film = 1; film <= 2; film++)
        {
            string[] before = Ids;
            OnScreen("Film").Click.Invoke();
            PlayUntil(() => Challenges.AdCount == film, atMost: 20);
            // The finished challenge keeps its place and its reward. Only the two open ones are
            // exchanged.
            Assert.Equal([true, false, false], Ids.Zip(before, static (now, then) => now == then));
            // Waits for the next film. After the second round it also ensures that the button is
            // off because of the limit of two, not for lack of a film.
            PlayUntil(static () => AdManager.Instance.IsVideoAdReady(), atMost: 10);
        }
        Assert.False(OnScreen("Film").Interactable);
    }

    [Fact]
    public void An_animal_that_was_ridden_for_the_old_challenges_counts_for_the_new_ones()
    {
        var zebra = AnimalManager.Instance.GetAnimalVariant("zebra1")!;
        Days.AddAnimalDataForStartRun(zebra);
        // Has to be set before BringOthers, which draws the new set.
        Challenges.forcedMissionType = DailyMissionType.StartRunWithDifferentAnimal;
        Days.BringOthers();
        Days.AddAnimalDataForStartRun(zebra);
        // The zebra was already ridden today. If that record outlived the exchange, this ride
        // would not count as a different animal and the progress would stay 0.
        Assert.Equal(1, Challenges.GetUnselectedMissions().Find(static c => c.missionType == DailyMissionType.StartRunWithDifferentAnimal)!.Progress);
    }
}
