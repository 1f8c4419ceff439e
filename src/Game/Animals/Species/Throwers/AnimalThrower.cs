namespace Trovano;

/// <summary>
/// Does not buck. When it has had enough it stands still, the world slows down, and it throws the rider where it looks:
/// a leap like any other, if he finds somebody to land on.
/// </summary>
public class AnimalThrower : Animal
{
    /// <summary>How fast the world goes while it winds up.</summary>
    public float goinWildTimeScale = 0.35f;

    /// <summary>At which it runs again after the throw.</summary>
    public float defaultRunSpeed;

    public bool ignoreCoinsOnThrow, slapWhenAngry;
    public EffectsEvent? slapEffectsPrefab;
    public GameObject? slapPos;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        defaultRunSpeed = MathF.Max(defaultRunSpeed, runSpeedModifier);
        frontCollider?.Enabled = true;
        // In the challenges of a boss they wait where they were left.
        if (Genus.IsAnyOf(GenusName.giraffe, GenusName.llama))
            idleAfterJump = BossMissionManager.IsBossAbout;
    }

    public override void Ride(bool startingAnimal)
    {
        SetupRide();
        base.Ride(startingAnimal);
    }

    /// <summary>Coins fall from the rider's next leap.</summary>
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
