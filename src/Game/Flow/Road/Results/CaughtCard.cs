using static Engine.Anchor;

namespace Trovano;

/// <summary>The picture of an animal that comes along to the zoo, with its name below.</summary>
static class CaughtCard
{
    public const float Height = 202;

    const float Rim = 7, WindowHeight = 138, Radius = 19;

    /// <summary>The picture is larger than its window, which cuts neck and shoulders off straight.</summary>
    const float PictureSize = 236;

    static readonly Hue[] grounds = [Hue.Blue, Hue.Teal, Hue.Orange, Hue.Violet];

    /// <summary>They take what room their row has, and come one after the other.</summary>
    public static GameObject Build(AnimalVariantMetaBase animal, int place, bool wide)
    {
        const float first = 0.35f, apart = 0.12f, widest = 200;
        var window = Kit.Box("Window").Wide(Top, -Rim, WindowHeight, Rim, Rim).And<ClipBox>(static c => c.Radius = Radius).With(
            Kit.Panel("Ground", Look.Picture, grounds[place % grounds.Length]).Fill(),
            Kit.Icon("Face", "pawPrint", PictureSize).At(Centre, 0, -2).Set<Image>(i => i.Sprite = AnimalFace.Bust(animal)));
        var name = Kit.Text("Name", Texts.Get(animal.LocalizationTermName) ?? "", Theme.Head.At(22) with { Leading = 0.92f }, wraps: true);
        return Kit.Panel(animal.id, Look.Card).At(Centre, 0, 0, wide ? widest : 0, Height).And<Entrance>(e => e.Delay = first + apart * place)
            .With(window, name.Wide(Bottom, 5, 50, 12, 12));
    }
}
