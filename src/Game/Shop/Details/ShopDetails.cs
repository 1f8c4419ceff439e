namespace Trovano;

/// <summary>
/// What a product is called, and everything that it brings. The page that sells it, the store's counter and the message that it has arrived all ask
/// here, so that they never say different things.
/// </summary>
static class ShopDetails
{
    /// <summary>How many species fit beside each other.</summary>
    const int SpeciesShown = 4;

    public static PackForSale Of(string purchaseId, OfferPackType packType = OfferPackType.None)
    {
        var card = ShopItemData.Of(purchaseId);
        var goods = PurchaseRoutes.GoodsOf(purchaseId);
        var (title, words) = SpecialSaleController.Existing?.salePack?.FindPaid(purchaseId) is { } stall ? (Texts.Get(stall.titleKey), stall.Words)
            : SpecialOfferManager.Instance.PackOf(purchaseId) is { } pack ? (pack.Title, Texts.Find(pack.descKey) ?? "")
            : card is not null ? (Texts.Find(card.NameKey) ?? card.NameKey, About(card))
            : (goods is [var thing] ? RewardManager.Instance.Describe(thing) : PaymentManager.Instance.GetProductData(purchaseId)?.productName ?? "", "");
        string[] lines = [words != "" ? words : Help(goods), .. goods.Select(reward => WhyLater(reward, goods))];
        return new(purchaseId, title, card?.type == ShopUI.PageTarget.UnlockMap ? Inhabitants(card) : goods)
        {
            Words = string.Join('\n', lines.Where(static line => line != "")),
            Star = card is null ? null : Star(card), State = StateOf(purchaseId),
            Kind = packType, Seen = () => GiftManager.Tell(purchaseId, GiftAnalyticConstants.DETAIL),
        };
    }

    /// <summary>What each helper in a pack does, for packs without a text of their own.</summary>
    static string Help(IReadOnlyList<RewardInfo> pack) => string.Join('\n', ShopItemData.All
        .Where(card => card.type == ShopUI.PageTarget.Animals && AnimalOf(card) is { } helper && pack.Any(reward => reward.GoodsId == helper.id))
        .Select(static card => Texts.Get(card.DescKey)));

    /// <summary>
    /// What the player has to do before an animal in this pack moves in, so that he knows it before he pays. Empty for everything that he can use at
    /// once. A world in the same pack will be open by then.
    /// </summary>
    static string WhyLater(RewardInfo reward, IReadOnlyList<RewardInfo> pack)
    {
        if (!reward.MovesInLater || AnimalManager.Instance.GetAnimalVariant(reward.GoodsId) is not { } animal) return "";
        bool opensItsWorld = pack.Any(other => other.Type == RewardType.UnlockArea && other.RewardArea == animal.area && !other.IsOwn());
        return AnimalManager.Instance.GetAnimalUnlockedDescs(animal.id, all: false, isWorldOpen: opensItsWorld) is [var step, ..]
            ? Texts.Format("animalMovesInLater", animal.Name, step) : "";
    }

    static PackState StateOf(string purchaseId) => PurchaseRoutes.IsOwned(purchaseId) ? PackState.Owned
        : GiftManager.Existing?.GetGiftData(purchaseId) is { IsLock: true } ? PackState.Locked : PackState.ForSale;

    /// <summary>What the product does, and for an animal a line about its character.</summary>
    static string About(ShopItemData card) =>
        GiftManager.Existing?.GetGiftData(card.Id)?.WhyLocked is { Length: > 0 } why ? why
        : card.type == ShopUI.PageTarget.Animals && AnimalOf(card) is { Flavour.Length: > 0 } animal ? $"{Texts.Get(card.DescKey)}\n{animal.Flavour}"
        : Texts.Find(card.DescKey) ?? "";

    /// <summary>The animal on the card's own picture.</summary>
    static AnimalVariantMeta? AnimalOf(ShopItemData card) => AnimalManager.Instance.GetAnimalVariant(card.ImgName[(card.ImgName.LastIndexOf('/') + 1)..]);

    public static Func<GameObject>? Star(ShopItemData card) => AnimalOf(card) is { } animal ? PackStar.OfAnimal(animal.id) : null;

    /// <summary>Some of the species that live in the world on this card, without the one on the podium.</summary>
    static IReadOnlyList<RewardInfo> Inhabitants(ShopItemData card) =>
    [
        .. (AnimalManager.Instance.GetWorldAnimalMeta(UnlockAreaManager.Instance.GetAreaByPurchaseId(card.Id))?.animalsMeta ?? [])
            .Where(species => species != AnimalOf(card)?.baseAnimalMeta).Take(SpeciesShown)
            .Select(static species => RewardInfo.Create(RewardType.Animal, species.animalVariantsMeta[0].id, 1)!),
    ];
}
