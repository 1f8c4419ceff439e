namespace Trovano;

/// <summary>Animals wade through it, and it puts out a burning rider.</summary>
public sealed class Water : EffectObstacleBase
{
    /// <summary>Taken over by every animal that enters. Only the first one is shown.</summary>
    public EffectsEvent? enterEffectPrefab, stayEffectPrefab, trailEffectPrefab;

    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos) => animal?.HandleEffectObstacle(this, eventType, changeYPos);
}
