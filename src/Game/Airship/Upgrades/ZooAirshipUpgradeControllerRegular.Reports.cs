using System.Globalization;

namespace Trovano;

// What the publisher hears about the growth of the airship.
public sealed partial class ZooAirshipUpgradeControllerRegular
{
    const string TimeOfUpgrade = "ShipUpgradeTime";
    const int SecondsOfADay = 86_400;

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

    static string Number(int value) => value.ToString(CultureInfo.InvariantCulture);

    void ReportUnlockedArea() => CustomAnalytic.CustomEvent("UnlockArea", new Dictionary<string, string>
    {
        ["User_Level"] = Number(ZooAirshipUpgradeManager.Instance.GetUserLevel()),
        ["Area_ID"] = Number(LastUnlockedAreaIdx),
    });

    void ReportOpenedWorld(Area area)
    {
        PlayerProfile.Refresh();
        CustomAnalytic.CustomEvent("Unlock_Map", "Normal_Unlock", area.ToString());
    }

    void ReportLevel(int level)
    {
        ReportProgress(level);
        if (level == 1) ReportStep("step_15_upgrade_ship_level_2", "new_step_17_upgrade_ship_level_2");
        if (level == 2) ReportThirdLevel();
        if (level == 4) ReportFifthLevel();
        CheckAndAnalyticSpaceArea();
        CustomAnalytic.CustomEvent("progress_ship_level", "ship_level", Number(level + 1));
    }

    void ReportProgress(int level)
    {
        CustomAnalytic.CustomEvent("Level", "User_Level", Number(ZooAirshipUpgradeManager.Instance.GetUserLevel()));
        if (IsOpenUpgradeTimeAnalytic) ReportDaysSinceLast(level);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_MAP_PROGRESS_ANALYTIC, new OstrixAny<int>(level + 1));
        AchievementManager.Instance.CheckAchievement(AchievementType.ZooLevel);
    }

    static void ReportDaysSinceLast(int level)
    {
        int days = level > 1 ? EventTimer.Instance.TimeSinceEvent(TimeOfUpgrade) / SecondsOfADay : 0;
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.CUSTOM_SOCIAL_DETAILED_ANALYTIC,
            new OstrixAny<CustomAnalyticInformation>(new("Habit_Upgrade_Time", Number(level), Number(days))));
        EventTimer.Instance.StartEventTimer(TimeOfUpgrade, 0, true);
    }

    static void ReportStep(string step, string chainStep)
    {
        CustomAnalytic.CustomEvent("tutorial_completion", "step", step);
        if (npsManager.Instance.IsActive) CustomAnalytic.CustomEvent("new_tutorial_completion", "new_step", chainStep);
    }

    static void ReportThirdLevel()
    {
        if (npsManager.Instance.IsActive) CustomAnalytic.CustomEvent("new_tutorial_completion", "new_step", "new_step_18_upgrade_ship_level_3");
        if (!CustomAnalyticUtils.Instance.IsAppFirstLaterIn24Hour()) return;
        ReportToAdvertisers("Unlock_Savannah_3");
        ReportToAdvertisers(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3);
        CustomAnalytic.CustomEvent(SwrveAppsflyerConstants.APPSFLYER, SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3, "1");
        CustomAnalyticUtils.Instance.RecordAnalytic(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3);
    }

    static void ReportFifthLevel()
    {
        ReportToAdvertisers("Unlock_Savannah_5");
        if (!CustomAnalyticUtils.Instance.IsRecordAnalytic(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_3)) return;
        ReportToAdvertisers(SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_5);
        CustomAnalytic.CustomEvent(SwrveAppsflyerConstants.APPSFLYER, SwrveAppsflyerConstants.AF_UNLOCK_SAVANNAH_5, "1");
    }

    static void ReportToAdvertisers(string id) => CustomAnalytic.CustomEventUA(id, CustomAnalyticInformation.defaultEventLable, "1");

    public void CheckAndAnalyticSpaceArea()
    {
        var (unlocked, announced) = Milestone(GetAirshipUpgradeLevel());
        if (unlocked != Area.None) ReportToAdvertisers("Unlock_" + unlocked);
        if (announced == Area.None) return;
        CustomAnalytic.CustomEvent("Unlock_Map", "Normal_Unlock", announced.ToString());
        if (announced == Area.jurassic) ReportToAdvertisers("AF_Unlock_Jurassic_Zone");
    }

    void ReportQuickLevel(int level)
    {
        ReportProgress(level);
        if (level == 2 && CustomAnalyticUtils.Instance.IsAppFirstLaterIn24Hour()) ReportToAdvertisers("Unlock_Savannah_3");
        if (level == 4) ReportToAdvertisers("Unlock_Savannah_5");
        CheckAndAnalyticSpaceArea();
    }
}
