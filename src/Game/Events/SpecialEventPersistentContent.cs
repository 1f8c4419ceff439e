namespace Trovano;

/// <summary>
/// Remembers which animals of events the player has ever had. From then on they also run in the herds, long after their event.
/// </summary>
public sealed class SpecialEventPersistentContent
{
    readonly Dictionary<string, CloudBool> rewardUnlockStates = [];

    public bool IsRewardUnlocked(string key) => GetRewardUnlockState(key)?.Value == true;

    public void UnlockReward(string key, bool isNowSave)
    {
        if (GetRewardUnlockState(key) is not { Value: false } state) return;
        state.Value = true;
        if (isNowSave) Cloud.Provider.Storage.Save();
    }

    public CloudBool? GetRewardUnlockState(string key)
    {
        if (key == "") return null;
        if (!rewardUnlockStates.TryGetValue(key, out var state)) rewardUnlockStates[key] = state = new(key, false, PersistenceType.Latest);
        return state;
    }
}
