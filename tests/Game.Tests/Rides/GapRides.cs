namespace Game.Tests.Rides;

public class GapRides : Run.RunGame
{
    const float OverTheGap = -12;

    [Theory, InlineData("horse", true), InlineData("kirin", false)]
    public void Only_a_kirin_walks_over_a_gap(string species, bool falls)
    {
        var piece = Promenade();
        var steed = Mount(species + "0");
        steed.Position = piece.Position + new Vector3(OverTheGap, 0, AmidTheGaps);
        steed.frontCollider!.Object.On = true;
        for (int frame = 0; frame < 50; frame++)
        {
            Hold();
            Loop.Frame();
        }
        Assert.Equal(falls, steed.state == AnimalState.falling || Rider.state == PlayerState.crashed);
        NothingWentWrong();
    }

    [Theory, InlineData(0, 0.25f), InlineData(OverTheGap, -30)]
    public void A_bird_that_has_crashed_rests_on_the_ground_if_there_is_some(float across, float height)
    {
        var piece = Promenade();
        var vulture = (AnimalFlyer)Place("vulture0", ahead: 20);
        vulture.Position = piece.Position + new Vector3(across, 4, AmidTheGaps);
        vulture.state = AnimalState.crashed;
        Play(4);
        Assert.Equal(height, vulture.Position.Y, 1);
    }
}
