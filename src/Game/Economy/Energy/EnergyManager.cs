namespace Trovano;

/// <summary>
/// What rides from the special airships cost. In space energy runs out while the player rides. In the ocean there are a few rides for each
/// wait, and each uses a cannister of air. From the regular airship all rides are free.
/// </summary>
public sealed partial class EnergyManager : Singleton<EnergyManager>
{
    readonly CloudCurrencyInt energy = new("energy"), cannisters = new("cannisters");

    public int energyForOpenZoo, cannisterForOpenZoo, energyMaximum, cannisterMaximum;

    /// <summary>Raised when the energy or the cannisters have changed.</summary>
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
        // Without films nobody could shorten the wait, so it is short from the start.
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

    /// <summary>Under the progression chain all rides are free, from every ship.</summary>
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

    /// <summary>Fills the stock up to its limit. What the player has bought beyond the limit stays.</summary>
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

    /// <summary>How much energy the packs in the store hold.</summary>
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
