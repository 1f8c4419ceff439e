namespace Trovano;

/// <summary>
/// Something that strikes from the sky. It waits on the track, warns the rider when he comes near, and hits everything round its place
/// except the walls.
/// </summary>
public abstract class SkyHazard : Component
{
    const float AboveGround = 0.03f;

    static readonly PerGame<List<Collider>> struck = new(static () => []);

    /// <summary>How many metres ahead of a rider at the usual speed it starts: drawn between the two. A fast rider starts it earlier.</summary>
    public float triggerDistanceMinimum = 34, triggerDistanceMaximum = 44, triggerDistance;

    public float smashRadius = 10;
    public Layers smashLayerMask = Layers.Obstacle | Layers.SideObstacle | Layers.Animal;

    public Particles? warningParticle;

    /// <summary>What remains on the ground after the blow.</summary>
    public GameObject? crater;

    protected float AheadOfRider => Position.Z - Player.Instance.Position.Z;
    protected bool IsTriggered => AheadOfRider <= triggerDistance * Player.Instance.speedScale;

    public override void OnEnable()
    {
        triggerDistance = World.Dice.Range(triggerDistanceMinimum, triggerDistanceMaximum);
        Show(warningParticle, false);
        crater?.On = false;
    }

    protected void Show(Particles? particles, bool shown)
    {
        if (particles.Live is not { } effect) return;
        effect.Object.On = shown;
        if (!shown) return;
        effect.Object.Position = Position + new Vector3(0, AboveGround, 0);
        effect.Restart();
    }

    protected void StrikeAround(Vector3 centre)
    {
        var all = struck.Value;
        Physics.OverlapBall(centre, smashRadius, all, smashLayerMask);
        foreach (var collider in all)
        {
            if (!collider.Alive) continue;
            if (collider.Get<Animal>() is { } animal) SmashLanding_Animal(animal);
            else if (collider.Get<Obstacle>() is { } obstacle) SmashLanding_Obstacle(obstacle);
        }
        all.Clear();
        if (SteedWithin(smashRadius, centre) is { } steed) SmashLanding_Animal(steed);
    }

    /// <summary>
    /// The ridden animal within the radius. It has to be asked for like this, because a ridden animal has no collider that a search would
    /// find.
    /// </summary>
    protected static Animal? SteedWithin(float radius, Vector3 of) =>
        Player.Instance is { state: PlayerState.riding, steed: { Alive: true, state: AnimalState.ridden } steed }
        && Vector3.Distance(steed.Position, of) < radius
            ? steed : null;

    protected virtual void SmashLanding_Animal(Animal animal)
    {
        if (animal.state == AnimalState.ridden)
            Player.Instance.IsStoppedBy(Object, static () => Player.Instance.MountedCrash(hitHighObstacle: true, "STRUCK", withoutCrashAnim: false));
        else animal.AnimalSmashed();
    }

    protected virtual void SmashLanding_Obstacle(Obstacle obstacle)
    {
        if (!obstacle.isLevelEdge && !obstacle.isCenterEdge) obstacle.DestroyObstacle();
    }
}
