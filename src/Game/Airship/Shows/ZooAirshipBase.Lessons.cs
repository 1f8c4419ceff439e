/*
 * Chooses the tutorial text that may follow an upgrade and hands back its key, with true when
 * there is one to show. The question about a pen comes first and may pass on to the one about the
 * ship. There an active npsManager decides alone, and without one the active upgrade controller
 * does.
 */
using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// Decides which step of the guide comes next after an animation.
public partial class ZooAirshipBase
{
    /// <summary>The second level of the ship is explained after this many upgrades of pens.</summary>
    const int PenLevelsForSecondMap = 9;

    public bool IsTutorialStep_AirshipUpgrade(out string tutorialTextBoxKey)
    {
        tutorialTextBoxKey = "";
        if (npsManager.Instance is { IsActive: true } chain)
        {
            if (!chain.UnlockRequirementsMet(true)) return false;
            tutorialTextBoxKey = chain.UnlockLevel switch { 1 => OpenMap, 2 => OpenMap2, _ => "" };
        }
        else if (ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController() is { } levels && levels.IsCurrentUpgradeReady(true))
            tutorialTextBoxKey = levels.GetAirshipUpgradeLevel() switch
            {
                0 => OpenMap,
                1 when ZooManager.Instance.GetTotalUpgradeCount(Area.Savannah) >= PenLevelsForSecondMap => OpenMap2,
                _ => "",
            };
        return tutorialTextBoxKey != "";
    }

    public bool IsTutorialStep_EnclosureUpgrade(out string tutorialTextBoxKey, bool isFirstUpgrade)
    {
        // With time left on a cruise even a first build gets the ship's answer, so
        // StartFirstCruise needs both a first upgrade and no cruise.
        if (!isFirstUpgrade || ZooManager.Instance.TimeLeftOnCruise > 0) return IsTutorialStep_AirshipUpgrade(out tutorialTextBoxKey);
        tutorialTextBoxKey = StartFirstCruise;
        return true;
    }
}
