namespace Trovano;

/// <summary>Levels of the ocean and the space airship. They are earned in runs, and used when the player comes home.</summary>
public interface IEarnedUpgrades
{
    /// <summary>Earned, but not used yet.</summary>
    int PendingUpgradeCount { get; }

    /// <summary>True if one is left after the finished missions have been counted.</summary>
    bool IsUpgradeAvailable();

    bool IsUpgradePossible(Area area);

    /// <summary>Uses one, if there is still something to upgrade.</summary>
    Steps TriggerUpgrade();
}
