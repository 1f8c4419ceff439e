/*
 * Builds one new AnimatorController per call, from the species' shape and its Movement. InTheRun
 * and InTheZoo both start with Begin, fill a "Body" layer with whole-body clips, and then add
 * further layers for what happens at the same time. Clips reach the rig through the Clip helpers,
 * which wrap a pose function and hand it a Pose weighted by the clip's share. Triggers, parameters
 * and the ends of clips move each layer between its states independently, so one trigger such as
 * "isCrashed" can change several layers at once.
 */
namespace Trovano;

/// <summary>
/// The animators of the animals. In a run they gallop and react to triggers of the game; in the zoo they stand, walk and show a trick.
/// </summary>
public static class AnimalMoves
{
    /// <summary>
    /// Compared with IsAssignableTo, so classes derived from these bite as well.
    /// </summary>
    static readonly Type[] eaters = [typeof(AnimalPredator), typeof(AnimalTreeEater), typeof(AnimalUnicorn), typeof(AnimalCrab)];

    /// <summary>The parameter that tells how much of the pose of its special ability is shown over its run. Recorded rivals have it too.</summary>
    public const string StanceShare = "stance";

    /// <summary>
    /// For moves that depend on nothing but the pose and the time. The first Clip overload turns
    /// them into an Expression.
    /// </summary>
    delegate void Move(in Pose pose, float time);
    /// <summary>
    /// Also gets the animator, for moves that read its parameters, its object's position or the
    /// camera.
    /// </summary>
    delegate void Expression(Animator animator, in Pose pose, float time);

    /// <summary>How much animation an animal needs per metre, so that its feet don't slide.</summary>
    public static float CyclesPerMetre(string species, bool walking = false)
    {
        // The inverse of the metres covered in one cycle. A run length of 10 gives 0.1 cycles per
        // metre, and a walk length of 4 gives 0.25.
        var movement = Movement.Of(AnimalLook.Shape(species));
        return 1 / (walking ? movement.WalkLength : movement.RunLength);
    }

