namespace Trovano;

/// <summary>The golden side of a new player's pass, as a card among the shop's offers.</summary>
static class NewBPShopOfferUI
{
    const int Shown = 3;

    static BattlePassDataController? OnSale => SpecialEventManager.Existing?.GetEvent<SpecialEventNewPlayerBP>() is { } pass && pass.IsEventUnlocked() && !pass.data.IsPurchased ? pass.data : null;

    public static bool IsAvailable() => OnSale is not null;
    public static int GetRemainSeconds() => OnSale?.specialEvent.remindSeconds ?? 0;

    /// <summary>None when it cannot be bought now.</summary>
    public static IEnumerable<GameObject> Cards => OnSale is { } pass ? [Build(pass)] : [];

    static GameObject Build(BattlePassDataController pass) => OfferCards.Build(
        pass.Product, Hue.Gold, Texts.Get("passGolden"), [.. pass.AllGifts(golden: true).DistinctBy(static gift => gift.Type).Take(Shown)], Texts.Get("passGoldenWhy"), GetRemainSeconds)
        .OnClick(() => BattlePassBuyScreen.Open(pass));
}
