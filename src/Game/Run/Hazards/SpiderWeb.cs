namespace Trovano;

/// <summary>A web on the ground that slows animals down. Its spider moves when a ridden animal is caught in it.</summary>
public sealed class SpiderWeb : EffectObstacleBase
{
    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos)
    {
        if (eventType == EVENT_TYPE.ENTER && animal is { state: AnimalState.ridden }) Object.GetInParents<Animator>()?.Play("OnEnter");
        animal?.HandleEffectObstacle(this, eventType, changeYPos);
    }
}