    /// <summary>
    /// State and trigger names are strings that callers use too, for example in Animator.Play, so
    /// renaming one here breaks them without a compile error.
    /// </summary>
    public static AnimatorController InTheRun(string name)
    {
        var (controller, species, movement) = Begin(name);
        // The same trigger lets predators bite, and lets species that leap or glide touch the ground.
        var kind = AnimalTemplates.ClassOf(species.Run);
        // Both are decided once, while the controller is built, and the attack clip captures them.
        // Biting is tested first there, then hugging; all others act as if something had landed on
        // them.
        bool bites = Array.Exists(eaters, kind.IsAssignableTo), hugs = kind == typeof(AnimalCuddler);
        var body = controller.Layer("Body");
        // Only gliding and fluttering species let their stance hold back the legs.
        body.State("running", Running(movement, flies: species.Stance is Stance.Glide or Stance.Flutter));
        body.State("idle", Clip(movement, "idle", 8, true, movement.Stand));
        // The clip is one second long and loops, so its time serves directly as the phase of the
        // gallop. The turns come after the run and add to it: neck forward, head back up a little,
        // ears laid aside.
        body.State("sprinting", Clip(movement, "sprinting", 1, true, (in pose, phase) =>
        {
            movement.Run(pose, phase);
            pose.Turn(Joint.Neck, 0.3f);
            pose.Turn(Joint.Head, -0.2f);
            pose.TurnPair(Joint.EarLeft, 0, 0, -0.6f);
        }));
        // No transition here leads to this state. It is entered by name with Animator.Play.
        body.State("3D_buck", Clip(movement, "3D_buck", 1, false, movement.Buck));
        // Leap expects an arc from 0 to 1, hence the division by the clip's length: 0.55 of 1.1
        // seconds is 0.5, the middle of the leap. Change both numbers together.
        body.State("leaping", Clip(movement, "leaping", 1.1f, false, (in pose, seconds) => movement.Leap(pose, seconds / 1.1f)));
        // The legs go on galloping below the reaction, at two cycles a second, so about 1.1 cycles
        // pass before the clip ends.
        body.State("attack", Clip(movement, "attack", 0.55f, false, (in pose, seconds) =>
        {
            movement.Run(pose, seconds * 2);
            if (bites) Reactions.Attack(pose, seconds / 0.55f);
            else if (hugs) Reactions.Hug(pose, seconds / 0.55f);
            else Reactions.LandedOn(pose, seconds / 0.55f);
        }));
        // These two get plain seconds instead of an arc, because they go on for as long as the
        // animal lies there.
        body.State("crashed", Clip(movement, "crashed", 120, false, Reactions.Crash));
        body.State("smashed", Clip(movement, "smashed", 60, true, Reactions.Smashed));
        body.State("eaten", Clip(movement, "eaten", 0.3f, false, (in pose, seconds) => Reactions.Eaten(pose, seconds / 0.3f)));
        // The clips advance with "runAnimScale", the same parameter by which Running blends
        // towards standing. Callers set it to keep the feet in step with the ground.
        body.Speed("running", "runAnimScale").Speed("sprinting", "runAnimScale");
        // Trigger and state names differ in places: "isBucking" and "isFlapping" keep the body
        // running, while "forceBuck" makes it leap.
        body.On("isReset", "running").On("isResetIdle", "idle").On("forceRidden", "running").On("isFlapping", "running")
            .On("isBucking", "running").On("isSprinting", "sprinting").On("forceSprint", "sprinting").On("forceBuck", "leaping", 0.06f)
            .On("attack", "attack", 0.06f).On("isCrashed", "crashed", 0.05f)
            .On("setupPose", "idle", 0.2f).On("isSmashed", "smashed", 0.05f).On("eaten", "eaten", 0);
        // "isIdle" is only looked at between these two states. An animal that is attacking or
        // leaping has to get back to running before it can come to rest.
        body.When("running", "idle", "isIdle", true).When("idle", "running", "isIdle", false);
        // Crashed, smashed and eaten have no such way back and last until a trigger ends them.
        body.After("attack", "running").After("leaping", "running");

        // The layers up to the saddle are for every species. Those after it depend on its shape,
        // so their triggers and parameters do nothing on other animals.
        AddStance(controller, species, movement);
        AddReactions(controller, movement);
        AddMood(controller, movement);
        AddAttention(controller, movement);
        AddSaddle(controller, species);
        if (species.Neck is { IsLong: true } neck) AddCarriage(controller, movement, neck);
        if (species.Stance == Stance.Sail) AddSail(controller, movement);
        if (species.Stance == Stance.Cocoon) AddWings(controller, movement);
        if (species.Hover > 0) AddSwimming(controller, species.Hover, movement);
        return controller;
    }

    /// <summary>
    /// Here the moves are started by triggers alone; the special trick and the happy jump return to
    /// idle by themselves.
    /// </summary>
    public static AnimatorController InTheZoo(string name)
    {
        var (controller, species, movement) = Begin(name);
        // Grazing.Reach is the share of the full bend at which the nose meets the ground. If it is
        // 0.6, the neck bends 0.57 instead of 0.95. A trick that is itself grazing needs the same
        // limit, and other tricks are shown in full.
        float grazes = Grazing.Reach(species), shows = species.Trick == Trick.Graze ? grazes : 1;
        var body = controller.Layer("Body");
        body.State("idle", Clip(movement, "idle", 8, true, movement.Stand));
        body.State("walking", Clip(movement, "walking", 1, true, movement.Walk));
        body.State("special",
            Clip(movement, "special", Tricks.Seconds, false, (in pose, seconds) => Tricks.Play(species.Trick, pose.By(shows), seconds / Tricks.Seconds)));
        body.State("happy", Clip(movement, "happy", 1.1f, false, (in pose, seconds) => Reactions.Happy(pose, seconds / 1.1f)));
        body.State("dozing", Clip(movement, "dozing", 8, true, movement.Doze));
        body.State("grazing", Clip(movement, "grazing", 4, true, (in pose, seconds) => Grazing.Graze(pose.By(grazes), seconds / 4)));
        body.Speed("walking", "walkAnimScale").On("isDozing", "dozing", 0.7f).On("isGrazing", "grazing", 0.3f);
        body.On("isWalking", "walking", 0.2f).On("isResetIdle", "idle", 0.25f).On("isSpecial", "special", 0.2f).On("isHappy", "happy");
        body.After("special", "idle", 0.25f).After("happy", "idle", 0.2f);
        // Gives the parameter a starting value; TryAdd leaves one that is already there.
        controller.Parameters.TryAdd("isIdle", 1);
        AddStance(controller, species, movement);
        return controller;
    }

