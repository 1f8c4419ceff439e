/*
 * Checks that the bar in the results opens the rewards of the day, and that it goes away once they
 * are claimed but not after a mere look.
 */
namespace Game.Tests.Road;

public sealed class ChallengeBarTests : RoadGame
{
    static DailyMissionManager Days => DailyMissionManager.Instance;

    [Fact]
    public void The_bar_leads_to_the_rewards_of_the_day_and_goes_when_they_are_taken()
    {
        OpenTheZoo();
        KnowMissions();
        Ride();
        var challenge = Days.dataController.GetUnselectedMissions()[0];
        // Progress equal to the target makes the challenge ready to be claimed.
        Days.AddProgress(challenge.missionType, challenge.missionTarget, suppressNotification: true);
        Assert.Equal(1, Days.dataController.ToClaim);
        FallAndSeeTheResults();

        var bar = Hud.offerBarList!.All<OfferBar>().Single(static bar => bar.offerText!.Value == Texts.Get("challengesWait"));
        // Worked out once and tapped twice, so the bar must also stay in its place after the first
        // look.
        var open = MiddleOf(bar.Object.GetInChildren<Button>()!.Object);
        Tap(open);
        Frames(60);
        Days.HideMain();
        Frames(60);
        Assert.True(bar.Object.On);

        Tap(open);
        Frames(60);
        Tap(MiddleOf(Days.GetMainUI()!.Object.All<Button>().First(static button => button.Object is { Name: "Claim", Shown: true }).Object));
        Frames(90);
        Assert.Equal(0, Days.dataController.ToClaim);
        Days.HideMain();
        PlayUntil(() => !bar.Object.On, atMost: 3);
        NothingWentWrong();
    }
}
