namespace Trovano;

/// <summary>
/// Hugs weaker animals instead of crashing into them, and each hug keeps it calm for longer. When it is tired it sits down on its rider,
/// which ends the ride.
/// </summary>
public sealed class AnimalCuddler : Animal
{
    /// <summary>Animals that are stronger than this cannot be hugged.</summary>
    const int StrongestFriend = 5;

    const float Push = 2.4f, Swelling = 1.2f, HeartsAt = 5;

    /// <summary>Seconds that the first hug adds, by how much each further one adds less, and by how much at most.</summary>
    public float energyBonus = 2.5f, energyBonusDecay = 0.2f, energyBonusDecayMax = 1.5f, energyBonusDecayTotal;

    /// <summary>A factor for its speed, by the share of its patience that is left.</summary>
    public Curve speedDropOffCurve = new((0, 0.8f), (0.5f, 0.95f), (1, 1));

    public EffectsEvent? cuddlingPfx;
    public float bumpCooldown, bumpCooldownTime = 0.4f;

    public AnimalCuddler() => buckWhenAngry = false;

    protected override bool StopsWhenWild => true;

    public override void Ride(bool startingAnimal)
    {
        bumpCooldown = 0;
        base.Ride(startingAnimal);
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        if (bumpCooldown > 0) bumpCooldown -= Time.Step;
    }

    protected override float GetRunSpeedBeforeModifiers() => base.GetRunSpeedBeforeModifiers() * speedDropOffCurve.At(ShareOfPatience());

    protected override void AnimalCrash(Animal otherAnimal)
    {
        float learned = LearnedByVip(UpgradeKeys.special), coins = LearnedByVip(UpgradeKeys.specialCoins);
        if (learned <= 0 || otherAnimal.smashStrength > StrongestFriend || state != AnimalState.ridden || angerStage > 1)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        if (bumpCooldown > 0) return;
        bumpCooldown = bumpCooldownTime;
        Run(SizePop(Swelling));
        PushAside(otherAnimal, Push, Swelling);
        energyBonusDecayTotal += energyBonusDecay;
        StayLonger(WorthOfAMeal(energyBonus, energyBonusDecayTotal, energyBonusDecayMax));
        SetAnimTrigger("attack");
        AudioGlobal.AnimalPurr();
        if (cuddlingPfx is { } hearts)
            EffectsEvent.SpawnEffect(hearts, new(0, HeartsAt, Vector3.Distance(Position, otherAnimal.Position) / 2), parent: Object, source: this);
        PerhapsDropCoins(coins, Position + new Vector3(0, 1, 4));
    }

    protected override void EnterGoingWild()
    {
        AudioGlobal.PlayerSatOn();
        TurnOnTheRider();
        base.EnterGoingWild();
        SetAnimTrigger("isHungry");
    }

    protected override void GetAngry() => Player.Instance.EatenCrash();
}
