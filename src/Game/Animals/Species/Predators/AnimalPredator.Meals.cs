namespace Trovano;

public partial class AnimalPredator
{
    const float QuickBite = 0.2f;

    /// <summary>Seconds that a meal adds, and how much less each further one is worth, down to a limit.</summary>
    public float eatTimerBonus = 3, eatTimerBonusDecay = 0.25f, eatTimerBonusDecayMax = 2, eatTimerBonusDecayTotal;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        float rideLength = LearnedByVip(UpgradeKeys.rideLength), coins = LearnedByVip(UpgradeKeys.specialCoins);
        if (angerStage > 1) return;
        if (!Eats(otherAnimal) || otherAnimal == Player.Instance.steed || Player.Instance.state != PlayerState.riding)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        Digest(otherAnimal, rideLength);
        EatDash(otherAnimal, QuickBite);
        OpenJaws(false);
        eatTimer = eatCooldown;
        if (coins > 0 && World.Dice.Range(0, 10) > 4)
            CoinEffectsManager.Instance.SpawnCurrency(coins, Position + new Vector3(0, 1, 4), CoinSource, isFromAnimal: true);
        EatAnimal(otherAnimal);
    }

    bool Eats(Animal prey)
    {
        bool learnedAll = LearnedByVip(UpgradeKeys.canEatEverything) > 0;
        if (learnedAll || Genus.IsAnyOf(GenusName.trex, GenusName.spider)) return true;
        return prey.edible && (!IsKin(prey) || Learned(UpgradeKeys.allowCannibalism) > 0);
    }

    protected bool IsKin(Animal other) => other.animalVariantMeta?.genusName == Genus;

    void Digest(Animal prey, float rideLength)
    {
        float meal = eatTimerBonus + rideLength / 10 - eatTimerBonusDecayTotal;
        if (Genus == GenusName.tiger && prey.animalVariantMeta?.genusName == GenusName.boar && Learned(UpgradeKeys.special) is > 0 and var taste) meal *= taste;
        angerTimer += Companion(UpgradeKeys.babyPredatorEfficiencyMultiplier) * meal;
        if (angerStage == 1 && angerTimer > warningLength)
        {
            angerStage = 0;
            angerTimer -= warningLength;
            SetAnimTrigger("isResetShaders");
        }
        if (angerStage == 0) angerTimer = MathF.Min(angerTimer, (runLength - warningLength + rideLength) * Global(UpgradeKeys.animalAffinityRunLengthModifier));
    }

    /// <summary>Lunges that part of the way towards its prey.</summary>
    protected virtual void EatDash(Animal prey, float lerpValue)
    {
        Position = Vector3.Lerp(Position, prey.Position, Math.Clamp(lerpValue, 0, 1)) with { Y = Position.Y };
        eatTimerBonusDecayTotal = MathF.Min(eatTimerBonusDecayTotal + eatTimerBonusDecay, eatTimerBonusDecayMax + LearnedByVip(UpgradeKeys.rideLength));
        Snap();
        Bark(25);
    }

    protected void Snap()
    {
        SetAnimTrigger("attack");
        attackAnimator.Live?.SetTrigger("attack");
    }

    protected void EatAnimal(Animal prey) => Run(EatAnimalSequence(prey));

    Steps EatAnimalSequence(Animal prey)
    {
        prey.SetEaten();
        yield return Seconds(0.05f);
        prey.RecycleAnimal();
        Player.Instance.lastAnimalEaten = prey;
        MissionManager.Instance.AddMissionProgress(MissionTask.animalEaten, 1);
        StatsManager.Instance.animalsEaten.Value++;
    }

    /// <summary>A free one eats what holds it up.</summary>
    public override void SlowedBehindAnimal(Animal animal)
    {
        if (!animal.edible || IsKin(animal) || animal == Player.Instance.steed || Player.Instance.state is PlayerState.flying or PlayerState.landing) return;
        EatDash(animal, QuickBite);
        EatAnimal(animal);
    }
}
