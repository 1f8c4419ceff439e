namespace Trovano;

/// <summary>Hops clumsily on land, but slides on ice. There it throws all weaker animals aside.</summary>
public sealed class Seal : AnimalPermanentBucker
{
    public override void OnUpdate()
    {
        TakeStance(state == AnimalState.ridden && isInIce ? 1 : 0);
        base.OnUpdate();
    }

    protected override void BuckFunction()
    {
        if (!isInIce)
        {
            base.BuckFunction();
            return;
        }
        angryBuckTimer = 0;
        Position = Position with { Y = 0 };
        IceTurning();
    }

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        DropCoins(Learned(UpgradeKeys.specialCoins), Position + Vector3.UnitY);
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
    }
}
