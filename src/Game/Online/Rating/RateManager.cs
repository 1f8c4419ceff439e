namespace Trovano;

/// <summary>
/// Asks for a rating after a good moment, once the player has seen enough of the game. Who refuses is left in peace until
/// the next version. A copy without a store to rate it in has no record for this, and never asks.
/// </summary>
public sealed class RateManager : Singleton<RateManager>
{
    public enum AllowRate { refuse, allow, nextTime }

    const int TickSeconds = 30;

    readonly CloudInt openZoo = Counter("openZoo"), rounds = Counter("rounds"), missions = Counter("missions"),
        capture = Counter("capture"), duration = Counter("duration");

    readonly GameWindow window = new("RateWindow");
    OnlineRateConfig onlineRateConfig = new();
    string allowRateSaveKey = "";
    string animalId = "";

    /// <summary>Since the game was started.</summary>
    int currentRound;

    /// <summary>The photo was begun from the pause menu: not a catch, and no moment for a question.</summary>
    public bool InPauseUI;

    public AllowRate allowRate { get; private set; } = AllowRate.allow;

    static CloudInt Counter(string name) => new("RateManager_" + name, 0, PersistenceType.Highest);

    public override void OnCreate()
    {
        onlineRateConfig = OnlineParameter.Record<OnlineRateConfig>(OnlineParameConstants.RATE_DATA);
        allowRateSaveKey = "RateManager_allowKey_" + OstrixPackage.GetVersionName();
        allowRate = (AllowRate)Preferences.GetInt(allowRateSaveKey, (int)AllowRate.allow);
    }

    public override void OnEnable() => Run(CountPlay());

    /// <summary>Game time: a paused game is not played.</summary>
    Steps CountPlay()
    {
        while (true)
        {
            yield return Seconds(TickSeconds);
            duration.Value += TickSeconds;
        }
    }

    public bool IsAvailable() => allowRate != AllowRate.refuse && onlineRateConfig.IsEnable()
        && openZoo.Value >= onlineRateConfig.openZoo && rounds.Value >= onlineRateConfig.rounds && missions.Value >= onlineRateConfig.missions
        && capture.Value >= onlineRateConfig.capture && duration.Value / SecondsIn.Minute >= onlineRateConfig.duration;

    /// <summary>Stores in China have no stars.</summary>
    static bool IsSupportRateUs() => FeatureDifferencesManager.Instance.IsRate();

    /// <summary>The bar after a run belongs to another phone.</summary>
    public bool IsSupportRateUsBar() => false;

    /// <summary>The windows that wait behind this one come after it.</summary>
    public Steps PopupQueue()
    {
        if (IsSupportRateUs() && IsAvailable()) yield return All(window.OpenUntilClosed());
    }

    /// <summary>The picture of a catch lies there, and the player may ride on.</summary>
    public void OnPhotoShown()
    {
        if (InPauseUI) InPauseUI = false;
        else CheckIsRateOnCapture();
    }

    public void CheckIsRateOnCapture()
    {
        if (animalId != "" && onlineRateConfig.animals.Contains(animalId) && IsSupportRateUs() && IsAvailable()) ShowRateWindow();
    }

    /// <summary>At home, after a ride, where no animal is named that would bring the right mood.</summary>
    public void CheckIsRateOnZoo()
    {
        if (currentRound > 0 && onlineRateConfig.animals.Length == 0 && IsSupportRateUs() && IsAvailable()) ShowRateWindow();
    }

    public void ShowRateWindow() => window.Open();

    public void OnRateWindow(AllowRate answer)
    {
        // Who goes to rate the game is not asked again either.
        SetAllowRate(answer == AllowRate.allow ? AllowRate.refuse : answer);
        if (answer == AllowRate.allow) OstrixPackage.OpenReviewPage();
    }

    public void SetAllowRate(AllowRate allow)
    {
        allowRate = allow;
        Preferences.SetInt(allowRateSaveKey, (int)allow);
        Preferences.Save();
    }

    /// <summary>Runs in special worlds do not count.</summary>
    public void AddUpGameTimeCount()
    {
        rounds.Value++;
        currentRound++;
    }

    public void AddOpenTimes() => openZoo.Value++;
    public void AddMissions() => missions.Value++;

    public void AddCaptures(string caught)
    {
        capture.Value++;
        animalId = caught;
    }
}
