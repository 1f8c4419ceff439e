namespace Trovano;

/// <summary>
/// Films between runs that nobody asked for: at which breaks there may be one, and for whom never. This edition names no break, so
/// there are none.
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

    /// <summary>Counts from the first run since the start.</summary>
    public void PlayStartEventTimer()
    {
        if (isFirstPlay) EventTimer.Instance.StartEventTimer(FirstRun);
        isFirstPlay = false;
    }

    /// <summary>While the cat and the dog are for sale no other purchase counts.</summary>
    public void SetIniterstitialPayment()
    {
        if (!EpicAnimalManager.Instance.IsEnable()) intersisitalPayment.Value = 1;
    }

    public void StartInterstitialIntervalTime() => EventTimer.Instance.StartEventTimer(LastShown);
    public void CountRun() => currentGameCount++;

    /// <summary>Offers of coins in place of such a film, taken today.</summary>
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

    /// <summary>The publisher has named this break. The way the run was saved decides too, and is forgotten with the question.</summary>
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
    /// Whoever has paid, or owns one of the shop's helpers, is left in peace for ever. While the cat and the dog are for sale no other helper
    /// keeps films away, and in China none ever does.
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

    /// <summary>New players get to know the game first; after that there is a pause between two. The sale of the cat and the dog knows no pause, nor does China.</summary>
    public bool InterstitialIsAvailable(InterstitialTrigger trigger)
    {
        if (!InterstitialIsAvailablePro(trigger)) return false;
        if (OstrixLocalization.IsChinaChannel() || EpicAnimalManager.Instance.IsEnable()) return true;
        if (Adverts.advertLogicData.IsEnableType(AdvertLogicType.new_user) && newPlayerRule) return trigger == InterstitialTrigger.GameToZoo || IsAvailable();
        int pause = Adverts.advertLogicData.GetVideoInterInterval();
        return IsOlder(FirstRun, pause) && IsOlder(LastShown, pause);
    }

    /// <summary>A new player has played for some runs and some minutes.</summary>
    public bool IsAvailable()
    {
        var logic = Adverts.advertLogicData;
        return !newPlayerRule || currentGameCount >= logic.GetFirstIntValue(AdvertLogicType.new_user, 15) && IsOlder(Started, logic.GetSecondIntValue(AdvertLogicType.new_user, 300));
    }

    static bool IsOlder(string timer, int seconds) => EventTimer.Instance.TimeSinceEvent(timer) >= seconds;
}
