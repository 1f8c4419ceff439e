namespace Trovano;

/// <summary>The air of a dive: it runs out with time, and some animals, bubbles and a rescue bring more. On land there is enough for everybody.</summary>
public sealed class OxygenManager : Singleton<OxygenManager>
{
    /// <summary>Seconds of diving, and the most and the least there can be.</summary>
    public float oxygen = 8, maxOxygen = 8, minOxygen = -3;

    /// <summary>What a bubble gives in each band of the way, and how many metres such a band is long.</summary>
    public float[] oxygenIncreaseAmounts = Content.Read<EnergySettings>(EnergySettings.Path).SecondsInABubble;
    public float oxygenDistanceInterval = 250;

    public float oxygenReviveBonus = 3;

    /// <summary>For developers: the air never runs out.</summary>
    public bool lockOxygen;

    public bool IsOutOfOxygen => oxygen < minOxygen;
    public float OxygenDistance => oxygenDistanceInterval;

    public bool IsOceanArea() => ThemeManager.Instance.ZoneConfig is { } festival
        ? festival.targetWorld?.area == Area.ocean
        : ZooAirshipManager.Instance.lastAirshipLoaded == ZooAirshipType.OCEAN;

    public void OnGameTransition() => UIController.Instance.SetupOxygenUI(WorldManager.Instance.IsOcean);
    public void OnZooTransition() => UIController.Instance.SetupOxygenUI(false);

    public void ResetOxygen()
    {
        if (!IsOceanArea()) return;
        oxygen = maxOxygen;
        UIController.Instance.oxygenBar.Live?.Enable();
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
        if (lockOxygen) oxygen = MathF.Max(oxygen, MathF.Max(minOxygen + 1, 1));
        oxygen = MathF.Max(oxygen, minOxygen);
        // Who is about to catch an animal can hold his breath.
        if (oxygen < 0 && ZooManager.Instance.CanCaptureAnimal(Player.Instance.steed.Live, fromRevive: false)) oxygen = 0;
    }

    /// <summary>Well kept pens of sea animals make every diver calmer.</summary>
    public float CalculateOxygenRate()
    {
        if (WorldManager.Instance.GetWorldMetaByArea(Area.ocean)?.worldAnimalMeta is not { } animals) return 0;
        float rate = 1 - UpgradeManager.Global(UpgradeKeys.babyGlobalOxygenRateMultiplier, 0);
        foreach (var species in animals.animalsMeta) rate *= species.animalUpgrades?.GetUpgrade(UpgradeKeys.oxygenRateMultiplier)?.Value ?? 1;
        return rate;
    }

    /// <summary>Never less than what was just gained, however deep the need was.</summary>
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
        int band = Math.Clamp((int)(oxygenDistance / oxygenDistanceInterval), 0, oxygenIncreaseAmounts.Length - 1);
        GainOxygen(oxygenIncreaseAmounts[band]);
    }

    public void GainOxygenAfterRevive()
    {
        if (IsOceanArea()) GainOxygen(MathF.Max(oxygenReviveBonus, maxOxygen / 2 - oxygen));
    }
}
