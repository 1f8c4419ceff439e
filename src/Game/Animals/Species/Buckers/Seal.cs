namespace Trovano;

/// <summary>A sack on land and a bowling ball on ice: there it slides, and whoever is weaker flies.</summary>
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
