using static Engine.Anchor;

namespace Trovano;

/// <summary>The card of something that is sold for badges, trophies and the like.</summary>
static class RewardCard
{
    const float Gap = 16;

    /// <summary>Room for three rows of cards, which fill a sheet below its heading. A wide sheet has three columns instead.</summary>
    public static GameObject Shelf(int columns, float below) =>
        Kit.Grid("Goods", columns, 0, Gap).And<RewardShelf>(s => s.Columns = columns).Fill(Gap, 86, Gap, below);

    /// <param name="currency">The icon of the currency.</param>
    /// <param name="purse">How much of that currency the player has.</param>
    /// <param name="isWide">True if the card has a row to itself.</param>
    public static GameObject Build(string name, RewardInfo reward, int price, string currency, int purse, Action<GameObject> buy, bool isWide = false)
    {
        var picture = Kit.Picture("Picture", "gift", 0);
        var icon = picture.Find("Icon")!.Fill(8, 8, 8, 8).Get<Image>();
        var title = Kit.Text("Title", RewardManager.Instance.Describe(reward), Theme.Head.At(isWide ? 34 : 27), isWide ? Left : Centre, wraps: !isWide);
        if (isWide)
        {
            picture.Tall(Left, 14, 214, 14, 14);
            title.Wide(Top, -20, 46, 250, 20);
        }
        else
        {
            picture.Fill(8, 8, 8, 134);
            title.Wide(Bottom, 84, 46, 8, 8);
        }
        RewardManager.Instance.SetIconSprite(icon, reward);
        var card = Kit.Panel(name, Look.Card).And<ReadsInOrder>().With(picture, title);
        if (isWide && AnimalManager.Instance.GetAnimalVariant(reward.GoodsId) is { } animal)
        {
            var rarity = Kit.Text("Rarity", "", Theme.Number.At(26), Left).Wide(Top, -64, 36, 252, 20);
            AnimalCaptureController.Instance.SetAnimalRarityText(animal.animalVariantRarity, rarity.Get<Text>());
            card.Add(rarity);
        }
        return card.With((reward.IsOwn() ? Kit.Tick() : Kit.Button("Buy", Hue.Green, "", icon: currency).Spends().Costs(price, () => purse)
            .Sized(210, isWide ? 80 : 66).And<Shake>().OnClick(() => buy(card))).At(isWide ? BottomRight : Bottom, isWide ? -20 : 0, isWide ? 18 : 12));
    }

    /// <summary>Shows that the player has too little to pay for it.</summary>
    public static void Refuse(GameObject card)
    {
        card.GetInChildren<Shake>()?.Begin();
        AudioGlobal.UIClickDisabled();
    }
}
