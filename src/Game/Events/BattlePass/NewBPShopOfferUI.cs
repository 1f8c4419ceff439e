namespace Trovano;

/// <summary>The golden side of a new player's pass, as a card among the shop's offers.</summary>
static class NewBPShopOfferUI
{
    const int Shown = 3;

    static BattlePassDataController? OnSale => SpecialEventManager.Existing?.GetEvent<SpecialEventNewPlayerBP>() is { } pass && pass.IsEventUnlocked() && !pass.data.IsPurchased ? pass.data : null;

    public static bool IsAvailable() => OnSale is not null;
    public static int GetRemainSeconds() => OnSale?.specialEvent.remindSeconds ?? 0;

    /// <summary>None when it cannot be bought now.</summary>
    public static IEnumerable<GameObject> Cards(bool isAlone) => OnSale is { } pass ? [Build(pass, pass.AllGifts(golden: true), isAlone)] : [];

    static GameObject Build(BattlePassDataController pass, List<RewardInfo> gifts, bool isAlone) => OfferCards.Build(
        pass.Product, Hue.Gold, Texts.Get("passGolden"), [.. gifts.DistinctBy(static gift => gift.Type).Take(Shown)], Texts.Get("passGoldenWhy"), GetRemainSeconds,
        star: isAlone ? PackStar.Of(gifts) : null)
        .OnClick(() => BattlePassBuyScreen.Open(pass));
}
