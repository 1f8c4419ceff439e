/*
 * Builds a shop card with a film of both animals and two buttons that share one corner. OnEnable
 * decides by ownership which of the two is visible, and the green one leads to the details window,
 * where the prices are. BothOfThem and OnOnePodium also serve that window, so changing either
 * alters the picture in both places.
 */
using static Engine.Anchor;
using Names = Trovano.ThinkingDataEpicCatDogConstants;

namespace Trovano;

/// <summary>The card above all other helpers in the shop: it shows the cat and the dog and opens their page.</summary>
public sealed class EpicCatAndDogPanel : Component
{
    const float Height = 300, FilmSize = 372, WordsFrom = 300;

    GameObject goButton = null!, greyGoButton = null!;

    public static GameObject Build()
    {
        var card = Kit.Panel("CatAndDog", Look.Banner, Hue.Gold).Sized(0, Height);
        var panel = card.Add<EpicCatAndDogPanel>();
        return card.With(
            Film.Of("Pair", FilmSize, BothOfThem, OnOnePodium).At(BottomLeft, -32, -10),
            Kit.Text("Title", "", Theme.Label.At(34).On(Hue.Gold), Left).Term("homeCatAndDog").BestFit().Wide(Top, -18, 46, WordsFrom, 20),
            Kit.Text("Text", "", Theme.Body.At(25), TopLeft, wraps: true).Term("catAndDogText").BestFit().Wide(Top, -68, 112, WordsFrom, 20),
            Kit.Button("Go", Hue.Green, "", style: Theme.Label.At(30)).Term("catAndDogMeet").At(BottomRight, -20, 20, 240, 80)
                .OnClick(panel, static p => p.OnBuyClick()).Is(out panel.goButton),
            Kit.Button("AllOwned", Hue.Grey, "", style: Theme.Label.At(30)).Term("purchased").At(BottomRight, -20, 20, 240, 80).Is(out panel.greyGoButton));
    }

    /// <summary>The cat and the dog with their toys between them.</summary>
    internal static GameObject BothOfThem() =>
        PodiumCast.Pair(PackStar.OfAnimal(EconomyManager.Cat)!(), PackStar.OfAnimal(EconomyManager.Dog)!(), ShipParts.Prop("toys"));

    /// <summary>
    /// Zero degrees and the measure from PodiumCast go with the pair that BothOfThem puts together.
    /// </summary>
    internal static void OnOnePodium(Film film) => (film.Podium, film.TurnedDegrees, film.Metres) = (Hue.Violet, 0, PodiumCast.Metres);

    public override void OnEnable()
    {
        // Grey only when both animals are owned; with just one of them at home the way to the
        // details stays open.
        greyGoButton.On = EpicAnimalManager.IsHasAllAnimal();
        goButton.On = !greyGoButton.On;
    }

    /// <summary>
    /// Buys nothing itself: it opens the window and reports the click.
    /// </summary>
    void OnBuyClick()
    {
        EpicAnimalManager.Instance.ShowDetails();
        Report.Event(Names.EVENT_CATDOG, (Names.PK_SHOP_GO_CLICK, 1));
    }
}
