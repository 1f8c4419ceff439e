namespace Trovano;

/// <summary>Throws its rider higher and farther than others.</summary>
public sealed class AnimalExtendedThrower : AnimalThrower
{
    protected override void GetAngry()
    {
        StandReady(defaultRunSpeed);
        Throw(isSuperJump: true);
    }
}
