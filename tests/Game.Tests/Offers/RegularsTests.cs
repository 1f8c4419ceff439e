/*
 * Checks that the first purchase swaps in an offer that was hidden before, while the game is
 * running and without a new start.
 */
namespace Game.Tests.Offers;

/// <summary>What is only sold to players who have bought something before.</summary>
public sealed class RegularsTests : DaysGame
{
    [Fact]
    public void After_his_first_purchase_a_player_finds_another_offer()
    {
        Come(new(2026, 1, 24, 12, 0, 0, DateTimeKind.Utc));
        Frames(60);
        Assert.Equal((true, false), (IsOffered("iap_offer_feast"), IsOffered("iap_offer_regulars")));
        PaymentManager.Instance.PurchaseSuccess("iap_few_diamond", OfferPackType.None, "Purchase", "order 1");
        PlayUntil(static () => IsOffered("iap_offer_regulars"), atMost: 5);
        NothingWentWrong();
    }

    static OfferPacks Packs => SpecialOfferManager.Instance.offerPacks;
    /// <summary>
    /// Looks the pack up among all offers, including those not on sale now, so a hidden one gives
    /// false.
    /// </summary>
    static bool IsOffered(string product) => Packs.IsOnPage(Packs.GetOfferPackInfo(product, allOffer: true)!);
}
