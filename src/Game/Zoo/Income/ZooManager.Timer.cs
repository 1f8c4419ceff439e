/*
 * Decides how long the ship waits between cruises and acts on it in OnUpdate. CruiseLength takes
 * the base time for the number of cruises made and shortens it by upgrades, buffs and the weekly
 * event; TimeLeftOnCruise subtracts the time since the last start. While no cruise is running,
 * OnUpdate either rewrites the timer label or, once the time has run out, calls for visitors.
 */
namespace Trovano;

// When the next cruise may begin.
public sealed partial class ZooManager
{
    const float ShortestPart = 0.2f;

    /// <summary>How many cruises the player has made.</summary>
    public readonly CloudInt cruiseCount = new("cruiseCount", 0, PersistenceType.HighestAndLatest);

    /// <summary>How many seconds the next cruise has to wait: after no cruise, after one, after two ...</summary>
    int[] cruiseDurationArray = [];

    int prevTimeLeftOnCruise, curentTimeLeftOnCruise;

    /// <summary>True while visitors are on board or on their way.</summary>
    public bool puntersActive;

    public int GetCruiseLength() => CruiseLength(since: 0);

    /// <param name="since">How many seconds ago the last cruise began.</param>
    int CruiseLength(int since)
    {
        // The two debug settings return early, so upgrades, buffs and the weekly event change
        // nothing under them.
        if (CheatOptions.Current is { isDebugOpenBusiness: true } cheats) return cheats.VisitTime;
        int length = LengthAfter(cruiseCount.Value);
        if (GlobalDebugOptions.PublicTestCloudEnabled) return Math.Min(length, GlobalDebugOptions.publicTestCloudCruiseWaitTime);
        float babies = UpgradeManager.Global(UpgradeKeys.babyOpenBusinessCDMultiplier);
        // Clamped so that upgrades never lengthen the wait nor cut it below a fifth: 0.5 turns 300
        // seconds into 150, and 0.1 counts as 0.2.
        length = (int)(Math.Clamp(babies, ShortestPart, 1) * length);
        length = BuffManager.Instance.Shortened(BuffType.ZooopenCD, length, since);
        var weekly = WeeklyEventManager.Instance;
        return weekly.GetEffectBuffType() == WeeklyBuffEffectType.OpenBusinessCDMultiplier ? Shortened(length, weekly.GetEffectBuffMultiplier()) : length;
    }

    /// <summary>
    /// The last entry serves for every count from its own index on, and for negative ones. With 60,
    /// 120 and 300, counts 0 and 1 give 60 and 120, and from 2 on 300 goes through the advert
    /// settings. The array needs at least one entry, or this throws.
    /// </summary>
    int LengthAfter(int cruises) => cruises < 0 || cruises >= cruiseDurationArray.Length - 1
        ? AdManager.Instance.advertLogicData.GetMaxOpenBusinessValue(cruiseDurationArray[^1])
        : cruiseDurationArray[cruises];

    /// <summary>
    /// The percentage is what is taken off: 25 turns 300 into 225.
    /// </summary>
    static int Shortened(int length, float percent) => (int)(length + percent / -100 * length);

    public int getNextVisitTime() => GetCruiseLength();

    /// <summary>Seconds until the next cruise may begin; below 1 its visitors are waiting already.</summary>
    public int TimeLeftOnCruise
    {
        get
        {
            int since = EventTimer.Instance.TimeSinceEvent("cruiseStarted"), left = CruiseLength(since) - since;
            // The subscription value is a percentage added to the rest of the wait: -20 turns 50
            // seconds into 40. A wait that is over stays as it is.
            return left < 1 ? left : left * (100 + SubscribeManager.Instance.GetSubscribeAddValueByType(SubscribePlusType.TimeLeftOnCruise)) / 100;
        }
    }

    public override void OnUpdate()
    {
        if (ZooAirshipManager.Instance.GetAirship() is not { } airship) return;
        // Kept before the new value is read, so that the label is rewritten only when the number
        // of seconds changes.
        prevTimeLeftOnCruise = curentTimeLeftOnCruise;
        curentTimeLeftOnCruise = TimeLeftOnCruise;
        if (airship.currentState == ZooAirshipState.CRUISE) return;
        if (curentTimeLeftOnCruise < 0) CallForVisitors();
        else if (curentTimeLeftOnCruise != prevTimeLeftOnCruise) SetTimerText();
    }

    /// <summary>
    /// Runs on every update while the time is below zero, so each step must bear repeating; the
    /// conditions keep the flag and the packing up of visitors from being done needlessly.
    /// </summary>
    void CallForVisitors()
    {
        UIController.Instance.zoo.Live?.LayerPassengerReady(true);
        var player = OstrixDataManager.Instance;
        if (!player.mIsCanVisit && GM.Instance.gameState == GameState.Zoo && !player.IsGuideOpenBusiness()) player.mIsCanVisit = true;
        var airships = ZooAirshipManager.Instance;
        if (!puntersActive || airships.currentPunterCount.Value <= 0) return;
        VisitorPathManager.Instance.PackupPunters(true);
        airships.ForgetVisitors();
    }

    public void SetTimerText()
    {
        if (UIController.Instance.zoo.Live?.cruiseTimeText.Live is { } label)
            label.Value = Texts.Format("CruiseTimerOneline", OstrixGameUtils.GetDHM(TimeLeftOnCruise, 2));
    }
}
