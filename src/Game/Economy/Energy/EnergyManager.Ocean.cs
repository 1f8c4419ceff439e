namespace Trovano;

// Rides in the ocean: the first ride after a wait brings a few more with it, and starts the next wait.
public sealed partial class EnergyManager
{
    const int goldfishChargesMax = 4, oceanGameChargesMax = 2;
    const string OceanPlayTimestampEvent = "oceanPlayTimestamp", OceanPlaySkipTimestampEvent = "oceanPlaySkipTimestamp";

    readonly CloudCurrencyInt goldfishCharges = new("goldfishCharges", goldfishChargesMax), oceanGameCharges = new("oceanGameCharges", oceanGameChargesMax);

    int oceanPlayCooldownCurrent, oceanPlayCooldownPrevious;

    public int oceanPlayCooldown;
    public bool DebugSkipOceanCoolDown, lockOceanCooldown;

    /// <summary>Raised when a ride in the ocean has become possible, or was used.</summary>
    public event Action? OnOceanCooldown;

    public int GoldfishCharges { get => goldfishCharges.Value; set => goldfishCharges.Value = value; }
    public int OceanGameCharges { get => oceanGameCharges.Value; set => oceanGameCharges.Value = value; }

    public string GoldfishChargesLeftString => Texts.Format("oceanZooGoldfishCharges", GoldfishCharges, goldfishChargesMax);

    /// <summary>How many rides are left. With none left, it shows how many the next wait will bring.</summary>
    public string OceanGameChargesLeftString =>
        Texts.Format("oceanZooGoldfishCharges", OceanGameCharges == 0 ? oceanGameChargesMax : OceanGameCharges, oceanGameChargesMax);

    public int OceanPlayCooldownTimeRemaining
    {
        get
        {
            if (DebugSkipOceanCoolDown || lockOceanCooldown) return 0;
            int since = EventTimer.Instance.TimeSinceEvent(OceanPlayTimestampEvent);
            // The buff shortens the whole wait. If it only shortened the rest, the wait would look shorter and end no sooner.
            return Math.Max(BuffManager.Instance.Shortened(BuffType.OceanCD, CalculateOceanPlayCooldown(), since) - since, 0);
        }
    }

    public int OceanSkipPlayCooldownTimeRemaining =>
        Math.Max(0, CalculateOceanPlayCooldown() - EventTimer.Instance.TimeSinceEvent(OceanPlaySkipTimestampEvent));

    /// <summary>In seconds. Upgraded sea animals shorten the wait.</summary>
    public int CalculateOceanPlayCooldown()
    {
        if (AnimalManager.Instance.GetWorldAnimalMeta(Area.ocean) is not { } world)
        {
            Log.Error("No animal world meta");
            return 0;
        }
        float share = 1;
        foreach (var species in world.animalsMeta)
            share *= 1 - (species.animalUpgrades.GetUpgrade(UpgradeKeys.cannisterCooldownMultiplier)?.Value ?? 0);
        return (int)(share * oceanPlayCooldown);
    }

    public void OnGameTransitionOcean()
    {
        if (LevelSpawner.Instance.LoadedArea != Area.ocean || Game.activeWorldState != ActiveWorldState.Normal || ThemeManager.Instance.ZoneConfig is not null)
            return;
        // The play button asks for the same shortened wait. With the full time, rides after a shortened wait would cost nothing.
        if (OceanPlayCooldownTimeRemaining <= 0)
        {
            EventTimer.Instance.StartEventTimer(OceanPlayTimestampEvent);
            EventTimer.Instance.StartEventTimer(OceanPlaySkipTimestampEvent, oceanPlayCooldown);
            OceanGameCharges = oceanGameChargesMax;
            GoldfishCharges = goldfishChargesMax;
        }
        if (OceanGameCharges > 0) OceanGameCharges--;
    }

    /// <summary>A film brings the rides of a new wait, once for each wait.</summary>
    public bool AdWatchOceanRun()
    {
        if (OceanSkipPlayCooldownTimeRemaining > 0) return false;
        // After a ride the next one begins at once, and counts as used.
        OceanGameCharges = Game.gameState == GameState.Zoo ? oceanGameChargesMax : oceanGameChargesMax - 1;
        EventTimer.Instance.StartEventTimer(OceanPlaySkipTimestampEvent);
        Cloud.Provider.Storage.Save();
        OnOceanCooldown?.Invoke();
        return true;
    }

    public bool RetryOceanRun() => Use(oceanGameCharges);
    public bool GoldfishOceanRun() => Use(goldfishCharges);

    bool Use(CloudCurrencyInt charges)
    {
        if (charges.Value < 1) return false;
        charges.Value--;
        Cloud.Provider.Storage.Save();
        OnOceanCooldown?.Invoke();
        return true;
    }

    public void DEBUG_SkipOceanCooldown()
    {
        EventTimer.Instance.StartEventTimer(OceanPlayTimestampEvent, oceanPlayCooldown);
        EventTimer.Instance.StartEventTimer(OceanPlaySkipTimestampEvent, oceanPlayCooldown);
    }
}
