using static Engine.Anchor;

namespace Trovano;

/// <summary>What the details of a product show. One without a pack is told by the shop's own card.</summary>
static class ShopDetails
{
    const float PictureSize = 480, RowHeight = 118, RowGap = 14, FaceSize = 164;

    public static GameObject[] Of(string purchaseId, OfferPackType packType)
    {
        if (packType != OfferPackType.None && SpecialOfferManager.Instance.offerPacks.GetOfferPackInfo(purchaseId, allOffer: true) is { } pack)
            return [Title(Texts.Get(pack.titleKey)), Rewards(pack.Rewards)];
        if (ShopItemData.Of(purchaseId) is not { } card) return [Title(PaymentManager.Instance.GetProductData(purchaseId)?.productName ?? "")];
        return [Title(Texts.Find(card.NameKey) ?? card.NameKey), card.type == ShopUI.PageTarget.UnlockMap ? Species(purchaseId) : Animal(card), About(card)];
    }

    static GameObject Title(string name) => Kit.Text("Name", name, Theme.Head.At(40)).Wide(Top, 0, 52, 0, 0);

    /// <summary>What it does, and a word about its character.</summary>
    static GameObject About(ShopItemData card)
    {
        string words = Texts.Get(card.DescKey);
        if (card.type == ShopUI.PageTarget.Animals && AnimalOf(card) is { Flavour.Length: > 0 } animal) words += "\n" + animal.Flavour;
        return Kit.Text("About", words, Theme.Body.At(27), wraps: true).Wide(Bottom, 0, 150, 10, 10);
    }

    static AnimalVariantMeta? AnimalOf(ShopItemData card) => AnimalManager.Instance.GetAnimalVariant(card.ImgName[(card.ImgName.LastIndexOf('/') + 1)..]);

    static GameObject Animal(ShopItemData card) => AnimalOf(card) is { } animal
        ? Film.Of("Animal", PictureSize, () => AnimalLook.Build(animal.genusName.Name, animal.id), static f => (f.Podium, f.TurnedDegrees) = (Hue.Gold, 212)).At(Top, 0, -40)
        : Kit.Icon("Picture", "gift", PictureSize / 2).Set<Image>(i => i.Sprite = card.Picture).At(Top, 0, -120);

    static GameObject Species(string purchaseId)
    {
        var species = AnimalManager.Instance.GetWorldAnimalMeta(UnlockAreaManager.Instance.GetAreaByPurchaseId(purchaseId))?.animalsMeta ?? [];
        var faces = Kit.Grid("Species", 3, FaceSize, 14, FaceSize).At(Top, 0, -66, 3 * FaceSize + 28, 2 * FaceSize + 14);
        foreach (var kind in species.Take(6))
        {
            var face = Kit.Picture(kind.genusName.Name, "paw", FaceSize * 0.86f);
            face.Find("Icon")!.Get<Image>()!.Sprite = AnimalFace.Of(kind.animalVariantsMeta[0]);
            faces.Add(face);
        }
        return faces;
    }

    static GameObject Rewards(IEnumerable<RewardInfo> rewards)
    {
        var rows = Kit.Column("Rewards", RowGap);
        foreach (var reward in rewards)
        {
            var row = Kit.ListRow(reward.GoodsId, "gift", RewardManager.Instance.Describe(reward), height: RowHeight);
            RewardManager.Instance.SetIconSprite(row.Find("Picture/Icon")!.Get<Image>(), reward);
            rows.Add(row);
        }
        return rows.Wide(Top, -66, rows.ChildCount * (RowHeight + RowGap), 0, 0);
    }
}
