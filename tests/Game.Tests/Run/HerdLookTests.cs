/*
 * Checks what can be seen of the animals during a run: how high a swimmer carries its rider, the
 * colour of dust, how animals in the line of sight turn transparent, and how coats differ. Most
 * tests send the herd away first, so that only the animals they place or mount themselves can
 * affect the result. They then play frames and read positions or the renderer's Alpha and Tint,
 * which need some time to reach their new values.
 */
namespace Game.Tests.Run;

public class HerdLookTests : RunGame
{
    [Fact]
    public void A_swimmer_carries_its_rider_above_the_floor_and_sinks_when_it_crashes()
    {
        BeginRun(Area.ocean);
        SendHerdAway();
        var (dolphin, shape) = (Mount("dolphin0"), AnimalLook.Shape("dolphin"));
        PlayUntil(() => dolphin.Position.Z > 30, atMost: 3);
        // The range leaves room for bobbing: with a seat at 1 and a Hover of 0.4, anything from
        // 1.2 to 1.8 passes.
        Assert.InRange(dolphin.playerJoint!.Position.Y - dolphin.Position.Y, shape.Seat.Y + shape.Hover / 2, shape.Seat.Y + shape.Hover * 2);
        float swimming = Lift(dolphin);

        Rider.MountedCrash(hitHighObstacle: true, "", withoutCrashAnim: false);
        dolphin.SeatMoves(true);
        Play(2);
        // Compared with its own height while swimming, so the test does not depend on where
        // exactly the seat is. It must have sunk by more than half of Hover.
        Assert.True(Lift(dolphin) < swimming - shape.Hover / 2, $"{Lift(dolphin)} after {swimming}");

        static float Lift(Animal animal) => animal.playerJoint!.Position.Y - animal.Position.Y;
    }

    [Theory]
    [InlineData(Area.Savannah, true), InlineData(Area.arctic, false)]
    public void Dust_has_the_colour_of_the_ground(Area area, bool isWarm)
    {
        BeginRun(area);
        var runner = Place("reindeer0", ahead: 20);
        Play(1);
        // Single throws unless the animal has exactly one trace of dust.
        var dust = runner.traces.Single(static trace => trace.Style.Matter == Matter.Dust).Colour;
        Assert.True(isWarm ? dust.R > dust.B : dust.B > dust.R, $"{dust}");
    }

    [Fact]
    public void A_bird_that_was_left_does_not_hide_the_next_animal()
    {
        BeginRun();
        SendHerdAway();
        var bird = Mount("vulture0");
        Play(1);
        // It must be solid while he rides it, or the fading below could not be put down to his
        // leaving.
        Assert.Equal(1, bird.skinnedMeshRenderer!.Alpha);
        Release();
        PlayUntil(static () => Rider.state == PlayerState.flying, atMost: 0.2f);
        PlayUntil(() => bird.skinnedMeshRenderer.Alpha < 0.5f, atMost: 0.6f);
    }

    [Fact]
    public void A_bird_that_comes_from_behind_is_seen_through_until_it_has_passed()
    {
        BeginRun();
        SendHerdAway();
        var bird = Place("vulture0", ahead: 0);
        PlayUntil(() => bird.Position.Z > Rider.Position.Z - 8, atMost: 5);
        // See-through, but not gone: the lower bound demands that the player can still make the
        // bird out.
        Assert.InRange(bird.skinnedMeshRenderer!.Alpha, 0.1f, 0.5f);
        PlayUntil(() => bird.skinnedMeshRenderer.Alpha == 1, atMost: 3);
    }

    /// <summary>The rider wants to reach them, and to see the road.</summary>
    [Theory, InlineData(0.5f), InlineData(-0.5f)]
    public void A_bird_keeps_the_rider_company_beside_him(float across)
    {
        BeginRun();
        SendHerdAway();
        // The bird is put 12 ahead, 3 up and only half a metre aside, so it has to move out to at
        // least 4 by itself. Either side is accepted, since the distance is taken without its
        // sign.
        var bird = (AnimalFlyer)Place("vulture0", ahead: 12, across);
        (bird.Position, bird.flyingState) = (Rider.Position + new Vector3(across, 3, 12), FlyingState.waiting);
        for (int frame = 0; frame < 120; frame++)
        {
            Hold();
            Loop.Frame();
        }
        Assert.InRange(MathF.Abs(bird.Position.X - Rider.Position.X), 4, 12);
    }

    [Fact]
    public void Whoever_runs_between_camera_and_steed_is_seen_through()
    {
        BeginRun();
        SendHerdAway();
        var (zebra, giraffe) = (Seen("zebra0"), Seen("giraffe0"));
        // The places are measured from the steed. Four metres behind it, the zebra stands in the
        // camera's way; 2.4 aside or 12 ahead it does not, and has to stay solid.
        Assert.InRange(AlphaAt(zebra, 0, -4), 0, 0.5f);
        Assert.Equal(1, AlphaAt(zebra, -2.4f, -3));
        Assert.Equal(1, AlphaAt(zebra, 0, 12));
        // Its body is lower than the line of sight there, its head is not.
        Assert.InRange(AlphaAt(giraffe, 0, -8), 0, 0.5f);

        static Animal Seen(string animal)
        {
            var placed = Place(animal, ahead: -30);
            // Mesh.Bounds is worked out when it is first asked for, which drawing does in the game.
            Assert.NotEqual(default, placed.skinnedMeshRenderer!.Mesh!.Bounds);
            return placed;
        }

        static float AlphaAt(Animal animal, float across, float ahead)
        {
            for (int frame = 0; frame < 30; frame++)
            {
                // Set again before each frame, or the animal would run away from the place that is
                // being tested. Thirty frames give its alpha time to settle.
                animal.Position = Rider.steed!.Position + new Vector3(across, 0, ahead);
                Loop.Frame();
            }
            // Clears the view for the next measurement. No frame is played before the return, so
            // the alpha read is still the one for the place asked for.
            animal.Position = Rider.steed!.Position with { Z = -40 };
            return animal.skinnedMeshRenderer!.Alpha;
        }
    }

    [Fact]
    public void Animals_of_one_skin_differ_and_keep_their_coats_when_they_calm_down()
    {
        BeginRun();
        Animal[] zebras = [.. Enumerable.Range(0, 4).Select(static i => Place("zebra0", ahead: 20 + 6 * i))];
        Colour[] coats = [.. zebras.Select(static zebra => zebra.skinnedMeshRenderer!.Tint)];
        Assert.Distinct(coats);
        Assert.Distinct(zebras.Select(static zebra => zebra.model!.LocalScale));

        zebras[0].SeatMoves(true);
        zebras[0].SetAnimTrigger("isGoingWild");
        Play(0.4f);
        // The coat must have changed first, or finding the old one again afterwards would prove
        // nothing.
        Assert.NotEqual(coats[0], zebras[0].skinnedMeshRenderer!.Tint);
        zebras[0].SetAnimTrigger("isResetEffects");
        Play(0.5f);
        Assert.Equal(coats[0].G, zebras[0].skinnedMeshRenderer!.Tint.G, 0.01f);
    }
}
