/*
 * A crash with an animal that isn't stronger starts stumbleTimer, and while it runs down OnUpdate
 * derives the speed from the stored base value, so that changes don't add up from frame to frame.
 */
namespace Trovano;

/// <summary>Giraffes that have learned it stumble over an animal in their way. They need a moment before they can do so again.</summary>
public sealed class Giraffe : AnimalThrower
{
    const float LurchSeconds = 0.05f, Lurch = 1.75f, Slowest = 0.65f, ReadyAgain = 0.25f;

    public float stumbleTimer, stumbleTimerMax = 4, baseRunSpeedModifier;
    public EffectsEvent? halfCrashEffectPrefab;

    public override void OnCreate()
    {
        baseRunSpeedModifier = runSpeedModifier;
        base.OnCreate();
    }

    public override void OnUpdate()
    {
        base.OnUpdate();
        bool stumbles = stumbleTimer > 0;
        TakeStance(stumbles ? 1 : 0);
        if (angerStage <= 1) runSpeedModifier = baseRunSpeedModifier * (stumbles ? Pace() : 1);
        stumbleTimer -= Time.Step;
    }

    /// <summary>
    /// With a maximum of 4, the factor is 1.75 above 3.95, then about 0.65, 0.825 at 2, and back to
    /// 1 at 0.
    /// </summary>
    float Pace() => stumbleTimer > stumbleTimerMax - LurchSeconds ? Lurch : Helper2D.Map(stumbleTimer / stumbleTimerMax, 1, 0, Slowest, 1);

    protected override void AnimalCrash(Animal otherAnimal)
    {
        // With a maximum of 4, the next stumble is possible once the timer is down to 1.
        if (Learned(UpgradeKeys.special) <= 0 || stumbleTimer > ReadyAgain * stumbleTimerMax || smashStrength < otherAnimal.smashStrength)
        {
            base.AnimalCrash(otherAnimal);
            return;
        }
        stumbleTimer = stumbleTimerMax;
        SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
        Puff(halfCrashEffectPrefab);
    }
}
