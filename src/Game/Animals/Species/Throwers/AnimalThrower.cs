namespace Trovano;

/// <summary>
/// Doesn't buck. When it has had enough it stops, game time slows down, and it throws its rider in the direction in which it looks. That is
/// a jump like any other, if he finds an animal to land on.
/// </summary>
public class AnimalThrower : Animal
{
    /// <summary>How fast game time goes while it prepares its throw.</summary>
    public float goinWildTimeScale = 0.35f;

    /// <summary>Its usual speed, to which it returns after the throw.</summary>
    public float defaultRunSpeed;

    public bool ignoreCoinsOnThrow, slapWhenAngry;
    public EffectsEvent? slapEffectsPrefab;
    public GameObject? slapPos;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        defaultRunSpeed = MathF.Max(defaultRunSpeed, runSpeedModifier);
        // In boss missions these two stay where the rider has left them.
        if (Genus.IsAnyOf(GenusName.giraffe, GenusName.llama))
            idleAfterJump = BossMissionManager.IsBossAbout;
    }

    public override void Ride(bool startingAnimal)
    {
        SetupRide();
        base.Ride(startingAnimal);
    }

    /// <summary>With the upgrade, coins fall during the rider's next jump.</summary>
    protected virtual void SetupRide() => PayForTheLeap(LearnedByVip(UpgradeKeys.specialCoins));

    protected void PayForTheLeap(float coins)
    {
        if (coins > 0 && !ignoreCoinsOnThrow) Player.Instance.SetJumpCoins(coins);
    }

    public override void JumpOverride(float angle) => AimThrow(angle);

    protected override void EnterGoingWild()
    {
        WindUp(goinWildTimeScale);
        base.EnterGoingWild();
    }

    protected override void GetAngry()
    {
        StandReady(defaultRunSpeed);
        Throw(isSuperJump: false);
        SlapPlayer();
    }

    protected virtual void SlapPlayer()
    {
        if (slapWhenAngry && slapPos.Live is { } place) Puff(slapEffectsPrefab, place.Position);
    }

    protected override void TurnOrBuck()
    {
        if (angerStage < 2) base.TurnOrBuck();
    }

    protected void DropCoinsAbove(Component payer, float coins) => DropCoins(coins, payer.Position + new Vector3(0, 2, 0));
}
