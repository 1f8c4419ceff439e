namespace Trovano;

/// <summary>Sets riders alight.</summary>
public sealed class Fire : EffectObstacleBase
{
    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos) => animal?.HandleEffectObstacle(this, eventType, changeYPos);
}
