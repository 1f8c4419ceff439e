namespace Trovano;

/// <summary>So long that its head and tail know the way before its body does.</summary>
public sealed class AnimalGreekDragon : AnimalLeaper
{
    // Crouching, it looks where it is about to leap.
    protected override bool BendsIntoTurns => leapState != LeapState.preparing;
}
