namespace Trovano;

// One gift pack lasts a week: on each of the six days after the purchase there is another gift.
public sealed partial class GiftManager
{
    const int rewardLimit = 7, Coins = 3000, Revives = 5;

    /// <summary>The local date on which it was bought.</summary>
    readonly Beginning rewardStart = new("rewardStart");

    /// <summary>On which days since then a gift was taken, with one bit for each day.</summary>
    readonly CloudInt taken = new("currentRewardGetTime", 0, PersistenceType.Latest);

    readonly GameWindow window = new("PackWindow");

    static int Today => EventTimer.Instance.GetCurrentLocalDays();

    GiftModel? WeekGift => Array.Find(_giftList, static gift => gift.Type == GiftType.Liberty);

    /// <summary>How many days ago the pack was bought; 0 on the same day.</summary>
    int DayOfWeek => (int)rewardStart.Since(Today);

    public bool isWithInRewardTime() => rewardStart.Moment > 0 && DayOfWeek < rewardLimit;
    public bool CanTakeToday => isWithInRewardTime() && DayOfWeek is > 0 and var day && (taken.Value >> day & 1) == 0;

    void AddWeek() => HomeButtons.Add(new("WeekGift", HomePlace.HubYou, 4, "giftWeek")
    {
        Shown = () => isWithInRewardTime() || WeekGift is { IsPurchased: false, IsLock: false },
        ToTake = () => CanTakeToday ? 1 : 0,
        SecondsLeft = () => isWithInRewardTime() ? SecondsOfWeek : 0,
        Click = ShowWeek,
    });

    int SecondsOfWeek => EventTimer.SecondsUntilLocal((long)(Today - DayOfWeek + rewardLimit) * SecondsIn.Day);

    /// <summary>For developers: moves the purchase back by a day.</summary>
    internal void Debug_NextDay() => rewardStart.Set(rewardStart.Moment - 1);

    void BeginWeek()
    {
        rewardStart.Set(Today);
        taken.Value = 1;
    }

    public void ShowWeek()
    {
        if (isWithInRewardTime()) window.Open<PackWindow>()?.Show(TodaysPart());
        else if (WeekGift is { } gift) window.Open<PackWindow>()?.Show(ShopDetails.Of(gift.GiftId, OfferPackType.None));
    }

    static List<RewardInfo> Part => [RewardInfo.Create(RewardType.Coin, $"coinx{Coins}", 1)!, RewardInfo.Create(RewardType.Relive, $"relivex{Revives}", 1)!];

    PackForSale TodaysPart()
    {
        int left = rewardLimit - 1 - DayOfWeek;
        string words = left < 1 ? Texts.Get("giftWeekLastDay") : Texts.Format("giftWeekLeft", left);
        return new("", Texts.Get("homeWeekGift"), Part)
        {
            Words = CanTakeToday ? words : $"{Texts.Get("giftWeekTaken")}\n{words}",
            Way = CanTakeToday ? ("giftWeekTake", TakeToday) : ("ok", static () => { }),
        };
    }

    public void TakeToday()
    {
        if (!CanTakeToday) return;
        taken.Value |= 1 << DayOfWeek;
        RewardManager.Instance.HandleRewards("Gift", Part, null);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_GET_REWARD_BTN);
    }
}
