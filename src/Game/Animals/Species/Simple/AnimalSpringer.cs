/*
 * Alternates between a series of bucks and a sprint while the animal is angry. TurnOrBuck leaves
 * the bucks to BuckFunction, which changes springerState to running as the last one ends.
 * TurnOrBuck then steers and times the sprint with springerSprintCounter, until it changes the
 * state back to bucking. The same state decides the speed in GetRunSpeedBeforeModifiers.
 */
namespace Trovano;

/// <summary>When it is angry, it makes all its bucks, runs fast for a while, and begins again.</summary>
public sealed class AnimalSpringer : Animal
{
    public enum SpringerState { running, bucking }

    public SpringerState springerState = SpringerState.bucking;
    public float springerSprintLength = 2, springerSprintCounter;
    [Signed] public float springerBuckSpeedModifier = -0.2f;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        const float fullLengthAtOnce = 50;
        base.Init(startPos, rotation, startAnimal);
        buckBuildUpCount = fullLengthAtOnce;
    }

    protected override void TurnOrBuck()
    {
        if (IsBucking && springerState == SpringerState.bucking)
        {
            BuckFunction();
            return;
        }
        if (isInIce) IceTurning();
        else BaseTurning();
        if (angerStage <= 2) return;
        springerSprintCounter += Time.Step;
        // The sprint ends once the count exceeds its length, by default 2 seconds.
        if (springerSprintCounter <= springerSprintLength) return;
        springerState = SpringerState.bucking;
        angryBuckTimer = 0;
    }

    protected override void BuckFunction()
    {
        // Tested before the base method runs: of 3 bucks the last has the counter 2, and its time
        // must run out within this step.
        bool isLast = angryBuckTimer - Time.Step <= 0 && buckArrayCounter + 1 == buckArray.Length;
        if (springerState == SpringerState.bucking && isLast)
        {
            springerState = SpringerState.running;
            springerSprintCounter = 0;
            ResetAnimTrigger("isBucking");
            SetAnimTrigger("isSprinting");
        }
        base.BuckFunction();
    }

    protected override float GetRunSpeedBeforeModifiers() => angerStage > 2
        ? RiddenSpeed(springerState == SpringerState.bucking ? springerBuckSpeedModifier : angryRunSpeedModifier)
        : base.GetRunSpeedBeforeModifiers();
}
