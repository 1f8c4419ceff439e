namespace Trovano;

// In the zoo the baby hops round its parent, rests, and sets off again.
public sealed partial class BabyAnimal
{
    const float MetresPerSecond = 1.6f, CalledMetresPerSecond = 5, NearEnough = 1,
        RoundParent = 3, ShrinkingPerSecond = 3, TurningPerSecond = 6, HalfInProfile = 35;

    /// <summary>The parent that it stays close to.</summary>
    public GameObject? followTarget;

    public Vector3 followOffsetZoo;
    public float followOffsetZooChangeTimeMin = 4, followOffsetZooChangeTimeMax = 8, followOffsetZooChangeTime = 3;

    public bool following { get; private set; } = true;

    float followOffsetZooAngle, squish = 1, scalingCounter;
    bool isDespawning;

    public void Init_Zoo(Animal parent)
    {
        Object.LocalRotation = Quaternion.Identity;
        Object.LocalScale = defaultScale;
        followTarget = parent.Object;
        LocalPosition = currentPosition = parent.LocalPosition;
        SwitchFlyingModel(inGame: false);
        BeTouchable(true);
    }

    /// <summary>Babies can be touched only in the zoo. On a run they must not be an obstacle.</summary>
    void BeTouchable(bool touchable) => Get<Collider>()?.Enabled = touchable;

    /// <summary>Called when the player taps the baby: it jumps for joy and comes to the front.</summary>
    public void AcknowledgeClick()
    {
        (followOffsetZooChangeTime, followOffsetZoo, following) = (LooksUpAfterSeconds, Vector3.Zero, true);
        Bark(100);
        regularAnimalModel?.Get<Animator>()?.SetTrigger("isHappy");
    }

    public void Despawn()
    {
        if (isDespawning) return;
        (scalingCounter, isDespawning) = (1, true);
    }

    void FollowInZoo()
    {
        if (isDespawning)
        {
            if (ZooEnclosureSection.HasLeft(parentEnclosure, Object, defaultScale, ref scalingCounter, ShrinkingPerSecond)) parentEnclosure!.RemoveAnimal(this);
            return;
        }
        if (followTarget.Live is not { } parent) return;
        targetPosition = FreePlace(Haunt(parent) + followOffsetZoo);
        var hop = HopOf(hopTypeZoo);
        if ((hop.neverStopMoving || following) && Hop(hop) && Vector3.Distance(currentPosition, targetPosition) < NearEnough) following = false;
        ChooseAnotherPlace();
        if (following)
        {
            var way = targetPosition - currentPosition;
            if (way.Length() > 0.00001f) Object.LocalRotation = Angles.Looking(way with { Y = 0 });
            float step = (IsLookedAt ? CalledMetresPerSecond : MetresPerSecond) * Time.Step;
            currentPosition += way.Length() <= step ? way : Vector3.Normalize(way) * step;
        }
        else
        {
            StepAside();
            if (IsLookedAt) FaceThePlayer();
        }
        MoveLegs(following ? hop : null);
        // The height is measured from the parent's, because pens lie higher than the deck, and in the ocean animals swim far above both.
        LocalPosition = currentPosition + new Vector3(0, following || hop.neverStopMoving ? hop.curve.At(hopCounter) : 0, 0);
        Squash(hop);
        if (Get<Disc>() is { } shadow && parent.Get<Disc>() is { } its) shadow.GroundHeight = its.GroundHeight;
    }

    void ChooseAnotherPlace()
    {
        followOffsetZooChangeTime -= Time.Step;
        if (followOffsetZooChangeTime >= 0) return;
        if (IsLookedAt)
        {
            ComeIntoSight();
            return;
        }
        following = true;
        followOffsetZooChangeTime = World.Dice.Range(followOffsetZooChangeTimeMin, followOffsetZooChangeTimeMax);
        followOffsetZooAngle = (followOffsetZooAngle + World.Dice.Range(-90f, 90f)) % 360;
        followOffsetZoo = Offset(followOffsetZooAngle, RoundParent);
    }

    Vector3 Offset(float angle, float metres)
    {
        var (sin, cos) = MathF.SinCos(angle * Angles.ToRadians);
        return new(metres * cos, followOffsetZoo.Y, metres * sin);
    }

    /// <summary>The room that the baby takes up, without its hops.</summary>
    public Stature Stature
    {
        get
        {
            if (regularAnimalModel?.Get<MeshRenderer>()?.Mesh is not { Bounds: var body }) return default;
            return Stature.Of(body.Through(Matrix4x4.CreateScale(regularAnimalModel.LocalScale * defaultScale)),
                Object.Parent!.ToWorld(currentPosition), Object.Rotation);
        }
    }

    bool IsLookedAt => ZooAirshipManager.Instance.GetAirship()?.selectedBabyAnimal == this;

    void FaceThePlayer()
    {
        if (Camera.Main is not { } eye || Object.Parent is not { } pen) return;
        var way = pen.ToLocal(eye.Object.Position) - LocalPosition;
        var facing = Angles.Looking(way with { Y = 0 }) * Angles.FromEuler(0, HalfInProfile, 0);
        Object.LocalRotation = Quaternion.Slerp(Object.LocalRotation, facing, MathF.Min(1, TurningPerSecond * Time.Step));
    }

    /// <summary>Makes the baby flat when it lands and long when it jumps. At rest it has its normal shape.</summary>
    void Squash(Hop hop)
    {
        if (following) squish = hop.squish.At(hopCounter);
        else squish += Math.Clamp(1 - squish, -Time.Step, Time.Step);
        Object.LocalScale = squish == 1 ? defaultScale : defaultScale * Squashed(squish);
    }

    /// <summary>The scale for a squish value. It changes the shape only half as much as the value says.</summary>
    internal static Vector3 Squashed(float squish)
    {
        float wide = (1 / squish + 1) / 2;
        return new(wide, (squish + 1) / 2, wide);
    }
}
