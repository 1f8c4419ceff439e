namespace Trovano;

/// <summary>
/// A visitor of the zoo. He follows his carriage round the ship, steps aside to look at the animals, and catches up when it
/// is too far ahead.
/// </summary>
public sealed partial class Punter : Component
{
    const float NearEnough = 0.25f, BoostLostPerSecond = 1.5f;

    public punterState currentState;

    /// <summary>The people whom he can look like, from content/People/Visitors. One of them is picked whenever he comes aboard anew.</summary>
    public string[] adultArray = [], kidArray = [], segwayArray = [], execArray = [];

    /// <summary>Flashes of cameras, for guests who paid more.</summary>
    public Particles? cameraPFX;

    /// <summary>Worn on ships where there is no air.</summary>
    public GameObject? helmet;

    public PunterCarriage? targetCarriage;
    public GameObject? modelObject;
    public Animator? moves;

    Vector3 targetPos;
    Direction currentDirection;
    float speed = 1, tempSpeedBoost, isAdultSpeedMult = 1, lookLength = 1;

    static ZooAirshipBase? Airship => ZooAirshipManager.Instance.GetAirship();

    public override void OnUpdate()
    {
        if (Airship is not { } ship || targetCarriage is not { } carriage) return;
        StandOutOfTheWay(ship);
        if (tempSpeedBoost > 0) tempSpeedBoost -= BoostLostPerSecond * Time.Step;
        if (spawnCoinAtGate) PassGate(ship);
        switch (currentState)
        {
            case punterState.running: RunIn(carriage); break;
            case punterState.runToCarriage: RunToCarriage(carriage); break;
            case punterState.looking: LookAround(carriage); break;
            case punterState.walking: Follow(carriage); break;
            case punterState.mergingIn:
                if (MoveTo(targetPos, speed)) currentState = punterState.walking;
                break;
            case punterState.mergingOut: StepAside(); break;
        }
        if ((targetPos - Position).LengthSquared() > 1e-4f) modelObject?.LookAt(targetPos with { Y = Position.Y });
    }

    /// <summary>Walks towards the goal. True on arrival.</summary>
    bool MoveTo(Vector3 goal, float metresPerSecond)
    {
        var way = goal - Position;
        float length = way.Length();
        if (length > 1e-5f) Position += way / length * MathF.Min(metresPerSecond * Time.Step, length);
        return Vector3.DistanceSquared(Position, goal) < NearEnough * NearEnough;
    }

    Vector3 Aside(int turn) => PunterCarriage.GetDirectionVector((Direction)((int)currentDirection + turn));
    Vector3 Ahead => PunterCarriage.GetDirectionVector(currentDirection);

    void BeginToStepAside()
    {
        currentDirection = targetCarriage!.currentDirection;
        targetPos = Position + Aside(-1) + 2 * Ahead;
        currentState = punterState.mergingOut;
    }

    void StepAside()
    {
        if (!MoveTo(targetPos, speed)) return;
        targetPos = Position + Aside(-1);
        currentState = punterState.looking;
        lookLength = World.Dice.Range(1, VisitorPathManager.Instance.carriageSpacing * 2);
        // The clip starts anywhere, or all visitors would point and cheer at the same moment of their stay.
        moves?.Play("idle", time: World.Dice.Range(0f, 1f));
        if (cameraPFX is { Object.On: true }) AudioGlobal.FXCameras(Object);
    }

    void LookAround(PunterCarriage carriage)
    {
        if (Vector3.Distance(carriage.Position, Position) <= lookLength) return;
        currentState = punterState.mergingIn;
        Walk(World.Dice.Range(1.01f, 2.63f));
        targetPos = Position + Aside(1) + 2 * Ahead;
    }

    void Follow(PunterCarriage carriage)
    {
        SetWalkingTarget(carriage);
        MoveTo(targetPos, speed);
        if (Vector3.DistanceSquared(Position, carriage.Position) < NearEnough * NearEnough && IsSomebodyThere()) BeginToStepAside();
    }

    /// <summary>Whether there is anything to admire: nobody stops at an empty pen.</summary>
    bool IsSomebodyThere()
    {
        ZooEnclosureSection? nearest = null;
        float least = float.MaxValue;
        foreach (var pen in Airship!.PenChain)
        {
            float distance = Vector3.DistanceSquared(pen.centerPosition, Position);
            if (distance < least) (nearest, least) = (pen, distance);
        }
        return nearest is null || nearest.IsPark() || nearest.animalList.Count > 0;
    }

    /// <summary>At a corner the visitor goes straight on until he has reached the line on which his carriage moves now.</summary>
    void SetWalkingTarget(PunterCarriage carriage)
    {
        if (currentDirection == carriage.currentDirection)
        {
            targetPos = carriage.Position;
            return;
        }
        Vector3 at = Position, line = carriage.Position;
        bool passed = currentDirection switch
        {
            Direction.north => at.Z > line.Z,
            Direction.east => at.X > line.X,
            Direction.south => at.Z < line.Z,
            _ => at.X < line.X,
        };
        if (passed) currentDirection = carriage.currentDirection;
        targetPos = at + Ahead;
    }

    void Walk(float metresPerSecond)
    {
        speed = metresPerSecond * isAdultSpeedMult;
        moves?.Play("walking");
        moves?.Speed = speed / 3 * 0.5f + 1;
    }
}
