/*
 * Keeps the weapon ready while the animal is ridden and vulnerableTimer is below 0. Smashing an
 * animal, or an obstacle stronger than defaultSmashStrength, starts EndCharge. That drops coins,
 * takes off speed and then sets the timer, which OnUpdate counts down again.
 */
namespace Trovano;

/// <summary>Carries a weapon. With it the animal breaks one thing that is too strong for it, and is then without it for a while.</summary>
public sealed class AnimalZoomerCharge : AnimalZoomer
{
    const float StillArmedFor = 0.2f, LostSpeed = 4;

    public float vulnerableTimer, vulnerableTimerMax = 2.5f;
    public bool endingCharge;

    public override void OnUpdate()
    {
        base.OnUpdate();
        vulnerableTimer -= Time.Step;
        Arm(vulnerableTimer < 0 && state == AnimalState.ridden, width: 3);
    }

    public override void SmashAnimal(Animal otherAnimal, bool wasSmashedByPlayer)
    {
        base.SmashAnimal(otherAnimal, wasSmashedByPlayer);
        Run(EndCharge());
    }

    public override void SmashObstacle(Obstacle obstacle)
    {
        base.SmashObstacle(obstacle);
        if (obstacle.smashStrength > defaultSmashStrength) Run(EndCharge());
    }

    Steps EndCharge()
    {
        // Whatever else it smashes within StillArmedFor belongs to the same charge and costs
        // nothing more.
        if (endingCharge) yield break;
        endingCharge = true;
        DropCoins(Learned(UpgradeKeys.specialCoins), (frontCollider?.Object ?? Object).Position);
        // With the default numbers 1.6 becomes 1.6 - 4 * 0.1 = 1.2, but 1.3 only falls to
        // zoomSpeedStart, 1.1.
        if (currentZoom > zoomSpeedStart) currentZoom = MathF.Max(currentZoom - LostSpeed * zoomAccelerationRate, zoomSpeedStart);
        yield return RealSeconds(StillArmedFor);
        endingCharge = false;
        vulnerableTimer = vulnerableTimerMax;
    }
}
