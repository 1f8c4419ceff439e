using static Trovano.TutorialController.eTutorialStage;

namespace Trovano;

public sealed partial class Player
{
    /// <summary>
    /// Gravity in metres a second squared, and how much stronger it is below the ground, at the edge of the world. Recorded rivals fall in
    /// the same way, and the bot calculates with it.
    /// </summary>
    internal const float Gravity = -18, FallsFaster = 4;

    const float DeepestFlight = -22;

    /// <summary>How fast game time goes during a jump: slower if there is an animal to land on.</summary>
    const float FlightTime = 0.8f, TargetTime = 0.4f;

    public Vector3 velocity;

    public Layers groundLayerMask = Layers.Ground;

    bool coinsInAir;
    float coinsInAirRate, coinsInAirTimer;
    const float coinsInAirTimerMax = 0.2f;

    void Fly()
    {
        _yVelocity += Time.Step * Gravity * (Position.Y < 0 ? FallsFaster : 1);
        velocity = new(0, _yVelocity, _jumpSpeed);
        Translate(velocity * Time.Step);
        LookForTargets();
        if (state == PlayerState.flying && Position.Y < (FloorAt(Position) ?? 0)) TouchDown();
        if (coinsInAir) DropCoins();
    }

    void LookForTargets()
    {
        if (landingRange is not { Object.Shown: true } range)
        {
            timeScale?.ModifyScale(1);
            return;
        }
        range.GetLandingTarget();
        timeScale?.ModifyScale(range.GetLandingCount() >= 1 ? TargetTime : FlightTime);
    }

    void TouchDown()
    {
        var lesson = TutorialController.Instance;
        if (lesson.activeState != eTutorialState.Inactive)
        {
            if (lesson.TutorialStage > STEP_PERSON_RUN) JumpingCrashTutorial();
        }
        else if (FloorAt(Position) is not null || Position.Y < DeepestFlight) JumpingCrash(hitGround: true, hitSideWall: false, "");
    }

    /// <summary>Some species throw coins after a rider who jumps off them.</summary>
    public void SetJumpCoins(float rate) => (coinsInAir, coinsInAirRate, coinsInAirTimer) = (true, rate, coinsInAirTimerMax);

    void DropCoins()
    {
        coinsInAirTimer -= Time.Step;
        if (coinsInAirTimer >= 0) return;
        lastAnimalRidden?.DropCoins(coinsInAirRate, Position + new Vector3(0, 1, 1));
        coinsInAirTimer = coinsInAirTimerMax;
    }

    /// <summary>The height on which a falling rider or steed comes to lie: the track or the land beside it. Null if there is neither.</summary>
    public float? FloorAt(Vector3 p) => LevelSpawner.Instance.BankHeightAt(p) ?? (IsGroundAtLocation(p) ? 0 : null);

    public bool IsGroundAtLocation(Vector3 p) => Physics.Ray(p with { Y = 1 }, -Vector3.UnitY, 2, groundLayerMask) is not null;
}
