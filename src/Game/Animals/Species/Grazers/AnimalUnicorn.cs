namespace Trovano;

/// <summary>
/// A predator that never eats its rider: it eats while it runs, and when it is angry it only bucks, and can still be steered a little.
/// </summary>
public sealed class AnimalUnicorn : Animal
{
    const float QuickBite = 0.2f;

    public Animator? attackAnimator;

    /// <summary>Seconds that the first meal adds, by how much each further one adds less, and by how much at most.</summary>
    public float eatTimerBonus = 2.5f, eatTimerBonusDecay = 0.25f, eatTimerBonusDecayMax = 1.5f, eatTimerBonusDecayTotal;

    protected override void BuckFunction()
    {
        if (buckSize != 0) TurnSlowly(0.1f * angryBuckTimer / buckSize);
        base.BuckFunction();
    }

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (angerStage == 2) return;
        if (angerStage > 2 || !Eats(otherAnimal) || otherAnimal == Player.Instance.steed || Player.Instance.state != PlayerState.riding)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        Digest(otherAnimal, WorthOfAMeal(eatTimerBonus, eatTimerBonusDecayTotal, eatTimerBonusDecayMax));
        EatDash(otherAnimal, QuickBite);
        PerhapsDropCoins(LearnedByVip(UpgradeKeys.specialCoins), Position + new Vector3(0, 1, 4));
        EatAnimal(otherAnimal);
    }

    void EatDash(Animal prey, float lerpValue)
    {
        Position = Vector3.Lerp(Position, prey.Position, lerpValue) with { Y = Position.Y };
        eatTimerBonusDecayTotal += eatTimerBonusDecay;
        SetAnimTrigger("attack");
        attackAnimator.Live?.SetTrigger("attack");
        AudioGlobal.AnimalBite(Object);
        Bark(25);
    }
}
