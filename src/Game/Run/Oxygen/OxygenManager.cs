namespace Trovano;

/// <summary>The air of a dive: it runs out with time, and some animals, bubbles and a revive bring more. In other worlds it isn't used.</summary>
public sealed class OxygenManager : Singleton<OxygenManager>
{
    /// <summary>Seconds of diving: what is left, the most there can be, and when the dive ends. Below 0 the picture darkens.</summary>
    public float oxygen = 8, maxOxygen = 8, minOxygen = -3;

    /// <summary>
    /// Seconds of air in a bubble. It depends on how far out the bubble lies: the next value counts after every oxygenDistanceInterval
    /// metres.
    /// </summary>
    public float[] oxygenIncreaseAmounts = Content.Read<EnergySettings>(EnergySettings.Path).SecondsInABubble;
    public float oxygenDistanceInterval = 250;

    public float oxygenReviveBonus = 3;

    /// <summary>For developers: the air never runs out.</summary>
    public bool lockOxygen;

    public bool IsOutOfOxygen => oxygen < minOxygen;

    /// <summary>Whether the picture is so dark that the rider can hardly see what is ahead of him.</summary>
    public bool IsDark => oxygen < minOxygen / 3 && IsOceanArea();

    /// <summary>Whether the player has ever ridden into a bubble. Until then he is told of them in each dive.</summary>
    readonly CloudBool knowsBubbles = new("knowsBubbles", false, PersistenceType.Highest);
    bool hasTold;
    public float OxygenDistance => oxygenDistanceInterval;

    public bool IsOceanArea() => ThemeManager.Instance.ZoneConfig is { } festival
        ? festival.targetWorld?.area == Area.ocean
        : ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN;

    public void OnGameTransition() => UIController.Instance.SetupOxygenUI(WorldManager.Instance.IsOcean);
    public void OnZooTransition() => UIController.Instance.SetupOxygenUI(false);

    public void ResetOxygen()
    {
        if (!IsOceanArea()) return;
        (oxygen, hasTold) = (maxOxygen, false);
        UIController.Instance.oxygenBar.Live?.Enable();
    }

    /// <summary>Explains bubbles to a player who has never used one, before the first of them comes.</summary>
    void TellOfBubbles()
    {
        const float firstBreath = 0.5f;
        if (hasTold || knowsBubbles.Value || PVPManager.IsRacing || oxygen > maxOxygen - firstBreath) return;
        hasTold = true;
        UIController.Instance.missionGame.Live?.ShowNowTryTo("bubbles", "hintBubbles");
    }

    public void UpdateOxygen()
    {
        if (!IsOceanArea()) return;
        if (PVPManager.HasRaceBuff(PVPBuff.Invincible))
        {
            oxygen = maxOxygen;
            return;
        }
        oxygen -= Time.Step * CalculateOxygenRate();
        TellOfBubbles();
        if (lockOxygen) oxygen = MathF.Max(oxygen, MathF.Max(minOxygen + 1, 1));
        oxygen = MathF.Max(oxygen, minOxygen);
        // While the player is catching an animal his air doesn't run out.
        if (oxygen < 0 && ZooManager.Instance.CanCaptureAnimal(Player.Instance.steed.Live, fromRevive: false)) oxygen = 0;
    }

    /// <summary>How fast air is used. The upgrades of the zoo's sea animals slow it down.</summary>
    public float CalculateOxygenRate()
    {
        if (WorldManager.Instance.GetWorldMetaByArea(Area.ocean)?.worldAnimalMeta is not { } animals) return 0;
        float rate = 1 - UpgradeManager.Global(UpgradeKeys.babyGlobalOxygenRateMultiplier, 0);
        foreach (var species in animals.animalsMeta) rate *= species.animalUpgrades?.GetUpgrade(UpgradeKeys.oxygenRateMultiplier)?.Value ?? 1;
        return rate;
    }

    /// <summary>Adds air. Afterwards there is at least as much as was gained, even if it had been below 0.</summary>
    public void GainOxygen(float oxygenAmount)
    {
        oxygen = MathF.Min(MathF.Max(oxygen + oxygenAmount, oxygenAmount), maxOxygen);
        if (UIController.Instance.oxygenBar.Live is not { } bar) return;
        bar.Enable();
        bar.ShowExtraTime(oxygenAmount);
    }

    public void CheckForBonusOxygen(Animal steed, bool startingAnimal)
    {
        if (startingAnimal || !IsOceanArea()) return;
        if (steed.animalUpgrades?.GetUpgrade(UpgradeKeys.oxygenLandingBonus)?.Value is > 0 and var bonus) GainOxygen(bonus);
    }

    public void CollectOxygen(float oxygenDistance)
    {
        if (!IsOceanArea() || oxygenIncreaseAmounts.Length == 0) return;
        knowsBubbles.Value = true;
        int band = Math.Clamp((int)(oxygenDistance / oxygenDistanceInterval), 0, oxygenIncreaseAmounts.Length - 1);
        GainOxygen(oxygenIncreaseAmounts[band]);
    }

    public void GainOxygenAfterRevive()
    {
        if (IsOceanArea()) GainOxygen(MathF.Max(oxygenReviveBonus, maxOxygen / 2 - oxygen));
    }
}
