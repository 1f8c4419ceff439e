namespace Trovano;

public partial class AnimalFlyer
{
    /// <summary>Touching an edge doesn't make it fall. It only falls if the rider steers it over the edge.</summary>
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
