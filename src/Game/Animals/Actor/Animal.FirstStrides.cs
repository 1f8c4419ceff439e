namespace Trovano;

// In the first moments after a landing the rider cannot have steered yet, so no obstacle ends the ride then.
public partial class Animal
{
    const float SteepestDodge = 40, DodgeGap = 0.3f;

    public bool immuneToObstaclesWhileBoosting = true;

    static readonly PerGame<List<Collider>> ahead = new(static () => []);

    bool PassesThings => immuneToObstaclesWhileBoosting && Player.Instance.IsSettling;

    static bool Bursts(Obstacle obstacle) => obstacle is { indestructable: false, destructionEffectsPrefab: not null };

    /// <summary>Steers the animal round a tree or a chasm ahead, which the player has not noticed yet.</summary>
    void RunRoundThings()
    {
        const float sight = 16, beside = 10;
        var front = frontCollider!.Bounds;
        Physics.OverlapBox(front.Centre + new Vector3(0, 0, sight / 2), new(beside, front.Size.Y / 2, sight / 2), ahead.Value, Layers.Obstacle);
        Collider? next = null;
        foreach (var thing in ahead.Value)
            if (thing.Get<Obstacle>() is { } obstacle && StopsIt(obstacle)
                && IsInItsWay(front, thing.Bounds) && (next is null || thing.Bounds.Min.Z < next.Bounds.Min.Z)) next = thing;
        if (next is null) return;
        float way = MathF.Atan2(AsideFrom(next.Bounds), MathF.Max(next.Bounds.Min.Z - front.Max.Z, 0)) * Angles.ToDegrees;
        HeadFor(Math.Clamp(way, -SteepestDodge, SteepestDodge));
        SetYaw(currentAngle);
    }

    bool StopsIt(Obstacle thing) => thing is { isLevelEdge: false, isCenterEdge: false } && !Bursts(thing) && (NeedsGround || !thing.isFallEdge);

    bool IsInItsWay(in Bounds front, in Bounds thing)
    {
        float metres = MathF.Max(thing.Min.Z - front.Max.Z, 0), x = front.Centre.X + metres * MathF.Tan(currentAngle * Angles.ToRadians);
        return thing.Max.Z > front.Min.Z && MathF.Abs(x - thing.Centre.X) < (front.Size.X + thing.Size.X) / 2 + DodgeGap;
    }

    /// <summary>How many metres the animal must go to the side to pass a thing. It takes the nearer side, unless there is no room.</summary>
    float AsideFrom(in Bounds thing)
    {
        var front = frontCollider!.Bounds;
        var path = LevelSpawner.Instance.GetPathStateAt(thing.Centre.Z);
        float needed = front.Size.X + 2 * DodgeGap;
        bool toTheLeft = path.rightWallX - thing.Max.X < needed || thing.Min.X - path.leftWallX >= needed && front.Centre.X < thing.Centre.X;
        return toTheLeft ? thing.Min.X - DodgeGap - front.Max.X : thing.Max.X + DodgeGap - front.Min.X;
    }

    /// <summary>Breaks the obstacle if it can be broken. Otherwise the animal moves aside and slips past it.</summary>
    void GetPast(Obstacle obstacle)
    {
        const float metresASecond = 25;
        if (Bursts(obstacle)) SmashObstacle(obstacle);
        else if (PartBefore(obstacle) is { } part)
            Position += new Vector3(Math.Clamp(AsideFrom(part.Bounds), -metresASecond * Time.Step, metresASecond * Time.Step), 0, 0);
    }

    /// <summary>The part of an obstacle that is in the way. An arch has a post on each side.</summary>
    Collider? PartBefore(Obstacle obstacle) =>
        obstacle.colliders.Where(part => part.Object == obstacle.Object).MinBy(part => MathF.Abs(part.Bounds.Centre.X - Position.X));
}
