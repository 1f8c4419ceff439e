namespace Trovano;

/// <summary>
/// Comes from behind: it hunts the rider, roars, falls back a step and lunges. Who stands still loses his mount; who steps
/// aside sees it shoot past, and may have it. Ridden, it eats everybody.
/// </summary>
public partial class AnimalTrex : AnimalPredator
{
    public enum TrexState { pursuit, running }

    const float OutOfPlay = 10000;

    public TrexState trexState;

    /// <summary>Speed over a lunge, from 0 to 1: after its end it keeps the last.</summary>
    public Curve lungeSpeedMultiplierCurve = new((0, 0.1f), (0.35f, 0.1f), (0.6f, 2.1f), (0.9f, 1.8f), (1, 0.6f));

    public float lungeTime, lungeTimeTotal = 2, pursuitTime, pursuitTimeTotal = 6, distanceStartBehind = 30;

    static Player Rider => Player.Instance;

    /// <summary>There is one at a time, and it wants somebody to hunt.</summary>
    public override void SpawnerPostInit()
    {
        bool isOneTooMany = animalVariantMeta is { } skin && AnimalSpawner.Instance.CurrentGenusSize(skin) != 0;
        bool isOutOfPlay = isOneTooMany || Rider.state is PlayerState.crashed or PlayerState.waitingForStart;
        Position = Position with { Z = Rider.Position.Z - (isOutOfPlay ? OutOfPlay : distanceStartBehind) };
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        barkTimer = 0;
    }

    protected override void TriggerEntered(Collider other)
    {
        base.TriggerEntered(other);
        if (state == AnimalState.running && other.Get<Obstacle>() is { isLevelEdge: false, isCenterEdge: false, isFallEdge: false, smashed: false } thing && thing.type != ObstacleType.Shrub)
            thing.DestroyObstacle();
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        (trexState, lungeTime) = (TrexState.running, lungeTimeTotal);
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    /// <summary>Whoever holds it up is gone, even while the rider is in the air.</summary>
    public override void SlowedBehindAnimal(Animal animal)
    {
        if (IsKin(animal) || IsSteedOfRider(animal) || Rider.state == PlayerState.landing) return;
        EatDash(animal, QuickBite);
        EatAnimal(animal);
    }

    static bool IsSteedOfRider(Animal animal) => animal == Rider.steed;
}
