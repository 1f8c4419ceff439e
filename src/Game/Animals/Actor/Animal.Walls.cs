namespace Trovano;

// What happens at a wall: at a small angle the animal turns along it, at a steeper one the ride ends.
public partial class Animal
{
    const float SteepestGlance = 35, PushedOut = 0.075f, TurnedAway = 12, FastestPush = 35;

    public virtual void ObstacleCrash(Obstacle obstacle, bool immuneToWalls)
    {
        immuneToWalls |= PVPManager.IsShielded;
        bool canGlance = !IsBucking && !IsFlyer() && AdditionalBounceCheck();
        if (!canGlance || Probe(obstacle.Object.Layer) is not { } hit)
        {
            if (obstacle is { isLevelEdge: true, isCenterEdge: false } && (immuneToWalls || canGlance)) BounceOffUnknownWall(obstacle);
            else ObstacleCrashVerified(obstacle);
            return;
        }
        float side = hit.Object.LossyScale.X;
        float wallAngle = -MathF.Atan2(hit.Normal.Z * side, hit.Normal.X * side) * Angles.ToDegrees;
        bool isItsBack = MathF.Abs(wallAngle) > 90, isToTheRight = obstacle.Position.X > Position.X;
        if (obstacle.isLevelEdge && isItsBack) BounceOffUnknownWall(obstacle);
        else if (obstacle.isCenterEdge && isItsBack) PushOut(obstacle, hit, isToTheRight);
        else if (MathF.Abs(Angles.Difference(wallAngle, currentAngle)) < SteepestGlance || immuneToWalls && (obstacle.isLevelEdge || obstacle.isCenterEdge))
        {
            if (currentAngle > 180) currentAngle -= 360;
            if (obstacle.isLevelEdge) Glance(hit, wallAngle, toTheLeft: obstacle.Object.LossyScale.X < 0);
            else if (obstacle.isCenterEdge) Glance(hit, wallAngle, isToTheRight);
            else ObstacleCrashVerified(obstacle);
        }
        else ObstacleCrashVerified(obstacle);
    }

    protected virtual bool AdditionalBounceCheck() => true;

    float HalfFront => frontCollider!.Bounds.Size.X / 2 * Object.LocalScale.X;

    /// <summary>
    /// The nearer wall beside the animal's head. Only walls of the layer that it ran into count: where a wall on the track begins right at
    /// the outer one, the other wall would push it off the track.
    /// </summary>
    Hit? Probe(Layers walls)
    {
        const float height = 0.05f, beyond = 2;
        var head = frontCollider!.Bounds.Centre with { Y = height };
        float reach = HalfFront + beyond;
        var fromRight = Physics.Ray(head + new Vector3(reach, 0, 0), -Vector3.UnitX, reach + 1, walls);
        var fromLeft = Physics.Ray(head - new Vector3(reach, 0, 0), Vector3.UnitX, reach + 1, walls);
        return fromRight is { } right && (fromLeft is not { } left || right.Distance < left.Distance) ? right : fromLeft;
    }

    void PushOut(Obstacle obstacle, in Hit hit, bool isToTheRight)
    {
        if (speed > FastestPush)
        {
            ObstacleCrashVerified(obstacle);
            return;
        }
        KeepBeside(hit.Point.X, PushedOut, isToTheRight);
        HeadFor(currentAngle + (isToTheRight ? -TurnedAway : TurnedAway));
    }

    void KeepBeside(float wall, float gap, bool isToTheRight)
    {
        float x = isToTheRight ? MathF.Min(wall - HalfFront - gap, Position.X) : MathF.Max(wall + HalfFront + gap, Position.X);
        Position = Position with { X = x };
    }

    void Glance(in Hit finalHit, float wallAngle, bool toTheLeft)
    {
        if (toTheLeft) BounceLeft(finalHit, wallAngle);
        else BounceRight(finalHit, wallAngle);
    }

    public void BounceLeft(in Hit finalHit, float wallAngle)
    {
        KeepBeside(finalHit.Point.X, 0.05f, isToTheRight: true);
        HeadFor(MathF.Min(wallAngle, currentAngle));
    }

    public void BounceRight(in Hit finalHit, float wallAngle)
    {
        KeepBeside(finalHit.Point.X, 0.05f, isToTheRight: false);
        HeadFor(MathF.Max(wallAngle, currentAngle));
    }

    /// <summary>
    /// Keeps an animal that leaps or flies between the outer walls, even above a low one. A rider who came down beyond it would lose
    /// without having made a mistake.
    /// </summary>
    void StayOnTheTrack()
    {
        var front = frontCollider!.Bounds;
        var path = LevelSpawner.Instance.GetPathStateAt(front.Centre.Z);
        if (!path.isValid || front.Min.X >= path.leftWallX && front.Max.X <= path.rightWallX) return;
        KeepBetweenTheWalls(path);
    }

    /// <summary>Turns the animal away from the outer wall. The wall's place comes from the track and not from the collision.</summary>
    public void BounceOffUnknownWall(Obstacle obstacle)
    {
        var path = LevelSpawner.Instance.GetPathStateAt(frontCollider!.Bounds.Centre.Z);
        if (!path.isValid)
        {
            Log.Error("BAD PATH IN UNKNOWN BOUNCE");
            return;
        }
        KeepBetweenTheWalls(path);
    }

    void KeepBetweenTheWalls(in PathState path)
    {
        const float gap = 0.25f;
        bool right = Position.X >= path.pathMiddle;
        KeepBeside(right ? path.rightWallX : path.leftWallX, gap, right);
        float rightAngle = path.rightWallAngle > 0 ? path.rightWallAngle - 180 : path.rightWallAngle;
        HeadFor(right ? MathF.Min(rightAngle, currentAngle) : MathF.Max(path.leftWallAngle, currentAngle));
        // An animal in the air takes its direction only when it lands, and would fly on into the wall.
        SetYaw(currentAngle);
    }

    public virtual void ObstacleCrashVerified(Obstacle obstacle)
    {
        if (PassesThings && !obstacle.isLevelEdge)
        {
            GetPast(obstacle);
            return;
        }
        var rider = Player.Instance;
        rider.IsStoppedBy(obstacle.Object,
            () => rider.MountedCrash(obstacle.isHighObstacle || obstacle.isLevelEdge, Player.HitBy(obstacle.Object), withoutCrashAnim: false));
    }
}
