namespace Trovano;

/// <summary>Holds legs like a web, but nobody comes to look.</summary>
public sealed class Tar : EffectObstacleBase
{
    const float StuckAtOnce = 0.4f, StuckPerSecond = 0.8f;

    public override void HandleEvent(Animal? animal, EVENT_TYPE eventType, bool changeYPos)
    {
        if (animal is null) return;
        animal.webTimer = Math.Clamp(animal.webTimer + (eventType == EVENT_TYPE.ENTER ? StuckAtOnce : StuckPerSecond * Time.Step), 0, 1);
    }
}
