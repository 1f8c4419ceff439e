namespace Trovano;

/// <summary>A rival of a race, as its recording moves it.</summary>
[Order(60)]
public sealed class PVPPlayer : Component
{
    const float Gravity = -18, FallsFaster = 4, CrashGravity = -30, CrashDrift = 8;

    public PlayerState state = PlayerState.waitingForStart;
    public PVPSteed? steed;
    public Animator anim = null!;
    public Rope? rope;
    public float yVelocity, jumpSpeed;
    AnimatorController? defaultController;

    public static PVPPlayer Build(string skinInfo)
    {
        var rider = new GameObject("PVPPlayer") { On = false };
        var body = rider.Add(RiderLook.Build());
        var moves = rider.Add<Animator>(static a => a.Controller = RiderMoves.Controller());
        // The rope looks for the ring on the ground, which only the player has.
        rider.Add(new GameObject("LandingRange")).Add(new GameObject("Player_LassoPos")).Add(new GameObject("lassoRing"));
        var rope = rider.Add(RiderTemplate.Line());
        var ghost = rider.Add<PVPPlayer>(p => (p.anim, p.defaultController, p.rope) = (moves, moves.Controller, rope.Get<Rope>()));
        string[] look = skinInfo.Split('_');
        int Part(int i) => i < look.Length && int.TryParse(look[i], out int value) ? value : 0;
        var dress = rider.Add<PlayerCustomizerBase>();
        dress.Wear(body.Find("ctrl_main")!);
        dress.ActivateHat(HatManager.Instance.hatList.ElementAtOrDefault(Part(3)) ?? HatManager.Instance.hatList[0], look[0] is "M" or "m", Part(1), Part(2), true);
        foreach (var part in rider.All<MeshRenderer>(hidden: true)) PVPPlaybackController.MakeSeeThrough(part);
        return ghost;
    }

    public static void Tell(Animator anim, PVPAnimData told)
    {
        if (told.IsTrigger)
        {
            anim.ResetTrigger(told.param);
            anim.SetTrigger(told.param);
        }
        else if (told.IsBool) anim.SetBool(told.param, told.GetBool());
        else if (told.IsInt) anim.SetFloat(told.param, PVPRecordUtils.ToFloat(told.GetInt()));
    }

    public void Ride(PVPSteed? animal)
    {
        if (animal is null) return;
        steed = animal;
        state = PlayerState.riding;
        anim.Controller = animal.riding ?? defaultController;
    }

    public void Flying(float up, float ahead, float heading)
    {
        anim.SetTrigger("isJumping");
        (yVelocity, jumpSpeed, state) = (up, ahead, PlayerState.flying);
        Object.Euler = new(0, heading, 0);
    }

    public Steps LandingSequence(PVPSteed? target)
    {
        if (target is null) yield break;
        state = PlayerState.landing;
        anim.SetTrigger("isCasting");
        Object.LookAt(target.seat.Position);
        yield return Seconds(0.06f);
        if (rope is { } line) yield return All(line.GrabAnimal(target.seat, 0.06f));
        anim.SetTrigger("isGrappeling");
        yield return All(Auto.MoveToTransform(Object, target.seat, 0.05f, Ease.CubeIn));
        if (state == PlayerState.crashed) yield break;
        Object.LocalRotation = Quaternion.Identity;
        Ride(target);
        rope?.SwitchOffRope();
        anim.SetTrigger("isLanded");
    }

    public override void OnUpdate()
    {
        float gravity = state == PlayerState.flying ? Gravity * (Position.Y < 0 ? FallsFaster : 1) : state == PlayerState.crashed && Position.Y > 0 ? CrashGravity : 0;
        if (gravity == 0) return;
        yVelocity += Time.Step * gravity;
        Position += Vector3.Transform(new Vector3(0, yVelocity, state == PlayerState.flying ? jumpSpeed : CrashDrift), Object.Rotation) * Time.Step;
    }

    public override void OnAfterUpdate()
    {
        if (steed is not { Alive: true } mount || state is not (PlayerState.riding or PlayerState.waitingForStart) && mount.State != AnimalState.falling)
        {
            Object.Euler = Object.Euler with { Z = 0 };
            return;
        }
        Position = mount.seat.Position;
        float roll = mount.seat.Euler.Z;
        Object.Euler = new(0, mount.Object.Euler.Y, roll + Angles.Difference(roll, 0) / 2);
        rope?.ResetRope();
    }
}
