/*
 * Runs the alligator's ambush while it has no rider. HurlstormBehaviour lets it lie still until a
 * rider on suitable prey comes near, then creep after him. Once its mouth is close enough, Pursue
 * calls AttackPlayer, which starts the lunge as a routine. alreadyAttempted is shared by all these
 * steps and limits it to one snap.
 */
namespace Trovano;

public partial class Alligator
{
    const float SeesWithin = 35, Creeps = 3, FastestCreep = 8, DegreesAFrame = 3, SnapsWithin = 4, BitesWithin = 2;

    public AlligatorState alligatorState;

    /// <summary>True once it has snapped at the rider. It does so only once.</summary>
    public bool alreadyAttempted;

    static Player Rider => Player.Instance;
    Vector3 Mouth => (mouthPosition ?? Object).Position;

    protected override void HurlstormBehaviour()
    {
        if (alligatorState == AlligatorState.idle) LieInWait();
        else Pursue();
    }

    void LieInWait()
    {
        speed = 0;
        // What is learned shortens its sight: a value of 10 means that it notices riders within 25
        // instead of 35.
        bool near = Vector3.Distance(Position, Rider.Position) < SeesWithin - Learned(UpgradeKeys.special);
        if (!near || alreadyAttempted || Rider.state != PlayerState.riding || Rider.steed is not { edible: true } mount || IsKin(mount)) return;
        alligatorState = AlligatorState.pursuit;
        // Starts from the way it really lies, so that the first turn in Pursue does not jump.
        currentAngle = Object.Euler.Y;
        SetAnimBool("isIdle", false);
        speed = 1;
    }

    void Pursue()
    {
        // From the starting speed of 1 it takes about 2.3 seconds to reach the fastest creep.
        speed = MathF.Min(speed + Creeps * Time.Step, FastestCreep);
        currentAngle = Angles.Toward(currentAngle, Facing(Rider.Position - Mouth), DegreesAFrame);
        SetYaw(currentAngle);
        if (alreadyAttempted || Rider.state != PlayerState.riding || Rider.steed is not { edible: true } mount)
        {
            // A pursuit that is given up without a snap leaves alreadyAttempted false, so it can
            // wake again.
            alligatorState = AlligatorState.idle;
            SetAnimBool("isIdle", true);
        }
        else if (Vector3.Distance(Mouth, mount.Position) < SnapsWithin) AttackPlayer(mount);
    }

    /// <summary>
    /// The direction towards the prey. It never looks up the track: it faces the riders who come, and the farther they are to the side, the
    /// more it crawls across their way.
    /// </summary>
    static float Facing(Vector3 way) => 180 - MathF.Atan2(way.X, way.Y) * Angles.ToDegrees;

    public void AttackPlayer(Animal prey)
    {
        // Set before the routine runs, so that no later frame can start a second attack.
        alreadyAttempted = true;
        Run(AttackPlayerSequence(prey));
    }

    Steps AttackPlayerSequence(Animal prey)
    {
        const float share = 0.4f, ahead = 2;
        Snap();
        alligatorState = AlligatorState.idle;
        state = AnimalState.idle;
        SetAnimBool("isIdle", true);
        // Aims a little ahead of the prey and is not updated afterwards, so the rider can still
        // get away.
        var target = prey.Position + new Vector3(0, 0, ahead);
        if (wetness > 0.5f) Puff(waterEnterEffect, target);
        SetYaw(currentAngle = Facing(target - Position));
        yield return All(Auto.MoveTo(Object, Vector3.Lerp(Position, target, share), 0.15f, Ease.CubeIn));
        // Tested only when the lunge is over, from where the mouth and the mount are by then.
        if (Rider.state == PlayerState.riding && Rider.steed is { } mount && Vector3.Distance(Mouth, mount.Position) < BitesWithin)
            Run(AttackSuccessSequence(prey));
        // Covers 0.4 of what is left, hit or miss: both moves together make 0.4 + 0.6 * 0.4 = 0.64
        // of the way.
        Run(Auto.MoveTo(Object, Vector3.Lerp(Position, target, share), 0.05f, Ease.CubeIn));
    }
}
