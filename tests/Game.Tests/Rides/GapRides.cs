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

    /// <summary>The butterfly used to be a caterpillar again, and a griffin ran, even above a gap.</summary>
    [Theory, InlineData("butterfly"), InlineData("griffin"), InlineData("dragon"), InlineData("pegasus")]
    public void Whoever_lets_go_of_a_flying_animal_only_to_pause_flies_on(string species)
    {
        const float high = 3;
        BeginRun();
        SendHerdAway();
        var steed = Mount(species + "0");
        if (species == "butterfly") Tire(steed);
        PlayUntil(() => FliesHigh(steed), atMost: 12);
        Release();
        Frames(12);
        Assert.Equal(PlayerState.flying, Rider.state);
        Rider.TakeBackTheJump();
        Hold();
        Frames(2);
        Assert.Equal((PlayerState.riding, true), (Rider.state, steed.Position.Y > high));

        static bool FliesHigh(Animal steed)
        {
            Hold();
            KeepToTheMiddle(steed);
            return steed.Position.Y > high + 1;
        }
    }
}
