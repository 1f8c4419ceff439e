namespace Trovano;

/// <summary>Animals wade through it, and it puts out a burning rider.</summary>
public sealed class Water : EffectObstacleBase
{
    public EffectsEvent? enterEffectPrefab, stayEffectPrefab, trailEffectPrefab;

    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos) => animal?.HandleEffectObstacle(this, eventType, changeYPos);
}
