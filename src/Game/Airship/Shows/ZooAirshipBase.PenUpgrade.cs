/*
 * Plays the show around a better pen: a check that may refuse, a charging effect, the new scenery,
 * then a tutorial text if one fits. UpgradeEnclosure starts it for the selected pen,
 * EnclosureUpgradeSequence runs the check and ShowGrowth does the rest. From the start of
 * ShowGrowth until its last timed pause currentState is UPGRADING, which keeps UpgradeEnclosure
 * and taps on the deck from acting meanwhile. The effect helpers and the timings also serve other
 * shows of the airship.
 */
using static Trovano.TutorialTextBox.TutorialKeys;

namespace Trovano;

// Builds or upgrades the selected pen.
public partial class ZooAirshipBase
{
    const float ChargeSeconds = 0.6f, ShowSeconds = 1, RestSeconds = 0.35f;

    /// <summary>The effects before and after an upgrade, in two sizes for small and big pens.</summary>
    public EffectsEvent? upgradeAnticipationEffectPrefab, upgradeBigAnticipationEffectPrefab, upgradeEffectsPrefab, upgradeBigEffectsPrefab, sadEffectPrefab;
    public Vector3 upgradeAnticipationEffectOffset, upgradeBigAnticipationEffectOffset, upgradeEffectsOffset, upgradeBigEffectsOffset;

    public void UpgradeEnclosure(bool prepaidUpgrade)
    {
        if (selectedEnclosure.Alive && currentState == ZooAirshipState.INTERACTABLE) Run(EnclosureUpgradeSequence(prepaidUpgrade));
    }

    /// <summary>
    /// Doesn't look at currentState, so a caller other than UpgradeEnclosure has to make sure that
    /// no other show is running. A missing or dead pen, or a refused UpgradeCheck, ends it with
    /// nothing shown.
    /// </summary>
    public Steps EnclosureUpgradeSequence(bool prepaidUpgrade)
    {
        if (selectedEnclosure is not { Alive: true } pen || !pen.UpgradeCheck(prepaidUpgrade)) yield break;
        Deeds.UpgradedAPen();
        yield return All(ShowGrowth(pen));
    }

    /// <summary>Shows an upgrade. The pen has its new level already.</summary>
    protected Steps ShowGrowth(ZooEnclosureSection pen)
    {
        currentState = ZooAirshipState.UPGRADING;
        bool isLesson = ReportLesson(pen.genus);
        AudioGlobal.UIUpgradeEnclosure();
        UIController.Instance.HideZooUI();
        CameraTargetZoo.Instance.upgradeEnclosure = pen;
        ShowAnticipation(pen);
        yield return Seconds(ChargeSeconds);
        ShowUpgrade(pen);
        pen.UpgradeScenery();
        yield return Seconds(ShowSeconds);
        // The camera holds the pen during both waits, 0.6 + 1 = 1.6 seconds, and is let go before
        // a lesson deselects everything.
        CameraTargetZoo.Instance.upgradeEnclosure = null;
        if (isLesson)
        {
            DeselectAll();
            UIController.Instance.HideZooUI();
        }
        yield return Seconds(RestSeconds);
        UIController.Instance.ShowZooUI();
        currentState = ZooAirshipState.INTERACTABLE;
        // The first buffalo pen leads straight on to the zebra, so of the two lesson pens only the
        // zebra's gets as far as the question about the first cruise.
        if (isLesson && pen.genus == GenusName.buffalo)
        {
            TutorialTextBox.Show(SelectZebra);
            yield break;
        }
        if (!isLesson) Inspector?.Show(InfoViewType.Enclosure, pen);
        if (!IsTutorialStep_EnclosureUpgrade(out string key, isLesson)) yield break;
        DeselectAll();
        yield return FrameEnd;
        TutorialTextBox.Show(key);
    }

    protected void ShowAnticipation(ZooEnclosureSection pen) => ShowIn(pen,
        pen.isBig ? upgradeBigAnticipationEffectPrefab : upgradeAnticipationEffectPrefab,
        pen.isBig ? upgradeBigAnticipationEffectOffset : upgradeAnticipationEffectOffset);

    protected void ShowUpgrade(ZooEnclosureSection pen) => ShowIn(pen,
        pen.isBig ? upgradeBigEffectsPrefab : upgradeEffectsPrefab,
        pen.isBig ? upgradeBigEffectsOffset : upgradeEffectsOffset);

    /// <summary>
    /// An effect that isn't set is skipped without stopping the show.
    /// </summary>
    static void ShowIn(ZooEnclosureSection pen, EffectsEvent? effect, Vector3 offset)
    {
        if (effect is not null) EffectsEvent.SpawnEffect(effect, offset, parent: pen.Object);
    }

    /// <summary>Reports the first two pens, which are part of the guide. True if one of them has just been built.</summary>
    static bool ReportLesson(GenusName genus)
    {
        if (!genus.IsAnyOf(GenusName.zebra, GenusName.buffalo)) return false;
        int level = ZooManager.Instance.GetGenusUpgradeLevel(genus);
        bool isBuffalo = genus == GenusName.buffalo;
        // The level is read after the upgrade, so 0 means that the pen was just built. A buffalo
        // pen that goes from 0 to 1 still reports a step below, but returns false, so its show
        // ends like that of a normal upgrade.
        if (level == 0)
        {
            GM.Instance.PerDayTotalOpenGameCount++;
            Report.Event(GuideAnalyticConstants.BUILD_HABITAT);
            Report.Step(isBuffalo ? ThinkingDataTutorialConstants.STEP_BUILD_HABITAT : ThinkingDataTutorialConstants.STEP_BUILD_HABITAT_2);
        }
        if (isBuffalo) Report.Step(level switch
        {
            0 => ThinkingDataTutorialConstants.FTUE_UPGRADE_BUFFALO_ENCLOSURE_1,
            1 => ThinkingDataTutorialConstants.FTUE_UPGRADE_BUFFALO_ENCLOSURE_2,
            _ => "",
        });
        return level == 0;
    }
}
