/*
 * A rider's jump becomes an aimed throw through JumpOverride, while an animal that runs out of
 * patience winds up in EnterGoingWild and throws him itself in GetAngry.
 */
namespace Trovano;

/// <summary>Throws its rider in the air, in the direction in which he aims.</summary>
public sealed class AnimalFlyerThrower : AnimalFlyer
{
    public float goinWildTimeScale = 0.35f, defaultRunSpeed;
    public bool ignoreCoinsOnThrow;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        // Keeps the larger value, so a preset of 0 gives way to runSpeedModifier; GetAngry hands
        // the result to StandReady before the throw.
        defaultRunSpeed = MathF.Max(defaultRunSpeed, runSpeedModifier);
    }

    public override void Ride(bool startingAnimal)
    {
        float coins = Learned(UpgradeKeys.specialCoins);
        if (coins > 0 && !ignoreCoinsOnThrow) Player.Instance.SetJumpCoins(coins);
        base.Ride(startingAnimal);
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
    }

    protected override void TurnOrBuck()
    {
        // From stage 2 on it does nothing here, as the throw takes the place of bucking.
        if (angerStage < 2) base.TurnOrBuck();
    }
}
