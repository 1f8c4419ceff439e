namespace Trovano;

/// <summary>A button to be saved after a fall: for money, or with a stored revive.</summary>
public sealed class ChinaChannelPanelRevive : Component
{
    GameObject buy = null!, use = null!;

    public static GameObject Build()
    {
        var root = Kit.Box("PaidRevive").Sized(0, 132);
        var panel = root.Add<ChinaChannelPanelRevive>();
        panel.buy = ReviveScreen.Priced("Buy", "", out var price).Fill();
        var store = panel.buy.Add<ShopRefresh>(r => (r.purchaseId, r.currentPriceText) = ("iap_revive", price));
        panel.use = Kit.Button("Use", Hue.Green, "", "heart", " ", Theme.Big).Spends().AfterRide().Fill();
        panel.use.Label.Term = "reviveRide";
        return root.With(
            panel.buy.OnClick(store, static s => s.Purchase()),
            panel.use.OnClick(static () => AdToIAP_Revive.Instance.OnUseChanceToRevie())).Hidden()
            .PartsFor<UIController>(hud => hud.paidRevive = panel);
    }

    /// <param name="stored">The number of stored revives. If there are none, the price is shown.</param>
    public void ShowIapPanel(int stored)
    {
        (buy.On, use.On) = (stored < 1, stored > 0);
        use.Sub.Value = OstrixLocalization.Format("REVIVE_TITLE_ACCESS", stored);
        if (stored > 0) Report.Event(ChinaAdToIapConstants.IAP_REVIVE_SHOW);
    }
}
