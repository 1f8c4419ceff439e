namespace Trovano;

/// <summary>A leaping dragon. It is so long that its head turns first and the body follows.</summary>
public sealed class AnimalGreekDragon : AnimalLeaper
{
    // While it crouches it looks to where it will leap.
    protected override bool BendsIntoTurns => leapState != LeapState.preparing;
}
