namespace Trovano;

/// <summary>Looks after all that is sold to players who are new: who hands it out, and that never two windows open at once.</summary>
public sealed class NewUserManager : Singleton<NewUserManager>
{
    /// <summary>In the order in which they may show themselves.</summary>
    static IStarterPack[] Packs =>
    [
        NewUserZooExpansionGiftManager.Instance, BoostSmallExpansionGiftManager.Instance, BoostMediumGiftManager.Instance, NewUserZooExpansionGiftPanelUI_2.Instance,
    ];

    public GameObject? newUserSaleButton => null;
    public bool IsAvailable() => false;
    public Steps PopupQueue() { yield break; }

    public override void OnCreate() => OstrixEventManager.Instance.Register(OstrixEventKey.NEW_USER_GIFT, this, OnShipHasGrown);

    /// <summary>One of them at most, in its turn among the windows that greet the player.</summary>
    void OnShipHasGrown(EventData? data)
    {
        if (Array.Find(Packs, static pack => pack.WantsToBeSeen()) is not { } pack || !PushedPopups.MaySell()) return;
        UIPopupManager.Instance.EnqueuePopupExecuteQueue(pack.PopupQueue());
        UIPopupManager.Instance.ContinuePopupExecute();
    }

    /// <summary>Whoever paid gets it, also when its time is over by now.</summary>
    internal static bool OnPurchaseCallback(string productId, string source) =>
        Array.Find(Packs, pack => productId.StartsWith(pack.Plan.Product, StringComparison.Ordinal))?.Give(source) == true;
}
