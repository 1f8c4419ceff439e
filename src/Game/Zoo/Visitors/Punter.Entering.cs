/*
 * Brings a visitor into the stream, either through the gate or straight onto the way. Init dresses
 * him, takes a carriage and calls Enter or Appear. After Enter, OnUpdate drives RunIn and then
 * RunToCarriage by currentState, with PassGate beside them until the coin line is crossed. Both
 * ways in lead on to the stepping aside and walking that the rest of the class handles.
 */
namespace Trovano;

// A visitor's first steps: he comes through the gate, runs to the first crossing, and from there to his carriage.
public sealed partial class Punter
{
    const float GateSpread = 1.6f, CoinLine = 55;

    float spreadOffset;
    bool goLeftFirst = true, decisionMade, spawnCoinAtGate;

    public void Init(bool enterFromShip, bool extraSpeedBoost, TourType tourType)
    {
        if (Airship is not { } ship) return;
        // Comes before Enter and Appear, since it sets the multiplier that Walk applies to the
        // pace.
        Dress(tourType);
        Object.SetParent(ship.Object);
        SelectNewCarriage();
        if (targetCarriage is not { } carriage) return;
        // Appear needs this direction, because Ahead is derived from it.
        currentDirection = carriage.currentDirection;
        if (enterFromShip) Enter(ship, extraSpeedBoost, tourType);
        else Appear(carriage);
    }

    public void SelectNewCarriage()
    {
        targetCarriage = VisitorPathManager.Instance.TakeCarriage();
        VisitorPathManager.Instance.punterList.Add(this);
    }

    void Enter(ZooAirshipBase ship, bool extraSpeedBoost, TourType tourType)
    {
        spawnCoinAtGate = true;
        spreadOffset = World.Dice.Range(-GateSpread, GateSpread);
        Position = ship.punterSpawnPoint!.Position + new Vector3(spreadOffset, 0, 0);
        currentState = punterState.running;
        decisionMade = false;
        // The extra boost overrides the tour type. OnUpdate takes 1.5 a second off the boost, so
        // 12 lasts about eight seconds, while the pace stays.
        var (boost, pace) = (extraSpeedBoost, tourType) switch
        {
            (true, _) => (World.Dice.Range(5.01f, 12.1f), World.Dice.Range(3.01f, 6.63f)),
            (_, TourType.IAPLarge) => (0, 4),
            (_, TourType.IAPMedium) => (World.Dice.Range(0.01f, 2.01f), World.Dice.Range(3.01f, 4.63f)),
            _ => (World.Dice.Range(0.01f, 10.1f), World.Dice.Range(3.01f, 6.63f)),
        };
        tempSpeedBoost = boost;
        Walk(pace);
    }

    /// <summary>Places the visitor somewhere on the way, a little behind his carriage, as if he had been aboard for long.</summary>
    void Appear(PunterCarriage carriage)
    {
        spawnCoinAtGate = false;
        tempSpeedBoost = 0;
        Position = carriage.Position - Ahead * World.Dice.Range(0.01f, 4.001f);
        if (World.Dice.Range(0, 6) == 0) currentState = punterState.walking;
        else BeginToStepAside();
        Walk(World.Dice.Range(1.01f, 2.63f));
    }

    void PassGate(ZooAirshipBase ship)
    {
        // The flag is cleared on the first crossing, so each entry rolls for a coin once.
        if (LocalPosition.Z <= ship.airshipBack!.LocalPosition.Z - CoinLine) return;
        spawnCoinAtGate = false;
        if (World.Dice.Chance(0.5f)) ZooAirshipManager.Instance.SpawnCurrency();
    }

    void RunIn(PunterCarriage carriage)
    {
        Vector3 at = Position, first = carriage.Path[0].Position;
        // The offset also shifts the turning point, so a group does not turn on one line. With the
        // crossing at Z 10, an offset of 1.6 turns at 8.4 and one of -1.6 at 11.6.
        if (at.Z < first.Z - spreadOffset) targetPos = at + Vector3.UnitZ;
        else if (!decisionMade)
        {
            decisionMade = true;
            // East means right and west means left. For north or south the carriage's side
            // decides: X of -3 goes left, X of 2 goes right.
            goLeftFirst = carriage.currentDirection != Direction.east && (carriage.currentDirection == Direction.west || carriage.Position.X <= 0);
        }
        else if (goLeftFirst && MathF.Abs(at.X) < MathF.Abs(first.X + spreadOffset)) targetPos = at - Vector3.UnitX;
        else if (!goLeftFirst && MathF.Abs(at.X) < MathF.Abs(carriage.Path[1].Position.X + spreadOffset)) targetPos = at + Vector3.UnitX;
        else targetPos = at + Vector3.UnitZ;
        MoveTo(targetPos, speed + tempSpeedBoost);
        if (Position.Z >= carriage.Position.Z - GateSpread) currentState = punterState.runToCarriage;
    }

    void RunToCarriage(PunterCarriage carriage)
    {
        targetPos = carriage.Position;
        // The goal is refreshed on each call because the carriage moves on. Arrival means within
        // NearEnough, and the first step aside follows in the same update.
        if (!MoveTo(targetPos, speed + tempSpeedBoost)) return;
        BeginToStepAside();
        StepAside();
    }
}
