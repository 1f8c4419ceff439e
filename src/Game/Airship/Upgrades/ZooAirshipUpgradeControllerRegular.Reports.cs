/*
 * Sends the analytics events for levels and worlds. ReportLevel and ReportQuickLevel both go
 * through ReportProgress and CheckAndAnalyticSpaceArea, but the quick one leaves out the tutorial
 * steps and the event with the ship's level. CheckAndAnalyticSpaceArea reads the saved level
 * itself instead of taking it from them, so the level has to be raised before either is called.
 */
namespace Trovano;

// What is reported to the publisher when the airship reaches a level.
public sealed partial class ZooAirshipUpgradeControllerRegular
{
    const string TimeOfUpgrade = "ShipUpgradeTime";

    /// <summary>Which world is unlocked at a level of this airship, and which world of another airship is announced.</summary>
    static (Area Unlocked, Area Announced) Milestone(int level) => level switch
    {
        3 => (Area.ocean, Area.None),
        5 => (Area.jungle, Area.jurassic),
        10 => (Area.alpine, Area.olympus),
        12 => (Area.olympus, Area.None),
        15 => (Area.outback, Area.insect),
        17 => (Area.insect, Area.None),
        20 => (Area.arctic, Area.greatwall),
        22 => (Area.greatwall, Area.None),
        _ => (Area.None, Area.None),
    };

    void ReportUnlockedArea() => Report.Event(UnlockAreaEventConstants.SWRVE_EVENT_UNLOCK_AREA,
        (SwrvePreloadKey.USER_PROPERTY_UNLOCK_AREA_LEVEL, ZooAirshipUpgradeManager.Instance.GetUserLevel()), (SwrvePreloadKey.AREA_ID, LastUnlockedAreaIdx));

    void ReportOpenedWorld(Area area)
    {
        PlayerProfile.Refresh();
        Report.Event(UnlockMapConstants.EVENT_UNLOCK_MAP, (UnlockMapConstants.EVENT_NORMAL_UNLOCK_LABEL, area));
    }

    /// <summary>
    /// Here level counts from 0, so 2 is the third level and 4 the fifth, and the event at the end
    /// sends level + 1.
    /// </summary>
    void ReportLevel(int level)
    {
        ReportProgress(level);
        if (level == 1) Report.Step(ThinkingDataTutorialConstants.STEP_UPGRADE_SHIP_LEVEL_2, ThinkingDataTutorialNewConstants.STEP_UPGRADE_SHIP_LEVEL_2);
        if (level == 2) ReportThirdLevel();
        if (level == 4) ReportFifthLevel();
        CheckAndAnalyticSpaceArea();
        Report.Event(ThinkingDataProgressConstants.PROGRESS_SHIP_LEVEL, (ThinkingDataProgressConstants.SHIP_LEVEL, level + 1));
    }

    void ReportProgress(int level)
    {
        Report.Event(HomeAnalyticConstants.SWRVE_EVENT_LEVEL,
            (SwrvePreloadKey.USER_PROPERTY_UNLOCK_AREA_LEVEL, ZooAirshipUpgradeManager.Instance.GetUserLevel()));
        if (IsOpenUpgradeTimeAnalytic) ReportDaysSinceLast(level);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_MAP_PROGRESS_ANALYTIC, new OstrixAny<int>(level + 1));
        AchievementManager.Instance.CheckAchievement(AchievementType.ZooLevel);
    }

    static void ReportDaysSinceLast(int level)
    {
        // Read before the timer is restarted below, or the time since the last level would be
        // lost. Only whole days count, so 36 hours give 1. Up to level 1 the value is 0, whatever
        // the timer says.
        int days = level > 1 ? EventTimer.Instance.TimeSinceEvent(TimeOfUpgrade) / SecondsIn.Day : 0;
        Report.Event(UserHabitsAnalyticConstants.USUR_UPDATE_TIME, ($"{level}", days));
        EventTimer.Instance.StartEventTimer(TimeOfUpgrade, 0, true);
    }

    static void ReportThirdLevel()
    {
        Report.GuidedStep(ThinkingDataTutorialNewConstants.STEP_UPGRADE_SHIP_LEVEL_3);
        // The guided step above is reported in any case, the advertising events only if this check
        // passes.
        if (!CustomAnalyticUtils.Instance.IsAppFirstLaterIn24Hour()) return;
        Report.Advertisers(AnalyticConstants.UNLOCK_SAVANNAH_3);
        Report.Advertisers(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3);
        Report.Event(SwrveAppsflyerConstants.APPSFLYER, (SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3, 1));
        CustomAnalyticUtils.Instance.RecordAnalytic(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3);
    }

    static void ReportFifthLevel()
    {
        Report.Advertisers(AnalyticConstants.UNLOCK_SAVANNAH_5);
        // The two reports below need the record that ReportThirdLevel leaves; the one above goes
        // out without it.
        if (!CustomAnalyticUtils.Instance.IsRecordAnalytic(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3)) return;
        Report.Advertisers(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_5);
        Report.Event(SwrveAppsflyerConstants.APPSFLYER, (SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_5, 1));
    }

    public void CheckAndAnalyticSpaceArea()
    {
        // At level 5 this reports jungle as unlocked and announces jurassic, which also has an
        // advertising report of its own; at level 3 it reports ocean only. Levels outside the
        // table report nothing.
        var (unlocked, announced) = Milestone(GetAirshipUpgradeLevel());
        if (unlocked != Area.None) Report.Advertisers($"{AnalyticConstants.UNLOCK_AREA}_{unlocked}");
        if (announced == Area.None) return;
        Report.Event(UnlockMapConstants.EVENT_UNLOCK_MAP, (UnlockMapConstants.EVENT_NORMAL_UNLOCK_LABEL, announced));
        if (announced == Area.jurassic) Report.Advertisers(AnalyticConstants.APPFLYER_UNLOCK_JURASSIC_ZONE);
    }

    void ReportQuickLevel(int level)
    {
        ReportProgress(level);
        // Sends the report without leaving the record that ReportFifthLevel looks for.
        if (level == 2 && CustomAnalyticUtils.Instance.IsAppFirstLaterIn24Hour()) Report.Advertisers(AnalyticConstants.UNLOCK_SAVANNAH_3);
        if (level == 4) Report.Advertisers(AnalyticConstants.UNLOCK_SAVANNAH_5);
        CheckAndAnalyticSpaceArea();
    }
}
