namespace Trovano;

/// <summary>When it is angry, it makes all its bucks, runs fast for a while, and bucks again. Each run is faster than the one before.</summary>
public sealed class AnimalBolter : AnimalZoomer
{
    public enum BolterState { running, bucking }

    const float FullLengthAtOnce = 50;

    public BolterState bolterState = BolterState.bucking;
    public float bolterSprintTime = 2.5f, bolterSprintCounter;

    /// <summary>How much speed it loses each time it stops to buck.</summary>
    public float bolterBuckingZoomReduction = 0.05f, bolterBuckZoom;

    public AnimalBolter() => buckWhenAngry = true;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        (buckBuildUpCount, bolterBuckZoom) = (FullLengthAtOnce, zoomSpeedStart);
    }

    protected override void TurnOrBuck()
    {
        if (IsBucking && bolterState == BolterState.bucking)
        {
            TakeStance(0);
            BuckFunction();
            return;
        }
        if (isInIce) IceTurning();
        else BaseTurning();
        if (angerStage > 2) Bolt();
    }

    void Bolt()
    {
        bolterSprintCounter += Time.Step;
        if (bolterSprintCounter <= bolterSprintTime) return;
        float gain = Learned(UpgradeKeys.zoomSpeedMultiplier, 1);
        // With an upgrade it can get faster than the usual limit. The limit is never below the first speed.
        float most = MathF.Max(zoomMax - (1 - gain) * bolterSprintTime, zoomSpeedStart);
        (bolterState, angryBuckTimer) = (BolterState.bucking, 0);
        currentZoom = bolterBuckZoom = Math.Clamp(currentZoom - bolterBuckingZoomReduction * gain, zoomSpeedStart, most);
        ResetAnimTrigger("isSprinting");
        SetAnimTrigger("isBucking");
    }

    protected override void BuckFunction()
    {
        currentZoom = bolterBuckZoom;
        bool isLast = angryBuckTimer - Time.Step <= 0 && buckArrayCounter == buckArray.Length - 1;
        if (bolterState == BolterState.bucking && isLast)
        {
            (bolterState, bolterSprintCounter) = (BolterState.running, 0);
            ResetAnimTrigger("isBucking");
            SetAnimTrigger("isSprinting");
            Position = Position with { Y = 0 };
        }
        base.BuckFunction();
    }
}
