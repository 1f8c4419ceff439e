namespace Trovano;

// What the store sells for races.
public sealed partial class PVPManager
{
    /// <summary>False if races have no such product.</summary>
    internal static bool OnPurchaseCallback(string purchaseId)
    {
        string? reward = purchaseId.Contains(IAP_PVP_5TIMES, StringComparison.Ordinal) ? "pvp_ticketx5"
            : purchaseId.Contains(IAP_PVP_INFINITE, StringComparison.Ordinal) ? $"pvp_ticket_dayx{PVPDataController.PVP_PLAY_UNLIMIT_DAY}" : null;
        if (reward is null) return false;
        RewardManager.Instance.GetReward(reward)?.Handle("Shop", true, null);
        return true;
    }
}
