/*
 * Checks the size of the landing ring and which animal in it the lasso picks. The tests set the
 * jump count or the list of possible targets by hand and ask the range directly, without a jump.
 */
namespace Game.Tests.Run;

public class LassoTests : RunGame
{
    /// <summary>
    /// The ring shrinks quickly at first: it loses 0.45 over ten landings, and only 0.4 over the
    /// next fifty.
    /// </summary>
    [Theory]
    [InlineData(0, 1.2f)]
    [InlineData(10, 0.75f)]
    [InlineData(60, 0.35f)]
    public void Every_landing_wears_the_lasso_down_to_a_third(int landings, float size)
    {
        BeginRun();
        Rider.jumpCount = landings;
        Rider.landingRange!.UpdateLassoSize(0);
        Assert.Equal(size, Rider.landingRange.Object.LocalScale.X, 0.001f);
    }

    [Fact]
    public void One_that_the_zoo_can_take_goes_before_a_nearer_one()
    {
        BeginRun();
        SendHerdAway();
        Play(1);
        ZooManager.Instance.AddDatabaseAnimal("buffalo0");
        var owned = Place("buffalo0", ahead: 4, across: 1);
        var wanted = Place("giraffe0", ahead: 5, across: -2);
        Assert.Equal((false, true), (LandingRange.IsAnimalCapturable(owned), LandingRange.IsAnimalCapturable(wanted)));
        var range = Rider.landingRange!;
        range.possibleLandingTargets.AddRange([owned, wanted]);
        Assert.Same(wanted, range.GetLandingTarget());

        // An animal behind a rock is only chosen when there is no other.
        var rock = Scene.Add(new GameObject("rock") { Layer = Layers.Obstacle });
        rock.Add<Collider>(c => c.Size = new(2, 9, 0.4f));
        // The rock covers the two metres left of the rider's line, and the buffalo stands to the
        // right, so only the giraffe is hidden.
        rock.Position = (Rider.Position + wanted.Position) / 2;
        Assert.Same(owned, range.GetLandingTarget());
        range.possibleLandingTargets.Remove(owned);
        Assert.Same(wanted, range.GetLandingTarget());
    }
}