    static (AnimatorController, Species, Movement) Begin(string name)
    {
        var species = AnimalLook.Shape(name);
        return (new(), species, Movement.Of(species));
    }

    /// <summary>An animal that has stopped stands on its feet instead of hanging in the air. A gliding one doesn't move its legs.</summary>
    static Clip Running(Movement movement, bool flies) => Clip(movement, "running", 1, true, (animator, in pose, phase) =>
    {
        // Rises from 0 to 1 as "runAnimScale" goes from 0.02 to 0.5. For a flier at full speed
        // with a stance of 1 it is 1 * (1 - 1) = 0, so the legs are still.
        float moving = Wave.Ramp(0.02f, 0.5f, animator.GetFloat("runAnimScale")) * (flies ? 1 - animator.GetFloat(StanceShare) : 1);
        movement.Run(pose.By(moving), phase);
        // The two shares add up to 1, so the pose is neither too weak nor doubled. Time 0 holds
        // the standing pose still.
        if (moving < 1) movement.Stand(pose.By(1 - moving), 0);
    });

    /// <summary>
    /// The layer takes its weight from the "stance" parameter, so the run shows through as far as
    /// that is below 1.
    /// </summary>
    static void AddStance(AnimatorController controller, Species species, Movement movement) =>
        controller.Layer("Stance", StanceShare)
            .State("stance", Clip(movement, "stance", 60, true, (in pose, seconds) => Stances.Hold(species.Stance, pose, seconds)));

    /// <summary>
    /// A layer of its own lets the body go on running underneath. "none" has no pose and so adds
    /// nothing. Winding up and turning on the rider are held until another trigger comes, while the
    /// shorter ones return to "none" by themselves.
    /// </summary>
    static void AddReactions(AnimatorController controller, Movement movement)
    {
        var layer = controller.Layer("Reactions");
        layer.State("none", new("none", 1, true));
        layer.State("landedOn", Clip(movement, "landedOn", 0.6f, false, (in pose, seconds) => Reactions.LandedOn(pose, seconds / 0.6f)));
        layer.State("windingUp", Clip(movement, "windingUp", 60, false, Reactions.WindUp));
        layer.State("throwing", Clip(movement, "throwing", 0.5f, false, (in pose, seconds) => Reactions.Throw(pose, seconds / 0.5f)));
        layer.State("turningOnRider", Clip(movement, "turningOnRider", 60, false, Reactions.TurnOnRider));
        layer.On("isLandedOn", "landedOn", 0).After("landedOn", "none", 0);
        layer.On("isWindingUp", "windingUp").On("isThrowing", "throwing", 0.05f).After("throwing", "none", 0);
        // "attack" also starts the attack clip of the body, so the held pose has to give way to
        // it.
        layer.On("isHungry", "turningOnRider").On("attack", "none", 0.15f);
        layer.On("isResetEffects", "none").On("isCrashed", "none");
    }

