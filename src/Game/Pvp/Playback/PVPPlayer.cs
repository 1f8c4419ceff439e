/*
 * Moves one rival of a race. Build assembles him from a recording; Ride, Flying and
 * LandingSequence then set the state, which decides what moves him. OnUpdate carries him through
 * the air while he flies or crashes, OnAfterUpdate holds him on the seat of steed while he rides
 * or waits, and LandingSequence pulls him to the next animal. Ride must come before
 * StartRunLanding, which does nothing without a steed.
 */
using System.Globalization;

namespace Trovano;

/// <summary>A rival of a race, as its recording moves it.</summary>
[Order(60)]
public sealed class PVPPlayer : Component
{
    /// <summary>How loud the rival's leap and lasso are, compared with the player's own.</summary>
    const float Loudness = 1 / 3f;

    public PlayerState state = PlayerState.waitingForStart;
    public PVPSteed? steed;
    public Animator anim = null!;
    public Rope? rope;
    public float yVelocity, jumpSpeed;
    AnimatorController? defaultController;
    GhostLook ghost = null!;

    public static PVPPlayer Build(PVPRecordData record)
    {
        var rider = new GameObject("PVPPlayer") { On = false };
        var body = rider.Add(RiderLook.Build());
        var moves = rider.Add<Animator>(static a => a.Controller = RiderMoves.Controller());
        // The rope needs a ring on the ground to aim at. Only the player has one, so the rival gets an empty object.
        rider.Add(new GameObject("LandingRange")).Add(new GameObject("Player_LassoPos")).Add(new GameObject("lassoRing"));
        var rope = rider.Add(RiderTemplate.Line());
        var dress = rider.Add<PlayerCustomizerBase>();
        dress.Wear(body.Find("ctrl_main")!);
        ApplySkinInfo(dress, record.skinInfo);
        // GhostLook collects the renderers once, in its constructor, so the body, rope and clothes
        // have to be on the rider by now.
        var ghost = new GhostLook(rider);
        ghost.Wear(record.trackIndex);
        return rider.Add<PVPPlayer>(p => (p.anim, p.defaultController, p.rope, p.ghost) = (moves, moves.Controller, rope.Get<Rope>(), ghost));
    }

    /// <summary>The player's present look as a text: "F_2_0_7" is a woman with the numbers of her skin, clothes and hat.</summary>
    public static string GetSkinInfo() =>
        PlayerCustomizer.Instance is { } look ? $"{(look.isMale ? "M" : "F")}_{look.skinIndex}_{look.clothesIndex}_{HatOn(look)}" : "";

    /// <summary>
    /// A hat that is worn counts before hatIndex; a negative index from the lookup becomes 0.
    /// </summary>
    static int HatOn(PlayerCustomizer look) =>
        look.currHatDef is { } worn ? Math.Max(0, HatManager.Instance.GetHatIndexByName(worn.Object.Name)) : look.hatIndex;

    /// <summary>
    /// Missing or unreadable numbers count as 0: "M_x" is a man with skin 0, clothes 0 and the
    /// first hat. Skin and clothes are clamped to their ranges, and an unknown hat becomes the
    /// first, so hatList must not be empty.
    /// </summary>
    public static void ApplySkinInfo(PlayerCustomizerBase dress, string skinInfo)
    {
        if (skinInfo == "") return;
        string[] look = skinInfo.Split('_');
        var hats = HatManager.Instance.hatList;
        dress.ActivateHat(hats.ElementAtOrDefault(Part(3)) ?? hats[0], look[0] is "M" or "m",
            Math.Clamp(Part(1), 0, RiderLook.ComplexionCount - 1), Math.Clamp(Part(2), 0, RiderLook.ClothesCount - 1), true);

        int Part(int i) => i < look.Length && int.TryParse(look[i], CultureInfo.InvariantCulture, out int value) ? value : 0;
    }

    internal static void Tell(Animator anim, in PVPAnimData told)
    {
        if (told.IsTrigger)
        {
            anim.ResetTrigger(told.param);
            anim.SetTrigger(told.param);
        }
        else if (told.IsBool) anim.SetBool(told.param, told.GetBool());
        else if (told.IsInt) anim.SetFloat(told.param, PVPRecordUtils.ToFloat(told.GetInt()));
    }

    void Sound(string sound)
    {
        Sounds.SetVolume(sound, Loudness, Object);
        Sounds.Post(sound, Object);
    }

    /// <summary>
    /// Null changes nothing. An animal without a riding controller brings back the one from Build,
    /// so that the previous animal's does not stay.
    /// </summary>
    public void Ride(PVPSteed? animal)
    {
        if (animal is null) return;
        steed = animal;
        state = PlayerState.riding;
        anim.Controller = animal.riding ?? defaultController;
    }

    /// <summary>The rival drops from the sky, on the animal that he begins on.</summary>
    public Steps StartRunLanding(float seconds)
    {
        if (steed is not { } mount) yield break;
        var to = mount.Start;
        mount.Position = new(to.X, Player.DropFrom, Player.DropStart);
        mount.anim.SetTrigger("isLandedOn");
        // Only the animal is moved; OnAfterUpdate takes the rider along on its seat.
        yield return All(Auto.MoveTo(mount.Object, to, seconds));
        anim.ResetTrigger("isSittingStill");
        anim.SetTrigger("isIdle");
    }

    public void Flying(float up, float ahead, float heading)
    {
        Sound("PlayerJump");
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
        yield return Seconds(Player.CastSeconds);
        Sound("PlayerWhip");
        if (rope is { } line) yield return All(line.GrabAnimal(target.seat, Player.ThrowSeconds));
        anim.SetTrigger("isGrappeling");
        yield return All(Auto.MoveToTransform(Object, target.seat, Player.PullSeconds, Ease.CubeIn));
        // A crash during the pull must stand, because Ride would set the state back to riding.
        if (state == PlayerState.crashed) yield break;
        Object.LocalRotation = Quaternion.Identity;
        Ride(target);
        rope?.SwitchOffRope();
        anim.SetTrigger("isLanded");
    }

    public override void OnUpdate()
    {
        // With 0 the rider is not moved here. A crash ends at the first frame that finds him at or
        // below height 0, so he may come to rest slightly under it.
        float gravity = state == PlayerState.flying ? Player.Gravity * (Position.Y < 0 ? Player.FallsFaster : 1)
            : state == PlayerState.crashed && Position.Y > 0 ? Player.CrashGravity
            : 0;
        if (gravity == 0) return;
        yVelocity += Time.Step * gravity;
        // The speed is in the rider's own frame, so the heading set by Flying gives the direction.
        Position += Vector3.Transform(new Vector3(0, yVelocity, state == PlayerState.flying ? jumpSpeed : Player.CrashDrift), Object.Rotation) * Time.Step;
    }

    public override void OnAfterUpdate()
    {
        ghost.Show(Position, steed is { Alive: true, look.On: false } ? 0 : 1);
        // On a falling animal he stays in the seat whatever his state. Otherwise only riding and
        // waiting hold him there, although steed still names the old animal during a leap.
        if (steed is not { Alive: true } mount || state is not (PlayerState.riding or PlayerState.waitingForStart) && mount.State != AnimalState.falling)
        {
            Object.Euler = Object.Euler with { Z = 0 };
            return;
        }
        Position = mount.seat.Position;
        float roll = mount.seat.Euler.Z;
        // He takes the animal's heading but not its pitch, and his roll is the seat's plus half
        // its difference to 0.
        Object.Euler = new(0, mount.Object.Euler.Y, roll + Angles.Difference(roll, 0) / 2);
        rope?.ResetRope();
    }
}
