namespace Trovano;

/// <summary>
/// Comes from behind and hunts the rider: it roars, falls back a little and lunges. If the rider is still in front of it then, it eats his
/// steed. If he steps aside, it runs past him, and he can land on it. With a rider it eats all other animals.
/// </summary>
public partial class AnimalTrex : AnimalPredator
{
    public enum TrexState { pursuit, running }

    const float OutOfPlay = 10000;

    public TrexState trexState;

    /// <summary>The speed over the time of a lunge, which goes from 0 to 1. Afterwards it keeps the last value.</summary>
    public Curve lungeSpeedMultiplierCurve = new((0, 0.1f), (0.35f, 0.1f), (0.6f, 2.1f), (0.9f, 1.8f), (1, 0.6f));

    public float lungeTime, lungeTimeTotal = 2, pursuitTime, pursuitTimeTotal = 6, distanceStartBehind = 30;

    static Player Rider => Player.Instance;

    /// <summary>A guest of honour counts as well, although he has a species of his own.</summary>
    protected override bool IsKin(Animal other) => other.GetType() == GetType();

    /// <summary>Only one of them hunts at a time, and only while there is a rider. Any other is placed too far behind to matter.</summary>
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
        if (state == AnimalState.running && other.Get<Obstacle>() is { isLevelEdge: false, isCenterEdge: false, isFallEdge: false, smashed: false } thing
            && thing.type != ObstacleType.Shrub)
            thing.DestroyObstacle();
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        (trexState, lungeTime) = (TrexState.running, lungeTimeTotal);
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    /// <summary>It also eats animals in its way while the rider is in the air.</summary>
    public override void SlowedBehindAnimal(Animal animal)
    {
        if (IsKin(animal) || IsSteedOfRider(animal) || Rider.state == PlayerState.landing) return;
        EatDash(animal, QuickBite);
        EatAnimal(animal);
    }

    static bool IsSteedOfRider(Animal animal) => animal == Rider.steed;
}
