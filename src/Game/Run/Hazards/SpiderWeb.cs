namespace Trovano;

/// <summary>Sticks to legs, and its spider feels who is caught.</summary>
public sealed class SpiderWeb : EffectObstacleBase
{
    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos)
    {
        if (eventType == EVENT_TYPE.ENTER && animal is { state: AnimalState.ridden }) Object.GetInParents<Animator>()?.Play("OnEnter");
        animal?.HandleEffectObstacle(this, eventType, changeYPos);
    }
}
