/*
 * Runs the animation controllers of the animals on their built bodies and looks at what comes out:
 * states, tint, saddle cloth, joints and garbage. Place sets up one animal with the controller for
 * the run or for the zoo; the tests then set a trigger or a speed and step frames, since the
 * animator reacts only when a frame runs. Joint positions are read from the Rig, whose Skeleton
 * gives the pivots at rest and whose Joints give the current transforms.
 */
namespace Game.Tests.Look;

public class AnimalMovesTests : FreshGame
{
    /// <summary>
    /// Runs one frame before returning, so the animator has entered its first state and the joints
    /// are set when a test reads them.
    /// </summary>
    static Animator Place(string species, bool run)
    {
        var animator = Scene.Add(AnimalLook.Build(species)).Get<Animator>()!;
        animator.Controller = run ? AnimalMoves.InTheRun(species) : AnimalMoves.InTheZoo(species);
        animator.SetFloat("runAnimScale", 1);
        Frames(1);
        return animator;
    }

    /// <summary>
    /// Without a value for after, the state has to last: it is checked after one frame and again
    /// 200 frames later. With one, the animal must return by itself, as "attack" does to "running".
    /// </summary>
    [Theory]
    [InlineData(true, "isCrashed", "crashed")]
    [InlineData(true, "isSmashed", "smashed")]
    [InlineData(true, "eaten", "eaten")]
    [InlineData(true, "isSprinting", "sprinting")]
    [InlineData(true, "forceBuck", "leaping", "running")]
    [InlineData(true, "attack", "attack", "running")]
    [InlineData(true, "isResetIdle", "idle", "running")]
    [InlineData(false, "isWalking", "walking")]
    [InlineData(false, "isSpecial", "special", "idle")]
    [InlineData(false, "isHappy", "happy", "idle")]
    public void An_animal_does_what_it_is_told_and_goes_on(bool run, string trigger, string state, string? after = null)
    {
        var animator = Place("lion", run);
        animator.SetTrigger(trigger);
        Frames(1);
        Assert.Equal(state, animator.State().Name);
        Frames(200);
        Assert.Equal(after ?? state, animator.State().Name);
    }

    [Fact]
    public void A_warning_flushes_until_the_animal_calms_down()
    {
        var animator = Place("buffalo", run: true);
        var renderer = animator.Get<MeshRenderer>()!;
        animator.SetTrigger("isWarning");
        Frames(15);
        // White has no difference between red and green, so a gap of 0.3 is a clear flush.
        Assert.True(renderer.Tint.R > renderer.Tint.G + 0.3f);
        animator.SetTrigger("isResetShaders");
        Frames(30);
        Assert.Equal(Colour.White, renderer.Tint);
    }

    [Fact]
    public void The_mount_wears_a_cloth_while_it_is_ridden()
    {
        var animator = Place("zebra", run: true);
        var cloth = animator.Object.Find("saddle")!;
        Assert.False(cloth.Shown);
        animator.SetTrigger("isLandedOn");
        Frames(60);
        Assert.True(cloth.Shown);
        animator.SetTrigger("isReset");
        Frames(2);
        Assert.False(cloth.Shown);
    }

    [Theory]
    [InlineData("zebra")]
    [InlineData("elephant")]
    [InlineData("ostrich")]
    [InlineData("alligator")]
    public void A_foot_on_the_ground_does_not_slide(string species)
    {
        const float speed = 20;
        var animator = Place(species, run: true);
        // Metres per second times cycles per metre give cycles per second, so the legs run at the
        // pace at which the test moves the body.
        animator.SetFloat("runAnimScale", speed * AnimalMoves.CyclesPerMetre(species));
        var rig = animator.Get<Rig>()!;
        // The hip pivot lowered to the ground is where the foot stands at rest. The knee's
        // transform then carries this point along with the lower leg.
        var foot = rig.Skeleton.Pivots[(int)Joint.HindLeft] with { Y = 0 };
        Frames(30);

        float slowest = float.MaxValue;
        var before = Vector3.Zero;
        for (int i = 0; i < 60; i++)
        {
            animator.Position += new Vector3(0, 0, speed * Time.Step);
            Frames(1);
            var now = animator.Object.ToWorld(Vector3.Transform(foot, rig.Joints[(int)Joint.HindLeftKnee]));
            // A foot on the ground moves back against the body as fast as the body moves forward,
            // so in the world it nearly stands still. The slowest moment of 60 frames may reach 5
            // of the 20 metres per second. The first round is left out, because it has no earlier
            // position to compare with.
            if (i > 0) slowest = MathF.Min(slowest, MathF.Abs(now.Z - before.Z) / Time.Step);
            before = now;
        }
        Assert.InRange(slowest, 0, speed * 0.25f);
    }

    [Theory]
    [InlineData("bear", Joint.Tail1)]
    [InlineData("walrus", Joint.Tail1)]
    [InlineData("butterfly", Joint.WingLeft)]
    public void A_limb_of_one_piece_turns_where_it_grows_from_the_body(string species, Joint limb)
    {
        var animal = Place(species, run: true);
        var pivot = animal.Get<Rig>()!.Skeleton.Pivots[(int)limb];
        // A pivot left at the origin would fail here, and the limb would swing around the animal's
        // feet.
        Assert.InRange(pivot.Y, 0.4f, animal.Get<MeshRenderer>()!.Mesh!.Bounds.Max.Y);
        Assert.True(limb == Joint.Tail1 ? pivot.Z < -1 : pivot.X < 0);
    }

    [Fact]
    public void A_herd_and_its_rider_run_without_garbage()
    {
        foreach (string species in (string[])["zebra", "elephant", "ostrich", "vulture", "alligator"])
            for (int i = 0; i < 8; i++) Place(species, run: true);
        var player = new GameObject("player");
        player.Add(RiderLook.Build());
        var rider = player.Add<Animator>(a => a.Controller = RiderMoves.Controller());
        Scene.Add(player);
        rider.SetBool("isRunning", true);
        rider.SetBool("isReadyToJump", true);
        // Lets everything that is allocated only once come first, so that the measured 60 frames
        // show just what running costs.
        Frames(90);
        Assert.Equal(0, Garbage(static () => Frames(60)));
    }

    [Fact]
    public void A_calf_stands_on_the_ground_with_a_bigger_head_for_its_size()
    {
        var mother = Scene.Add(AnimalLook.Build("zebra"));
        var calf = Scene.Add(AnimalLook.BuildBaby("zebra"));
        Frames(1);
        float Foot(GameObject animal) => animal.ToWorld(Vector3.Transform(FootOf(animal), animal.Get<Rig>()!.Joints[(int)Joint.ForeLeftKnee])).Y;
        Assert.InRange(Foot(calf), Foot(mother) - 0.06f, Foot(mother) + 0.06f);
        // Dividing by the calf's scale leaves the enlargement of the head alone. A calf at scale
        // 0.5 with a head joint of 1.5 gives 1.5, enough against a mother's 1.
        Assert.True(HeadSize(calf) / calf.LocalScale.X > HeadSize(mother) * 1.3f);

        static Vector3 FootOf(GameObject animal) => animal.Get<Rig>()!.Skeleton.Pivots[(int)Joint.ForeLeft] with { Y = 0 };
        // TransformNormal ignores the shift of the joint, so the length of the turned unit vector
        // is its scale.
        static float HeadSize(GameObject animal) =>
            Vector3.TransformNormal(Vector3.UnitY, animal.Get<Rig>()!.Joints[(int)Joint.Head]).Length() * animal.LocalScale.X;
    }
}
