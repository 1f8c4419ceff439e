namespace Trovano;

/// <summary>Burning ground that sets a steed's rider on fire.</summary>
public sealed class Fire : EffectObstacleBase
{
    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos) => animal?.HandleEffectObstacle(this, eventType, changeYPos);
}
