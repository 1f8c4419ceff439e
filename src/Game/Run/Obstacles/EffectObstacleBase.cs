namespace Trovano;

/// <summary>
/// An area on the ground that does something to animals. All of them use the layer of water, which is the only one that an animal's feet
/// look for.
/// </summary>
public abstract class EffectObstacleBase : Component
{
    public enum EVENT_TYPE { ENTER, STAY }

    public abstract void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos);
}
