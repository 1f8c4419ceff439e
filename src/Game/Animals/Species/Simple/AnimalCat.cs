namespace Trovano;

/// <summary>Can be steered while it bucks.</summary>
public sealed class AnimalCat : Animal
{
    protected override void BuckFunction()
    {
        if (buckSize != 0) BaseTurning();
        base.BuckFunction();
    }
}
