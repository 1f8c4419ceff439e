namespace Trovano;

/// <summary>Things that the player has on trial for some days. During that time they count as owned.</summary>
public sealed partial class TryManager : Singleton<TryManager>
{
    readonly CloudString _standaloneData = new("TryManager_standaloneData", PersistenceType.HighestAndLatest);
    readonly List<TryStandaloneData> trials = [];
    string known = "";

    /// <summary>Reads the trials again if the saved text was replaced, which happens when another device's save is merged in.</summary>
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

    /// <summary>How many seconds the trial still lasts; 0 if the player has no such trial.</summary>
    public int GetTimeLeft(string rewardId)
    {
        foreach (var trial in standaloneData)
            if (trial.rewardId == rewardId) return Math.Max(0, trial.SecondsLeft);
        return 0;
    }

    public bool IsRewardTarget(string rewardId) => GetTimeLeft(rewardId) > 0;

    /// <summary>Checks first whether there are any trials, because marks and buttons ask for this all the time.</summary>
    public bool IsRewardTarget(Area area) => standaloneData.Count > 0 && IsRewardTarget(area.ToString());

    /// <summary>Begins a trial, or makes a running one longer.</summary>
    public void SetStandaloneRewardTarget(string rewardId, int day, bool isSubscribe)
    {
        int left = GetTimeLeft(rewardId);
        standaloneData.RemoveAll(trial => trial.rewardId == rewardId);
        standaloneData.Add(TryStandaloneData.FromNow(rewardId, left + day * SecondsIn.Day, isSubscribe));
        // Trials that have ended are saved as well, because the clock may be wrong today.
        _standaloneData.Value = known = string.Join(';', standaloneData);
        // At the next start any trial of such an animal begins its membership, so that is done now too.
        if (isSubscribe || SubscribeManager.Instance.epicAnimalController.IsSubscribeAnimal(rewardId))
            SubscribeManager.Instance.UnlockSubscribeById(rewardId, tryOnly: true);
        Cloud.Provider.Storage.Save();
    }
}
