namespace Trovano;

/// <summary>
/// A trial that counts runs: which run has the first interstitial, how many runs lie between two, and how many there are in a day. Below 0 nobody
/// takes part.
/// </summary>
public sealed class OnlineABTestInterstitialProData
{
    /// <summary>One of the two breaks in which an interstitial may come, with its counters.</summary>
    /// <param name="kept">Which of today's counts is kept when the player has played on two devices.</param>
    sealed class Break(string name, PersistenceType kept, int first, int every, int most)
    {
        readonly CloudInt current = new($"InterstitialProData_{name}_currentGameCount", 0, kept);
        readonly CloudInt total = new($"InterstitialProData_{name}_totalGameCount", 0, PersistenceType.HighestAndLatest);
        readonly CloudInt shown = new($"InterstitialProData_{name}_totalShowCount", 0, PersistenceType.HighestAndLatest);

        public bool IsUsed => first >= 0;

        public void BeginDay() => current.Value = shown.Value = 0;

        /// <summary>Counts this break. While no advert is loaded it does not use up one of the day's, so the next break tries again.</summary>
        /// <returns>True if this break has an advert.</returns>
        public bool Count()
        {
            total.Value++;
            if (total.Value < first) return false;
            current.Value++;
            if (every == 0 || current.Value % every != 0 || shown.Value >= most) return false;
            if (OstrixPackage.InterstitialIsReady()) shown.Value++;
            else current.Value--;
            return OstrixPackage.InterstitialIsReady();
        }
    }

    readonly CloudString currentDay = new("InterstitialProData_CurrentDay", "", PersistenceType.HighestAndLatest);
    readonly Break retry, home;

    OnlineABTestInterstitialProData(Break retry, Break home) => (this.retry, this.home) = (retry, home);

    public static OnlineABTestInterstitialProData Create(string data)
    {
        var limits = Json.Object(data);
        return new(
            new("GAMES", PersistenceType.Latest, Limit("GAMESFirstTimes"), Limit("GAMES"), Limit("GAMESDailylimit")),
            new("ToZoo", PersistenceType.HighestAndLatest, Limit("ToZooFirstTimes"), Limit("ToZooRuns"), Limit("ToZooDailylimit")));

        int Limit(string key) => limits?.Whole(key) ?? -1;
    }

    public bool IsAvailable() => !OstrixLocalization.IsChinaChannel() && retry.IsUsed;

    /// <returns>True if this break has an advert.</returns>
    public bool CountBreak(InterstitialTrigger trigger)
    {
        string today = $"{EventTimer.Instance.GetCurrentDays()}";
        if (currentDay.Value != today)
        {
            currentDay.Value = today;
            retry.BeginDay();
            home.BeginDay();
        }
        return trigger switch { InterstitialTrigger.GameRetry => retry.Count(), InterstitialTrigger.GameToZoo => home.Count(), _ => true };
    }
}
