/*
 * Offers the golden side of a new player's pass in the shop. Everything goes through OnSale, which
 * looks for the pass anew at each call, so the card, its availability and its countdown follow the
 * same conditions. A click only opens the window for buying; nothing is bought here.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The golden side of a new player's pass, as a card among the shop's offers.</summary>
static class NewBPShopOfferUI
{
    const int Shown = 3;

    static BattlePassDataController? OnSale =>
        SpecialEventManager.Existing?.GetEvent<SpecialEventNewPlayerBP>() is { } pass && pass.IsEventUnlocked() && !pass.data.IsPurchased ? pass.data : null;

    public static bool IsAvailable() => OnSale is not null;
    /// <summary>
    /// The card gets this method itself, not its result, so it gives 0 if the pass is no longer on
    /// sale.
    /// </summary>
    public static int GetRemainSeconds() => OnSale?.specialEvent.remindSeconds ?? 0;

    /// <summary>Empty if the pass cannot be bought now.</summary>
    public static IEnumerable<GameObject> Cards(bool isAlone) => OnSale is { } pass ? [Build(pass, isAlone)] : [];

    static GameObject Build(BattlePassDataController pass, bool isAlone)
    {
        var steps = pass.GoldenSteps(Shown);
        var card = OfferCards.Build(pass.Product, Hue.Gold, Texts.Get("passGolden"),
            [.. steps.Select(static step => step.Gift)], Texts.Get("passGoldenWhy"), GetRemainSeconds,
            star: isAlone ? PackStar.Of(pass.AllGifts(golden: true)) : null);
        // Relies on "Goods" having its children in the order of the steps.
        foreach (var (place, step) in steps.Index())
            card.Find("Goods")!.Child(place).Add(BattlePassPage.Disc(step.Rung, reached: false, size: 44).At(TopLeft, -6, 10));
        return card.OnClick(() => BattlePassBuyScreen.Open(pass));
    }
}
