namespace Trovano;

/// <summary>Eats bushes while it runs. Each one makes the ride longer, but while it chews it cannot be steered.</summary>
public class AnimalTreeEater : Animal
{
    public Animator? attackAnimator;

    /// <summary>Seconds that the first bite adds, by how much each further one adds less, and by how much at most.</summary>
    public float eatTimerBonus = 2, eatTimerBonusDecay = 0.1f, eatTimerBonusDecayMax = 1, eatTimerBonusDecayTotal;

    public float goinWildTimeScale = 0.35f;

    /// <summary>A factor for its speed, by the share of its patience that is left.</summary>
    public Curve speedDropOffCurve = new((0, 0.82f), (0.5f, 0.96f), (1, 1));

    public AnimalTreeEater() => buckWhenAngry = false;

    protected override bool StopsWhenWild => true;

    protected override float GetRunSpeedBeforeModifiers() => base.GetRunSpeedBeforeModifiers() * speedDropOffCurve.At(ShareOfPatience());

    public void EatShrub(Obstacle obstacle)
    {
        if (obstacle.smashed) return;
        AudioGlobal.AnimalBitePlant(Object);
        SmashObstacle(obstacle);
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        bool isFresh = !obstacle.smashed;
        base.SmashObstacle(obstacle);
        if (!isFresh || obstacle.type != ObstacleType.Shrub || state != AnimalState.ridden || angerStage > 1) return;
        StayLonger(WorthOfAMeal(eatTimerBonus, eatTimerBonusDecayTotal, eatTimerBonusDecayMax) * (Learned(UpgradeKeys.special) + 1));
        EatDash(obstacle.Object, 0.3f);
        FillMouth();
        DropCoins(Learned(UpgradeKeys.specialCoins), Position + new Vector3(0, 1, 4));
    }

    /// <summary>Jumps part of the way to its food.</summary>
    protected virtual void EatDash(GameObject shrub, float lerpValue)
    {
        Position = Vector3.Lerp(Position, shrub.Position, Math.Clamp(lerpValue, 0, 1)) with { Y = Position.Y };
        eatTimerBonusDecayTotal += eatTimerBonusDecay;
        SetAnimTrigger("attack");
        attackAnimator.Live?.SetTrigger("attack");
        Bark(25);
    }

    protected override void EnterGoingWild()
    {
        float pace = runSpeedModifier;
        WindUp(goinWildTimeScale);
        runSpeedModifier = pace;
        base.EnterGoingWild();
    }

    protected override void GetAngry()
    {
        StandReady(runSpeedModifier);
        Throw(isSuperJump: false);
    }
}
