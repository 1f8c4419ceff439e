namespace Trovano;

/// <summary>Runs, rises and flies, and dives on prey that passes below. When it warns or is hungry, it comes down.</summary>
public sealed class AnimalGriffin : AnimalPredator
{
    public enum GriffinState { running, flying, diving, rising }

    public GriffinState griffinState;
    public float currentHeight, flyHeight = 5, runTime = 2.5f, runCounter, risingTime = 0.8f, risingCounter, diveRate = 14;

    /// <summary>The height over the time of its rise, both from 0 to 1.</summary>
    public Curve risingCurve = new((0, 0), (0.3f, 0.2f), (1, 1));

    /// <summary>A collider that finds prey below.</summary>
    public Collider? diveCollider;

    void LookDown(bool on)
    {
        diveCollider?.Enabled = on;
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        LookDown(false);
        base.Init(startPos, rotation, startAnimal);
        Position = Position with { Y = 0 };
    }

    public override void Ride(bool startingAnimal)
    {
        (currentHeight, runCounter, risingCounter, griffinState) = (0, 0, 0, GriffinState.running);
        LookDown(true);
        base.Ride(startingAnimal);
    }

    /// <summary>Without its rider it has come down, perhaps above a gap. With him it goes on from where it was: up or, as a negative height, down.</summary>
    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = griffinState == GriffinState.diving ? -currentHeight : currentHeight };
        set
        {
            base.Feeling = value;
            if (value.Energy == 0) return;
            const float step = 0.02f;
            (currentHeight, griffinState) = (MathF.Min(MathF.Abs(value.Energy), flyHeight), value.Energy < 0 ? GriffinState.diving : GriffinState.rising);
            while (risingCounter < risingTime && flyHeight * risingCurve.At(risingCounter / risingTime) < currentHeight) risingCounter += step;
            FlyAt(currentHeight);
        }
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        LookDown(false);
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    public bool Wants(Animal prey) => prey.edible && !IsKin(prey) || LearnedByVip(UpgradeKeys.canEatEverything) > 0;

    /// <summary>Called when prey passes below.</summary>
    public void DivingCollision()
    {
        if (griffinState == GriffinState.running) runCounter = 0;
        else if (griffinState != GriffinState.diving) Dive();
    }

    void Dive()
    {
        griffinState = GriffinState.diving;
        AudioGlobal.AnimalSwoop(Object);
    }

    public override void OnUpdate()
    {
        if (griffinState == GriffinState.running) RunUp();
        else if (griffinState == GriffinState.rising) Rise();
        else if (griffinState == GriffinState.diving) ComeDown();
        else if (state != AnimalState.ridden || angerStage > 0) Dive();
        base.OnUpdate();
        if (griffinState != GriffinState.running) FlyAt(currentHeight);
    }

    void RunUp()
    {
        if (state != AnimalState.ridden || angerStage > 0 || (runCounter += Time.Step) <= runTime) return;
        (risingCounter, runCounter, griffinState) = (0, 0, GriffinState.rising);
        ResetAnimTrigger("forceBuck");
        SetAnimTrigger("forceBuck");
    }

    void Rise()
    {
        if (state != AnimalState.ridden)
        {
            Dive();
            return;
        }
        risingCounter += Time.Step;
        currentHeight = flyHeight * risingCurve.At(MathF.Min(risingCounter / risingTime, 1));
        TakeStance(Math.Clamp(3 * currentHeight / flyHeight - 2, 0, 1));
        if (risingCounter <= risingTime) return;
        (risingCounter, currentHeight, griffinState) = (0, flyHeight, GriffinState.flying);
        ResetAnimTrigger("forceRidden");
        SetAnimTrigger("forceRidden");
    }

    void ComeDown()
    {
        currentHeight -= diveRate * Time.Step;
        if (currentHeight <= 0) (currentHeight, runCounter, griffinState) = (0, 0, GriffinState.running);
        TakeStance(currentHeight / flyHeight);
        // FlyAt sets no height while it runs, so without this it would stay a little above the ground.
        if (griffinState == GriffinState.running) Position = Position with { Y = 0 };
    }
}
