using static Engine.Anchor;

namespace Trovano;

/// <summary>A pack as a card: everything that is in it, how long it stays, and its price.</summary>
static class OfferCards
{
    public const float Height = 262;

    public static GameObject Build(OfferPackInfo pack, bool isGreat)
    {
        var rewards = Kit.Row("Rewards", 16).Wide(Top, -62, RewardPicture.UsualSize, 24, 24);
        foreach (var reward in pack.Rewards) rewards.Add(RewardPicture.WithAmount(reward));
        var words = isGreat ? Theme.Label.At(33).On(Hue.Violet) : Theme.Head.At(32);
        var card = isGreat ? Kit.Panel(pack.purchaseId, Look.Banner, Hue.Violet) : Kit.Panel(pack.purchaseId, Look.Card);
        return card.Sized(0, Height).OnClick(() => ShopManager.Instance.ShowDetails(pack.purchaseId, OfferPackType.Sale)).With(
            Kit.Text("Title", Texts.Get(pack.titleKey), words, Left).Wide(Top, -14, 44, 26, 140), rewards,
            PriceButton.Build().Sells(pack.purchaseId, OfferPackType.Sale).At(BottomRight, -20, 18, 210, 80),
            pack.endTime > 0 ? Marks.Clock(() => pack.endTime - EventTimer.Instance.GetCurrTime()).At(TopRight, -20, -18) : null,
            pack.limitNum > 0 ? Kit.Text("Limit", Texts.Format("Limitpurchase", pack.AvailablePurchaseNum), Theme.Small.At(24), Left).At(BottomLeft, 28, 40, 300, 34) : null);
    }
}
