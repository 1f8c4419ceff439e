namespace Trovano;

/// <summary>The player can steer it while it bucks.</summary>
public sealed class AnimalCat : Animal
{
    protected override void BuckFunction()
    {
        if (buckSize != 0) BaseTurning();
        base.BuckFunction();
    }
}
