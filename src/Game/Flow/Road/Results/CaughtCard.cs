using static Engine.Anchor;

namespace Trovano;

/// <summary>A card on the results screen with the picture and the name of a caught animal.</summary>
static class CaughtCard
{
    public const float Height = 202;

    const float Rim = 7, WindowHeight = 138, Radius = 19;

    /// <summary>The picture is larger than its window, which cuts off the neck and shoulders in a straight line.</summary>
    const float PictureSize = 236;

    static readonly Hue[] grounds = [Hue.Blue, Hue.Teal, Hue.Orange, Hue.Violet];

    /// <summary>Builds the card. If it isn't wide, it takes the room that its row has. The cards appear one after the other.</summary>
    public static GameObject Build(AnimalVariantMetaBase animal, int place, bool wide, bool isNew = false)
    {
        const float widest = 264;
        var window = Kit.Box("Window").Wide(Top, -Rim, WindowHeight, Rim, Rim).And<ClipBox>(static c => c.Radius = Radius).With(
            Kit.Panel("Ground", Look.Picture, isNew ? Hue.Gold : grounds[place % grounds.Length]).Fill(),
            Kit.Icon("Face", "pawPrint", PictureSize).At(Centre, 0, -2).Set<Image>(i => i.Sprite = AnimalFace.Bust(animal)));
        var name = Kit.Text("Name", Texts.Get(animal.LocalizationTermName), Theme.Head.At(22) with { Leading = 0.92f }, wraps: true);
        var card = Card(animal.id, place, wide ? widest : 0).With(window, name.Wide(Bottom, 5, 50, 12, 12));
        return isNew ? card.With(Kit.Flag("", name: "New").Term("resultsNewSpecies").At(TopLeft, -6, 12, 92, 38)) : card;
    }

    /// <summary>A card that only shows how many other animals there are.</summary>
    public static GameObject More(int count, int place) =>
        Card("More", place, 0).With(
            Kit.Icon("Paw", "pawPrint", 76).Tinted(Theme.QuietInk).At(Centre, 0, 34),
            Kit.Text("Count", $"+{count}", Theme.Head.At(48)).At(Centre, 0, -42, 130, 60));

    static GameObject Card(string name, int place, float width)
    {
        const float first = 0.35f, apart = 0.12f;
        return Kit.Panel(name, Look.Card).At(Centre, 0, 0, width, Height).And<Entrance>(e => e.Delay = first + apart * place);
    }
}
