namespace Trovano;

/// <summary>
/// Has energy instead of patience. With full energy it charges through obstacles that stop others. Then it gets slower and slower, and when
/// its energy is used up the ride ends. Most kinds get energy in water.
/// </summary>
public class AnimalStopper : Animal
{
    /// <summary>A charge ends at a certain energy. This little below it the animal is still as strong, but no longer as fast.</summary>
    const float LastBit = 0.02f;

    public float energy, energyMax = 1.2f, energyDecayRate = 0.05f, energyGainRate = 0.3f;

    /// <summary>Above this energy it charges.</summary>
    public float _energyChargeThreshold = 0.85f;

    public float chargeBaseSpeedMultiplier = 2;

    /// <summary>How much more energy it uses with every second, and how much at most.</summary>
    public float decayRateIncrease = 0.003f, maxDecayRateMultiplier = 20, additionalDecayRate;

    /// <summary>A factor for its speed, by its energy, while it doesn't charge.</summary>
    public Curve speedDropOffCurve = new((0, 0.55f), (0.3f, 0.85f), (0.85f, 1));

    public EffectsEvent? chargeEffectPrefab, chargeTrailPrefab;
    public int initialSmashStrength = 3, chargeSmashStrength = 7;
    public bool dontUseChargeSmashProperties;

    /// <summary>When it has had enough it throws its rider off. Without this it swallows him.</summary>
    public bool onAngryThrow;

    /// <summary>From the rider's seat to its mouth, from which it spits him out.</summary>
    public Vector3 mouth;

    public float goinWildTimeScale = 0.35f, coinTimerMax = 0.3f, coinTimer, defaultRunSpeedModifier;

    EffectsEvent? _chargeEffect, _chargeTrail;

    public AnimalStopper() => buckWhenAngry = false;

    float ChargesAbove => _energyChargeThreshold - Learned(UpgradeKeys.stopperChargeEnergyThresholdModifier);
    protected bool Charges => energy > ChargesAbove;
    bool Refills => angerStage < 2 && GetEnergyCheck();

    protected virtual bool GetEnergyCheck() => wetness > 0.5f;

    protected virtual void ThrowPlayer()
    {
        StandReady(defaultRunSpeedModifier);
        Throw(isSuperJump: false);
    }

    public override void OnCreate()
    {
        defaultRunSpeedModifier = runSpeedModifier;
        base.OnCreate();
    }

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        PutOutCharge();
        playerJointOffset = default;
        base.Init(startPos, rotation, startAnimal);
        if (!dontUseChargeSmashProperties) smashStrength = initialSmashStrength;
    }

    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = energy };
        set => (base.Feeling, energy) = (value, value.Energy);
    }

    public override void Ride(bool startingAnimal)
    {
        _chargeEffect = Light(chargeEffectPrefab, ahead: 1, this);
        _chargeTrail = Light(chargeTrailPrefab, ahead: -1, null);
        (additionalDecayRate, runSpeedModifier) = (0, defaultRunSpeedModifier);
        energy = Learned(UpgradeKeys.special) > 0 ? energyMax : ChargesAbove - LastBit / 2;
        base.Ride(startingAnimal);
    }

    EffectsEvent? Light(EffectsEvent? effect, float ahead, Animal? source)
    {
        const float wholeRide = 999;
        return effect.Live?.AppearAt(Object.ToWorld(new(0, 1, ahead)), source, Object, wholeRide);
    }

    public override void LeaveAnimal(bool crashed, bool playCrashAnim)
    {
        StopRoutine(nameof(TakeIntoTheMouth));
        playerJointOffset = default;
        PutOutCharge();
        base.LeaveAnimal(crashed, playCrashAnim);
    }

    void PutOutCharge()
    {
        if (_chargeEffect.Live is { } glow) Pools.Return(glow.Object);
        if (_chargeTrail.Live is { } trail) Pools.Return(trail.Object);
        if (_chargeEffect is not null || state == AnimalState.ridden) CameraController.Instance.lerpSpeed = CameraController.Instance.defaultLerpSpeed;
        (_chargeEffect, _chargeTrail) = (null, null);
    }

    public override void OnUpdate()
    {
        if (IsUnderWay) UseEnergy();
        base.OnUpdate();
    }

    void UseEnergy()
    {
        additionalDecayRate = MathF.Min(additionalDecayRate + decayRateIncrease * Time.Step * Thrift, maxDecayRateMultiplier);
        bool refills = Refills;
        Gain(refills ? energyGainRate : -energyDecayRate * Thrift);
        if (refills) PayForTheBath();
        Show(_chargeTrail, refills, clears: false);

        float beyond = energy - ChargesAbove;
        bool isStrong = beyond > -LastBit;
        Show(_chargeEffect, beyond > 0, clears: true);
        TakeStance(beyond > 0 ? 1 : 0);
        if (beyond > 0) LagTheCamera();
        if (!dontUseChargeSmashProperties) (smashAnimals, smashStrength) = (isStrong, isStrong ? chargeSmashStrength : initialSmashStrength);
        if (!isStrong && !refills) Gain(-additionalDecayRate * Player.Instance.speedScale);
        playerJumpSpeedMultiplier = MathF.Max(beyond > 0 ? 1.4f * energy : energy, 0.7f);
    }

    void Gain(float perSecond) => energy = Math.Clamp(energy + perSecond * Time.Step, 0, energyMax);

    void PayForTheBath()
    {
        float coins = Learned(UpgradeKeys.specialCoins);
        if (coins <= 0 || (coinTimer -= Time.Step) >= 0) return;
        coinTimer = coinTimerMax;
        DropCoins(coins, Position + new Vector3(0, 3, 2));
    }

    /// <summary>While it charges the camera follows more slowly, the more energy it has. So the animal gets ahead of the camera.</summary>
    void LagTheCamera()
    {
        const float fullest = 0.095f;
        var camera = CameraController.Instance;
        camera.lerpSpeed = Helper2D.Map(energy, energyMax, ChargesAbove - LastBit, fullest, camera.defaultLerpSpeed);
    }

    static void Show(EffectsEvent? effect, bool on, bool clears)
    {
        if (effect.Live?.particles is not { } particles || particles.IsPlaying == on) return;
        if (on) particles.Play();
        else particles.Stop();
        if (!on && clears) particles.Clear();
    }

    protected override float GetRunSpeedBeforeModifiers() =>
        base.GetRunSpeedBeforeModifiers() * (Charges ? chargeBaseSpeedMultiplier : speedDropOffCurve.At(energy));

    protected override void UpdateAngerTimer() => FeelEnergy(energy / (energyDecayRate * Thrift));

    protected override void EnterGoingWild()
    {
        if (onAngryThrow)
        {
            WindUp(goinWildTimeScale);
            Run(TakeIntoTheMouth());
        }
        else
        {
            AudioGlobal.PlayerThrown();
            Player.Instance.canJumpTimer = goingWildLength + 1;
        }
        base.EnterGoingWild();
        if (!onAngryThrow) SetAnimTrigger("isHungry");
    }

    /// <summary>The rider flies over the animal's head in an arc and into its mouth.</summary>
    Steps TakeIntoTheMouth()
    {
        const float seconds = 0.3f, over = 1.4f;
        for (float done = 0; done < 1; done += Time.RealStep / seconds)
        {
            playerJointOffset = mouth * done + new Vector3(0, over * Wave.Hill(done), 0);
            yield return NextFrame;
        }
        playerJointOffset = mouth;
    }

    protected override void GetAngry()
    {
        if (onAngryThrow) ThrowPlayer();
        else Player.Instance.EatenCrash();
    }
}
