namespace Game.Tests.Run;

public class JumpTests : RunGame
{
    [Fact]
    public void Letting_go_jumps_and_touching_again_lands_on_the_next_animal()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        var zebra = Place("zebra0", ahead: 16);
        Release();
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 0.1f);
        PlayUntil(() => Rider.landingRange!.targetedAnimal == zebra, atMost: 3);
        Hold();
        PlayUntil(() => Rider.state == PlayerState.riding, atMost: 1);
        Assert.Same(zebra, Rider.steed);
        Assert.Equal(1, Rider.jumpCount);
        NothingWentWrong();
    }
}
