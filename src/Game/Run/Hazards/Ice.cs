namespace Trovano;

/// <summary>On ice an animal that turns slides on for a while.</summary>
public sealed class Ice : EffectObstacleBase
{
    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos) => animal?.HandleEffectObstacle(this, eventType, changeYPos);
}
