using static Engine.Anchor;
using Names = Trovano.ThinkingDataEpicCatDogConstants;

namespace Trovano;

/// <summary>The cat, the dog, or both of them: their name and price, or a tick if the player owns them.</summary>
public sealed class EpicSelectItemUI : Component
{
    const float Width = 214, PictureHeight = 170, IconSize = 138, IconOfTwo = 116, Larger = 1.2f;

    public const float Height = 374;

    /// <summary>The product at its full price.</summary>
    string purchaseId = "";

    /// <summary>Empty for the card of both animals.</summary>
    string AnimalName = "";

    GameObject picture = null!, price = null!, purchased = null!;

    static GameObject Build(string animal, string product, string name, Hue? hue, params ReadOnlySpan<GameObject> faces)
    {
        var card = Kit.Panel(product, Look.Card, hue).Sized(Width, Height);
        var item = card.Add<EpicSelectItemUI>(i => (i.AnimalName, i.purchaseId) = (animal, product));
        var price = PriceButton.Build(static p => p.Object.GetInParents<EpicSelectItemUI>()!.OnBuyClick(p)).Wide(Bottom, 16, 80, 14, 14);
        // Beside the button there is no room for the full price.
        price.Find("Before")!.At(Top, 0, 34, 110, 30);
        return card.With(
            Kit.Panel("Picture", Look.Picture, hue).Wide(Top, -10, PictureHeight, 10, 10).With(faces).Is(out item.picture),
            Kit.Text("Name", "", Theme.Head.At(26), wraps: true).Term(name).BestFit().Wide(Top, -PictureHeight - 14, 62, 10, 10),
            price.Is(out item.price),
            Kit.Tick("Purchased", 74).At(Bottom, 0, 26).Is(out item.purchased));
    }

    public static GameObject One(string animal, string product) => Build(animal, product, $"Animal/{animal}Name", null, Face(animal, IconSize).At(Centre));

    public static GameObject Both(string product) => Build("", product, "homeCatAndDog", Hue.Gold,
        Face(EconomyManager.Dog, IconOfTwo).At(TopRight, 0, -6), Face(EconomyManager.Cat, IconOfTwo).At(BottomLeft, 0, 6));

    static GameObject Face(string animal, float size) =>
        Kit.Icon(animal, "paw", size).Set<Image>(i => i.Sprite = Resources.Load<Sprite>("Ostrix/Textures/Icons/Animal/" + animal) ?? "paw");

    bool IsOwned => AnimalName != "" && EpicAnimalManager.IsHasAnimal(AnimalName);

    /// <summary>Hides the card of both from a player who already has one of them.</summary>
    internal void Refresh()
    {
        Object.On = AnimalName != "" || !EpicAnimalManager.IsHasAnyAnimal();
        purchased.On = IsOwned;
        price.On = !IsOwned;
        if (IsOwned) (Get<Panel>()!.Hue, picture.Child(0).LocalScale) = (Hue.Grey, new(Larger));
        price.Sells(purchaseId);
        if (Object.On && !IsOwned) EpicAnimalManager.Tell(purchaseId, Names.PV_DISPLAY);
    }

    void OnBuyClick(ShopRefresh price)
    {
        price.Purchase();
        EpicAnimalManager.Tell(purchaseId, Names.PV_CLICK);
    }
}
