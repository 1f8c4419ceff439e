namespace Trovano;

// One gift pack lasts a week: on each of the six days after the purchase there is another gift. If the player doesn't come on a day, its gift waits.
public sealed partial class GiftManager
{
    const int rewardLimit = 7, Coins = 3000, Revives = 5, WholeWeek = (1 << rewardLimit) - 1;

    /// <summary>The local date on which it was bought.</summary>
    readonly Beginning rewardStart = new("rewardStart");

    /// <summary>Of which days since then the gift was taken, with one bit for each day.</summary>
    readonly CloudInt taken = new("currentRewardGetTime", 0, PersistenceType.Latest);

    readonly GameWindow window = new("PackWindow");

    static int Today => EventTimer.Instance.GetCurrentLocalDays();

    GiftModel? WeekGift => Array.Find(_giftList, static gift => gift.Type == GiftType.Liberty);

    /// <summary>How many days ago the pack was bought; 0 on the same day.</summary>
    int DayOfWeek => (int)rewardStart.Since(Today);

    /// <summary>True until the player has taken all gifts of his week.</summary>
    public bool isWithInRewardTime() => rewardStart.Moment > 0 && taken.Value != WholeWeek;

    /// <summary>The days until today whose gift was not taken, with one bit for each.</summary>
    int Waiting => isWithInRewardTime() ? ~taken.Value & (1 << Math.Min(DayOfWeek + 1, rewardLimit)) - 1 : 0;

    int GiftsWaiting => BitOperations.PopCount((uint)Waiting);
    public bool CanTakeToday => Waiting != 0;

    void AddWeek() => HomeButtons.Add(new("WeekGift", HomePlace.HubYou, 4, "giftWeek")
    {
        Shown = () => isWithInRewardTime() || WeekGift is { IsPurchased: false, IsLock: false },
        ToTake = () => GiftsWaiting,
        Click = ShowWeek,
    });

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

    static List<RewardInfo> Parts(int days) =>
        [RewardInfo.Create(RewardType.Coin, $"coinx{days * Coins}", 1)!, RewardInfo.Create(RewardType.Relive, $"relivex{days * Revives}", 1)!];

    PackForSale TodaysPart()
    {
        int left = rewardLimit - 1 - DayOfWeek;
        string[] words = [CanTakeToday ? "" : Texts.Get("giftWeekTaken"), left > 0 ? Texts.Format("giftWeekLeft", left) : ""];
        return new("", Texts.Get("homeWeekGift"), Parts(Math.Max(1, GiftsWaiting)))
        {
            Words = string.Join('\n', words.Where(static line => line != "")),
            Way = CanTakeToday ? ("giftWeekTake", TakeToday) : ("ok", static () => { }),
        };
    }

    /// <summary>Gives today's gift, and those that waited.</summary>
    public void TakeToday()
    {
        if (!CanTakeToday) return;
        var gifts = Parts(GiftsWaiting);
        taken.Value |= Waiting;
        RewardManager.Instance.HandleRewards("Gift", gifts, null);
        OstrixEventManager.Instance.PostNotify(OstrixEventKey.REFRESH_GET_REWARD_BTN);
    }
}
