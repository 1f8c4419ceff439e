namespace Trovano;

/// <summary>Whoever turns on it slides on for a while.</summary>
public sealed class Ice : EffectObstacleBase
{
    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos) => animal?.HandleEffectObstacle(this, eventType, changeYPos);
}
