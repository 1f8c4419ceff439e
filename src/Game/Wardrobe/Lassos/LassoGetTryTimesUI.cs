/*
 * RefreshView keeps the lasso, empties the list and fills it with one row for each way that is
 * open now. Free, Video, Coins and Money each build a LassoWay, whose click closes the window and
 * hands over to the lasso, ad or payment manager. The clicks read the lasso field only when they
 * run, so RefreshView has to come before any of them.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The window with all ways to get a lasso that the player does not own yet.</summary>
public sealed class LassoGetTryTimesUI : WindowScreen
{
    const float Wide = 620, High = 520;

    GameObject rows = null!;
    Text title = null!;
    LassoData lasso = null!;

    static LassoManager Lassos => LassoManager.Instance;

    [Template("Ostrix/Prefabs/UI/Lasso/GetTryTimes/LassoGetTryTimesPanel")]
    static GameObject Build() => Panel<LassoGetTryTimesUI>("lassoWays", Hue.Violet, Wide, High, static screen =>
    [
        Kit.Text("Name", "", Theme.Head.At(34)).Wide(Top, -62, 44, 40, 40).Is(out screen.title),
        Kit.Column("DescribesPanel", 14).Fill(34, 122, 34, 30).Is(out screen.rows),
    ]);

    /// <summary>Lists the ways, the cheapest first: free, for a film, for coins, for money.</summary>
    public void RefreshView(LassoData lasso)
    {
        this.lasso = lasso;
        title.Value = lasso.Name;
        List<GameObject> ways = [];
        if (lasso.isFreeGet) ways.Add(Free());
        if (Lassos.OffersVideo(lasso)) ways.Add(Video());
        // With 5 tries needed to keep the lasso and 3 got so far, offers of more than 2 tries are
        // left out, except the first one.
        foreach (var offer in lasso.TriesForCoins) ways.Add(Coins(offer));
        if (lasso.purchaseId != "" && PaymentManager.Instance.GetProductData(lasso.purchaseId) is not null) ways.Add(Money());
        rows.Refill(ways);
    }

    GameObject Free() => LassoWay.Build("Free", "gift", Texts.Get("LassoTextFree"), Hue.Green, Texts.Get("lassoFree"), null, () =>
    {
        Close();
        Lassos.Give(lasso);
    });

    /// <summary>
    /// The row gets the remaining wait as a function, because it counts down while the window is
    /// open. WaitFor adds a second condition: a film must be ready.
    /// </summary>
    GameObject Video()
    {
        var way = LassoWay.Build("Video", "video", Tries(lasso.videoExchangeTimes), Hue.Violet, Texts.Get("lassoWatch"), FilmSign.Video, () =>
        {
            AdManager.Instance.ShowAd_LassoGetTryTimes(lasso);
            Close();
        }, () => Lassos.GetVideoCD(lasso));
        way.Get<LassoWay>()!.WaitFor(static () => AdManager.Instance.IsVideoAdReady(), AdManager.TellWhyThereIsNoFilm);
        return way;
    }

    GameObject Coins(LassoCoinExchangeTimesData offer)
    {
        var way = LassoWay.Build("Coin", "lasso", Tries(offer.tryTimes), Hue.Green, "", "coin", () =>
        {
            Close();
            // BuyTries takes the coins, starts the wait and equips the lasso itself, so nothing is
            // left to do after true.
            if (Lassos.BuyTries(lasso, offer)) return;
            // The message is shown on the zoo's own screen, so the wardrobe closes first.
            UIController.Instance.HideHatSelection();
            UIController.Instance.ShowNoMoneyPrompt();
        }, () => Lassos.GetCoinCD(lasso, offer));
        way.Find("Take")!.Costs(offer.coinNumber);
        return way;
    }

    GameObject Money()
    {
        // The price shown and the product bought come from the same entry, so a sale changes both.
        // A price of 4.99 lowered to 2.99 reads as 40 percent.
        var product = PaymentManager.Instance.GetProductData(lasso.IsOnSale ? lasso.salePurchaseId : lasso.purchaseId)!;
        string words = lasso.IsOnSale ? Texts.Format("lassoSale", lasso.SalePercent) : Texts.Get("LassoTextBuy");
        return LassoWay.Build("Money", "chest", words, Hue.Gold, product.displayPrice, null, () =>
        {
            Close();
            PaymentManager.Instance.Purchase(product.productId, OfferPackType.None);
        });
    }

    static string Tries(int tries) => Texts.Format("LassoTextTry", tries);
}
