namespace Trovano;

/// <summary>An animal of the run, or the same one in its pen.</summary>
[Order(-40)]
public partial class Animal : Component
{
    public AnimalState state;
    public AnimalVariantMetaBase? animalVariantMeta;
    public GameObject? playerJoint, model;
    public Vector3 playerJointOffset;
    public Animator? anim;
    public AnimatorController? ridingOverrideController;
    public HurlstormAI? hurlstormAI;
    public Collider? frontCollider, boxCollider;
    public List<AnimalFollower> animalFollowerList = [];
    public int AnimalExpValue, weight;
    public bool isBreedingMatch, isInIce, isPvpAnimal, isSpawningAndRidden, beingLandedOn, hasJumpOverride, autoaimIgnoreMovement, edible;
    public ZooAnimal? zooAnimal;
    public float playerJumpHeightMultiplier = 1, playerJumpSpeedMultiplier = 1, playerLassooBoostMultiplier = 1;
    public float wetness, waterSpeedMultiplier = -0.55f, randomSpeedModifier = 1, newRandomComponentTimer, currentAngle, xVelocity, inputThisFrame, speed, animSpeedModifier = 0.08f;
    public Vector3 currentTargetVelocityFromAI;
    public int framesSinceLastAI;

    public UpgradeContainer? animalUpgrades => animalVariantMeta?.baseAnimalMeta?.animalUpgrades;
    public float runSpeedUpgraded => 1;
    public virtual bool IsFlyer() => false;

    public virtual void Init(Vector3 position, float rotation, bool startAnimal)
    {
        state = AnimalState.running;
        Position = position;
        currentAngle = xVelocity = speed = 0;
        Object.Euler = new(0, rotation, 0);
        randomSpeedModifier = World.Dice.Range(0.85f, 1.15f);
        framesSinceLastAI = 100;
        beingLandedOn = false;
        hurlstormAI?.Init();
    }

    public virtual void SpawnerPostInit() { }
    public virtual Vector3 GetInitialHurlstormVector() => new(0, 20, 0);
    public virtual void SlowedBehindAnimal(Animal animal) { }
    public void AttachFollower(AnimalFollower template) { }
    public virtual void JumpOverride(float angle) { }
    public virtual float JumpAngleOverride(float angle) => angle;
    public virtual void ShockwaveKnockback(Vector3 shockwavePos) { }
    public void ForceCenter() => xVelocity = inputThisFrame = 0;
    public virtual void Turn(float a) => inputThisFrame = a;

    public void Target()
    {
        SetAnimBool("isTargeted", true);
        if (model?.Get<MeshRenderer>() is { } skin) skin.Glow = Colour.Hex("#3a7000");
    }

    public void UnTarget(float delay)
    {
        SetAnimBool("isTargeted", false);
        if (model?.Get<MeshRenderer>() is { } skin) skin.Glow = Colour.Black;
    }

    public virtual void Ride(bool startingAnimal)
    {
        state = AnimalState.ridden;
        SetAnimTrigger("isLandedOn");
    }

    public virtual void LeaveAnimal(bool crashed, bool playCrashAnim) => state = crashed ? AnimalState.crashed : AnimalState.running;

    public override void OnUpdate()
    {
        if (state is AnimalState.waitingForRecycle or AnimalState.launching or AnimalState.crashed) return;
        newRandomComponentTimer -= Time.Step;
        var rider = Player.Instance;
        if (state == AnimalState.ridden)
        {
            if (rider.state == PlayerState.waitingForStart) return;
            speed = rider.speed * rider.speedScale;
            Steer();
        }
        else if (state == AnimalState.running) RunWithTheHerd(rider.Position.Z);
        Object.LocalEuler = new(0, currentAngle, 0);
        if (model is { } body) body.LocalEuler = new(0, 0, -0.5f * currentAngle);
        Position += Object.Forward * (speed * Time.Step);
        anim?.SetFloat("runAnimScale", animSpeedModifier * speed);
        var window = AnimalSpawner.Instance;
        if (this != rider.steed && (Position.Z < rider.Position.Z + window.animalDespawnPosition || Position.Z > rider.Position.Z + window.animalSpawnPosition + 20)) RecycleAnimal();
    }

    void Steer()
    {
        float clamped = MathF.Max(speed, 8), s = 0.35f;
        xVelocity += MathF.Sign(inputThisFrame) * (clamped * s + (1 - s) * 25) * MathF.Sin(MathF.Abs(inputThisFrame) * Angles.ToRadians) * Player.Instance.steeringSensitivity;
        xVelocity = Math.Clamp(xVelocity, -0.7f * speed, 0.7f * speed);
        inputThisFrame = 0;
        currentAngle = MathF.Asin(Math.Clamp(xVelocity / clamped, -1, 1)) * Angles.ToDegrees;
        float back = MathF.Pow(MathF.Abs(xVelocity), 1.5f) * 1.5f * Time.Step;
        xVelocity = MathF.Abs(xVelocity) <= back ? 0 : xVelocity - MathF.Sign(xVelocity) * back;
    }

    void RunWithTheHerd(float rider)
    {
        if (hurlstormAI is null) return;
        if (framesSinceLastAI >= (Position.Z > rider - 20 ? 4 : 11))
        {
            currentTargetVelocityFromAI = hurlstormAI.CalculateTargetVector();
            framesSinceLastAI = 0;
        }
        var v = currentTargetVelocityFromAI;
        speed = v.Length() * randomSpeedModifier;
        float missing = Angles.Difference(currentAngle, MathF.Atan2(v.X, v.Y) * Angles.ToDegrees), most = Time.Step * speed * 2 * (v.Z + 1);
        currentAngle += Math.Clamp(missing, -most, most);
        framesSinceLastAI++;
    }

    public virtual void GamePaused() { }
    public virtual void GameUnpaused() { }
    public virtual void RecycleAnimal()
    {
        state = AnimalState.waitingForRecycle;
        Position = new(-100, 0, -100);
        AnimalSpawner.Instance.RecycleAfterTime(this, 2);
    }
    public virtual float GetCurrentSpeed() => speed;
    public void SetAnimBool(string name, bool value) => anim.Live?.SetBool(name, value);
    public void SetAnimTrigger(string name) => anim.Live?.SetTrigger(name);

    [Template("Worlds/{area}/Animals/{id}")]
    static GameObject? Build(string area, string id)
    {
        string species = id.TrimEnd('0', '1', '2', '3', '4', '5', '6', '7', '8', '9');
        if (!AnimalLook.All.Contains(species)) return null;
        var root = new GameObject(id) { Layer = Layers.Animal };
        var look = root.Add(AnimalLook.Build(species, id));
        look.Get<Animator>()!.Controller = AnimalMoves.InTheRun(species);
        look.Add<Disc>();
        var body = root.Add<Collider>(c => (c.Centre, c.Size) = (new(0, 1.2f, 0), new(1.8f, 2.4f, 3)));
        var brain = root.Add(new GameObject("brain")).Add<HurlstormAI>();
        brain.Object.Add<Collider>(c => (c.Shape, c.Radius, c.IsTrigger) = (Shape.Sphere, 9, true));
        root.Add<ZooAnimal>();
        root.Add<Animal>(a =>
        {
            (a.model, a.anim, a.playerJoint, a.boxCollider, a.hurlstormAI) = (look, look.Get<Animator>(), look.Find("playerJoint"), body, brain);
            a.zooAnimal = root.Get<ZooAnimal>();
            a.animSpeedModifier = AnimalMoves.CyclesPerMetre(species);
        });
        return root;
    }
}
