namespace Game.Tests.Rides;

/// <summary>In the first moment after a landing the player cannot have steered yet, so nothing may end the ride.</summary>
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
        // The steed has either smashed the thing or stepped aside.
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

    /// <summary>Attacks miss a rider who has only just landed. A moment later they hit him.</summary>
    [Theory]
    [InlineData("alligator", true), InlineData("alligator", false), InlineData("trex", true), InlineData("trex", false)]
    [InlineData("meteor", true), InlineData("meteor", false), InlineData("wall in a leap", true), InlineData("wall in a leap", false)]
    public void Nothing_that_comes_at_him_ends_the_first_strides(string danger, bool settles)
    {
        var goat = Sit<AnimalVaulter>("goat");
        Rider.startImmunityTimer = settles ? 3 : -1;
        if (danger == "trex") Place("trex0", ahead: 0).Position = goat.Position - new Vector3(0, 0, 4);
        else if (danger == "alligator")
            for (float ahead = 5; ahead <= 10; ahead++) ((Alligator)Place("alligator0", ahead)).AttackPlayer(goat);
        else if (danger == "meteor")
        {
            var meteor = Resources.Template("Worlds/Savannah/Hazards/meteor")!.Copy(goat.Position + new Vector3(0, 0, 2)).Get<Meteor>()!;
            (meteor.meteorState, meteor.fallHeight) = (Meteor.MeteorState.falling, 0);
        }
        else
        {
            (goat.vaultState, goat.Position) = (VaultState.jumping, goat.Position with { Y = 5 });
            var wall = Thing(goat, 99);
            wall.isLevelEdge = true;
            Bump(goat, wall);
        }
        for (int frame = 0; frame < 60; frame++)
        {
            if (Rider.state == PlayerState.riding) KeepToTheMiddle(goat);
            Hold();
            Loop.Frame();
        }
        Assert.Equal(settles ? (PlayerState.riding, AnimalState.ridden) : (PlayerState.crashed, goat.state), (Rider.state, goat.state));
        NothingWentWrong();
    }

    /// <summary>
    /// A pterodactyl breaks whatever is in its way, and then flies on without its rider. One rider in fifty used to lose it in his first seconds.
    /// </summary>
    [Theory, InlineData(true), InlineData(false)]
    public void A_pterodactyl_keeps_its_rider_in_the_first_strides(bool settles)
    {
        var bird = Sit<AnimalFlyerDontCrash>("pterodactyl");
        Rider.startImmunityTimer = settles ? 3 : -1;
        var thing = Thing(bird, 3);
        Bump(bird, thing);
        Frames(2);
        Assert.Equal((true, settles ? PlayerState.riding : PlayerState.flying), (thing.smashed, Rider.state));
    }

    /// <summary>A kirin cannot turn before it comes down, 40 metres farther on.</summary>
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
