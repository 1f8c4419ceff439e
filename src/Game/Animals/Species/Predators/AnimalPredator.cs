namespace Trovano;

/// <summary>
/// Eats animals into which others would crash, and every meal makes the ride longer. When it has had enough it doesn't buck: it eats its
/// rider.
/// </summary>
public class AnimalPredator : Animal
{
    protected const float QuickBite = 0.2f;

    public Animator? attackAnimator;
    public GameObject? mouthPosition;

    /// <summary>A factor for its speed, by the share of its patience that is left: a hungry animal slows down.</summary>
    public Curve speedDropOffCurve = new((0, 0.82f), (0.5f, 0.96f), (1, 1));

    /// <summary>Seconds that the first meal adds, by how much each further one adds less, and by how much at most.</summary>
    public float eatTimerBonus = 3, eatTimerBonusDecay = 0.25f, eatTimerBonusDecayMax = 2, eatTimerBonusDecayTotal;

    public AnimalPredator() => (buckWhenAngry, eatCooldown) = (false, 0.35f);

    protected override bool StopsWhenWild => true;

    protected void CrashLikeOthers(Animal other) => base.AnimalCrash(other);

    protected override float GetRunSpeedBeforeModifiers() => base.GetRunSpeedBeforeModifiers() * speedDropOffCurve.At(ShareOfPatience());

    protected override void EnterGoingWild()
    {
        AudioGlobal.PlayerThrown();
        if (Genus == GenusName.lion) Bark(100);
        TurnOnTheRider();
        base.EnterGoingWild();
        SetAnimTrigger("isHungry");
    }

    protected override void GetAngry()
    {
        Snap();
        Player.Instance.EatenCrash();
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (angerStage > 1) return;
        if (!Eats(otherAnimal) || otherAnimal == Player.Instance.steed || Player.Instance.state != PlayerState.riding)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        Digest(otherAnimal);
        EatDash(otherAnimal, QuickBite);
        FillMouth();
        PerhapsDropCoins(LearnedByVip(UpgradeKeys.specialCoins), Position + new Vector3(0, 1, 4));
        EatAnimal(otherAnimal);
    }

    protected void Digest(Animal prey) => Digest(prey, WorthOfAMeal(eatTimerBonus, eatTimerBonusDecayTotal, eatTimerBonusDecayMax));

    /// <summary>Jumps part of the way to its prey. The value is from 0 to 1.</summary>
    protected virtual void EatDash(Animal prey, float lerpValue)
    {
        Position = Vector3.Lerp(Position, prey.Position, Math.Clamp(lerpValue, 0, 1)) with { Y = Position.Y };
        eatTimerBonusDecayTotal += eatTimerBonusDecay;
        Snap();
        Bark(25);
    }

    protected void Snap()
    {
        SetAnimTrigger("attack");
        attackAnimator.Live?.SetTrigger("attack");
    }

    /// <summary>A predator without a rider eats the animal that is in its way.</summary>
    public override void SlowedBehindAnimal(Animal animal)
    {
        if (!animal.edible || IsKin(animal) || animal == Player.Instance.steed || Player.Instance.state is PlayerState.flying or PlayerState.landing) return;
        EatDash(animal, QuickBite);
        EatAnimal(animal);
    }
}
