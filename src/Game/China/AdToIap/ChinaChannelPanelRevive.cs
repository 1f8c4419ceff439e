using static Engine.Anchor;

namespace Trovano;

/// <summary>Among the ways back into the saddle: one with a price of the store, or one that is stored already.</summary>
public sealed class ChinaChannelPanelRevive : Component
{
    GameObject buy = null!, use = null!;

    public static GameObject Build()
    {
        var root = Kit.Box("PaidRevive").Sized(0, 132);
        var panel = root.Add<ChinaChannelPanelRevive>();
        panel.buy = Kit.Button("Buy", Hue.Gold).Spends().Fill();
        panel.buy.Find("Face")!.With(
            Kit.Text("Words", "", Theme.Big.On(Hue.Gold)).Term("reviveRide").Fill(24, 0, 246, 0),
            Kit.Panel("Price", Look.Plain, radius: 36).Tinted(Hue.Gold.Ink).At(Right, -22, 0, 196, 72).With(
                Kit.Text("Text", "", Theme.Number.At(42) with { LineWidth = 0 }).BestFit().Fill(16, 0, 16, 0).Is(out Text price)));
        var store = panel.buy.Add<ShopRefresh>(r => (r.purchaseId, r.currentPriceText) = ("iap_revive", price));
        panel.use = Kit.Button("Use", Hue.Green, "", "heart", " ", Theme.Big).Fill();
        panel.use.Label.Term = "reviveRide";
        return root.With(panel.buy.OnClick(store, static s => s.Purchase()), panel.use.OnClick(static () => AdToIAP_Revive.Instance.OnUseChanceToRevie())).Hidden()
            .PartsFor<UIController>(hud => hud.paidRevive = panel);
    }

    /// <param name="stored">Without any there is one for sale.</param>
    public void ShowIapPanel(int stored)
    {
        (buy.On, use.On) = (stored < 1, stored > 0);
        use.Sub.Value = OstrixLocalization.Format("REVIVE_TITLE_ACCESS", stored);
        Report.Event(stored > 0 ? ChinaAdToIapConstants.IAP_REVIVE_SHOW : "iap_revive" + ChinaAdToIapConstants.IAP_SHOW);
    }
}
