/*
 * Shows a panel that offers films for tokens, fixed at the top, and below it a list with one row
 * for each gift. Build stores both in the component, Initialise fills them, and Fill brings films
 * and rows up to date together. A purchase does not call Fill itself: the refresh comes through
 * the event that OnCreate listens to. Watching a film refreshes through a callback instead.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The tab with all that brings tokens faster: films, and packs for coins, badges or test purchases.</summary>
sealed class FestivalGifts : SpecialEventUIBase
{
    const float Height = 150, PriceWidth = 176, FrameWidth = 112, FrameHeight = 122;

    GameObject rows = null!;
    /// <summary>
    /// Set in Build. The festival's page also hands it to the part that dresses the tabs, so it has
    /// to exist before the page is put together.
    /// </summary>
    public GameObject film = null!;

    SpecialEventExchangeGiftCtr Shop => (SpecialEventExchangeGiftCtr)specialEvent.GiftCtr!;

    public static GameObject Build()
    {
        // The upper inset of 126 leaves place for the film panel: 14 above it, its height of 100,
        // and 12 between.
        var list = Kit.List("Gifts", 12, Pages.NarrowestRow).Fill(14, 126, 14, 12);
        var sheet = Pages.Sheet("Gifts");
        var panel = sheet.Add<FestivalGifts>(g => g.rows = list.Rows);
        return sheet.With(
            Kit.Panel("Film", Look.Banner, Hue.Violet, 24).Wide(Top, -14, 100, 14, 14).Is(out panel.film).With(
                Kit.Icon("Icon", "gift", 72).At(Left, 20), Kit.Text("Text", "", Theme.Label.At(27).On(Hue.Violet), Left).BestFit().Fill(108, 0, 210, 0),
                FilmButton.Build("Watch", style: Theme.Label.At(27)).At(Right, -14, 0, 180, 70).OnClick(panel, static p => p.Watch())),
            list);
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        // The icon is found only after the base class has been initialised, so the update is
        // called here, and only once the field is set.
        tokenCostIconUI = film.Find("Icon")!.Get<Image>();
        UpdateTokenCostIconUI();
        Fill();
    }

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.REFRESH_SPECIAL_EVENT_GIFT_BUY_STATE, Fill);

    void Watch() => Shop.WatchForTokens(() => this.Live?.Fill());

    void Fill()
    {
        if (specialEvent?.GiftCtr is null) return;
        var record = specialEvent.onlineData;
        film.Find("Text")!.Get<Text>()!.Value = Texts.Format("festivalByFilm", record.adReward);
        var watch = film.Find("Watch")!;
        watch.Label.Value = $"{Shop.FilmsLeft}/{record.adCount}";
        // The button is off both when the day's films are used up and when no video is loaded. The
        // label still shows the count, such as 3/5.
        watch.Get<Button>()!.Interactable = Shop.FilmsLeft > 0 && AdManager.Instance.IsVideoAdReady();
        // A gift that can't be bought any more keeps its row, with a tick for its price, unless it
        // is marked to hide.
        rows.Refill(Shop.specialEventGiftDatas.Where(static gift => gift.CanBuy || !gift.sellOutHide).Select(Row));
    }

    GameObject Row(SpecialEventGiftData gift)
    {
        // The right inset keeps the goods clear of the price: 176 for its width, 16 for its margin
        // and 14 between.
        var goods = Kit.Row("Goods", 10).Fill(18, 0, PriceWidth + 30, 0);
        foreach (var reward in gift.Rewards) goods.Add(Kit.Panel("Frame", Look.Picture).Sized(FrameWidth, FrameHeight).With(Good(reward).At(Centre)));
        // With a limit the price moves up by 10, to make room for the line below it that tells how
        // many are left.
        var row = Kit.Panel(gift.id, Look.Card, radius: 24).AsRow(Height).With(
            goods,
            Price(gift).At(Right, -16, gift.limitCount > 0 ? 10 : 0, PriceWidth, 80));
        if (gift.limitCount > 0)
            row.With(Kit.Text("Left", Texts.Format("Limitpurchase", gift.Left), Theme.Small.At(20).In(Theme.Ink)).At(BottomRight, -16, 12, PriceWidth, 26));
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(specialEvent.eventId) is { } data)
            row.Add<GenericSeasonalEventInjectableGiftPanelUI>(g => g.backgroundImage = row.Get<Graphic>()).InjectGenericSeasonalData(data);
        return row;
    }

    GameObject Good(RewardInfo reward)
    {
        var good = RewardPicture.WithAmount(reward);
        // The token's picture belongs to the festival, so it replaces the one that the reward
        // brings.
        if (reward.Type == RewardType.SpeicalPresent && specialEvent.tokensCollectedIcon is { } token) good.Find("Icon")!.Get<Image>()!.Sprite = token;
        return good;
    }

    GameObject Price(SpecialEventGiftData gift)
    {
        // The order matters: a gift that is gone shows no price, and store purchases leave before
        // PriceOf is asked. What is neither Iap nor Badge is paid in coins.
        if (!gift.CanBuy) return Kit.Box("Gone").With(Kit.Tick().At(Centre));
        if (gift.GetPurchaseType() == GiftPurchaseType.Iap) return PriceButton.Build().Sells(gift.Price);
        bool badges = gift.GetPurchaseType() == GiftPurchaseType.Badge;
        int cost = SpecialEventExchangeGiftCtr.PriceOf(gift);
        return Kit.Button("Buy", Hue.Green, "", badges ? "badge" : "coin", style: Theme.Label.At(27)).Spends()
            .Costs(cost, badges ? static () => BadgeManager.Instance.Badges : null).OnClick(() => Shop.Buy(gift));
    }
}
