namespace Trovano;

/// <summary>
/// The usual rules for interstitials: in which breaks there may be one, and which players never see any. This edition names no break, so there are
/// none.
/// </summary>
public sealed class OnlineInterstitialData
{
    const string Started = "interstitial_start_time";

    internal const string FirstRun = "interstitial_play_start_time", LastShown = "interstitial_interval_time";

    readonly CloudInt dailyCount = new("rewardInterstitial_DailyCount", 0, PersistenceType.Latest);
    readonly CloudString currentDay = new("rewardInterstitial_CurrentDay", "", PersistenceType.Latest);

    /// <summary>1 once the player has paid for something.</summary>
    public readonly CloudInt intersisitalPayment = new("intersisitalPayment", 0, PersistenceType.Highest);

    bool newPlayerRule, isFirstPlay = true;
    int currentGameCount;

    public bool enable, airshipUnlockedEnable, endGameEnable, gameToZooEnable, gameRetry;

    static AdManager Adverts => AdManager.Instance;

    public static OnlineInterstitialData Create()
    {
        var record = Json.Object(OnlineParameter.GetInterstitialData()) ?? [];
        return new()
        {
            enable = record.IsOn("enable"), airshipUnlockedEnable = record.IsOn("airship_unlocked_enable"), endGameEnable = record.IsOn("end_game_enable"),
            gameToZooEnable = record.IsOn("game_to_zoo_enable"), gameRetry = record.IsOn("game_retry_enable"),
        };
    }

    public void InitInterstitial(bool tutorialComplete)
    {
        newPlayerRule = !tutorialComplete;
        EventTimer.Instance.StartEventTimer(Started);
    }

    /// <summary>Starts the time since the first run of this session; later runs don't change it.</summary>
    public void PlayStartEventTimer()
    {
        if (isFirstPlay) EventTimer.Instance.StartEventTimer(FirstRun);
        isFirstPlay = false;
    }

    /// <summary>Remembers that the player has paid for something. While the cat and the dog are for sale no other purchase counts.</summary>
    public void SetIniterstitialPayment()
    {
        if (!EpicAnimalManager.Instance.IsEnable()) intersisitalPayment.Value = 1;
    }

    public void StartInterstitialIntervalTime() => EventTimer.Instance.StartEventTimer(LastShown);
    public void CountRun() => currentGameCount++;

    /// <summary>How many times today the player was offered coins in place of an interstitial.</summary>
    public int DailyCount
    {
        get
        {
            string today = $"{EventTimer.Instance.GetCurrentDays()}";
            if (currentDay.Value != today) (currentDay.Value, dailyCount.Value) = (today, 0);
            return dailyCount.Value;
        }
        set => dailyCount.Value = value;
    }

    public bool IsNumberEnough() => DailyCount < OnlineParameter.GetRewardInterstitialCount();

    /// <summary>
    /// True if the publisher has named this break. It also depends on whether the player was saved by a film in this run, and asking this forgets
    /// that.
    /// </summary>
    public bool IsTriggerInterstital(InterstitialTrigger trigger)
    {
        if (trigger == InterstitialTrigger.AirshipUnlocked) return airshipUnlockedEnable;
        bool china = OstrixLocalization.IsChinaChannel();
        if (trigger == InterstitialTrigger.EndGame) return china && endGameEnable;
        var run = GM.Instance.Ride;
        bool declined = run.reviveAdButtonActive && !run.reviveAdPlayed, saved = run.reviveAdPlayed;
        run.reviveAdButtonActive = run.reviveAdPlayed = false;
        return !china && trigger switch
        {
            InterstitialTrigger.GameToZoo => gameToZooEnable && declined,
            InterstitialTrigger.GameRetry => gameRetry && !saved && !SpecialBossManager.Instance.bossMissionActivated,
            _ => false,
        };
    }

    /// <summary>
    /// A player who has paid, or who owns one of the shop's helpers, never sees an interstitial. While the cat and the dog are for sale no other
    /// helper keeps them away, and in China none ever does.
    /// </summary>
    public bool InterstitialIsAvailablePro(InterstitialTrigger trigger)
    {
        if (!EpicAnimalManager.IsPlayInterstitial()) return false;
        if (OstrixLocalization.IsChinaChannel()) return trigger == InterstitialTrigger.GameToZoo || IsAvailable();
        if (intersisitalPayment.Value == 1) return false;
        var economy = EconomyManager.Instance;
        return EpicAnimalManager.Instance.IsEnable() || !SubscribeManager.Instance.HasActiveSubscribe() && !economy.IsPurchasedCashCow()
            && !economy.IsPurchasedMissionMule() && !economy.IsPurchasedReviveBird() && !economy.IsPurchasedLuckyLamb();
    }

    /// <summary>
    /// A new player sees none at first, and after that there is a pause between two. During the sale of the cat and the dog, and in China, there is
    /// no pause.
    /// </summary>
    public bool InterstitialIsAvailable(InterstitialTrigger trigger)
    {
        if (!InterstitialIsAvailablePro(trigger)) return false;
        if (OstrixLocalization.IsChinaChannel() || EpicAnimalManager.Instance.IsEnable()) return true;
        if (Adverts.advertLogicData.IsEnableType(AdvertLogicType.new_user) && newPlayerRule) return trigger == InterstitialTrigger.GameToZoo || IsAvailable();
        int pause = Adverts.advertLogicData.GetVideoInterInterval();
        return IsOlder(FirstRun, pause) && IsOlder(LastShown, pause);
    }

    /// <summary>False for a new player who has not yet played enough runs and minutes.</summary>
    public bool IsAvailable()
    {
        var logic = Adverts.advertLogicData;
        return !newPlayerRule || currentGameCount >= logic.GetFirstIntValue(AdvertLogicType.new_user, 15)
            && IsOlder(Started, logic.GetSecondIntValue(AdvertLogicType.new_user, 300));
    }

    static bool IsOlder(string timer, int seconds) => EventTimer.Instance.TimeSinceEvent(timer) >= seconds;
}
