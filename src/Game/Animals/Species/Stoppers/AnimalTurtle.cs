namespace Trovano;

/// <summary>Slow but strong. Collisions cost it energy, and water gives it back. It can turn on the spot.</summary>
public sealed class AnimalTurtle : Animal
{
    /// <summary>Other animals turn as if they ran at least four times as fast as this.</summary>
    protected override float SlowestTurn => 2;

    public float energy, energyMax = 12, energyGainRate = 6, energySmashDecay = 3;

    /// <summary>How fast it uses energy at first, before and after the upgrade; how much more with every second, and how much at most.</summary>
    public float energyDecayRate = 0.8f, energyDecayRateUpgraded = 0.6f, energyDecayRateIncrease = 0.03f, energyDecayRateMax = 2;

    /// <summary>A factor for its speed, by its energy.</summary>
    public Curve speedDropOffCurve = new((0, 0.55f), (6, 0.95f), (12, 1.05f));

    public float defaultEnergyDecayRate, defaultRunSpeedModifier;

    /// <summary>How much of its paddling pose is shown. On land it has to work harder.</summary>
    public float paddleAmount;

    public float coinTimer, coinRate = 0.666f, goinWildTimeScale = 0.35f;

    public AnimalTurtle() => (buckWhenAngry, maxWaterDepth) = (false, 0.35f);

    bool GetEnergyCheck() => wetness > 0.5f;

    public override void OnCreate()
    {
        (defaultRunSpeedModifier, defaultEnergyDecayRate) = (runSpeedModifier, energyDecayRate);
        base.OnCreate();
    }

    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = energy };
        set => (base.Feeling, energy) = (value, value.Energy);
    }

    public override void Ride(bool startingAnimal)
    {
        (energy, paddleAmount, coinTimer, runSpeedModifier) = (energyMax, 0, 0, defaultRunSpeedModifier);
        energyDecayRate = Learned(UpgradeKeys.special) > 0 ? energyDecayRateUpgraded : defaultEnergyDecayRate;
        base.Ride(startingAnimal);
    }

    public override void OnUpdate()
    {
        if (IsUnderWay) UseEnergy();
        base.OnUpdate();
    }

    void UseEnergy()
    {
        energyDecayRate = MathF.Min(energyDecayRate + energyDecayRateIncrease * Time.Step * Player.Instance.speedScale, energyDecayRateMax);
        bool bathes = angerStage < 2 && GetEnergyCheck();
        energy = Math.Clamp(energy + (bathes ? energyGainRate : -energyDecayRate) * Time.Step, 0, energyMax);
        paddleAmount = Math.Clamp(paddleAmount + (bathes ? -5 : 1) * Time.Step, 0, 1);
        TakeStance(paddleAmount);
        if (bathes) PayForTheBath();
        playerJumpSpeedMultiplier = energy * 0.333f / energyMax + 0.666f;
    }

    void PayForTheBath()
    {
        float coins = Learned(UpgradeKeys.specialCoins);
        if (coins <= 0 || (coinTimer += Time.Step) <= coinRate) return;
        coinTimer -= coinRate;
        DropCoins(coins, Position + new Vector3(0, 1, 4));
    }

    protected override float GetRunSpeedBeforeModifiers() => base.GetRunSpeedBeforeModifiers() * speedDropOffCurve.At(energy);

    protected override void UpdateAngerTimer() => FeelEnergy(energy / energyDecayRate);

    /// <summary>Unlike others it keeps walking while it prepares to throw its rider.</summary>
    protected override void EnterGoingWild()
    {
        WindUp(goinWildTimeScale);
        runSpeedModifier = defaultRunSpeedModifier;
        base.EnterGoingWild();
    }

    protected override void GetAngry()
    {
        StandReady(defaultRunSpeedModifier);
        Throw(isSuperJump: false);
        TakeStance(0);
    }

    public override bool RunsOver(Animal other) => other.smashStrength < smashStrength;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        if (RunsOver(otherAnimal)) SmashAnimal(otherAnimal, wasSmashedByPlayer: true);
        else base.AnimalCrash(otherAnimal);
        PayForTheBump();
    }

    public override void ObstacleCrashVerified(Obstacle obstacle)
    {
        base.ObstacleCrashVerified(obstacle);
        PayForTheBump();
    }

    void PayForTheBump() => energy = MathF.Max(energy - energySmashDecay, 0);

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        base.LeaveAnimal(crashed, playCrashAnim);
        SetAnimBool("isIdle", false);
    }
}
