namespace Trovano;

// What the store sells for races.
public sealed partial class PVPManager
{
    /// <summary>Empty if this is no product for races.</summary>
    internal static IReadOnlyList<RewardInfo> TicketsOf(string purchaseId) => RewardManager.Instance.GetRewards(
        purchaseId.Contains(IAP_PVP_5TIMES, StringComparison.Ordinal) ? "pvp_ticketx5"
        : purchaseId.Contains(IAP_PVP_INFINITE, StringComparison.Ordinal) ? $"pvp_ticket_dayx{PVPDataController.PVP_PLAY_UNLIMIT_DAY}" : "");

    internal static bool OnPurchaseCallback(string purchaseId)
    {
        if (TicketsOf(purchaseId) is not [var tickets]) return false;
        tickets.Handle("Shop", true, null);
        return true;
    }
}
