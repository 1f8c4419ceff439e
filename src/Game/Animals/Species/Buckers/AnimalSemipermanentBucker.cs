/*
 * Alternates between a timed run and one pass through buckArray. TurnOrBuck counts the run and
 * starts the hops; BuckFunction notices the end of the last hop and returns to running. Above
 * anger stage 2 the hops go on whatever springerState says.
 */
namespace Trovano;

/// <summary>Runs for a while, makes all its hops, and runs on. When it is angry, it only hops.</summary>
public sealed class AnimalSemipermanentBucker : AnimalPermanentBucker
{
    public enum SpringerState { running, bucking }

    const float FullLengthAtOnce = 50;

    public SpringerState springerState;
    public float springerSprintLength = 3, springerRunSpeedModifier, springerSprintCounter;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        buckBuildUpCount = FullLengthAtOnce;
    }

    public override void Ride(bool startingAnimal)
    {
        (springerState, springerSprintCounter) = (SpringerState.running, 0);
        base.Ride(startingAnimal);
        // Set after the base call, as in Init, so that nothing done there to the build-up outlasts
        // it.
        buckBuildUpCount = FullLengthAtOnce;
    }

    protected override void TurnOrBuck()
    {
        if (buckWhenAngry && springerState == SpringerState.bucking || angerStage > 2)
        {
            // Steering fades with the time left in the hop: halfway through, a calm animal gets
            // 0.1. The check of buckSize prevents a division by zero.
            if (Learned(UpgradeKeys.special) > 0 && buckSize > 0) TurnSlowly((angerStage < 3 ? 0.2f : 0.133f) * angryBuckTimer / buckSize);
            BuckFunction();
            return;
        }
        if (isInIce) IceTurning();
        else BaseTurning();
        springerSprintCounter += Time.Step;
        if (springerSprintCounter <= springerSprintLength) return;
        springerState = SpringerState.bucking;
        angryBuckTimer = buckArray[buckArrayCounter].maxBuckLength;
        SetAnimTrigger("forceRidden");
    }

    protected override void BuckFunction()
    {
        // Worked out before the base call, while timer and counter still describe the hop that is
        // ending.
        bool isLast = angryBuckTimer - Time.Step <= 0 && buckArrayCounter == buckArray.Length - 1;
        if (angerStage < 3 && springerState == SpringerState.bucking && isLast)
        {
            (springerState, springerSprintCounter) = (SpringerState.running, 0);
            SetAnimTrigger("forceSprint");
        }
        base.BuckFunction();
    }

    protected override float GetRunSpeedBeforeModifiers() =>
        RiddenSpeed(angerStage > 2 || springerState == SpringerState.bucking ? angryRunSpeedModifier : springerRunSpeedModifier);
}
