namespace Trovano;

/// <summary>
/// How far the player has come. He goes by the levels of his ships, or is led by the nodes of the progression chain: features ask here, and
/// need not know which.
/// </summary>
static class Progress
{
    /// <summary>In place of a level or a node: this way never brings it.</summary>
    public const int Never = int.MaxValue;

    static npsManager Chain => npsManager.Instance;

    public static bool Reached(int shipLevel, int node) =>
        Chain.IsActive ? Chain.UnlockLevel >= node : ZooAirshipUpgradeManager.Instance.GetRegularAirshipLevel() >= shipLevel;

    /// <summary>Whether a species has come aboard of this ship, or of the one where the player is.</summary>
    public static bool HasBrought(GenusName species, ZooAirshipType? ship = null) => Chain.IsActive
        ? Chain.IsAnimalUnlocked(species)
        : ZooAirshipUpgradeManager.Instance.GetUpgradeController(ship ?? ZooAirshipManager.Instance.lastAirshipLoaded)?.IsAnimalUnlocked(species) == true;
}
