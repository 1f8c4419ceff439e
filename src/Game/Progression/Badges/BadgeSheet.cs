namespace Trovano;

/// <summary>A page of the badge shop with today's goods.</summary>
public sealed class BadgeSheet : Component
{
    public BadgeKind kind;
    public GameObject goods = null!, empty = null!, refresh = null!;

    static BadgeManager Shop => BadgeManager.Instance;

    bool isWide;

    public override void OnEnable() => Fill();

    public override void OnUpdate()
    {
        if (goods.Get<RewardShelf>()!.IsWide != isWide) Fill();
    }

    public void Fill()
    {
        isWide = goods.Get<RewardShelf>()!.IsWide;
        var offered = Shop.Offers.Of(kind);
        goods.Refill(offered.Select(Card));
        empty.On = offered.Count == 0;
        var way = Shop.Offers.NextWay(kind);
        refresh.On = way is not null;
        if (way is not { } next) return;
        refresh.GetInChildren<Text>(hidden: true)!.Value = next == BadgeRefresh.Coins ? $"{RewardManager.Instance.RewardCoin:N0}" : Texts.Get("badgeRefresh");
        refresh.GetInChildren<Image>(hidden: true)!.Sprite = next switch { BadgeRefresh.Free => "retry", BadgeRefresh.Film => FilmSign.Video, _ => "coin" };
        refresh.Get<ButtonLook>()!.Hue = next switch
        {
            BadgeRefresh.Free => Hue.Green,
            BadgeRefresh.Film => Hue.Violet,
            _ => EconomyManager.Instance.CheckIfCanMakePayment(RewardManager.Instance.RewardCoin) ? Hue.Blue : Hue.Grey,
        };
    }

    GameObject Card(BadgeGoods row) =>
        RewardCard.Build(row.Id, row.Reward, row.Price, "badge", Shop.Badges, card => Buy(row, card), isWide: kind != BadgeKind.ornament && !isWide);

    void Buy(BadgeGoods row, GameObject card)
    {
        if (row.Reward.IsOwn()) return;
        if (!Shop.BadgePay(row.Price))
        {
            RewardCard.Refuse(card);
            UIToast.ShowToast(Texts.Get("badgeWhere"), 2);
            return;
        }
        Report.Event(ThinkingDataBadgeConstants.EVENT_CURRENCY_USE, (kind.ToString(), row.Goods));
        // The player pays for the thing and owns it in the same frame.
        RewardManager.Instance.HandleRewards("BadgeShop", [row.Reward], useRewardUI: true, showAni: false, () => this.Live?.Fill());
        Fill();
    }

    public void Refresh()
    {
        if (Shop.Offers.NextWay(kind) is not { } way) return;
        if (way == BadgeRefresh.Film) AdManager.Instance.GiveForVideo("video_click", () => Renew(way));
        else if (way == BadgeRefresh.Free
            || EconomyManager.Instance.MakePayment(RewardManager.Instance.RewardCoin, "badgeRefresh", kind.ToString(), save: false))
            Renew(way);
    }

    void Renew(BadgeRefresh way)
    {
        Shop.Offers.Refresh(kind, way);
        AudioGlobal.UIRandomize();
        if (this.Alive) Fill();
    }
}
