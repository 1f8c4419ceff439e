using static Engine.Anchor;
using Diamonds = Trovano.ThinkingDataDiamondConstants;
using Petting = Trovano.ThinkingDataEvolutionConstants;

namespace Trovano;

/// <summary>The window with meals. Each brings some hours of good mood.</summary>
public sealed class EvolutionFeedUI : EvolutionPageUI
{
    /// <summary>In reports about diamonds the first two meals have each other's names.</summary>
    sealed record Meal(string Icon, int Hours, int Cost, string Fed, string Spent);

    static readonly Meal[] meals =
    [
        new("bowl", 8, 10, Petting.PV_SHOVEL, Diamonds.PV_WATER),
        new("hay", 24, 20, Petting.PV_WATER, Diamonds.PV_SHOVEL), new("meat", 72, 50, Petting.PV_FOOD, Diamonds.PV_FOOD),
    ];

    /// <summary>The dearest meal that this many diamonds can buy, by the name of its card; null if there is none.</summary>
    internal static string? DearestMeal(int diamonds) => meals.LastOrDefault(meal => meal.Cost <= diamonds)?.Icon;

    string targetAnimalId = "";
    GameObject items = null!;
    int diamonds;

    [Template("Ostrix/Prefabs/UI/EvolutionFeedUI")]
    static GameObject Build() => Panel<EvolutionFeedUI>("petFeed", Hue.Green, 640, 520, static ui =>
    [
        DiamondCounterUI.Build(DiamondCounterUI.Feeding).At(Top, 0, -66),
        Kit.Row("Meals", 14).Fill(30, 140, 30, 36).Is(out ui.items).With([.. meals.Select(static meal => Card(meal))]),
    ]);

    static GameObject Card(Meal meal)
    {
        var card = Kit.Panel(meal.Icon, Look.Card);
        return card.With(
            Kit.Icon("Icon", meal.Icon, 128).At(Top, 0, -14), Kit.Text("Hours", "", Theme.Head.At(34)).Wide(Top, -150, 44, 8, 8),
            Kit.Button("Buy", Hue.Green, "", icon: "diamond").Spends().Costs(meal.Cost, static () => Pets.Diamond).Wide(Bottom, 16, 82, 14, 14)
                .OnClick(card, static c => c.GetInParents<EvolutionFeedUI>()!.BtnBuy(meals[c.SiblingIndex])));
    }

    public void Init(string animalId)
    {
        targetAnimalId = animalId;
        for (int i = 0; i < meals.Length; i++) items.Child(i).Find("Hours")!.Get<Text>()!.Value = $"+{meals[i].Hours} {Texts.Get("TimeHour")}";
        OfferMeals();
    }

    /// <summary>Checked every frame, because the player may have bought diamonds in the shop that lies over this page.</summary>
    public override void OnUpdate()
    {
        if (Pets.Diamond != diamonds) OfferMeals();
    }

    void OfferMeals()
    {
        diamonds = Pets.Diamond;
        for (int i = 0; i < meals.Length; i++) items.Child(i).Find("Buy")!.Get<Button>()!.Interactable = !IsWithoutAds || diamonds >= meals[i].Cost;
    }

    void BtnBuy(Meal meal)
    {
        if (!Pets.PayDimaond(meal.Cost))
        {
            if (!IsWithoutAds) TellOfShop(Diamonds.PV_FEEDING);
            return;
        }
        AudioGlobal.UIConfirm();
        Pets.FeedAnimal(targetAnimalId, meal.Hours);
        Report.Event(Petting.EVENT_PETTING, (Petting.PK_FEEDING, meal.Fed));
        Report.Event(Diamonds.EVENT_DIAMOND, (Diamonds.PK_SPEND_LOCATION, meal.Spent));
    }
}
