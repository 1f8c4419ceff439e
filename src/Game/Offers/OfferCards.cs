using static Engine.Anchor;

namespace Trovano;

/// <summary>A card on the shop's page of offers: a frame for each thing in the pack, how long the offer lasts, and its price.</summary>
static class OfferCards
{
    const float Height = 262;

    /// <summary>The width of all frames together, which leaves room for the price beside them.</summary>
    const float FramesWidth = 326, FrameHeight = 172, WidestFrame = 168, Gap = 8, Rim = 12;

    const float StarSize = 500, StarRoom = 462;

    public static GameObject Build(OfferPackInfo pack, bool isGreat, bool isAlone)
    {
        var goods = PurchaseRoutes.GoodsOf(pack.purchaseId);
        return Build(
            pack.purchaseId, isGreat ? Hue.Violet : null, pack.Title, goods, pack.limitNum > 0 ? Texts.Format("Limitpurchase", pack.AvailablePurchaseNum) : "",
            pack.endTime > 0 ? () => EventTimer.SecondsUntil(pack.endTime) : null, OfferPackType.Sale,
            isAlone ? PackStar.Of(goods) : null)
            .OnClick(() => ShopManager.Instance.ShowDetails(pack.purchaseId, OfferPackType.Sale));
    }

    /// <param name="hue">Only the most important offers have a colour.</param>
    /// <param name="words">The text above the price.</param>
    /// <param name="star">What stands on a podium above the frames; null if there is no room for it.</param>
    public static GameObject Build(string productId, Hue? hue, string title, IReadOnlyCollection<RewardInfo> goods,
        string words, Func<int>? secondsLeft, OfferPackType kind = OfferPackType.None, PackStar? star = null)
    {
        float width = MathF.Min(WidestFrame, (FramesWidth - Gap * (goods.Count - 1)) / goods.Count);
        var frames = Kit.Row("Goods", Gap).At(BottomLeft, 18, 18, FramesWidth, FrameHeight);
        foreach (var reward in goods)
            frames.Add(Kit.Panel("Frame", Look.Picture).Sized(width, FrameHeight).With(PackPiece.Build(reward, width - Rim).At(Centre)));
        return Kit.Panel(productId, hue is null ? Look.Card : Look.Banner, hue).AsRow(star is null ? Height : Height + StarRoom).With(
            star is null ? null
                : Film.Of("Star", StarSize, star.Model, f => (f.Podium, f.TurnedDegrees) = (hue == Hue.Gold ? Hue.Violet : Hue.Gold, star.Degrees))
                    .At(Top, 0, -34),
            Kit.Text("Title", title, hue is null ? Theme.Head.At(32) : Theme.Label.At(33).On(hue), Left).BestFit().Wide(Top, -14, 44, 26, 140), frames,
            Kit.Text("Words", words, Theme.Head.At(23).In(hue == Hue.Violet ? Colour.White : Theme.Ink), wraps: true)
                .BestFit().At(BottomRight, -20, 106, 210, 86),
            PriceButton.Build(onColour: hue == Hue.Violet).Sells(productId, kind).At(BottomRight, -20, 18, 210, 80),
            secondsLeft is null ? null : Marks.Clock(secondsLeft).At(TopRight, -20, -18));
    }
}
