namespace Trovano;

/// <summary>Things that the player has for some days only.</summary>
public sealed class TryManager : Singleton<TryManager>
{
    public int GetTimeLeft(string rewardId) => 0;
    public bool IsRewardTarget(string rewardId) => false;
    public void SetStandaloneRewardTarget(string rewardId, int days, bool isSubscribe) { }
}
