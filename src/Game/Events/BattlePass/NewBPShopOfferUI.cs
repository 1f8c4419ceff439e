using static Engine.Anchor;

namespace Trovano;

/// <summary>The golden side of a new player's pass, as a card among the shop's offers.</summary>
static class NewBPShopOfferUI
{
    const int Shown = 4;

    static BattlePassDataController? OnSale => SpecialEventManager.Existing?.GetEvent<SpecialEventNewPlayerBP>() is { } pass && pass.IsEventUnlocked() && !pass.data.IsPurchased ? pass.data : null;

    public static bool IsAvailable() => OnSale is not null;
    public static int GetRemainSeconds() => OnSale?.specialEvent.remindSeconds ?? 0;

    /// <summary>None when it cannot be bought now.</summary>
    public static IEnumerable<GameObject> Cards => OnSale is { } pass ? [Build(pass)] : [];

    static GameObject Build(BattlePassDataController pass)
    {
        var gifts = Kit.Row("Gifts", 16).Wide(Top, -62, RewardPicture.UsualSize, 24, 24);
        foreach (var gift in pass.AllGifts(golden: true).DistinctBy(static gift => gift.Type).Take(Shown)) gifts.Add(RewardPicture.WithAmount(gift));
        return Kit.Panel(pass.Product, Look.Banner, Hue.Gold).Sized(0, OfferCards.Height).OnClick(() => BattlePassBuyScreen.Open(pass)).With(
            Kit.Text("Title", "", Theme.Label.At(33).On(Hue.Gold), Left).Term("passGolden").Wide(Top, -14, 44, 26, 140), gifts,
            PriceButton.Build().Sells(pass.Product).At(BottomRight, -20, 18, 210, 80),
            Kit.Text("Why", "", Theme.Small.At(24).In(Theme.Ink), Left, wraps: true).Term("passGoldenWhy").Wide(Bottom, 24, 64, 28, 250),
            Marks.Clock(GetRemainSeconds).At(TopRight, -20, -18));
    }
}
