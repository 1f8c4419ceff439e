namespace Trovano;

/// <summary>
/// What runs on the special airships are paid with. In space energy runs out while the rider moves; under the sea there are
/// a few plays for each calm, and each uses up a cannister of air. On the regular airship nobody pays.
/// </summary>
public sealed partial class EnergyManager : Singleton<EnergyManager>
{
    readonly CloudCurrencyInt energy = new("energy"), cannisters = new("cannisters");

    public int energyForOpenZoo, cannisterForOpenZoo, energyMaximum, cannisterMaximum;

    /// <summary>Energy or cannisters have changed.</summary>
    public event Action? OnEnergyChanged;

    public int Energy { get => energy.Value; set => energy.Value = value; }
    public int Cannisters { get => cannisters.Value; set => cannisters.Value = value; }
    public int EnergyCount => Energy;
    public bool HasEnergy() => Energy > 0;
    public bool HasCannisters() => Cannisters > 0;

    static GM Game => GM.Instance;
    static ZooAirshipType Ship => ZooAirshipManager.Instance.lastAirshipLoaded;

    public override void OnCreate()
    {
        SettingsManager.Instance.OnLanguageChanged += UpdatePlayButtonState;
        // Without adverts nobody could shorten the wait, so it is a short one.
        const int withoutAdverts = 10_800;
        if (!OnlineParameter.IsVideoEnabled()) oceanPlayCooldown = withoutAdverts;
    }

    public override void OnDestroy()
    {
        if (SettingsManager.Existing is { } settings) settings.OnLanguageChanged -= UpdatePlayButtonState;
        base.OnDestroy();
    }

    public override void OnUpdate()
    {
        if (Game.gameState == GameState.Zoo) WatchTheSea();
        else DrainEnergy();
    }

    public bool CanPlay() => CanPlay(Ship);

    /// <summary>Whoever plays by the progression chain rides for nothing, on every ship.</summary>
    public static bool IsNeeded => !npsManager.Instance.IsActive;

    public bool CanPlay(ZooAirshipType on) => !IsNeeded || on switch
    {
        ZooAirshipType.OCEAN => OceanPlayCooldownTimeRemaining <= 0 || OceanGameCharges > 0,
        ZooAirshipType.SPACE => HasEnergy(),
        _ => true,
    };

    public void EarnEnergy(int energyEarnt, bool energyCapped)
    {
        if (energyEarnt < 1) return;
        Energy = Filled(Energy, energyEarnt, energyCapped ? energyMaximum : int.MaxValue);
        PlayerProfile.Refresh();
        Cloud.Provider.Storage.Save();
        UpdateState();
    }

    public void EarnCannisters(int cannistersEarned, bool cannisterCap)
    {
        if (cannistersEarned < 1) return;
        Cannisters = Filled(Cannisters, cannistersEarned, cannisterCap ? cannisterMaximum : int.MaxValue);
        Cloud.Provider.Storage.Save();
        UpdateState();
    }

    /// <summary>What was bought beyond the brim stays.</summary>
    static int Filled(int stock, int more, int brim) => (int)Math.Max(stock, Math.Min((long)stock + more, brim));

    public void ClearEnergy() => Clear(energy);
    public void ClearCannisters() => Clear(cannisters);

    void Clear(CloudCurrencyInt what)
    {
        what.Value = 0;
        Cloud.Provider.Storage.Save();
        if (Game.gameState == GameState.Zoo) UpdatePlayButtonState();
    }

    public void UpdateState()
    {
        UpdatePlayButtonState();
        OnEnergyChanged?.Invoke();
    }

    public void OnGameTransition()
    {
        energyUsed = 0;
        CalculateEnergyDrainRate();
        OnGameTransitionOcean();
    }

    public void OnGameEnd()
    {
        OnGameEndConsumeEnergy();
        OnGameEndConsumeCannister();
    }

    public void OnZooTransition()
    {
        oceanPlayCooldownCurrent = oceanPlayCooldownPrevious = OceanPlayCooldownTimeRemaining;
        UpdatePlayButtonState();
    }

    /// <summary>What the energy packs of the store hold.</summary>
    public int GetSmallValue() => 250;
    public int GetMedValue() => 500;
    public int GetLargeValue() => 1200;

    public int GetEnergyValue(string? energyId) => energyId switch
    {
        "few_energys" => GetSmallValue(),
        "pile_energys" => GetMedValue(),
        "mountain_energys" => GetLargeValue(),
        _ => 0,
    };
}