    static void AddSaddle(AnimatorController controller, Species species)
    {
        // Read once here and captured by the clip, so it stays fixed for this controller.
        float back = species.BackBehindTheSeat;
        var layer = controller.Layer("Saddle");
        layer.State("bare", new("bare", 1, true) { Pose = static (animator, _, _) => animator.Get<Saddle>()?.Show(false) });
        layer.State("saddled", new("saddled", 1, true)
        {
            Pose = (animator, _, _) =>
            {
                // Done whenever the pose is evaluated, not once on entering. An animal without a
                // Saddle component is passed over.
                animator.Get<Saddle>()?.Show(true);
                if (animator.Rig is { } rig) SlideBack(rig, back);
            },
        });
        // A crash doesn't take the saddle off; only "isReset" does.
        layer.On("isLandedOn", "saddled", 0).On("isReset", "bare", 0);
    }

    /// <summary>On a rearing animal the rider stays upright and slides down its back, or his head would be inside its neck.</summary>
    /// <param name="farthest">How many metres of back there are behind him. Farther on he would sit in the air.</param>
    static void SlideBack(Rig rig, float farthest)
    {
        const float gallop = 0.2f, metres = 2;
        // The height of the chest's forward axis, which is the sine of its pitch: 0 when level, 1
        // when upright.
        float rise = Vector3.TransformNormal(Vector3.UnitZ, rig.Joints[(int)Joint.Chest]).Y;
        // The rocking of a gallop is ignored, and so is a chest that points down.
        if (rise <= gallop) return;
        // With a rise of 0.6 the seat slides 2 * 0.4 = 0.8 metres, or less if the back ends
        // sooner.
        rig.Move(Joint.Seat, new(0, 0, -MathF.Min(metres * (rise - gallop), farthest)));
        // Capped at 1 because Asin gives NaN beyond it. Just above the threshold the angle is
        // almost 0, so the seat doesn't jump.
        rig.Turn(Joint.Seat, MathF.Asin(MathF.Min(rise, 1)) - gallop);
    }

    /// <summary>
    /// Only for long necks, whose length decides how they are reined in. It lasts from the landing
    /// until a reset, a crash or the animal's hunger.
    /// </summary>
    static void AddCarriage(AnimatorController controller, Movement movement, NeckShape neck)
    {
        var layer = controller.Layer("Carriage");
        layer.State("free", new("free", 1, true));
        layer.State("reined", Clip(movement, "reined", 1, true, (animator, in pose, _) => Reactions.Reined(animator, pose, neck.Length)));
        layer.On("isLandedOn", "reined", 0.3f).On("isReset", "free", 0).On("isCrashed", "free").On("isHungry", "free");
    }

    /// <summary>
    /// A free swimmer weaves depending on where it is. With a rider it keeps level at its hover
    /// height, and after a crash it sinks from there.
    /// </summary>
    static void AddSwimming(AnimatorController controller, float hover, Movement movement)
    {
        var layer = controller.Layer("Swimming");
        layer.State("weaving", Clip(movement, "weaving", 1, true, (animator, in pose, _) => Swimming.Weave(pose, hover, animator.Object.Position)));
        layer.State("carrying", Clip(movement, "carrying", 1, true, (in pose, _) => pose.Lift(hover)));
        layer.State("sinking", Clip(movement, "sinking", 120, false, (in pose, seconds) => Swimming.Sink(pose, hover, seconds)));
        layer.On("isLandedOn", "carrying", 0.15f).On("forceRidden", "carrying", 0.15f).On("isReset", "weaving", 0.3f).On("isCrashed", "sinking", 0.1f);
    }

    /// <summary>The sail lies folded on the back until "sailAmount" unfolds it.</summary>
    static void AddSail(AnimatorController controller, Movement movement)
    {
        const float folded = 0.25f;
        // Only the height changes: 0 gives 0.25, a half gives 0.625 and 1 gives the full sail. The
        // sail sits on the right wing's joint.
        controller.Layer("Sail").State("sail", Clip(movement, "sail", 1, true, (animator, in pose, _) =>
            pose.Scale(Joint.WingRight, new(1, folded + (1 - folded) * animator.GetFloat("sailAmount"), 1))));
        controller.Parameters.TryAdd("sailAmount", 0);
    }

