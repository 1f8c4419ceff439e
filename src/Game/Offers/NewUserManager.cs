namespace Trovano;

/// <summary>Looks after all that is sold to players who are new: who hands it out, and that never two windows open at once.</summary>
public sealed partial class NewUserManager : Singleton<NewUserManager>
{
    /// <summary>In the order in which they may show themselves.</summary>
    static IStarterPack[] Packs =>
    [
        NewUserZooExpansionGiftManager.Instance, BoostSmallExpansionGiftManager.Instance, BoostMediumGiftManager.Instance, NewUserZooExpansionGiftPanelUI_2.Instance,
    ];

    public override void OnCreate() => OstrixEventManager.Instance.Register(OstrixEventKey.NEW_USER_GIFT, this, OnShipHasGrown);

    /// <summary>In its turn among the windows that greet the player.</summary>
    void OnShipHasGrown(EventData? data)
    {
        if (Unseen() is not { } pack || !PushedPopups.TakeTurnToSell()) return;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(pack);
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    /// <summary>One that wants to show itself, the gift of the last upgrade before all others.</summary>
    public static Steps? Unseen() => NewUserGiftManager.Instance.IsCanPush() ? NewUserGiftManager.Instance.PopupQueue() : Array.Find(Packs, static pack => pack.IsCanPush())?.PopupQueue();

    internal static IReadOnlyList<RewardInfo> GoodsOf(string productId) => IsWelcomePack(productId) ? Instance.WelcomeGoods : PackGoods.Of(productId);

    /// <summary>Whoever paid gets it, also when its time is over by now. The id alone decides.</summary>
    internal static bool OnPurchaseCallback(string productId, string source)
    {
        if (productId.StartsWith("iap_sale_newuser_gift", StringComparison.Ordinal)) return NewUserGiftManager.Instance.Give(productId);
        if (Array.Find(Packs, pack => productId.StartsWith(pack.Plan.Product, StringComparison.Ordinal)) is not { } pack) return Instance.GiveWelcomePack(source);
        pack.Give(source);
        return true;
    }
}
