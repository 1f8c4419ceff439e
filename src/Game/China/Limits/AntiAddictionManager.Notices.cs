namespace Trovano;

// Notices of the register wait until the player is in his zoo, unless they are about a purchase.
public sealed partial class AntiAddictionManager
{
    const int OwnsAZoo = 2;

    readonly List<AntiAddictionData> _dataList = [];
    AntiAddictionUI? _antiAddictionUI;

    /// <summary>True while the player reads a notice. Countdowns and the next ride wait meanwhile. A notice that ends the game can't be closed.</summary>
    public bool IsTelling => _antiAddictionUI.Alive;

    static bool IsOnARide => GM.Existing?.gameState != GameState.Zoo && ZooManager.Instance.AnimalCountTotal_AlreadyGet() >= OwnsAZoo;

    /// <summary>Shows waiting notices when the player has come home.</summary>
    public override void OnUpdate()
    {
        if (_dataList.Count > 0 && GM.Existing is { gameState: GameState.Zoo, IsBetweenPlaces: false }) PopupAntiAddictionUI(false);
    }

    void Tell(AntiAddictionData notice)
    {
        if (!IsChineseMainland()) return;
        _dataList.Insert(notice.IsBanPay && IsOnARide ? 0 : _dataList.Count, notice);
        PopupAntiAddictionUI(false);
    }

    public void PopupAntiAddictionUI(bool isForce)
    {
        if (_dataList.Count == 0 || _antiAddictionUI.Alive || !isForce && IsOnARide && !_dataList[0].IsBanPay) return;
        _antiAddictionUI = GamePrefabsLoader.LoadUiPrefabs("AntiAddiction/AntiAddictionUI", UIController.Instance.uiAnim?.Object)?.Get<AntiAddictionUI>();
        _antiAddictionUI?.RefreshView(_dataList[0]);
        _dataList.RemoveAt(0);
    }

    public void PopupNextAntiAddictionUI()
    {
        _antiAddictionUI.Live?.Object.Destroy();
        _antiAddictionUI = null;
        PopupAntiAddictionUI(false);
    }

    /// <summary>Leaves the game. It is saved at its end, whatever the register answers.</summary>
    public void QuitGame() => OstrixPackage.Exit(leaves =>
    {
        if (leaves) Offline(static _ => Loop.Quit());
    });

    public void VerifyPaymentAmount(double price, string currency, Action<bool, string>? callback)
    {
        if (callback is null) return;
        if (!IsChineseMainland()) callback(true, "");
        else OstrixPackage.VerifyPurchase(price, currency, (allowed, message) =>
        {
            if (!allowed) Tell(new(message, message) { IsBanPay = true });
            callback(allowed, message);
        });
    }

    public void ReportProductReceipt(string productId, OstrixPackage.ProductType productType, double priceYuan, string currency, string orderId)
    {
        if (IsChineseMainland()) OstrixPackage.ReportProductReceipt(productId, productType, priceYuan, currency, orderId);
    }
}
