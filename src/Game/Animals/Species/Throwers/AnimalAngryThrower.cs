namespace Trovano;

/// <summary>Throws its rider higher and farther than other throwers, and pays its coins at the throw.</summary>
public class AnimalAngryThrower : AnimalThrower
{
    protected override void GetAngry()
    {
        StandReady(defaultRunSpeed);
        PayForTheLeap(Learned(UpgradeKeys.specialCoins));
        Throw(isSuperJump: true);
        SlapPlayer();
    }

    public override void JumpOverride(float angle) { }
    protected override void SetupRide() { }
}
