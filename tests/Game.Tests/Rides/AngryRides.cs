/*
 * Checks what single species do when they get angry or are left, and whether the rider can jump
 * when he should. Most tests sit the rider on a species, bring on its anger with Enrage, let
 * frames pass and read the states of animal and rider. Hold and Release stand for the finger:
 * letting go makes the rider jump, unless the animal keeps him. The last two tests go through the
 * species that can learn a certain pen level and collect the names of those that fail, so one run
 * reports them together.
 */
namespace Game.Tests.Rides;

public class AngryRides : RideGame
{
    [Fact]
    public void A_boar_gets_faster_for_five_seconds_and_calms_down_alone()
    {
        var boar = Sit<AnimalBoar>("boar");
        (boar.zoomMax, boar.angerTimer) = (1.6f, 0);
        Enrage(boar);
        // The pace starts at about 1.1 and grows evenly by 0.1 a second: about 1.5 after four
        // seconds, and zoomMax, 1.6, after five.
        Frames(1);
        Assert.InRange(boar.runSpeedModifier, 1.1f, 1.12f);
        Along(boar, 4);
        Assert.InRange(boar.runSpeedModifier, 1.48f, 1.53f);
        Along(boar, 1.2f);
        Assert.Equal(1.6f, boar.runSpeedModifier, 2);
        Release();
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 1);
        Frames(2);
        // The extra speed must end with the ride, or the boar would go on racing without a rider.
        Assert.Equal(1, boar.runSpeedModifier);
    }

    [Fact]
    public void Under_the_ground_nothing_reaches_a_wombat_and_nobody_leaves_it()
    {
        var wombat = Sit<Wombat>("wombat");
        Enrage(wombat);
        Assert.Equal(Wombat.WombatState.underground, wombat.wombatState);
        // The areas are entered by hand while the wombat is underground, and none may leave fire,
        // wetness or ice behind.
        foreach (var area in (EffectObstacleBase[])[new Fire(), new Water(), new Ice()]) area.HandleEvent(wombat, EffectObstacleBase.EVENT_TYPE.ENTER, true);
        Assert.Equal((false, 0, false), (Rider.onFire, wombat.wetness, wombat.isInIce));
        // Letting go would make the rider jump from other animals. Here he must still be riding
        // half a second later, and it takes a bump into another animal to throw him off.
        Release();
        Play(0.5f);
        Assert.Equal(PlayerState.riding, Rider.state);
        var zebra = Place("zebra0", ahead: 3);
        Bump(wombat, zebra);
        Frames(2);
        Assert.Equal((PlayerState.flying, AnimalState.crashed), (Rider.state, zebra.state));
    }

    /// <summary>Nobody can jump before the photo of a catch is finished, and this photo used to stay unfinished.</summary>
    [Fact]
    public void Who_goes_home_with_a_caught_wombat_can_jump_on_his_next_ride()
    {
        Sit<Wombat>("wombat").Capture();
        Frames(2);
        Assert.Equal(PlayerState.riding, Rider.state);
        Rider.Ride(Place("horse0", ahead: 0), startingAnimal: true);
        Along(Rider.steed!, 0.5f);
        Assert.Equal(PlayerState.riding, Rider.state);
        Release();
        PlayUntil(() => Rider.state == PlayerState.flying, atMost: 1);
    }

    [Fact]
    public void A_wombat_that_was_struck_below_the_ground_holds_nobody_on_the_next_animal()
    {
        Enrage(Sit<Wombat>("wombat"));
        // The crash comes while the wombat is still underground, so what it did to hold its rider
        // has no ordinary end. The rider is then revived on the spot, and his jump timer must have
        // run out after half a second on the new animal.
        Rider.MountedCrash(hitHighObstacle: true, "STRUCK", withoutCrashAnim: false);
        (Rider.safePosition, Rider.safeRevivePoint) = (Rider.Position, Rider.Position);
        Rider.SetupRevivePoint();
        Rider.RevivePlayer();
        PlayUntil(() => Rider.state == PlayerState.riding, atMost: 3);
        Along(Rider.steed!, 0.5f);
        Assert.True(Rider.canJumpTimer <= 0);
    }

    [Theory, InlineData("dolphin"), InlineData("kangaroo"), InlineData("kirin")]
    public void Some_leap_from_the_first_moment(string species)
    {
        var leaper = Sit<Animal>(species);
        Frames(3);
        // Nobody enrages these animals or lets go of them, so the height comes from the species'
        // own movement.
        Assert.True(leaper.Position.Y > 0);
    }

    [Fact]
    public void A_bird_of_the_herd_comes_from_behind_waits_once_and_climbs_away()
    {
        var vulture = (AnimalFlyer)Place("vulture0", ahead: 0);
        // The vulture is placed level with the rider but puts itself 50 m behind him.
        Assert.Equal(-50, vulture.Position.Z - Rider.Position.Z, 1);
        Rider.steed!.frontCollider!.Enabled = false;
        var seen = new List<FlyingState>();
        float before = 0;
        // Notes each state when it is first seen and stops at the third, or after 1200 frames,
        // which are 20 seconds.
        for (int i = 0; i < 1200 && seen.Count < 3; i++)
        {
            if (!seen.Contains(vulture.flyingState))
            {
                seen.Add(vulture.flyingState);
                if (vulture.flyingState == FlyingState.waiting) Assert.InRange(vulture.currDistFromTarget, 4, 6);
            }
            // When the loop ends this is the height at which the bird began to leave, so the check
            // below measures the climb from there.
            before = vulture.currentHeight;
            // Renewed in each frame, so that the rider's own animal does not get angry during the
            // long wait.
            Rider.steed.angerTimer = 100;
            KeepToTheMiddle(Rider.steed);
            Hold();
            Loop.Frame();
        }
        Assert.Equal([FlyingState.entering, FlyingState.waiting, FlyingState.leaving], seen);
        Play(0.5f);
        Assert.True(vulture.currentHeight > before + 2);
    }

    /// <summary>The bird's feet touch the water when it comes down, and it used to stay wet for ever.</summary>
    [Fact]
    public void A_bird_swoops_through_water_and_stays_dry()
    {
        const int fords = 12, each = 12;
        var vulture = Sit<AnimalFlyer>("vulture");
        Enrage(vulture);
        // The fords lie 12 m apart, from 12 to 144 m ahead, so that the bird meets water wherever
        // in these four seconds it comes down.
        for (int i = 1; i <= fords; i++)
            Resources.Template("Worlds/Savannah/Hazards/ford")!.Copy(vulture.Position with { Y = 0 } + new Vector3(0, 0, i * each));
        float lowest = 99;
        for (int i = 0; i < 40; i++)
        {
            Along(vulture, 0.1f);
            lowest = MathF.Min(lowest, vulture.Position.Y);
        }
        // Proves that the bird did come down low. If it had stayed high, being dry would mean
        // nothing.
        Assert.InRange(lowest, 0.4f, 0.9f);
        Assert.Equal(0, vulture.wetness);
    }

    /// <summary>A level of their pens is sold with this promise.</summary>
    [Fact]
    public void Coins_fall_while_one_holds_on_to_those_who_have_learned_it()
    {
        var broke = new List<string>();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            // Skips species that can't learn this level or have no template.
            if (species.GetAnimalUpgradeModifier(UpgradeKeys.specialCoins) is null || AnimalTemplates.KindOf(species.genusName) is not { } kind) continue;
            // One species pays when it speeds up, not while the rider holds on.
            if (!kind.IsAssignableTo(typeof(AnimalZoomer)) && kind != typeof(AnimalGliderZoomer) || kind == typeof(AnimalZoomerCharge)) continue;
            Recover();
            var animal = Sit<Animal>(species.genusName.Name, (UpgradeKeys.specialCoins, 10));
            Enrage(animal);
            // Money adds up over the species, so each one is measured against what was there
            // before it moved. It gets up to ten stretches of six seconds.
            int before = AdManager.Instance.EachRunMoney;
            // Some species only drop coins at every second move.
            for (int tries = 0; tries < 10 && AdManager.Instance.EachRunMoney <= before; tries++) Along(animal, 6);
            if (AdManager.Instance.EachRunMoney <= before) broke.Add(species.genusName.Name);
        }
        Assert.Empty(broke);
    }

    /// <summary>For some species patience is part of their energy, and this level of their pens used to have no effect on them.</summary>
    [Fact]
    public void Who_has_learned_to_stay_calm_for_longer_does_so()
    {
        var nervous = new List<string>();
        foreach (var species in AnimalManager.Instance.GetAnimalsMeta())
        {
            if (species.GetAnimalUpgradeModifier(UpgradeKeys.rideLength) is null || AnimalTemplates.KindOf(species.genusName) is null) continue;
            // Level 10 has to add at least five seconds to the patience that the same species has
            // at level 0. Patience recovers the rider and sits him down anew for both, so neither
            // ride affects the other.
            if (Patience(species.genusName.Name, learned: 10) < Patience(species.genusName.Name, learned: 0) + 5) nervous.Add(species.genusName.Name);
        }
        Assert.Empty(nervous);

        static float Patience(string species, float learned)
        {
            Recover();
            var animal = Sit<Animal>(species, (UpgradeKeys.rideLength, learned));
            Along(animal, 0.1f);
            return animal.angerTimer;
        }
    }
}
