namespace Trovano;

/// <summary>A place on the ground that does something to animals. It lies on the layer of water, which is all that feet feel.</summary>
public abstract class EffectObstacleBase : Component
{
    public enum EVENT_TYPE { ENTER, STAY }

    public abstract void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos);
}
