namespace Trovano;

/// <summary>Once it has learned this, a collision in its anger throws the rider off instead of ending the ride.</summary>
public sealed class AnimalZoomerDontCrash : AnimalZoomer
{
    /// <summary>Whether it also smashes the animal into which it runs.</summary>
    public bool smashOnAnimalCrash;

    bool BouncesOff => angerStage == 3 && Learned(UpgradeKeys.special) > 0 && !Player.Instance.IsSettling;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        coinsFromGoingMaxSpeed = true;
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (!BouncesOff)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        ThrowClear(crashed: true);
        if (smashOnAnimalCrash) SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
    }

    public override void ObstacleCrashVerified(Obstacle obstacle)
    {
        if (BouncesOff) ThrowClear(crashed: true);
        else base.ObstacleCrashVerified(obstacle);
    }
}
