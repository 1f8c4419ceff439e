/*
 * Lays out the diamond shop: a counter, and a card for each entry of packs with the amount from
 * the product's goods and a button that sells it. The counter is built without a page name, so it
 * doesn't lead to the shop again.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window that opens when the player has too few diamonds. It sells some.</summary>
public sealed class BuyDiamondUI : EvolutionPageUI
{
    static readonly (string Product, float Size)[] packs = [("iap_few_diamond", 84), ("iap_pile_diamond", 108), ("iap_mountain_diamond", 132)];

    [Template("Ostrix/Prefabs/UI/BuyDiamondUI")]
    static GameObject Build() => Panel<BuyDiamondUI>("petDiamonds", Hue.Violet, 660, 600, static _ =>
    [
        DiamondCounterUI.Build().At(Top, 0, -66),
        Kit.Text("Text", "", Theme.Small.At(23), wraps: true).Term("petDiamondsText").Wide(Top, -122, 62, 40, 40),
        Kit.Row("Packs", 14).Fill(30, 196, 30, 36).With([.. packs.Select(static pack => Card(pack.Product, pack.Size))]),
    ]);

    /// <summary>
    /// Half the size is added to the offset, so that icons of different sizes share a centre line:
    /// 84 gives -48 and 132 gives -24, both centred 90 below the top.
    /// </summary>
    static GameObject Card(string product, float size) => Kit.Panel(product, Look.Card).With(
        Kit.Icon("Icon", "diamond", size).At(Top, 0, -70 + size / 2 - 20),
        Kit.Text("Amount", $"{PurchaseRoutes.GoodsOf(product)[0].RewardCount:N0}", Theme.Head.At(40)).Wide(Top, -170, 50, 8, 8),
        PriceButton.Build().Sells(product).Wide(Bottom, 16, 80, 12, 12));
}
