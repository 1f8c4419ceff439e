/*
 * Fill builds one card for each exchange row that has a reward and puts them into the list that
 * Build made. It runs when the owner is set, when the sheet is shown, when the width crosses the
 * threshold and after a purchase. It throws the old cards away each time, so no card may hold
 * state of its own. Shop and Fill read the inherited specialEvent, which has to be set first.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The shop for tokens: the festival's animal first, then all else in three columns, or in one row where there is room.</summary>
sealed class FestivalExchange : SpecialEventUIBase
{
    const float AnimalHeight = 218, CardHeight = 296, CardWidth = 168, Gap = 12;
    const int Columns = 3;

    GameObject rows = null!;
    bool isOneRow;

    SpecialEventExchangeGiftCtr Shop => (SpecialEventExchangeGiftCtr)specialEvent.GiftCtr!;

    public static GameObject Build()
    {
        var list = Kit.List("Goods", Gap).Fill(14, 14, 14, 12);
        return Pages.Sheet("GiftExchange", list).And<FestivalExchange>(e => e.rows = list.Rows);
    }

    public override void Initialise(SpecialEventBase owner)
    {
        base.Initialise(owner);
        Fill();
    }

    /// <summary>
    /// If no owner with a gift controller is set yet, Fill returns at once.
    /// </summary>
    public override void OnEnable() => Fill();

    public override void OnUpdate()
    {
        // Fill stores the new state in isOneRow, so a change of width rebuilds the cards once and
        // not on each update.
        if (isOneRow != HasRoom) Fill();
    }

    bool HasRoom => rows.Rect.Width > 2 * Pages.NarrowestRow;

    void Fill()
    {
        if (specialEvent?.GiftCtr is null) return;
        isOneRow = HasRoom;
        var all = Shop.specialEventExchangeDatas.Where(static row => row.Reward is not null).ToList();
        var animals = all.Where(static row => row.Reward!.Type == RewardType.Animal).ToList();
        var others = all.Except(animals).ToList();
        // One row needs as many columns as there are cards. The lower bound keeps the divisor
        // below from being 0 when only animals are sold.
        int columns = isOneRow ? Math.Max(Columns, others.Count) : Columns;
        // The whole-number division rounds up: 7 cards in 3 columns give (7 + 2) / 3 = 3 rows, so
        // 3 * (296 + 12) = 924 high.
        var grid = Kit.Grid("Others", columns, CardHeight, Gap).Sized(0, (others.Count + columns - 1) / columns * (CardHeight + Gap));
        foreach (var row in others) grid.Add(Card(row, isWide: false));
        rows.Refill([.. animals.Select(row => Card(row, isWide: true).Sized(0, AnimalHeight)), grid]);
    }

    GameObject Card(SpecialEventExchangeData row, bool isWide)
    {
        var reward = row.Reward!;
        var card = RewardCard.Build(row.rewardId, reward, row.cost, "star", specialEvent.tokensCollected.Value, card => Buy(row, card), isWide);
        if (!isWide && card.Find("Buy") is { } buy) buy.Sized(CardWidth, 64);
        if (card.Find("Buy/Face/Icon")?.Get<Image>() is { } icon && specialEvent.tokensCollectedIcon is { } token) icon.Sprite = token;
        // Tokens and coins show their amount as the title.
        if (reward is { Type: RewardType.SpeicalPresent or RewardType.Coin }) card.Find("Title")!.Get<Text>()!.Value = $"{reward.RewardCount:N0}";
        // An animal that has no place in the zoo yet can be bought all the same, and waits for one.
        if (isWide && reward.IsLocked())
            card.With(Kit.Text("Missing", reward.GetLockedDesc(), Theme.Small.At(21), Left, wraps: true).Wide(Top, -102, 50, 252, 20));
        if (GenericSeasonalEventRegistrySystem.Instance.GetGenericSeasonalEventData(specialEvent.eventId) is { } data)
            card.Add<GenericSeasonalEventInjectablePurchaseOption>(o => (o.backgroundImage, o.textName) =
                (card.Get<Graphic>(), card.Find("Title")!.Get<Text>())).InjectGenericSeasonalData(data);
        return card;
    }

    void Buy(SpecialEventExchangeData row, GameObject card)
    {
        // A false result only marks the card as refused. The callback refills too, and does
        // nothing if Live is null by then.
        if (Shop.Buy(row, () => this.Live?.Fill())) Fill();
        else RewardCard.Refuse(card);
    }
}
