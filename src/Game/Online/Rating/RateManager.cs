namespace Trovano;

/// <summary>
/// Asks for a rating after a good moment, once the player has seen enough of the game. If he refuses he is not asked again until the next version.
/// Without a store to rate the game in there is no record for this, and the game never asks.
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

    /// <summary>How many runs there were since the game was started.</summary>
    int currentRound;

    /// <summary>True if the photo was opened from the pause menu, and not after a catch. The game then does not ask.</summary>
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

    /// <summary>Counts game time, which stands still while the game is paused.</summary>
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

    /// <summary>False in China, where stores have no ratings.</summary>
    static bool IsSupportRateUs() => FeatureDifferencesManager.Instance.IsRate();

    /// <summary>Always false: the bar after a run exists only on other devices.</summary>
    public bool IsSupportRateUsBar() => false;

    /// <summary>Asks for a rating, and lets the other windows wait until the player has answered.</summary>
    public Steps PopupQueue()
    {
        if (IsSupportRateUs() && IsAvailable()) yield return All(window.OpenUntilClosed());
    }

    /// <summary>Called when the photo of a caught animal is shown.</summary>
    public void OnPhotoShown()
    {
        if (InPauseUI) InPauseUI = false;
        else CheckIsRateOnCapture();
    }

    public void CheckIsRateOnCapture()
    {
        if (animalId != "" && onlineRateConfig.animals.Contains(animalId) && IsSupportRateUs() && IsAvailable()) ShowRateWindow();
    }

    /// <summary>Called in the zoo. Asks after a ride if the publisher has named no animals.</summary>
    public void CheckIsRateOnZoo()
    {
        if (currentRound > 0 && onlineRateConfig.animals.Length == 0 && IsSupportRateUs() && IsAvailable()) ShowRateWindow();
    }

    public void ShowRateWindow() => window.Open();

    public void OnRateWindow(AllowRate answer)
    {
        // A player who goes to rate the game is not asked again either.
        SetAllowRate(answer == AllowRate.allow ? AllowRate.refuse : answer);
        if (answer == AllowRate.allow) OstrixPackage.OpenReviewPage();
    }

    public void SetAllowRate(AllowRate allow)
    {
        allowRate = allow;
        Preferences.SetInt(allowRateSaveKey, (int)allow);
        Preferences.Save();
    }

    /// <summary>Counts a run. This is not called for runs in special worlds.</summary>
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
