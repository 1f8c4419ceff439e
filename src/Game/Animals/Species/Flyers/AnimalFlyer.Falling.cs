namespace Trovano;

public partial class AnimalFlyer
{
    /// <summary>It bumps into an edge without falling: only who steers it over falls.</summary>
    public override void StartFall(bool isLeftSide, bool fromCollision, bool isFrontEdge)
    {
        if (!fromCollision) base.StartFall(isLeftSide, fromCollision: false, isFrontEdge);
    }

    protected override Steps FallPunt(bool isLeft, bool isFrontEdge)
    {
        const float steepest = 45, perSecond = 45;
        while (state == AnimalState.falling)
        {
            currentAngle = Angles.Toward(currentAngle, isLeft ? -steepest : steepest, perSecond * Time.Step);
            Object.Euler = Object.Euler with { Y = currentAngle };
            yield return NextFrame;
        }
    }

    protected override void AlpinePillarCollision(Collider other)
    {
        base.AlpinePillarCollision(other);
        Player.Instance.MountedCrash(hitHighObstacle: true, "HIT_OBSTACLE:" + other.Object.Name.Replace("(Clone)", ""), withoutCrashAnim: false);
    }

    public override void ObstacleOnSmashed()
    {
        if (state != AnimalState.ridden)
        {
            state = AnimalState.running;
            flyingState = FlyingState.leaving;
        }
        base.ObstacleOnSmashed();
    }
}
