/*
 * Fills one page of the badge shop and handles its purchases and refreshes. BadgePage sets the
 * kind and the three containers, and Fill rebuilds the cards, the empty picture and the refresh
 * button from BadgeManager.Offers. Buy takes the badges before it hands over the reward, while
 * Refresh settles the way by film or coins, if it is not free, and leaves the new draw to Renew.
 */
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
        // Card chooses its shape by the shelf's width, so the cards are built again when that
        // changes. Fill stores the new width, which ends the refilling.
        if (goods.Get<RewardShelf>()!.IsWide != isWide) Fill();
    }

    public void Fill()
    {
        isWide = goods.Get<RewardShelf>()!.IsWide;
        var offered = Shop.Offers.Of(kind);
        goods.Refill(offered.Select(Card));
        empty.On = offered.Count == 0;
        refresh.Refill(Shop.Offers.NextWay(kind) is { } way ? [RefreshBy(way).Fill()] : []);
    }

    /// <summary>Each way has a button of its own, so that a quick second press on the free one starts no film and costs no coins.</summary>
    GameObject RefreshBy(BadgeRefresh way) => (way switch
    {
        BadgeRefresh.Free => Kit.Button("Free", Hue.Green, Texts.Get("badgeRefresh"), icon: "retry"),
        BadgeRefresh.Film => FilmButton.Build("Film", Texts.Get("badgeRefresh")),
        _ => Kit.Button("Coins", EconomyManager.Instance.CheckIfCanMakePayment(RewardManager.Instance.RewardCoin) ? Hue.Blue : Hue.Grey,
            $"{RewardManager.Instance.RewardCoin:N0}", icon: "coin"),
    }).Spends().OnClick(this, static sheet => sheet.Refresh());

    GameObject Card(BadgeGoods row) =>
        RewardCard.Build(row.Id, row.Reward, row.Price, "badge", Shop.Badges, card => Buy(row, card), isWide: kind != BadgeKind.ornament && !isWide);

    void Buy(BadgeGoods row, GameObject card)
    {
        // A second press on a card whose goods are owned by now must not take badges again.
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
        // A film can end after the page is gone; the new goods are still drawn and saved, and only
        // the display is skipped.
        if (this.Alive) Fill();
    }
}
