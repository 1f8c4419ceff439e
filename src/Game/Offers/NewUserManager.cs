namespace Trovano;

/// <summary>Manages all that is sold to new players: who hands it out, and that never two windows open at once.</summary>
public sealed partial class NewUserManager : Singleton<NewUserManager>
{
    /// <summary>In the order in which their windows may open by themselves.</summary>
    static IStarterPack[] Packs =>
    [
        NewUserZooExpansionGiftManager.Instance, BoostSmallExpansionGiftManager.Instance,
        BoostMediumGiftManager.Instance, NewUserZooExpansionGiftPanelUI_2.Instance,
    ];

    public override void OnCreate() => OstrixEventManager.Instance.Register(OstrixEventKey.NEW_USER_GIFT, this, OnShipHasGrown);

    /// <summary>Puts the window of a pack into the queue of those that greet the player.</summary>
    void OnShipHasGrown(EventData? data)
    {
        if (Unseen() is not { } pack || !PushedPopups.TakeTurnToSell()) return;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(pack);
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    /// <summary>The window of a pack that the player has not seen yet; null if there is none. The gift for the last upgrade of the ship goes first.</summary>
    public static Steps? Unseen() =>
        NewUserGiftManager.Instance.IsCanPush() ? NewUserGiftManager.Instance.PopupQueue() : Array.Find(Packs, static pack => pack.IsCanPush())?.PopupQueue();

    internal static IReadOnlyList<RewardInfo> GoodsOf(string productId) => IsWelcomePack(productId) ? Instance.WelcomeGoods : PackGoods.Of(productId);

    /// <summary>Gives what the player has paid for, also if its time is over by now. Only the product's id counts.</summary>
    internal static bool OnPurchaseCallback(string productId, string source)
    {
        if (productId.StartsWith("iap_sale_newuser_gift", StringComparison.Ordinal)) return NewUserGiftManager.Instance.Give(productId);
        if (Array.Find(Packs, pack => productId.StartsWith(pack.Plan.Product, StringComparison.Ordinal)) is not { } pack)
            return Instance.GiveWelcomePack(source);
        pack.Give(source);
        return true;
    }
}
