namespace Trovano;

/// <summary>Angry, it tosses through all it knows, bolts for a while, and tosses again; each of these runs is faster than the last.</summary>
public sealed class AnimalBolter : AnimalZoomer
{
    public enum BolterState { running, bucking }

    const float FullLengthAtOnce = 50;

    public BolterState bolterState = BolterState.bucking;
    public float bolterSprintTime = 2.5f, bolterSprintCounter;

    /// <summary>What it loses by stopping to toss.</summary>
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
        if (angerStage > 2) Bolt();
        BaseTurning();
    }

    void Bolt()
    {
        bolterSprintCounter += Time.Step;
        if (bolterSprintCounter <= bolterSprintTime) return;
        float gain = Learned(UpgradeKeys.zoomSpeedMultiplier, 1);
        // Whoever has learned to dash may dash beyond the usual limit, but never below where it began.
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
