namespace Trovano;

public partial class AnimalFlyer
{
    /// <summary>It bumps into an edge without falling: only who steers it over falls.</summary>
    public override void StartFall(bool isLeftSide, bool fromCollision, bool isFrontEdge)
    {
        if (!fromCollision) base.StartFall(isLeftSide, fromCollision: false, isFrontEdge);
    }

    protected override Steps FallPunt(bool isLeft, bool isFrontEdge) => SailDown(isLeft);
    protected override void AlpinePillarCollision(Collider other) => CrashOnPillar(other);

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
