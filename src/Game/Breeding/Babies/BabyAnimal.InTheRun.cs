/*
 * Moves the baby during a run: Init_Game puts it far behind the rider, then FollowInGame, called
 * from OnUpdate, closes the gap. There the target must be set before Steer, and Steer must run
 * before the speed is worked out, because it turns currentAngle. currentPosition stays free of the
 * hop height, which is added only to Position, so steering and distances ignore the hops.
 */
namespace Trovano;

// On a run the baby comes from far behind, and then stays close to the rider.
public sealed partial class BabyAnimal
{
    const float StartsBehind = 100, Eagerness = 7.5f, FullFlight = 25;

    /// <summary>Its place, measured from the rider.</summary>
    public Vector3 followOffsetGame = new(0, 0, -3.5f);

    public bool isMoving { get; private set; } = true;

    float previousAngle;

    public void Init_Game()
    {
        if (Player.Instance.hipsTransform.Live is not { } rider) return;
        (currentAngle, targetAngle, currentAngleVisual, previousAngle) = (0, 0, 0, 0);
        Position = currentPosition = targetPosition = PlaceBehind(rider) - new Vector3(0, 0, StartsBehind);
        SwitchFlyingModel(inGame: true);
        BeTouchable(false);
        BreedingManager.Instance.ridesWithABaby++;
    }

    Vector3 PlaceBehind(GameObject rider) => rider.Position with { Y = 0 } + followOffsetGame;

    void FollowInGame()
    {
        if (Player.Instance is not { hipsTransform: { Alive: true } hips } rider) return;
        // It does not follow a rider who has crashed.
        if (rider.state is not (PlayerState.crashed or PlayerState.waitingForStart or PlayerState.UI)) targetPosition = PlaceBehind(hips);
        Steer(out float direct);
        float ahead = targetPosition.Z - currentPosition.Z;
        // Speed shrinks with the gap and with the angle off course, down to 0 from 90 degrees on.
        // On course and 4 behind, it is 4 * 7.5 = 30.
        float speed = MathF.Max(MathF.Cos((currentAngle - direct) * Angles.ToRadians) * MathF.Max(ahead, 1) * Eagerness, 0);
        isMoving = speed > 1 && currentPosition.Z + 0.01f < targetPosition.Z;
        if (isMoving) GoAhead(speed);
        var hop = HopOf(hopTypeGame);
        // A hop once begun is finished even if the baby stops. Only curves that start near the
        // ground cause a footstep on landing.
        if ((hopCounter > 0.01f || hop.neverStopMoving || isMoving) && Hop(hop) && hop.curve.At(0) < 0.1f) TouchGround();
        float height = hop.curve.At(hopCounter);
        if (HasFlyingModel())
        {
            SwitchFlyingModel(isMoving);
            height *= speed < FullFlight ? speed / FullFlight : 1;
        }
        MoveLegs(isMoving ? hop : null);
        Position = currentPosition with { Y = currentPosition.Y + height };
        float squish = hop.squish.At(hopCounter);
        Object.LocalScale = isMoving || hop.neverStopMoving ? defaultScale * new Vector3(1 / squish, squish, 1 / squish) : defaultScale;
        Lean(hop);
    }

    void GoAhead(float speed)
    {
        var (sin, cos) = MathF.SinCos(currentAngle * Angles.ToRadians);
        // Even when turned sideways, it still gains a tenth of its speed forward.
        currentPosition += new Vector3(sin, 0, MathF.Max(cos, 0.1f)) * speed * Time.Step;
    }

    void TouchGround()
    {
        AudioGlobal.FootstepBaby(Object);
        GlobalParticleSystem.Existing?.PlayParticlesAtPos(0, Position);
    }

    /// <summary>Lets the baby lean into its curves.</summary>
    void Lean(Hop hop)
    {
        // Leans by the turn since the last call, so previousAngle must be updated afterwards.
        Object.LocalEuler = new(0, currentAngleVisual, hop.lean * -Angles.Difference(previousAngle, currentAngleVisual));
        previousAngle = currentAngleVisual;
    }
}
