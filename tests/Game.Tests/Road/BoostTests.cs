/*
 * Checks that a boosted run costs a ticket at each start, retries included, and that going back to
 * the zoo switches the boost off.
 */
namespace Game.Tests.Road;

public class BoostTests : RoadGame
{
    [Fact]
    public void Every_start_of_a_boosted_run_takes_a_ticket()
    {
        OpenTheZoo();
        var boosts = BoostedRunManager.Instance;
        boosts.Initialise();
        boosts.OnNPSUnlock(boosts.unlockLevel);
        Assert.Equal(5, boosts.TicketCount);
        Assert.Contains(Scene.First<UnlockNotice>()!.Object.All<Text>(), static text => text.Term == "noticeBoost");
        WindowScreen.CloseAll();
        Frames(30);
        boosts.SetBoostState(true);
        Ride();
        // The first ride and two retries take three of the five tickets, which leaves 2.
        for (int retry = 0; retry < 2; retry++)
        {
            Rider.cannonDist = 0;
            FallAndSeeTheResults(100);
            Touch("Results/bar_bot/Next/Retry");
            PlayUntil(static () => Rider.state == PlayerState.riding, atMost: 5);
        }
        Assert.Equal(2, boosts.TicketCount);

        State.TransitionGameToZoo();
        PlayUntil(static () => State.gameState == GameState.Zoo, atMost: 10);
        Assert.False(boosts.IsBoostActive);
    }
}
