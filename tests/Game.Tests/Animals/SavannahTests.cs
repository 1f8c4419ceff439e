/*
 * Checks what sets the species apart: how they behave once angry, whether they can be steered in a
 * buck, and whether a jump can reach them. The constructor prepares a run without a herd, and most
 * tests then mount or place one variant. Anger uses up the patience of a mounted steed, so its
 * special behaviour starts without a long ride.
 */
using Game.Tests.Run;

namespace Game.Tests.Animals;

/// <summary>The abilities by which a player can tell the nine species of the savannah apart.</summary>
public class SavannahTests : RunGame
{
    public SavannahTests()
    {
        BeginRun();
        SendHerdAway();
        Rider.steed!.frontCollider!.Enabled = false;
        Play(1);
    }

    [Theory]
    [InlineData("horse0", "leaps")]
    [InlineData("buffalo0", "leaps")]
    [InlineData("zebra0", "leaps")]
    [InlineData("ostrich0", "leaps, sprints")]
    [InlineData("elephant0", "throws")]
    [InlineData("giraffe0", "throws")]
    [InlineData("vulture0", "swoops")]
    [InlineData("lion0", "eats")]
    [InlineData("alligator0", "eats")]
    public void Each_has_its_own_way_of_having_had_enough(string variant, string way)
    {
        var steed = Anger(Mount(variant));
        // The set is sorted, so the joined text is alphabetical, as in "leaps, sprints", whatever
        // was seen first.
        var seen = new SortedSet<string>();
        for (double end = Time.Real + 6; Time.Real < end && Rider.state == PlayerState.riding; Loop.Frame())
        {
            KeepToTheMiddle(steed);
            // A flyer counts as swooping below a height of 1, and others as leaping above 0.8.
            if (steed.IsFlyer() ? steed.Position.Y < 1 : steed.Position.Y > 0.8f) seen.Add(steed.IsFlyer() ? "swoops" : "leaps");
            if (steed.anim!.State().Is("sprinting")) seen.Add("sprints");
        }
        // A rider who is off but not flying has been eaten.
        if (Rider.state != PlayerState.riding) seen.Add(Rider.state == PlayerState.flying ? "throws" : "eats");
        Assert.Equal(way, string.Join(", ", seen));
        NothingWentWrong();
    }

    [Theory]
    [InlineData("zebra0", true)]
    [InlineData("buffalo0", false)]
    public void Only_a_zebra_can_be_steered_in_the_middle_of_a_buck(string variant, bool follows)
    {
        var steed = Anger(Mount(variant));
        // Steering starts only once the steed is off the ground, since on the ground it would say
        // nothing about the buck.
        PlayUntil(() => steed.Position.Y > 0.3f, atMost: 2);
        steed.Turn(20);
        Frames(1);
        Assert.Equal(follows, MathF.Abs(Angles.Difference(0, steed.Object.Euler.Y)) > 10);
    }

    [Theory]
    [InlineData("horse0")]
    [InlineData("ostrich0")]
    [InlineData("lion0")]
    [InlineData("vulture0")]
    public void Even_the_fastest_can_be_reached_with_a_jump(string variant)
    {
        var animal = Place(variant, ahead: 25, across: 3);
        if (animal is AnimalFlyer bird) PlayUntil(() => bird.waitTimer > 1, atMost: 6);
        else PlayUntil(() => animal.Position.Z - Rider.Position.Z < 14, atMost: 8);
        // The animal is put in the rider's lane, so only distance and speed decide whether the
        // jump reaches it.
        animal.Position = animal.Position with { X = Rider.Position.X };
        Release();
        PlayUntil(() => Rider.landingRange!.targetedAnimal == animal, atMost: 3);
        Hold();
        PlayUntil(() => Rider.steed == animal, atMost: 1);
    }

    [Fact]
    public void A_vulture_beats_its_wings()
    {
        var wings = Mount("vulture0").anim!;
        Play(0.5f);
        float before = wings.State().NormalizedTime;
        Play(1);
        Assert.InRange(wings.State().NormalizedTime - before, 1, 3);
    }

    static Animal Anger(Animal steed)
    {
        // With no time left and no warning period, the steed is due to become angry at once.
        steed.angerTimer = steed.warningLength = 0;
        return steed;
    }
}
