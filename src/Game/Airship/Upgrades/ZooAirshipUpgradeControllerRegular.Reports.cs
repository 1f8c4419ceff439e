namespace Trovano;

// What the publisher hears about the growth of the airship.
public sealed partial class ZooAirshipUpgradeControllerRegular
{
    const string TimeOfUpgrade = "ShipUpgradeTime";

    /// <summary>The world that opened with a level of the airship, and the one of the other airship that it announces.</summary>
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

    void ReportUnlockedArea() => Report.Event("UnlockArea", ("User_Level", ZooAirshipUpgradeManager.Instance.GetUserLevel()), ("Area_ID", LastUnlockedAreaIdx));

    void ReportOpenedWorld(Area area)
    {
        PlayerProfile.Refresh();
        Report.Event("Unlock_Map", ("Normal_Unlock", area));
    }

    void ReportLevel(int level)
    {
        ReportProgress(level);
        if (level == 1) Report.Step("step_15_upgrade_ship_level_2", "new_step_17_upgrade_ship_level_2");
        if (level == 2) ReportThirdLevel();
        if (level == 4) ReportFifthLevel();
        CheckAndAnalyticSpaceArea();
        Report.Event("progress_ship_level", ("ship_level", level + 1));
    }

    void ReportProgress(int level)
    {
        Report.Event("Level", ("User_Level", ZooAirshipUpgradeManager.Instance.GetUserLevel()));
        if (IsOpenUpgradeTimeAnalytic) ReportDaysSinceLast(level);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_MAP_PROGRESS_ANALYTIC, new OstrixAny<int>(level + 1));
        AchievementManager.Instance.CheckAchievement(AchievementType.ZooLevel);
    }

    static void ReportDaysSinceLast(int level)
    {
        int days = level > 1 ? EventTimer.Instance.TimeSinceEvent(TimeOfUpgrade) / SecondsIn.Day : 0;
        Report.Event("Habit_Upgrade_Time", ($"{level}", days));
        EventTimer.Instance.StartEventTimer(TimeOfUpgrade, 0, true);
    }

    static void ReportThirdLevel()
    {
        Report.GuidedStep("new_step_18_upgrade_ship_level_3");
        if (!CustomAnalyticUtils.Instance.IsAppFirstLaterIn24Hour()) return;
        Report.Advertisers("Unlock_Savannah_3");
        Report.Advertisers(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3);
        Report.Event(SwrveAppsflyerConstants.APPSFLYER, (SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3, 1));
        CustomAnalyticUtils.Instance.RecordAnalytic(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3);
    }

    static void ReportFifthLevel()
    {
        Report.Advertisers("Unlock_Savannah_5");
        if (!CustomAnalyticUtils.Instance.IsRecordAnalytic(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3)) return;
        Report.Advertisers(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_5);
        Report.Event(SwrveAppsflyerConstants.APPSFLYER, (SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_5, 1));
    }

    public void CheckAndAnalyticSpaceArea()
    {
        var (unlocked, announced) = Milestone(GetAirshipUpgradeLevel());
        if (unlocked != Area.None) Report.Advertisers("Unlock_" + unlocked);
        if (announced == Area.None) return;
        Report.Event("Unlock_Map", ("Normal_Unlock", announced));
        if (announced == Area.jurassic) Report.Advertisers("AF_Unlock_Jurassic_Zone");
    }

    void ReportQuickLevel(int level)
    {
        ReportProgress(level);
        if (level == 2 && CustomAnalyticUtils.Instance.IsAppFirstLaterIn24Hour()) Report.Advertisers("Unlock_Savannah_3");
        if (level == 4) Report.Advertisers("Unlock_Savannah_5");
        CheckAndAnalyticSpaceArea();
    }
}
