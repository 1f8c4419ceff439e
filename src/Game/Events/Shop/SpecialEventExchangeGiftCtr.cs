namespace Trovano;

/// <summary>The shop of a festival: what it sells for tokens, and what brings tokens.</summary>
public class SpecialEventExchangeGiftCtr : SpecialEvent_GiftCtr
{
    public const string Source = "specail_event";
    const string Exchange = "Ostrix/Config/SpecialExchange", ExchangeInChina = "Ostrix/Config/SpecialExchangeChina", Gifts = "Ostrix/Config/SpecialGifts";

    public List<SpecialEventExchangeData> specialEventExchangeDatas = [];
    public List<SpecialEventGiftData> specialEventGiftDatas { get; private set; } = [];

    CloudDailyRecord films = null!;

    public override void Init(SpecialEventBase owner)
    {
        base.Init(owner);
        string table = Texts.Language == "zh-CN" && Resources.Load<string>(ExchangeInChina) is not null ? ExchangeInChina : Exchange;
        string word = FestivalWord.Of(owner.eventId);
        specialEventExchangeDatas = [.. ConfigTable.Rows(table).Select(SpecialEventExchangeData.Create).OfType<SpecialEventExchangeData>()
            .Where(row => row.group.Contains(word, StringComparison.Ordinal))];
        specialEventGiftDatas = GiftsOf(owner.eventId);
        films = new($"SpecialEventExchangeGiftCtr_{owner.eventId}_films", [0]);
    }

    internal static List<SpecialEventGiftData> GiftsOf(string eventId) =>
        [.. ConfigTable.Rows(Gifts).Select(row => SpecialEventGiftData.Create(row, eventId)).OfType<SpecialEventGiftData>()];

    public SpecialEventExchangeData? FindExchangeWithReward(string rewardId) =>
        specialEventExchangeDatas.Find(row => row.rewardId.Contains(rewardId, StringComparison.Ordinal));

    public void InjectSpecialEventGiftData(List<SpecialEventGiftData>? giftData) => specialEventGiftDatas = giftData ?? specialEventGiftDatas;

    /// <summary>False, with a message to the player, if he has too few tokens. Tokens and goods change hands in one save.</summary>
    public bool Buy(SpecialEventExchangeData row, Action? then = null)
    {
        if (row.Reward is not { } reward || reward.IsOwn()) return false;
        if (!specialEvent.SpendTokens(row.cost))
        {
            specialEvent.AnalyticTokenNotEnough();
            return false;
        }
        RewardManager.Instance.HandleRewards(Source, [reward], then);
        specialEvent.AnalyticPurchase(row.rewardId);
        return true;
    }

    /// <summary>Opens the store for gifts that are sold there. For all others it takes the price and gives them at once.</summary>
    public void Buy(SpecialEventGiftData gift)
    {
        if (!gift.CanBuy) return;
        if (gift.GetPurchaseType() == GiftPurchaseType.Iap) PaymentManager.Instance.Purchase(gift.Price, OfferPackType.None);
        else if (Pay(gift)) Give(gift);
    }

    static bool Pay(SpecialEventGiftData gift)
    {
        int price = PriceOf(gift);
        return gift.GetPurchaseType() == GiftPurchaseType.Badge
            ? BadgeManager.Instance.BadgePay(price)
            : EconomyManager.Instance.MakePayment(price, Source, gift.id);
    }

    /// <summary>Prices are written like rewards, so they grow with the zoo.</summary>
    public static int PriceOf(SpecialEventGiftData gift) => RewardManager.Instance.GetReward(gift.Price)?.RewardCount ?? int.MaxValue;

    /// <summary>Gives a gift that was paid for, even if it is sold out by now.</summary>
    void Give(SpecialEventGiftData gift)
    {
        var rewards = gift.Rewards;
        gift.Count();
        RewardManager.Instance.HandleRewards(Source, rewards, null);
        specialEvent.AnalyticPurchase(gift.id);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_SPECIAL_EVENT_GIFT_BUY_STATE);
    }

    public override void OnPurchaseCallback(string productId, string sourceType)
    {
        if (FindGift(productId) is { } gift) Give(gift);
    }

    internal SpecialEventGiftData? FindGift(string productId) =>
        specialEventGiftDatas.Find(gift => gift.purchase == productId || gift.frontPurchase == productId);

    // Films that bring tokens, a few times a day.

    public virtual int FilmsLeft => Math.Max(0, specialEvent.onlineData.adCount - films[0]);

    public void WatchForTokens(Action then)
    {
        if (FilmsLeft > 0) AdManager.Instance.GiveForVideo("event_token", () =>
        {
            films[0]++;
            specialEvent.EarnTokens(specialEvent.onlineData.adReward);
            Cloud.Provider.Storage.Save();
            then();
        });
    }
}
