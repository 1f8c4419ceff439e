using static Engine.Anchor;

namespace Trovano;

/// <summary>
/// Where all packs are sold that have a button of their own: the best piece alive on a podium, the others below it, how long the pack stays,
/// and its price. Several are leafed through.
/// </summary>
public sealed class PackWindow : WindowScreen
{
    const float Width = 640, Height = 980, StarSize = 440, GoodsSize = 124, ArrowSize = 72;

    IReadOnlyList<PackForSale> packs = [];
    int place;
    GameObject star = null!, goods = null!, price = null!, clock = null!, left = null!, right = null!;
    Text title = null!;

    [Template("Ostrix/Prefabs/UI/PackWindow")]
    static GameObject Build() => Panel<PackWindow>("shopDetails", Hue.Gold, Width, Height, static window =>
    [
        Kit.Text("Name", "", Theme.Head.At(40)).Wide(Top, -64, 52, 130, 130).Is(out window.title),
        Kit.Box("Clock").At(TopLeft, 30, -70, 120, 34).Is(out window.clock),
        Kit.Panel("Rays", Look.Rays, Hue.Gold).At(Top, 0, -60, 580, 580),
        Kit.Box("Star").At(Top, 0, -130, StarSize, StarSize).Is(out window.star),
        Kit.Row("Goods", 16, Centre).Wide(Bottom, 190, GoodsSize, 30, 30).Is(out window.goods),
        PriceButton.Build(isMain: true).At(Bottom, 0, 46, 300, 104).Is(out window.price),
        Kit.RoundButton("Left", Hue.Blue, "left", ArrowSize).At(Left, -20, 90).OnClick(window, static w => w.Turn(-1)).Is(out window.left),
        Kit.RoundButton("Right", Hue.Blue, "right", ArrowSize).At(Right, 20, 90).OnClick(window, static w => w.Turn(1)).Is(out window.right),
    ]);

    /// <summary>Opens at the first of them.</summary>
    public void Show(IReadOnlyList<PackForSale> all)
    {
        (packs, place) = (all, 0);
        Fill();
    }

    void Turn(int step)
    {
        place = Math.Clamp(place + step, 0, packs.Count - 1);
        Fill();
    }

    void Fill()
    {
        var pack = packs[place];
        title.Value = Texts.Get(pack.TitleKey);
        star.Refill([Star(pack.Goods)]);
        goods.Refill(pack.Goods.Select(static reward => OfferCards.Reward(reward)));
        clock.Refill([Marks.Clock(pack.SecondsLeft).At(Left, 0, 0, 120, 34)]);
        var buy = price.Get<ShopRefresh>()!;
        buy.purchaseId = pack.ProductId;
        buy.RequestProductInfo();
        (left.On, right.On) = (place > 0, place < packs.Count - 1);
    }

    static GameObject Star(IReadOnlyList<RewardInfo> goods) =>
        goods.Where(static reward => reward.Type == RewardType.Animal).Select(static reward => AnimalManager.Instance.GetAnimalVariant(reward.GoodsId)).FirstOrDefault(static a => a is not null) is { } animal
            ? Film.Of("Animal", StarSize, () => AnimalLook.Build(animal.genusName.Name, animal.id), static f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, 212)).At(Centre)
            : Kit.Icon("Gift", "giftGold", StarSize * 0.6f).At(Centre);

    /// <summary>Whoever is in the store may finish: what is paid for is given also after its time.</summary>
    public override void OnUpdate()
    {
        if (packs.Count > 0 && packs[place].SecondsLeft() <= 0 && !PaymentManager.Instance.InPlayingPurchase) Close();
    }

    /// <summary>The presents need the stage.</summary>
    public override void OnEnable() => OstrixEventManager.Instance.Register(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);
    public override void OnDisable() => OstrixEventManager.Instance.UnRegister(OstrixEventKey.IAP_PURCHASE_SUCCESS, this, Leave);

    void Leave(EventData? data) => Close();
}
