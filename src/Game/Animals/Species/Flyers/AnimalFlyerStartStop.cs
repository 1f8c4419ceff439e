/*
 * Switches between full speed and a near standstill by setting hurlstormingSpeedModifier. OnCreate
 * draws the length of the first flight, OnUpdate counts it down, and Switch changes the state and
 * draws the next length. The timer only runs while the animal is in the running state, so it
 * stands still under a rider.
 */
namespace Trovano;

/// <summary>Flies in bursts, and stops in the air between them.</summary>
public sealed class AnimalFlyerStartStop : AnimalFlyer
{
    public enum StartStopState { start, stop }

    const float Hovering = 0.05f;

    public StartStopState startStopState;
    public float hurlstormingSpeedTimer;

    // The least and the most seconds of each flight and of each stop. After the upgrade it stops for longer.
    public float hurlstormingSpeedStartMin = 1, hurlstormingSpeedStartMax = 2.5f, hurlstormingSpeedStopMin = 0.4f, hurlstormingSpeedStopMax = 1,
        hurlstormingSpeedStopUpgradedMin = 1, hurlstormingSpeedStopUpgradedMax = 2;

    public override void OnCreate()
    {
        // Fits startStopState, which begins as start; with a timer of 0 the first update would
        // already stop it.
        hurlstormingSpeedTimer = World.Dice.Range(hurlstormingSpeedStartMin, hurlstormingSpeedStartMax);
        base.OnCreate();
    }

    public override void OnUpdate()
    {
        if (state == AnimalState.running)
        {
            hurlstormingSpeedTimer -= Time.Step;
            // A timer of 0.01 less a step of 0.02 switches at once; the new length replaces the
            // remainder.
            if (hurlstormingSpeedTimer < 0) Switch();
        }
        base.OnUpdate();
    }

    void Switch()
    {
        if (startStopState == StartStopState.stop)
        {
            startStopState = StartStopState.start;
            hurlstormingSpeedModifier = 1;
            hurlstormingSpeedTimer = World.Dice.Range(hurlstormingSpeedStartMin, hurlstormingSpeedStartMax);
            return;
        }
        startStopState = StartStopState.stop;
        hurlstormingSpeedModifier = Hovering;
        hurlstormingSpeedTimer = Learned(UpgradeKeys.special) > 0
            ? World.Dice.Range(hurlstormingSpeedStopUpgradedMin, hurlstormingSpeedStopUpgradedMax)
            : World.Dice.Range(hurlstormingSpeedStopMin, hurlstormingSpeedStopMax);
    }
}
