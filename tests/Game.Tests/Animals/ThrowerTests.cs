/*
 * Follows a giraffe from the rider's jump through a slowed wind-up, in which it stands still with
 * him on its back, to the throw and its running on alone.
 */
using Game.Tests.Run;

namespace Game.Tests.Animals;

public class ThrowerTests : RunGame
{
    /// <summary>The player's jump only decides in which direction he is thrown.</summary>
    [Fact]
    public void A_giraffe_winds_up_before_it_throws_the_rider()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        var giraffe = Mount("giraffe0");
        Play(1);
        Release();
        PlayUntil(() => giraffe.angerStage == 2, atMost: 0.2f);
        Assert.True(Time.Scale < 1);
        Play(0.1f);
        Assert.Equal((PlayerState.riding, 0), (Rider.state, giraffe.speed));
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 3);
        // The giraffe must pick up speed again after the throw and not stay at 0.
        PlayUntil(() => giraffe is { state: AnimalState.running, speed: > 5 }, atMost: 1);
        Assert.True(Rider.yVelocity > 0);
        NothingWentWrong();
    }
}
