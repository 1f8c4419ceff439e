/*
 * Lays out the window of the deal and fills it from NewUserDailyOfferManager. Build leaves the
 * column of days empty and puts the price button and the "purchased" text in the same place. On
 * every opening OnEnable makes one card per day and turns on only one of those two. Nothing is
 * paid or marked here: the manager does that, and a successful purchase closes the window.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The days of the deal and what each of them gives. After the purchase it shows which days were paid.</summary>
public sealed class NewUserDailyOfferMainUI : WindowScreen
{
    const int DaysInRow = 3;
    const float DaySize = 170, Gap = 16, BonusSize = 62;

    GameObject days = null!, price = null!, bought = null!;

    static NewUserDailyOfferManager Offer => NewUserDailyOfferManager.Instance;

    [Template("Ostrix/Prefabs/UI/NewUserDailyOffer/NewUserDailyOfferMainUI")]
    static GameObject Build() => Panel<NewUserDailyOfferMainUI>("homeDailyOffer", Hue.Teal, 620, 700, static window =>
    [
        Kit.Text("Text", "", Theme.Body.At(26), wraps: true).Term("dailyDealText").Wide(Top, -62, 72, 50, 50),
        Kit.Column("Days", Gap, Centre).At(Top, 0, -150, 560, 2 * DaySize + Gap).Is(out window.days),
        PriceButton.Build(isMain: true).At(Bottom, 0, 46, 300, 104).Is(out window.price),
        Kit.Text("Bought", "", Theme.Title.At(40).On(Hue.Green)).Term("purchased").At(Bottom, 0, 46, 400, 104).Is(out window.bought),
    ]);

    public override void OnCreate() => this.HearsWhenShown(OstrixEventKey.IAP_PURCHASE_SUCCESS, Close);

    public override void OnEnable()
    {
        // The first unpaid day in the order of the data. When every day is paid this is null, so
        // no card turns gold.
        var next = Array.Find(Offer.Deal.OfferData, static day => !day.RewardRedeemed);
        // Chunk gives rows of three, so five days make a row of three and a row of two. The column
        // is 2 * 170 + 16 = 356 high, which is room for two rows.
        days.Refill(Offer.Deal.OfferData.Select(day => Card(day, isNext: day == next)).Chunk(DaysInRow)
            .Select(static row => Kit.Row("Row", Gap, Centre, inOrder: true).Sized(0, DaySize).With(row)));
        (price.On, bought.On) = (!Offer.OfferPurchased, Offer.OfferPurchased);
        price.Sells(Offer.Deal.ProductId);
        AudioGlobal.StartSpecialMusic(AudioGlobal.SpecialMusicEvent.MusicNewbieDailyOffer, 0);
    }

    public override void OnDisable()
    {
        AudioGlobal.StopSpecialMusic(AudioGlobal.SpecialMusicEvent.MusicNewbieDailyOffer);
        if (GM.Existing?.gameState == GameState.Zoo) AudioGlobal.ChangeMusicZoo(ZooAirshipManager.Instance.lastAirshipLoaded);
    }

    static GameObject Card(NewUserDailyOfferData day, bool isNext)
    {
        // Only the first reward of the day is pictured, so each day needs at least one entry in
        // RewardInfos.
        var reward = PackGoods.Named([day.RewardInfos[0]])[0];
        // The requirement counts from 0, so the day of the purchase is shown as day 1.
        var card = Kit.Day(day.SubProductId, Texts.Format("dayCount", day.DaySincePurchaseRequirement + 1),
            "gift", reward.IsCountable() ? $"{reward.RewardCount:n0}" : RewardManager.Instance.Describe(reward),
            isNext ? Hue.Gold : day.RewardRedeemed ? Hue.Grey : null).Sized(DaySize, DaySize);
        card.Find("Amount")!.BestFit();
        RewardManager.Instance.SetIconSprite(card.Find("Icon")!.Get<Image>(), reward);
        return day.RewardRedeemed ? card : card.With([.. RewardManager.Instance.GetRewards(day.BonusRewardInfos)
            .Select(static bonus => RewardPicture.WithAmount(bonus, BonusSize).At(TopRight, 10, 12))]);
    }
}
