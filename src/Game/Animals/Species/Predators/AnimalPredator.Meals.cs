/*
 * Turns collisions with edible animals into meals that lengthen the ride. AnimalCrash decides
 * between a meal and a common crash, then calls Digest for the time, EatDash for the lunge and
 * EatAnimal for the prey. eatTimerBonusDecayTotal links the meals: EatDash raises it and Digest
 * subtracts it. A predator without a rider eats through SlowedBehindAnimal instead.
 */
namespace Trovano;

public partial class AnimalPredator
{
    protected const float QuickBite = 0.2f;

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
        // Must come before EatDash, which raises the decay, or the first meal would already be
        // worth less. EatAnimal comes last because the steps before it still need the prey.
        Digest(otherAnimal, rideLength);
        EatDash(otherAnimal, QuickBite);
        FillMouth();
        if (coins > 0 && World.Dice.Range(0, 10) > 4)
            CoinEffectsManager.Instance.SpawnCurrency(coins, Position + new Vector3(0, 1, 4), CoinSource, isFromAnimal: true);
        EatAnimal(otherAnimal);
    }

    protected void Digest(Animal prey, float rideLength)
    {
        // With no rideLength learned, meals are worth 3, 2.75, 2.5 and so on, and 1 from the ninth
        // on, before the factors for companion and taste.
        float meal = eatTimerBonus + rideLength / 10 - eatTimerBonusDecayTotal;
        StayLonger(UpgradeManager.Companion(UpgradeKeys.babyPredatorEfficiencyMultiplier) * TasteFor(prey) * meal, (runLength - warningLength + rideLength) * UpgradeManager.Global(UpgradeKeys.animalAffinityRunLengthModifier));
    }

    /// <summary>Lunges that part of the way towards its prey.</summary>
    protected virtual void EatDash(Animal prey, float lerpValue)
    {
        // Keeps its own height, so prey that stands higher or lower does not lift or sink it.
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

    /// <summary>A free one eats what holds it up.</summary>
    public override void SlowedBehindAnimal(Animal animal)
    {
        if (!animal.edible || IsKin(animal) || animal == Player.Instance.steed || Player.Instance.state is PlayerState.flying or PlayerState.landing) return;
        // There is no Digest here, as there is no ride to lengthen.
        EatDash(animal, QuickBite);
        EatAnimal(animal);
    }
}
