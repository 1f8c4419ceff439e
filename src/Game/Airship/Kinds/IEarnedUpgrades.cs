namespace Trovano;

/// <summary>What the ships of the sea and of space ask of their levels: these are earned in runs, and spent on coming home.</summary>
public interface IEarnedUpgrades
{
    /// <summary>Earned, and not yet spent.</summary>
    int PendingUpgradeCount { get; }

    /// <summary>Whether one is left, after what was just finished has been paid.</summary>
    bool IsUpgradeAvailable();

    bool IsUpgradePossible(Area area);

    /// <summary>Spends one, if anything is left to spend it on.</summary>
    Steps TriggerUpgrade();
}
