namespace Game.Tests.Rides;

/// <summary>Right after a landing nobody can have steered yet.</summary>
public class FirstStrideRides : RideGame
{
    Animal Land()
    {
        var zebra = Place("zebra0", ahead: 0);
        Rider.Run(Rider.LandingSequence(zebra));
        PlayUntil(() => Rider.steed == zebra && Rider.state == PlayerState.riding, atMost: 1);
        return zebra;
    }

    [Theory]
    [InlineData("boulder", 10, PlayerState.riding)]
    [InlineData("baobab", 10, PlayerState.riding)]
    [InlineData("boulder", 45, PlayerState.crashed)]
    public void What_stood_behind_a_landing_bursts_or_is_passed(string prop, float ahead, PlayerState then)
    {
        var zebra = Land();
        var thing = Thing(zebra, strength: 3, prop, ahead);
        PlayUntil(() => Rider.state == PlayerState.crashed || zebra.Position.Z > thing.Position.Z + 4, atMost: 3);
        Assert.Equal(then, Rider.state);
        if (then != PlayerState.riding) return;
        // One of both shows why he still rides.
        Assert.True(thing.smashed || MathF.Abs(zebra.Position.X - thing.Position.X) > 2);
    }

    [Fact]
    public void Who_runs_there_steps_aside()
    {
        var zebra = Land();
        var buffalo = Place("buffalo0", ahead: 3);
        Bump(zebra, buffalo);
        Assert.Equal((PlayerState.riding, AnimalState.knockback), (Rider.state, buffalo.state));
    }

    /// <summary>It turns only when it comes down, 40 metres farther on.</summary>
    [Fact]
    public void A_wall_leads_a_kirin_along()
    {
        var kirin = Sit<AnimalKirin>("kirin");
        Along(kirin, 0.3f);
        kirin.frontCollider!.Object.On = true;
        kirin.Object.LocalEuler = new(0, 30, 0);
        for (int frame = 0; frame < 90; frame++)
        {
            Assert.Equal(PlayerState.riding, Rider.state);
            Hold();
            Loop.Frame();
        }
        Assert.InRange(kirin.Position.X, 5, Track.GetPathStateAt(kirin.Position.Z).rightWallX);
    }
}
