namespace Trovano;

/// <summary>Everything that a product of the shop brings, before one pays for it: the animal alive, the species of a world, or all that is in a pack.</summary>
static class ShopDetails
{
    /// <summary>As many as fit beside each other.</summary>
    const int SpeciesShown = 4;

    /// <summary>One without a pack is told by the shop's own card.</summary>
    public static PackForSale Of(string purchaseId, OfferPackType packType)
    {
        var state = ShopManager.IsOwned(purchaseId) ? PackState.Owned : GiftManager.Existing?.GetGiftData(purchaseId) is { IsLock: true } ? PackState.Locked : PackState.ForSale;
        if (packType != OfferPackType.None && SpecialOfferManager.Instance.offerPacks.GetOfferPackInfo(purchaseId, allOffer: true) is { } pack)
            return new(purchaseId, Texts.Get(pack.titleKey), pack.Rewards) { Kind = packType, State = state };
        if (ShopItemData.Of(purchaseId) is not { } card) return new(purchaseId, PaymentManager.Instance.GetProductData(purchaseId)?.productName ?? "", []) { State = state };
        return new(purchaseId, Texts.Find(card.NameKey) ?? card.NameKey, Goods(card))
        {
            Words = About(card), Star = Star(card), State = state, Seen = () => GiftManager.Tell(purchaseId, GiftAnalyticConstants.DETAIL),
        };
    }

    /// <summary>What it does, and a word about its character.</summary>
    static string About(ShopItemData card) =>
        GiftManager.Existing?.GetGiftData(card.Id)?.WhyLocked is { Length: > 0 } why ? why
        : card.type == ShopUI.PageTarget.Animals && AnimalOf(card) is { Flavour.Length: > 0 } animal ? $"{Texts.Get(card.DescKey)}\n{animal.Flavour}" : Texts.Find(card.DescKey) ?? "";

    /// <summary>The animal on the card's own picture.</summary>
    public static AnimalVariantMeta? AnimalOf(ShopItemData card) => AnimalManager.Instance.GetAnimalVariant(card.ImgName[(card.ImgName.LastIndexOf('/') + 1)..]);

    public static Func<GameObject>? Star(ShopItemData card) => AnimalOf(card) is { } animal ? PackStar.OfAnimal(animal.id) : null;

    static IReadOnlyList<RewardInfo> Goods(ShopItemData card) => card.type switch
    {
        ShopUI.PageTarget.Coins => RewardManager.Instance.GetRewards(card.Id),
        ShopUI.PageTarget.Gifts => GiftManager.Instance.GetGiftData(card.Id)?.Goods ?? [],
        ShopUI.PageTarget.UnlockMap => [.. Species(card).Select(static species => RewardInfo.Create(RewardType.Animal, species.animalVariantsMeta[0].id, 1)!)],
        _ => [],
    };

    /// <summary>Who lives in that world, beside the one on the podium.</summary>
    static IEnumerable<AnimalMeta> Species(ShopItemData card) =>
        (AnimalManager.Instance.GetWorldAnimalMeta(UnlockAreaManager.Instance.GetAreaByPurchaseId(card.Id))?.animalsMeta ?? [])
            .Where(species => species != AnimalOf(card)?.baseAnimalMeta).Take(SpeciesShown);
}
