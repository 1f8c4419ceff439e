namespace Trovano;

/// <summary>Has energy instead of patience, and gains some by leaping off obstacles.</summary>
public sealed class AnimalSmallVaulter : VaultingThrower
{
    /// <summary>The speeds upwards with which it leaps: from an obstacle, from a drum, over the roofs, and without a rider.</summary>
    public float jumpForce = 13, jumpForceToilet = 24, jumpForceUnridden = 11;

    public float jumpSpeedUnridden = 9, gravity = 42, yVel;
    public EffectsEvent? landingShockwave, landingShockwaveLarge;
    public float shockwaveRadius = 2, shockwaveRadiusLarge = 3;
    public Layers shockwaveMask = Layers.Animal | Layers.Obstacle;
    public bool smashOnLanding = true;

    public float energyMax = 1.2f, energyMaxTrue, energy, energyDecayRate = 0.1f;

    /// <summary>How much more energy it uses with every second, and how much at most.</summary>
    public float decayRateIncrease = 0.002f, maxDecayRateMultiplier = 20, additionalDecayRate;

    public float energyGain = 0.15f, energyGainUpgrade = 0.22f;

    /// <summary>A factor for its speed, by the share of its energy.</summary>
    public Curve speedDropOffCurve = new((0, 0.72f), (0.3f, 0.92f), (1, 1.05f));

    public override void OnStart() => SetEnergyMax();

    void SetEnergyMax() => energyMaxTrue = energyMax + Learned(UpgradeKeys.rideLength) * energyDecayRate;

    public override void Init(Vector3 startPos, float rotation, bool startAnimal)
    {
        base.Init(startPos, rotation, startAnimal);
        SetEnergyMax();
        energy = energyMaxTrue;
    }

    internal override Mood Feeling
    {
        get => base.Feeling with { Energy = energy };
        set => (base.Feeling, energy) = (value, value.Energy);
    }

    public override void Ride(bool startingAnimal)
    {
        base.Ride(startingAnimal);
        yVel = 0;
    }

    public override void OnUpdate()
    {
        if (IsUnderWay)
        {
            if (vaultState == VaultState.none) Tire();
            playerJumpSpeedMultiplier = MathF.Max(energy, 0.8f);
        }
        base.OnUpdate();
    }

    void Tire()
    {
        additionalDecayRate = MathF.Min(additionalDecayRate + decayRateIncrease * Time.Step * Thrift, maxDecayRateMultiplier);
        energy = MathF.Max(energy - (energyDecayRate * Thrift + additionalDecayRate * Player.Instance.speedScale) * Time.Step, 0);
    }

    protected override void UpdateAngerTimer() => FeelEnergy(energy / (energyDecayRate * Thrift + additionalDecayRate * Player.Instance.speedScale));

    protected override float GetRunSpeedBeforeModifiers() => base.GetRunSpeedBeforeModifiers() * speedDropOffCurve.At(energy / energyMaxTrue);

    protected override void HurlstormBehaviour()
    {
        base.HurlstormBehaviour();
        if (vaultState == VaultState.jumping) speed = jumpSpeedUnridden;
    }

    protected override bool AdditionalBounceCheck() => state != AnimalState.ridden || vaultState != VaultState.jumping;

    // Without a rider it doesn't leap off drums (the type Toilet) either.
    protected override bool Ignores(Obstacle obstacle) => obstacle.type is ObstacleType.Shrub or ObstacleType.Toilet;

    protected override void AnimalCrash(Animal otherAnimal)
    {
        vaultState = VaultState.none;
        base.AnimalCrash(otherAnimal);
    }

    protected override void MeetInTheAir(Obstacle obstacle, bool immuneToWalls)
    {
        bool ridden = state == AnimalState.ridden;
        Crash(obstacle, !ridden && immuneToWalls);
        bool stopsIt = smashStrength < obstacle.smashStrength || obstacle.isLevelEdge || obstacle.isCenterEdge || obstacle.indestructable;
        if (ridden && !obstacle.smashed && stopsIt) vaultState = VaultState.none;
    }

    protected override Steps VaultRoutine(Obstacle? obstacle)
    {
        vaultState = VaultState.preparing;
        bool isDrum = obstacle is { Alive: true, type: ObstacleType.Toilet }, ridden = state == AnimalState.ridden;
        StandOn(obstacle, inTheMiddle: !isDrum, climbsArches: true);
        yield return PushOff();

        energy = Math.Clamp(energy + (ridden && Learned(UpgradeKeys.special) > 0 ? energyGainUpgrade : energyGain), 0, energyMaxTrue);
        if (vaultState == VaultState.none) yield break;
        vaultState = VaultState.jumping;
        yVel = !ridden ? jumpForceUnridden : isDrum ? jumpForceToilet : jumpForce;
        for (float height = Position.Y; height > 0 && vaultState != VaultState.none; yVel -= gravity * Time.Step)
        {
            height += yVel * Time.Step;
            Position = Position with { Y = height };
            yield return NextFrame;
        }
        if (vaultState == VaultState.none) yield break;
        Position = Position with { Y = 0 };
        SetAnimTrigger("attack");
        if (CarriesRider && !CheckAndStartFall())
        {
            SmashLanding();
            yVel = 0;
        }
        vaultState = VaultState.none;
    }

    /// <summary>
    /// Its landing shakes the ground, so it also smashes the animals there. A strong effect that does nothing would look like a mistake.
    /// </summary>
    void SmashLanding()
    {
        DropCoins(Learned(UpgradeKeys.specialCoins), Position);
        bool large = Learned(UpgradeKeys.vaulterLargerSmashArea) > 0;
        float reach = large ? shockwaveRadiusLarge : shockwaveRadius;
        ShowLanding(large ? landingShockwaveLarge : landingShockwave, shockwaveRadius);
        if (smashOnLanding) FlattenAll(Ahead(reach), new(shockwaveRadius, shockwaveRadius, reach), Layers.Animal & shockwaveMask);
    }

    /// <summary>If it leaps off the track it still rises for a moment.</summary>
    protected override void HandleFall()
    {
        base.HandleFall();
        Position += new Vector3(0, fallTimer * yVel, 0);
    }
}
