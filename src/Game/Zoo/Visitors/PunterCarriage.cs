/*
 * Moves a place along a closed path of nodes in jumps, for a visitor to follow. Init puts it on
 * the path and ChangeTarget picks the next leg, its direction and its lane. OnUpdate waits for the
 * timer, jumps ahead, and calls ChangeTarget again once HasArrived reports the end of the leg.
 */
namespace Trovano;

/// <summary>
/// An invisible place in the stream of visitors, which moves along their way. Its visitor falls back to look at the
/// animals, and catches up with it again.
/// </summary>
public sealed class PunterCarriage : Component
{
    /// <summary>
    /// The order must match the Direction enum, which serves as the index.
    /// </summary>
    static readonly Vector3[] directionVectors = [Vector3.UnitZ, Vector3.UnitX, -Vector3.UnitZ, -Vector3.UnitX];

    public bool currentlyVacant = true;
    public Direction currentDirection;
    /// <summary>
    /// A jump covers speed times updateTimerMax, here 1.6. updateTimerMax must be above zero, or
    /// the refill loop in OnUpdate would not end.
    /// </summary>
    public float speed = 0.8f, laneOffsetValue = 0.4f, updateTimerMax = 2;

    List<VisitorPathNode> myPathList = [];
    int currentTarget, prevTarget;
    float updateTimer;

    /// <summary>Carriages that cross the ship keep four times as far from the middle of their way as the others.</summary>
    float CrossingOffset => 4 * laneOffsetValue;

    /// <summary>
    /// This is the list given to Init, not a copy. Punter.RunIn reads its nodes 0 and 1.
    /// </summary>
    public List<VisitorPathNode> Path => myPathList;

    /// <summary>
    /// The mask wraps turns past either end: north less one is -1, which becomes 3, west; west plus
    /// one is 4, which becomes 0, north.
    /// </summary>
    public static Vector3 GetDirectionVector(Direction direction) => directionVectors[(int)direction & 3];

    public void Init(int target, Vector3 position, List<VisitorPathNode> path)
    {
        (currentTarget, myPathList, Position, currentlyVacant) = (target, path, position, true);
        // Advances at once, so the target passed in is the node behind the carriage, not the one
        // ahead.
        ChangeTarget();
        // A random first wait keeps the carriages from all jumping together.
        updateTimer = World.Dice.Range(0, updateTimerMax);
    }

    public void ChangeTarget()
    {
        prevTarget = currentTarget;
        // Wraps from the last node to the first, so the path must not be empty.
        currentTarget = (currentTarget + 1) % myPathList.Count;
        Vector3 from = myPathList[prevTarget].Position, to = myPathList[currentTarget].Position, place = Position;
        if (MathF.Abs(to.X - from.X) > MathF.Abs(to.Z - from.Z))
        {
            currentDirection = to.X > from.X ? Direction.east : Direction.west;
            // Only the coordinate across the leg is reset. Opposite directions take opposite
            // sides: 1.6 either way here, 0.4 for north and south.
            place.Z = from.Z + (currentDirection == Direction.east ? CrossingOffset : -CrossingOffset);
        }
        else
        {
            currentDirection = to.Z > from.Z ? Direction.north : Direction.south;
            place.X = from.X + (currentDirection == Direction.north ? -laneOffsetValue : laneOffsetValue);
        }
        Position = place;
    }

    public override void OnUpdate()
    {
        if (updateTimer > 0)
        {
            updateTimer -= Time.Step;
            return;
        }
        Position += GetDirectionVector(currentDirection) * speed * updateTimerMax;
        if (HasArrived()) ChangeTarget();
        while (updateTimer <= 0) updateTimer += updateTimerMax;
    }

    bool HasArrived()
    {
        // A leg ends short of the node by the lane offset. Jumps can overshoot that line, hence
        // the inequalities.
        Vector3 at = Position, goal = myPathList[currentTarget].Position;
        return currentDirection switch
        {
            Direction.north => at.Z >= goal.Z - laneOffsetValue,
            Direction.east => at.X >= goal.X - CrossingOffset,
            Direction.south => at.Z <= goal.Z + laneOffsetValue,
            _ => at.X <= goal.X + CrossingOffset,
        };
    }
}
