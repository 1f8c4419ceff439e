namespace Trovano;

/// <summary>A trial that counts runs: from which one on, every how many, and how many a day. Below 0 nobody takes part.</summary>
public sealed class OnlineABTestInterstitialProData
{
    /// <summary>One of the two breaks with its counters.</summary>
    /// <param name="kept">Which count of today's holds when the player has played on two computers.</param>
    sealed class Break(string name, PersistenceType kept, int first, int every, int most)
    {
        readonly CloudInt current = new($"InterstitialProData_{name}_currentGameCount", 0, kept);
        readonly CloudInt total = new($"InterstitialProData_{name}_totalGameCount", 0, PersistenceType.HighestAndLatest);
        readonly CloudInt shown = new($"InterstitialProData_{name}_totalShowCount", 0, PersistenceType.HighestAndLatest);

        public bool IsUsed => first >= 0;

        public void BeginDay() => current.Value = shown.Value = 0;

        /// <summary>While no advert is loaded, the next break tries again.</summary>
        /// <returns>Whether this break is one with an advert.</returns>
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

    /// <returns>Whether this break is one with an advert.</returns>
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
