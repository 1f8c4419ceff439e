/*
 * Builds one sale card and keeps it in step with the zoo. Build assembles the card; SetOption then
 * fills it for a variant, or hides it for null. The buy, free and purchased controls share the
 * bottom edge, and OnUpdate chooses between them from ownership and isFree. TakeForNothing runs
 * from the free button and leaves the card alone, so the next OnUpdate shows the change.
 */
using static Engine.Anchor;

namespace Trovano;

/// <summary>The card of one animal that the trader sells. The animal moves on it.</summary>
public sealed class TraderOption : Component
{
    const float Width = 204, Height = 380, FilmSize = 232;

    AnimalVariantMetaBase? animal;

    public ShopRefresh? iapShopRefresh;
    public Film? animalModel;
    public Text? itemName;
    public GameObject? buyButton, purchasedButton, freeButton;

    /// <summary>True if the player has bought a gift pack that includes this animal.</summary>
    bool isFree;

    public static TraderOption Build(int place)
    {
        var card = Kit.Panel($"Offer{place}", Look.Card, radius: 28).Sized(Width, Height);
        var option = card.Add<TraderOption>();
        option.buyButton = PriceButton.Build().At(Bottom, 0, 16, Width - 32, 78);
        option.iapShopRefresh = option.buyButton.Get<ShopRefresh>();
        option.purchasedButton = Kit.Tick("Purchased").At(Bottom, 0, 16).Hidden();
        option.freeButton = Kit.Button("Free", Hue.Green, "", style: Theme.Label.At(28)).At(Bottom, 0, 16, Width - 32, 78)
            .OnClick(option, static o => o.TakeForNothing()).Hidden();
        card.With(
            Kit.Panel("Light", Look.Picture, Hue.Orange).Wide(Top, -10, 204, 10, 10)
                .With(Film.Of("Animal", FilmSize, setup: static f => f.TurnedDegrees = 212).At(Centre).Is(out option.animalModel)),
            Kit.Text("Name", "", Theme.Head.At(24), wraps: true).BestFit().Wide(Top, -218, 60, 10, 10).Is(out option.itemName),
            option.buyButton, option.freeButton, option.purchasedButton);
        return option;
    }

    public void SetOption(AnimalVariantMetaBase? variant)
    {
        animal = variant;
        // Null hides the whole card but leaves the old name, film and product id in place until
        // the next variant comes.
        Object.On = variant is not null;
        if (variant is null) return;
        itemName!.Value = variant.Name;
        // Has to come first: the gift pack check below reads this id, and the product request
        // follows it.
        iapShopRefresh!.purchaseId = TraderManager.ProductOf(variant);
        freeButton!.Label.Value = OstrixLocalization.GetStringWithKey("GET_IMMEDIATELY");
        isFree = TraderManagerChina.Instance.IsFreeBuyAnimalWithPurchaseId(iapShopRefresh.purchaseId);
        iapShopRefresh.RequestProductInfo();
        // Flying animals are measured with their wings spread, and would look too small at rest.
        animalModel!.Enlarged = AnimalLook.Shape(variant.genusName.Name).Gait == Gait.Fly ? 1.35f : 1;
        animalModel.Show(() => AnimalLook.Build(variant.genusName.Name, variant.id).And<ShowsOff>());
        // Called directly so that the buttons match the new animal, not the previous one, as soon
        // as this method returns.
        OnUpdate();
        if (TraderManager.Instance.CanAnalytic) Report.Event(TraderEventConstants.EVENT_ANIMAL_VERIANT_META, (TraderEventConstants.PK_ANIMAL, variant.id));
    }

    /// <summary>The animal may have been bought a moment ago.</summary>
    public override void OnUpdate()
    {
        // Exactly one of the three is on. Owned wins over free: an owned animal from a gift pack
        // shows the tick, not the free button.
        bool isOwned = animal is not null && ZooManager.Instance.HasAnimal(animal);
        (buyButton!.On, freeButton!.On, purchasedButton!.On) = (!isOwned && !isFree, !isOwned && isFree, isOwned);
    }

    void TakeForNothing()
    {
        // Checked again because the zoo may have changed since the buttons were last set. Once the
        // animal is owned, another click adds nothing.
        if (animal is null || ZooManager.Instance.HasAnimal(animal)) return;
        ZooManager.Instance.AddAnimalByAnimalId(animal.id);
        ZooAirshipManager.Instance.ShowAnimalInAirship(animal.id, hideUI: true, showBabyAnimal: false, null);
    }
}
