namespace Trovano;

/// <summary>The rider's animator. The run controls it with triggers for jumps, throws, landings and crashes.</summary>
public static class RiderMoves
{
    delegate void Move(in Pose pose, float time);

    const float LandSeconds = 0.5f, CheerSeconds = 1.3f, TwirlsPerSecond = 1.6f;

    /// <summary>How many times the rider cheers while a new hat is brought to him. Then he stops, so that it can be seen.</summary>
    const int Cheers = 3;

    static readonly Func<Sitting, AnimatorController> known = Memo.Of<Sitting, AnimatorController>(Build);

    /// <summary>The animator for an animal on which the rider sits in a special way.</summary>
    public static AnimatorController On(string species) => Controller(AnimalLook.Shape(species).Sitting);

    public static AnimatorController Controller(Sitting sitting = Sitting.Astride) => known(sitting);

    static AnimatorController Build(Sitting sitting)
    {
        var controller = new AnimatorController();
        var body = controller.Layer("Body");
        body.State("idle", Clip("idle", 5, true, RiderPoses.Stand));
        // The steed makes two leaps a second. A bucking steed sets the moment itself.
        body.State("riding", InTheRun("riding", 1, true, (in pose, phase) => RiderPoses.Ride(sitting, pose, phase)), speed: 2.2f);
        body.State("sittingStill", Clip("sittingStill", 5, true, RiderPoses.SitStill));
        body.State("inConfig", Clip("inConfig", 30, true, static (in pose, seconds) =>
        {
            // Turned round, so that his back is to the track. That makes a better picture than the fence.
            pose.Turn(Joint.Root, 0, MathF.PI);
            RiderPoses.Pose(pose, seconds);
        }));
        body.State("jumping", InTheRun("jumping", 60, false, RiderPoses.Jump));
        body.State("casting", InTheRun("casting", 0.3f, false, RiderPoses.Cast));
        body.State("grappling", InTheRun("grappling", 1, true, RiderPoses.Haul));
        body.State("landing", InTheRun("landing", LandSeconds, false, (in pose, seconds) => RiderPoses.Land(sitting, pose, seconds / LandSeconds)));
        body.State("dead", Clip("dead", 60, false, RiderPoses.FallAhead));
        body.State("deadBack", Clip("deadBack", 60, false, RiderPoses.FallBack));
        body.State("rewardStanding", Clip("rewardStanding", 30, true, RiderPoses.Pose));
        body.State("rewardJump", Clip("rewardJump", Cheers * CheerSeconds, false, (in pose, seconds) => RiderPoses.Cheer(pose, seconds / CheerSeconds)));

        body.State("twirling", Clip("twirling", 5, true, static (in pose, seconds) =>
        {
            RiderPoses.Stand(pose, seconds);
            RiderPoses.Swing(pose, seconds * TwirlsPerSecond % 1);
        }));

        body.On("isIdle", "idle").On("isTwirling", "twirling").On("isSittingStill", "sittingStill").On("isInConfig", "inConfig")
            .On("isJumping", "jumping", 0.08f).On("isCasting", "casting", 0.04f).On("isGrappeling", "grappling", 0.04f).On("isLanded", "landing", 0.05f)
            .On("isDead", "dead", 0.05f).On("isDeadBack", "deadBack", 0.03f)
            .On("isIdleToRewardJump", "rewardJump").On("isRewardJump", "rewardJump").On("isRewardStanding", "rewardStanding");
        body.When("idle", "riding", "isRunning", true).When("sittingStill", "riding", "isRunning", true).When("riding", "idle", "isRunning", false);
        body.After("landing", "riding").After("rewardJump", "rewardStanding");
        AddLasso(controller);
        return controller;
    }

    /// <summary>While the rider can jump, the lasso turns overhead. In all other states it is put away.</summary>
    static void AddLasso(AnimatorController controller)
    {
        var layer = controller.Layer("Lasso");
        layer.State("lowered", new("lowered", 1, true));
        layer.State("swinging", new("swinging", 1, true)
        {
            Pose = (animator, phase, share) =>
            {
                if (animator.State().Name is "riding" or "jumping" && animator.Rig is { } rig) RiderPoses.Swing(new(rig, Vector3.Zero, share), phase);
            },
        }, speed: 1.6f);
        layer.When("lowered", "swinging", "isReadyToJump", true, 0.25f).When("swinging", "lowered", "isReadyToJump", false, 0.15f);
    }

    static Clip InTheRun(string name, float length, bool loops, Move move) => Clip(name, length, loops, (in pose, time) =>
    {
        RiderPoses.StandOut(pose);
        move(pose, time);
    });

    static Clip Clip(string name, float length, bool loops, Move move) => new(name, length, loops)
    {
        Pose = (animator, time, share) =>
        {
            if (animator.Rig is { } rig) move(new(rig, Vector3.Zero, share), time);
        },
    };
}
