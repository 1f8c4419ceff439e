namespace Trovano;

/// <summary>
/// Asks the game's server for the current offers. The usual offers open the sale, so all others are applied only after those were answered.
/// </summary>
public sealed partial class LiveOpsManager : Singleton<LiveOpsManager>
{
    public const string ACTION_GET_ACTIVE_EVENT = "getActiveEvent", ACTION_GET_SIGNIFICANT_EVENT = "getSignificantEvent",
        ACTION_GET_PERMANENT_EVENT = "getPermanentEvent", ACTION_GET_VIP_EVENT = "getVipEvent";

    readonly List<Action> early = [];
    bool isNormalKnown;

    public LiveOpsSignificantController significantCtrl { get; } = new();
    public LiveOpsNormalController normalCtrl { get; } = new();
    public LiveOpsPermanentController permanentCtrl { get; } = new();
    public LiveOpsVipController vipCtrl { get; } = new();

    public void RequestEventData()
    {
        RequestNormalEventData(null);
        RequestSignificantEventData();
        RequestPermanentEventData();
        RequestVipEventData();
    }

    /// <param name="callback">Called with the sale, if there is one.</param>
    public void RequestNormalEventData(Action<LiveOpsResponseShopData>? callback) => Request(ACTION_GET_ACTIVE_EVENT, sale =>
    {
        normalCtrl.UpdateLiveOpsData(sale);
        if (sale is not null) callback?.Invoke(sale);
        isNormalKnown = true;
        foreach (var answer in early) answer();
        early.Clear();
    });

    public void RequestSignificantEventData() => Request(ACTION_GET_SIGNIFICANT_EVENT, sale => AfterTheNormal(() => significantCtrl.UpdateLiveOpsData(sale)));

    public void RequestPermanentEventData() => Request(ACTION_GET_PERMANENT_EVENT, sale =>
    {
        if (sale is not null) AfterTheNormal(() => permanentCtrl.UpdateLiveOpsData(sale));
    });

    /// <summary>Called again whenever the player has paid for something, because some offers are only for buyers.</summary>
    public void RequestVipEventData()
    {
        float total = MathF.Round(VipManager.Instance.vipUserData.GetTotalCost() * 100) / 100;
        Request(ACTION_GET_VIP_EVENT, sale =>
        {
            if (sale is not null) AfterTheNormal(() => vipCtrl.UpdateLiveOpsData(sale));
        }, "totalMoney", total);
    }

    void AfterTheNormal(Action answer)
    {
        if (isNormalKnown) answer();
        else early.Add(answer);
    }

    /// <param name="then">Called with null if there is no such event, or if the server can't be reached.</param>
    static void Request(string action, Action<LiveOpsResponseShopData?> then, params object[] more) =>
        NetworkConnection.StartRequest<LiveOpsResponseShopData>(RequestDataBase.CreateKV(action, ["channel", OstrixLocalization.channelCode, .. more])!,
            then, (_, _) => then(null));

    /// <summary>The id of the product that the store sells in place of this one at the moment; usually the same id.</summary>
    public string GetReplacePurchaseId(string purchaseId) => permanentCtrl.GetReplacePurchaseId(purchaseId);

    /// <summary>Registers a price button, so that it is updated when its product gets another price.</summary>
    public void AddShopRefresh(string purchaseId, ShopRefresh shopRefresh) => permanentCtrl.AddShopRefresh(purchaseId, shopRefresh);

    public void RemoveShopRefresh(string purchaseId) => permanentCtrl.RemoveShopRefresh(purchaseId);

    /// <summary>The id of the event that offers this product, else an empty text.</summary>
    public string GetEventId(string productId)
    {
        foreach (var kind in (LiveOpsControllerBase[])[significantCtrl, normalCtrl, permanentCtrl, vipCtrl])
            if (kind.GetEventId(productId) is { Length: > 0 } id) return id;
        return "";
    }
}
