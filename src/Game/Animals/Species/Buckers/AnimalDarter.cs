namespace Trovano;

/// <summary>
/// Runs like other animals while it is calm. When it is angry, it stops for a moment, shoots ahead, and rests before the next dart.
/// </summary>
public sealed class AnimalDarter : Animal
{
    public enum DarterState { running, darting }

    const float ShortestDart = 0.1f;

    public DarterState darterState = DarterState.darting;
    public float pauseLength = 1.2f, dartCounter;

    /// <summary>How much faster it is in a dart and how well it can be steered there, each before and after the upgrade.</summary>
    public float dartSpeedModifier = 1, dartSpeedModifierUpgraded = 1.8f, dartControlModifier = 1, dartControlModifierUpgraded = 1;

    /// <summary>How much of these values counts, by the share of the dart that is left.</summary>
    public Curve dartSpeedCurve = new((0, 0), (0.5f, 1), (0.85f, 0.9f), (1, -0.5f)), dartControlCurve = new((0, 1), (1, 0.2f));

    float DartLength => MathF.Max(buckSize, ShortestDart);
    float StillToGo => Math.Clamp(angryBuckTimer / DartLength, 0, 1);
    bool Darts => IsBucking && darterState == DarterState.darting;

    protected override void TurnOrBuck()
    {
        if (Darts)
        {
            BuckFunction();
            TurnSlowly((Learned(UpgradeKeys.specialExtra) > 0 ? dartControlModifierUpgraded : dartControlModifier) * dartControlCurve.At(StillToGo));
            return;
        }
        if (isInIce) IceTurning();
        else BaseTurning();
        if (angerStage > 2) Rest();
    }

    void Rest()
    {
        dartCounter += Time.Step;
        if (dartCounter <= pauseLength) return;
        (darterState, angryBuckTimer) = (DarterState.darting, 0);
        ResetAnimTrigger("isBucking");
        SetAnimTrigger("isBucking");
    }

    protected override float GetRunSpeedBeforeModifiers()
    {
        if (!Darts) return base.GetRunSpeedBeforeModifiers();
        float haste = Learned(UpgradeKeys.special) > 0 ? dartSpeedModifierUpgraded : dartSpeedModifier;
        return RiddenSpeed(angryRunSpeedModifier + haste * dartSpeedCurve.At(StillToGo));
    }

    protected override float LengthOfBuck() => MathF.Min(buckArray[buckArrayCounter].maxBuckLength, buckBuildUpCount * LengthOfFirstBuck);

    protected override void BuckFunction()
    {
        bool isLast = angryBuckTimer - Time.Step <= 0 && buckArrayCounter == buckArray.Length - 1;
        if (darterState == DarterState.darting && isLast)
        {
            (darterState, dartCounter) = (DarterState.running, 0);
            ResetAnimTrigger("isBucking");
            SetAnimTrigger("isSprinting");
        }
        float before = angryBuckTimer;
        base.BuckFunction();
        // It looks in the direction of its dart, even if the rider steers elsewhere.
        FaceTo(Object.Euler.Y);
        if (darterState == DarterState.running) Position = Position with { Y = -waterDepth * maxWaterDepth };
        else if (angryBuckTimer > before) AudioGlobal.AnimalSwoop(Object);
    }
}
