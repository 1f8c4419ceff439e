namespace Trovano;

/// <summary>
/// An animal at home in its pen: it comes out of its house, strolls about, shows what it can, and answers a tap. During a
/// ride this component is switched off.
/// </summary>
public partial class ZooAnimal : Component
{
    const float NearEnough = 0.5f, ScalingPerSecond = 2;

    /// <summary>The cosine of half a degree, because that is what the dot product of two rotations gives that lie one degree apart.</summary>
    const float OneDegree = 0.99996f;

    public ZooState currentState;
    public float stateChangeTimer;

    public float idleLength = 8, walkingLength = 6, SpecialLength = 3, minLengthMultiplier = 0.4f, maxLengthMultiplier = 1.2f;
    public float speed = 2, speedMin = 1.5f, speedMax = 2.5f, rotationSpeed = 15;

    /// <summary>How many steps the animal takes for each metre, so that its feet don't slide.</summary>
    public float zooAnimModifier = 1;

    /// <summary>True for animals that are rooted to the spot.</summary>
    public bool dontWander;

    public ZooEnclosureSection? parentEnclosure;

    /// <summary>Where the animal walks first when it comes out of its house, in the pen's space.</summary>
    public Vector3 spawnTargetPosition;

    public bool encloseSelected;

    protected Collider? boxCollider;
    protected Animator? anim;
    Animal? animal;
    Quaternion targetRotation = Quaternion.Identity;
    protected bool firstSpawnMoveComplete { get; private set; }
    float scalingCounter;
    Vector3 defaultScale;

    public override void OnCreate()
    {
        defaultScale = Object.LocalScale;
        animal = Get<Animal>();
    }

    public override void OnEnable()
    {
        speed = World.Dice.Range(speedMin, speedMax);
        anim = animal?.anim;
        // Otherwise an unseen animal stands still, and the camera glides so fast that it would come into the picture frozen.
        anim?.OnlyWhenSeen = false;
        boxCollider = animal?.boxCollider;
        WakeUp();
        if (firstSpawnMoveComplete)
        {
            Object.LocalScale = defaultScale;
            currentState = ZooState.Idle;
            stateChangeTimer = World.Dice.Range(0, idleLength);
            targetRotation = Facing(World.Dice.Range(0, 360));
            anim?.ResetTrigger("isWalking");
            anim?.SetTrigger("isResetIdle");
            anim?.SetBool("isIdle", true);
        }
        else
        {
            scalingCounter = 0;
            Object.LocalScale = Vector3.Zero;
            currentState = ZooState.Spawning;
            anim?.SetTrigger("isWalking");
        }
    }

    public override void OnUpdate()
    {
        stateChangeTimer -= Time.Step;
        if (currentState == ZooState.Spawning) ComeOutAside();
        else if (currentState != ZooState.Despawning) MakeRoom();
        switch (currentState)
        {
            case ZooState.Spawning: UpdateStateSpawning(); break;
            case ZooState.Despawning: UpdateStateDespawning(); break;
            case ZooState.Idle: UpdateStateIdle(); break;
            case ZooState.Walking: UpdateStateWalking(); break;
            case ZooState.Special: UpdateStateSpecial(); break;
            default: Log.Error("Current state doesn't exist"); break;
        }
        if (MathF.Abs(Quaternion.Dot(Object.Rotation, targetRotation)) < OneDegree)
            Object.Rotation = Quaternion.Slerp(Object.Rotation, targetRotation, Math.Clamp(Time.Step * rotationSpeed, 0, 1));
        Snore();
        anim?.SetFloat("walkAnimScale", zooAnimModifier * speed / defaultScale.X);
    }

    /// <summary>Grows while it walks out of the house.</summary>
    protected virtual void UpdateStateSpawning()
    {
        scalingCounter = MathF.Min(scalingCounter + ScalingPerSecond * Time.Step, 1);
        Object.LocalScale = defaultScale * ZooManager.Instance.animalSpawnScaleCurve.At(scalingCounter);
        var way = spawnTargetPosition - LocalPosition;
        if (scalingCounter >= 1 && new Vector2(way.X, way.Z).Length() <= NearEnough)
        {
            StandAbout();
            return;
        }
        if (way.LengthSquared() > 1e-10f) Position += Vector3.Normalize(way) * speed * Time.Step;
        Object.Rotation = targetRotation = Facing(MathF.Atan2(way.X, way.Z) / Angles.ToRadians);
    }

    protected virtual void UpdateStateDespawning()
    {
        if (ZooEnclosureSection.HasLeft(parentEnclosure, Object, defaultScale, ref scalingCounter, ScalingPerSecond)) parentEnclosure!.RemoveAnimal(this);
    }

    public void Despawn()
    {
        if (currentState == ZooState.Despawning) return;
        scalingCounter = 1;
        currentState = ZooState.Despawning;
    }

    public void EnclosureSelected() => encloseSelected = true;
    public void EnclosureUnselected() => encloseSelected = false;

    static Quaternion Facing(float degrees) => Angles.FromEuler(0, degrees, 0);
}
