/*
 * Checks how shop rows become prices and how fair those prices are. Small hand-written rows go
 * straight through the Create methods, which return null for a row they refuse. The tests over the
 * shipped tables open the zoo first, because they ask the managers for products, goods and
 * rewards. They then convert dollar prices with PriceTable.Shipped into USD and CNY and compare
 * products with each other, so a changed table row can fail them without any change in code.
 */
using System.Globalization;

namespace Game.Tests.Shop;

public class PriceTests : FreshGame
{
    /// <summary>
    /// The discount is the share that is still paid: 3 at 0.75 gives 3 / 0.75 = 4 and "25%". The
    /// full price also takes a customary ending, so 0.99 / 0.5 = 1.98 is shown as $1.99.
    /// </summary>
    [Theory]
    [InlineData("$0.99", 0.99f, "USD", 0.5f, "$1.99", "50%"), InlineData("₩4,000", 4000f, "KRW", 0.5f, "₩8,000", "50%")]
    [InlineData("4,99 €", 4.99f, "EUR", 1f, "4,99 €", "0%"), InlineData("$3", 3f, "USD", 0.75f, "$4", "25%")]
    public void A_sale_tells_the_full_price_and_what_is_taken_off(string shown, float price, string currency, float discount, string full, string off)
    {
        // The invariant format keeps the point in 0.5. A decimal comma would split the number into
        // two fields of the row.
        var info = DiscountInfo.Create(FormattableString.Invariant($"iap_a,{discount}"))!;
        Assert.Equal((full, off), (info.GetBasePrice(shown, price, currency), info.GetDiscountText(true)));
    }

    /// <summary>In both editions, the price that is struck out is what the same thing, or another one, really costs on other days.</summary>
    [Fact]
    public void Nothing_was_ever_dearer_than_it_really_is()
    {
        EnterTheZoo();
        foreach (string currency in (string[])["USD", "CNY"])
            foreach (string id in ConfigTable.Ids(DiscountInfo.Table))
            {
                var sold = PaymentManager.Instance.GetProductData(id)!;
                double price = PriceTable.Shipped.In(currency, sold.price);
                // The price goes in as a bare number without a currency sign, so that the struck
                // out text can be parsed again below.
                string struckOut = sold.discount!.GetBasePrice(FormattableString.Invariant($"{price}"), (float)price, currency);
                // If the same thing is sold under its plain id, only that price is honest.
                // Otherwise any price in ProductData.Prices will do.
                float[] honest = Usually(id) is { } same ? [same.price] : [.. ProductData.Prices];
                // The id is part of the compared pair only so that a failure names the product.
                Assert.Contains((id, double.Parse(struckOut, CultureInfo.InvariantCulture)),
                    honest.Select(dollars => (id, Math.Round(PriceTable.Shipped.In(currency, dollars), 2))));
            }
    }

    /// <summary>The same thing at its full price; null if it is only sold for less.</summary>
    static ProductData? Usually(string id) =>
        new[] { id.Replace("_discount", ""), id.Replace("_half", ""), id.Replace("_sale", ""), id.Replace("_clan", ""), id.Replace("lasso_", ""),
            id.Replace("sale_", "unlock_area_"), id.Replace("sale_", "offer_") }
            .Where(other => other != id).Select(PaymentManager.Instance.GetProductData).FirstOrDefault(static other => other is not null);

    [Fact]
    public void Prices_follow_the_language_also_when_it_is_changed()
    {
        var product = ProductData.Create("iap_a,A,Words,$4.99,4.99,Once,iap_a,0")!;
        product.discount = DiscountInfo.Create("iap_a,0.5");
        Assert.Equal(("$4.99", "$9.99"), (product.displayPrice, product.BasePrice()));
        Texts.Language = "de";
        // The product was made before the switch, so both texts must be worked out when they are
        // read. The space before the sign is a non-breaking one.
        Assert.Equal(("4,99\u00a0$", "9,99\u00a0$"), (product.displayPrice, product.BasePrice()));
        Assert.Equal("10,00\u00a0$", PlayMoneyNote.InWords(10));
    }

