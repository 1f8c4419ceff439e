namespace Game.Tests.Missions;

public sealed class ChallengeTests : MissionGame
{
    static DailyMissionManager Days => DailyMissionManager.Instance;
    static DailyMissionDataController Challenges => Days.dataController;

    static string[] Ids => [.. Challenges.GetUnselectedMissions().Select(static c => c.missionId)];

    /// <summary>One challenge of a kind for the day, whatever chance would choose.</summary>
    static DailyMissionData Only(DailyMissionType type)
    {
        Challenges.SetNewDay();
        Challenges.forcedMissionType = type;
        return Challenges.GetUnselectedMissions().First(c => c.missionType == type);
    }

    [Fact]
    public void A_day_has_one_of_each_difficulty_and_keeps_them_over_a_restart()
    {
        string[] today = Ids;
        Assert.Equal([0, 1, 2], Challenges.GetUnselectedMissions().Select(static c => c.difficulty));
        ComeBack(daysLater: 0);
        Assert.Equal(today, Ids);
    }

    [Theory]
    [InlineData("a,rundistance,2.5,1,,normal,key", 2.5f)]
    [InlineData("a,Flying,2,1,1,Normal,key", null)]
    [InlineData("a,RunDistance,2,1,1,Nowhere,key", null)]
    [InlineData("a,RunDistance,2", null)]
    public void A_line_makes_a_challenge_or_none(string line, float? target) => Assert.Equal(target, DailyMissionData.Create(line)?.missionTarget);

    [Fact]
    public void Closed_features_never_ask_for_anything()
    {
        DailyMissionType[] closed = [DailyMissionType.LuckDraw, DailyMissionType.StartRunWithProp, DailyMissionType.RunPVPGame, DailyMissionType.PVPWiner, DailyMissionType.BreedingMatch];
        for (int day = 0; day < 60; day++)
        {
            Challenges.SetNewDay();
            Assert.DoesNotContain(Challenges.GetUnselectedMissions(), c => closed.Contains(c.missionType));
        }
    }

    [Fact]
    public void Crates_count_within_a_ride_and_minutes_over_all()
    {
        var crates = Only(DailyMissionType.SmashBoxObstacle);
        Days.OnGameTransition();
        var crate = new GameObject("crate").Add<Pickup>();
        for (int i = 0; i < 9; i++) Days.OnPickupCollected(crate);
        Days.OnGameEnd();
        Assert.Equal(0, crates.Progress);
        Days.OnGameTransition();
        for (int i = 0; i < 12; i++) Days.OnPickupCollected(crate);
        Assert.False(crates.IsFinish);
        Days.OnGameEnd();
        Assert.True(crates.IsFinish);

        var minutes = Only(DailyMissionType.RunTotalTime);
        Days.OnGameTransition();
        Frames(31 * 60);
        Days.OnGamePaused();
        Frames(10 * 60);
        Days.OnGameEnd();
        Assert.InRange(minutes.Progress, 0.48f, 0.53f);
    }

    [Fact]
    public void A_film_brings_others_for_what_is_still_to_do()
    {
        var today = Challenges.GetUnselectedMissions();
        var other = Challenges.RefreshMissionOfDifficulty(0, today[0].missionId);
        Assert.NotEqual(today[0].missionId, other!.missionId);
        Assert.Equal([other.missionId, today[1].missionId, today[2].missionId], Ids);
    }

    [Fact]
    public void All_three_pay_once_and_bring_something_more()
    {
        Days.ShowMainUI();
        Frames(3);
        var today = Challenges.GetUnselectedMissions();
        foreach (var challenge in today) challenge.AddProgress(challenge.missionTarget);
        Assert.Equal(4, Challenges.ToClaim);
        Days.GetMainUI()!.RefreshUI();
        int purse = EconomyManager.Instance.CurrentMoney, expected = today.Sum(static c => c.rewardCount) + Challenges.GetMissionAdditionReward(0);
        var button = Days.GetMainUI()!.Object.All<Button>(hidden: true).First(static b => b.Object.Name == "ClaimAll");
        button.Click.Invoke();
        button.Click.Invoke();
        Frames(5);
        Assert.Equal(purse + expected, EconomyManager.Instance.CurrentMoney);
        Assert.True(Challenges.IsExtraRewardClaimed);
        Assert.Equal(0, Challenges.ToClaim);
    }
}
