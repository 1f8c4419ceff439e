namespace Trovano;

/// <summary>Things that the player has for some days only. While they last they count as owned.</summary>
public sealed class TryManager : Singleton<TryManager>
{
    readonly CloudString _standaloneData = new("TryManager_standaloneData", PersistenceType.HighestAndLatest);
    readonly List<TryStandaloneData> trials = [];
    string known = "";

    /// <summary>Read anew when another device's game has arrived.</summary>
    List<TryStandaloneData> standaloneData
    {
        get
        {
            if (ReferenceEquals(known, _standaloneData.Value)) return trials;
            known = _standaloneData.Value;
            trials.Clear();
            trials.AddRange(known.Split(';').Select(TryStandaloneData.Parse).OfType<TryStandaloneData>());
            return trials;
        }
    }

    /// <summary>In seconds; 0 when it is not lent.</summary>
    public int GetTimeLeft(string rewardId)
    {
        foreach (var trial in standaloneData)
            if (trial.rewardId == rewardId) return Math.Max(0, trial.SecondsLeft);
        return 0;
    }

    public bool IsRewardTarget(string rewardId) => GetTimeLeft(rewardId) > 0;

    /// <summary>Marks and buttons ask this all the time, and hardly ever is a world lent.</summary>
    public bool IsRewardTarget(Area area) => standaloneData.Count > 0 && IsRewardTarget(area.ToString());

    /// <summary>A running trial grows longer; one that has ended begins again.</summary>
    public void SetStandaloneRewardTarget(string rewardId, int day, bool isSubscribe)
    {
        int left = GetTimeLeft(rewardId);
        standaloneData.RemoveAll(trial => trial.rewardId == rewardId);
        standaloneData.Add(TryStandaloneData.FromNow(rewardId, left + day * SecondsIn.Day, isSubscribe));
        // What has ended is remembered as well: the clock may be ahead today.
        _standaloneData.Value = known = string.Join(';', standaloneData);
        // The next start would take any of them for a subscription's: what it brings tomorrow, it brings today.
        if (isSubscribe || SubscribeManager.Instance.epicAnimalController.IsSubscribeAnimal(rewardId)) SubscribeManager.Instance.UnlockSubscribeById(rewardId, tryOnly: true);
        Cloud.Provider.Storage.Save();
    }
}
