/*
 * Marks an animal as flying, so that a kangaroo hopping below it doesn't crash.
 */
namespace Trovano;

/// <summary>An animal with wings.</summary>
public class AnimalFlyer : Animal
{
    public FlyingState flyingState;
    public float cruiseHeight = 6, riddenHeight = 4;

    public override bool IsFlyer() => true;
}

public enum FlyingState { waiting, running }
