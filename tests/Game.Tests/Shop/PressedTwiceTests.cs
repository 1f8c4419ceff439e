/*
 * Buys through the real buttons of the shop and compares what arrives with what the product
 * promises. For each page the products are noted first; then Open returns to a quiet zoo and shows
 * the page, and Press is called twice in a row. Press tells in words what came or why nothing
 * could be pressed, and these words go to the test's output. It fails when the goods received
 * differ from those promised.
 */
using Game.Tests.China;
using Publisher;

namespace Game.Tests.Shop;

/// <summary>Buys everything in the shop, and presses each price a second time if its page is still open.</summary>
public sealed class PressedTwiceTests(ITestOutputHelper output) : ChinaGame
{
    static readonly ShopUI.PageTarget[] pages =
    [
        ShopUI.PageTarget.Gifts, ShopUI.PageTarget.Sales, ShopUI.PageTarget.UnlockMap, ShopUI.PageTarget.Coins, ShopUI.PageTarget.Animals,
    ];

    /// <summary>
    /// A page that does not exist yields nothing, and prices without a product are left out. The
    /// query runs anew at each use, so it shows the page as it is then.
    /// </summary>
    static IEnumerable<ShopRefresh> PricesOn(ShopUI.PageTarget page) =>
        UIController.Instance.shopUI!.ContentOf(page)?.All<ShopRefresh>().Where(static price => price.purchaseId != "") ?? [];

    [Theory, InlineData(null), InlineData("XIAOMI")]
    public void Each_price_brings_what_was_promised_and_nothing_is_paid_for_in_vain(string? channelOfChina)
    {
        if (channelOfChina is null) EnterTheZoo("late");
        else Enter(channelOfChina);
        Publisher.Rules.PlayMoneyAMonth = 100_000;
        BadgeManager.Instance.Debug_SkipTutorial();
        SpecialOfferManager.Instance.offerPacks.MergeLiveOpsData(new()
        {
            event_type = "normal", start_time = "2025-12-31 00:00", end_time = "2026-02-01 00:00",
            package_list = [.. ((string[])["iap_offer_friend", "iap_offer_feast", "iap_offer_dresser", "iap_offer_daily"])
                .Select(static id => new LiveOpsResponsePackageData { item_series_id = id })],
        });
        foreach (var page in pages)
        {
            Open(page);
            // ToList fixes the products beforehand, because the purchases in the loop change the
            // page they are read from.
            foreach (string product in PricesOn(page).Select(static price => price.purchaseId).ToList())
            {
                Open(page);
                // The parts of the string are worked out from left to right, so the first purchase
                // is over before the second press. Open is not called between them: if the shop
                // closed after the first, the second says so.
                output.WriteLine($"{page,-9} {product,-26} {Press(page, product),-60} {Press(page, product)}");
            }
        }
        NothingWentWrong();
    }

    static void Open(ShopUI.PageTarget page)
    {
        // Waits for 60 quiet frames in a row. A window that opens late, a moving airship or
        // another state of the HUD sets the count back to 0. At most one thing is closed in a
        // frame, since the second call runs only if the first found nothing.
        for (int quiet = 0; quiet < 60; Loop.Frame())
        {
            bool isBusy = CloseOne() || UIControllerManager.Instance.uIBackController.HideLatestUI();
            if (!isBusy && ZooAirshipManager.Instance.GetAirship() is { selectedEnclosure.Alive: true } ship) ship.DeselectAll();
            quiet = !isBusy && HudState() == "UI_zooOpen" && ZooAirshipManager.Instance.IsAtRest ? quiet + 1 : 0;
        }
        UIController.Instance.ShowShopAtPage(page, ignoreSales: true);
        Frames(20);
    }

    /// <summary>What the purchase brought, or why nothing could be pressed.</summary>
    static string Press(ShopUI.PageTarget page, string product)
    {
        // Windows from the purchase before are cleared away for 120 frames, so that they do not
        // cover the button.
        for (int i = 0; i < 120; i++)
        {
            CloseOne();
            Loop.Frame();
        }
        if (UIController.Instance.shopUI is not { Object.Shown: true }) return "the shop has closed";
        if (PricesOn(page).FirstOrDefault(price => price.purchaseId == product) is not { Object.Shown: true, buyButton: { } buy } price) return "no price";
        string told = price.currentPriceText!.Value;
        // A button that can't be used returns its own text in quotes, which sets it apart from a
        // purchase in the output.
        if (!buy.Usable) return $"\"{told}\"";
        var goods = PurchaseRoutes.GoodsOf(product);
        // Both must be taken before the click, as the delivery changes the counts.
        var (before, promised) = (CountedGoods.Now, CountedGoods.With(goods));
        buy.Click.Invoke();
        PlayUntil(static () => Publisher.Windows.Top is PurchaseWindow, atMost: 2);
        ((PurchaseWindow)Publisher.Windows.Top!).Pay();
        PlayUntil(static () => Publisher.Store.Orders.All(static order => order.Delivered is not null), atMost: 60);
        int[] received = [.. CountedGoods.Now.Zip(before, static (now, then) => now - then)];
        // The product stands on both sides only to name it when the check fails. Products without
        // countable goods are not compared here.
        if (goods.Count > 0) Assert.Equal((product, CountedGoods.Told(promised)), (product, CountedGoods.Told(received)));
        return $"{told}: {CountedGoods.Told(received)}";
    }
}
