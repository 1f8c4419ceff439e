/*
 * Checks what vaulting and leaping animals get over, how high they rise and how they come down.
 * Obstacles are handed straight to the animal's collision methods, through Bump or
 * LeapingCollision, instead of waiting until it reaches them. The frames that follow are watched
 * for the highest point, the state and the landing. The walrus test differs: nobody rides the
 * walrus, and the rider coming near sets it off.
 */
namespace Game.Tests.Rides;

public class VaulterRides : RideGame
{
    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void A_goat_gets_over_what_is_as_strong_as_its_leaps(int strength, bool clears)
    {
        var goat = Sit<AnimalVaulter>("goat");
        Bump(goat, Thing(goat, strength));
        Assert.Equal(clears ? PlayerState.riding : PlayerState.crashed, Rider.state);
        if (!clears) return;
        float highest = 0;
        // Ten frames run in any case, so a vaultState that is still none at the start cannot end
        // the loop too early.
        for (int i = 0; i < 120 && (i < 10 || goat.vaultState != VaultState.none); i++)
        {
            KeepToTheMiddle(goat);
            Loop.Frame();
            highest = MathF.Max(highest, goat.Position.Y);
        }
        Assert.InRange(highest, 2.5f, 6);
        Assert.Equal((VaultState.none, 0, PlayerState.riding), (goat.vaultState, goat.Position.Y, Rider.state));
        NothingWentWrong();
    }

    [Theory, InlineData("monkey", 9, 11), InlineData("goat", 4, 6)]
    public void Monkeys_climb_an_arch_and_goats_step_on_its_lower_beam(string species, float least, float most)
    {
        // A collider 7 high tells the two ways apart: the monkey must peak above it, at 9 to 11,
        // and the goat below it, at 4 to 6.
        const float high = 7;
        var animal = Sit<VaultingThrower>(species);
        var thing = Thing(animal, 3);
        (thing.isArch, thing.Get<Collider>()!.Size) = (true, thing.Get<Collider>()!.Size with { Y = high });
        Bump(animal, thing);
        float highest = 0;
        for (int i = 0; i < 60; i++)
        {
            KeepToTheMiddle(animal);
            Loop.Frame();
            highest = MathF.Max(highest, animal.Position.Y);
        }
        Assert.InRange(highest, least, most);
    }

    /// <summary>
    /// The limit lies between 3.4 and 3.6. Height and vault state are set by hand, so the height at
    /// the crash does not depend on the course of a real vault.
    /// </summary>
    [Theory]
    [InlineData(3.6f, PlayerState.crashed)]
    [InlineData(3.4f, PlayerState.riding)]
    public void A_wall_ends_only_a_high_vault(float height, PlayerState then)
    {
        var goat = Sit<AnimalVaulter>("goat");
        goat.vaultState = VaultState.jumping;
        goat.Position = goat.Position with { Y = height };
        var wall = Thing(goat, 99);
        wall.isLevelEdge = true;
        goat.ObstacleCrash(wall, immuneToWalls: false);
        Assert.Equal(then, Rider.state);
    }

    /// <summary>
    /// An energy of 1.3 is itself the factor, while 0.5 is raised to 0.8. The decay rate is zero,
    /// so the energy is unchanged when the factor is read a frame later.
    /// </summary>
    [Theory, InlineData(0.5f, 0.8f), InlineData(1.3f, 1.3f)]
    public void A_monkeys_strength_is_in_the_riders_jump(float energy, float factor)
    {
        var monkey = Sit<AnimalSmallVaulter>("monkey");
        (monkey.energyMaxTrue, monkey.energy, monkey.energyDecayRate) = (2, energy, 0);
        Frames(1);
        Assert.Equal(factor, monkey.playerJumpSpeedMultiplier, 2);
    }

    [Fact]
    public void A_vault_calms_a_monkey_that_warns()
    {
        var monkey = Sit<AnimalSmallVaulter>("monkey");
        monkey.energy = 0.2f;
        Frames(2);
        Assert.Equal(1, monkey.angerStage);
        // Set after the warning has begun, so that it is the vault that brings the energy back and
        // the stage down to 0.
        monkey.energyGain = 1;
        Bump(monkey, Thing(monkey, 3));
        PlayUntil(() => monkey.angerStage == 0, atMost: 1.5f);
        Assert.Equal(PlayerState.riding, Rider.state);
    }

