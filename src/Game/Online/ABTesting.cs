/*
 * Answers every question about trial rules with a neutral value: switches are off, the upgrade
 * list is empty, and the scale of 1 leaves a cost unchanged.
 */
namespace Trovano;

/// <summary>Trials of other rules: none runs.</summary>
public static class ABTesting
{
    public static bool DisableBoostedRun => false;
    public static bool NPSLegacyProgression => false;
    public static NPSLegacyProgressionUpgrade[] NPSLegacyProgressionUpgrades => [];
    public static bool UnifiedUpgradeCost => false;
    public static bool CheaperUnifiedUpgradeCost => false;
    public static float CheaperUnifiedUpgradeCostScale => 1;
}