    /// <summary>
    /// The share must lie above 0 and not above 1, beside an id that is not empty. Exactly 1 is
    /// accepted and means 0% off.
    /// </summary>
    [Theory]
    [InlineData("iap_a,0"), InlineData("iap_a,1.2"), InlineData(",0.5"), InlineData("iap_a"), InlineData("iap_a,half")]
    public void What_is_no_discount_is_left_out(string line) => Assert.Null(DiscountInfo.Create(line));

    [Fact]
    public void A_product_needs_an_id_and_eight_fields()
    {
        Assert.Null(ProductData.Create("iap_a,A,Words,$1.99,1.99,Once,iap_a"));
        Assert.Null(ProductData.Create(",A,Words,$1.99,1.99,Once,iap_a,0"));
        // An unreadable coin count becomes 0 and the product stays. A refused row would give a
        // price of 0 here and fail.
        Assert.Equal((1.99f, 0), ProductData.Create("iap_a,A,Words,$1.99,1.99,Once,iap_a,many") is { } product ? (product.price, product.coin) : default);
    }

    [Fact]
    public void What_cannot_be_read_beside_the_id_takes_nothing_off_the_shelf()
    {
        Assert.Equal(0, ProductData.Create("iap_a,A,Words,$1.99,cheap,?,iap_a,0")!.price);
        Assert.Equal(SaleMode.None, OfferPackInfo.Create(1, "iap_a,?,title,,,,,,,")!.mode);
    }

    /// <summary>In each currency, a large pack gives at least as much for the money as a small one.</summary>
    [Fact]
    public void A_larger_pack_is_never_the_worse_deal()
    {
        EnterTheZoo();
        (string Product, int Holds)[][] families =
        [
            [.. new[] { "iap_few_coins", "iap_pile_coins", "iap_mountain_coins" }.Select(static id => (id, EconomyManager.Instance.GetCoinPackValue(id)))],
            [.. new[] { "iap_few_diamond", "iap_pile_diamond", "iap_mountain_diamond" }.Select(static id => (id, PurchaseRoutes.GoodsOf(id)[0].RewardCount))],
            [
                .. new[] { "small", "medium", "large" }.Select(
                    static size => ("iap_spevent_" + size, RewardManager.Instance.GetRewards("festival_" + size)[0].RewardCount))
            ],
            // The badges that come with each purchase.
            .. BadgeProduct.All.GroupBy(static pack => pack.Product.Split('_')[^1])
                .Select(static kind => kind.Select(static pack => (pack.Product, pack.Badges)).ToArray()),
        ];
        // Each family must be listed from small to large. Prices for one piece of 0.05, 0.04, 0.04
        // would pass, as equals are allowed, while 0.04, 0.05 would fail. Badge families are
        // grouped by the last part of the product id and keep the order of BadgeProduct.All.
        foreach (string currency in (string[])["USD", "CNY"])
            foreach (var family in families)
            {
                double[] forOne =
                    [.. family.Select(pack => PriceTable.Shipped.In(currency, PaymentManager.Instance.GetProductData(pack.Product)!.price) / pack.Holds)];
                Assert.Equal(forOne.OrderDescending(), forOne);
            }
    }

    /// <summary>Packs count their coins in minutes of play, which do not change with the shop's own packs.</summary>
    [Fact]
    public void No_pack_sells_coins_for_a_fraction_of_the_shops_price()
    {
        // A pack may give up to one and a half times the coins per dollar of the shop's mountain
        // of coins.
        const double best = 1.5;
        EnterTheZoo("late");
        double shop = CoinsForOne("iap_mountain_coins");
        string[] packs = [.. ConfigTable.Ids(OfferPacks.Contents), "iap_sale_pile_coins", "iap_newbie_offer_once"];
        Assert.DoesNotContain(packs, id => CoinsForOne(id) > best * shop);

        // Only coins are counted, so other goods in a pack do not raise its figure.
        static double CoinsForOne(string id) => PurchaseRoutes.GoodsOf(id).Where(static goods => goods.Type == RewardType.Coin)
            .Sum(static goods => goods.RewardCount) / PaymentManager.Instance.GetProductData(id)!.price;
    }
}