    [Fact]
    public void An_octopus_always_rises_a_metre_above_its_reef()
    {
        const float reef = 4;
        var octopus = Sit<AnimalOctopus>("octopus");
        // Its own limit of 3 is lower than the reef of 4, so a peak of 5 has to come from the
        // height of the reef.
        octopus.jumpMaximumHeight = 3;
        var thing = Thing(octopus, 3);
        thing.Get<Collider>()!.Size = thing.Get<Collider>()!.Size with { Y = reef };
        Bump(octopus, thing);
        float highest = 0;
        for (int i = 0; i < 60; i++)
        {
            KeepToTheMiddle(octopus);
            Loop.Frame();
            highest = MathF.Max(highest, octopus.Position.Y);
        }
        Assert.Equal(reef + 1, highest, 1);
    }

    [Theory, InlineData(3, false), InlineData(5, true), InlineData(6, false)]
    public void A_dragon_leaps_over_nothing_less_than_a_temple(int strength, bool leaps)
    {
        var dragon = Sit<AnimalGreekDragon>("greekdragon");
        dragon.LeapingCollision(Thing(dragon, strength, ahead: 14));
        Assert.Equal(leaps ? LeapState.preparing : LeapState.none, dragon.leapState);
        if (!leaps) return;
        float patience = dragon.angerTimer;
        PlayUntil(() => dragon.Position.Y > 7, atMost: 1);
        // The anger timer must stand still during the rise, so the leap does not use up the
        // dragon's patience.
        Assert.Equal(patience, dragon.angerTimer, 1);
        var victim = Place("zebra0", ahead: 0);
        PlayUntil(() =>
        {
            // Keeps the zebra on the ground, 3 ahead of the dragon, so that the landing strikes it
            // wherever the dragon comes down.
            victim.Position = dragon.Position + new Vector3(0, -dragon.Position.Y, 3);
            return dragon.leapState == LeapState.recovering;
        }, atMost: 1.5f);
        Assert.Equal((0, AnimalState.crashed), (dragon.Position.Y, victim.state));
    }

    /// <summary>An animal that hits something on its way up must not rise any farther.</summary>
    [Theory]
    [InlineData("shark"), InlineData("griffin"), InlineData("pegasus"), InlineData("kirin"), InlineData("kangaroo"), InlineData("dolphin")]
    [InlineData("goat"), InlineData("monkey"), InlineData("octopus"), InlineData("dropbear"), InlineData("greekdragon")]
    public void What_has_crashed_in_the_air_only_comes_down(string species)
    {
        var animal = Sit<Animal>(species);
        Along(animal, 0.2f);
        if (animal is AnimalGriffinBackup shark) shark.runTime = 99;
        else if (animal is AnimalGriffin griffin) griffin.runCounter = 99;
        else if (animal is AnimalLeaper leaper) leaper.LeapingCollision(Thing(animal, 5, ahead: 14));
        else if (animal is VaultingThrower or DropBear) Bump(animal, Thing(animal, 3));
        float before = 0;
        // Waits for a frame that ends more than 1 above the ground and is still rising. Rises of 1
        // or more in one frame do not count, and before keeps the last height for the checks
        // below.
        PlayUntil(() =>
        {
            float rose = animal.Position.Y - before;
            before = animal.Position.Y;
            return before > 1 && rose is > 0 and < 1;
        }, atMost: 2);
        Rider.MountedCrash(hitHighObstacle: true, "test", withoutCrashAnim: false);
        for (int frame = 0; frame < 200; frame++)
        {
            Loop.Frame();
            // Compared with the previous frame and not with the peak, so a new rise of more than
            // 0.01 fails even low down.
            Assert.InRange(animal.Position.Y, -0.01f, before + 0.01f);
            before = animal.Position.Y;
        }
        Assert.Equal(0, before, 1);
    }

    [Fact]
    public void A_waiting_walrus_flops_down_once_when_the_rider_comes_near()
    {
        var walrus = (Walrus)Place("walrus0", ahead: 75);
        (walrus.state, walrus.Position) = (AnimalState.idle, walrus.Position with { Y = 1 });
        Rider.steed!.frontCollider!.Enabled = false;
        Play(0.1f);
        // From 75 away it must still wait. It starts when the gap has shrunk to about 60.
        Assert.False(walrus.alreadyAttempted);
        PlayUntil(() => walrus.alreadyAttempted, atMost: 2);
        Assert.InRange(walrus.Position.Z - Rider.Position.Z, 58, 60.5f);
        PlayUntil(() => walrus.Position.Y > 2, atMost: 0.5f);
        PlayUntil(() => walrus is { walrusState: Walrus.WalrusState.idle, Position.Y: 0 }, atMost: 2);
        // Another half second shows that it does not start a second flop.
        Play(0.5f);
        Assert.Equal(Walrus.WalrusState.idle, walrus.walrusState);
    }
}