    /// <summary>Without wings the butterfly crawls like a caterpillar.</summary>
    static void AddWings(AnimatorController controller, Movement movement)
    {
        const float down = -1.05f;
        var layer = controller.Layer("Wings");
        layer.State("crawling", Clip(movement, "crawling", 0.6f, true, (in pose, seconds) =>
        {
            // One hump every 0.6 seconds. At 1 the body is 1.17 high and 0.9 long, at -1 it is
            // 0.93 high and 1.1 long; the absolute value lifts it both times.
            float hump = Wave.Sin(seconds / 0.6f);
            pose.Lift(down + 0.12f * MathF.Abs(hump));
            pose.Scale(Joint.Root, new(1.1f, 1.05f + 0.12f * hump, 1 - 0.1f * hump));
            pose.Scale(Joint.WingLeft, new(0.03f));
            pose.Scale(Joint.WingRight, new(0.03f));
        }));
        layer.State("winged", new("winged", 1, true));
        layer.When("crawling", "winged", "isWinged", true, 0.4f).When("winged", "crawling", "isWinged", false, 0);
    }

    /// <summary>
    /// "calm" has no pose and undoes nothing, so every reset goes through "calming" first. That
    /// takes a quarter of a second, and times 4 its seconds run from 0 to 1.
    /// </summary>
    static void AddMood(AnimatorController controller, Movement movement)
    {
        var layer = controller.Layer("Mood");
        layer.State("calm", new("calm", 1, true));
        layer.State("warning", Clip(movement, "warning", 60, true, Mood.Warn));
        layer.State("wild", Clip(movement, "wild", 60, true, Mood.Rage));
        layer.State("calming", Clip(movement, "calming", 0.25f, false, (animator, in _, seconds) => Mood.Calm(animator, seconds * 4)));
        layer.Speed("warning", "warningDelayScale");
        layer.On("isWarning", "warning").On("isGoingWild", "wild");
        foreach (string reset in (string[])["isReset", "isResetEffects", "isResetWarning", "isResetShaders", "isResetIdle", "isCrashed"])
            layer.On(reset, "calming", 0);
        layer.After("calming", "calm", 0);
        controller.Parameters.TryAdd("isSelfie", 0);
    }

    /// <summary>The animal that the lasso would catch looks round at the player, so that he sees its face.</summary>
    static void AddAttention(AnimatorController controller, Movement movement)
    {
        var layer = controller.Layer("Attention");
        layer.State("ahead", new("ahead", 1, true));
        layer.State("looking", Clip(movement, "looking", 1, true, (animator, in pose, _) =>
        {
            // The camera's place in the animal's own space tells the side. Without a main camera
            // it looks to the positive one.
            float side = Camera.Main is { } camera && animator.Object.ToLocal(camera.Position).X < 0 ? -1 : 1;
            pose.Turn(Joint.Neck, 0, 0.3f * side);
            pose.Turn(Joint.Head, -0.05f, 0.6f * side, 0.1f * side);
        }));
        layer.When("ahead", "looking", "isTargeted", true, 0.2f).When("looking", "ahead", "isTargeted", false, 0.2f);
    }

    /// <summary>
    /// Drops the animator, so that simple moves needn't name it.
    /// </summary>
    static Clip Clip(Movement movement, string name, float length, bool loops, Move move) =>
        Clip(movement, name, length, loops, (_, in pose, time) => move(pose, time));

    /// <summary>
    /// Without a rig the clip does nothing. The share goes into the Pose, so a move needn't care
    /// how strongly its layer or state is shown.
    /// </summary>
    static Clip Clip(Movement movement, string name, float length, bool loops, Expression move) => new(name, length, loops)
    {
        Pose = (animator, time, share) =>
        {
            if (animator.Rig is { } rig) move(animator, new Pose(rig, movement.Middle, share), time);
        },
    };
}
