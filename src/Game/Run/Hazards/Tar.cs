namespace Trovano;

/// <summary>Slows animals down like a spider web, but has no spider.</summary>
public sealed class Tar : EffectObstacleBase
{
    const float StuckAtOnce = 0.4f, StuckPerSecond = 0.8f;

    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos)
    {
        if (animal is null) return;
        animal.webTimer = Math.Clamp(animal.webTimer + (eventType == EVENT_TYPE.ENTER ? StuckAtOnce : StuckPerSecond * Time.Step), 0, 1);
    }
}
