namespace Trovano;

/// <summary>
/// How far the player has come. Most players go by the levels of their ships, others by the nodes of the progression chain. Features ask here, and
/// need not know which of the two applies.
/// </summary>
static class Progress
{
    /// <summary>Stands for a level or node that is never reached.</summary>
    public const int Never = int.MaxValue;

    static npsManager Chain => npsManager.Instance;

    public static bool Reached(int shipLevel, int node) =>
        Chain.IsActive ? Chain.UnlockLevel >= node : ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= shipLevel;

    /// <summary>Whether a species has been unlocked on this ship, or on the one where the player is.</summary>
    public static bool HasBrought(GenusName species, ZooAirshipType? ship = null) => Chain.IsActive
        ? Chain.IsAnimalUnlocked(species)
        : ZooAirshipUpgradeManager.Instance.GetUpgradeController(ship ?? ZooAirshipManager.Instance.lastAirshipLoaded)?.IsAnimalUnlocked(species) == true;
}
