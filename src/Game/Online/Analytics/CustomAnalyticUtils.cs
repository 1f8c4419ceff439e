using System.Globalization;

namespace Trovano;

/// <summary>Rounded numbers for reports, events that are sent only once, and counters.</summary>
public sealed partial class CustomAnalyticUtils : Singleton<CustomAnalyticUtils>
{
    const string _appFirstRunTimeKey = "APP_FIRST_RUN_TIME_KEY";
    const int HOUR_X_24 = 24 * SecondsIn.Hour, HOUR_X_48 = 48 * SecondsIn.Hour;

    // The names of the events that were already sent, one after the other.
    readonly CloudString analyticRecodeData = new("CustomAnalyticUtils_analyticRecodeData", "", PersistenceType.HighestAndLatest);
    readonly CloudBool hasAppRun = new("app_isFirstRun", false, PersistenceType.Highest);
    readonly CloudBool isFirst48HourBuyIap = new("app_isFirst48HourBuyIap", false, PersistenceType.Highest);
    readonly Dictionary<string, CloudInt> _analyticCountDict = [];

    /// <summary>Coins that missions brought in the current run.</summary>
    public int iEachRunMissionGetCoins;

    public override void OnCreate() => ReportReturn();

    public override void OnStart()
    {
        if (hasAppRun.Value || ZooManager.Instance.AnimalCountTotal_AlreadyGet() > 0) return;
        hasAppRun.Value = true;
        EventTimer.Instance.StartEventTimer(_appFirstRunTimeKey, 0, true);
    }

    public void RecordAnalytic(string key)
    {
        if (!IsRecordAnalytic(key)) analyticRecodeData.Value += key;
    }

    public bool IsRecordAnalytic(string key) => analyticRecodeData.Value.Contains(key, StringComparison.Ordinal);

    public bool IsAppFirstLaterIn24Hour() => EventTimer.Instance.TimeSinceEvent(_appFirstRunTimeKey) < HOUR_X_24;
    public bool IsAppFirstLaterIn48Hour() => EventTimer.Instance.TimeSinceEvent(_appFirstRunTimeKey) < HOUR_X_48;

    /// <summary>Called after every purchase: advertisers want to know who buys in the first 48 hours.</summary>
    public void CheckFirstBuyIapIn48Hour()
    {
        if (isFirst48HourBuyIap.Value || !IsAppFirstLaterIn48Hour()) return;
        isFirst48HourBuyIap.Value = true;
        Report.Advertisers(UserBuyLevelIAPConstants.APPFLYER_FIRST_BUY_IAP_IN48HOUR);
    }

    public int GetAnalyticNum(string key) => Counter(key).Value;

    public void UpdateAnalyticNum(string key, int delta)
    {
        Counter(key).Value += delta;
        Cloud.Provider.Storage.SaveToDisk();
    }

    public int GetLevel() => ZooAirshipUpgradeManager.Instance.GetUserLevel();
    public string GetLevlStr() => "Level" + GetLevel().ToString(CultureInfo.InvariantCulture);
    public string getShipLevelKey() => GetLevel() > 1 ? "1" : "0";

#pragma warning disable RS0030 // This one is sent over the event bus.
    /// <summary>A report about the ship's level at which something was bought.</summary>
    /// <param name="label">Not used: the label is always the usual one.</param>
    public CustomAnalyticInformation GetUserLevelIAPAnalyticModel(string eventId, string label) =>
        new(eventId, CustomAnalyticInformation.defaultEventLable, GetLevel().ToString(CultureInfo.InvariantCulture));
#pragma warning restore RS0030

    public string getMissionDifficulty(Mission mission) => mission.isBossMission
        ? MissionAnalyticConstants.MISSION_BOSS
        : MissionAnalyticConstants.MISSION_DIFFICULTY + mission.difficulty.ToString(CultureInfo.InvariantCulture);

    /// <summary>Called after an enclosure has grown. Reports if the player could enlarge the airship too and has not done so.</summary>
    public void upgradeGenusAfterEnableUpgradeShip()
    {
        var controller = ZooAirshipUpgradeManager.Instance.GetActiveUpgradeController();
        if (controller?.GetNextUpgrade() is not { } next) return;
        bool ready = true;
        foreach (var requirement in next.requirements) ready &= controller.CheckUpgradeRequirement(requirement);
        if (ready) Report.Event(FavourAnalyticConstants.HABIT_DONT_UPGRADE);
    }

    CloudInt Counter(string key)
    {
        if (!_analyticCountDict.TryGetValue(key, out var counter))
            _analyticCountDict[key] = counter = new("_analyticCountDict_" + key, 0, PersistenceType.Highest);
        return counter;
    }
}
