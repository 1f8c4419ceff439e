using static Engine.Anchor;

namespace Trovano;

/// <summary>A day in the calendar: gold for today, grey with a stamp if its gift was taken. A missed gift can be had for a film or coins.</summary>
static class CheckInDay
{
    public const float Height = 152;
    const float Picture = 58, Sign = 40;

    static DailyCheckInDataController Data => DailyCheckInManager.Instance.data;

    /// <summary>Where there are no films, a missed day costs coins.</summary>
    static bool CostsCoins => !AdManager.HasFilms;

    /// <summary>An empty day at the end of the calendar, which fills its last week.</summary>
    public static GameObject BuildEmpty(int day) => Kit.Panel($"Day{day}", Look.Well, radius: 18).With(Number(day, Theme.QuietInk));

    public static GameObject Build(DailyCheckInRewardItem day, bool isNew)
    {
        bool isToday = day.day == Data.Today, isMissed = Data.IsMissed(day);
        var hue = isToday ? Hue.Gold : day.isClaimed ? Hue.Grey : isMissed ? Hue.Violet : null;
        var card = Kit.Panel($"Day{day.day}", Look.Card, hue, 18).With(Number(day.day, hue?.Ink ?? Theme.QuietInk));
        if (Data.RewardOf(day) is not { } reward) return card;
        var picture = RewardPicture.Of(reward, Picture).At(Top, 0, -35);
        card.With(
            picture,
            reward.Number != "" && !day.isClaimed ? Kit.Text("Amount", reward.Number, Theme.Number.At(22)).BestFit().Wide(Bottom, 30, 28, 2, 2) : null);
        if (day.isClaimed)
        {
            picture.Get<Image>()!.Greyed = 0.6f;
            var stamp = Kit.Tick("Stamp", 52).At(Bottom, 0, 14);
            return card.With(isNew ? stamp.And<Entrance>() : stamp);
        }
        return isMissed ? Missed(card, day) : card.OnClick(() => RewardManager.Instance.ShowUncalimedRewardUI([reward]));
    }

    static GameObject Number(int day, Colour ink) => Kit.Text("Day", $"{day}", Theme.Head.At(22).In(ink)).Wide(Top, -6, 26, 4, 4);

    static GameObject Missed(GameObject card, DailyCheckInRewardItem day)
    {
        if (!CostsCoins)
            return card.With(Kit.Panel("Film", Look.Disc, Hue.Violet).At(Bottom, 0, -8, Sign, Sign).With(Kit.Icon("Sign", "play", 24).At(Centre, 1, 1)))
                .OnClick(() => WatchFor(day)).ComesFirst();
        int price = DailyCheckInManager.MissedDayPrice;
        bool isPayable = EconomyManager.Instance.CurrentMoney >= price;
        card.With(Kit.Flag($"{price:n0}", isPayable ? Hue.Green : Hue.Grey, "Price").At(Bottom, 0, -8));
        return isPayable ? card.OnClick(() => DailyCheckInManager.Instance.CheckInMissedDay(day, price)) : card;
    }

    static void WatchFor(DailyCheckInRewardItem day)
    {
        if (AdManager.Instance.IsVideoAdReady()) AdManager.Instance.GiveForVideo("check_in", () => DailyCheckInManager.Instance.CheckInMissedDay(day, 0));
        else AdManager.TellWhyThereIsNoFilm();
    }
}
