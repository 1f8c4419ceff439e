namespace Trovano;

/// <summary>A caterpillar. When it goes wild it makes a cocoon round itself, and rises into the air as a butterfly, with its rider.</summary>
public sealed class AnimalButterfly : AnimalZoomer
{
    public enum ButterflyState { caterpillar, transforming, butterfly, leaving }

    public ButterflyState butterflyState;
    public float currentHeight, flyHeight = 5, risingTime = 1.2f, risingCounter;

    /// <summary>Height and speed while it changes into a butterfly. All values go from 0 to 1.</summary>
    public Curve risingCurve = new((0, 0), (0.55f, 0.05f), (1, 1)), risingCurveSpeed = new((0, 0), (0.5f, 0.1f), (1, 1));

    /// <summary>Height over the time of its flight, which goes from 0 to 1.</summary>
    public Curve flyCurve = new((0, 1), (0.3f, 1.1f), (0.7f, 0.7f), (1, 0.35f));

    public float flyTime = 6, flyTimeUpgraded = 6, flyCounter, animSpeedFlying = 1.5f, leavingAscentSpeed = 7, defaultRunSpeed;

    /// <summary>The cocoon, which closes round it while it changes. When it bursts, the threads fly.</summary>
    public GameObject? cocoon;
    public Particles? threads;

    public override void OnCreate()
    {
        defaultRunSpeed = runSpeedModifier;
        base.OnCreate();
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        Position = Position with { Y = 0 };
        cocoon?.On = false;
        SetAnimBool("isWinged", false);
    }

    public override void Ride(bool startingAnimal)
    {
        (currentHeight, flyCounter, risingCounter) = (0, 0, 0);
        (butterflyState, runSpeedModifier) = (ButterflyState.caterpillar, defaultRunSpeed);
        SetAnimBool("isWinged", false);
        base.Ride(startingAnimal);
    }

    const float Crawls = -1;

    /// <summary>Whoever has not really jumped off finds it with its wings: as a caterpillar it would fall where it has flown.</summary>
    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = butterflyState == ButterflyState.caterpillar ? Crawls : flyCounter };
        set
        {
            base.Feeling = value;
            if (value.Energy == Crawls) return;
            (butterflyState, flyCounter) = (ButterflyState.butterfly, value.Energy);
            SetAnimBool("isWinged", true);
            Fly();
            FlyAt(currentHeight);
            Run(AngryLoop());
        }
    }

    /// <summary>Not the method of AnimalZoomer, because it gets faster only once it has wings.</summary>
    protected override void GetAngry()
    {
        SetAnimTrigger("isBucking");
        Bark(100);
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        base.LeaveAnimal(crashed, playCrashAnim);
        cocoon?.On = false;
        if (!crashed || butterflyState == ButterflyState.caterpillar) return;
        ResetAnimTrigger("isCrashed");
        SetAnimTrigger("setupPose");
    }

    /// <summary>It never shows its angry pose, because that is the pose in the cocoon.</summary>
    protected override Steps AngryLoop() => GetEverFaster(zoomSpeedStart, zoomAccelerationRate, zoomMax, coinsFromGoingMaxSpeed, static _ => 0);

    void EnterLeavingState()
    {
        butterflyState = ButterflyState.leaving;
        ResetAnimTrigger("forceBuck");
        SetAnimTrigger("forceBuck");
    }

    public override void OnUpdate()
    {
        bool ridden = state == AnimalState.ridden;
        if (butterflyState == ButterflyState.caterpillar)
        {
            if (ridden && angerStage > 1) SpinIn();
        }
        else if (butterflyState == ButterflyState.leaving) currentHeight += leavingAscentSpeed * Time.Step;
        else if (!ridden) EnterLeavingState();
        else if (butterflyState == ButterflyState.transforming) Change();
        else Fly();
        base.OnUpdate();
        if (butterflyState == ButterflyState.caterpillar) return;
        if (state != AnimalState.crashed) FlyAt(currentHeight);
        SetAnimFloat("runAnimScale", animSpeedFlying);
    }

    void SpinIn()
    {
        (butterflyState, runSpeedModifier) = (ButterflyState.transforming, 0);
        TakeStance(1);
        AudioGlobal.AnimalSwoop(Object);
    }

    void Change()
    {
        risingCounter += Time.Step;
        float done = MathF.Min(risingCounter / risingTime, 1);
        currentHeight = flyHeight * risingCurve.At(done);
        runSpeedModifier = defaultRunSpeed * risingCurveSpeed.At(done);
        Wrap(done);
        SetAnimBool("isWinged", done > Bursts);
        TakeStance(1 - done);
        if (risingCounter <= risingTime) return;
        (risingCounter, currentHeight, runSpeedModifier) = (0, flyHeight, defaultRunSpeed);
        butterflyState = ButterflyState.butterfly;
        Run(AngryLoop());
    }

    const float Closed = 0.25f, Bursts = 0.5f;

    void Wrap(float done)
    {
        if (cocoon is not { } shell) return;
        bool wasOn = shell.On;
        shell.On = done < Bursts;
        // The cocoon grows from the middle to both ends, and trembles before it bursts.
        float closed = MathF.Min(done / Closed, 1), strain = done > Closed ? 0.06f * Wave.Sin(done * 12) : 0;
        shell.LocalScale = new(1 + strain, 1 + strain, closed);
        if (wasOn && !shell.On) threads.Live?.Play();
    }

    void Fly()
    {
        flyCounter += Time.Step;
        float whole = Learned(UpgradeKeys.special) > 0 ? flyTimeUpgraded : flyTime;
        currentHeight = flyHeight * flyCurve.At(Math.Clamp(flyCounter / whole, 0, 1));
    }
}
