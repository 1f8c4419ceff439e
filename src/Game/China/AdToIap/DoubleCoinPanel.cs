using static Engine.Anchor;

namespace Trovano;

/// <summary>A line below the results about the hour in which rides pay twice: its price, or the time that is left.</summary>
public sealed class DoubleCoinPanel : Component
{
    GameObject price = null!;
    double nextLook;

    public static GameObject Build()
    {
        var bar = Resources.Build(OfferScreens.PlainBar)!;
        bar.Name = "DoubleCoins";
        var price = PriceButton.Build().Sells(AdToIAP_DoubleCoins.Instance.ProductId).At(Right, -12, 0, 146, 62);
        bar.Find("Card")!.Add(price);
        return bar.And<DoubleCoinPanel>(panel => panel.price = price);
    }

    public override void OnEnable() => nextLook = 0;

    public override void OnUpdate()
    {
        if (Time.Real < nextLook) return;
        nextLook = Time.Real + 1;
        price.On = !AdToIAP_DoubleCoins.Instance.IsDoubleTime;
        if (Get<OfferBar>()!.offerText is not { } words) return;
        words.Value = AdToIAP_DoubleCoins.Instance.Words;
        words.Object.FillAsRead(after: price.On ? 150 : 0);
    }
}
